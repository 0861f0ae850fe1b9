// Everything that must hold before a change lands. `npm test -- lint types` runs only the steps whose names begin so.
import { mkdirSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { installBrowser } from './browser.mjs'
import { exportApp, exportWeb, installPackages, root, run, tool } from './tools.mjs'

const SIDE_BY_SIDE = 4
const build = join(root, 'build')

/** Longest first, so that the last one running is a short one. */
const checks = [
  ['unit tests', () => runJest('unit-tests', '--maxWorkers=50%')],
  ['app on phones', () => runJest('app-on-phones', '--config=e2e/phone/jest.config.js', '--forceExit')],
  ['phone bundles', () => exportApp(['android', 'ios'], 'phones')],
  ['web build', buildWeb],
  ['lint', lint],
  ['types of the browser', () => checkTypes('tsconfig.json')],
  ['types of Android', () => checkTypes('tsconfig.android.json')],
  ['types of iOS', () => checkTypes('tsconfig.ios.json')],
  ['native projects', () => run(process.execPath, ['scripts/nativeProjects.mjs'])],
]
/** They wait for pages to react, so they get the machine for themselves. */
const journeys = [['journeys', runJourneys]]

async function lint() {
  const format = await run(tool('prettier'), ['--check', '--log-level=warn', '.'])
  return format.ok ? run(tool('eslint'), ['--max-warnings=0', '.']) : format
}

const checkTypes = project => run(tool('tsc'), ['--noEmit', '-p', project])

async function runJest(name, ...options) {
  const report = join(build, `${name}.json`)
  rmSync(report, { force: true })
  const result = await run(tool('jest'), ['--ci', '--json', `--outputFile=${report}`, '--silent', ...options])
  return withCounts(result, report, ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
    passed: numPassedTests,
    failed: numFailedTests + numRuntimeErrorTestSuites,
  }))
}

let webBuild

/** Once a run: the journeys try what the step before them has built. */
function buildWeb() {
  webBuild ??= exportWeb()
  return webBuild
}

async function runJourneys() {
  const built = await buildWeb()
  if (!built.ok) return built
  const report = join(build, 'journeys.json')
  rmSync(report, { force: true })
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: report }
  const result = await run(tool('playwright'), ['test', '--reporter=list,json,./scripts/journeyProgress.mjs'], env)
  return withCounts(result, report, ({ stats }) => ({ passed: stats.expected, failed: stats.unexpected + stats.flaky }))
}

/** A runner that died before its report counts as one failure. */
function withCounts(result, report, count) {
  try {
    return { ...result, ...count(JSON.parse(readFileSync(report, 'utf8'))) }
  } catch {
    return { ...result, ok: false }
  }
}

async function runStep([name, step]) {
  const start = Date.now()
  const {
    ok,
    output,
    passed = ok ? 1 : 0,
    failed = 0,
  } = await step().catch(error => ({ ok: false, output: String(error) }))
  const seconds = Math.round((Date.now() - start) / 1000)
  console.log(`${ok ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`)
  if (!ok) console.log(output)
  return { passed, failed: ok ? failed : Math.max(failed, 1) }
}

async function runAll(steps, atOnce) {
  const waiting = [...steps]
  const results = []
  const work = async () => {
    for (let step = waiting.shift(); step; step = waiting.shift()) results.push(await runStep(step))
  }
  await Promise.all(Array.from({ length: atOnce }, work))
  return results
}

const wanted = process.argv.slice(2)
const chosen = steps => steps.filter(([name]) => !wanted.length || wanted.some(start => name.startsWith(start)))

installPackages()
if (chosen(journeys).length) installBrowser()
mkdirSync(build, { recursive: true })
const results = [...(await runAll(chosen(checks), SIDE_BY_SIDE)), ...(await runAll(chosen(journeys), 1))]
const sum = key => results.reduce((total, result) => total + result[key], 0)
console.log(`${sum('passed')} passed, ${sum('failed')} failed`)
process.exitCode = sum('failed') ? 1 : 0
