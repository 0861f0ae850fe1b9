import { useState } from 'react'
import { findIvr } from '@/core/company/voiceMenus'
import { isSame, mergeVersions } from '@/core/form/merge'
import { useVersions } from '@/core/form/useVersions'
import type { IvrMap, IvrsReply } from '@/core/requests/numbers'
import { mergeMenus } from './mergeChanges'

/** The voice menus of a number while they are edited. */
export interface NumberMenus {
  tn: string
  /** Ids of those that its routes can begin with. */
  roots: readonly string[]
  /** What the exchange has told: its menus, and whom their keys can lead to. Missing when it doesn't tell. */
  company?: IvrsReply
  /** The first that it has told: new menus are made from it, and go on leading where the user has seen them lead. */
  model?: IvrsReply
  /** As saves without an answer have sent them. */
  sent?: readonly IvrMap[]
  /** As the user has them by now. */
  map?: IvrMap
}

export interface MenuAccess extends NumberMenus {
  /** How often the user has changed them: some of his changes matter to no call, and are never sent. */
  changes: number
  change: (update: (map: IvrMap) => IvrMap) => void
  /** The exchange has told them anew: what the user has changed is laid over them. */
  take: (company: IvrsReply) => void
  keepSent: () => void
}

export function useMenus(start: NumberMenus): MenuAccess {
  const { tn, roots, company } = start
  const [menus, setMenus] = useState(() => ({
    ...start,
    model: start.model ?? company,
    changes: 0,
    map: start.map ?? (company && layOver({ tn, roots }, company)),
  }))
  const { sent, keepSent } = useVersions(menus.company, menus.map ?? {})
  return {
    ...menus,
    sent,
    keepSent,
    change: update => setMenus(now => ({ ...now, changes: now.changes + 1, map: now.map && update(now.map) })),
    take: told =>
      setMenus(now => ({ ...now, company: told, model: now.model ?? told, map: layOver({ ...now, sent }, told) })),
  }
}

/** Ids of the menus that the user has changed. One that the editor has made for want of any is no change. */
export function findTouched({ tn, company = {}, model, map = {} }: NumberMenus) {
  const opened = findIvr(company, tn, Object.keys(map), model)
  return Object.keys(map).filter(id => !isSame(map[id], opened[id]))
}

/** What the user has changed, laid over what the exchange has by now. Where a route could lead to none, a menu is made. */
export function layOver({ tn, roots, company = {}, model, sent = [], map = {} }: NumberMenus, newest: IvrsReply) {
  const ids = [...roots, ...Object.keys(map)]
  const [opened, held] = [findIvr(company, tn, ids, model), findIvr(newest, tn, ids, model)]
  return mergeVersions(mergeMenus, [opened, ...sent, map], held)
}
