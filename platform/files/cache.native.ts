import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto'
import { Directory, File, Paths } from 'expo-file-system'
import { safeFileName } from './fileName'

const CACHE = 'files'
const LIMIT_BYTES = 20 * 1024 * 1024

/** The file behind an address, fetched once: a long recording is not loaded again for each use. */
export async function fetchOnce(url: string, name: string): Promise<File> {
  const folder = new Directory(Paths.cache, CACHE, await digestStringAsync(CryptoDigestAlgorithm.SHA256, url))
  const file = new File(folder, safeFileName(name))
  if (file.exists) return file

  forgetOldest(folder.parentDirectory)
  folder.create({ intermediates: true, idempotent: true })
  try {
    return await File.downloadFileAsync(url, file, { idempotent: true })
  } catch (error) {
    folder.delete() // half a file must not pass for the whole one next time
    throw error
  }
}

function forgetOldest(cache: Directory) {
  if (!cache.exists) return
  const age = (entry: Directory | File) => entry.info().modificationTime ?? 0
  const entries = cache.list().sort((one, other) => age(one) - age(other))
  let size = cache.size ?? 0
  for (const entry of entries) {
    if (size <= LIMIT_BYTES) return
    size -= entry.size ?? 0
    entry.delete()
  }
}

export function forgetAll() {
  const cache = new Directory(Paths.cache, CACHE)
  if (cache.exists) cache.delete()
}
