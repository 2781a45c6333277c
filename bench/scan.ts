/*
 * Times in Chromium how long a photo takes to be made ready for a scan, beside the same work for a
 * job. A small page is built and served for it, runs both and returns two series of times. Their
 * medians are compared, and the ratio has a limit.
 */
import { chromium } from 'playwright-core'
import { build, preview } from 'vite'
import { CHROMIUM_MISSING, ensureChromium } from '../scripts/chromium.mjs'
import type { Works } from './browser/scan'
import { median } from './shared/median'
import { report } from './shared/report'

// How long the user waits for a photo to be made ready for a scan, beside the same photo for a job.

const ALLOWED = 2

const config = {
  configFile: 'vite.config.ts',
  root: 'bench/browser',
  logLevel: 'warn',
  build: {
    outDir: '../../dist/bench/scan',
    emptyOutDir: true,
    rolldownOptions: { input: 'bench/browser/scan.html' },
  },
  preview: { host: '127.0.0.1', port: 4723 },
} as const

const executablePath = ensureChromium() ?? undefined
// Checked before the build, which would be in vain without a browser.
if (!executablePath) throw new Error(CHROMIUM_MISSING)
await build(config)
const server = await preview(config)
const browser = await chromium.launch({ executablePath })
try {
  const page = await browser.newPage()
  await page.goto(`${server.resolvedUrls?.local[0]}scan.html`)
  // Both series are measured inside the page, so the way between Node and the browser is not part
  // of them.
  const times =
    await page.evaluate<Awaited<ReturnType<Works['comparePhotos']>>>('works.comparePhotos()')
  // The median keeps a single slow run from deciding the result.
  const [scan, job] = [median(times.scan), median(times.job)]
  report('a photo for a scan, beside one for a job', scan / job, { unit: '×', atMost: ALLOWED })
} finally {
  // Runs after a failure too, so that neither the browser nor the port stays in use.
  await browser.close()
  await server.close()
}
