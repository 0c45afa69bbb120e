import { register } from '#engine';
import { GuestQuiz } from '../schemes/GuestQuiz';

/** One teacher plays all the others while the inspector is there. */
export class Level_15_266 extends GuestQuiz {
  protected readonly guests = ['美术', '舞蹈', '心理', '体育', '物理', '计算机'];
}
register({ Level_15_266 });
