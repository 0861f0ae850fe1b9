import { expect, type Page } from '@playwright/test'
import { find as findAll, tap } from './tap'

/** The control in the scene on top: others may lie below. */
export const find = (app: Page, testID: string) => findAll(app, testID).last()

/** Presses a row until what it leads to is there. */
export const open = (app: Page, row: string, next: string) => tap(find(app, row), find(app, next))

/** Opens a list of choices and takes one of them. */
export async function choose(app: Page, row: string, choice: string) {
  const entry = findAll(app, `choice_${choice}`)
  await tap(findAll(app, row), entry)
  await entry.click()
  await expect(entry).toHaveCount(0)
}

/** Opens a list of choices, and leaves it as it is. */
export async function lookInto(app: Page, row: string) {
  const entries = findAll(app, /^choice_/)
  await tap(findAll(app, row), entries)
  await app.keyboard.press('Escape')
  await expect(entries).toHaveCount(0)
}
