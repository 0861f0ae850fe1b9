import { expect, type Page } from '@playwright/test'
import type { SentEvent } from '../core/analytics/sentEvents'

/** What the services were told since the last time, a line an event: its name, then what came with it. */
export async function readEvents(app: Page) {
  const events = await app.evaluate<SentEvent[]>('sentEvents.splice(0)')
  return events
    .filter(({ to, name }) => ['usage', 'product'].includes(to) && !name.startsWith('set user'))
    .map(({ name, properties: { count, ...others } = {} }) => [name, ...Object.values(others)].join(' '))
}

/** Waits until exactly these have been reported since the last time. One that comes twice is found by the next look. */
export async function expectOnly(app: Page, ...events: string[]) {
  const told: string[] = []
  await expect
    .poll(async () => {
      told.push(...(await readEvents(app)))
      return told
    })
    .toEqual(events)
}

/** Looks for these among all that was reported since the last time. */
export const expectReports = async (app: Page, ...events: string[]) =>
  expect(await readEvents(app)).toEqual(expect.arrayContaining(events))
