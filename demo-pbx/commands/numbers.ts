import { command, type Command } from '../command'
import { describeMenus } from '../company/menus'
import { describeNumber, summarizeNumber } from '../company/numbers'
import { oneOf, text } from '../fields'

export const numbers: Record<string, Command> = {
  telnums: command({ compact: oneOf(true) }, ({ company }) => ({
    response: { telnums: company.numbers.map(summarizeNumber) },
  })),

  telnuminfo: command({ compact: oneOf(true), tn: text }, ({ company }, { tn }) => {
    const number = company.numbers.find(one => one.number === tn)
    return { response: number ? { telnum: describeNumber(company, number) } : {} }
  }),

  ivrs: command({}, ({ company }) => ({ response: describeMenus(company) })),
}
