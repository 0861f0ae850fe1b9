import { chromium, type Page } from '@playwright/test'
import { makeCompany } from '../demo-pbx/company/company'
import { Exchange } from '../demo-pbx/exchange'
import { findBrowser } from '../scripts/browser.mjs'
import { serveWeb } from '../scripts/serveWeb.mjs'

/** Roughly what a cheap phone is to the machine that measures. */
const SLOWER = 4

/** Playwright asks which line has sent each request. The browser would read the whole script again to find it. */
const KNOWN_POSITIONS = '--js-flags=--no-enable-lazy-source-positions'

export interface Stage {
  url: string
  exchange: Exchange
  /** A page of a browser that has nothing of the app yet, but whose user has seen the onboarding. */
  openPage(): Promise<Page>
}

/** Gives a measurement a slow phone, the built app and an exchange of its own. */
export async function withStage<T>(measure: (stage: Stage) => Promise<T>, company = makeCompany()): Promise<T> {
  const server = await serveWeb()
  const exchange = await new Exchange(company).listen()
  const browser = await chromium.launch({ executablePath: findBrowser(), args: [KNOWN_POSITIONS] })
  const openPage = async () => {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'ru-RU' })
    const page = await context.newPage()
    await page.addInitScript(() => localStorage.setItem('ALREADY_LAUNCHED', 'true'))
    await page.addInitScript({ path: 'bench/deliverApart.js' })
    const tools = await context.newCDPSession(page)
    await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER })
    return page
  }
  try {
    return await measure({ url: addressOf(server), exchange, openPage })
  } finally {
    await browser.close()
    await exchange.close()
    server.close()
  }
}

function addressOf(server: Awaited<ReturnType<typeof serveWeb>>) {
  const address = server.address()
  return `http://localhost:${typeof address === 'object' ? address?.port : ''}`
}

export function median(values: number[]) {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN
}

/** `least` is what can be seen at all: shorter times come as 0. */
export function print(name: string, value: number, unit: string, most?: number, least = 0) {
  const figure = value < least ? `under ${least}` : value.toFixed(value < 10 ? 2 : 0)
  const goal = most === undefined ? '' : `   (at most ${most})`
  console.log(`${name.padEnd(52)} ${figure.padStart(8)} ${unit}${goal}`)
}
