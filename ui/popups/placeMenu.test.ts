import { ITEM_HEIGHT, placeMenu } from './placeMenu'

test.each([
  ['short, in the middle', 400, 183, { bottom: 420, maxHeight: 330 }],
  ['short, at the top', 100, 183, { top: 195, maxHeight: 545 }],
  ['long, at the top', 150, 900, { top: 245, maxHeight: 7.5 * ITEM_HEIGHT }],
  ['long, at the foot', 700, 900, { bottom: 120, maxHeight: 9.5 * ITEM_HEIGHT }],
])('a menu stays on the screen, a long one ends within an item: %s', (_case, rowTop, menuHeight, place) =>
  expect(placeMenu(rowTop, menuHeight, 800)).toEqual(place),
)
