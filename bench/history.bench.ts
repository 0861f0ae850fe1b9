import type { Page } from '@playwright/test'
import { largeSize, makeCompany } from '../demo-pbx/company/company'
import type { Exchange } from '../demo-pbx/exchange'
import { signIn } from '../e2e/signIn'
import { median, print, withStage } from './browser'
import { measureFlings, measurePushes } from './scrolling'

const TIMES = 5
const NEXT_ANSWERS = 20
const LOADED_CALLS = 10_000
/** One round differs from the next by up to ten percent. */
const FLING_ROUNDS = 5
/** They are loaded in so many answers. */
const BIG_ANSWERS = 4

const readAnswers = (page: Page): Promise<number[]> => page.evaluate('callAnswers')

/** Lets the exchange answer with more calls than the app asks for, or it would take 500 answers. */
function hurryPaging(exchange: Exchange) {
  const answer = exchange.answer.bind(exchange)
  let limit = LOADED_CALLS / BIG_ANSWERS
  exchange.answer = (session, request) =>
    answer(session, request.last_call_id && limit ? { ...request, Limit: limit } : request)
  return () => (limit = 0)
}

/** Brings the list to its end until so many more answers have come. */
async function loadMore(page: Page, answers: number) {
  const wanted = (await readAnswers(page)).length + answers
  while ((await readAnswers(page)).length < wanted) {
    await page.getByTestId('calls').evaluate(({ firstElementChild: list }) => list?.scrollTo(0, list.scrollHeight))
    await page.waitForTimeout(100)
  }
}

/** Flings add up: the next one begins on a list that stands still. */
async function restAt(page: Page, top: number) {
  await page.getByTestId('calls').evaluate(({ firstElementChild: list }, top) => list?.scrollTo(0, top), top)
  await page.waitForTimeout(1000)
}

void withStage(
  async ({ url, exchange, openPage }) => {
    const page = await openPage()
    await page.addInitScript(() => localStorage.setItem('ALREADY_LAUNCHED', 'true'))
    await page.addInitScript({ path: 'bench/watchCalls.js' })
    await page.goto(url)
    await signIn(page, exchange, 'admin')

    const firstPages: number[] = []
    for (let time = 0; time < TIMES; time++) {
      await page.getByTestId('tab_history').click()
      await page.getByTestId('call').first().waitFor()
      await page.waitForTimeout(1000)
      firstPages.push(...(await readAnswers(page)).slice(0, 1)) // more of them come by themselves
      if (time < TIMES - 1) await page.reload()
    }
    print('first calls painted after their answer', median(firstPages), 'ms', 300)

    const slowDown = hurryPaging(exchange)
    await page.getByTestId('history_period').dispatchEvent('click')
    await page.getByTestId('choice_last_month').dispatchEvent('click')
    await page.waitForTimeout(1000)
    await loadMore(page, BIG_ANSWERS - 1) // the first one has come by itself
    slowDown()
    const before = (await readAnswers(page)).length
    await loadMore(page, NEXT_ANSWERS)
    const nextPages = (await readAnswers(page)).slice(before)
    print(`  the next ones, behind ${LOADED_CALLS} calls`, median(nextPages), 'ms', 100)

    await restAt(page, 100_000)
    const watched = { list: 'calls', row: 'call' }
    print(
      '  scrolled by finger: frames within 25 ms',
      (await measurePushes(page, watched)).percentInTime,
      '%   (at least 95)',
    )
    const flings = []
    for (let round = 1; round <= FLING_ROUNDS; round++) {
      await restAt(page, round * 120_000)
      flings.push(await measureFlings(page, watched))
    }
    print(
      '  fast fling: frames within 25 ms',
      median(flings.map(({ percentInTime }) => percentInTime)),
      '%   (at least 95)',
    )
    print('  page elements of the list', Math.max(...flings.map(({ mostElements }) => mostElements)), '', 400)
  },
  makeCompany('pomira', largeSize),
)
