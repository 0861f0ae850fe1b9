import { readFileSync } from 'node:fs'

test('the code reader in `public` is the one that the installed package asks for', () => {
  const own = readFileSync('public/zxing_reader.wasm')
  expect(own.equals(readFileSync('node_modules/zxing-wasm/dist/reader/zxing_reader.wasm'))).toBe(true)
})
