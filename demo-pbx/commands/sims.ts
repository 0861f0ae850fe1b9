import { command, type Command } from '../command'
import { describeSims } from '../company/sims'
import { maybe, oneOf } from '../fields'

export const sims: Record<string, Command> = {
  sims: command({ compact: oneOf(true), free: maybe(oneOf(true)) }, ({ company }, { free }) => ({
    response: { sims: describeSims(company, free) },
  })),
}
