import { expect, type Locator, type Page } from '@playwright/test'

/** What has this test id and is in sight: covered pages keep theirs. */
export const find = (app: Page, testID: string | RegExp) => app.getByTestId(testID).filter({ visible: true })

/** Taps a row or button until what follows is there: they take no tap that comes right after another one. */
export const tap = (row: Locator, next: Locator) =>
  expect(async () => {
    if (!(await next.first().isVisible())) await row.first().click({ timeout: 1000 })
    await expect(next.first()).toBeVisible({ timeout: 1000 })
  }).toPass()

/** Taps one after the other, by their test ids; the last one only has to come in sight. */
export async function walk(app: Page, ...testIDs: string[]) {
  for (const [index, testID] of testIDs.entries()) {
    const next = testIDs[index + 1]
    if (next) await tap(find(app, testID), find(app, next))
    else await expect(find(app, testID).first()).toBeVisible()
  }
}
