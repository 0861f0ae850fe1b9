import type { Page } from '@playwright/test'
import { changeVersion } from '../demo-pbx/company/plan'
import { forget } from '../demo-pbx/company/references'
import type { Exchange } from '../demo-pbx/exchange'
import { holdAnswers } from './holdAnswers'
import { expect, signIn, test } from './journey'
import { giveUpWaiting, loseAnswer } from './loseAnswer'
import { expectReports } from './readEvents'
import { find, open } from './steps'
import { tap, walk } from './tap'
import { drag } from './touch'

test.use({ locale: 'en-US' })
test.describe.configure({ timeout: 120_000 }) // many rows to press, and each rests for a second afterwards

const groupOf = ({ company }: Exchange, id: string) => {
  const group = company.departments.find(one => one.id === id)
  if (!group) throw new Error(`No ${id}`)
  return group
}

async function openList(app: Page) {
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_groups', 'back')
}

async function openEditor(app: Page, id: string) {
  await open(app, `group_${id}`, 'edit_group')
  await open(app, 'edit_group', 'save_group')
}

/** Saves, and waits for the card. */
async function save(app: Page) {
  await find(app, 'save_group').click()
  await expect(find(app, 'edit_group')).toBeVisible()
}

test('a new department: refusals show at its number or as an alert, then it is in the list', async ({
  signedIn: app,
  exchange,
}) => {
  const { control, company } = exchange
  await openList(app)
  await open(app, 'add_group', 'save_group')
  await expect(find(app, 'group_n')).toBeFocused()
  await find(app, 'group_n').fill('Night/shift')
  await find(app, 'group_ext').fill('012')
  await expect(app.getByText('Letters, numbers and a space')).toBeVisible()
  await expect(app.getByText('Number reserved for emergency services')).toBeHidden() // it is still being typed
  await find(app, 'group_n').fill('Night shift')
  await find(app, 'group_ext').blur()
  await expect(app.getByText('Number reserved for emergency services')).toBeVisible()
  await expect(find(app, 'save_group')).toBeDisabled()

  await find(app, 'group_ext').fill(groupOf(exchange, 'dep1').extension)
  await find(app, 'save_group').click()
  await expect(app.getByText('Internal number is busy')).toBeVisible()
  await find(app, 'group_ext').fill('777')
  control.add({ command: 'addgroup', times: 1, reply: { response: { error: ['ext_exists', 'ext_length'] } } })
  await find(app, 'save_group').click()
  await expect(app.getByText('Invalid internal number')).toBeVisible()
  await find(app, 'group_ext').fill('778')
  control.add({ command: 'addgroup', times: 1, reply: { response: { error: ['limit', 'ext_exists'] } } })
  await find(app, 'save_group').click()
  await expect(app.getByText('An error occurred while saving')).toBeVisible()
  await app.getByTestId('popup_action2').click()

  await expect(app.getByText('Department added')).toBeVisible()
  expect(company.departments.at(-1)).toMatchObject({
    name: 'Night shift',
    extension: '778',
    members: [],
    settings: { co: 'ALL', cd: 15, tm: 120, vm: null },
  })
  await find(app, 'search').fill('NIGHT')
  await find(app, 'search').press('Enter')
  await expect(app.getByText('There are currently no employees in the department')).toBeVisible()
  const field = ['edit_group_name', 'edit_group_num', 'edit_group_error num_busy']
  await expectReports(
    app,
    'click_add_group',
    '[group] add',
    ...field,
    '[group] save new',
    'save_new_group all callback off',
  )
})

