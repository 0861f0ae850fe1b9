import { expect, type Locator, type Page } from '@playwright/test'

/** What has this test id and is in sight: covered pages keep theirs. */
export const find = (app: Page, testID: string | RegExp) => app.getByTestId(testID).filter({ visible: true })

/** Taps a row or button until what follows is there: they take no tap that comes right after another one. */
export const tap = (row: Locator, next: Locator) =>
  expect(async () => {
    if (!(await next.first().isVisible())) await row.first().click({ timeout: 1000 })
    await expect(next.first()).toBeVisible({ timeout: 1000 })
    await next.page().evaluate(comeToRest)
  }).toPass()

/** Playwright scrolls a list to and fro for a click on a row that is still moving in with its page. */
async function comeToRest() {
  const isEndless = (animation: Animation) => animation.effect?.getComputedTiming().endTime === Infinity
  const movements = document.getAnimations().filter(animation => !isEndless(animation))
  await Promise.allSettled(movements.map(({ finished }) => finished))
}

/** Taps one after the other, by their test ids; the last one only has to come in sight. */
export async function walk(app: Page, ...testIDs: (string | RegExp)[]) {
  for (const [index, testID] of testIDs.entries()) {
    const next = testIDs[index + 1]
    if (next) await tap(find(app, testID), find(app, next))
    else await expect(find(app, testID).first()).toBeVisible()
  }
}
