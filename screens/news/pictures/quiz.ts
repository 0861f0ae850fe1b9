/*
 * Draws the picture of a quiz as a list of parts, together with the box whose coordinates they
 * use; later parts cover earlier ones.
 */
import { card, circle, ground, handset, rect, sparks, star, words, type Part } from '@/ui/pictures/shapes'
import { badge, wave } from './things'

export const QUIZ_BOX = { width: 360, height: 360 }

/** The year as a game: a question, its answers, and a prize. */
export const quiz: Part[] = [
  ground(circle(180, 186, 150)),
  ...card(60, 70, 240, 236),
  ...wave(96, 116, [14, 26, 44, 30, 54, 38, 22, 46, 32, 18, 34, 24, 40, 20, 12], 8),
  words(96, 156, 130, 'MIST30'),
  ...[0, 1, 2].flatMap((row): Part[] => {
    // Answers are 28 high and start at 184, 222 and 260, which leaves a gap of 10.
    const y = 184 + row * 38
    // The middle answer is the chosen one, and its words turn white to show on the button colour.
    const isChosen = row === 1
    return [
      { path: rect(84, y, 192, 28, 10), color: isChosen ? 'BUTTON' : 'MIST5' },
      words(100, y + 10, row === 2 ? 70 : 104, isChosen ? 'WHITE' : 'MIST15'),
    ]
  }),
  ...badge(292, 84, 42, 'ATTENTION', { path: star(292, 83, 25), color: 'WHITE' }),
  ...badge(64, 272, 32, 'MAIN', ...handset(64, 272, 28, 'WHITE')),
  { path: star(48, 96, 13), color: 'ATTENTION' },
  { path: star(312, 300, 11), color: 'BUTTON' },
  ...sparks([40, 160, 6], [330, 190, 7], [150, 34, 5], [220, 336, 5]),
]
