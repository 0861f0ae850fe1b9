/** Bits that each step of the four rounds turns by. */
const TURNS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
]

const SINES = Array.from({ length: 64 }, (_, step) => Math.floor(2 ** 32 * Math.abs(Math.sin(step + 1))))

/** How a round mixes three of the four words, and which word of the block its steps take. */
const rounds: [mix: (b: number, c: number, d: number) => number, pick: (step: number) => number][] = [
  [(b, c, d) => (b & c) | (~b & d), step => step],
  [(b, c, d) => (d & b) | (~d & c), step => 5 * step + 1],
  [(b, c, d) => b ^ c ^ d, step => 3 * step + 5],
  [(b, c, d) => c ^ (b | ~d), step => 7 * step],
]

type State = [number, number, number, number]

function addBlock(state: State, block: Int32Array): State {
  let [a, b, c, d] = state
  rounds.forEach(([mix, pick], round) => {
    for (let step = 0; step < 16; step++) {
      const sum = (a + mix(b, c, d) + (SINES[16 * round + step] ?? 0) + (block[pick(step) % 16] ?? 0)) | 0
      const turn = TURNS[round]?.[step % 4] ?? 0
      ;[a, b, c, d] = [d, (b + ((sum << turn) | (sum >>> (32 - turn)))) | 0, b, c]
    }
  })
  return [(state[0] + a) | 0, (state[1] + b) | 0, (state[2] + c) | 0, (state[3] + d) | 0]
}

const toHex = (word: number) =>
  [0, 8, 16, 24].map(shift => ((word >>> shift) & 255).toString(16).padStart(2, '0')).join('')

/** Only for services that ask for it: it protects nothing, and browsers no longer have it. */
export function md5(text: string): string {
  const bytes = [...new TextEncoder().encode(text), 128]
  const words = new Int32Array(16 * Math.ceil((bytes.length + 8) / 64))
  bytes.forEach((byte, place) => (words[place >> 2] = (words[place >> 2] ?? 0) | (byte << (8 * (place % 4)))))
  words[words.length - 2] = 8 * (bytes.length - 1)

  let state: State = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476]
  for (let start = 0; start < words.length; start += 16) state = addBlock(state, words.subarray(start, start + 16))
  return state.map(toHex).join('')
}
