/*
 * Checks that jobs stored without rates get them fixed once and then keep their totals. The test
 * saves such jobs, starts the application again and confirms the question that it asks. It then
 * reads the totals, changes the rates in the stored settings and reads the totals anew.
 * `readTotals` starts the application itself, so a second call works with the changed settings.
 */
import type { Page } from '@playwright/test'
import type { EstimateRecord, JobPayload } from '../src/records/types/estimate'
import { buildPageScript } from './buildPageScript'
import { hailEditor } from './pages/hailEditor'
import { openJob } from './pages/jobList'
import { expect, expectAccessible, startApplication, test } from './test'

/** As a release stored them that wrote no rates into its jobs. */
const old = (reportNumber: string, payload: JobPayload): EstimateRecord => ({
  id: reportNumber,
  reportNumber,
  status: 'Entwurf',
  region: 'CH',
  customerName: 'Garage Hofer AG',
  estimatePayload: {
    documentType: 'kostenvoranschlag',
    jobType: 'HAGEL',
    pricingUnitVersion: 2,
    panels: [
      { id: 'roof', nameKey: 'roof', dentSizes: { small: 40 }, bvatDentCounts: { s20: 40 } },
    ],
    ...payload,
  },
})

/**
 * The first two differ in their price profile and can be fixed. The third carries a stored total
 * and is the one that the application has to name.
 */
const JOBS = [
  old('KV-1', { profileId: 'vffs-2025' }),
  old('KV-2', { profileId: 'bvat_2025' }),
  // Its rates of then are known to nobody.
  { ...old('KV-3', { profileId: 'vffs-2025' }), totalCHF: 812.5 },
]

/**
 * The heading is awaited before the total is read, or the total could still be that of the job
 * opened before.
 */
async function readTotals(page: Page) {
  await startApplication(page)
  const totals: (string | null)[] = []
  for (const reportNumber of ['KV-1', 'KV-2']) {
    await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
    await openJob(page, reportNumber)
    await expect(page.getByRole('heading', { name: reportNumber })).toBeVisible()
    totals.push(await hailEditor(page).total().textContent())
  }
  return totals
}

test('after one look at a list, old jobs keep their totals when rates change', async ({ page }) => {
  await startApplication(page)
  // The script needs a loaded page, so the application is started once just to store the jobs.
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async (jobs) => {
    for (const job of jobs) await window.records.estimateRepo.save(job)
    localStorage.removeItem('xqb_pdr_snapshot_backfill_v4_24_39')
  }, JOBS)

  // Started again so that it meets the old jobs, now without the mark in `localStorage` that was
  // removed above.
  await startApplication(page)
  const question = page.getByRole('dialog', { name: 'Tarif-Werte fixieren' })
  // Counting starts at 0, so this is the second row, the one below the head of the table.
  await expect(question.getByRole('row').nth(1)).toContainText('KV-3')
  await expect(question.getByRole('button', { name: 'Werte fixieren' })).toBeFocused()
  await expectAccessible(page)
  await page.keyboard.press('Enter')
  const notice = page.getByRole('alertdialog')
  await expect(notice).toContainText('2 Aufträge fixiert.')
  await expect(notice).toContainText('KV-3')
  await page.keyboard.press('Enter')
  await expect(notice).toBeHidden()

  const before = await readTotals(page)
  // The new rates are spread last and so replace stored ones of the same name; the other settings
  // stay.
  await page.evaluate(() => {
    const key = 'xqb_pdr_settings'
    const settings = JSON.parse(localStorage.getItem(key) ?? '{}')
    const rates = { hourlyRate: 299, bvatAwRate: 288, vatRate: 12, vdRate: 55, defaultDivider: 7 }
    localStorage.setItem(key, JSON.stringify({ ...settings, ...rates }))
  })
  expect(await readTotals(page)).toEqual(before)
  // A new job does take the new rate of 12%. This shows that the change arrived, so the equal
  // totals above are not due to settings that nobody read.
  await hailEditor(page).start()
  await expect(page.getByText('MWST 12%').last()).toBeVisible()
})