test('a new department whose answers were lost is there once, and can be corrected until it is saved', async ({
  signedIn: app,
  exchange,
}) => {
  const { departments } = exchange.company
  const count = departments.length
  await openList(app)
  await open(app, 'add_group', 'save_group')
  await find(app, 'group_n').fill('Night')
  await find(app, 'group_ext').fill('777')
  await loseAnswer(exchange, 'addgroup', find(app, 'save_group'))
  await giveUpWaiting(app)
  expect(departments.length).toBe(count + 1)
  await find(app, 'group_n').fill('Day')
  await find(app, 'group_ext').fill('778')
  await loseAnswer(exchange, 'setgroupinfo', find(app, 'save_group'))
  await giveUpWaiting(app)
  expect(departments.at(-1)).toMatchObject({ name: 'Day', extension: '778' })
  await find(app, 'group_n').fill('Evening')
  await find(app, 'group_ext').fill('777')
  await find(app, 'save_group').click()
  await expect(app.getByText('Department added')).toBeVisible()
  expect(departments.length).toBe(count + 1)
  expect(departments.at(-1)).toMatchObject({ name: 'Evening', extension: '777' })
})

for (const isOld of [false, true]) {
  test(`who only looks at the pages of an ${isOld ? 'old ' : ''}editor changes nothing`, async ({ app, exchange }) => {
    const { company } = exchange
    const [first, second, third] = company.sounds
    const group = groupOf(exchange, 'dep7') // its name is written in letters that new names can't have
    group.settings = {
      co: 'EVENLY',
      cd: 20,
      tm: 300,
      tmd: '@dep1',
      vm: first?.storageName,
      vmn: first?.name,
      adv: {
        st: true,
        queue: true,
        cb: true,
        media: second?.storageName,
        median: second?.name,
        cbmedia: third?.storageName,
        cbmedian: third?.name,
      },
    }
    const before = structuredClone(group)
    company.isOld = isOld
    await signIn(app, exchange, 'admin')
    await openList(app)
    await openEditor(app, 'dep7')
    await open(app, 'group_members', 'select_members')
    await open(app, 'select_members', 'only_selected')
    await app.goBack()
    await find(app, 'back').click()
    await open(app, 'group_timeout', 'timeout_target')
    await expect(find(app, 'timeout_target')).toContainText('Продажи')
    await open(app, 'timeout_target', 'targets')
    await open(app, 'back', 'timeout_target')
    await open(app, 'back', 'group_patience')
    await open(app, 'group_patience', 'patience_callback')
    await app.goBack()
    await expect(find(app, 'save_group')).toBeDisabled()

    await tap(find(app, 'group_ring_time'), app.getByText('In 30 sec'))
    await app.getByText('In 30 sec').click()
    await save(app)
    const sorted = (one: typeof group) => ({ ...one, members: one.members.toSorted() })
    expect(sorted(group)).toEqual(sorted({ ...before, settings: { ...before.settings, cd: 30 } }))
  })
}

test('what somebody else changes while a department is edited stays, and the own changes come on top', async ({
  signedIn: app,
  exchange,
}) => {
  const group = groupOf(exchange, 'dep1')
  group.settings.tmd = '#79005550199' // made elsewhere, without the plus that the app writes
  await openList(app)
  await openEditor(app, 'dep1')
  await open(app, 'group_timeout', 'timeout_number')
  await open(app, 'back', 'save_group')
  await find(app, 'group_n').fill('Sales')
  Object.assign(group, { extension: '955', members: ['head', 'user4'], answering: ['user4'] })
  Object.assign(group.settings, { co: 'EVENLY', tmd: 'head' })
  await save(app)
  expect(group).toMatchObject({ name: 'Sales', extension: '955', answering: ['user4'], settings: { tmd: 'head' } })
  expect(group.members.toSorted()).toEqual(['head', 'user4'])

  group.members = ['user4']
  exchange.control.add({ command: 'groupinfo', bend: { field: 'group.m' } }) // it tells only those who take calls
  await open(app, 'edit_group', 'save_group')
  await find(app, 'group_n').fill('Shop')
  await save(app)
  expect(group).toMatchObject({ name: 'Shop', members: ['user4'], answering: ['user4'] })
})

