import { expect, test } from './journey'
import { find, walk } from './tap'

const settings = 'tab_settings'

/** A command, one value of its answer that comes odd, and the way to the screen that shows it. */
const cases: [command: string, field: string, to: unknown, way: string[]][] = [
  ['users', 'users.0.n', {}, [settings, 'settings_accounts', 'add_account']],
  ['telnuminfo', 'telnum.customRoutes', {}, [settings, 'settings_phones', 'phone_74990000103', 'phone_edit']],
  ['groupinfo', 'group.m', null, [settings, 'settings_groups', 'group_dep5', 'edit_group']],
  ['crms', 'crms.0.n', null, [settings, 'settings_integrations', 'back']],
  ['gethistory', 'Calls.0.1.0', null, ['tab_history', 'call', 'card_client']],
]

for (const [command, field, to, way] of cases) {
  test(`"${command}" with an odd value: its screen shows the rest, and all ways stay open`, async ({
    signedIn: app,
    exchange,
  }) => {
    exchange.control.add({ command, bend: { field, to } })
    await walk(app, ...way)
    await app.goBack()
    await walk(app, 'tab_dashboard')
    await expect(find(app, 'try_again')).toHaveCount(0)
  })
}
