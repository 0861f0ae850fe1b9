// Makes a module of each icon set. The drawings come from installed packages and stay out of the repository.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { sets } from '../../assets/icon_sets/sets'
import { symbols } from '../../assets/icon_sets/symbols'
import { root } from '../tools.mjs'
import { drawOwnIcons } from './ownDrawings'

const folder = `${root}/assets/icon_sets/build`

function readSymbol(style: string, name: string): string {
  const svg = readFileSync(`${root}/node_modules/@material-symbols/svg-400/${style}/${name}.svg`, 'utf8')
  const path = / d="([^"]+)"/.exec(svg)?.[1]
  if (!path) throw new Error(`No path in ${style}/${name}.svg`)
  // A first "m" would count from the end of the path before it.
  return path.replace(/^m(-?[\d.]+) ?(-?[\d.]+)/, 'M$1 $2l')
}

mkdirSync(folder, { recursive: true })
for (const [set, { style, lacks }] of Object.entries(sets)) {
  const symbol = (name: string) => readSymbol(style, name)
  const icons = {
    ...Object.fromEntries(Object.entries(symbols).map(([name, source]) => [name, { path: symbol(source) }])),
    ...drawOwnIcons({ symbol, isRound: style === 'rounded', partner: set }),
  }
  const held = Object.entries(icons).filter(([name]) => !lacks.some(lacking => lacking === name))
  writeFileSync(
    `${folder}/${set}.ts`,
    `import type { IconSet } from '../types'\n\nexport const icons: IconSet = ${JSON.stringify(Object.fromEntries(held))}\n`,
  )
}
