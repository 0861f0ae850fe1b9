import { readFileSync } from 'node:fs'
import { brotliCompressSync } from 'node:zlib'
import { decode } from '@jridgewell/sourcemap-codec'
import { exportWeb } from '../scripts/tools.mjs'
import { print } from './browser'

const FOLDER = 'map'
const SHOWN = 10

interface SourceMap {
  mappings: string
  sources: string[]
}

/** Packages by their name, our own files by folder. */
function placeOf(source: string) {
  const inPackage = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source)?.[1]
  return inPackage ?? source.replace(`${process.cwd()}/`, '').split('/').filter(Boolean).slice(0, 2).join('/')
}

/** How many characters of a script came from each place. */
function measurePlaces(code: string, { mappings, sources }: SourceMap) {
  const lines = code.split('\n')
  const sizes = new Map<string, number>()
  decode(mappings).forEach((segments, line) =>
    segments.forEach(([column, source], index) => {
      const end = segments[index + 1]?.[0] ?? lines[line]?.length ?? column
      const place = source === undefined ? 'bundler' : placeOf(sources[source] ?? '')
      sizes.set(place, (sizes.get(place) ?? 0) + end - column)
    }),
  )
  return sizes
}

/** What the browser fetches before it can show anything, and what of it weighs most. */
async function measureFirstScript() {
  const { ok, output } = await exportWeb(FOLDER, ['--source-maps'])
  if (!ok) throw new Error(output)

  const page = readFileSync(`build/${FOLDER}/index.html`, 'utf8')
  const kilobytes = new Map<string, number>()
  for (const [, path] of page.matchAll(/<script src="(\/[^"]+)"/g)) {
    const code = readFileSync(`build/${FOLDER}${path}`, 'utf8')
    const map: SourceMap = JSON.parse(readFileSync(`build/${FOLDER}${path}.map`, 'utf8'))
    const packed = brotliCompressSync(code).length / code.length / 1024
    for (const [place, size] of measurePlaces(code, map)) {
      kilobytes.set(place, (kilobytes.get(place) ?? 0) + size * packed)
    }
  }
  const places = [...kilobytes].sort(([, one], [, other]) => other - one)
  const sum = places.reduce((total, [, size]) => total + size, 0)
  print('first script, compressed', sum, 'KB')
  for (const [place, size] of places.slice(0, SHOWN)) print(`  ${place}`, size, 'KB')
}

void measureFirstScript()
