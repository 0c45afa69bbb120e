/** A touch that moves further than this many pixels is a drag. */
export const TOUCH_MOVE_LEN = 8;

export const LEVEL_NUM_IN_PAGE = 6;
export const LEVEL_COL_NUM = 2;
export const LEVEL_ROW_NUM = 3;
