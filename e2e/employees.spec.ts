/*
 * Drives the employee and profile screens against a demo exchange whose records the test holds in
 * its own hands, so it can read them and also change them behind the app's back. A typical test
 * finds a record, copies it, edits one field through the form, saves, and compares the record with
 * the copy plus the expected change. Scripted replies, held answers and lost answers bring about
 * refusals and interruptions. Where reports are checked, an earlier readEvents call clears what
 * came before, so the next call gives only the steps under test.
 */
import type { Page } from '@playwright/test'
import { tokenOf } from '../demo-pbx/company/tokens'
import type { Exchange } from '../demo-pbx/exchange'
import type { SentEvent } from '../core/analytics/sentEvents'
import { holdAnswers } from './holdAnswers'
import { expect, signIn, test } from './journey'
import { giveUpWaiting, loseAnswer } from './loseAnswer'
import { readEvents } from './readEvents'
import { find, open } from './steps'
import { walk } from './tap'

// The assertions match English texts, and reading the clipboard from the page needs its own
// permission.
test.use({ locale: 'en-US', permissions: ['clipboard-read', 'clipboard-write'] })

/**
 * Gives the exchange's own record, not a copy: a later save shows in it, and assigning to it acts
 * as a change by somebody else. It searches the company's current list at each call, and a missing
 * login throws, so a test stops there instead of comparing undefined.
 */
const personOf = ({ company }: Exchange, login: string) => {
  const person = company.people.find(one => one.login === login)
  if (!person) throw new Error(`No ${login}`)
  return person
}

async function openCard(app: Page, login: string) {
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'accounts')
  await open(app, `account_${login}`, 'edit_account')
}

test('an employee is changed in one field, and nothing else of him, whatever others do meanwhile', async ({
  signedIn: app,
  exchange,
}) => {
  const head = personOf(exchange, 'head')
  // The save will alter head itself, so the comparison needs a deep copy made beforehand.
  const before = structuredClone(head)
  await openCard(app, 'head')
  await open(app, 'edit_account', 'save_employee')
  // Nothing has been changed yet, so there is nothing to save.
  await expect(find(app, 'save_employee')).toBeDisabled()
  await find(app, 'employee_name').fill('Martin  Keller-Braun')
  const mobile = { mobile: '79120000009', forwarding: { state: true, forward: true, delay: null } }
  // The form was filled in before this change. A save that sent all its fields would put the old
  // mobile and forwarding back, and the comparison below would fail.
  Object.assign(head, mobile) // somebody else is quicker
  await find(app, 'save_employee').click()

  // Text matching collapses whitespace, so one space finds the name here, while the record below
  // is compared exactly and has to keep both spaces.
  await expect(find(app, 'employee').getByText('Martin Keller-Braun')).toBeVisible()
  expect(head).toEqual({ ...before, ...mobile, name: 'Martin  Keller-Braun' })
  // After the save the focus is back on the button that opened the form, which matters to keyboard
  // users.
  await expect(find(app, 'edit_account')).toBeFocused()
  await find(app, 'back').click()
  await expect(find(app, 'account_head')).toContainText('Martin Keller-Braun')
})

test('calls that somebody else sends to the mobile alone need one, even if the user has just taken it away', async ({
  signedIn: app,
  exchange,
}) => {
  const head = personOf(exchange, 'head')
  head.forwarding = { state: false }
  const before = structuredClone(head)
  await openCard(app, 'head')
  await open(app, 'edit_account', 'save_employee')
  // Forwarding is off at this moment, so an empty mobile is still acceptable to the form.
  await find(app, 'employee_phone').fill('')
  const forwarding = { state: true, forward: true, delay: null }
  // Only now does the empty field become a problem: calls would go to a mobile that no longer
  // exists. The form learns of it when saving, not when it was opened.
  head.forwarding = forwarding
  await find(app, 'save_employee').click()
  await expect(app.getByText('Enter your number')).toBeVisible()
  await expect(find(app, 'forward_only_mobile')).toBeChecked()
  // The copy still has the old mobile, so this proves that the refused save has not removed it.
  expect(head).toEqual({ ...before, forwarding })
  await find(app, 'employee_phone').fill('79120000009')
  await find(app, 'save_employee').click()
  await expect(find(app, 'edit_account')).toBeVisible()
  expect(head).toEqual({ ...before, forwarding, mobile: '79120000009' })
})

