import type { IvrMap, IvrMenu, IvrMenuItem } from '@/core/requests/numbers'

// Each change makes a new map and a new menu. All other menus stay the very same records, so nothing else is drawn again.

export const changeMenu = (menus: IvrMap, id: string, changes: Partial<IvrMenu>): IvrMap => ({
  ...menus,
  [id]: { ID: id, Name: '', ...menus[id], ...changes },
})

export const findKey = (menu: IvrMenu | undefined, button: string) =>
  menu?.Items?.find(({ Button }) => Button === button)

/** The key keeps its place among the others; a new one stands last. */
export function setKey(menus: IvrMap, id: string, item: IvrMenuItem): IvrMap {
  const { Items = [] } = menus[id] ?? {}
  const old = findKey(menus[id], item.Button)
  return changeMenu(menus, id, {
    Items: old ? Items.map(one => (one === old ? { ...old, ...item } : one)) : [...Items, item],
  })
}

/** Menus that the key has led to stay. */
export function removeKey(menus: IvrMap, id: string, button: string): IvrMap {
  const old = findKey(menus[id], button)
  return changeMenu(menus, id, { Items: menus[id]?.Items?.filter(item => item !== old) ?? [] })
}
