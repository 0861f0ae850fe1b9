import { createHash } from 'node:crypto'
import { md5 } from './md5'

test('texts of every length around a block give the digest that a server computes', () => {
  for (let length = 0; length < 130; length++) {
    const text = 'Яz9'.repeat(50).slice(0, length)
    expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'))
  }
})
