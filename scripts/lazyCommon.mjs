// Expo puts whatever several parts of the app share into one script, and lets every start wait for it. Only who was
// signed in needs it at once: for the sign-in it comes with the first part that asks for it.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '_expo/static/js/web'
const tag = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/

/** The module's number and those of the modules that it asks for, at the end of each definition. */
const definition = /,(\d+),\[([\d,]*)[^\]]*\]\);$/gm

const readModules = file => [...readFileSync(file, 'utf8').matchAll(definition)]

export function fetchCommonLater(folder) {
  const page = join(folder, 'index.html')
  const html = readFileSync(page, 'utf8')
  const [found, common] = tag.exec(html) ?? []
  if (!found) return

  const shared = new Set(readModules(join(folder, common)).map(([, id]) => id))
  const needsNone = readdirSync(join(folder, SCRIPTS)).filter(
    name =>
      name.endsWith('.js') &&
      !readModules(join(folder, SCRIPTS, name)).some(([, , ids]) => ids.split(',').some(id => shared.has(id))),
  )
  const free = needsNone.map(name => `/${SCRIPTS}/${name}`)
  writeFileSync(
    page,
    html.replace(found, `<script>(${loader})(${JSON.stringify(common)},${JSON.stringify(free)})</script>`),
  )
}

/** Runs in the page, where the common script stood. */
function loader(common, free) {
  const SIGNED_OUT = 180 // characters: only who is signed in keeps more than that
  if ((localStorage.getItem('sealed.root.auth') ?? '').length > SIGNED_OUT) {
    return document.write(`<script src="${common}" defer></` + 'script>')
  }
  let load
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set: own => (load = own),
    get: () => load && (part => (free.includes(part) ? load(part) : Promise.all([load(common), load(part)]))),
  })
}
