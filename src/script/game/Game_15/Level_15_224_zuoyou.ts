import { Component, register } from '#engine';

/** Which way a guest or a chair faces. */
export class Level_15_224_zuoyou extends Component {
  zuoyou = 0;
}
register({ Level_15_224_zuoyou });
