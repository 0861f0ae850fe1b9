// Makes a module of each icon set. The drawings come from installed packages and stay out of the repository.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { firstIcons } from '../../assets/icon_sets/first'
import { sets } from '../../assets/icon_sets/sets'
import { largeSymbols, symbols } from '../../assets/icon_sets/symbols'
import { root } from '../tools.mjs'
import { drawOwnIcons } from './ownDrawings'
import { place } from './path'

const folder = `${root}/assets/icon_sets/build`

function readSymbol(style: string, weight: number, name: string): string {
  const file = `${root}/node_modules/@material-symbols/svg-${weight}/${style}/${name}.svg`
  const path = / d="([^"]+)"/.exec(readFileSync(file, 'utf8'))?.[1]
  if (!path) throw new Error(`No path in ${file}`)
  return place(path)
}

const drawAll = (table: Record<string, string>, symbol: (name: string) => string) =>
  Object.fromEntries(Object.entries(table).map(([name, source]) => [name, { path: symbol(source) }]))

function writeModule(file: string, type: string, icons: object) {
  const code = `import type { ${type} } from '../types'\n\nexport const icons: ${type} = ${JSON.stringify(icons)}\n`
  writeFileSync(`${folder}/${file}.ts`, code)
}

const first: Record<string, object> = {}

mkdirSync(folder, { recursive: true })
for (const [set, { style, weight = 400, lacks }] of Object.entries(sets)) {
  const symbol = (name: string) => readSymbol(style, weight, name)
  const icons = {
    ...drawAll(symbols, symbol),
    ...drawAll(largeSymbols, name => readSymbol(style, 200, name)),
    ...drawOwnIcons({ symbol, isRound: style === 'rounded', stroke: 0.15 * weight, partner: set }),
  }
  const held = Object.entries(icons).filter(([name]) => !lacks.some(lacking => lacking === name))
  writeModule(set, 'IconSet', Object.fromEntries(held))
  first[set] = Object.fromEntries(held.filter(([name]) => firstIcons.some(wanted => wanted === name)))
}
writeModule('first', 'IconSets', first)
