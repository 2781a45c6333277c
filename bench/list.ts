import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { build, preview } from 'vite'
import { CHROMIUM_MISSING, ensureChromium } from '../scripts/chromium.mjs'
import { openPage } from './browser/openPage'

// The list of a workshop that has worked with it for ten years: how soon it stands, and how soon
// a search has its hits.

const JOBS = 20_000

const executablePath = ensureChromium() ?? undefined
if (!executablePath) throw new Error(CHROMIUM_MISSING)
const outDir = 'dist/bench/page'
await build({ logLevel: 'warn', build: { outDir } })
const server = await preview({ build: { outDir }, preview: { host: '127.0.0.1', port: 4723 } })
// A real profile: what Chromium keeps in memory alone is slower here.
const profile = await mkdtemp(join(tmpdir(), 'zelvano-bench-'))
const browser = await chromium.launchPersistentContext(profile, { executablePath })

async function open(page: Page) {
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  await page.locator('#boot-splash').waitFor({ state: 'detached' })
}

const storeJobs = (page: Page) =>
  page.evaluate(
    (count) =>
      new Promise<void>((resolve, reject) => {
        const opening = indexedDB.open('XQB_PDR_Database')
        opening.onerror = () => reject(opening.error)
        opening.onsuccess = () => {
          const database = opening.result
          const transaction = database.transaction('estimates', 'readwrite')
          const names = ['Anna Müller', 'Garage Hofer AG', 'Karin Huber', 'Rita Frei']
          for (let index = 0; index < count; index += 1) {
            const day = new Date(Date.now() - index * 3_600_000).toISOString()
            const rego = `ZH ${100_000 + index}`
            transaction.objectStore('estimates').put({
              id: `job ${index}`,
              reportNumber: `ARB-${count - index}`,
              createdAt: day,
              updatedAt: day,
              status: ['Neu', 'In Arbeit', 'Erledigt'][index % 3],
              customerName: `${names[index % 4]} ${index}`,
              rego,
              region: 'CH',
              totalCHF: index,
              estimatePayload: {
                documentType: 'arbeitsrapport',
                pricingUnitVersion: 2,
                listDisplayDate: day.slice(0, 10),
                vehicle: { make: 'VW', model: 'Golf', licensePlate: rego },
              },
            })
          }
          transaction.onerror = () => reject(transaction.error)
          transaction.oncomplete = () => {
            database.close()
            resolve()
          }
        }
      }),
    JOBS,
  )

/** Until the list counts anew; `act` begins it. */
async function measureChange(page: Page, act: () => Promise<unknown>) {
  await page.evaluate(() => {
    const count = () => document.querySelector('search [role=status]')?.textContent
    const begin = (event: Event) => {
      const [before, start] = [count(), event.timeStamp]
      const look = () => {
        if (count() === before) requestAnimationFrame(look)
        else Object.assign(window, { duration: performance.now() - start })
      }
      look()
    }
    addEventListener('keydown', begin, { once: true, capture: true })
  })
  await act()
  await page.waitForFunction('window.duration')
  const duration = await page.evaluate<number>('window.duration')
  await page.evaluate('delete window.duration')
  return duration
}

const median = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? Number.NaN

try {
  const page = await openPage(browser)
  await open(page)
  await storeJobs(page)
  await open(page)
  const start = Date.now()
  await page.getByRole('button', { name: /^Arbeitsrapport/ }).click()
  await page.getByText(`ARB-${JOBS}`, { exact: true }).waitFor()
  console.log(`${Date.now() - start} ms to the first rows of ${JOBS} jobs, at most 1000`)

  await page.getByRole('button', { name: new RegExp(`^Arbeitsrapport.*${JOBS}`) }).waitFor()
  await page.getByRole('searchbox').click()
  await page.keyboard.type('zh1')
  const hits: number[] = []
  // Each leaves fewer.
  for (const key of '00012') {
    await page.waitForTimeout(500)
    hits.push(await measureChange(page, () => page.keyboard.press(key)))
  }
  console.log(`${median(hits).toFixed(0)} ms from a key to its hits, at most 150`)
} finally {
  await browser.close()
  await server.close()
  await rm(profile, { recursive: true })
}
