import type { Level } from './kit/level';
import mumGoesOut from './levels/1_1';
import midnightSnack from './levels/2_1';
import sheSaysFine from './levels/14_1';
import zodiacBonus from './levels/14_2';
import notAsPictured from './levels/14_9';
import clayWarrior from './levels/14_10';
import pigWedding from './levels/14_11';
import wakeGrandpa from './levels/15_1';
import firstDate from './levels/15_2';
import midnightDance from './levels/15_3';
import topFan from './levels/15_4';
import backToLife from './levels/15_8';
import hundredYears from './levels/15_13';
import bossPays from './levels/15_43';
import smoothDriver from './levels/15_44';
import nobodyAtTheDesk from './levels/15_51';
import gooseStew from './levels/15_57';
import farewellPhoto from './levels/15_66';
import desertIsland from './levels/15_19';
import dividedHome from './levels/15_27';
import monsterBath from './levels/15_60';
import riggedWheel from './levels/15_61';
import twoBrides from './levels/15_40';
import nurseOffDuty from './levels/15_111';
import fiveMoreMinutes from './levels/15_114';
import thirtyBelow from './levels/15_117';
import sixRiceBalls from './levels/15_123';
import dearestGift from './levels/15_49';
import nameCounter from './levels/15_65';
import travelPhotos from './levels/15_10';
import registryPhoto from './levels/15_55';
import mumFeelsCold from './levels/15_58';
import threeTreats from './levels/15_69';
import catMaster from './levels/15_71';
import lullaby from './levels/15_80';
import mumIsComing from './levels/15_81';
import moneyPower from './levels/15_83';
import ironFist from './levels/15_86';
import mosquito from './levels/15_88';
import hotSpring from './levels/15_38';
import idiomsForDavid from './levels/15_68';
import familyPlates from './levels/15_70';
import whatHasChanged from './levels/15_75';
import lazyBones from './levels/15_76';
import lateCourier from './levels/15_89';
import videoMeeting from './levels/15_98';
import romanceCover from './levels/15_59';
import oneMotorbike from './levels/15_273';
import ropeOfThings from './levels/15_94';
import mumSearches from './levels/15_90';
import nightBefore from './levels/15_95';
import luckyMoney from './levels/15_96';
import feathers from './levels/15_99';
import swappedLabels from './levels/15_125';
import gamingAtNight from './levels/15_128';
import openTheDoor from './levels/15_129';
import bagFee from './levels/15_130';
import childrenOnly from './levels/15_131';
import clingyPandas from './levels/15_133';
import saucerGate from './levels/15_134';
import literalCooking from './levels/15_136';
import threeBigWords from './levels/15_137';
import grannyTookTheMoney from './levels/15_138';
import hottestPot from './levels/15_139';
import examDay from './levels/15_140';
import askThePig from './levels/15_141';
import packTheTruck from './levels/15_142';
import wolfMeetsSheep from './levels/15_143';
import petsPartWays from './levels/15_144';
import changedLives from './levels/15_145';
import eatAndBe from './levels/15_154';
import tonyTheBarber from './levels/15_146';
import morningExercise from './levels/15_151';
import tortoiseAgain from './levels/15_152';
import meltTheIceman from './levels/15_157';
import whoCallsForHelp from './levels/15_159';
import nunToThrone from './levels/15_160';
import grannyRocks from './levels/15_163';
import robotStandIn from './levels/15_164';
import tiedToTheTree from './levels/15_165';
import quietSteps from './levels/15_170';
import animalSchool from './levels/15_166';
import sisterFromTheFuture from './levels/15_167';
import gourdRevenge from './levels/15_169';
import inThreeThousandYears from './levels/15_172';
import steadyHand from './levels/15_174';
import threeDaysInside from './levels/15_176';
import petsAsFurniture from './levels/15_177';
import ghostsInLine from './levels/15_178';
import sheIsTyping from './levels/15_180';
import scarierThanGhosts from './levels/15_181';
import perfectWorker from './levels/15_182';
import monsterFlats from './levels/15_184';
import beautyBlogger from './levels/15_185';
import ghostsKnock from './levels/15_186';
import littleTyrant from './levels/15_187';
import fakeZoo from './levels/15_188';
import bigRoach from './levels/15_189';
import pretendAlive from './levels/15_190';
import wifeCake from './levels/15_191';
import homeAlone from './levels/15_192';
import mumReachesOut from './levels/15_193';
import nobodyInBed from './levels/15_194';
import tastingCook from './levels/15_195';
import tenthTutor from './levels/15_196';
import coldFish from './levels/15_198';
import robotDouble from './levels/15_199';
import kitchenMaid from './levels/15_200';
import houseOfCats from './levels/15_201';
import slimCamp from './levels/15_211';
import singlesShelter from './levels/15_220';
import trotterLove from './levels/15_225';
import paintingsOnHoliday from './levels/15_212';
import nationalTreasure from './levels/15_202';
import palaceFriends from './levels/15_203';
import becomeImmortal from './levels/15_206';
import catOrConsort from './levels/15_210';
import artOrRubbish from './levels/15_215';
import nineSuitors from './levels/15_219';
import hauntedHouseExit from './levels/15_208';
import midnightMilk from './levels/15_216';
import emperorsFlatmate from './levels/15_217';
import closeYourEyes from './levels/15_224';
import upstairsReader from './levels/15_221';
import thirteenMonkeys from './levels/15_228';
import lastRow from './levels/15_229';
import halfDressed from './levels/15_230';
import scenicMonkey from './levels/15_231';
import seaView from './levels/15_232';
import wordMachine from './levels/15_233';
import nianVisits from './levels/15_234';
import monsterMilk from './levels/15_236';
import mumsPhotos from './levels/15_237';
import ghostTrainee from './levels/15_238';
import cowOnStrike from './levels/15_240';
import familyPhoto from './levels/15_241';
import soupShop from './levels/15_239';
import wolfWife from './levels/15_255';
import eggAtHome from './levels/15_242';
import drivingTest from './levels/15_243';
import humanShelf from './levels/15_245';
import legsInPlease from './levels/15_247';
import tricycle from './levels/15_248';
import shrimpAscends from './levels/15_250';
import horrorClass from './levels/15_251';
import bossDouble from './levels/15_252';
import noPaper from './levels/15_249';
import pickyGroom from './levels/15_253';
import pilgrimsAtCustoms from './levels/15_254';
import newStarfish from './levels/15_235';
import oneCentimetre from './levels/15_256';
import upstairsSings from './levels/15_258';
import snowmanSpeaks from './levels/15_259';
import sundayDrill from './levels/15_260';
import stolenLychees from './levels/15_262';
import ghostsAtNight from './levels/15_263';
import homesickSouth from './levels/15_268';
import bossInLaw from './levels/15_269';
import generalOnTheTrain from './levels/15_300';
import ghostWriters from './levels/15_283';
import islandHoneymoon from './levels/15_299';
import beforeAndAfter from './levels/15_289';
import inLaws from './levels/15_287';
import emperorsChoice from './levels/15_292';
import coatForTwo from './levels/15_297';
import whoNeedsTheSeat from './levels/15_295';
import wolfGrannies from './levels/15_293';
import hairCollector from './levels/15_290';
import angryMum from './levels/15_288';
import slobInLove from './levels/15_281';
import nightNurse from './levels/15_279';
import tooGreen from './levels/15_272';
import intoTheDress from './levels/15_264';
import slackers from './levels/15_291';
import partyAuditions from './levels/15_284';
import hardSellDate from './levels/15_278';
import wrongFlats from './levels/15_274';
import eatUp from './levels/15_276';
import uglyIdPhoto from './levels/15_280';
import zombieCouriers from './levels/15_282';
import photoWithCoach from './levels/15_32';
import redMarketDay from './levels/15_72';
import throughAllWeathers from './levels/15_197';
import ghostMumsSoup from './levels/15_226';
import poorRichParents from './levels/15_285';
import husbandStorage from './levels/15_227';
import sameGown from './levels/15_257';
import oneExtraTooMany from './levels/15_207';
import thirtyYearsOfKnocks from './levels/15_31';
import emperorsMemory from './levels/15_271';
import zombiesInTheGarden from './levels/15_275';
import wifeOnTheBicycle from './levels/15_42';
import drunkenMatchmaker from './levels/15_244';
import drownedGhosts from './levels/15_270';
import toySoldier from './levels/15_246';
import donkeyAtNight from './levels/15_54';
import starInTraining from './levels/15_286';
import stubbornBosses from './levels/15_277';
import smartHome from './levels/15_298';
import onlyMathsTeacher from './levels/15_266';
import oddApplicants from './levels/15_267';
import livingStatue from './levels/15_294';
import sheIsAtTheDoor from './levels/15_265';
import secretSavings from './levels/18_1';
import sickLeave from './levels/15_204';
import onTheDot from './levels/15_214';
import emptyKitchen from './levels/15_209';
import danceFever from './levels/15_205';
import maskedSingers from './levels/18_2';
import eggsOnSale from './levels/18_71';
import sixOnTheDot from './levels/18_77';
import gatePhilosopher from './levels/23_1';
import colourfulBlack from './levels/23_2';
import whereIsTheCake from './levels/23_3';
import tenSalesmen from './levels/23_4';
import liBaiForgot from './levels/23_5';
import haggle from './levels/23_6';
import honestInterview from './levels/23_7';
import catAtThree from './levels/23_8';
import meetTheParents from './levels/23_9';
import newYearAunt from './levels/23_10';
import homeVisit from './levels/23_11';
import unhappyEmpress from './levels/23_12';
import getUpGrandpa from './levels/23_13';
import payingThief from './levels/23_14';
import depositBack from './levels/23_15';
import midnightLeg from './levels/23_16';
import workingGhost from './levels/23_17';
import hauntedFlat from './levels/23_18';
import matchmakingCorner from './levels/23_19';
import realPerson from './levels/23_20';
import clawMachine from './levels/23_21';
import ghostBride from './levels/23_22';
import snacksInClass from './levels/23_23';
import graveDance from './levels/23_24';
import westInterview from './levels/23_25';
import electricDate from './levels/23_26';
import seatHog from './levels/23_27';
import lieDetector from './levels/23_28';
import oldClassmate from './levels/23_29';
import shopOfEverything from './levels/24_1';
import loseItAll from './levels/24_2';
import proveYourself from './levels/24_3';
import foodieDate from './levels/24_4';
import wifePhotos from './levels/24_5';

