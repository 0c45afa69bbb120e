/** A touch that moves further than this many pixels is a drag. */
export const TOUCH_MOVE_LEN = 8;

export const LEVEL_NUM_IN_PAGE = 6;