test('calls go to nobody who has just been deleted; what is typed during a save is kept for the next one', async ({
  signedIn: app,
  exchange,
}) => {
  const group = groupOf(exchange, 'dep1')
  await openList(app)
  await openEditor(app, 'dep1')
  await open(app, 'group_timeout', 'timeout_vm')
  await open(app, 'timeout_acc_group', 'targets')
  await open(app, 'account_user4', 'timeout_target')
  await open(app, 'back', 'save_group')
  forget(exchange.company, 'user4')
  await find(app, 'save_group').click()
  await expect(app.getByText('The employee has been deleted')).toBeVisible()
  await app.getByRole('button', { name: 'Close' }).click()
  await expect(app.getByRole('button', { name: 'Close' })).toHaveCount(0)
  expect(group.settings.tmd).toBeUndefined()

  await open(app, 'group_timeout', 'popup_cancel') // whose name can't be had any more
  await find(app, 'popup_cancel').click()
  await open(app, 'timeout_target', 'targets')
  await open(app, 'account_user5', 'timeout_target')
  await open(app, 'back', 'save_group')
  const { asked, release } = holdAnswers(exchange, 'setgroupinfo')
  await find(app, 'save_group').click()
  await asked
  await find(app, 'group_n').fill('Sales')
  release()
  await expect.poll(() => group.settings.tmd).toBe('user5')
  group.settings.tmd = 'head'
  await expect(find(app, 'save_group')).toBeEnabled()
  await save(app)
  expect(group).toMatchObject({ name: 'Sales', settings: { tmd: 'head' } })
})

test('members are picked, moved between the lists, and put into another order by keys, mouse and finger', async ({
  signedIn: app,
  exchange,
}) => {
  const group = groupOf(exchange, 'dep1')
  group.members = ['user', 'user4', 'user5', 'user6']
  group.answering = ['user6', 'user5', 'user4']
  const handle = (login: string) => find(app, `member_${login}`).getByTestId('drag-handle')
  await openList(app)
  await openEditor(app, 'dep1')
  await open(app, 'group_members', 'select_members')
  await open(app, 'select_members', 'only_selected')
  await find(app, 'account_head').click()
  await find(app, 'account_user5').click()
  await find(app, 'only_selected').click()
  await expect(app.getByTestId(/^account_/).filter({ visible: true })).toHaveCount(4)
  await find(app, 'back').click()

  await find(app, 'move_user').click() // user6, user4, head, user
  await find(app, 'move_user4').click()
  await handle('user').focus()
  await app.keyboard.press('ArrowUp') // user6, user, head
  await expect(handle('user')).toHaveAttribute('aria-valuenow', '2')
  const target = await handle('head').boundingBox()
  await handle('user6').hover()
  await app.mouse.down()
  await app.mouse.move(target?.x ?? 0, (target?.y ?? 0) + 60, { steps: 10 })
  await app.mouse.up()
  await expect(handle('user6')).toHaveAttribute('aria-valuenow', '3') // user, head, user6

  const row = await find(app, 'member_head').boundingBox()
  const [x, y] = [100, (row?.y ?? 0) + 30]
  await drag(await app.context().newCDPSession(app), [x, y], [x, y - 70], 300, 600)
  await expect(handle('head')).toHaveAttribute('aria-valuenow', '1')
  await find(app, 'back').click()
  await expect(find(app, 'group_members')).toContainText('4 employees')
  await save(app)
  expect(group.answering).toEqual(['head', 'user', 'user6'])
  expect(group.members.toSorted()).toEqual(['head', 'user', 'user4', 'user6'])
  const pages = ['back GroupAccountsAdd', 'back GroupAccountsList', 'GroupAccountsList open']
  await expectReports(app, 'only_selected on', 'choose_employee add', 'choose_employee delete', ...pages, 'save_group')
})

