import { command, type Command } from '../command'
import { summarizeNumber } from '../company/numbers'
import { oneOf } from '../fields'

export const numbers: Record<string, Command> = {
  telnums: command({ compact: oneOf(true) }, ({ company }) => ({
    response: { telnums: company.numbers.map(summarizeNumber) },
  })),
}
