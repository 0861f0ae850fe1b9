// A browser compiles each function when it is first called, and the app stands still meanwhile. With this hint it
// compiles a whole script beside the app's work, while it is still arriving.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const HINT = '//# allFunctionsCalledOnLoad\n'

export function compileOnArrival(folder) {
  for (const name of readdirSync(folder).filter(name => name.endsWith('.js'))) {
    const script = join(folder, name)
    writeFileSync(script, HINT + readFileSync(script, 'utf8'))
    if (existsSync(`${script}.map`)) moveDown(`${script}.map`)
  }
}

/** Everything in the script stands a line lower now. */
function moveDown(file) {
  const map = JSON.parse(readFileSync(file, 'utf8'))
  writeFileSync(file, JSON.stringify({ ...map, mappings: `;${map.mappings}` }))
}
