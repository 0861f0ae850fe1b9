/*
 * Plays lists of user actions on the statistics pages and compares the events told after each
 * action with those expected for it. A step holds a function and the names of its events, and
 * follow runs the steps in order, each on the page that the one before it left. Before the first
 * step, a test waits until its starting page is there and calls readEvents, so that events from
 * the way there aren't taken for those of the first action.
 */
import type { Page } from '@playwright/test'
import { test } from './journey'
import { expectOnly, readEvents } from './readEvents'
import { choose, lookInto } from './steps'
import { find, tap, walk } from './tap'

/** What the user does, and all that is told of it. */
type Step = [act: (app: Page) => Promise<unknown>, ...events: string[]]

/**
 * The events of one action are compared before the next action begins, so a failure points at the
 * action that caused it.
 */
async function follow(app: Page, steps: Step[]) {
  for (const [act, ...events] of steps) {
    await act(app)
    await expectOnly(app, ...events)
  }
}

/**
 * Gives back an action instead of pressing at once, so that it fits into a step. Covered pages may
 * hold the same test id, and last() takes the one on top.
 */
const press = (testID: string) => (app: Page) => find(app, testID).last().click()

test('whatever is done with the calls is told once', async ({ signedIn: app }) => {
  // Used twice below, since each visit to the history leaves the statistics. The same four events
  // are expected both times.
  const open: Step = [
    async () => {
      await app.getByTestId('tab_statistics').click() // a second press would be told too
      await find(app, 'calls_total').waitFor()
    },
    'tab_statistics',
    '[navigation] tab statistics',
    'screen_StatisticsCalls',
    'StatisticCalls open',
  ]
  // Presses the row again only while the history isn't in sight, so one visit is told once.
  const showCalls = (row: string) => () => tap(find(app, row), find(app, 'history_period'))
  const shown = ['screen_History', 'History open']
  await find(app, 'today_all').waitFor()
  await readEvents(app)
  // The order matters, because choices stay in force. Taking "incoming" a second time tells only
  // that the list was opened, as nothing changes. The weeks chosen here come back in the events of
  // both ways to the history, the second time after the page was left and opened again.
  await follow(app, [
    open,
    [
      () => choose(app, 'calls_direction', 'STATISTIC_CALLS_DIRECTION_INCOMING'),
      'f_call_stat_type_open',
      'f_call_stat_type in',
      '[stat calls] change call type in',
    ],
    [() => lookInto(app, 'calls_direction'), 'f_call_stat_type_open', 'f_call_stat_type_cancel'],
    [() => choose(app, 'calls_direction', 'STATISTIC_CALLS_DIRECTION_INCOMING'), 'f_call_stat_type_open'],
    [
      () => choose(app, 'calls_interval', 'STATISTIC_INTERVAL_LASTWEEK'),
      'f_call_stat_period',
      'f_call_stat_period_day last_week',
      '[stat calls] change period last_week',
    ],
    [() => lookInto(app, 'calls_interval'), 'f_call_stat_period', 'f_call_stat_period_cancel'],
    [
      () => choose(app, 'calls_aggregation', 'STATISTIC_ATYPE_WEEEK'),
      'f_call_stat_interval_open',
      'f_call_stat_interval weeks',
      '[stat calls] change interval weeks',
    ],
    [() => lookInto(app, 'calls_aggregation'), 'f_call_stat_interval_open', 'f_call_stat_interval_cancel'],
    [showCalls('calls_period'), '[stat calls] go to history', 'from_stat_to_history weeks', ...shown],
    open,
    [
      showCalls('calls_total'),
      'from_whole_stat_to_history STATISTIC_ATYPE_WEEEK',
      '[stat calls] go to history',
      ...shown,
    ],
  ])
})

