import type { Page } from '@playwright/test'
import type { Exchange } from '../../demo-pbx/exchange'
import { signIn, test } from '../journey'
import { walk } from '../tap'
import { ways, waysOfDuskvane } from '../ways'
import type { Way } from '../ways/way'
import { partsFolder, views } from './views'

const partnerInLight = process.env.PARTNER ?? 'pomira'
const language = process.env.LANGUAGE ?? 'ru-RU'
const wanted: string[] = (process.env.SCREENS ?? '').split(',')
const chosen = Object.entries({ ...ways, ...waysOfDuskvane }).filter(([name]) =>
  wanted.some(start => name.startsWith(start)),
)

async function follow(app: Page, exchange: Exchange, way: Way) {
  if (typeof way === 'function') return way(app, exchange)
  await signIn(app, exchange, 'admin')
  await walk(app, ...way)
}

function choosePartner(name: string, isDark?: boolean) {
  if (name in waysOfDuskvane) return 'duskvane'
  const hasDarkLook = ['duskvane', 'harvik'].includes(partnerInLight)
  return isDark && !hasDarkLook ? 'duskvane' : partnerInLight
}

for (const { name: view, look = 'android', isDark, width = 390, text = 1 } of views) {
  for (const [name, way] of chosen) {
    const partner = choosePartner(name, isDark)

    test.describe(view, () => {
      test.use({
        partner,
        address: `?partner=${partner}&look=${look}&text=${text}`,
        viewport: { width, height: 844 },
        isMobile: true,
      })

      test.beforeEach(({ page }) =>
        page.addInitScript(
          settings => {
            if (window === window.top) localStorage['root.settings'] ??= settings // pages inside may have no storage
          },
          JSON.stringify({ partner, language, themeMode: isDark ? 'dark' : 'light' }),
        ),
      )

      test(name, async ({ app, exchange }) => {
        try {
          await follow(app, exchange, way)
          await app.waitForTimeout(500) // what comes in has come to rest
        } finally {
          await app.screenshot({ path: `${partsFolder}/${name}/${view}.png`, animations: 'disabled' })
        }
      })
    })
  }
}
