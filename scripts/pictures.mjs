// Photographs every screen that e2e/ways lists, a sheet a screen. `npm run pictures -- history --partner rivomark --language kk-KZ`
import { rmSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { installBrowser } from './browser.mjs'
import { exportWeb, installPackages, root, run, stop, tool } from './tools.mjs'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { partner: { type: 'string', default: 'pomira' }, language: { type: 'string', default: 'ru-RU' } },
})
const sheets = `${root}/build/pictures`

installPackages()
const { tsImport } = await import('tsx/esm/api')
const { ways, waysOfDuskvane } = await tsImport('../e2e/ways/index.ts', import.meta.url)
const screens = Object.keys({ ...ways, ...waysOfDuskvane })
const misspelt = positionals.filter(start => !screens.some(name => name.startsWith(start)))
if (misspelt.length) stop(`No screen begins with "${misspelt.join('", "')}". There are: ${screens.join(', ')}.`)

installBrowser()
const built = await exportWeb()
if (!built.ok) throw new Error(built.output)

rmSync(sheets, { recursive: true, force: true })
const chosen = { PARTNER: values.partner, LANGUAGE: values.language, SCREENS: positionals.join() }
const { ok, output } = await run(tool('playwright'), ['test', '-c', 'e2e/pictures'], chosen)
if (!ok) console.log(output)
console.log(`The sheets are in ${sheets}`)
process.exitCode = ok ? 0 : 1
