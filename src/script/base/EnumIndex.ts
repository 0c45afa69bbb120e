/** The slots in which `ResManager` holds bundles. */
export enum BUNDLE_TYPE_ENUM {
  MAIN = 'resources',
  HOME = 'HomeAssets',
  /** For the game types that share another type's home bundle; the same as `HOME` for all others. */
  HOME_EXTRA = 'HomeAssetsExtra',
  GAME = 'GameAssets',
  /** The level being played. */
  LEVEL = 'bundleLevel',
  /** The thumbnails of the level selection. */
  LEVEL_SPR = 'bundleLevelSpr',
}

export enum UI_TYPE_ENUM {
  UI = '全屏ui',
  POP = '弹窗',
  LOAD = '加载中页面',
}

export enum ANSWER_STATE_ENUM {
  LOCKED = 0,
  UNLOCK_TIP = 1,
  UNLOCK_ANSWER = 2,
}

export enum EVENT_NAME_ENUM {
  OPEN_UI = 'OPEN_UI',
  CLOSE_UI = 'CLOSE_UI',
  ENABLE_CLICK = 'ENABLE_CLICK',
  HIDE_ADD_SHORTCUT_BTN = 'HIDE_ADD_SHORTCUT_BTN',
  HIDE_GIFT_BTN = 'HIDE_GIFT_BTN',
  HIDE_CHANGWAN_BTN = 'HIDE_CHANGWAN_BTN',
  KB_GAME_START = 'KB_GAME_START',
  SHOW_GLOD = 'SHOW_GLOD',
  REIVE_GAME = 'REIVE_GAME',
  UNLOCK_LEVEL = 'UNLOCK_LEVEL',
  UNLOCK_ALL_LEVEL = 'UNLOCK_ALL_LEVEL',
  RUN_OTHER_TWEEN = 'RUN_OTHER_TWEEN',
  RUN_NODE_TWEEN = 'RUN_NODE_TWEEN',
  FINISH_INTER_TWEEN = 'FINISH_INTER_TWEEN',
  OPEN_TIP_UI = 'OPEN_TIP_UI',
  LOOK_ANSWER_TWEEN = ' LOOK_ANSWER_TWEEN',
  SHOW_TIP_BTN = 'SHOW_TIP_BTN',
  SHARE_SUCESS = 'SHARE_SUCESS',
  ADD_TIME = 'ADD_TIME',
  START_TIME = 'START_TIME',
  PAUSE_TIME = 'PAUSE_TIME',
  STOP_TIME = 'STOP_TIME',
  RESUME_TIME = 'RESUME_TIME',
  AGAIN_GAME_RESUME_TIME = 'AGAIN_GAME_RESUME_TIME',
  ADD_STEP = 'ADD_STEP',
  UPDATE_GOAL = 'UPDATE_GOAL',
  UPDATE_SLIDER = 'UPDATE_SLIDER',
  UPDATE_LEVEL_PAGE_LABEL = 'UPDATE_LEVEL_PAGE_LABEL',
  UPDATE_LIVE_LEVEL_LIST = 'UPDATE_LIVE_LEVEL_LIST',
  RESET_GUIDE_TIP_TIME = 'RESET_GUIDE_TIP_TIME',
}

/** The sibling games that are built from this code. They keep their progress apart; their offers and gifts differ a little. */
export enum GAME_TYPE_ENUM {
  VELMORA = 'Velmora',
  TARNWICK = 'Tarnwick',
  OSPREL = 'Osprel',
  QUENBROOK = 'Quenbrook',
  DROVANE = 'Drovane',
  HOLLISK = 'Hollisk',
  MARROWAY = 'Marroway',
}

/** The hosts that the game runs in. */
export enum RELEASE_TYPE_ENUM {
  local = 'local',
  h5 = 'h5',
  bytedance = 'bytedance',
  wechat = 'wechatgame',
  qq_mini = 'qqgame',
  ks = 'ksgame',
  oppo_mini = 'oppomini',
  vivo_mini = 'vivomini',
  h5_4399 = '4399',
  ios = 'ios',
  android = 'android',
  google = 'android_google',
  android_233 = '233',
}
