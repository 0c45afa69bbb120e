/** A row of the level catalogue. Mode and number name the level. */
export interface LvInfo {
  /** The game mode. */
  type: number;
  lv: number;
  name: string;
  display: boolean;
  recommend?: boolean;
  isNew?: boolean;
  isHot?: boolean;
}