test('whatever is done with the ranking and its cards is told once', async ({ signedIn: app }) => {
  // These names carry the settings of the ranking. Direction and measure are only looked into
  // below, so they stay "all" and "quantity", while "custom" comes from the period chosen just
  // before the card opens.
  const shown = ['screen_StatisticCard all quantity custom', 'StatisticCard open all quantity']
  // A locator searches anew at each use, so this is whichever card is shown at that moment, also
  // after an arrow key.
  const card = find(app, 'swiper-shown')
  await walk(app, 'tab_statistics', 'calls_total')
  await readEvents(app)
  // A custom period is told in two parts: choosing it opens the days, and only show_calls tells
  // that the period was taken.
  await follow(app, [
    [press('statistic_EMPLOYEE'), 'screen_StatisticEmployees', 'StatisticEmployees open'],
    [() => lookInto(app, 'employee_direction'), 'f_staff_stat_type_open', 'f_staff_stat_type_cancel'],
    [() => lookInto(app, 'employee_measure'), 'f_staff_stat_comp_open', 'f_staff_stat_comp_cancel'],
    [
      () => choose(app, 'statistic_period', 'STATISTIC_EMPLOYEE_LASTMONTH'),
      'f_staff_stat_period_open',
      'f_staff_stat_period last_month',
      '[stat employees] change period last_month',
    ],
    [() => lookInto(app, 'statistic_period'), 'f_staff_stat_period_open', 'f_staff_stat_period_cancel'],
    [
      () => choose(app, 'statistic_period', 'STATISTIC_EMPLOYEE_CUSTOM_PERIOD_link'),
      'f_staff_stat_period_open',
      '[stat employees] change period custom',
      'f_staff_stat_custom_period_open',
    ],
    [press('show_calls'), 'f_staff_stat_period custom_period'],
    [() => tap(find(app, 'employee'), card), ...shown],
    [() => card.getByTestId('workday').click(), 'stat_card_menu', '[stat employees] card menu'],
    [() => app.getByRole('button', { name: '8 часов' }).click(), 'stat_workday 8h', '[stat employees] workday 8h'],
    [() => card.getByTestId('employee_total').click(), 'click_stat_all_card sum'],
    [() => app.keyboard.press('ArrowRight'), 'next_stat_card', '[stat employees] card_next', ...shown],
    [() => app.keyboard.press('ArrowLeft'), 'prev_stat_card', '[stat employees] card_prev', ...shown],
  ])
})

test('whatever is done with the numbers is told once', async ({ signedIn: app }) => {
  // Leaving the choice of numbers shows the page below again, and that is told as a new opening.
  const back = ['back statisticViaFilter', '[stat numbers] open']
  const openNumbers = () => tap(find(app, 'choose_numbers'), find(app, 'number_74990000100'))
  await walk(app, 'tab_statistics', 'calls_total')
  await readEvents(app)
  // The choice of numbers is left twice. Without a press on a number, going back tells a cancel
  // first. After a press, the submit has been told already and going back adds only the two events
  // of the return.
  await follow(app, [
    [press('statistic_PHONES'), '[stat numbers] open'],
    [
      () => choose(app, 'statistic_period', 'STATISTIC_EMPLOYEE_LASTMONTH'),
      '[stat numbers] period open',
      '[stat numbers] period submit last_month',
    ],
    [() => lookInto(app, 'statistic_period'), '[stat numbers] period open', '[stat numbers] period cancel'],
    [() => choose(app, 'numbers_mode', 'unique'), '[stat numbers] type open', '[stat numbers] type submit unique'],
    [() => lookInto(app, 'numbers_mode'), '[stat numbers] type open', '[stat numbers] type cancel'],
    [press('turn_order'), '[stat numbers] sort small_large'],
    [openNumbers, '[stat numbers] numbers open'],
    [press('back'), '[stat numbers] numbers cancel', ...back],
    [openNumbers, '[stat numbers] numbers open'],
    [press('number_74990000100'), '[stat numbers] numbers submit'],
    [press('back'), ...back],
    [() => choose(app, 'statistic_period', 'STATISTIC_EMPLOYEE_CUSTOM_PERIOD_link'), '[stat numbers] period open'],
    [press('show_calls'), '[stat numbers] period submit custom', '[stat numbers] open'],
  ])
})
