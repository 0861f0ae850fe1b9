import { prepareZXingModule } from 'barcode-detector'

/** The reader's WebAssembly file lies in `public/`; left alone, the reader takes it from a public network. */
export const prepareCodeReader = () => prepareZXingModule({ overrides: { locateFile: (file: string) => `/${file}` } })
