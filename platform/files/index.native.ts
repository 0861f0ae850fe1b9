import { Directory, type File } from 'expo-file-system'
import { quietly } from '../quietly'
import { fetchOnce, forgetAll } from './cache'
import { freeFileName, safeFileName } from './fileName'
import type { AppendFile, ForgetFiles, SaveFile } from './types'

const DOWNLOADS = 'file:///sdcard/Download'

export const saveFile: SaveFile = async (url, name) => {
  const file = await fetchOnce(url, name)
  const target = await createDownload(safeFileName(name), file.type || null)
  await file.copy(target, { overwrite: true })
}

/** Some devices keep apps out of the shared folder: there the user names one. */
async function createDownload(name: string, type: string | null): Promise<File> {
  try {
    return createIn(new Directory(DOWNLOADS), name, type)
  } catch {
    return createIn(await Directory.pickDirectoryAsync(), name, type)
  }
}

function createIn(folder: Directory, name: string, type: string | null) {
  const taken = new Set(folder.list().map(entry => entry.name))
  return folder.createFile(
    freeFileName(name, candidate => taken.has(candidate)),
    type,
  )
}

/** The system opens the file when the form is sent, and encodes the name itself. */
export const appendFile: AppendFile = async (form, field, { uri, name, type }) => {
  const file: object = { uri, name, type }
  form.append(field, file as Blob)
}

export const forgetFiles: ForgetFiles = () => quietly(forgetAll)
