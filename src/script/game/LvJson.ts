import type { Vec2 } from '#engine';

/** A level's interaction data, the JSON asset "LvJson" of its bundle. */
export interface LvJson {
  title: string;
  keyInfo: KeyInfo;
  InitArr?: InterInfo[];
  InterArr?: InterInfo[];
  bgm?: AudioInfo;
  isKB?: boolean;

  removeTime?: boolean;
  downTimeNum?: number;
  totalStep?: number;
  moneyTitle?: string;
  moneyTitleStr?: string;
  moneyUnit?: string;
  sliderScore?: boolean;
  sliderHead?: string;
  showPictureProgress?: boolean;
  progressTitle?: string;
  commitButton?: boolean;

  winStates?: string[];
  loseStates?: string[];
  charuStates?: string[];
  initStates?: string[];
  mustStates?: string[];
  optionalStates?: string[];
  talkInfos?: TalkInfo[];
  sTitle?: string;
  sayUpdateIsWin?: boolean;
  correctAudio?: boolean;
  errorAudio?: boolean;
  errorLevelAudio?: AudioInfo;
}

/** Steps that a touch, the start of the level or a name sets off. */
export interface InterInfo {
  /** The node that it binds to, or the name of a list. */
  node: string;
  interType?: InterType;
  interValue?: number;
  interNode?: string | string[];
  isAllClick?: boolean;
  initPos?: Vec2;
  interTween?: TweenStep[];
}

export type InterType =
  | 'touchStart'
  | 'touchEnd'
  | 'click'
  | 'clickNum'
  | 'maxClickNum'
  | 'longTouch'
  | 'touchCuoTime'
  | `touchMove${'Left' | 'Right' | 'Top' | 'Down'}${'' | 'Len'}`
  | 'touchMove'
  | 'touchMove_Click'
  | 'touchMoveLen'
  | 'touchMoveLenNode';

type Point = Partial<Vec2>;
type EasedPoint = Point & { easing?: string };
type JumpTo = Point & { height: number; jumps?: number };
type Volume = { resUrl: string; value?: number };

/** What each step type takes; durations and delays are seconds. */
export interface StepValues {
  delay: number;

  moveBy: EasedPoint;
  moveTo: EasedPoint | string;
  rotateTo: number;
  rotateBy: number;
  jumpBy: JumpTo;
  jumpTo: JumpTo;
  fadeTo: number;
  scaleTo: EasedPoint;
  scaleBy: EasedPoint;
  bezierBy: [Vec2, Vec2, Vec2];
  bezierTo: [Vec2, Vec2, Vec2];
  sizeBy: { width?: number; height?: number; easing?: string };
  sizeTo: { width?: number; height?: number; easing?: string };

  setPos: Point | string;
  setOpa: number;
  setScale: Point;
  setSize: { w: number; h: number };
  setColor: string;
  setAngle: number;
  setParent: string;
  setZIndex: number;
  setLabStr: string;
  active: boolean;
  setBoneActive: { bone: string; active: boolean };
  setSlotActive: { bone: string; active: boolean };
  setSpineSkin: string;
  setSpineAttachment: { slot: string; attachment: string };
  setAttachment: { slot: string; attachment: string };
  setNodeSpr: string;
  setInitPos: Vec2 | undefined;
  setClick: boolean;
  setSibIndex: number;
  setAllClick: boolean;

  armatureAni: string;
  shakeAni: { repeat?: number; angle: number; deT?: number };
  playAnimation: string;
  playSDAni: string;
  stopAnimation: string | undefined;
  pauseAnimation: string | undefined;
  resumeAnimation: string | undefined;
  audioValueAni: Volume;
  doLabStrAni: string;
  gunLabStrAni: number;
  playKuaimenAni: undefined;

  talk_1: string;
  talk_2: string;
  talk_3: string;
  talk_4: string;
  talk_4_scale: string;
  audio: AudioInfo;
  stop: 'stop' | 'pause' | 'resume';
  stopBg: undefined;
  stopAudio: string;
  stopAllAudio: undefined;
  finish: FinishPayload;
  otherTween: string;
  switchBgm: Volume;
  armatureScale: undefined;
  CountEn: string;
  win: string | undefined;
  openWin: string | undefined;
  over: undefined;
  repeat: number;
}

export type StepType = keyof StepValues;

export interface StepOf<T extends StepType> {
  type: T;
  /** The node to act on; without one, the node that runs the list. */
  node?: string;
  value?: StepValues[T];
  /** Seconds of a movement; a play count, speed, delay or increment for other types. */
  time?: number;
  /** Speed, start time, peak or bubble angle, by type. */
  timeScale?: number;
  /** Where a speech bubble's anchor goes first. */
  pos?: Vec2;
}

export type TweenStep = { [T in StepType]: StepOf<T> }[StepType];

/** One rule of an item: where it may be dropped or that it may be tapped, under which states, and what follows. */
export interface ItemInteraction {
  interNode?: string;
  moveNode?: string;
  haveState?: string[];
  haveNoState?: string[];
  addState?: string[];
  removeState?: string[];
  interTween?: TweenStep[] | string;
  click?: boolean;
}

/** Hints and answer. The step hints are told in solving order, each {state: hint}. */
export interface KeyInfo {
  tipInfo: string;
  keyInfos?: string[];
  keySprUrl?: string[];
  keyStepInfo?: Record<string, string>[];
  keyStepInfo14?: Record<string, string>[];
  keyCharuInfo?: Record<string, string>[];
  keyProgressInfos?: string[];
  keyProgressInfos2?: string[];
}

export interface AudioInfo {
  resUrl: string;
  value?: number;
  isRepeat?: boolean;
  /** The music's volume from now on. */
  bgmValue?: number;
  /** The subtitle bar stays after the line. */
  show?: boolean;
}

/** A speaker's talk and idle animations. */
export interface ArmAniInfo {
  node?: string;
  shuo: string;
  daiji: string;
}

/** A line in the subtitle bar. */
export interface SubtitleInfo {
  str?: string;
  audio?: AudioInfo;
  armAni?: ArmAniInfo;
  time?: number;
}

/** A line in a speech bubble of the picture. */
export interface SayInfo {
  node: string;
  str?: string;
  audio?: AudioInfo;
  armAni?: ArmAniInfo;
  armAni2?: ArmAniInfo;
}

/** A closing line, chosen by the states that were reached. */
export interface TalkInfo {
  state?: string[];
  haveSates?: string[];
  info?: string;
  audio?: AudioInfo;
  tweenName?: string;
}

/** What a "finish" step tells the controller and the level script: a word, or something to say. */
export type SpeechPayload = SubtitleInfo & { sayInfo?: SayInfo; isShow?: boolean };
export type FinishPayload = string | SpeechPayload;
