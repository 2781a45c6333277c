import { appendFile, readdir } from 'node:fs/promises'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { findChromium } from '../scripts/chromium.mjs'
import { buildPageScript } from './buildPageScript'
import { expect, passLanguageQuestion, startApplication, test } from './test'

/** The head of a record of 110 bytes, which the killed browser did not write any more. */
const HALF_RECORD = new Uint8Array([0x12, 0x34, 0x56, 0x78, 110, 0, 1])

test('a browser that was killed in the middle of a write keeps its database', async ({
  baseURL,
  folder: profile,
}) => {
  const script = await buildPageScript('recordsPage.ts')
  const start = async () => {
    const executablePath = findChromium() ?? undefined
    const browser = await chromium.launchPersistentContext(profile, { executablePath, baseURL })
    const page = await browser.newPage()
    await startApplication(page)
    await passLanguageQuestion(page)
    await page.evaluate(script)
    return { browser, page }
  }
  const databases = join(profile, 'Default', 'IndexedDB')
  const findLog = async () => {
    const files = await readdir(databases, { recursive: true })
    return join(databases, files.find((name) => name.endsWith('.log')) ?? '')
  }

  const first = await start()
  await first.page.evaluate(() => window.records.estimateRepo.save({ id: 'kept' }))
  await first.browser.close()
  const damagedLog = await findLog()
  await appendFile(damagedLog, HALF_RECORD)

  const second = await start()
  await second.page.evaluate(() => window.records.estimateRepo.save({ id: 'later' }))
  await expect.poll(findLog).not.toBe(damagedLog)
  await second.browser.close()

  const third = await start()
  const jobs = await third.page.evaluate(() => window.records.estimateRepo.list())
  expect(jobs.map((job) => job.id)).toEqual(['later', 'kept'])
  await third.browser.close()
})
