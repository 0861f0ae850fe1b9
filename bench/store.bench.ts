import { chromium } from '@playwright/test'
import { build } from 'esbuild'
import { findBrowser } from '../scripts/browser.mjs'
import { median, print } from './browser'

const TIMES = 5
/** As many times as in the other measurements: a cheap phone. */
const SLOWER = 4

/** The app's own store with a page of components that read it, without the rest of the app. */
async function bundlePage() {
  const { outputFiles } = await build({
    entryPoints: ['bench/store/page.tsx'],
    bundle: true,
    write: false,
    minify: true,
    jsx: 'automatic',
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
    define: { 'process.env.NODE_ENV': '"production"', 'process.env': '{}', __DEV__: 'false', global: 'globalThis' },
  })
  return outputFiles[0]?.text ?? ''
}

async function measureStore() {
  const browser = await chromium.launch({ executablePath: findBrowser() })
  try {
    const page = await browser.newPage()
    page.on('pageerror', error => console.log(error))
    await page.addScriptTag({ content: await bundlePage() })
    await page.getByTestId('connected').nth(199).waitFor()
    const tools = await page.context().newCDPSession(page)
    await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER })

    const changes: number[] = []
    for (let time = 0; time < TIMES; time++) changes.push(await page.evaluate('measureChange()'))
    print('store change with 200 connected components', median(changes), 'ms', 1)
  } finally {
    await browser.close()
  }
}

void measureStore()
