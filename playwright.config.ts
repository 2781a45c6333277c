import { existsSync } from 'node:fs'
import { defineConfig } from '@playwright/test'
import { findChromium, SMALL_CHROMIUM } from './scripts/chromium.mjs'
import { findFreePort } from './src/host/testing/findFreePort'

// Several checkouts can be tested at once, and a run that was killed may have left its server behind.
// The workers read this file too, and get the port from here.
process.env.ZELVANO_TEST_PORT ??= String(await findFreePort())
const PORT = Number(process.env.ZELVANO_TEST_PORT)

const baseURL = `http://127.0.0.1:${PORT}`

const LONG =
  /(updates|demo|threeBusinesses|severalDevices|killed\w+|restore|keyboardRoad|jobMail)\.spec\.ts$/

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  // Windows that wait for each other leave half of the cores idle.
  workers: '75%',
  // What takes longest comes first, so that nobody waits for it at the end.
  projects: [
    { name: 'long', testMatch: LONG },
    { name: 'others', testIgnore: LONG },
  ],
  // A busy machine takes long; what hangs still ends.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  // A real fault fails each time; what passed only then is listed as flaky.
  retries: 2,
  reporter: [['line']],
  use: {
    baseURL,
    // The questions that a new installation begins with, and the one about jobs of earlier releases,
    // have tests of their own.
    storageState: {
      cookies: [],
      origins: [
        {
          origin: baseURL,
          localStorage: [
            'xqb_pdr_lang_prompt_done',
            'xqb_pdr_onboarding_shown',
            'xqb_pdr_snapshot_backfill_v4_24_39',
          ].map((name) => ({ name, value: '1' })),
        },
      ],
    },
    locale: 'de-CH',
    timezoneId: 'Europe/Zurich',
    launchOptions: {
      executablePath: existsSync(SMALL_CHROMIUM) ? SMALL_CHROMIUM : (findChromium() ?? undefined),
    },
    // Keeping a record costs a quarter of the time.
    trace: 'on-first-retry',
  },
  webServer: {
    command: 'node dist/server/main.js serve',
    env: { ZELVANO_PORT: String(PORT), ZELVANO_OWN_NETWORK: '1' },
    url: `http://127.0.0.1:${PORT}/`,
    reuseExistingServer: false,
  },
})
