/**
 * The reader's WebAssembly file lies in `public/`; left alone, the reader takes it from a public network.
 * It is fetched when a camera is needed: a sign-in without one does not wait for it.
 */
export async function prepareCodeReader() {
  const { prepareZXingModule } = await import('barcode-detector')
  prepareZXingModule({ overrides: { locateFile: (file: string) => `/${file}` } })
}
