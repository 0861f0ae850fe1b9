import type { Page } from '@playwright/test'
import { expect } from './journey'

/** The control in the scene on top: others may lie below. */
export const find = (app: Page, testID: string) => app.getByTestId(testID).filter({ visible: true }).last()

/** Presses a row until what it leads to is there: rows ignore a tap that comes right after another one. */
export const open = (app: Page, row: string, next: string) =>
  expect(async () => {
    if (!(await find(app, next).isVisible())) await find(app, row).click({ timeout: 1000 })
    await expect(find(app, next)).toBeVisible({ timeout: 1500 })
  }).toPass()
