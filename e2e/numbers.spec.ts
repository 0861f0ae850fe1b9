/*
 * Walks through the settings of a company's phone numbers: the list, a number's card, and the
 * editor with its routes, hours and menus. A test takes a copy of what the exchange holds with
 * `read`, changes something on the screen, saves, and compares. The expected value is mostly
 * `before` with the changed fields laid over it, so a field that changes unasked fails as well.
 * Refusals and silence are ordered through `exchange.control`. `save` expects success, so a test
 * that awaits an alert presses the button itself.
 */
import type { Page } from '@playwright/test'
import { forget } from '../demo-pbx/company/references'
import type { Exchange } from '../demo-pbx/exchange'
import { holdAnswers } from './holdAnswers'
import { expect, test } from './journey'
import { expectReports, readEvents } from './readEvents'
import { choose, find, open } from './steps'
import { tap } from './tap'

// The texts of the app are looked up in English, while the names of the demo company stay Russian,
// such as `Офис`.
test.use({ locale: 'en-US' })
test.describe.configure({ timeout: 120_000 }) // many rows to press, and each rests for a second afterwards

const OFFICE = '74990000100' // around the clock to a department
const BY_SCHEDULE = '74990000103' // with two routes of the company's own
const WITH_MENUS = '74990000106' // within and outside working hours
/**
 * Begins without a route, under the name Delivery.
 */
const NEVER_ROUTED = '74990000104'

/**
 * Hands out the exchange's own object, not a copy: whoever changes it changes the company. To
 * compare, take `read`.
 */
function findNumber({ company }: Exchange, tn: string) {
  const number = company.numbers.find(one => one.number === tn)
  if (!number) throw new Error(`There is no number ${tn}`)
  return number
}

/** What the exchange holds of a number. */
function read(exchange: Exchange, tn: string) {
  // The fields of the routing are laid over the name. A route to a menu has a `name` too, which
  // then stands in place of the number's: `ivr_74990000100` and not `Офис`.
  const { name, routing } = findNumber(exchange, tn)
  // Without a copy, `before` would change along with the exchange and every comparison would hold.
  return structuredClone({ name, ...routing })
}

async function openNumbers(app: Page) {
  await open(app, 'tab_settings', 'settings_phones')
  await open(app, 'settings_phones', 'phones')
}

/**
 * Goes by the search because the list draws just a part of its rows, and the one wanted may be far
 * down. It is sent with Enter.
 */
async function openCard(app: Page, tn: string) {
  await openNumbers(app)
  await find(app, 'search').fill(tn)
  await find(app, 'search').press('Enter')
  await open(app, `phone_${tn}`, 'phone_card')
}

/**
 * Starts from an open card, so it also serves for a second visit after `save`.
 */
const edit = (app: Page) => open(app, 'phone_edit', 'phone_name')

async function openEditor(app: Page, tn: string) {
  await openCard(app, tn)
  await edit(app)
}

/** Leads one route of a number elsewhere, and comes back to the number's editor. */
async function lead(app: Page, route: string, kind: string, complete?: () => Promise<void>) {
  // The steps in `complete` run on the page of the route, after the kind is chosen. They have to
  // end there, as `back` must lead to the editor, known by its save button.
  await open(app, route, 'route_kind')
  await choose(app, 'route_kind', kind)
  await complete?.()
  await open(app, 'back', 'save')
}

async function save(app: Page) {
  // The edit button belongs to the card, so seeing it means that the editor has closed and the
  // exchange can be read.
  await find(app, 'save').click()
  await expect(find(app, 'phone_edit')).toBeVisible()
}

/** Turns a wheel of the time picker by one step. */
async function setTime(app: Page, row: string, days: string, wheel: 'hours' | 'minutes') {
  // One ArrowDown adds one: an hour on one wheel, a minute on the other. `days` is the label of
  // the button that says which days are meant.
  await find(app, row).click()
  await app.getByRole('button', { name: days }).click()
  await find(app, wheel).press('ArrowDown')
  await find(app, 'popup_action2').click()
  // The next step would otherwise press on a picker that is still closing.
  await expect(dialog(app)).toHaveCount(0)
}

const dialog = (app: Page) => app.getByRole('dialog')

