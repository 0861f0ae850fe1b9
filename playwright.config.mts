import { defineConfig } from '@playwright/test'
import { findBrowser } from './scripts/browser.mjs'

// The journeys read it here: the test runner can't load a module of `scripts/` for them.
process.env.BROWSER_PATH = findBrowser() ?? ''

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/journeys',
  globalSetup: './scripts/serveForJourneys.mjs',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'ru-RU',
    timezoneId: 'Europe/Moscow',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: process.env.BROWSER_PATH },
  },
})
