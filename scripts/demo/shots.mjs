/** Numbers that look thrown, the same each time. */
function createDice(seed) {
  // The seed must not be 0 or a multiple of the modulus, or each throw would be 0.
  let state = seed
  return () => {
    // A Lehmer generator: the product stays far below 2^53, so the arithmetic is exact. Small
    // seeds give a tiny first throw: 11 gives 530981 / 2147483647, about 0.00025.
    state = (state * 48_271) % 2_147_483_647
    return state / 2_147_483_647
  }
}

/** Hail falls everywhere alike. Places, radius and depth in centimetres. */
function hail(seed, count, [left, right, bottom, top]) {
  // One generator serves the whole field, so the order of the throws is part of the picture.
  // Another throw per dent would move nearly all dents, while a higher count only adds some at the
  // end.
  const roll = createDice(seed)
  // Squaring the throw makes small dents more frequent: 0.5 gives a radius of 1.175, not 1.45.
  // Radii run from 0.9 to 2 and depths from 0.035 to 0.085.
  return Array.from({ length: count }, () => [
    left + (right - left) * roll(),
    bottom + (top - bottom) * roll(),
    0.9 + 1.1 * roll() ** 2,
    0.035 + 0.05 * roll(),
  ])
}

/**
 * Left, right, bottom and top, in the order in which hail() takes them apart.
 */
const HOOD = [-58, 58, -36, 38]

/**
 * Shared by the hood pictures. A shot spreads it first and may then replace the empty rings with
 * its own.
 */
const overHood = {
  kind: 'hood',
  zoom: 0.92,
  lamp: {
    at: [0, 120, 118],
    normal: [0, -1, -0.55],
    upright: [0, 0, 1],
    width: 430,
    height: 215,
    stripe: 15,
  },
  rings: [],
}

const beforeDoor = {
  kind: 'door',
  zoom: 0.95,
  lamp: {
    at: [20, -16, 150],
    normal: [0, 0.05, -1],
    upright: [0, 1, 0],
    width: 380,
    height: 215,
    stripe: 13,
  },
  rings: [],
}

/**
 * The offset's x and y count from the target, but its z is the height above the panel. With [14,
 * -4] and [-5, -24, 15] the eye is at [9, -28, 15] and looks at [14, -4, 0].
 */
const near = ([x, y], from) => ({
  eye: [x + from[0], y + from[1], from[2]],
  target: [x, y, 0],
})

const BLUE = [0.012, 0.04, 0.14]
const SILVER = [0.3, 0.32, 0.34]
const WHITE = [0.62, 0.63, 0.62]
const BLACK = [0.012, 0.013, 0.016]
const RED = [0.3, 0.012, 0.014]

/**
 * The two dents added by hand lie where the close picture looks, and its rings repeat their
 * centres with larger radii. Move a dent and its ring and target have to move too. Both pictures
 * of the car use this one list, so they show the same damage.
 */
const blueHail = [...hail(11, 42, HOOD), [12, -6, 2.1, 0.11], [17.5, -1.5, 1.5, 0.08]]
const silverHail = [...hail(29, 55, HOOD), [-14, 4, 2, 0.1], [-9.5, 8, 1.4, 0.08]]
/**
 * The third added dent stays without a ring in the close picture.
 */
const blackHail = [
  ...hail(47, 60, HOOD),
  [4, 10, 2.3, 0.12],
  [9, 5.5, 1.6, 0.08],
  [1, 3.5, 1.2, 0.06],
]
/**
 * The centres are about 5.6 apart and the radii add up to 7.6, so the two dents run into each
 * other as one damage.
 */
const doorDent = [
  [-14, -6, 5.4, 0.42],
  [-9, -3.5, 2.2, 0.12],
]
/**
 * One ring of radius 8.6 around [3.5, -10.5] encloses both: the farther edge, that of the second
 * dent, is about 7.8 from its centre.
 */
const redDent = [
  [2, -10, 4.6, 0.4],
  [8.5, -12, 2.6, 0.16],
]

/** By the names of the photos. */
export const SHOTS = {
  car1a: {
    ...overHood,
    paint: BLUE,
    flakes: 0.25,
    eye: [-26, -104, 84],
    target: [4, -2, 0],
    dents: blueHail,
    seed: 1,
  },
  car1b: {
    ...overHood,
    paint: BLUE,
    flakes: 0.25,
    ...near([14, -4], [-5, -24, 15]),
    dents: blueHail,
    rings: [
      [12, -6, 3.6],
      [17.5, -1.5, 2.8],
    ],
    seed: 2,
  },
  car2a: {
    ...overHood,
    paint: SILVER,
    flakes: 0.16,
    eye: [32, -100, 92],
    target: [-4, 0, 0],
    dents: silverHail,
    seed: 3,
  },
  car2b: {
    ...overHood,
    paint: SILVER,
    flakes: 0.16,
    ...near([-12, 6], [6, -26, 16]),
    dents: silverHail,
    rings: [
      [-14, 4, 3.5],
      [-9.5, 8, 2.7],
    ],
    seed: 4,
  },
  car3: {
    ...beforeDoor,
    paint: WHITE,
    flakes: 0,
    eye: [-58, 26, 118],
    target: [-2, -2, 0],
    dents: doorDent,
    seed: 5,
  },
  car4a: {
    ...overHood,
    paint: BLACK,
    flakes: 0.3,
    eye: [6, -108, 78],
    target: [2, -3, 0],
    dents: blackHail,
    seed: 6,
  },
  car4b: {
    ...overHood,
    paint: BLACK,
    flakes: 0.3,
    ...near([5, 7], [4, -25, 15]),
    dents: blackHail,
    rings: [
      [4, 10, 3.8],
      [9, 5.5, 2.9],
    ],
    seed: 7,
  },
  car5a: {
    ...beforeDoor,
    paint: RED,
    flakes: 0.1,
    eye: [56, 24, 120],
    target: [2, -3, 0],
    dents: redDent,
    seed: 8,
  },
  car5b: {
    ...beforeDoor,
    paint: RED,
    flakes: 0.1,
    ...near([4, -10], [20, 9, 40]),
    dents: redDent,
    rings: [[3.5, -10.5, 8.6]],
    seed: 9,
  },
}
