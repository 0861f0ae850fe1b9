import { circle, handset, person, star, type Part } from '@/ui/pictures/shapes'
import { badge, stroke } from './things'

/** Seven screens high, with room at both sides of the narrower ones. */
export const PATH_BOX = { width: 607, height: 7000 }
export const AVATAR_BOX = { width: 100, height: 100 }

const MONTHS = 12
const STEP = PATH_BOX.height / MONTHS

/** Each month leads to the other side; the year begins at the foot. */
const months = Array.from({ length: MONTHS }, (_, month) => ({
  x: month % 2 ? 450 : 157,
  y: PATH_BOX.height - (month + 0.5) * STEP,
}))

const winding = months
  .map(({ x, y }, month) =>
    month === 0
      ? `M303 ${PATH_BOX.height}Q${x} ${y + STEP / 2} ${x} ${y}`
      : `C${months[month - 1]?.x} ${y + STEP / 2} ${x} ${y + STEP / 2} ${x} ${y}`,
  )
  .join('')

/** The way through the year, with a call or a star for each month. */
export const pathOfYear: Part[] = [
  stroke(winding, 'MAIN', 34, 0.08),
  stroke(winding, 'MAIN', 3, 0.2),
  ...months.flatMap(({ x, y }, month): Part[] => [
    { path: circle(x, y, 30), color: month % 3 ? 'MAIN' : 'ATTENTION', opacity: 0.2 },
    ...(month % 3 ? handset(x, y, 24, 'MAIN') : [{ path: star(x, y, 18), color: 'ATTENTION' } as const]),
  ]),
]

/** Somebody who accompanies the user, and who blinks. */
export const asleep: Part[] = [...badge(50, 46, 40, 'MAIN'), ...person(50, 46, 40, 'MAIN')]
export const awake: Part[] = [
  ...badge(50, 46, 40, 'BUTTON'),
  ...person(50, 46, 40, 'BUTTON'),
  { path: star(84, 18, 11), color: 'ATTENTION' },
]
