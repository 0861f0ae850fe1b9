import type { Locator, Page } from '@playwright/test'
import type { Exchange } from '../demo-pbx/exchange'
import { find } from './tap'

/** Presses the button. The exchange does what the command says, and its answer never comes. */
export async function loseAnswer(exchange: Exchange, command: string, button: Locator) {
  const answer = exchange.answer.bind(exchange)
  const isDone = new Promise<void>(resolve => {
    exchange.answer = async (session, request) => {
      const reply = await answer(session, request)
      if (request[''] !== command) return reply
      exchange.answer = answer
      resolve()
      return undefined
    }
  })
  await button.page().clock.install()
  await button.click()
  await isDone
}

/** The user has waited for it, and closes the alert. */
export async function giveUpWaiting(app: Page) {
  await app.clock.fastForward(25_000)
  await find(app, 'popup_cancel').click()
}
