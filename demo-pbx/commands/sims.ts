import { command, type Command } from '../command'
import { describeSim } from '../company/numbers'
import { maybe, oneOf } from '../fields'

export const sims: Record<string, Command> = {
  sims: command({ compact: oneOf(true), free: maybe(oneOf(true)) }, ({ company }, { free }) => ({
    response: {
      sims: company.sims.filter(({ owner }) => !free || owner === '').map(sim => describeSim(sim, company.people)),
    },
  })),
}
