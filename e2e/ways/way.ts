import type { Page } from '@playwright/test'
import type { Exchange } from '../../demo-pbx/exchange'

/**
 * How to get to a screen or state. Mostly test ids to tap, from the administrator's first tab on: the last one tells
 * that the screen is there. Whatever takes more begins with the app signed out.
 */
export type Way = readonly (string | RegExp)[] | ((app: Page, exchange: Exchange) => Promise<unknown>)

/** By the names that their pictures get. */
export type Ways = Record<string, Way>