test('a search finds numbers by digits and by name', async ({ signedIn: app }) => {
  await openNumbers(app)
  // Counts rows by the number in their name, so other buttons in the list don't matter.
  const rows = find(app, 'phones').getByRole('button', { name: /\+7 \(499/ })
  // Brackets and dashes in the search don't hinder it, part of a number is enough, and `delivery`
  // finds Delivery whatever the case.
  for (const [search, count] of [
    ['(499) 000-01-1', 4],
    ['delivery', 1],
    ['nothing', 0],
  ] as const) {
    await find(app, 'search').fill(search)
    await find(app, 'search').press('Enter')
    await expect(rows).toHaveCount(count)
  }
  await expectReports(app, 'screen_Phones', 'Phones open', '[common] search Phones')
})

test('on a slow line the tapped row and button show it, and the last tap counts', async ({
  signedIn: app,
  exchange,
}) => {
  const busy = app.locator('[aria-busy=true]')
  // Presses until this very element says that it is busy; `and` wants both conditions on the same
  // one.
  const press = (testID: string) => tap(find(app, testID), busy.and(app.getByTestId(testID)))
  await openNumbers(app)
  // Keeps back the answers about a number until `release`, so that the state in between can be
  // looked at.
  const card = holdAnswers(exchange, 'telnuminfo')
  await press(`phone_${WITH_MENUS}`)
  await press(`phone_${OFFICE}`)
  // The second tap takes the mark away from the first row, and the card that opens later is that
  // of the second.
  await expect(busy).toHaveCount(1)
  // Moves the focus off the tapped row, so that scrolling can take it out of the list.
  await find(app, 'search').focus() // the list keeps the row that has the focus
  await app.mouse.wheel(0, 5000)
  await expect(find(app, `phone_${OFFICE}`)).toHaveCount(0)
  await expect(busy).toHaveCount(0) // the row is another number's now
  card.release()
  await expect(find(app, 'phone_card')).toContainText('000-01-00')

  // A new hold, since the first was released: switching off asks about the number again before the
  // question appears.
  const question = holdAnswers(exchange, 'telnuminfo')
  await press('phone_off')
  question.release()
  await expect(dialog(app)).toBeVisible()
  await expect(busy).toHaveCount(0)
  await app.keyboard.press('Escape')
  // Closing the question gives the focus back to the button that raised it.
  await expect(find(app, 'phone_off')).toBeFocused()
})

test('a number that was never routed is switched on, off and on again', async ({ signedIn: app, exchange }) => {
  await openCard(app, NEVER_ROUTED)
  await open(app, 'phone_on', 'save')
  // Pressed directly, as the save has to be refused: the new route has no department yet.
  await find(app, 'save').click()
  await expect(dialog(app)).toContainText('select a department')
  await find(app, 'popup_cancel').click()

  await open(app, 'path_work', 'route_target')
  await open(app, 'route_target', 'department_dep2')
  await find(app, 'department_dep2').click()
  await open(app, 'back', 'save')
  await save(app)
  const routed = read(exchange, NEVER_ROUTED)
  // Seconds since midnight: 9:00 is 32400 and 18:00 is 64800. A new schedule gives these hours to
  // all seven days.
  const day = [9 * 3600, 18 * 3600]
  expect(routed).toEqual({
    name: 'Delivery',
    type: 'scheduler',
    work: { type: 'group', target: 'dep2', targetName: 'Support', custom: false, greeting: 'greeting_std' },
    other: { type: 'hangup', custom: false, greeting: 'greeting_offtime' },
    schedule: { Mon: day, Tue: day, Wed: day, Thu: day, Fri: day, Sat: day, Sun: day },
  })

  await open(app, 'phone_off', 'popup_cancel')
  await find(app, 'popup_cancel').click()
  await expect(dialog(app)).toHaveCount(0)
  // Opening the question and declining it has to leave the number as it was.
  expect(read(exchange, NEVER_ROUTED)).toEqual(routed)
  await open(app, 'phone_off', 'popup_action2')
  await find(app, 'popup_action2').click()
  await expect(find(app, 'notice')).toContainText('turned off')
  await expect(find(app, `phone_${NEVER_ROUTED}`)).toContainText('disabled')
  // Switching off adds a flag and leaves the route alone, so the number can later return to the
  // same one.
  expect(read(exchange, NEVER_ROUTED)).toEqual({ ...routed, disabled: true })
  const off = ['click_off_number', '[phone] switch off', 'cancel_off_number', 'confirm_off_number']
  await expectReports(app, 'click_on_number', '[phone] switch on', '[phone] save', 'save_on_number', ...off)

  await open(app, `phone_${NEVER_ROUTED}`, 'phone_on')
  // Switching on opens the editor first. Cancelled there, the number stays off, which is why
  // `phone_on` can be pressed again.
  await open(app, 'phone_on', 'cancel')
  await find(app, 'cancel').click()
  await expect(find(app, 'cancel')).toHaveCount(0)
  await open(app, 'phone_on', 'save')
  await save(app)
  // Equal to the state before the switching off, so `disabled` has gone as well.
  expect(read(exchange, NEVER_ROUTED)).toEqual(routed)
  await expectReports(app, 'cancel_on_number')
})

test('around the clock an employee, a voice menu or the fax answers', async ({ signedIn: app, exchange }) => {
  // Takes out the fields that change with the kind of answer; what remains in `before` has to
  // outlive all three saves.
  const { greeting, custom, target, targetName, ...before } = read(exchange, OFFICE)
  const answer = { greeting, custom }

  await openEditor(app, OFFICE)
  await choose(app, 'route_kind', 'account')
  await find(app, 'account_user').click()
  await save(app)
  // An employee keeps the greeting that the department had.
  expect(read(exchange, OFFICE)).toEqual({
    ...before,
    ...answer,
    type: 'account',
    target: 'user',
    targetName: 'Ольга Соколова',
  })

  await edit(app)
  await choose(app, 'route_kind', 'ivr')
  await save(app)
  // A menu is kept in the company under a name made from the number, and the route refers to it by
  // that name.
  const name = `ivr_${OFFICE}`
  const menu = { type: 'ivr', target: 'ivr', targetName: `Voice menu of number ${OFFICE}`, name }
  // A menu brings its own greeting, unlike the employee before it.
  expect(read(exchange, OFFICE)).toEqual({ ...before, ...menu, greeting: 'greeting_ivr', custom: false })
  // The menu didn't have to be filled in: it is created with two entries.
  expect(exchange.company.menus[name]?.Items).toHaveLength(2)

  await edit(app)
  await choose(app, 'route_kind', 'fax')
  await save(app)
  // Looser than the comparisons above: a fax route may carry more fields than are named here. The
  // greeting from before the menu is back.
  expect(read(exchange, OFFICE)).toMatchObject({ ...before, ...answer, type: 'fax' })
  const kinds = ['24h_route employee', '24h_route menu', '[phone] ivr choose', '24h_route fax']
  await expectReports(app, ...kinds, 'screen_Phone_SelectAccountPage', 'save_number')
})

test('outside working hours a machine, a message, a number or somebody on duty answers', async ({
  signedIn: app,
  exchange,
}) => {
  const before = read(exchange, BY_SCHEDULE)
  // Two routes of the company's own. The test changes the first through `path_r17` and expects the
  // second to stay untouched.
  const [holidays, weekend] = before.customRoutes ?? []
  await openEditor(app, BY_SCHEDULE)
  await lead(app, 'path_other', 'auto')
  await lead(app, 'path_r17', 'external', async () => {
    // Too few digits. Leaving the page is stopped by an alert, so `back` leads to its button here,
    // and the focus returns to the field.
    await find(app, 'route_number').fill('+7 (900) 555-01')
    await open(app, 'back', 'popup_cancel')
    await find(app, 'popup_cancel').click()
    await expect(find(app, 'route_number')).toBeFocused()
    // Ends with a whole number, so that `lead` can go back. The exchange gets its digits alone,
    // 88005550177.
    await find(app, 'route_number').fill('8 (800) 555-01-77')
  })
  await save(app)
  const machine = { type: 'ivr', target: 'ivr_rest', name: `ivr_rest_${BY_SCHEDULE}`, greeting: 'greeting_voicemail' }
  const other = {
    ...machine,
    targetName: `Voice menu of number ${BY_SCHEDULE} (after hours)`,
    custom: false,
    priority: 2,
  }
  const onDuty = { type: 'external', target: '88005550177', greeting: 'greeting_duty', custom: false }
  // The route keeps what it had, such as its days, and takes the new answer over it. The result
  // serves again as the start for the second save.
  const customRoutes = [{ ...holidays, ...onDuty, routerIsCustom: true }, weekend]
  expect(read(exchange, BY_SCHEDULE)).toEqual({ ...before, other, customRoutes })

  await edit(app)
  await lead(app, 'path_other', 'hangup')
  // Not done with `lead`, because the kind of the route stays and only who is on duty changes.
  await open(app, 'path_r17', 'route_duty')
  await choose(app, 'route_duty', 'account')
  await find(app, 'account_user').click()
  await open(app, 'back', 'save')
  await save(app)
  const { company } = exchange
  // `other` has lost the name and the target of the machine: `toEqual` would not pass over them.
  expect(read(exchange, BY_SCHEDULE)).toEqual({
    ...before,
    other: { type: 'hangup', greeting: 'greeting_offtime', custom: false, priority: 2 },
    customRoutes: [
      { ...customRoutes[0], type: 'account', target: 'user', targetName: company.people[2]?.name },
      weekend,
    ],
  })
  const kinds = ['answer', 'onduty', 'message'].map(kind => `non_working_route ${kind}`)
  await expectReports(app, 'screen_PathEdit non-working', ...kinds, 'back PathEdit')
})

test('hours change for one day or for all, and follow another time zone', async ({ signedIn: app, exchange }) => {
  const before = read(exchange, BY_SCHEDULE)
  await openEditor(app, BY_SCHEDULE)
  await open(app, 'work_time', 'day_Sat')
  // Makes Saturday a working day first, so that "all working days" in the next step includes it.
  // Sunday stays a holiday.
  await find(app, 'day_Sat').click()
  await setTime(app, 'day_Mon_start', 'Apply to all working days', 'hours')
  await expect(find(app, 'day_Sat_start')).toContainText('10:00')
  // Friday has an end of its own, 17:00, which the change for all days has left alone; one step
  // makes it 17:01.
  await setTime(app, 'day_Fri_end', 'Apply for this day', 'minutes')

  await open(app, 'time_zone', 'time_zones')
  // The search in the zones goes by the offset as well as by name.
  await find(app, 'search').fill('utc+03:00')
  await find(app, 'search').press('Enter')
  await find(app, 'zone_company').click()
  await open(app, 'back', 'day_Mon')
  await expect(find(app, 'time_zone')).toContainText('Moscow')
  await open(app, 'back', 'save')
  await save(app)
  // Each day starts at 10:00, which is 36000. The end is cut out of the text: `17:01` gives 17 *
  // 3600 + 1 * 60 = 61260.
  const hours = (end: string) => [10 * 3600, Number(end.slice(0, 2)) * 3600 + Number(end.slice(3)) * 60]
  const day = hours('18:00')
  const schedule = { Mon: day, Tue: day, Wed: day, Thu: day, Fri: hours('17:01'), Sat: day, Sun: 'holiday' }
  // With the zone of the company the schedule names no zone, unlike after a choice of another one
  // in the next test.
  expect(read(exchange, BY_SCHEDULE)).toEqual({ ...before, schedule })
  await expectReports(app, ...['open', 'choose', 'back'].map(what => `[phone] time zone ${what}`))
})

test('name, hours, a route and a menu change in one visit and are saved together', async ({
  signedIn: app,
  exchange,
}) => {
  // `menus` is the exchange's own object and shows what was saved at the end; the copy below keeps
  // the state before.
  const { menus } = exchange.company
  const before = read(exchange, WITH_MENUS)
  const oldMenus = structuredClone(menus)
  await openEditor(app, WITH_MENUS)
  await find(app, 'phone_name').fill('Call centre')
  await open(app, 'work_time', 'day_Tue')
  await find(app, 'day_Tue').click()
  await open(app, 'time_zone', 'zone_Asia/Almaty')
  await find(app, 'zone_Asia/Almaty').click()
  await open(app, 'back', 'day_Mon')
  await open(app, 'back', 'path_work')

  await open(app, 'path_work', 'ivr_key_2')
  await open(app, 'ivr_key_2', 'ivr_type')
  await choose(app, 'ivr_type', 'company_vm')
  await open(app, 'back', 'route_kind')
  await open(app, 'back', 'path_other')
  await lead(app, 'path_other', 'hangup')
  // Fails the save at the menu, once. The menu has to go first: had the number been saved before
  // it, the comparison after the alert would fail.
  exchange.control.add({ command: 'setivr', reply: { error: 'BUSY' }, times: 1 })
  await find(app, 'save').click()
  await expect(dialog(app)).toContainText('Something went wrong')
  expect(read(exchange, WITH_MENUS)).toEqual(before) // it would lead to a menu that isn't as the user wants it
  // Repeats the save from the alert, with everything that was changed during the visit.
  await find(app, 'popup_action2').click()
  await expect(find(app, 'phone_edit')).toBeVisible()

  expect(read(exchange, WITH_MENUS)).toEqual({
    ...before,
    name: 'Call centre',
    schedule: { ...before.schedule, Tue: 'holiday', TimeZone: 'Asia/Almaty', isTimeZoneHasBeenChanged: true },
    other: { type: 'hangup', greeting: 'greeting_offtime', custom: false },
  })
  const id = `ivr_${WITH_MENUS}`
  const key = { Button: '2', Action: 'company_vm', Data: 'pbx_voicemail' }
  // Replaces the entry of key 2 and hands on the others unchanged, in their order.
  const Items = oldMenus[id]?.Items?.map(item => (item.Button === '2' ? key : item))
  // Compares all menus, so a change that slips into another one is found too.
  expect(menus).toEqual({ ...oldMenus, [id]: { ...oldMenus[id], Items } })
})

test('a menu that was tried and given up again keeps nobody in the editor', async ({ signedIn: app, exchange }) => {
  const before = structuredClone(exchange.company.menus)
  await openEditor(app, BY_SCHEDULE)
  // Changes a key of a new menu, then turns to a department within the same visit, before anything
  // is saved.
  await lead(app, 'path_work', 'ivr', async () => {
    await open(app, 'ivr_key_2', 'ivr_type')
    await choose(app, 'ivr_type', 'company_vm')
    await open(app, 'back', 'route_kind')
    await choose(app, 'route_kind', 'group')
    await find(app, 'department_dep2').click()
  })
  await save(app)
  expect(read(exchange, BY_SCHEDULE).work).toMatchObject({ type: 'group', target: 'dep2' })
  // The menu that was given up must not reach the exchange, neither as a new one nor as a change
  // to another.
  expect(exchange.company.menus).toEqual(before)
})

test('what the user looks at and tries is reported', async ({ signedIn: app }) => {
  await openCard(app, BY_SCHEDULE)
  // Read for its effect: it empties the list, so that the comparison below begins after the card
  // has opened.
  await readEvents(app)
  // One after the other, since the order of the reports is compared.
  for (const row of ['phone_mode', 'work_greeting', 'other_target']) await find(app, row).click()
  await edit(app)
  await lead(app, 'path_work', 'ivr')
  await choose(app, 'phone_mode_choice', 'group')
  await choose(app, 'route_kind', 'ivr')
  await open(app, 'route_greeting', 'player-play')
  await find(app, 'back').click()
  await open(app, 'cancel', 'phone_card')
  // The exact order. A menu chosen twice, for the working hours and around the clock, is reported
  // both times.
  expect(await readEvents(app)).toEqual([
    ...['schedule', 'greeting_d', 'target_n'].map(place => `click_number_schedule ${place}`),
    'screen_PhoneEdit',
    'PhoneEdit open',
    'screen_PathEdit working',
    'working_route menu',
    '[phone] ivr choose',
    'back PathEdit',
    'change_mode 24h',
    '24h_route menu',
    '[phone] ivr choose',
    '[phone] ivr greetings',
    'screen_Phone_GreetingEdit 24_menu',
    'back GreetingEdit',
    '[phone] ivr greetings back',
    'back PhoneEdit',
  ])
})

test('what was not saved is dropped without a question; a failed save is tried again', async ({
  signedIn: app,
  exchange,
}) => {
  const before = read(exchange, OFFICE)
  await openEditor(app, OFFICE)
  await find(app, 'phone_name').fill('Nobody')
  await find(app, 'cancel').click()
  await expect(find(app, 'phone_name')).toHaveCount(0)
  await edit(app)
  // The editor opens with what the exchange holds, not with the name that was typed and dropped.
  await expect(find(app, 'phone_name')).toHaveValue('Офис')

  await find(app, 'phone_name').fill('Sales')
  exchange.control.add({ command: 'objectexists', reply: { error: 'BUSY' }, times: 1 })
  await find(app, 'save').click()
  await expect(dialog(app)).toContainText('Something went wrong')
  // Has to be in place before the retry. The second attempt passes the check that stopped the
  // first and fails one command later.
  exchange.control.add({ command: 'settelnuminfo', reply: { response: false }, times: 1 })
  await find(app, 'popup_action2').click()
  // Waits until the first alert has gone; its text is the same, so it could be taken for the
  // second one.
  await expect(dialog(app)).toHaveCount(0)
  await expect(dialog(app)).toContainText('Something went wrong')
  await find(app, 'popup_cancel').click()
  // Two failed attempts have left no trace on the exchange, while the editor still holds the name.
  expect(read(exchange, OFFICE)).toEqual(before)

  // Removes the department that the number leads to while the editor is open, so the save has to
  // notice that its target has gone.
  forget(exchange.company, before.target ?? '')
  await expect(dialog(app)).toHaveCount(0)
  await find(app, 'save').click()
  await expect(dialog(app)).toContainText('select a department')
  await find(app, 'popup_cancel').click()
  await open(app, 'route_target', 'department_dep2')
  await find(app, 'department_dep2').click()
  await save(app)
  expect(read(exchange, OFFICE)).toEqual({ ...before, name: 'Sales', target: 'dep2', targetName: 'Support' })
})

test('a save that nobody answers is tried again, and keeps what somebody else has changed', async ({
  signedIn: app,
  exchange,
}) => {
  await openEditor(app, OFFICE)
  const changed = { type: 'account', target: 'user', targetName: 'Ольга Соколова' }
  // Somebody else's change, made after the editor was opened, so the editor still holds the old
  // route.
  Object.assign(findNumber(exchange, OFFICE).routing, changed)
  await app.clock.install()
  await find(app, 'phone_name').fill('Sales')
  exchange.control.add({ command: 'settelnuminfo', silent: true, times: 1 })
  await find(app, 'save').click()
  // The clock may go on only once the command has arrived; before that the app might not be
  // waiting for its answer yet.
  await expect.poll(() => exchange.control.received.at(-1)?.['']).toBe('settelnuminfo')
  await app.clock.fastForward(25_000)
  await expect(dialog(app)).toContainText('No connection to server')
  await find(app, 'popup_action2').click()
  await expect(find(app, 'phone_card')).toContainText('Sales')
  // The name is the user's and the route somebody else's: saving must write what was changed here
  // and not the whole of what was loaded.
  expect(read(exchange, OFFICE)).toMatchObject({ name: 'Sales', ...changed })
})

test.describe('a plan without menus', () => {
  test.use({ partner: 'harvik' })

  test('says so in place of choosing one', async ({ signedIn: app, exchange }) => {
    // The app has signed in by now, so it has to learn of the plan afterwards. It is set before
    // the editor opens.
    exchange.company.plan.menus = false
    await openEditor(app, OFFICE)
    await choose(app, 'route_kind', 'ivr')
    await expect(dialog(app)).toContainText('voice menu')
    await find(app, 'popup_cancel').click()
    // The choice falls back to the department, and as nothing has changed by that, there is
    // nothing to save.
    await expect(find(app, 'route_target')).toBeVisible()
    await expect(find(app, 'save')).toBeDisabled()
    await expectReports(app, 'cant_24h_route menu')
  })
})

test.describe("the partner's own numbers", () => {
  test.use({ partner: 'duskvane' })

  test('are not switched off', async ({ signedIn: app }) => {
    await openCard(app, OFFICE)
    // Waits for the card to be drawn; on an empty page the count of 0 below would prove nothing.
    await expect(find(app, 'phone_edit')).toBeVisible()
    await expect(find(app, 'phone_off')).toHaveCount(0)
  })
})
