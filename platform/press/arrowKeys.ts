import type { Direction } from './types'

const steps: Record<Direction, Partial<Record<string, 1 | -1>>> = {
  horizontal: { ArrowRight: 1, ArrowLeft: -1 },
  vertical: { ArrowDown: 1, ArrowUp: -1 },
}

type Key = Pick<KeyboardEvent, 'key' | 'altKey' | 'ctrlKey' | 'metaKey'>

/** Where an arrow key leads; keys pressed together with another one belong to the browser. */
export const readArrow = ({ key, altKey, ctrlKey, metaKey }: Key, direction: Direction = 'horizontal') =>
  altKey || ctrlKey || metaKey ? undefined : steps[direction][key]
