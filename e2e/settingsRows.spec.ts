import type { Page } from '@playwright/test'
import { expect, signIn, test } from './journey'
import { readEvents } from './readEvents'
import { find } from './steps'
import { walk } from './tap'

test.use({ locale: 'en-US' })

const people = ['accounts', 'groups']
const about = ['recommend', 'support', 'about']

const roles = {
  admin: { push: ['pushNotifications'], company: [...people, 'phones', 'simCards', 'integrations', 'additional'] },
  head: { push: [], company: people },
  user: { push: [], company: [] },
  limited: { push: [], company: [] },
}
/** What some operators' customers don't have. */
const partners = { pomira: ['themeMode', 'simCards'], harvik: ['simCards'], duskvane: [] as string[] }

const pairs = Object.entries(partners).flatMap(([partner, missing]) =>
  Object.entries(roles).map(([login, { push, company }]) => {
    const own = ['profileAccount', 'themeMode', ...push, 'language', 'contactSynchronization']
    return { partner, login, rows: [...own, ...company, ...about].filter(row => !missing.includes(row)) }
  }),
)

/** Rows take no press right after another one: nobody has to wait for that here. */
const letTimePass = (app: Page) => app.clock.fastForward(1000)

/** Behind each row lies a screen with a way back, a list of choices, or a page of the web. */
async function visit(app: Page, id: string) {
  const page = id === 'settings_about' && app.waitForEvent('popup')
  await find(app, id).click()
  await letTimePass(app)
  if (page) return (await page).close()

  const visited = app.getByRole('dialog').or(find(app, 'back'))
  await expect(visited.first()).toBeVisible()
  await app.keyboard.press('Escape')
  await expect(visited).toHaveCount(0)
}

for (const { partner, login, rows } of pairs) {
  test.describe(partner, () => {
    test.use({ partner })

    test(`each row of the settings leads ${login} somewhere`, async ({ app, exchange }) => {
      await signIn(app, exchange, login)
      await walk(app, 'tab_settings', 'settings_language')
      const shown = app.getByRole('button').and(app.getByTestId(/^settings_/))
      const ids = await shown.evaluateAll(all => all.map(({ dataset }) => dataset.testid ?? ''))
      expect(ids).toEqual(rows.map(row => `settings_${row}`))
      await app.clock.install()
      for (const id of ids) await visit(app, id)
    })
  })
}

/** The rows of the options, each with what its page is reported as. */
const options = {
  addSettOutgoing: 'AdditionalOutgoing',
  addSettTZ: 'AdditionalTimeZone',
  addSettMusic: 'AdditionalMusic',
  addSettRecord: 'AdditionalRecord',
  addSettAM: 'AdditionalAM',
  addSettBLF: 'AdditionalBLF',
  addSettRestr: 'AdditionalRestriction',
  addSettMissed: 'AdditionalMissed',
  addSettSMS: 'AdditionalSMS',
  addCallbackWidget: 'AdditionalCallbackWidget',
  addSipReg: 'AdditionalSipReg',
  addSipRout: 'AdditionalSipUriTrans',
}

for (const partner of Object.keys(partners)) {
  test.describe(partner, () => {
    test.use({ partner })

    test('each of the options says what it is for', async ({ signedIn: app }) => {
      await app.clock.install()
      await walk(app, 'tab_settings', 'settings_additional', 'addSettBL')
      await letTimePass(app)
      await readEvents(app)
      for (const [id, name] of Object.entries(options)) {
        await find(app, id).click()
        await letTimePass(app)
        await expect(app.getByRole('heading', { name: 'Section in progress' })).toBeVisible()
        await app.keyboard.press('Escape')
        await expect(find(app, 'addSettBL')).toBeVisible()
        expect(await readEvents(app)).toEqual([`screen_${name}`, `${name} open`])
      }
    })
  })
}
