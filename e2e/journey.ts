import { expect, test as base, type Page } from '@playwright/test'
import { makeCompany, moscow } from '../demo-pbx/company/company'
import { Exchange } from '../demo-pbx/exchange'
import { signIn } from './signIn'

interface Options {
  /** Operator whose company the exchange serves. */
  partner: string
  /** Where the company is; `timezoneId` says where the app runs. */
  clock: typeof moscow
  /** What the address of the page asks for: `?look=ios&text=2`. */
  address: string
  /** The app has never run here before: it begins with the onboarding. */
  isFirstLaunch: boolean
}

interface Fixtures {
  /** An exchange of this journey's own: what it saves or breaks disturbs nobody. */
  exchange: Exchange
  /** The app, opened and signed out. */
  app: Page
  /** The app, signed in as administrator. */
  signedIn: Page
  /** The same, in front of the call history. */
  inHistory: Page
}

export const test = base.extend<Options & Fixtures>({
  partner: ['pomira', { option: true }],
  clock: [moscow, { option: true }],
  address: ['', { option: true }],
  isFirstLaunch: [false, { option: true }],

  exchange: async ({ partner, clock }, provide) => {
    const exchange = await new Exchange(makeCompany(partner, undefined, clock)).listen()
    await provide(exchange)
    await exchange.close()
    expect(exchange.control.breaches, 'breaches of the protocol').toEqual([])
  },

  app: async ({ page, exchange, address, isFirstLaunch }, provide) => {
    // The build names one address for the services around the exchange; each journey has its own there.
    await page.route('http://localhost:8090/**', async route => {
      const url = route.request().url().replace(':8090', `:${exchange.port}`)
      await route.fulfill({ response: await route.fetch({ url }) })
    })
    if (!isFirstLaunch) await page.addInitScript(markAsLaunched)
    const faults: string[] = []
    page.on('pageerror', error => faults.push(String(error.stack ?? error)))
    page.on('console', message => {
      if (message.type() === 'error' && !isLostConnection(message.text())) faults.push(message.text())
    })
    await page.goto(`${process.env.APP_URL ?? ''}/${address}`)
    await provide(page)
    await page.unrouteAll({ behavior: 'ignoreErrors' }) // the exchange closes before the page does
    expect(faults, 'errors of the page').toEqual([])
  },

  signedIn: async ({ app, exchange }, provide) => {
    await signIn(app, exchange, 'admin')
    await provide(app)
  },

  inHistory: async ({ signedIn: app }, provide) => {
    await app.getByTestId('tab_history').click()
    await provide(app)
  },
})

/** Pages inside the app run this as well, and may have no storage. */
function markAsLaunched() {
  if (window === window.top) localStorage.setItem('ALREADY_LAUNCHED', 'true')
}

/** The browser itself reports these; whether the app copes with them is for the journey to see. */
const isLostConnection = (text: string) => /^(Failed to load resource|WebSocket connection to)/.test(text)

export { expect, signIn }
