/*
 * Compares two ways of bringing the same 30 photos into a job: sent from a phone, played by a page
 * in a second browser, and chosen on the computer in the desktop application. Both times run from
 * setting the files until a text shows that the last one is done. The application is built and
 * opened first, and the phone follows the address that it shows on its screen.
 */
import { rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { build } from 'vite'
import { paintPhoto } from './browser/paintPhoto'
import { makeFolder, openHost, requireChromium } from './shared/openHost'
import { report } from './shared/report'

// How long photos take from a phone into the job, beside the same files chosen on the computer.

const PHOTOS = 30
const ALLOWED = 2

/**
 * Needed before each of the two measurements, as the application returns to its start in between.
 */
const beginJob = (page: Page) => page.getByRole('button', { name: 'Hagel Auftrag' }).click()

/**
 * `choose` hands over the files and `last` waits for the sign that all have arrived. The clock
 * covers both.
 */
async function timeOf(choose: () => Promise<void>, last: () => Promise<void>) {
  const start = performance.now()
  await choose()
  await last()
  return performance.now() - start
}

async function main() {
  const executablePath = requireChromium()
  const pageFolder = 'dist/bench/page'
  await build({ logLevel: 'warn', build: { outDir: pageFolder } })
  const folder = await makeFolder()
  // The loopback address is given out as that of a wireless network, so that the address on the
  // screen can be reached from this same machine.
  const desktop = await openHost(folder, pageFolder, {
    addresses: [{ ip: '127.0.0.1', iface: 'wlan0' }],
  })
  const browser = await chromium.launch({ executablePath })
  try {
    const { page } = desktop
    await page.setViewportSize({ width: 1440, height: 900 })
    // Marks the introduction as shown. The reload makes the application start with the mark, so
    // that nothing lies over the buttons.
    await page.evaluate(() => localStorage.setItem('xqb_pdr_onboarding_shown', '1'))
    await page.reload()
    await beginJob(page)
    // One picture is painted and written under 30 names. Both ways get these very files, so size
    // and contents cannot tip the comparison.
    const painted = await page.evaluate(paintPhoto)
    const files = Array.from({ length: PHOTOS }, (_, index) => join(folder, `IMG_${index}.jpg`))
    for (const file of files) await writeFile(file, Buffer.from(painted))

    await page.getByRole('button', { name: 'Fotos vom Handy' }).click()
    // The address is taken from the text on the screen, which ends with 32 hexadecimal digits.
    const address = await page.getByText(/^https:.*[0-9a-f]{32}$/).textContent()
    // Without this, a certificate that the browser cannot verify would stop the phone before the
    // page loads.
    const phone = await browser.newPage({ ignoreHTTPSErrors: true })
    await phone.goto(address ?? '')
    const sent = await timeOf(
      () => phone.locator('#gallery').setInputFiles(files),
      () => phone.getByText('Alle Fotos gesendet.').waitFor({ timeout: 120_000 }),
    )
    await page.getByRole('button', { name: 'Fertig' }).click()
    await beginJob(page)
    // The same files again, through the input for several images. Its end shows in another text,
    // as nothing is sent here.
    const chosen = await timeOf(
      () => page.locator('input[type=file][accept^=image][multiple]').setInputFiles(files),
      () => page.getByText('EXIF-Daten (inkl. GPS)').waitFor({ timeout: 120_000 }),
    )
    report(`${PHOTOS} photos from a phone, beside the computer`, sent / chosen, {
      unit: '×',
      atMost: ALLOWED,
    })
  } finally {
    // The phone leaves first, then the desktop is closed and its end awaited. Only then can the
    // folder go, with retries in case a file is still held for a moment.
    await browser.close()
    await desktop.close()
    await desktop.ended
    await rm(folder, { recursive: true, force: true, maxRetries: 10 })
  }
}

// Not awaited: parts that are loaded later wait for this module.
void main()
  .catch((failure) => {
    console.error(failure)
    // Set before the exit below, which is called without a code and so takes this one.
    process.exitCode = 1
  })
  .finally(() => process.exit())
