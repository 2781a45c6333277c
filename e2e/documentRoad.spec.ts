/*
 * Follows an estimate from the job to its preview and on to the PDF file. Some tests put finished
 * records straight into the store of the page and start from the job list, the others fill in a
 * new job by hand. The preview is a dialog with the report in an iframe, so buttons are looked up
 * in the dialog and the content of the report in the frame. Downloads are judged by the suggested
 * file name and, where the file is read, by its first four bytes.
 */
import { readFile } from 'node:fs/promises'
import type { Locator, Page } from '@playwright/test'
import type { EstimateRecord } from '../src/records/types/estimate'
import { buildPageScript } from './buildPageScript'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, startApplication, test } from './test'

/**
 * The id runs through the report number and the plate, so '1' gives KOST-1, "ZH 1" and a file name
 * that ends in "ZH 1.pdf". The note holds 200 letters without a break, which is the long word that
 * must not push the totals off the page.
 */
const estimate = (id: string, discountUsed: number): EstimateRecord => ({
  id,
  reportNumber: `KOST-${id}`,
  status: 'Entwurf',
  customerName: 'Garage Hofer',
  customerSnapshot: { company: 'Garage Hofer' },
  totalCHF: 148.15,
  estimatePayload: {
    documentType: 'kostenvoranschlag',
    jobType: 'HAGEL',
    profileId: 'vffs-2025',
    status: 'Entwurf',
    reportNumber: `KOST-${id}`,
    documentDate: '2026-12-01',
    discountUsed,
    vehicle: { make: 'VW', model: 'Golf', licensePlate: `ZH ${id}`, insurance: 'Helvetia' },
    notiz: `https://example.com/${'photo'.repeat(40)}`,
  },
})

async function openJobs(page: Page, ...jobs: EstimateRecord[]) {
  await openApplication(page)
  // This script has to run first, as the next step saves through window.records.
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async (stored) => {
    for (const job of stored) await window.records.estimateRepo.save(job)
  }, jobs)
  // One that comes late would move the others away from under the pointer.
  for (const { reportNumber = '' } of jobs) await rowOf(page, reportNumber).waitFor()
}

async function save(page: Page, start: () => Promise<unknown>) {
  // The wait for the download is set up before start is called, so a quick download cannot slip
  // past it.
  const [download] = await Promise.all([page.waitForEvent('download'), start()])
  // The path is handed out only when the download has finished, so the bytes read here are
  // complete.
  const bytes = await readFile(await download.path())
  return [download.suggestedFilename(), bytes.subarray(0, 4).toString()]
}

async function rightEdgeOf(part: Locator) {
  // An element that is not visible has no box and counts as 0. A box at 40 with a width of 700
  // gives 740.
  const box = await part.boundingBox()
  return box ? box.x + box.width : 0
}

test('an estimate is looked at as customer and insurer get it, and saved as a PDF', async ({
  page,
}) => {
  await openJobs(page, estimate('1', 10))
  const row = rowOf(page, 'KOST-1')
  await row.hover()
  await row.getByRole('button', { name: 'Vorschau' }).click()
  const preview = page.getByRole('dialog', { name: 'KOST-1' })
  const report = preview.frameLocator('iframe')
  // The version for the insurer comes first and must not show the discount of 10. The heading is
  // awaited before that, because in a frame that is still empty the discount would be absent
  // anyway.
  await expect(report.getByRole('heading', { level: 1 })).toContainText('Versicherung')
  await expect(report.getByText('Rabatt')).toHaveCount(0)
  // A long word in the note leaves the totals on the page.
  await expect(async () => {
    // A precision of -1 allows a difference of less than 5 pixels: 741 against 744 passes, 741
    // against 750 does not. The block is repeated until it holds, since the layout may still be
    // settling.
    const totals = await rightEdgeOf(report.getByRole('row', { name: /^Gesamttotal/ }))
    expect(totals).toBeCloseTo(await rightEdgeOf(report.getByRole('heading', { level: 1 })), -1)
  }).toPass()
  await expectAccessible(page)
  const download = preview.getByRole('button', { name: 'Download' })
  expect(await save(page, () => download.click())).toEqual([
    '2026-12-01 [ VW Golf ] ZH 1.pdf',
    '%PDF',
  ])

  // Switching to the customer version brings the discount back and adds " - Kunde" to the file
  // name.
  await preview.getByText('Kunde', { exact: true }).click()
  await expect(report.getByRole('heading', { level: 1 })).toContainText('Kunde')
  await expect(report.getByText('Rabatt')).toBeVisible()
  expect(await save(page, () => download.click())).toEqual([
    '2026-12-01 [ VW Golf ] ZH 1 - Kunde.pdf',
    '%PDF',
  ])

  // The keys of the preview count while somebody reads in the document too.
  await report.getByRole('heading', { level: 1 }).click()
  // The key closes the very frame that it is pressed in, so nobody may be left to say that it was.
  const pressed = page.keyboard.press('Escape')
  await Promise.race([pressed, expect(preview).toHaveCount(0)])
  // The race may have been won by the key press alone, so the closing is checked once more by
  // itself.
  await expect(preview).toHaveCount(0)
})

