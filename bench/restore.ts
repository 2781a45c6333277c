/*
 * Has a page in Chromium store, back up and restore photos, and reports how long it took. The page
 * does the whole comparison by itself and returns three durations. Restoring is held against
 * storing the same photos alone, while the time for the backup is only reported.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { build, preview } from 'vite'
import { CHROMIUM_MISSING, ensureChromium } from '../scripts/chromium.mjs'
import type { Works } from './browser/restore'
import { report } from './shared/report'

// A backup with 1,000 photos of 400 kB, in a browser that writes and reads it by itself.

/** Times as long as storing the same photos in the database alone. */
const ALLOWED = 2

const executablePath = ensureChromium() ?? undefined
if (!executablePath) throw new Error(CHROMIUM_MISSING)
/**
 * Builds the page of this measurement, not the application, into a folder outside of its root,
 * which Vite empties only when told to.
 */
const config = {
  configFile: 'vite.config.ts',
  root: 'bench/browser',
  logLevel: 'warn',
  build: {
    outDir: '../../dist/bench/restore',
    emptyOutDir: true,
    rolldownOptions: { input: 'bench/browser/restore.html' },
  },
  preview: { host: '127.0.0.1', port: 4722 },
} as const
await build(config)
const server = await preview(config)
/**
 * A profile on the disk, so that the database of the browser is written to files as it is for a
 * user.
 */
const profile = mkdtempSync(join(tmpdir(), 'zelvano-bench-'))
const browser = await chromium.launchPersistentContext(profile, { executablePath })
try {
  const page = await browser.newPage()
  // The address is taken from the server, because the preview may move to another port when this
  // one is taken.
  await page.goto(`${server.resolvedUrls?.local[0]}restore.html`)
  // The page offers its functions as a global object. The result is awaited there, and only
  // numbers come back.
  const { stored, written, restored } =
    await page.evaluate<Awaited<ReturnType<Works['compare']>>>('works.compare()')
  report('1,000 photos backed up by the browser', written)
  // If storing takes 10 seconds, restoring may take 20.
  report('1,000 photos restored, beside storing them alone', restored / stored, {
    unit: '×',
    atMost: ALLOWED,
  })
} finally {
  await browser.close()
  await server.close()
  // Removed after the browser has closed. The retries help when files of the profile are released
  // late.
  rmSync(profile, { recursive: true, force: true, maxRetries: 10 })
}