/** The levels in the order in which they are played: short ones first, and never two of a kind in a row. */
export const catalogue: readonly Level[] = [
  wakeGrandpa,
  firstDate,
  midnightDance,
  haggle,
  mumIsComing,
  sheSaysFine,
  mosquito,
  secretSavings,
  wrongFlats,
  shopOfEverything,
  eatUp,
  mumGoesOut,
  tortoiseAgain,
  feathers,
  eatAndBe,
  backToLife,
  monsterFlats,
  proveYourself,
  clingyPandas,
  grannyRocks,
  steadyHand,
  clawMachine,
  ironFist,
  workingGhost,
  familyPhoto,
  childrenOnly,
  zodiacBonus,
  catMaster,
  meetTheParents,
  whatHasChanged,
  bagFee,
  lateCourier,
  oneMotorbike,
  lullaby,
  familyPlates,
  threeTreats,
  realPerson,
  midnightSnack,
  foodieDate,
  nightNurse,
  snacksInClass,
  gourdRevenge,
  whereIsTheCake,
  luckyMoney,
  beautyBlogger,
  askThePig,
  lazyBones,
  catAtThree,
  ghostsInLine,
  maskedSingers,
  unhappyEmpress,
  houseOfCats,
  onlyMathsTeacher,
  legsInPlease,
  tonyTheBarber,
  moneyPower,
  idiomsForDavid,
  wifePhotos,
  hottestPot,
  petsPartWays,
  artOrRubbish,
  mumSearches,
  homeAlone,
  livingStatue,
  newYearAunt,
  wolfGrannies,
  emperorsFlatmate,
  coatForTwo,
  intoTheDress,
  westInterview,
  gamingAtNight,
  riggedWheel,
  travelPhotos,
  sheIsAtTheDoor,
  hotSpring,
  ghostsKnock,
  tastingCook,
  hauntedFlat,
  topFan,
  littleTyrant,
  electricDate,
  bossInLaw,
  meltTheIceman,
  packTheTruck,
  homeVisit,
  saucerGate,
  fakeZoo,
  islandHoneymoon,
  petsAsFurniture,
  lastRow,
  noPaper,
  liBaiForgot,
  bossDouble,
  seaView,
  nobodyAtTheDesk,
  scarierThanGhosts,
  coldFish,
  mumFeelsCold,
  upstairsSings,
  sheIsTyping,
  swappedLabels,
  examDay,
  closeYourEyes,
  oneCentimetre,
  oldClassmate,
  hardSellDate,
  horrorClass,
  stubbornBosses,
  tenSalesmen,
  hauntedHouseExit,
  nightBefore,
  nobodyInBed,
  quietSteps,
  hundredYears,
  midnightMilk,
  tiedToTheTree,
  whoCallsForHelp,
  upstairsReader,
  thirtyYearsOfKnocks,
  pickyGroom,
  openTheDoor,
  cowOnStrike,
  notAsPictured,
  tooGreen,
  payingThief,
  homesickSouth,
  whoNeedsTheSeat,
  bossPays,
  threeDaysInside,
  registryPhoto,
  wifeCake,
  ghostMumsSoup,
  snowmanSpeaks,
  humanShelf,
  midnightLeg,
  scenicMonkey,
  zombiesInTheGarden,
  beforeAndAfter,
  grannyTookTheMoney,
  gooseStew,
  sundayDrill,
  shrimpAscends,
  tricycle,
  inThreeThousandYears,
  robotStandIn,
  newStarfish,
  changedLives,
  tenthTutor,
  ghostWriters,
  threeBigWords,
  partyAuditions,
  mumsPhotos,
  matchmakingCorner,
  husbandStorage,
  ropeOfThings,
  bigRoach,
  singlesShelter,
  smartHome,
  slimCamp,
  stolenLychees,
  dearestGift,
  ghostBride,
  robotDouble,
  zombieCouriers,
  monsterBath,
  literalCooking,
  soupShop,
  nunToThrone,
  wordMachine,
  slobInLove,
  oddApplicants,
  oneExtraTooMany,
  paintingsOnHoliday,
  depositBack,
  thirtyBelow,
  pretendAlive,
  seatHog,
  photoWithCoach,
  perfectWorker,
  videoMeeting,
  ghostTrainee,
  getUpGrandpa,
  desertIsland,
  eggsOnSale,
  sisterFromTheFuture,
  sixRiceBalls,
  wolfWife,
  kitchenMaid,
  eggAtHome,
  slackers,
  redMarketDay,
  nationalTreasure,
  nurseOffDuty,
  clayWarrior,
  colourfulBlack,
  halfDressed,
  animalSchool,
  uglyIdPhoto,
  onTheDot,
  wolfMeetsSheep,
  pilgrimsAtCustoms,
  sickLeave,
  graveDance,
  starInTraining,
  dividedHome,
  nianVisits,
  emptyKitchen,
  mumReachesOut,
  romanceCover,
  nineSuitors,
  pigWedding,
  loseItAll,
  becomeImmortal,
  angryMum,
  toySoldier,
  inLaws,
  hairCollector,
  smoothDriver,
  drunkenMatchmaker,
  monsterMilk,
  wifeOnTheBicycle,
  drivingTest,
  danceFever,
  fiveMoreMinutes,
  throughAllWeathers,
  donkeyAtNight,
  twoBrides,
  drownedGhosts,
  morningExercise,
  honestInterview,
  trotterLove,
  generalOnTheTrain,
  sameGown,
  poorRichParents,
  ghostsAtNight,
  thirteenMonkeys,
  catOrConsort,
  emperorsChoice,
  farewellPhoto,
  sixOnTheDot,
  gatePhilosopher,
  nameCounter,
  palaceFriends,
  emperorsMemory,
  lieDetector,
];
