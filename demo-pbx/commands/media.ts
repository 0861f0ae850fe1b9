import { adminCommand, command, type Command } from '../command'
import { describeSound } from '../company/media'
import { makeUploadToken } from '../company/tokens'
import { oneOf, text } from '../fields'

const type = oneOf('messages')

export const media: Record<string, Command> = {
  getmedialist: command({ type }, ({ company }) => ({ response: company.sounds.map(describeSound) })),

  removemediaincatalog: adminCommand({ type, file: text }, ({ company }, { file }) => {
    const left = company.sounds.filter(({ storageName }) => storageName !== file)
    const isThere = left.length < company.sounds.length
    company.sounds = left
    return { response: isThere }
  }),

  getuploadtoken: command({}, ({ company, person }) => {
    if (person.role !== 'a' && person.role !== 'h') return { response: { error: 'FORBIDDEN' } }
    if (company.sounds.length >= company.mostSounds) return { response: { error: 'LIMIT' } }
    return { response: { token: makeUploadToken(person) } }
  }),
}
