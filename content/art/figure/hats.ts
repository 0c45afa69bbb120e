/*
 * Draws hats and other things worn on the head, looked up by name, as shapes in front of the head
 * and, for the veil, also behind the body. Where a hat can be dyed, the shades of its brim, folds
 * and lights are worked out from the one colour passed in, while trimmings such as gold and fur
 * keep theirs. Bands, bows and blossoms come from shared helpers that take a place and a size. The
 * order within a list decides what covers what: plumes and wings go before the hat that hides
 * their ends, brims and jewels after it.
 */
import { darker, lighter } from '../palette';
import { box, disc, line, oval, path, type Shape } from '../shapes';
import { both, heart } from './face';

/** Around the chin, like the hair: the skull's top is at -154, the hair's at -174. */
interface Hat {
  /**
   * Given for just those hats whose front makes use of a colour. The others take no argument, so a
   * colour passed to them changes nothing.
   */
  colour?: string;
  front: (colour: string) => Shape;
  /** Behind head and body. */
  back?: (colour: string) => Shape;
  /** Leaves the hair's top free: a ribbon, a crown. */
  open?: boolean;
}

const GOLD = '#ffc83d';
const DARK_GOLD = '#e8971e';

/**
 * Both edges bow upwards by half the bend, as a band does around a round head, and the upper one
 * is 3 narrower at each end. With -148, -112 and a bend of 16 the lower edge is at -112 at the
 * sides and at -120 in the middle. The top has to be the smaller number.
 */
const band = (top: number, bottom: number, colour: string, width = 90, bend = 16) =>
  path(
    `M${-width} ${bottom}Q0 ${bottom - bend} ${width} ${bottom}L${width - 3} ${top}Q0 ${top - bend} ${3 - width} ${top}z`,
    colour,
  );

/**
 * Just the distance from x is multiplied by side, not x itself, so the bow is even around any
 * place. Each loop reaches 1.5 sizes out: at 44 with size 24 it goes from 8 to 80. The knot comes
 * last to cover the point where the loops meet.
 */
const ribbonBow = (x: number, y: number, size: number, colour: string) => [
  both((side) =>
    path(
      `M${x} ${y}C${x + side * size * 0.5} ${y - size * 0.9} ${x + side * size * 1.5} ${y - size} ${x + side * size * 1.5} ${y}C${x + side * size * 1.5} ${y + size} ${x + side * size * 0.5} ${y + size * 0.9} ${x} ${y}z`,
      colour,
    ),
  ),
  disc(x, y, size * 0.36, darker(colour, 0.2)),
];

/**
 * 1.2566 is a fifth of a full turn in radians, which spreads the five petals evenly, the first one
 * straight up. They reach 1.82 sizes from the middle, so size 14 needs about 25 to each side.
 */
const blossom = (x: number, y: number, size: number, petal: string) => [
  [0, 1, 2, 3, 4].map((i) =>
    disc(x + Math.sin(i * 1.2566) * size, y - Math.cos(i * 1.2566) * size, size * 0.82, petal),
  ),
  disc(x, y, size * 0.62, '#ffd54a'),
];

