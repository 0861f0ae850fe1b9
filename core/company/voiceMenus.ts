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
    Name: withName && ivrTemplate ? ivrTemplate.Name + tn : '',
    voice: (withName && ivrTemplate?.voice) || '',
    Items: target ? ['1', 'timeout'].map(Button => ({ Button, ...target })) : [],
  })
}

/** The menus that an editor of this number works on: its own, and the two first ones where they are missing. */
export function findIvr(reply: IvrsReply, tn: string): IvrMap {
  const own = Object.entries(reply.ivrs ?? {}).filter(([id]) => id.includes(tn))
  const getTemplateIvr = bindTemplateIvr(reply, tn)
  const roots = reply.ivrTemplate ? [`ivr_${tn}`, `ivr_other_${tn}`] : []
  const missing = roots.filter(id => !reply.ivrs?.[id])
  return Object.fromEntries([...own, ...missing.map((id): [string, IvrMenu] => [id, getTemplateIvr(id)])])
}

/** False for a route that leads to a menu without any key. `isOther` is the route outside working time. */
export function checkInfoIvr(menus: IvrMap | undefined, { type, tn }: { type?: string; tn: string }, isOther = false) {
  const root = menus?.[isOther ? `ivr_other_${tn}` : `ivr_${tn}`]
  return type !== 'ivr' || !!root?.Items?.length
}
