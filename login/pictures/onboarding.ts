import { arc, card, circle, ground, handset, person, rect, sparks, star, words, type Part } from '@/ui/pictures/shapes'

export const ONBOARDING_BOX = { width: 360, height: 288 }

const disc = ground(circle(180, 146, 124))

/** The company's calls and statistics: bars, a ring and the newest call. */
const statistics: Part[] = [
  disc,
  ...sparks([52, 70, 6], [322, 84, 7], [300, 36, 5], [30, 190, 5]),
  ...card(66, 46, 166, 154),
  words(88, 66, 62),
  ...[30, 52, 42, 70, 84].map((height, index): Part => ({
    path: rect(88 + index * 22, 178 - height, 12, height, 6),
    color: index === 4 ? 'BUTTON' : 'MAIN',
    opacity: index === 4 ? 1 : 0.3 + index * 0.2,
  })),
  ...card(208, 112, 110, 110),
  { path: circle(263, 167, 31), color: 'MIST10', line: 13 },
  { path: arc(263, 167, 31, 0, 0.58), color: 'MAIN', line: 13 },
  { path: arc(263, 167, 31, 0.72, 0.86), color: 'BUTTON', line: 13 },
  ...card(42, 194, 150, 54),
  { path: circle(69, 221, 16), color: 'BUTTON' },
  ...handset(69, 221, 16, 'WHITE'),
  words(96, 208, 74),
  words(96, 224, 46, 'MIST10'),
]

/** A recording that plays, whose it is, and how good the talk was. */
const recordings: Part[] = [
  disc,
  ...sparks([316, 62, 6], [42, 92, 7], [66, 40, 5], [322, 236, 5]),
  ...card(92, 36, 140, 72),
  ...person(124, 72, 18, 'MAIN'),
  words(154, 58, 56),
  words(154, 74, 36, 'MIST10'),
  ...card(48, 118, 264, 92),
  { path: circle(94, 164, 26), color: 'BUTTON' },
  { path: 'M88 153v22l18 -11z', color: 'WHITE' },
  { path: 'M88 153v22l18 -11z', color: 'WHITE', line: 4 },
  ...[10, 22, 38, 26, 48, 34, 18, 42, 28, 14, 30, 20, 10].map((height, index): Part => ({
    path: rect(138 + index * 12, 164 - height / 2, 6, height, 3),
    color: index < 6 ? 'MAIN' : 'MIST15',
  })),
  ...card(182, 194, 106, 48),
  ...[0, 1, 2].map((place): Part => ({
    path: star(210 + place * 25, 219, 10),
    color: place < 2 ? 'ATTENTION' : 'MIST10',
  })),
]

/** The exchange in the middle, its people around it, and a card with switches. */
const colleagues = [
  [78, 74],
  [282, 66],
  [66, 196],
] as const

const management: Part[] = [
  disc,
  ...sparks([180, 28, 6], [328, 132, 7], [36, 132, 5], [150, 262, 5]),
  ...colleagues.map(([x, y]): Part => ({ path: `M180 134L${x} ${y}`, color: 'MAIN', opacity: 0.3, line: 3 })),
  ...card(144, 98, 72, 72),
  ...handset(180, 134, 28, 'MAIN'),
  ...colleagues.flatMap(([x, y], index) => person(x, y, 26, index === 1 ? 'BUTTON' : 'MAIN')),
  ...card(184, 170, 134, 82),
  ...[0, 1].flatMap((row): Part[] => [
    words(202, 191 + row * 32, row ? 40 : 52),
    { path: rect(268, 185 + row * 32, 34, 20, 10), color: row ? 'MIST15' : 'BUTTON' },
    { path: circle(row ? 278 : 292, 195 + row * 32, 7), color: 'WHITE' },
  ]),
]

/** A present that is opened, and the user's word on it. */
const future: Part[] = [
  disc,
  ...sparks([60, 84, 6], [318, 200, 7], [246, 28, 5], [46, 190, 5]),
  { path: star(132, 58, 13), color: 'ATTENTION' },
  { path: star(98, 112, 8), color: 'BUTTON' },
  { path: star(174, 96, 9), color: 'MAIN', opacity: 0.5 },
  ...card(92, 160, 128, 88),
  { path: rect(146, 160, 20, 88), color: 'BUTTON' },
  { path: rect(80, 136, 152, 34, 10), color: 'MAIN' },
  { path: rect(146, 136, 20, 34), color: 'BUTTON' },
  { path: 'M156 134C118 128 124 98 156 134C188 98 194 128 156 134', color: 'BUTTON', line: 8 },
  ...card(208, 58, 104, 72),
  { path: 'M230 128v20l22 -20z', color: 'BACKGROUND_POPUP' },
  { path: 'M260 114C226 92 238 70 254 76Q260 79 260 84Q260 79 266 76C282 70 294 92 260 114z', color: 'MISSED' },
]

export const pictures = { statistics, recordings, management, future }