/** Creates an employee whose answer never comes. Answers how many the company has then. */
async function loseNewEmployee(app: Page, exchange: Exchange) {
  const { people } = exchange.company
  // Counted before the save, with the new employee included: 10 people give 11. If a repeated save
  // created him twice, the list would hold 12 and the callers' comparison would fail.
  const count = people.length + 1
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'accounts')
  await open(app, 'add_account', 'save_employee')
  await find(app, 'employee_name').fill('Kim')
  await find(app, 'employee_pass').fill('entirely-new')
  // The exchange does carry out the command; only its answer is lost. The record of kim therefore
  // exists while the app cannot know it.
  await loseAnswer(exchange, 'adduser', find(app, 'save_employee'))
  return count
}

test('a new employee whose answer was lost is there once, with what was typed during the save', async ({
  signedIn: app,
  exchange,
}) => {
  const count = await loseNewEmployee(app, exchange)
  // Typed while the save is still pending, so the request already sent does not contain it. It has
  // to reach the record with a later save.
  await find(app, 'employee_post').fill('Courier')
  // Moves the page's clock, so the app gives up waiting without the test spending 25 real seconds.
  await app.clock.fastForward(25_000)
  await expect(app.getByText('No connection to server.')).toBeVisible()
  await find(app, 'popup_action2').click()
  // After the second try the app has recognised the employee as the one it made: the form stays
  // open with his account shown, and the position typed meanwhile still waits to be saved.
  await expect(find(app, 'employee_account')).toHaveText(`kim@${exchange.domain}`)
  await find(app, 'save_employee').click()
  await expect(app.getByText('Employee added, login and password copied')).toBeVisible()
  expect(await app.evaluate(() => navigator.clipboard.readText())).toBe(`kim@${exchange.domain}\nentirely-new`)
  // The second try must not have added him again.
  expect(exchange.company.people.length).toBe(count)
  expect(personOf(exchange, 'kim')).toMatchObject({ position: 'Courier', password: 'entirely-new' })
})

test('a new employee whose answer was lost gets what is corrected before the next save, but for his login', async ({
  signedIn: app,
  exchange,
}) => {
  const count = await loseNewEmployee(app, exchange)
  await giveUpWaiting(app)
  personOf(exchange, 'kim').email = 'kim@firm.example' // somebody else has found him already
  // In a new form the login follows the name, but this employee already exists as kim. The
  // clipboard check below shows that the new name leaves his login alone.
  await find(app, 'employee_name').fill('Kim Novak')
  // An extension that belongs to somebody else gets the correction refused. The save after that
  // must still treat kim as the employee being added, and not report his login as taken.
  await find(app, 'employee_ext').fill(personOf(exchange, 'user').extension)
  await find(app, 'save_employee').click()
  await expect(app.getByText('Internal number is busy')).toBeVisible()
  await find(app, 'employee_ext').fill('777')
  await find(app, 'save_employee').click()
  await expect(app.getByText('Employee added, login and password copied')).toBeVisible()
  expect(await app.evaluate(() => navigator.clipboard.readText())).toBe(`kim@${exchange.domain}\nentirely-new`)
  expect(exchange.company.people.length).toBe(count)
  // The email was set on the exchange and never typed here, so it survives only if the save leaves
  // untouched fields out.
  expect(personOf(exchange, 'kim')).toMatchObject({ name: 'Kim Novak', extension: '777', email: 'kim@firm.example' })
})

test('a new employee keeps the login that he was made with, whatever is typed meanwhile', async ({
  signedIn: app,
  exchange,
}) => {
  await walk(app, 'tab_settings', 'settings_accounts', 'add_account', 'save_employee')
  await find(app, 'employee_name').fill('Kim')
  await find(app, 'employee_pass').fill('entirely-new')
  // Has to be set up before the tap. Awaiting asked ensures that the request has left with the
  // name Kim; the name is then changed before release lets the answer through.
  const { asked, release } = holdAnswers(exchange, 'adduser')
  await find(app, 'save_employee').click()
  await asked
  await find(app, 'employee_name').fill('Kim Novak')
  release()
  // The employee is made, but the form stays open because the name has changed since. The second
  // save carries only that correction and must not derive a new login from it.
  await expect(find(app, 'employee_account')).toBeVisible()
  await find(app, 'save_employee').click()
  await expect(app.getByText('Employee added, login and password copied')).toBeVisible()
  expect(await app.evaluate(() => navigator.clipboard.readText())).toBe(`kim@${exchange.domain}\nentirely-new`)
  expect(personOf(exchange, 'kim').name).toBe('Kim Novak')
})

