import { useEffect, useState } from 'react'
import { loadPart } from '../loadPart'

let isReady = false

/**
 * The reader's WebAssembly file lies in `public/`; left alone, the reader takes it from a public network.
 * It is fetched when there is a camera: a sign-in without one does not wait for it.
 */
async function prepareCodeReader() {
  const { prepareZXingModule } = await loadPart(() => import('barcode-detector'))
  prepareZXingModule({ overrides: { locateFile: (file: string) => `/${file}` } })
  isReady = true
}

/** Whether codes can be read by now. */
export function useCodeReader() {
  const [canRead, setCanRead] = useState(isReady)
  useEffect(() => {
    if (!canRead) void prepareCodeReader().then(() => setCanRead(true))
  }, [canRead])
  return canRead
}
