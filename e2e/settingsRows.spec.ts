import type { Page } from '@playwright/test'
import { expect, signIn, test } from './journey'
import { readEvents } from './readEvents'
import { find } from './steps'
import { tap, walk } from './tap'

test.use({ locale: 'en-US' })

const people = ['accounts', 'groups']
const about = ['recommend', 'support', 'about']

const settings = [
  {
    partner: 'pomira',
    login: 'admin',
    own: ['pushNotifications', 'language'],
    company: [...people, 'phones', 'integrations', 'additional'],
  },
  { partner: 'pomira', login: 'user', own: ['language'], company: [] },
  { partner: 'pomira', login: 'limited', own: ['language'], company: [] },
  { partner: 'harvik', login: 'head', own: ['themeMode', 'language'], company: people },
  {
    partner: 'duskvane',
    login: 'admin',
    own: ['themeMode', 'pushNotifications', 'language'],
    company: [...people, 'phones', 'simCards', 'integrations', 'additional'],
  },
]

/** Behind each row lies a screen with a way back, a list of choices, or a page of the web. */
async function visit(app: Page, id: string) {
  if (id === 'settings_about') {
    return expect(async () => {
      const page = app.waitForEvent('popup', { timeout: 1000 })
      await find(app, id).click()
      await (await page).close()
    }).toPass()
  }
  const visited = app.getByRole('dialog').or(find(app, 'back'))
  await tap(find(app, id), visited)
  await app.keyboard.press('Escape')
  await expect(visited).toHaveCount(0)
}

for (const { partner, login, own, company } of settings) {
  test.describe(partner, () => {
    test.use({ partner })

    test(`each row of the settings leads ${login} somewhere`, async ({ app, exchange }) => {
      test.slow() // rows take no press right after another one
      await signIn(app, exchange, login)
      await walk(app, 'tab_settings', 'settings_language')
      const rows = app.getByRole('button').and(app.getByTestId(/^settings_/))
      const ids = await rows.evaluateAll(all => all.map(({ dataset }) => dataset.testid ?? ''))
      const expected = ['profileAccount', ...own, 'contactSynchronization', ...company, ...about]
      expect(ids).toEqual(expected.map(row => `settings_${row}`))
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

test('each of the options says what it is for', async ({ signedIn: app }) => {
  await walk(app, 'tab_settings', 'settings_additional', 'addSettBL')
  await readEvents(app)
  for (const [id, name] of Object.entries(options)) {
    await tap(find(app, id), app.getByRole('heading', { name: 'Section in progress' }))
    await app.keyboard.press('Escape')
    await expect(find(app, 'addSettBL')).toBeVisible()
    expect(await readEvents(app)).toEqual([`screen_${name}`, `${name} open`])
  }
})
