/**
 * What Node and browsers have, and Hermes, the phones' script engine, lacks. It goes before anything is loaded, so that
 * libraries miss it as well.
 */
const typedArray = Object.getPrototypeOf(Uint8Array.prototype)
const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()))

const lacking: [object, string[]][] = [
  [globalThis, ['FinalizationRegistry', 'Iterator']],
  [iterator, ['map', 'filter', 'take', 'drop', 'flatMap', 'reduce', 'toArray', 'forEach', 'some', 'every', 'find']],
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted']],
  [typedArray, ['toSorted', 'toReversed', 'with']],
  [Uint8Array, ['fromBase64', 'fromHex']],
  [Uint8Array.prototype, ['toBase64', 'toHex', 'setFromBase64', 'setFromHex']],
  [ArrayBuffer.prototype, ['transfer']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [Map.prototype, ['getOrInsert', 'getOrInsertComputed']],
  [WeakMap.prototype, ['getOrInsert', 'getOrInsertComputed']],
  [RegExp, ['escape']],
  [Math, ['sumPrecise']],
]

for (const [owner, names] of lacking) for (const name of names) Reflect.deleteProperty(owner, name)
