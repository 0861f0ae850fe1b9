import type { Page } from '@playwright/test'
import { find as findAll, tap } from './tap'

/** The control in the scene on top: others may lie below. */
export const find = (app: Page, testID: string) => findAll(app, testID).last()

/** Presses a row until what it leads to is there. */
export const open = (app: Page, row: string, next: string) => tap(find(app, row), find(app, next))
