import { register } from '#engine';
import { GuestQuiz } from '../schemes/GuestQuiz';

/** An old hotel hires whoever comes, and finds the right work for everybody. */
export class Level_15_267 extends GuestQuiz {
  protected readonly guests = ['黄昏', '惠', '唠叨', '胆小', '僵尸', '海绵'];
}
register({ Level_15_267 });
