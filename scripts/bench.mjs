// Prints the figures that the app must hold. Each file of bench/ that ends in .bench.ts measures one thing.
import { readdirSync } from 'node:fs'
import { installBrowser } from './browser.mjs'
import { exportWeb, installPackages, root, runOrStop, tool } from './tools.mjs'

installPackages()
installBrowser()
const { ok, output } = await exportWeb()
if (!ok) throw new Error(output)
const wanted = process.argv[2] ?? ''
for (const file of readdirSync(`${root}/bench`).filter(name => name.startsWith(wanted) && name.endsWith('.bench.ts'))) {
  runOrStop(tool('tsx'), [`bench/${file}`])
}
