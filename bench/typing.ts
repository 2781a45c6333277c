import { gzipSync } from 'node:zlib'
import { chromium, type Page } from 'playwright-core'
import { build, preview } from 'vite'
import { CHROMIUM_MISSING, ensureChromium } from '../scripts/chromium.mjs'
import { PARK_PANELS } from '../src/engine/parking/parkCatalogue'
import { germanTexts } from '../src/locales/de'
import { openPage } from './browser/openPage'
import { median } from './shared/median'
import { report } from './shared/report'

// What a user of an old computer feels: how soon the page stands, and how soon a typed digit and its
// total do.

const KEYS = 50
const PAUSE_MS = 250
const SLOWED_DOWN = 4
/** Times as long as a bare page with as many fields takes. */
const ALLOWED = { CH: 2.4, DE: 1.8, parking: 3 }
const ALLOWED_KB = 250

const executablePath = ensureChromium() ?? undefined
if (!executablePath) throw new Error(CHROMIUM_MISSING)
const outDir = 'dist/bench/page'
await build({ logLevel: 'warn', build: { outDir } })
const server = await preview({
  build: { outDir },
  preview: { host: '127.0.0.1', port: 4722 },
})
const browser = await chromium.launch({ executablePath })

/** Of all scripts before the first screen. The text table is as long as the screens have words. */
async function measureScripts(page: Page) {
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  await page.locator('#boot-splash').waitFor({ state: 'detached' })
  const urls = await page.evaluate(() => {
    const [stands] = performance.getEntriesByName('first screen')
    if (!stands) throw new Error('The page does not tell when its first screen stands')
    const isBefore = ({ name, startTime }: PerformanceEntry) =>
      name.endsWith('.js') && startTime < stands.startTime
    return performance
      .getEntriesByType('resource')
      .filter(isBefore)
      .map(({ name }) => name)
  })
  const scripts = await Promise.all(urls.map(async (url) => (await fetch(url)).arrayBuffer()))
  const bytes = scripts.reduce((sum, script) => sum + gzipSync(script).length, 0)
  return (bytes - gzipSync(JSON.stringify(germanTexts)).length) / 1000
}

type Grid = { name: string; region: 'CH' | 'DE'; sizes: readonly string[]; cell: string }

const GRIDS: readonly Grid[] = [
  { name: 'Swiss', region: 'CH', sizes: ['klein', 'mittel'], cell: 'Dach, klein' },
  {
    name: 'German',
    region: 'DE',
    sizes: ['10', '20', '30', '40', '50', '60', '70', '80'].map((size) => `${size} mm`),
    cell: 'Dach, 20 mm',
  },
]

/** Dents of every size on every panel, two technicians and a discount. */
async function fillJob(page: Page, { region, sizes }: Grid) {
  await page.evaluate(
    (settings) => localStorage.setItem('xqb_pdr_settings', settings),
    JSON.stringify({ region }),
  )
  await page.reload()
  await page.locator('#boot-splash').waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Hagel Auftrag' }).click()
  await page.getByLabel('Techniker', { exact: true }).fill('Anna Keller, Beat Frei')
  await page.getByRole('textbox', { name: 'Rabatt' }).fill('10')
  for (const size of sizes) {
    const counts = page.getByRole('textbox', { name: new RegExp(`, ${size}$`) })
    for (const count of await counts.all()) await count.fill('2')
  }
}

/** Every panel of the car, each with the chips of its features. */
async function fillParkingJob(page: Page) {
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  await page.getByRole('button', { name: 'Parkschaden Auftrag' }).click()
  await page.getByRole('button', { name: 'Smart-AW' }).click()
  for (const { label } of PARK_PANELS) {
    await page
      .getByRole('button', { name: /hinzufügen$/ })
      .last()
      .click()
    await page.getByRole('dialog').getByRole('button', { name: label, exact: true }).click()
    await page
      .getByLabel(/: Dellengrösse$/)
      .last()
      .selectOption('20')
  }
}

/** The least that any page does for a key: it writes as many fields, and one total. */
async function openBarePage(fields: number) {
  const page = await browser.newPage()
  await page.setContent(`${'<input value="2">'.repeat(fields)}<output></output>`)
  await page.evaluate(() => {
    const inputs = [...document.querySelectorAll('input')]
    addEventListener('input', () => {
      let total = 0
      for (const input of inputs) {
        input.value = `${Number(inputs[0]?.value)}`
        total += Number(input.value)
      }
      const output = document.querySelector('output')
      if (output) output.value = total.toFixed(2)
    })
  })
  return page
}

/** From each key until the frame with its total is painted. */
async function watchKeys(page: Page) {
  await page.evaluate(() => {
    const times: number[] = []
    Object.assign(window, { times })
    const measure = () => {
      const start = performance.now()
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel()
        port1.onmessage = () => times.push(performance.now() - start)
        port2.postMessage(undefined)
      })
    }
    addEventListener('keydown', measure, true)
  })
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_DOWN })
}

const readKeys = async (page: Page) => median(await page.evaluate<number[]>('times'))

async function measureKeys(
  what: string,
  page: Page,
  { field, atMost }: { field: string | RegExp; atMost: number },
) {
  const barePage = await openBarePage(await page.getByRole('textbox').count())
  const pages = [page, barePage]
  await page.getByRole('textbox', { name: field }).focus()
  await barePage.locator('input').first().focus()
  for (const each of pages) await watchKeys(each)
  for (let key = 0; key < KEYS; key += 1) {
    // In turns, so that what slows the machine down meets both.
    for (const each of pages) {
      await each.keyboard.press(key % 2 === 0 ? '5' : 'Backspace')
      await each.waitForTimeout(PAUSE_MS)
    }
  }
  const plain = await readKeys(barePage)
  report(`from a key to its total (${what})`, await readKeys(page), { plain, atMost })
  await barePage.close()
}

try {
  const page = await openPage(browser)
  const kilobytes = await measureScripts(page)
  report('script before the first screen', kilobytes, { unit: 'kB', atMost: ALLOWED_KB })
  for (const grid of GRIDS) {
    const own = await openPage(browser)
    await own.goto(server.resolvedUrls?.local[0] ?? '')
    await fillJob(own, grid)
    await measureKeys(`${grid.name} grid`, own, { field: grid.cell, atMost: ALLOWED[grid.region] })
    await own.close()
  }
  const parkingPage = await openPage(browser)
  await fillParkingJob(parkingPage)
  // The damage that was added last lies open.
  await measureKeys('parking job', parkingPage, { field: /: Dellen$/, atMost: ALLOWED.parking })
} finally {
  await browser.close()
  await server.close()
}
