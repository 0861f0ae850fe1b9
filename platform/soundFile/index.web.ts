import { chooseFile, toLocalFile } from '../files/localFile'
import type { PickSoundFile } from './types'

export const pickSoundFile: PickSoundFile = async () => {
  const file = await chooseFile({ accept: 'audio/*' })
  return file ? toLocalFile(file, file.name) : 'cancelled'
}
