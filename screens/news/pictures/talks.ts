/*
 * Builds six pictures about talks and the people in them, as lists of parts in a 360 by 360
 * square. Each starts with the disc, and what comes later covers what came before, so signs follow
 * the cards they stand on. Rows and sound waves are sized by hand to fit their cards: the 21 bars
 * of the raised voices run from 62 to 288, on a card from 40 to 320. The status picture skips row
 * 1 of its list, because the same employee is drawn larger on the card in front, at the same
 * height of 122.
 */
import { card, circle, ground, handset, person, rect, sparks, star, words, type Part } from '@/ui/pictures/shapes'
import { badge, ban, call, employee, phone, stroke, wave } from './things'

/**
 * The first part of each picture here, shared as one object, so a change made in place would show
 * in all six.
 */
const disc = ground(circle(180, 186, 150))

/**
 * After the first point the path uses relative steps only, each a share of the size, so the flame
 * can be moved and scaled without touching its shape. It starts one size above y, swings out to
 * the right, rounds the foot in a half circle with a radius of 0.75 of the size, and comes back up
 * the left side with a notch. With 180, 92 and 22 it starts at 180, 70, is widest from 163.5 to
 * 196.5, and its foot is near 113, inside the badge of radius 38 around 180, 96.
 */
const flame = (x: number, y: number, size: number): Part => ({
  path: `M${x} ${y - size}c${size * 0.2} ${size * 0.5} ${size * 0.75} ${size * 0.65} ${size * 0.75} ${size * 1.2}a${size * 0.75} ${size * 0.75} 0 0 1 ${-size * 1.5} 0c0 ${-size * 0.4} ${size * 0.2} ${-size * 0.6} ${size * 0.35} ${-size * 0.75}c${size * 0.1} ${size * 0.25} ${size * 0.2} ${size * 0.3} ${size * 0.3} ${size * 0.3}c0 ${-size * 0.4} ${-size * 0.1} ${-size * 0.6} ${size * 0.1} ${-size * 0.95}z`,
  color: 'WHITE',
})

/** Who can be reached. */
const status: Part[] = [
  disc,
  ...phone(86, 16, 188, 324),
  words(106, 42, 74, 'MIST30'),
  ...(['MAIN', 'BUTTON', 'MAIN', 'BUTTON', 'MAIN'] as const).flatMap((color, row) =>
    row === 1 ? [] : employee(106, 70 + row * 52, 148, color, row === 2 ? 'MIST15' : 'INCOMING'),
  ),
  ...card(44, 106, 240, 60),
  ...employee(66, 122, 190, 'BUTTON', 'INCOMING'),
  ...badge(284, 136, 32, 'INCOMING', ...handset(284, 136, 28, 'WHITE')),
  ...sparks([52, 70, 6], [44, 262, 7], [318, 72, 5], [318, 290, 5]),
]

/** An idea, written down and sent. */
const review: Part[] = [
  disc,
  ...card(50, 56, 226, 166),
  { path: 'M92 218v36l38 -36z', color: 'BACKGROUND_POPUP' },
  ...[0, 1, 2, 3, 4].map((place): Part => ({
    path: star(84 + place * 38, 96, 15),
    color: place < 4 ? 'ATTENTION' : 'MIST10',
  })),
  words(72, 134, 170),
  words(72, 156, 140),
  words(72, 178, 92, 'MIST10'),
  ...badge(268, 250, 46, 'BUTTON', { path: 'M244 252l50 -22l-14 46l-12 -14z', color: 'WHITE' }),
  ...sparks([318, 84, 6], [36, 262, 7], [318, 326, 5], [180, 30, 5]),
]

/** A missed call that makes itself heard. */
const missed: Part[] = [
  disc,
  ...phone(86, 16, 188, 324),
  words(140, 58, 80, 'MIST15'),
  { path: rect(124, 76, 112, 22, 8), color: 'MIST10' },
  ...card(40, 124, 264, 84),
  { path: circle(78, 166, 22), color: 'MISSED' },
  ...handset(78, 166, 20, 'WHITE'),
  words(114, 146, 120, 'MIST30'),
  words(114, 166, 160),
  words(114, 184, 96, 'MIST10'),
  ...badge(300, 118, 28, 'BUTTON', {
    path: 'M300 102a13 13 0 0 1 13 13v9l4 6h-34l4 -6v-9a13 13 0 0 1 13 -13zM295 133h10a5 5 0 0 1 -10 0z',
    color: 'WHITE',
  }),
  ...card(104, 228, 152, 54),
  ...call(120, 242, 122, 'MISSED'),
  { path: rect(150, 318, 60, 5, 2.5), color: 'MIST15' },
  ...sparks([50, 80, 6], [40, 260, 7], [322, 240, 5], [318, 320, 5]),
]

/** A recording on its way to others. */
const sharing: Part[] = [
  disc,
  ...card(44, 52, 272, 130),
  { path: circle(86, 116, 24), color: 'BUTTON' },
  { path: 'M79 104v24l20 -12z', color: 'WHITE' },
  ...wave(126, 116, [10, 22, 38, 26, 48, 34, 18, 42, 28, 14, 30, 20, 10, 24, 14], 6),
  stroke('M180 196L92 282M180 196V290M180 196L268 282', 'MAIN', 4, 0.3),
  ...badge(180, 200, 30, 'MAIN', stroke('M180 214v-26m-10 9l10 -10l10 10', 'WHITE', 5)),
  ...person(86, 292, 30, 'BUTTON'),
  ...person(180, 312, 30, 'MAIN'),
  ...person(274, 292, 30, 'BUTTON'),
  ...sparks([30, 220, 6], [330, 216, 7], [44, 30, 5], [322, 30, 5]),
]

/** A talk with raised voices. */
const emotions: Part[] = [
  disc,
  ...card(40, 150, 280, 150),
  ...call(62, 172, 236, 'INCOMING'),
  ...wave(62, 252, [14, 24, 52, 30, 64, 44, 70, 36, 58, 22, 12, 20, 34, 16, 24, 12, 18, 28, 14, 10, 16], 10, 'MISSED'),
  ...person(104, 92, 34, 'MAIN'),
  ...person(256, 92, 34, 'BUTTON'),
  ...badge(180, 96, 38, 'MISSED', flame(180, 92, 22)),
  ...sparks([38, 60, 6], [322, 56, 7], [30, 320, 5], [330, 326, 5]),
]

/** Callers who can't get through any more. */
const blacklist: Part[] = [
  disc,
  ...card(64, 60, 232, 244),
  ...[0, 1, 2, 3].flatMap((row): Part[] => [
    ...ban(94, 96 + row * 56, 11, 'MISSED'),
    words(122, 86 + row * 56, row % 2 ? 96 : 124),
    words(122, 102 + row * 56, row % 2 ? 66 : 50, 'MIST10'),
  ]),
  ...badge(278, 264, 52, 'MISSED', ...ban(278, 264, 26)),
  ...sparks([38, 90, 6], [326, 96, 7], [36, 290, 5], [200, 332, 5]),
]

/**
 * NewsPicture reads these by name for card2 to card5, card8 and card9.
 */
export const talkPictures = { status, review, missed, sharing, emotions, blacklist }
