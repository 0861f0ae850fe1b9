import { existsSync, readFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { runOrStop, tool } from './tools.mjs'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'microsoft-edge']
const onMac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'

/** The browser for journeys: the one that BROWSER_PATH names, else one that is installed. */
export function findBrowser() {
  if (process.env.BROWSER_PATH) return process.env.BROWSER_PATH
  const folders = (process.env.PATH ?? '').split(delimiter)
  const onPath = folders.flatMap(folder => names.map(name => join(folder, name)))
  return [...onPath, onMac].find(file => existsSync(file))
}

/** Without any browser: Debian's package where we may install it, else the test runner's own download. */
export function installBrowser() {
  if (findBrowser()) return
  console.log('Installing a browser …')
  if (process.getuid?.() === 0 && isDebian()) {
    runOrStop('apt-get', ['update', '-qq'])
    runOrStop('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'])
  } else {
    runOrStop(tool('playwright'), ['install', 'chromium'])
  }
}

const isDebian = () => existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'))