test('an employee who was refused is none that somebody else adds before the next try', async ({
  signedIn: app,
  exchange,
}) => {
  const user = personOf(exchange, 'user')
  // With times set to 1 this reply is used once; later questions get the exchange's own answer.
  exchange.control.add({ command: 'userinfo', times: 1, reply: { error: 'NOBODY' } }) // has this login
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'accounts')
  await open(app, 'add_account', 'save_employee')
  await find(app, 'employee_name').fill('Kim')
  await find(app, 'employee_pass').fill('entirely-new')
  // The busy extension makes the exchange refuse, so unlike after a lost answer, no kim exists
  // after this save.
  await find(app, 'employee_ext').fill(user.extension)
  await find(app, 'save_employee').click()
  await expect(app.getByText('Internal number is busy')).toBeVisible()
  const kim = { ...user, login: 'kim', name: 'Kim', extension: '778' }
  // This kim belongs to somebody else. If the app took him for the result of its own refused try,
  // it would go on to edit him. His extension 778 differs from the 777 typed next, so such an
  // overwrite would show in the final comparison.
  exchange.company.people.push(kim)
  await find(app, 'employee_ext').fill('777')
  await find(app, 'save_employee').click()
  await expect(app.getByText('An employee with the specified login already exists')).toBeVisible()
  expect(personOf(exchange, 'kim')).toEqual({ ...user, login: 'kim', name: 'Kim', extension: '778' })
})

test('a new employee: each refusal shows at its field, his way in is copied, he is in the list', async ({
  signedIn: app,
  exchange,
}) => {
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'accounts')
  await open(app, 'add_account', 'save_employee')
  await find(app, 'employee_name').fill('Жанна Ёлкина')
  // The login is derived from the name by transliteration in lower case: Ж gives zh, Ё gives jo,
  // and the space becomes an underscore.
  await expect(find(app, 'employee_login')).toHaveValue('zhanna_jolkina')
  await find(app, 'employee_login').fill('head')
  await find(app, 'employee_name').fill('Жанна Елкина')
  // Once a login has been typed by hand, changing the name no longer replaces it.
  await expect(find(app, 'employee_login')).toHaveValue('head')
  // The form proposes an extension itself. It is kept here because the field is about to be
  // overwritten and the proposal is needed for the save that succeeds.
  const free = await find(app, 'employee_ext').inputValue()
  await find(app, 'employee_ext').fill(personOf(exchange, 'user').extension)
  // The login head makes up 4 of these 6 characters, more than half, which is what the refusal
  // below complains about.
  await find(app, 'employee_pass').fill('head12')
  await find(app, 'employee_phone').fill(exchange.company.numbers[0]?.number ?? '')
  await find(app, 'save_employee').click()
  await expect(app.getByText('This number is already in use in your PBX')).toBeVisible()
  await find(app, 'employee_phone').fill('')
  // With the phone cleared, this one save brings three refusals together. The focus goes to the
  // login, and saving stays disabled until something is corrected.
  await find(app, 'save_employee').click()
  await expect(app.getByText('An employee with the specified login already exists')).toBeVisible()
  await expect(app.getByText('Internal number is busy')).toBeVisible()
  await expect(app.getByText('It consists more than half of the login or domain')).toBeVisible()
  await expect(find(app, 'employee_login')).toBeFocused()
  await expect(find(app, 'save_employee')).toBeDisabled()

  // A login of digits alone is stored with a leading u, so 123 becomes u123 in the clipboard and
  // the record below.
  await find(app, 'employee_login').fill('123')
  await find(app, 'employee_ext').fill(free)
  await find(app, 'create_password').click()
  // Waits for the generated password to arrive; reading the field at once could still give the old
  // one.
  await expect(find(app, 'employee_pass')).not.toHaveValue('head12')
  const password = await find(app, 'employee_pass').inputValue()
  await find(app, 'save_employee').click()
  await expect(app.getByText('Employee added, login and password copied')).toBeVisible()
  expect(await app.evaluate(() => navigator.clipboard.readText())).toBe(`u123@${exchange.domain}\n${password}`)
  expect(personOf(exchange, 'u123')).toMatchObject({ name: 'Жанна Елкина', extension: free, password, role: 'u' })
  await expect(app.getByText('Employee added, login and password copied')).toBeHidden()
  // Playwright clicks the centre of an element and fails if something else would receive the
  // click, so this also proves that the message has left no cover behind.
  await find(app, 'search').click() // nothing lies over its middle
  await find(app, 'search').fill('елкина')
  await find(app, 'search').press('Enter')
  await expect(find(app, 'account_u123')).toBeVisible()
})

