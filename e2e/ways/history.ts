import { uidOf } from '../../demo-pbx/company/findCalls'
import { signIn } from '../signIn'
import { find, tap, walk } from '../tap'
import type { Ways } from './way'

export const historyWays: Ways = {
  history: ['tab_history', 'call'],
  'history internal': async (app, exchange) => {
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_history', 'history_INTERNAL')
    await tap(find(app, 'history_INTERNAL'), app.locator('[data-testid=history_INTERNAL][aria-selected=true]'))
    await walk(app, 'call')
  },
  'history row menu': async (app, exchange) => {
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_history', 'call')
    await find(app, 'call').nth(1).click({ delay: 800 })
    await find(app, /^popup_row_/)
      .first()
      .waitFor()
  },
  'history periods': ['tab_history', 'history_period', 'choice_this_week'],
  'history calendar': ['tab_history', 'history_period', 'choice_custom_link', 'show_calls'],
  'history filters': ['tab_history', 'history_filters', 'apply_filter'],
  'history filter numbers': ['tab_history', 'history_filters', 'choose_numbers', 'all_numbers'],
  'history card': ['tab_history', 'call', 'card_client'],
  'history note': async (app, exchange) => {
    const { calls, notes } = exchange.company
    calls.keeps = ({ type }) => type === 'out' // only calls with a recording show their notes
    for (const call of calls.between(0, Date.now())) notes.set(uidOf(call), 'Перезвонить в четверг и прислать договор')
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_history', 'call', 'card_note')
  },
  'history card menu': ['tab_history', 'call', 'card_menu', /^popup_row_/],
  'history nothing found': async (app, exchange) => {
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_history', 'history_search')
    await find(app, 'history_search').fill('qwerty')
    await tap(find(app, 'history_search-button'), app.getByRole('alert'))
  },
  'history without calls': async (app, exchange) => {
    exchange.control.add({ command: 'historyexists', reply: { response: { exists: false } } })
    exchange.control.add({ command: 'gethistory', reply: { response: { Calls: [], Counts: {} } } })
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_history', 'notice')
  },
  'history refused': async (app, exchange) => {
    exchange.control.add({ command: 'gethistory', reply: { error: 'BUSY' } })
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_history', 'try_again')
  },
  'history loading': async (app, exchange) => {
    exchange.control.add({ command: 'gethistory', silent: true })
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_history', 'history_search')
  },
}
