import { isMenuOf } from '@/core/requests/menuIds'
import type { IvrMap, IvrMenu, IvrMenuItem, IvrsReply } from '@/core/requests/numbers'

/** Makes a new menu with this id. One without a name has no message either: the user is asked for both. */
export type GetTemplateIvr = (id: string, withName?: boolean) => IvrMenu

/** New menus of a number are copies of the exchange's model; their calls go to the first department or employee. */
export function bindTemplateIvr({ ivrTemplate, groups, accounts }: IvrsReply, tn: string): GetTemplateIvr {
  const department = groups?.[0]
  const employee = accounts?.users?.[0]
  const target: Omit<IvrMenuItem, 'Button'> | undefined =
    (department && { Action: 'group', Data: department.id }) ?? (employee && { Action: 'acc', Data: employee.l })

  return (id, withName = true) => ({
    ...ivrTemplate,
    ID: id,
    Name: withName && ivrTemplate ? (ivrTemplate.Name ?? '') + tn : '',
    voice: (withName && ivrTemplate?.voice) || '',
    Items: target ? ['1', 'timeout'].map(Button => ({ Button, ...target })) : [],
  })
}

/** The menus of a number that the exchange holds. */
export function findOwnIvrs({ ivrs = {} }: IvrsReply, tn: string): IvrMap {
  const isOwn = isMenuOf(tn)
  return Object.fromEntries(Object.entries(ivrs).filter(([id]) => isOwn(id)))
}

/** What an editor of this number works on: its menus, and new ones for those of these ids that the exchange lacks. */
export function findIvr(reply: IvrsReply, tn: string, ids: readonly string[], model = reply): IvrMap {
  const own = findOwnIvrs(reply, tn)
  if (!model.ivrTemplate) return own
  const getTemplateIvr = bindTemplateIvr(model, tn)
  const missing = ids.filter(id => !own[id])
  return { ...own, ...Object.fromEntries(missing.map(id => [id, getTemplateIvr(id)])) }
}

/** False for a menu that would leave its callers without a choice. */
export const checkInfoIvr = (menus: IvrMap | undefined, id: string) => !!menus?.[id]?.Items?.length
