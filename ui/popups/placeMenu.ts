/** Free space between the menu and the row's upper edge, and from there down to where a menu below begins. */
const GAP_ABOVE = 20
const ROW_ROOM = 95

/** Free space between the menu and the edges of the screen. */
const TOP_ROOM = 50
const BOTTOM_ROOM = 60

/** Of an item with a line of text. */
export const ITEM_HEIGHT = 61

/** Lays a menu beside a row: above it where it fits or where there is more room, else below. A long menu scrolls. */
export function placeMenu(rowTop: number, menuHeight: number, screenHeight: number) {
  const above = rowTop - GAP_ABOVE - TOP_ROOM
  const below = screenHeight - rowTop - ROW_ROOM - BOTTOM_ROOM
  const fit = (room: number) => (menuHeight <= room ? room : endInItem(room))
  return menuHeight <= above || above >= below
    ? { bottom: screenHeight - rowTop + GAP_ABOVE, maxHeight: fit(above) }
    : { top: rowTop + ROW_ROOM, maxHeight: fit(below) }
}

/** Half an item at the end tells that there are more. */
const endInItem = (room: number) => (Math.floor(room / ITEM_HEIGHT - 0.5) + 0.5) * ITEM_HEIGHT