test('the documents of several jobs are saved one after the other', async ({ page }) => {
  await openJobs(page, estimate('1', 0), estimate('2', 0))
  const names: string[] = []
  // Listens before the click, so the first download is caught as well, and keeps the names in the
  // order in which they arrive.
  page.on('download', (download) => names.push(download.suggestedFilename()))
  for (const id of ['1', '2']) {
    const row = rowOf(page, `KOST-${id}`)
    await row.hover()
    await row.getByRole('checkbox').check()
  }
  const selection = page.getByRole('region', { name: 'Auswahl' })
  await selection.getByRole('button', { name: 'PDF herunterladen' }).click()
  // The bar has to be seen first. Otherwise the check that it is gone would already hold before
  // the work has begun.
  await expect(page.getByRole('progressbar')).toBeVisible()
  await expect(page.getByRole('progressbar')).toHaveCount(0, { timeout: 60_000 })
  await expect
    .poll(() => names)
    .toEqual(['2026-12-01 [ VW Golf ] ZH 1.pdf', '2026-12-01 [ VW Golf ] ZH 2.pdf'])
})

test('a job is looked at without reception', async ({ page, context }) => {
  const fetched = new Set<string>()
  // Registered before the application starts, so that scripts loaded right at the start are
  // counted too.
  page.on('requestfinished', (request) => fetched.add(new URL(request.url()).pathname))
  // The clock has to be in place before the application sets its timers. Moving it on by 30
  // seconds then fires those that are due without waiting for them.
  await page.clock.install()
  await startApplication(page)
  await page.clock.fastForward('00:30')
  await page.getByRole('button', { name: 'Hagel Auftrag' }).click()
  await page.getByRole('textbox', { name: 'Marke' }).fill('Subaru')
  const scripts: string[] = await (await page.request.get('/scripts.json')).json()
  // The list names scripts without a leading slash while a pathname has one, so the slash is added
  // before comparing.
  const listMissing = () => scripts.filter((script) => !fetched.has(`/${script}`))
  // Going offline any earlier could cut off a script that the preview needs.
  await expect.poll(listMissing, { timeout: 60_000 }).toEqual([])
  await context.setOffline(true)
  await page.getByRole('button', { name: 'Vorschau' }).click()
  await expect(page.getByRole('dialog').frameLocator('iframe').getByText('Subaru')).toBeVisible()
})

test('a new job is looked at before it is saved, and leaves the house only after', async ({
  page,
}) => {
  await startApplication(page)
  await page.getByRole('button', { name: 'Hagel Auftrag' }).click()
  await page.getByRole('textbox', { name: 'Marke' }).fill('Subaru')
  await page.getByRole('button', { name: 'Vorschau' }).click()
  const preview = page.getByRole('dialog')
  const report = preview.frameLocator('iframe')
  // Once the report is there, a missing print button means that it is not offered, and not that
  // the dialog is still loading.
  await expect(report.getByText('Subaru')).toBeVisible()
  await expect(preview.getByRole('button', { name: 'Drucken' })).toHaveCount(0)
  // Saving happens inside the open preview: the same dialog then offers printing, and its report
  // carries the new number.
  await preview.getByRole('button', { name: 'Speichern' }).click()
  await expect(preview.getByRole('button', { name: 'Drucken' })).toBeVisible()
  await expect(report.getByText('KOST-001')).toBeVisible()
})