test('an employee whom the company needs stays; another one is deleted after a question', async ({
  signedIn: app,
  exchange,
}) => {
  const { company } = exchange
  await openCard(app, 'user4')
  // Only the first question whether he can be deleted is answered with an error. The same steps
  // then run again and get the exchange's own answer.
  exchange.control.add({ command: 'candelete', times: 1, reply: { response: { error: 'vm' } } })
  await open(app, 'delete_account', 'popup_action2')
  await find(app, 'popup_action2').click()
  await expect(app.getByText("You can't delete")).toBeVisible()
  await app.getByRole('button', { name: 'OK' }).click()

  await open(app, 'delete_account', 'popup_action2')
  await find(app, 'popup_action2').click()
  await expect(app.getByText('Employee is deleted')).toBeVisible()
  // The record is checked as well as the screen, since a vanished row alone would not prove the
  // deletion.
  expect(company.people.some(({ login }) => login === 'user4')).toBe(false)
  await expect(app.getByText('Employee is deleted')).toBeHidden()
  await expect(app.getByTestId('account_user4')).toHaveCount(0)
})

test('an employee whom somebody else deletes is told to be gone: before his card, before a save and during it', async ({
  signedIn: app,
  exchange,
}) => {
  const { company } = exchange
  // Puts a new array in place of the old one, so a list taken from company.people beforehand would
  // still contain the removed person.
  const remove = (gone: string) => (company.people = company.people.filter(({ login }) => login !== gone))
  // Expects the notice, closes it, and checks that the user lands on a list without that person.
  async function readThatGone(login: string) {
    await expect(app.getByText('The employee has been deleted')).toBeVisible()
    await app.getByRole('button', { name: 'Close' }).last().click()
    await expect(find(app, 'accounts')).toBeVisible()
    await expect(app.getByTestId(`account_${login}`)).toHaveCount(0)
  }
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'account_user4')
  // The list is already on screen with his row, so the app finds out only when the row is tapped.
  remove('user4')
  await open(app, 'account_user4', 'popup_cancel')
  await readThatGone('user4')

  await open(app, 'account_user5', 'edit_account')
  await open(app, 'edit_account', 'save_employee')
  // Here the card and the form are open already, and the app finds out when it saves.
  remove('user5')
  await find(app, 'employee_post').fill('Nobody')
  await find(app, 'save_employee').click()
  await readThatGone('user5')

  await open(app, 'account_user6', 'edit_account')
  await open(app, 'edit_account', 'save_employee')
  await find(app, 'employee_post').fill('Nobody')
  const answer = exchange.answer.bind(exchange)
  // Removes him at the moment the save itself arrives, after whatever the app has asked before it.
  // The request's command stands under the empty key. The original method is bound, so it still
  // works on its exchange when the wrapper calls it.
  exchange.answer = (session, request) => {
    if (request[''] === 'setuserinfo') remove('user6')
    return answer(session, request)
  }
  await find(app, 'save_employee').click()
  // An exact match, so a longer notice that merely contains these words does not count.
  await expect(app.getByText('Employee has been deleted', { exact: true })).toBeVisible()
  await expect(app.getByText('actions with him are no longer available')).toHaveCount(0)
  await find(app, 'back').click()
  await expect(find(app, 'accounts')).toBeVisible()
  await expect(app.getByTestId('account_user6')).toHaveCount(0)
})