test('unanswered calls go outside, to somebody, to another department, and back to the machine', async ({
  signedIn: app,
  exchange,
}) => {
  const { settings } = groupOf(exchange, 'dep1')
  const destination = () => groupOf(exchange, 'dep1').settings.tmd
  expect(settings.tmd).toBeUndefined()
  await openList(app)
  await openEditor(app, 'dep1')
  await open(app, 'group_timeout', 'timeout_vm')
  await open(app, 'timeout_telnum', 'timeout_number')
  await find(app, 'timeout_number').fill('7900555')
  await find(app, 'back').click()
  await app.getByText('Back to number entry').click()
  await expect(find(app, 'timeout_number')).toBeFocused()
  await find(app, 'timeout_number').fill('79005550102')
  await find(app, 'back').click()
  await save(app)
  expect(destination()).toBe('#+79005550102')

  for (const [row, saved] of [
    ['account_user4', 'user4'],
    ['target_@dep2', '@dep2'],
  ] as const) {
    await open(app, 'edit_group', 'save_group')
    await open(app, 'group_timeout', 'timeout_vm')
    await open(app, saved === 'user4' ? 'timeout_acc_group' : 'timeout_target', 'targets')
    await expect(app.getByTestId('target_@dep1')).toHaveCount(0)
    await find(app, row).click()
    await expect(find(app, 'timeout_target')).toBeVisible()
    await find(app, 'back').click()
    await save(app)
    expect(destination()).toBe(saved)
  }

  await open(app, 'edit_group', 'save_group')
  await open(app, 'group_timeout', 'timeout_vm')
  await find(app, 'timeout_vm').click()
  await find(app, 'back').click()
  await save(app)
  expect(destination()).toBeUndefined()
  const kinds = ['number', 'onduty', 'callback'].map(kind => `no_answer_type ${kind}`)
  await expectReports(app, 'GroupTimeoutSettings open', ...kinds, 'back GroupTimeoutSettings', '[group] save')
})

test('callers who wait hear their place, are offered a callback, and a message of the company', async ({
  signedIn: app,
  exchange,
}) => {
  const before = structuredClone(groupOf(exchange, 'dep2'))
  const [sound] = exchange.company.sounds
  await openList(app)
  await openEditor(app, 'dep2')
  await open(app, 'group_patience', 'patience_on')
  await find(app, 'patience_on').click()
  await find(app, 'patience_queue').click()
  await expect(find(app, 'queue_sample')).toBeVisible()
  await find(app, 'patience_callback').click()
  await open(app, 'greeting_custom', 'greeting_catalog')
  await open(app, 'greeting_catalog', 'media')
  await app.getByRole('checkbox', { name: sound?.name }).click()
  await find(app, 'back').click()
  await expect(find(app, 'greeting_text')).toContainText(sound?.name ?? '')
  await open(app, 'back', 'group_patience')
  await expect(find(app, 'group_patience')).toContainText('the number in the queue')
  await save(app)
  const message = { media: null, median: null, cbmedia: sound?.storageName, cbmedian: sound?.name }
  const adv = { st: true, queue: true, cb: true, ...message }
  expect(groupOf(exchange, 'dep2')).toEqual({
    ...before,
    members: expect.arrayContaining(before.members),
    settings: { ...before.settings, adv },
  })
  const choices = ['switch_impatient_on', 'impatient_type queue', 'impatient_callback_on']
  await expectReports(app, 'screen_GroupAdvancedSettings', ...choices, 'back GroupAdvancedSettings')
})

test('an older exchange offers its callers a callback, and nothing when that is off', async ({ app, exchange }) => {
  exchange.company.isOld = true
  const { settings } = groupOf(exchange, 'dep2')
  Object.assign(settings.adv ?? {}, { media: 'wait.wav', median: 'Wait' }) // it is for those who only wait
  const patience = () => groupOf(exchange, 'dep2').settings.adv
  await signIn(app, exchange, 'admin')
  await openList(app)
  await openEditor(app, 'dep2')
  await open(app, 'group_patience', 'patience_on')
  await find(app, 'patience_on').click()
  await find(app, 'patience_callback').click()
  await find(app, 'back').click()
  await save(app)
  expect(patience()).toEqual({ ...settings.adv, st: true, cb: true })

  await open(app, 'edit_group', 'save_group')
  await open(app, 'group_patience', 'patience_on')
  await find(app, 'patience_on').click()
  await find(app, 'back').click()
  await save(app)
  expect(patience()).toEqual({ ...settings.adv, st: null, cb: true })
  const choices = ['switch_impatient on', 'impatient_type callback', 'switch_impatient off']
  await expectReports(app, 'GroupAdvancedSettings open', ...choices)
})

