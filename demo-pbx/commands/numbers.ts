import { adminCommand, command, type Command } from '../command'
import { describeMenus, makeAnsweringMachine } from '../company/menus'
import { describeNumber, storeNumber, summarizeNumber } from '../company/numbers'
import { UNKNOWN_OBJECT } from '../company/references'
import { routesOf } from '../company/routing'
import { anything, atLeast, either, flag, listOf, mapOf, maybe, number, oneOf, orNull, text } from '../fields'

const route = {
  type: maybe(text),
  target: maybe(orNull(text)),
  targetName: maybe(orNull(text)),
  greeting: maybe(text),
  custom: maybe(flag),
  name: maybe(text),
}
const day = maybe(either(oneOf('holiday'), listOf(number)))
const telnum = atLeast({
  ...route,
  tn: text,
  tnn: maybe(text),
  disabled: maybe(flag),
  work: maybe(atLeast(route)),
  other: maybe(atLeast(route)),
  schedule: maybe(atLeast({ Mon: day, Tue: day, Wed: day, Thu: day, Fri: day, Sat: day, Sun: day })),
  customRoutes: maybe(listOf(atLeast({ ...route, routeId: text, routeName: text }))),
})

/** Older menus have numbers for their keys. */
const button = either(oneOf('1', '2', '3', '4', '5', '6', '7', '8', '9', '0', 'timeout'), number)
const menuItem = atLeast({
  Button: button,
  Action: oneOf('group', 'acc', 'company_vm', 'fax', 'ivr'),
  Data: maybe(text),
})
const menu = atLeast({ ID: text, Name: text, voice: maybe(orNull(text)), Items: maybe(listOf(menuItem)) })

export const numbers: Record<string, Command> = {
  telnums: command({ compact: oneOf(true) }, ({ company }) => ({
    response: { telnums: company.numbers.map(summarizeNumber) },
  })),

  telnuminfo: command({ compact: oneOf(true), tn: text }, ({ company }, { tn }) => {
    const found = company.numbers.find(one => one.number === tn)
    return { response: found ? { telnum: describeNumber(company, found) } : {} }
  }),

  settelnuminfo: adminCommand({ telnum }, ({ company }, { telnum: sent }) => {
    const found = company.numbers.find(one => one.number === sent.tn)
    if (!found) return { error: UNKNOWN_OBJECT }
    storeNumber(company, found, sent)
    for (const { target, name } of routesOf(found.routing)) {
      if (target === 'ivr_rest' && name) company.menus[name] ??= makeAnsweringMachine(name)
    }
    return { response: true }
  }),

  ivrs: command({}, ({ company }) => ({ response: describeMenus(company) })),

  setivr: adminCommand(
    { updateIvrs: maybe(mapOf(menu)), removeIvrs: maybe(mapOf(anything)) },
    ({ company }, { updateIvrs = {}, removeIvrs = {} }) => {
      const isMixedUp = Object.entries(updateIvrs).some(([id, { ID }]) => id !== ID)
      if (isMixedUp) return { error: 'BAD_REQUEST' }
      Object.assign(company.menus, updateIvrs)
      for (const id of Object.keys(removeIvrs)) delete company.menus[id]
      return { response: true }
    },
  ),
}