const hats = {
  crown: {
    open: true,
    front: () => [
      path('M-54 -150L-62 -204L-32 -180L0 -216L32 -180L62 -204L54 -150Q0 -166 -54 -150z', GOLD),
      both((side) => disc(side * 62, -206, 7, DARK_GOLD)),
      disc(0, -219, 8, DARK_GOLD),
      disc(0, -178, 9, '#f8394b'),
      both((side) => disc(side * 32, -170, 6.5, '#2fb5e8')),
    ],
  },
  tiara: {
    open: true,
    front: () => [
      path('M-60 -138Q-42 -170 -28 -162Q-14 -188 0 -202Q14 -188 28 -162Q42 -170 60 -138Q0 -166 -60 -138z', '#ffd54a'),
      heart(0, -176, 9, '#ff4f81'),
      both((side) => disc(side * 30, -157, 5, '#7fe0f0')),
    ],
  },
  cap: {
    colour: '#f8394b',
    // The peak comes after the white panel and covers its lower edge; the button on top shares the
    // peak's darker shade.
    front: (colour) => [
      path('M-88 -112C-92 -172 -52 -190 0 -190C52 -190 92 -172 88 -112Q0 -136 -88 -112z', colour),
      path('M-34 -132Q0 -176 34 -132Q0 -140 -34 -132z', '#ffffff'),
      path('M-70 -116Q0 -146 70 -116Q96 -98 84 -92Q0 -124 -84 -92Q-96 -98 -70 -116z', darker(colour, 0.16)),
      disc(0, -190, 7, darker(colour, 0.16)),
    ],
  },
  police: {
    colour: '#2f6fd0',
    front: (colour) => [
      path(
        'M-106 -160C-100 -200 -40 -206 0 -206C40 -206 100 -200 106 -160C104 -140 80 -136 80 -136H-80C-80 -136 -104 -140 -106 -160z',
        colour,
      ),
      path('M-84 -140Q0 -156 84 -140L82 -114Q0 -132 -82 -114z', darker(colour, 0.35)),
      path('M-76 -118Q0 -138 76 -118Q80 -100 66 -98Q0 -118 -66 -98Q-80 -100 -76 -118z', '#27243f'),
      path('M-16 -186q16 -9 32 0v18q0 14 -16 22q-16 -8 -16 -22z', GOLD),
      disc(0, -170, 6, '#fff2b8'),
    ],
  },
  chef: {
    front: () => [
      path(
        'M-78 -136C-118 -150 -116 -206 -70 -206C-62 -240 -14 -240 0 -222C14 -240 62 -240 70 -206C116 -206 118 -150 78 -136z',
        '#ffffff',
      ),
      line('M-34 -186l6 38M0 -192v42M34 -186l-6 38', '#ddd6e8', 6),
      band(-148, -112, '#ece6f3', 82),
    ],
  },
  nurse: {
    open: true,
    // A box is placed by its upper left corner, so the two bars need different starts to cross in
    // their middles: -186 + 14 and -177 + 5 both give -172.
    front: () => [
      path('M-52 -140Q-62 -184 -48 -190Q0 -204 48 -190Q62 -184 52 -140Q0 -158 -52 -140z', '#ffffff'),
      box(-5, -186, 10, 28, 3, '#f8394b'),
      box(-14, -177, 28, 10, 3, '#f8394b'),
    ],
  },
  helmet: {
    colour: '#ffd12f',
    front: (colour) => [
      path('M-86 -114C-92 -178 -50 -194 0 -194C50 -194 92 -178 86 -114z', colour),
      path('M-18 -122V-196Q0 -206 18 -196V-122z', lighter(colour, 0.45)),
      path('M-98 -106Q-100 -122 -84 -122Q0 -140 84 -122Q100 -122 98 -106Q0 -128 -98 -106z', darker(colour, 0.1)),
    ],
  },
  straw: {
    colour: '#f6cf6f',
    // The brim is drawn last, as it has to cover the lower ends of the crown and of the red band.
    front: (colour) => [
      path('M-62 -126C-62 -184 -44 -196 0 -196C44 -196 62 -184 62 -126z', colour),
      path('M-64 -150Q0 -164 64 -150L65 -126Q0 -140 -65 -126z', '#e8503f'),
      path(
        'M-128 -110C-118 -134 -66 -138 0 -138C66 -138 118 -134 128 -110C120 -98 70 -118 0 -118C-70 -118 -120 -98 -128 -110z',
        darker(colour, 0.1),
      ),
    ],
  },
  // Woven from bamboo, as it is worn in the rain.
  bamboo: {
    colour: '#e0b565',
    front: (colour) => [
      path('M-126 -96Q-40 -150 0 -208Q40 -150 126 -96Q0 -132 -126 -96z', colour),
      line('M0 -200L-70 -116M0 -200L-24 -124M0 -200L24 -124M0 -200L70 -116', darker(colour, 0.14), 4),
    ],
  },
  top: {
    colour: '#4b3f66',
    front: (colour) => [
      path('M-56 -130L-64 -232Q0 -244 64 -232L56 -130z', colour),
      path('M-59 -162Q0 -174 59 -162L57 -130H-57z', '#f8394b'),
      path(
        'M-106 -120C-100 -138 -60 -142 0 -142C60 -142 100 -138 106 -120C96 -106 60 -122 0 -122C-60 -122 -96 -106 -106 -120z',
        darker(colour, 0.2),
      ),
    ],
  },
  bowler: {
    colour: '#6d4534',
    front: (colour) => [
      path('M-70 -128C-74 -196 -30 -204 0 -192C30 -204 74 -196 70 -128z', colour),
      path('M-72 -150Q0 -164 72 -150L72 -126H-72z', darker(colour, 0.35)),
      path(
        'M-112 -116C-104 -136 -60 -140 0 -140C60 -140 104 -136 112 -116C100 -102 60 -120 0 -120C-60 -120 -100 -102 -112 -116z',
        darker(colour, 0.14),
      ),
    ],
  },
  // The black gauze cap of an official, with its two wings.
  official: {
    colour: '#3a3350',
    // The wings go first, so that the cap covers the inner ends of their stalks at 70. The stalks
    // run on to 104, well into the wings, which begin at 96.
    front: (colour) => [
      both((side) => [
        line(`M${side * 70} -136H${side * 104}`, colour, 7),
        oval(side * 128, -138, 32, 13, colour),
        oval(side * 128, -138, 20, 5, lighter(colour, 0.16)),
      ]),
      path('M-52 -150C-54 -214 54 -214 52 -150z', darker(colour, 0.12)),
      path('M-86 -112C-90 -160 -50 -172 0 -172C50 -172 90 -160 86 -112Q0 -134 -86 -112z', colour),
      box(-11, -158, 22, 26, 7, '#8fe0b8'),
    ],
  },
  // An emperor's board with strings of beads.
  emperor: {
    colour: '#3a3350',
    // The strings hang at 56 and further out, so the middle of the face stays free. Their beads
    // are 14 apart and change colour by whether their index is odd, so each string begins with red
    // and ends with cream. They are drawn after the board, and hang in front of it.
    front: (colour) => [
      band(-172, -116, colour, 80),
      band(-136, -116, GOLD, 80),
      path('M-112 -190Q0 -208 112 -190L120 -170Q0 -190 -120 -170z', colour),
      path('M-120 -170Q0 -190 120 -170V-162Q0 -182 -120 -162z', GOLD),
      [-104, -80, -56, 56, 80, 104].map((x) => [
        line(`M${x} -166V-108`, '#f8394b', 2.5),
        [-154, -140, -126, -112].map((y, i) => disc(x, y, 5, i % 2 ? '#fff4d0' : '#f8394b')),
      ]),
      disc(0, -148, 10, '#f8394b'),
    ],
  },
  phoenix: {
    open: true,
    front: () => [
      path(
        'M-74 -128C-88 -176 -44 -182 -34 -172C-30 -208 -12 -220 0 -234C12 -220 30 -208 34 -172C44 -182 88 -176 74 -128Q0 -166 -74 -128z',
        GOLD,
      ),
      path('M0 -214C-12 -200 -14 -182 0 -168C14 -182 12 -200 0 -214z', '#f8394b'),
      both((side) => [
        disc(side * 34, -154, 8, '#2fb5e8'),
        disc(side * 60, -144, 6.5, '#f8394b'),
        line(`M${side * 80} -132v46`, DARK_GOLD, 3),
        [-112, -98, -84].map((y) => disc(side * 80, y, 5, y === -98 ? '#f8394b' : '#fff4d0')),
      ]),
    ],
  },
  general: {
    colour: '#8f9bc0',
    // The plume comes first, so that the helmet hides its root. The cheek guards go down to -22 at
    // the sides and leave the face open between them.
    front: (colour) => [
      path('M-7 -196C-30 -236 10 -262 34 -246C22 -240 24 -216 7 -196z', '#f8394b'),
      path(
        'M-88 -104C-96 -168 -50 -196 0 -200C50 -196 96 -168 88 -104C80 -112 74 -118 70 -122Q0 -146 -70 -122C-74 -118 -80 -112 -88 -104z',
        colour,
      ),
      path('M-90 -100Q-98 -40 -78 -22Q-66 -60 -72 -112zM90 -100Q98 -40 78 -22Q66 -60 72 -112z', darker(colour, 0.14)),
      path('M-72 -118Q0 -146 72 -118L70 -134Q0 -162 -70 -134z', GOLD),
      path('M0 -186L14 -152L0 -134L-14 -152z', GOLD),
      disc(0, -154, 5, '#f8394b'),
    ],
  },
  knight: {
    colour: '#c3cbe0',
    front: (colour) => [
      path('M-6 -186C-50 -232 20 -256 66 -214C40 -218 20 -206 6 -186z', '#f8394b'),
      path(
        'M-90 -30C-100 -150 -60 -192 0 -192C60 -192 100 -150 90 -30Q84 -14 70 -22C80 -60 78 -90 70 -112Q0 -136 -70 -112C-78 -90 -80 -60 -70 -22Q-84 -14 -90 -30z',
        colour,
      ),
      path('M-82 -124Q0 -158 82 -124L76 -104Q0 -136 -76 -104z', darker(colour, 0.2)),
    ],
  },
  veil: {
    open: true,
    // The last two digits make the cloth about two thirds opaque, so that what is behind it still
    // shows.
    back: () => path('M-70 -160C-130 -100 -130 60 -112 150Q0 176 112 150C130 60 130 -100 70 -160z', '#ffffffb0'),
    // The blossoms follow the round of the head by a cosine: the middle one is at -162 and those
    // at 58 are at about -150. The middle and the two ends are pink, the ones between them white.
    front: () => [
      path('M-84 -116C-88 -176 -44 -188 0 -188C44 -188 88 -176 84 -116C70 -152 -70 -152 -84 -116z', '#fffafc'),
      [-58, -30, 0, 30, 58].map((x) =>
        blossom(x, -146 - Math.cos(x / 45) * 16, 8, x === 0 || Math.abs(x) > 50 ? '#ff9fbd' : '#ffffff'),
      ),
    ],
  },
  // The red cloth over a bride's head.
  bridal: {
    // Covers the face down past the chin, so whatever mood lies beneath is not seen. The red heart
    // over a larger golden one around the same middle leaves a golden outline.
    front: () => [
      path(
        'M-92 -46C-108 -150 -60 -188 0 -188C60 -188 108 -150 92 -46C88 -20 96 0 90 14Q0 34 -90 14C-96 0 -88 -20 -92 -46z',
        '#e8323f',
      ),
      path('M-91 4Q0 24 91 4V16Q0 36 -91 16z', GOLD),
      [-78, -52, -26, 0, 26, 52, 78].map((x) => line(`M${x} 22v14`, GOLD, 4)),
      heart(0, -84, 26, GOLD),
      heart(0, -84, 17, '#e8323f'),
    ],
  },
  night: {
    colour: '#7fb7ff',
    front: (colour) => [
      path('M-82 -120C-80 -188 -10 -220 60 -196C104 -184 124 -140 116 -96C96 -130 84 -146 66 -150L82 -120z', colour),
      line('M-40 -158l18 -26M-6 -160l18 -36M32 -158l12 -34', '#ffffff', 6),
      disc(116, -88, 16, '#ffffff'),
      band(-134, -108, '#ffffff', 88),
    ],
  },
  beanie: {
    colour: '#3bb5a0',
    // The bobble is drawn first and reaches from -222 to -182, while the cap begins at -196, so
    // its lower part seems to be tucked in.
    front: (colour) => [
      disc(0, -202, 20, '#ffffff'),
      path('M-86 -120C-90 -182 -46 -196 0 -196C46 -196 90 -182 86 -120z', colour),
      line('M-46 -140l6 -40M0 -144v-46M46 -140l-6 -40', darker(colour, 0.12), 5),
      band(-140, -108, lighter(colour, 0.4), 90),
    ],
  },
  santa: {
    colour: '#f8394b',
    // The fur is a row of discs about 25 apart with a radius of 19, which overlap into one soft
    // edge. The cosine lifts the middle by 12 and the ends by less than 4.
    front: (colour) => [
      path('M-82 -120C-80 -190 0 -230 70 -196C108 -180 118 -150 112 -110C96 -140 84 -150 66 -152L82 -120z', colour),
      disc(112, -100, 18, '#ffffff'),
      [-76, -52, -26, 0, 26, 52, 76].map((x) => disc(x, -120 - Math.cos(x / 60) * 12, 19, '#ffffff')),
    ],
  },
  scarf: {
    colour: '#f0567a',
    // One outline with the opening for the face cut into it, which runs up to the forehead and
    // back down to the chin. The dots keep to the cloth at the top and the sides, and the bow is
    // tied just below the chin.
    front: (colour) => [
      path(
        'M-88 -30C-104 -150 -60 -186 0 -186C60 -186 104 -150 88 -30C82 -8 60 4 40 8C70 -20 82 -60 72 -104C40 -136 -40 -136 -72 -104C-82 -60 -70 -20 -40 8C-60 4 -82 -8 -88 -30z',
        colour,
      ),
      [
        [-60, -140],
        [-20, -162],
        [24, -162],
        [62, -138],
        [-84, -90],
        [84, -90],
        [-78, -44],
        [78, -44],
      ].map(([x, y]) => disc(x!, y!, 6, '#fff4e0')),
      ribbonBow(0, 10, 14, darker(colour, 0.1)),
    ],
  },
  /** Fur over the ears. */
  ushanka: {
    colour: '#8a6244',
    // Six discs of fur make the rim. The sine over i / 5 is 0 at both ends and greatest in the
    // middle, so the rim goes from -138 at the sides up to about -149. The star comes last, over
    // the fur.
    front: (colour) => [
      path('M-88 -118C-92 -176 -48 -194 0 -194C48 -194 92 -176 88 -118z', darker(colour, 0.15)),
      both((side) => [
        path(
          `M${side * 74} -134Q${side * 112} -120 ${side * 108} -60Q${side * 104} -18 ${side * 84} -20Q${side * 70} -24 ${side * 76} -70z`,
          colour,
        ),
        line(`M${side * 96} -90v12M${side * 92} -52v12`, lighter(colour, 0.25), 5),
      ]),
      [-72, -44, -15, 15, 44, 72].map((x, i) => disc(x, -138 - Math.sin((i / 5) * Math.PI) * 12, 24, colour)),
      line('M-50 -150v14M-8 -160v14M34 -156v14', lighter(colour, 0.25), 5),
      path('M0 -172L5 -161L17 -160L8 -152L11 -140L0 -147L-11 -140L-8 -152L-17 -160L-5 -161z', '#f8394b'),
    ],
  },
  towel: {
    front: () => [
      path('M-86 -110C-92 -168 -50 -182 0 -182C50 -182 92 -168 86 -110Q0 -140 -86 -110z', '#ffffff'),
      line('M-70 -128Q0 -156 70 -128', '#7fc4ff', 6),
      path('M66 -128L112 -112L104 -88L74 -108z', '#eef3fa'),
    ],
  },
  graduate: {
    colour: '#3a3350',
    // The cord starts at the middle of the board, at 0 -178, and so has to come after it. The
    // tassel is 16 wide around the cord's 88 and begins 4 above its end, so that no gap shows.
    front: (colour) => [
      band(-160, -112, colour, 82),
      path('M0 -216L126 -178L0 -140L-126 -178z', lighter(colour, 0.12)),
      line('M0 -178L88 -168V-112', GOLD, 4.5),
      path('M80 -116h16l5 28h-26z', GOLD),
    ],
  },
  wizard: {
    colour: '#5b4a8f',
    front: (colour) => [
      path('M-64 -130C-40 -190 -30 -240 30 -268C22 -240 60 -190 64 -130z', colour),
      path('M-65 -150Q0 -164 65 -150L67 -126H-67z', '#ff9a3d'),
      path(
        'M-124 -108C-110 -136 -60 -142 0 -142C60 -142 110 -136 124 -108C110 -100 60 -120 0 -120C-60 -120 -110 -100 -124 -108z',
        darker(colour, 0.16),
      ),
      path('M-6 -206l5 10l11 1l-8 8l2 11l-10 -5l-10 5l2 -11l-8 -8l11 -1z', GOLD),
    ],
  },
  party: {
    open: true,
    front: () => [
      path('M-38 -156L6 -240L44 -156Q0 -172 -38 -156z', '#ff6fa0'),
      line('M-24 -182l50 16M-10 -210l32 10', '#ffe27a', 8),
      disc(6, -242, 12, '#ffe27a'),
    ],
  },
  headband: {
    open: true,
    colour: '#f8394b',
    // The bow is tied at the side, at 84, close to the band's end at 86, and between its two edges
    // in height.
    front: (colour) => [band(-132, -112, colour, 86, 18), ribbonBow(84, -120, 13, colour)],
  },
  bow: { open: true, colour: '#f8394b', front: (colour) => ribbonBow(44, -162, 24, colour) },
  flower: {
    open: true,
    colour: '#ff7fb0',
    front: (colour) => [path('M28 -126q-22 2 -24 -14q18 -2 24 14z', '#4fb35a'), blossom(48, -140, 14, colour)],
  },
  wreath: {
    open: true,
    // The square of x lowers the blossoms to the sides, as the green line does: -144 in the
    // middle, about -137 at 36 and -122 at 66. Three colours for five blossoms begin again at the
    // fourth.
    front: () => [
      line('M-78 -118Q0 -164 78 -118', '#4fb35a', 12),
      [-66, -36, 0, 36, 66].map((x, i) =>
        blossom(x, -144 + (x / 16) ** 2 * 1.3, 10, ['#ff8dbb', '#ffffff', '#ff7b4a'][i % 3]!),
      ),
    ],
  },
  rabbit: {
    open: true,
    // The band is drawn after the ears and covers their lower ends at -164; its strong bend lifts
    // it that high.
    front: () => [
      both((side) => [oval(side * 34, -212, 18, 48, '#fbf4fa'), oval(side * 34, -206, 9, 34, '#ff9fbd')]),
      band(-160, -146, '#fbf4fa', 66, 26),
    ],
  },
  cat: {
    open: true,
    colour: '#3a2a35',
    front: (colour) =>
      both((side) => [
        path(`M${side * 24} -162L${side * 72} -212L${side * 80} -134z`, colour),
        path(`M${side * 42} -162L${side * 67} -192L${side * 71} -148z`, '#ff9fbd'),
      ]),
  },
  horns: {
    open: true,
    front: () =>
      both((side) =>
        path(
          `M${side * 36} -158C${side * 44} -186 ${side * 64} -186 ${side * 66} -212C${side * 88} -186 ${side * 82} -152 ${side * 60} -140z`,
          '#e8323f',
        ),
      ),
  },
  halo: {
    open: true,
    // Plain markup for an ellipse that is all outline, so that hair and background show through
    // the ring.
    front: () => '<ellipse cx="0" cy="-206" rx="52" ry="14" fill="none" stroke="#ffd54a" stroke-width="10"/>',
  },
  bandage: {
    open: true,
    front: () => [
      band(-144, -112, '#ffffff', 87, 22),
      line('M-60 -124l30 -22M10 -150l26 22', '#ddd6e8', 4),
      disc(40, -134, 9, '#ff8a8a'),
    ],
  },
  headphones: {
    open: true,
    colour: '#f8394b',
    // A box starts at its left edge, so half the width is taken off after side has been applied:
    // the pads go from 73 to 103 and from -103 to -73. They are drawn over the strap and cover its
    // ends at 84.
    front: (colour) => [
      line('M-84 -84C-92 -210 92 -210 84 -84', darker(colour, 0.25), 11),
      both((side) => box(side * 88 - 15, -92, 30, 48, 13, colour)),
    ],
  },
  goggles: {
    open: true,
    // Worn pushed up on the forehead. A disc of 17 on one of 24 leaves a rim of 7, and the glint
    // is shifted without side, so both lenses catch the light at the same place.
    front: () => [
      band(-136, -120, '#5a4a5a', 87, 16),
      both((side) => [
        disc(side * 28, -138, 24, '#8a7a9a'),
        disc(side * 28, -138, 17, '#9fe0ff'),
        line(`M${side * 28 - 8} -138l10 -9`, '#ffffff', 4),
      ]),
    ],
  },
  pot: {
    // The handle starts at 86, inside the pot's 92, so that it joins without a gap, and it sticks
    // out on the right alone.
    front: () => [
      path('M-92 -112V-180Q-92 -196 -76 -196H76Q92 -196 92 -180V-112Q0 -130 -92 -112z', '#8c94ac'),
      line('M-92 -170H92', '#a9b1c6', 8),
      box(86, -172, 56, 14, 7, '#5a4a5a'),
    ],
  },
  leaf: { open: true, front: () => path('M0 -168C-30 -196 -10 -216 10 -222C34 -206 26 -180 0 -168z', '#5fc25a') },
} satisfies Record<string, Hat>;

export type HatName = keyof typeof hats;
/**
 * Typed as Hat, so that colour, back and open can be asked of any hat; in the table itself a hat
 * has just the fields it was written with.
 */
export const hatOf = (name: HatName): Hat => hats[name];
