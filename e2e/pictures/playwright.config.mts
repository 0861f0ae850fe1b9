import { defineConfig } from '@playwright/test'
import journeys from '../../playwright.config.mts'

export default defineConfig(journeys, {
  testDir: '.',
  testMatch: 'pictures.ts',
  outputDir: '../../build/pictures/traces',
  globalSetup: '../../scripts/serveForJourneys.mjs',
  globalTeardown: './makeSheets.ts',
  reporter: 'line',
  use: { screenshot: 'off', trace: 'off' },
})