// A changed password may leave the session alone, end it, or end it before the answer gets out.
// The visible result has to be the same in all three cases.
for (const ends of ['nothing', 'session', 'session without answer'] as const) {
  test(`with a new own password the user stays signed in, also after a restart: the exchange ends ${ends}`, async ({
    app,
    exchange,
  }) => {
    await signIn(app, exchange, 'user')
    exchange.company.newPasswordEnds = ends
    await app.getByTestId('tab_settings').click()
    await open(app, 'settings_profileAccount', 'edit_profile')
    await open(app, 'edit_profile', 'save_profile')
    // The login user is 4 of these 6 characters, so the password is refused before the acceptable
    // one is tried.
    await find(app, 'employee_pass').fill('user12')
    await find(app, 'save_profile').click()
    await expect(app.getByText('more than half of the login')).toBeVisible()
    await find(app, 'employee_pass').fill('entirely-new')
    await find(app, 'save_profile').click()
    // Allows more time than usual, because the app may first have to recover from an ended session
    // or a missing answer.
    await expect(find(app, 'edit_profile')).toBeVisible({ timeout: 15_000 })
    expect(personOf(exchange, 'user').password).toBe('entirely-new')
    // The save is reported only where its answer arrived; without one, the password is changed but
    // no such event is expected.
    expect((await readEvents(app)).includes('save_profile')).toBe(ends !== 'session without answer')

    // A reload drops everything held in memory, so the user stays signed in only if what is stored
    // fits the new password.
    await app.reload()
    await app.getByTestId('tab_settings').click()
    await open(app, 'settings_profileAccount', 'edit_profile')
    await expect(find(app, 'profile')).toContainText('Ольга Соколова')
  })
}

test('a user changes himself: what only others may change stays, a new picture is seen, forwarding needs a mobile', async ({
  app,
  exchange,
}) => {
  const user = personOf(exchange, 'user')
  // Starts switched off, so that the tap below switches it on while the mobile is empty and
  // thereby brings up the demand for a number.
  user.forwarding = { state: false }
  await signIn(app, exchange, 'user')
  await app.getByTestId('tab_settings').click()
  await find(app, 'settings_profileAccount').waitFor()
  await readEvents(app)
  await open(app, 'settings_profileAccount', 'edit_profile')
  await open(app, 'edit_profile', 'save_profile')
  await find(app, 'employee_phone').fill('')
  await find(app, 'forwarding').click()
  await expect(app.getByText('Enter your number')).toBeVisible()
  await find(app, 'employee_phone').fill('+7 912 345-67-89')

  await find(app, 'edit_photo').click()
  const chooser = app.waitForEvent('filechooser')
  await app.getByText('Download from gallery').click()
  // A screenshot is an easy source of a genuine PNG. The record is expected to hold a JPEG, so the
  // picture has been converted on the way.
  const picture = await app.screenshot()
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: picture })
  await expect(app.getByText('Download from gallery')).toBeHidden()
  await find(app, 'save_profile').click()
  await expect(find(app, 'edit_profile')).toBeVisible()
  // The mobile is stored as digits alone: +7 912 345-67-89 becomes 79123456789. Role and position
  // are as they were.
  expect(user).toMatchObject({
    mobile: '79123456789',
    role: 'u',
    position: 'Менеджер',
    picture: { type: 'image/jpeg' },
  })
  await expect(find(app, 'profile').locator('img')).toHaveAttribute('src', /avatar\/user\/\?etag=/)
  // The mobile is reported twice because it was filled in both before and after the switch was
  // tapped.
  expect(await readEvents(app)).toEqual([
    'screen_ProfileAccount',
    'ProfileAccount open',
    'screen_ProfileEdit',
    'ProfileEdit open',
    'edit_profile_mobile',
    'switch_profile_forward on',
    'edit_profile_mobile',
    'click_edit_photo',
    'edit_photo gallery',
    'new_photo gallery',
    'save_profile',
    '[profile] save',
  ])
})

for (const [login, role] of [
  ['admin', 'Administrator'],
  ['head', 'Department head'],
  ['user', 'User'],
  ['limited', 'Limited user'],
] as const) {
  test(`${role}: the own profile is changed in one field, and nothing else of it`, async ({ app, exchange }) => {
    const person = personOf(exchange, login)
    const before = structuredClone(person)
    await signIn(app, exchange, login)
    await app.getByTestId('tab_settings').click()
    await open(app, 'settings_profileAccount', 'edit_profile')
    await expect(find(app, 'employee_manager')).toContainText(role)
    await open(app, 'edit_profile', 'save_profile')
    await expect(find(app, 'save_profile')).toBeDisabled()
    await find(app, 'employee_name').fill('Kim Novak')
    // Changed while the form is open, so the save must not write the old position back, whichever
    // role the user has.
    person.position = 'Promoted meanwhile'
    await find(app, 'save_profile').click()
    // An input has no text content, so this passes only once the form has given way to the card.
    await expect(find(app, 'employee_name')).toHaveText('Kim Novak')
    expect(person).toEqual({ ...before, name: 'Kim Novak', position: 'Promoted meanwhile' })
  })
}

