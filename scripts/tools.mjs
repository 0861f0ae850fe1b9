import { spawn, spawnSync } from 'node:child_process'
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = dirname(dirname(fileURLToPath(import.meta.url)))

/** Path of a program that came with the project's packages. */
export const tool = name => join(root, 'node_modules/.bin', name)

/** Brings node_modules to what the lock file says, and the icons to what their table says. */
export function installPackages() {
  if (packagesFit()) {
    if (!existsSync(patchedWith)) patchPackages()
    return runOrStop(tool('tsx'), ['scripts/icons/build.ts'])
  }
  console.log('Installing packages …')
  runOrStop('npm', ['ci', '--no-fund', '--no-audit'])
}

function packagesFit() {
  const installed = join(root, 'node_modules/.package-lock.json')
  if (!existsSync(installed) || hasOldPatches()) return false
  const have = readPackages(installed)
  const want = Object.entries(readPackages(join(root, 'package-lock.json')))
  return want.every(([path, { version, optional }]) => !path || optional || have[path]?.version === version)
}

/** What the installed packages were patched with: a patch can't be put over an older one. */
const patchedWith = join(root, 'node_modules/.patches')

function readPatches() {
  const folder = join(root, 'patches')
  return readdirSync(folder)
    .sort()
    .map(name => readFileSync(join(folder, name), 'utf8'))
    .join('')
}

const hasOldPatches = () => existsSync(patchedWith) && readFileSync(patchedWith, 'utf8') !== readPatches()

/** Changes packages as our patches say. One that no longer fits stops the installation. */
export function patchPackages() {
  runOrStop(tool('patch-package'), ['--error-on-fail', '--error-on-warn'])
  writeFileSync(patchedWith, readPatches())
}

const readPackages = file => JSON.parse(readFileSync(file, 'utf8')).packages

export function runOrStop(command, args) {
  const { status } = spawnSync(command, args, { cwd: root, stdio: 'inherit' })
  if (status !== 0) stop(`"${command} ${args.join(' ')}" failed.`)
}

export function stop(reason) {
  console.error(reason)
  process.exit(1)
}

/** Runs a program to its end and keeps what it prints. What it sends meanwhile is shown at once. */
export function run(command, args, env = {}, cwd = root) {
  return new Promise(resolve => {
    const stdio = ['ignore', 'pipe', 'pipe', 'ipc']
    const child = spawn(command, args, { cwd, env: { ...process.env, ...env }, stdio })
    let output = ''
    child.stdout.on('data', data => (output += data))
    child.stderr.on('data', data => (output += data))
    child.on('message', message => console.log(message))
    child.on('error', error => resolve({ ok: false, output: String(error) }))
    child.on('close', code => resolve({ ok: code === 0, output }))
  })
}

/** The first of `count` neighbouring free ports, looked for from `wanted` on. */
export async function findFreePorts(wanted, count = 1) {
  for (let first = wanted; first < wanted + 200; first += count) {
    const ports = Array.from({ length: count }, (_, index) => first + index)
    const free = await Promise.all(ports.map(isFree))
    if (free.every(Boolean)) {
      if (first !== wanted) console.log(`Port ${wanted} is taken, so it is ${first}.`)
      return first
    }
  }
  stop(`No free port from ${wanted} to ${wanted + 200}.`)
}

function isFree(port) {
  return new Promise(resolve => {
    const server = createServer()
    server.once('error', () => resolve(false))
    server.listen(port, () => server.close(() => resolve(true)))
  })
}

/** Bundles the app to be tried, without the developer's `.env`. Phone bundles come out as Hermes bytecode. */
export function exportApp(platforms, folder, env, options = []) {
  const targets = platforms.flatMap(platform => ['--platform', platform])
  const output = ['--output-dir', join(root, 'build', folder)]
  return run(tool('expo'), ['export', ...targets, ...output, ...options], { ...env, EXPO_NO_DOTENV: '1' })
}

export const exportWeb = (folder = 'web', options = []) => exportApp(['web'], folder, demoSettings(8090), options)

/** Settings of an app whose services are those of the demo exchange at this port. */
export function demoSettings(port) {
  const exchange = `http://localhost:${port}`
  return {
    EXPO_PUBLIC_RELEASE: 'false',
    EXPO_PUBLIC_APP_CONFIG_URL: `${exchange}/config`,
    EXPO_PUBLIC_METRICS_URL: `${exchange}/sys/metric`,
    EXPO_PUBLIC_SHARE_SERVER: `${exchange}/share/`,
    EXPO_PUBLIC_SHARE_SALT: 'demo-share',
    EXPO_PUBLIC_SURVEY_URL: `${exchange}/survey`,
  }
}
