/** The width of the answer box's view, and a height that leaves room for two lines of words on a small phone, too. */
export const ANSWER = { width: 590, height: 725 };
