/** Free space between the menu and the row. */
const GAP = 20

/** Free space between the menu and the edges of the screen. */
const TOP_ROOM = 50
const BOTTOM_ROOM = 60

/** Of an item with a line of text. */
export const ITEM_HEIGHT = 61

/** Lays a menu beside a row: above it where it fits or where there is more room, else below. A long menu scrolls. */
export function placeMenu(rowTop: number, rowHeight: number, menuHeight: number, screenHeight: number) {
  const belowRow = rowTop + rowHeight + GAP
  const above = rowTop - GAP - TOP_ROOM
  const below = screenHeight - belowRow - BOTTOM_ROOM
  const fit = (room: number) => (menuHeight <= room ? room : endInItem(room))
  return menuHeight <= above || above >= below
    ? { bottom: screenHeight - rowTop + GAP, maxHeight: fit(above) }
    : { top: belowRow, maxHeight: fit(below) }
}

/** Half an item at the end tells that there are more. */
const endInItem = (room: number) => (Math.floor(room / ITEM_HEIGHT - 0.5) + 0.5) * ITEM_HEIGHT