test.describe('a company of the harvik family', () => {
  test.use({ partner: 'harvik' })

  test('callers keep their callback however late the exchange tells what the company has', async ({
    signedIn: app,
    exchange,
  }) => {
    exchange.company.services.push('effectivesale')
    exchange.company.services = exchange.company.services.filter(name => name !== 'queue_position')
    const group = groupOf(exchange, 'dep5')
    exchange.control.add({ command: 'moresettings', delayMs: 4000 })
    await openList(app)
    await openEditor(app, 'dep5')
    await open(app, 'group_patience', 'patience_callback')
    await expect(find(app, 'patience_callback')).toBeChecked()
    await expect(find(app, 'patience_queue')).not.toHaveRole('radio') // it has to be bought, and that is known now
    await expect(find(app, 'patience_callback')).toBeChecked()
    await find(app, 'patience_queue').click()
    await expect(app.getByText("doesn't include the “Number in the queue” option")).toBeVisible()
    await app.getByTestId('popup_cancel').click()
    await find(app, 'patience_on').click()
    await find(app, 'back').click()
    await save(app)
    expect(group.settings.adv).toMatchObject({ st: false, queue: false, cb: true })
  })

  test('no more departments than its version allows, and no distribution that it lacks', async ({
    signedIn: app,
    exchange,
  }) => {
    const { plan, departments } = exchange.company
    plan.departments = departments.length
    await openList(app)
    for (const [more, words] of [
      ['canBuy', "Can't be added"],
      ['manager', 'Contact your manager or support by phone'],
      ['changeVersion', 'You have reached the department limit in your version «Бизнес»'],
    ] as const) {
      plan.more = more
      await open(app, 'add_group', 'popup_cancel')
      await expect(app.getByText(words)).toBeVisible()
      await app.getByTestId('popup_cancel').click()
      await expect(app.getByTestId('popup_cancel')).toBeHidden()
    }

    plan.departments++
    plan.distributions = { all: false, evenly: true }
    await open(app, 'add_group', 'group_order')
    await expect(find(app, 'group_order')).toContainText('Evenly')
    await find(app, 'group_order').click()
    await app.getByText('To everyone at once', { exact: true }).click()
    await expect(app.getByText("doesn't include distributing calls to everyone at once")).toBeVisible()
    await expectReports(app, 'cant_add_group', 'limit_add_group', 'cant_choose_distr all')
  })

  test('a department that is tapped while the exchange thinks about a new one', async ({ signedIn: app, exchange }) => {
    await openList(app)
    const addition = holdAnswers(exchange, 'canaddgroup')
    const card = holdAnswers(exchange, 'groupinfo')
    const press = (testID: string) => tap(find(app, testID), app.locator(`[data-testid=${testID}][aria-busy=true]`))
    await press('add_group')
    await press('group_dep1')
    addition.release()
    await expect(find(app, 'add_group')).not.toHaveAttribute('aria-busy')
    card.release()
    await expect(find(app, 'edit_group')).toBeVisible()
  })

  test('a version without departments says what they are', async ({ app, exchange }) => {
    changeVersion(exchange.company, 'Лайт')
    await signIn(app, exchange, 'admin')
    await openList(app)
    await expect(find(app, 'no_departments')).toContainText("The Lite version doesn't include departments")
    await expect(app.getByTestId('add_group')).toHaveCount(0)
    await expectReports(app, 'group_cant')
  })
})