test('whoever has refused the camera can still choose a file', async ({ signedIn: app }) => {
  // Both ways to learn of the refusal agree: the permission reads as denied, and asking for the
  // camera fails with the error that browsers use. The replacements last only until the page is
  // loaded anew.
  await app.evaluate(() => {
    navigator.permissions.query = async () => Object.assign(new EventTarget(), { state: 'denied' }) as PermissionStatus
    navigator.mediaDevices.getUserMedia = async () => {
      throw new DOMException('Refused', 'NotAllowedError')
    }
  })
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_profileAccount', 'edit_profile')
  await open(app, 'edit_profile', 'edit_photo')
  await find(app, 'edit_photo').click()
  await expect(app.getByText('Download from gallery')).toBeVisible()
  // Checked after the gallery choice is visible; before the menu opened, the count would be zero
  // anyway.
  await expect(app.getByText('Take a picture')).toHaveCount(0)
})

test('a department head changes mobile and forwarding, and nothing else', async ({ app, exchange }) => {
  await signIn(app, exchange, 'head')
  await openCard(app, 'user')
  await expect(app.getByTestId('delete_account')).toHaveCount(0)
  await open(app, 'edit_account', 'save_employee')
  // These fields are shown but locked; only the mobile and the forwarding remain open to a
  // department head.
  for (const field of ['name', 'pass', 'post', 'ext', 'email']) {
    await expect(find(app, `employee_${field}`)).toBeDisabled()
  }
  await expect(app.getByTestId('create_password')).toHaveCount(0)
  await find(app, 'employee_phone').fill('+7 912 000-00-01')
  await find(app, 'save_employee').click()
  await expect(find(app, 'edit_account')).toBeVisible()
  expect(personOf(exchange, 'user')).toMatchObject({ mobile: '79120000001', position: 'Менеджер', role: 'u' })
})

/**
 * With canBuy the wording depends on the partner, and for harvik it depends on the value of more.
 * Only changeVersion is reported under a different event.
 */
const limits = [
  { partner: 'pomira', more: 'canBuy', words: 'You have created the maximum number', event: 'cant_add_employee' },
  { partner: 'harvik', more: 'canBuy', words: '«Бизнес» has been exhausted', event: 'cant_add_employee' },
  { partner: 'harvik', more: 'manager', words: 'Contact your manager', event: 'cant_add_employee' },
  { partner: 'harvik', more: 'changeVersion', words: 'limit in your version «Бизнес»', event: 'limit_add_employee' },
] as const

for (const { partner, more, words, event } of limits) {
  // An option set with test.use holds for its whole group, so each case needs a group of its own
  // to have its own partner.
  test.describe(() => {
    test.use({ partner })
    test(`${partner} tells who may add nobody any more: ${more}`, async ({ signedIn: app, exchange }) => {
      // The plan allows exactly as many employees as there are now, so the next one is already too
      // many.
      Object.assign(exchange.company.plan, { employees: exchange.company.people.length, more })
      await app.getByTestId('tab_settings').click()
      await open(app, 'settings_accounts', 'account_head')
      await readEvents(app)
      await find(app, 'add_account').click()
      await expect(app.getByText(words)).toBeVisible()
      // A number to call is offered only where the user is sent to a manager.
      await expect(app.getByRole('button', { name: '+78000000100' })).toHaveCount(more === 'manager' ? 1 : 0)
      expect(await readEvents(app)).toEqual(['click_add_employee', '[account] add new', event])
    })
  })
}

