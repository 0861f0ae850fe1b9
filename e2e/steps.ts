import type { Page } from '@playwright/test'
import { expect } from './journey'

/** What can be seen of the scene on top: those below stay in the page. */
export const find = (app: Page, testID: string) => app.getByTestId(testID).filter({ visible: true }).last()

/** Presses a row until the next screen shows this: rows ignore a tap that comes right after another one. */
export const open = (app: Page, row: string, next: string) =>
  expect(async () => {
    const screen = find(app, next)
    if (!(await screen.isVisible())) await find(app, row).click({ timeout: 1000 })
    await expect(screen).toBeVisible({ timeout: 1000 })
  }).toPass()
