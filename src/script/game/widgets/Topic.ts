import { Component, register } from '#engine';

/** Lines are about this thing. Bubbles keep off it, as off a face. */
export class Topic extends Component {}

register({ Topic });
