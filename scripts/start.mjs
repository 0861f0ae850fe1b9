// Starts the app in the browser beside an exchange to sign in to.
import { spawn } from 'node:child_process'
import { demoSettings, findFreePorts, installPackages, root, stop, tool } from './tools.mjs'

installPackages()
const appPort = await findFreePorts(8081)
const exchangePort = await findFreePorts(8090, 10)
const app = `http://localhost:${appPort}`
const quiet = { EXPO_NO_TELEMETRY: '1', EXPO_NO_DEPENDENCY_VALIDATION: '1' }
const env = { ...process.env, ...quiet, ...demoSettings(exchangePort), DEMO_PORT: String(exchangePort) }

function start(name, command, args, stdio) {
  const child = spawn(command, args, { cwd: root, env, stdio })
  child.on('error', error => stop(`${name} did not start: ${error.message}`))
  child.on('exit', code => stop(`${name} has ended${code ? ` with code ${code}` : ''}.`))
  process.on('exit', () => child.kill())
}

/** The first page takes a while to build; nobody should look at a white window meanwhile. */
async function waitForApp() {
  for (;;) {
    const page = await fetch(app).then(
      reply => reply.text(),
      () => '',
    )
    const script = page.match(/<script src="([^"]+)"/)?.[1]
    if (script) return (await fetch(new URL(script, app))).text()
    await new Promise(resolve => setTimeout(resolve, 300))
  }
}

for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0))
console.log('Starting …')
start('The app', tool('expo'), ['start', '--port', String(appPort)], ['ignore', 'ignore', 'inherit'])
await waitForApp()
start('The demo exchange', tool('tsx'), ['demo-pbx/main.ts'], ['ignore', 'inherit', 'inherit'])
console.log(`\nOpen ${app} and sign in with one of these:\n`)
