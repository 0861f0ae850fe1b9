import { uuid } from '@/platform/uuid'

/** The name of the file that an address leads to. What follows "?" may be a key to the file, so it stays out. */
export function fileNameOf(url: string): string {
  const [path = ''] = url.split(/[?#]/)
  const name = path.slice(path.lastIndexOf('/') + 1)
  try {
    return decodeURIComponent(name) || uuid()
  } catch {
    return name
  }
}