test('a department that the company needs stays; another one is deleted after a question', async ({
  signedIn: app,
  exchange,
}) => {
  const { company, control } = exchange
  await openList(app)
  await open(app, 'group_dep4', 'delete_group')
  for (const [refusal, words] of [
    [{ error: 'vm' }, 'receives autoresponder messages'],
    [{ error: 'fax' }, 'receives fax messages'],
    [{ error: 'tn', tn: '74951234567', ftn: '+7 495 123-45-67' }, 'calls on phone number +7 495 123-45-67'],
  ] as const) {
    control.add({ command: 'candelete', times: 1, reply: { response: refusal } })
    await open(app, 'delete_group', 'popup_action2')
    await find(app, 'popup_action2').click()
    await expect(app.getByText(words)).toBeVisible()
    await app.getByRole('button', { name: 'OK' }).click()
    await expect(app.getByText(words)).toBeHidden()
  }
  expect(company.departments.some(({ id }) => id === 'dep4')).toBe(true)

  await open(app, 'delete_group', 'popup_cancel')
  await find(app, 'popup_cancel').click()
  await expect(find(app, 'popup_cancel')).toHaveCount(0)
  control.add({ command: 'candelete', times: 1, reply: { response: {} } })
  company.numbers = []
  await open(app, 'delete_group', 'popup_action2')
  await find(app, 'popup_action2').click()
  await expect(app.getByText('Department is deleted')).toBeVisible()
  expect(company.departments.some(({ id }) => id === 'dep4')).toBe(false)
  await expect(app.getByText('Department is deleted')).toBeHidden()
  await expect(find(app, 'group_dep1')).toBeVisible()
  await expect(app.getByTestId('group_dep4')).toHaveCount(0)
  const deletion = ['click_delete_group', 'cancel_delete_group', 'confirm_delete_group', '[group] delete']
  await expectReports(app, ...deletion, 'delete_group_not_allowed')
})

test('somebody leads the departments that are ticked for him', async ({ signedIn: app, exchange }) => {
  const { departments } = exchange.company
  const led = () => departments.filter(({ heads }) => heads.includes('head')).map(({ id }) => id)
  const [first = '', ...others] = led()
  const another = departments.find(({ heads }) => !heads.includes('head'))?.id ?? ''
  await walk(app, 'tab_settings', 'settings_accounts', 'account_head', 'edit_account', 'headed_departments')
  await open(app, 'headed_departments', 'no_department')
  await find(app, `department_${first}`).click()
  await find(app, `department_${another}`).click()
  await expect(find(app, `department_${another}`)).toBeChecked()
  await open(app, 'back', 'save_employee')
  await find(app, 'save_employee').click()
  await expect(find(app, 'edit_account')).toBeVisible()
  expect(led().toSorted()).toEqual([...others, another].toSorted())
})

test('a head changes how the own departments take calls, but not what they are called', async ({ app, exchange }) => {
  const own = exchange.company.departments.filter(({ heads }) => heads.includes('head'))
  const group = own[0]
  if (!group) throw new Error('The head has no department')
  const { name } = group
  group.settings.tmd = '@dep1' // which somebody else leads
  await signIn(app, exchange, 'head')
  await openList(app)
  await expect(app.getByTestId(/^group_dep/)).toHaveCount(own.length)
  await expect(app.getByTestId('add_group')).toHaveCount(0)
  await openEditor(app, group.id)
  await expect(app.getByTestId('delete_group')).toHaveCount(0)
  await expect(find(app, 'group_n')).not.toBeEditable()
  await open(app, 'group_members', 'members')
  await expect(app.getByTestId('select_members')).toHaveCount(0)
  await find(app, `move_${group.answering[0]}`).click()
  await find(app, 'back').click()
  await open(app, 'group_timeout', 'timeout_target')
  await expect(find(app, 'timeout_target')).toContainText('Продажи')
  await open(app, 'timeout_target', 'targets')
  await find(app, 'back').click()
  await open(app, 'back', 'save_group')
  const left = group.answering.slice(1)
  await save(app)
  expect(group).toMatchObject({ name, answering: left, settings: { tmd: '@dep1' } })
})
