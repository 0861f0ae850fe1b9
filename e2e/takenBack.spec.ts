/*
 * Checks that a change can be taken back when the exchange has saved it but its answer was lost.
 * The form can't know that it was saved, so going back to the old values must still be sent, not
 * taken for no change at all. Each entry of editors tells how to reach a form, change it, undo
 * that and read what the exchange holds, and the loop at the end makes a test of each.
 */
import type { Page } from '@playwright/test'
import type { Exchange } from '../demo-pbx/exchange'
import { expect, test } from './journey'
import { giveUpWaiting, loseAnswer } from './loseAnswer'
import { find } from './steps'
import { walk } from './tap'

test.use({ locale: 'en-US' })

interface Editor {
  /** The command that saves. */
  command: string
  /** What to press, as far as the button that saves. */
  way: string[]
  /** Changes something, and answers how it is taken back. */
  change: (app: Page) => Promise<() => Promise<void>>
  /** What the exchange holds of it. */
  read: (exchange: Exchange) => unknown
}

/**
 * Reads the old text before it fills in the new one, so the function it gives back can restore it
 * whatever it was.
 */
const type = (field: string, text: string) => async (app: Page) => {
  const before = await find(app, field).inputValue()
  await find(app, field).fill(text)
  return () => find(app, field).fill(before)
}
/**
 * For a switch, where a second press undoes the first.
 */
const press = (row: string) => async (app: Page) => {
  await find(app, row).click()
  return () => find(app, row).click()
}

/** Leads the calls of a number to a department. */
const lead = async (app: Page, id: string) => {
  // walk only waits for its last id and doesn't press it, so the press follows on its own.
  await walk(app, 'route_target', `department_${id}`)
  await find(app, `department_${id}`).click()
}

const editors: Record<string, Editor> = {
  'a number': {
    command: 'settelnuminfo',
    way: ['tab_settings', 'settings_phones', 'phone_74990000100', 'phone_edit', 'save'],
    // The way back is fixed to dep1, so the number has to lead there at the start, or the last
    // comparison fails.
    async change(app) {
      await lead(app, 'dep2')
      return () => lead(app, 'dep1')
    },
    read: ({ company }) => company.numbers.find(({ number }) => number === '74990000100'),
  },
  'a key of a voice menu': {
    command: 'setivr',
    way: ['tab_settings', 'settings_phones', 'phone_74990000101', 'phone_edit', 'save'],
    async change(app) {
      // Gives key 4 of the menu an entry, then returns to the form that saves. Undoing it means
      // deleting that key, which has to be confirmed in a popup.
      await walk(app, 'ivr_add', 'ivr_key_4', 'ivr_type', 'choice_company_vm')
      await find(app, 'choice_company_vm').click()
      await walk(app, 'back', 'save')
      return async () => {
        await walk(app, 'ivr_key_4', 'ivr_delete', 'popup_action2')
        await find(app, 'popup_action2').click()
      }
    },
    read: ({ company }) => company.menus,
  },
  'an employee': {
    command: 'setuserinfo',
    way: ['tab_settings', 'settings_accounts', 'account_head', 'edit_account', 'save_employee'],
    change: type('employee_ext', '555'),
    read: ({ company }) => company.people.find(({ login }) => login === 'head'),
  },
  'the own profile': {
    command: 'setuserinfo',
    way: ['tab_settings', 'settings_profileAccount', 'edit_profile', 'save_profile'],
    change: type('employee_email', 'other@firm.example'),
    read: ({ company }) => company.people.find(({ login }) => login === 'admin'),
  },
  'a department': {
    command: 'setgroupinfo',
    way: ['tab_settings', 'settings_groups', 'group_dep1', 'edit_group', 'save_group'],
    change: type('group_ext', '955'),
    read: ({ company }) => company.departments.find(({ id }) => id === 'dep1')?.extension,
  },
  'the black list': {
    command: 'setblacklist',
    way: ['tab_settings', 'settings_additional', 'addSettBL', 'save_black_list'],
    change: press('block_anonyms'),
    read: ({ company }) => company.blackList.settings,
  },
  'a list of numbers': {
    command: 'editnamedfilter',
    way: ['tab_history', 'history_filters', 'choose_numbers', 'lists', 'edit_list', 'list_name', 'save_list'],
    change: type('list_name', 'Shops'),
    read: ({ company }) => [...company.namedFilters],
  },
  'missed calls': {
    command: 'setpushsettings',
    way: ['tab_settings', 'settings_pushNotifications', 'missed_calls', 'save_missed_calls'],
    change: press('group_dep1'),
    read: ({ company }) => company.pushSubscriptions.get('admin'),
  },
}

for (const [name, { command, way, change, read }] of Object.entries(editors)) {
  test(`a change whose answer was lost can be taken back: ${name}`, async ({ signedIn: app, exchange }) => {
    // A known start for missed calls: with no groups chosen, the first press on group_dep1 adds it
    // and the second removes it.
    exchange.company.pushSubscriptions.set('admin', { groups: [], telnums: [] })
    // A copy, because read can hand out the objects that the exchange itself holds. If saving
    // changed them in place, before would change too.
    const before = structuredClone(read(exchange))
    await walk(app, ...way)
    const takeBack = await change(app)
    const save = find(app, way.at(-1) ?? '')
    await loseAnswer(exchange, command, save)
    // Shows that the exchange did save, though the form never heard of it.
    expect(read(exchange)).not.toEqual(before)
    await giveUpWaiting(app)
    await takeBack()
    // The undoing loses its answer as well. Only the third save is answered, and the form then
    // closes with the old values in the exchange.
    await loseAnswer(exchange, command, save)
    await giveUpWaiting(app)
    await save.click()
    await expect(save).toHaveCount(0)
    expect(read(exchange)).toEqual(before)
  })
}
