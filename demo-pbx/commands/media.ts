import { command, type Command } from '../command'
import { describeSound } from '../company/media'
import { oneOf } from '../fields'

export const media: Record<string, Command> = {
  getmedialist: command({ type: oneOf('messages') }, ({ company }) => ({
    response: company.sounds.map(describeSound),
  })),
}
