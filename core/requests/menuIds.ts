/** Id of the menu that a route begins with. */
export function findRootId(tn: string, isOther = false, routeId?: string) {
  if (routeId !== undefined) return `ivr_${tn}_${routeId}`
  return isOther ? `ivr_other_${tn}` : `ivr_${tn}`
}

/** The menu that answers for a number when nobody does. */
export const findMachineId = (tn: string) => `ivr_rest_${tn}`

/** Tells the menus of a number by their ids; a longer number may begin with the same digits. */
export function isMenuOf(tn: string) {
  const roots = [findRootId(tn), findRootId(tn, true), findMachineId(tn)]
  return (id: string) => roots.some(root => id === root || id.startsWith(`${root}_`))
}
