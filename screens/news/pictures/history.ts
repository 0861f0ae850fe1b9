/*
 * Builds six pictures about calls and what can be done with them, as lists of parts in a 360 by
 * 360 square. Three of them begin with the same phone full of calls and lay cards and badges over
 * it; the others begin with the bare disc. Later parts cover earlier ones, so an overlay has to
 * follow what it hides. Everything is worked out while the module loads, which means that the
 * helpers held in constants must stand above the pictures that use them.
 */
import { card, circle, ground, handset, person, rect, sparks, star, words, type Part } from '@/ui/pictures/shapes'
import { badge, ban, call, phone, stroke, wave } from './things'

const disc = ground(circle(180, 186, 150))

/**
 * The point given is the start of the middle, not a corner: for x 163 the line goes from 158 to
 * 162 and up to 169, which fits the box from 154 to 174 in the filter.
 */
const tick = (x: number, y: number) => stroke(`M${x - 5} ${y}l4 4l7 -8`, 'WHITE', 3)

/** The calls of a phone, newest first. */
const calls = (x: number, y: number, width: number): Part[] =>
  (['INCOMING', 'OUTGOING', 'MISSED', 'INCOMING', 'OUTGOING', 'INCOMING'] as const).flatMap((color, index) =>
    call(x, y + index * 46, width, color),
  )

/**
 * The disc is already in here, so pictures that spread this list don't add it again. The calls
 * start at 70 and stand 46 apart, the last at 300, above the phone's foot at 340. The stars of the
 * favourites are placed by the same step of 46 and must move along if it changes.
 */
const phoneWithCalls = [disc, ...phone(86, 16, 188, 324), words(106, 42, 74, 'MIST30'), ...calls(106, 70, 148)]

/** Numbers to choose from; two of them are chosen. */
const filter: Part[] = [
  ...phoneWithCalls,
  ...card(134, 124, 188, 138),
  ...[0, 1, 2].flatMap((row): Part[] => {
    // The middle of a row: 150, 190, 230. The box reaches 10 above and below it, and the words
    // start 4 above it.
    const y = 150 + row * 40
    const isChosen = row < 2
    // The tick follows its box, or the box would cover it. A row that isn't chosen spreads an
    // empty array and so adds no part.
    return [
      { path: rect(154, y - 10, 20, 20, 6), color: isChosen ? 'MAIN' : 'MIST10' },
      ...(isChosen ? [tick(163, y)] : []),
      words(188, y - 4, row === 1 ? 84 : 108),
    ]
  }),
  ...badge(316, 118, 26, 'BUTTON', { path: 'M303 108h26l-10 12v11l-6 -4v-7z', color: 'WHITE' }),
  ...sparks([52, 90, 6], [44, 250, 7], [318, 320, 5], [66, 44, 5]),
]

/** Colleagues who talk to each other. */
const internalHistory: Part[] = [
  disc,
  stroke('M84 118Q180 10 276 118', 'MAIN', 4, 0.3),
  ...person(84, 130, 38, 'MAIN'),
  ...person(276, 130, 38, 'BUTTON'),
  ...badge(180, 66, 28, 'INCOMING', ...handset(180, 66, 26, 'WHITE')),
  ...card(64, 206, 232, 130),
  ...call(84, 226, 192, 'INCOMING'),
  ...call(84, 260, 192, 'OUTGOING'),
  ...call(84, 294, 192, 'INCOMING'),
  ...sparks([40, 60, 6], [322, 56, 7], [30, 230, 5], [334, 250, 5]),
]

/** Cards that lie side by side. */
const slider: Part[] = [
  disc,
  ...card(-96, 84, 150, 210),
  ...card(306, 84, 150, 210),
  ...card(72, 52, 216, 274),
  ...person(180, 106, 32, 'MAIN'),
  words(126, 152, 108, 'MIST30'),
  words(146, 170, 68, 'MIST10'),
  ...wave(100, 222, [10, 22, 38, 26, 46, 34, 18, 42, 28, 16, 30, 20, 10, 24, 12], 6),
  words(100, 268, 60, 'MIST10'),
  words(100, 288, 110, 'MIST10'),
  ...badge(64, 190, 20, 'BUTTON', stroke('M68 180l-10 10l10 10', 'WHITE', 4)),
  ...badge(296, 190, 20, 'BUTTON', stroke('M292 180l10 10l-10 10', 'WHITE', 4)),
  ...sparks([40, 40, 6], [318, 36, 7], [30, 322, 5], [326, 330, 5]),
]

/** The menu of a call can block its number. */
const blockFromHistory: Part[] = [
  ...phoneWithCalls,
  ...card(140, 150, 184, 140),
  words(186, 172, 88),
  { path: circle(164, 176, 9), color: 'MIST15' },
  { path: rect(148, 198, 168, 42, 12), color: 'MISSED', opacity: 0.12 },
  ...ban(164, 219, 9, 'MISSED'),
  words(186, 215, 112, 'MISSED'),
  words(186, 258, 70),
  { path: circle(164, 262, 9), color: 'MIST15' },
  ...sparks([52, 90, 6], [44, 250, 7], [318, 90, 5], [318, 326, 5]),
]

/** A note on a talk. */
const note: Part[] = [
  disc,
  ...card(52, 44, 224, 150),
  ...call(74, 66, 180, 'INCOMING'),
  ...wave(74, 140, [10, 22, 38, 26, 46, 34, 18, 42, 28, 16, 30, 20, 10, 24, 12, 18], 7),
  { path: rect(132, 172, 176, 150, 18), color: 'ATTENTION' },
  { path: rect(132, 172, 176, 150, 18), color: 'BACKGROUND_POPUP', opacity: 0.75 },
  words(154, 198, 116, 'MIST30'),
  words(154, 220, 130, 'MIST30'),
  words(154, 242, 84, 'MIST30'),
  ...badge(290, 300, 30, 'BUTTON', stroke('M279 311l2 -9l17 -17l7 7l-17 17z', 'WHITE', 4)),
  ...sparks([318, 70, 6], [40, 232, 7], [92, 300, 5], [306, 130, 5]),
]

/** Calls that are kept in mind. */
const favourite: Part[] = [
  ...phoneWithCalls,
  ...[1, 4].map((row): Part => ({ path: star(246, 91 + row * 46, 9), color: 'ATTENTION' })),
  ...card(48, 142, 230, 64),
  ...call(70, 162, 150, 'INCOMING'),
  ...badge(276, 174, 36, 'ATTENTION', { path: star(276, 173, 22), color: 'WHITE' }),
  ...sparks([52, 90, 6], [44, 270, 7], [318, 90, 5], [318, 290, 5]),
]

/**
 * NewsPicture looks the pictures up by these names to match them with card1, card6, card7 and
 * card10 to card12.
 */
export const historyPictures = { filter, internalHistory, slider, blockFromHistory, note, favourite }
