/*
 * Draws four pictures as flat lists of parts, laid out in the 360 by 360 square that NewsPicture
 * gives as their box. Order is depth: the disc comes first, cards and phones lie on it, and badges
 * and sparks come near the end so that nothing covers them. The lists are built once, when the
 * module loads, and hold colour keys instead of colours, so the same parts serve each theme.
 */
import { card, circle, ground, rect, sparks, words, type Part } from '@/ui/pictures/shapes'
import { badge, call, phone, stroke, wave } from './things'

/**
 * One part shared by the four pictures, so it must not be changed in place. It reaches from 30 to
 * 330 across and from 36 to 336 down.
 */
const disc = ground(circle(180, 186, 150))

/** A sound file that becomes a greeting. */
const greeting: Part[] = [
  disc,
  {
    path: 'M112 50h92l44 44v138a16 16 0 0 1 -16 16h-120a16 16 0 0 1 -16 -16v-166a16 16 0 0 1 16 -16z',
    color: 'BACKGROUND_POPUP',
  },
  stroke('M112 50h92l44 44v138a16 16 0 0 1 -16 16h-120a16 16 0 0 1 -16 -16v-166a16 16 0 0 1 16 -16z', 'MAIN', 3, 0.3),
  { path: 'M204 50l44 44h-34a10 10 0 0 1 -10 -10z', color: 'MAIN', opacity: 0.3 },
  ...wave(122, 158, [18, 34, 58, 40, 66, 30, 48, 24, 14, 20], 10),
  ...card(44, 236, 272, 76),
  words(66, 258, 110, 'MIST30'),
  { path: rect(66, 282, 200, 10, 5), color: 'MIST10' },
  { path: rect(66, 282, 142, 10, 5), color: 'BUTTON' },
  ...badge(280, 226, 32, 'BUTTON', stroke('M280 240v-28m-11 10l11 -11l11 11', 'WHITE', 5)),
  ...sparks([50, 110, 6], [316, 120, 7], [40, 210, 5], [318, 334, 5]),
]

/** How much each number is called. */
const numbers: Part[] = [
  disc,
  ...card(44, 42, 272, 280),
  words(66, 66, 92, 'MIST30'),
  ...[190, 128, 84, 156, 52].flatMap((width, row): Part[] => {
    // Rows stand 42 apart, from 100 for the first to 268 for the last.
    const y = 100 + row * 42
    // The three bars start at the same point and cover each other, so the longest must come first.
    // In the first row that is 228 for the track, 190 for the number and 53.2, or 28% of it, for
    // the missed share. A width above 228 would stick out of its track.
    return [
      words(66, y, 74),
      { path: rect(66, y + 14, 228, 12, 6), color: 'MIST5' },
      { path: rect(66, y + 14, width, 12, 6), color: 'INCOMING' },
      { path: rect(66, y + 14, width * 0.28, 12, 6), color: 'MISSED' },
    ]
  }),
  ...badge(304, 60, 30, 'BUTTON', stroke('M292 72v-12M304 72v-24M316 72v-17', 'WHITE', 6)),
  ...sparks([30, 96, 6], [332, 186, 7], [26, 280, 5], [334, 300, 5]),
]

/** A voice on its way into the app. */
const recorder: Part[] = [
  disc,
  { path: circle(180, 146, 104), color: 'BUTTON', opacity: 0.12 },
  { path: circle(180, 146, 80), color: 'BUTTON', opacity: 0.2 },
  ...badge(180, 146, 56, 'BUTTON'),
  { path: rect(167, 112, 26, 46, 13), color: 'WHITE' },
  stroke('M156 146a24 24 0 0 0 48 0M180 170v14', 'WHITE', 5),
  ...card(44, 246, 272, 82),
  { path: circle(74, 287, 9), color: 'MISSED' },
  ...wave(96, 287, [12, 20, 36, 24, 46, 32, 18, 40, 28, 14, 30, 20, 10, 16, 12], 11),
  words(270, 283, 28, 'MIST30'),
  ...sparks([46, 60, 6], [316, 66, 7], [34, 200, 5], [330, 196, 5]),
]

/** The same calls by day and by night. */
const night: Part[] = [
  disc,
  ...phone(86, 16, 188, 324),
  words(106, 42, 50, 'MIST30'),
  ...[0, 1, 2, 3, 4, 5].flatMap(row => call(106, 70 + row * 46, 148, row % 2 ? 'OUTGOING' : 'INCOMING')),
  { path: 'M180 16h66a28 28 0 0 1 28 28v268a28 28 0 0 1 -28 28h-66z', color: 'RGB_BLACK', opacity: 0.85 },
  ...[0, 1, 2, 3, 4, 5].flatMap((row): Part[] => [
    { path: `M180 ${71 + row * 46}h24a4 4 0 0 1 0 8h-24z`, color: 'WHITE', opacity: 0.6 },
    { path: rect(230, 71 + row * 46, 24, 8, 4), color: 'WHITE', opacity: 0.35 },
  ]),
  ...badge(286, 92, 40, 'MAIN', { path: 'M292 70a24 24 0 1 0 16 34a20 20 0 0 1 -16 -34z', color: 'WHITE' }),
  ...badge(74, 250, 30, 'ATTENTION', { path: circle(74, 250, 10), color: 'WHITE' }, ...sunbeams(74, 250)),
  ...sparks([50, 90, 6], [40, 180, 7], [318, 230, 5], [318, 300, 5]),
]

/**
 * Being a function declaration, it can be called by the picture above while the module is still
 * loading; an arrow function in a constant could not.
 */
function sunbeams(x: number, y: number): Part[] {
  const beams = Array.from({ length: 8 }, (_, index) => {
    // Steps of 45 degrees; y grows downwards, so index 2 points down.
    const [dx, dy] = [Math.cos((index * Math.PI) / 4), Math.sin((index * Math.PI) / 4)]
    // Each beam runs from 15 to 19 off the centre, clear of the sun's radius of 10 and inside the
    // badge's 30. Around 74, 250 the second beam is M85 261L87 263.
    return `M${Math.round(x + dx * 15)} ${Math.round(y + dy * 15)}L${Math.round(x + dx * 19)} ${Math.round(y + dy * 19)}`
  })
  // Each beam has its own M, so the joined path is eight separate lines in a single part.
  return [stroke(beams.join(''), 'WHITE', 4)]
}

export const companyPictures = { greeting, numbers, recorder, night }
