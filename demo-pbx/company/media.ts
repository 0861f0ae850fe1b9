import type { Upload } from './people'

/** A sound file of the company: a greeting or a message. */
export interface Sound {
  name: string
  /** The exchange's own name of the file. */
  storageName: string
  /** What somebody has uploaded; the first sounds of a company are made while they are played. */
  upload: Upload | undefined
}

/** The most sounds that a company may keep. */
export const MOST_SOUNDS = 40

const names = ['Приветствие.wav', 'Holiday greeting.wav', 'Ночной режим.wav', 'queue music.wav']

export function makeSounds(): Sound[] {
  return names.map((name, index) => ({ name, storageName: `a7f3c0${index}e.wav`, upload: undefined }))
}

export const describeSound = ({ name, storageName }: Sound) => ({ fileName: name, storageFileName: storageName })
