// Prints the figures that the app must hold. Each file of bench/ measures one thing.
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { installPackages, root } from './tools.mjs'

installPackages()
for (const file of readdirSync(join(root, 'bench')).filter(name => name.endsWith('.bench.mjs'))) {
  await import(pathToFileURL(join(root, 'bench', file)).href)
}