test('what is done with employees is reported, once each time', async ({ signedIn: app }) => {
  await app.getByTestId('tab_settings').click()
  await find(app, 'settings_accounts').waitFor()
  // Throws away the events of signing in and of opening the settings.
  await readEvents(app)
  await open(app, 'settings_accounts', 'accounts')
  await find(app, 'search').fill('keller')
  await find(app, 'search').press('Enter')
  await open(app, 'account_head', 'edit_account')
  await find(app, 'avatar').click()
  expect(await readEvents(app)).toEqual([
    'screen_Accounts',
    'Accounts open',
    'search_all accounts keyboard',
    '[common] search Accounts',
    'screen_AccountCard',
    'AccountCard open',
    'click_employee photo',
  ])

  await open(app, 'edit_account', 'save_employee')
  // Clicking is enough to have a field reported, and it leaves the values alone. Some reported
  // names differ from the field names: post appears as edit_position and email as edit_mail.
  for (const field of ['name', 'pass', 'post', 'ext', 'email', 'phone']) await find(app, `employee_${field}`).click()
  await find(app, 'create_password').click()
  // A generated password has exactly ten letters, digits or underscores.
  await expect(find(app, 'employee_pass')).toHaveValue(/^\w{10}$/)
  await find(app, 'role_u').click()
  await find(app, 'forwarding').click()
  expect(await readEvents(app)).toEqual([
    'screen_Settings AccountEdit',
    'AccountEdit open',
    'edit_name',
    'edit_pass',
    'edit_position',
    'edit_ext',
    'edit_mail',
    'edit_phone',
    'auto_pass',
    '[account] auto pass',
    'edit_role user',
    'switch_forward off',
  ])

  await find(app, 'save_employee').click()
  await expect(find(app, 'delete_account')).toBeVisible()
  await open(app, 'delete_account', 'popup_cancel')
  await find(app, 'popup_cancel').click()
  await find(app, 'back').click()
  await expect(find(app, 'accounts')).toBeVisible()
  // Going back reports the list as opened again, but without a second screen event for it.
  expect(await readEvents(app)).toEqual([
    'save_employee',
    '[account] save',
    'click_delete_employee',
    'cancel_delete_employee',
    'back AccountCard',
    'Accounts open',
  ])
})

test('passwords and tokens are in no report, log or plain storage; nobody is named in a crash report', async ({
  signedIn: app,
  exchange,
}) => {
  const { people } = exchange.company
  const logged: string[] = []
  // Registered before the steps below, because only messages that come after this are collected.
  app.on('console', message => logged.push(message.text()))
  // Taken before the password changes. The token is worked out again at the end, and both are
  // searched for.
  const oldToken = tokenOf(personOf(exchange, 'admin'))
  await openCard(app, 'admin')
  await open(app, 'edit_account', 'save_employee')
  await find(app, 'employee_pass').fill('entirely-new')
  // The refusal carries a whole employee record, so a crash report that quoted the reply would
  // give away personal data. The reply for the list below does the same with all employees.
  exchange.control.add({ command: 'setuserinfo', times: 1, reply: { error: { error: 'BUSY', user: people[0] } } })
  await find(app, 'save_employee').click()
  await find(app, 'popup_action2').click()
  await expect(find(app, 'edit_account')).toBeVisible({ timeout: 15_000 })
  exchange.control.add({ command: 'users', times: 1, reply: { error: 'BUSY', users: people } })
  await find(app, 'back').click()
  await expect(app.getByText('Something went wrong.')).toBeVisible()

  const events = await app.evaluate<SentEvent[]>('sentEvents')
  const stored = await app.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]))
  // Everything that left the app or stayed in the browser is joined into one text, including the
  // metrics that the exchange received, so that one search covers it all.
  const told = [JSON.stringify(events), stored, ...logged, JSON.stringify(exchange.control.metrics)].join()
  const secrets = [
    'entirely-new',
    oldToken,
    tokenOf(personOf(exchange, 'admin')),
    ...people.map(one => one.sipPassword),
  ]
  // Empty values are skipped, since every text contains the empty string. Comparing with an empty
  // list makes a failure show which values were found.
  expect(secrets.filter(secret => secret && told.includes(secret))).toEqual([])

  const crashes = events.filter(({ to }) => to === 'crash').map(({ name }) => name)
  // Ensures that there are crash reports to search; with none, the check for names would pass
  // without proving anything.
  expect(crashes.length).toBeGreaterThan(1)
  const known = people.flatMap(({ name, mobile, email }) => [name, mobile, email])
  expect(known.filter(word => word && crashes.join().includes(word))).toEqual([])
})
