import { findTouched, isSame, keepNewest, mergeLists } from '@/core/form/keepNewest'
import type { IvrMap, TelnumInfo } from '@/core/requests/numbers'

type Field = keyof TelnumInfo

/** Together they are the route of a number that works around the clock, so they are never mixed. */
const route: Field[] = ['type', 'target', 'targetName', 'name', 'ftarget', 'greeting', 'custom']
const routing: Field[] = [...route, 'work', 'other', 'schedule', 'customRoutes']

/**
 * The record to save of a number that somebody else may have changed since it was loaded: his changes stay wherever the
 * user has made none. Where one wants a schedule and the other none, it is the user who decides over the calls.
 */
export function mergeChanges(mine: TelnumInfo, loaded: TelnumInfo, newest: TelnumInfo): TelnumInfo {
  if (isSame(loaded, newest)) return mine
  const touched = findTouched(mine, loaded)
  const isOtherMode = [mine, loaded].every(({ type }) => (type === 'scheduler') !== (newest.type === 'scheduler'))
  if (isOtherMode && touched.some(field => routing.includes(field))) {
    return keepNewest(mine, loaded, newest, [...touched, ...routing])
  }

  const isLedElsewhere = touched.some(field => route.includes(field))
  const merged = keepNewest(mine, loaded, newest, isLedElsewhere ? [...touched, ...route] : touched)
  if (touched.includes('schedule')) {
    merged.schedule = keepNewest(mine.schedule ?? {}, loaded.schedule ?? {}, newest.schedule ?? {})
  }
  if (touched.includes('customRoutes')) {
    const lists = [mine, loaded, newest].map(({ customRoutes }) => customRoutes ?? [])
    merged.customRoutes = mergeLists(lists, ({ routeId }) => routeId)
  }
  return merged
}

/** The same for voice menus, key by key. */
export const mergeMenus = (mine: IvrMap, loaded: IvrMap, newest: IvrMap): IvrMap =>
  Object.fromEntries(
    Object.entries(mine).map(([id, menu]) => {
      const [before, now] = [loaded[id], newest[id]]
      if (!before || !now || isSame(before, now)) return [id, menu]
      const lists = [menu, before, now].map(({ Items }) => Items ?? [])
      const Items = mergeLists(lists, ({ Button }) => Button)
      return [id, { ...keepNewest(menu, before, now), Items }]
    }),
  )
