import { card, handset, person, sparks, type Part } from '@/ui/pictures/shapes'

export const WELCOME_BOX = { width: 390, height: 180 }

const people = [
  [48, 106, 20, 'MAIN'],
  [118, 46, 15, 'BUTTON'],
  [276, 38, 18, 'MAIN'],
  [344, 100, 22, 'BUTTON'],
] as const

const EXCHANGE = [195, 112] as const

/** People who talk to each other through the exchange; the hills run out of the page. */
export const welcome: Part[] = [
  { path: 'M0 134C80 80 150 104 210 96S330 54 390 88V180H0z', color: 'MAIN', opacity: 0.07 },
  { path: 'M0 170C90 124 200 170 270 146S360 124 390 134V180H0z', color: 'MAIN', opacity: 0.08 },
  ...people.map(([x, y]): Part => {
    const [exchangeX, exchangeY] = EXCHANGE
    const bend = `${(x + exchangeX) / 2} ${y - 14}`
    return { path: `M${exchangeX} ${exchangeY}Q${bend} ${x} ${y}`, color: 'MAIN', opacity: 0.25, line: 2.5 }
  }),
  ...people.flatMap(([x, y, radius, color]) => person(x, y, radius, color)),
  ...card(161, 78, 68, 68),
  ...handset(...EXCHANGE, 26, 'MAIN'),
  ...sparks([196, 14, 5], [76, 14, 5], [330, 20, 5]),
]
