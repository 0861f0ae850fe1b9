import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'

test('the code reader in `public` is the one that the installed package asks for', () => {
  const asked = createRequire(require.resolve('barcode-detector')).resolve('zxing-wasm/reader/zxing_reader.wasm')
  expect(readFileSync('public/zxing_reader.wasm').equals(readFileSync(asked))).toBe(true)
})
