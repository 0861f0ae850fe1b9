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
  const script = readFileSync(new URL('lazyCommon.page.js', import.meta.url), 'utf8')
  const inPage = `<script data-common="${common}" data-free="${free.join(' ')}">\n${script}</script>`
  writeFileSync(
    page,
    html.replace(found, () => inPage),
  )
}
