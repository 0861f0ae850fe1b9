import { ITEM_HEIGHT, placeMenu } from './placeMenu'

test.each([
  ['short, in the middle', 400, 75, 183, { bottom: 420, maxHeight: 330 }],
  ['short, at the top', 100, 75, 183, { top: 195, maxHeight: 545 }],
  ['short, at the top, by a high row', 100, 150, 183, { top: 270, maxHeight: 470 }],
  ['long, at the top', 150, 75, 900, { top: 245, maxHeight: 7.5 * ITEM_HEIGHT }],
  ['long, at the foot', 700, 75, 900, { bottom: 120, maxHeight: 9.5 * ITEM_HEIGHT }],
])('a menu stays on the screen, a long one ends within an item: %s', (_case, rowTop, rowHeight, menuHeight, place) =>
  expect(placeMenu(rowTop, rowHeight, menuHeight, 800)).toEqual(place),
)
