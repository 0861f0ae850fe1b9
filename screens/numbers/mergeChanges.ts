import type { TelnumInfo } from '@/core/requests/numbers'
import { isSame } from './changes'

type Fields = Record<string, unknown>

/** Together they are the route of a number that works around the clock, so they are never mixed. */
const route = ['type', 'target', 'targetName', 'name', 'ftarget', 'greeting', 'custom']
const routing = [...route, 'work', 'other', 'schedule', 'customRoutes']

/**
 * The record to save of a number that somebody else may have changed since it was loaded: his changes stay wherever the
 * user has made none. Where one wants a schedule and the other none, it is the user who decides over the calls.
 */
export function mergeChanges(mine: TelnumInfo, loaded: TelnumInfo, newest: TelnumInfo): TelnumInfo {
  if (isSame(loaded, newest)) return mine
  const changed = findChanged(mine, loaded)
  const isRerouted = changed.some(field => routing.includes(field))
  if (isRerouted && isBySchedule(mine) !== isBySchedule(newest)) return take(newest, mine, [...changed, ...routing])

  const merged = take(newest, mine, changed.some(field => route.includes(field)) ? [...changed, ...route] : changed)
  if (changed.includes('schedule') && newest.schedule) {
    merged.schedule = take(newest.schedule, mine.schedule, findChanged(mine.schedule, loaded.schedule))
  }
  if (changed.includes('customRoutes') && newest.customRoutes) {
    const find = ({ customRoutes }: TelnumInfo, id: string) => customRoutes?.find(({ routeId }) => routeId === id)
    merged.customRoutes = newest.customRoutes.map(one => {
      const own = find(mine, one.routeId)
      return own && !isSame(own, find(loaded, one.routeId)) ? own : one
    })
  }
  return merged
}

const isBySchedule = ({ type }: TelnumInfo) => type === 'scheduler'

const findChanged = (mine: object = {}, loaded: object = {}) =>
  Object.keys({ ...loaded, ...mine }).filter(field => !isSame((mine as Fields)[field], (loaded as Fields)[field]))

/** A copy with these fields of another record. */
const take = <Record extends object>(record: Record, other: object = {}, fields: string[]): Record => ({
  ...record,
  ...Object.fromEntries(fields.map(field => [field, (other as Fields)[field]])),
})
