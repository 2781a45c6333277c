/*
 * Checks that the job list keeps its place and finds jobs by loose words, on a wide and on a
 * narrow screen. Sixty generated reports fill two pages, and their customers and states repeat in
 * a fixed rhythm, so the expected counts follow from the index. The page size is stored before the
 * application opens, the reports afterwards through the repository.
 */
import type { Page } from '@playwright/test'
import type { EstimateRecord } from '../src/records/types/estimate'
import { buildPageScript } from './buildPageScript'
import { hailEditor } from './pages/hailEditor'
import { openJob, rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, storeBefore, test } from './test'

const CUSTOMERS = ['Anna Müller', 'Beat Mueller', 'Garage Hofer AG']

/** Finished work, but for every tenth, which is under way. */
const REPORTS = Array.from({ length: 60 }, (_, index): EstimateRecord => {
  // Numbers start at 1 while the index starts at 0: index 0 becomes 001 and has the first
  // customer.
  const number = String(index + 1).padStart(3, '0')
  return {
    id: number,
    reportNumber: `ARB-${number}`,
    status: index % 10 === 0 ? 'In Arbeit' : 'Erledigt',
    rego: `ZH 100 ${number}`,
    customerName: CUSTOMERS[index % 3] ?? '',
    insurance: 'Helvetia',
    estimatePayload: {
      documentType: 'arbeitsrapport',
      listDisplayDate: '2026-01-05',
      profileId: 'vffs-2025',
      vehicle: { licensePlate: `ZH 100 ${number}` },
      panels: [{ id: 'roof', nameKey: 'roof', dentSizes: { small: 20 } }],
    },
  }
})

/** On two pages. */
async function openReports(page: Page) {
  await storeBefore(page, { xqb_pdr_page_size: '50' })
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(async (reports) => {
    for (const job of reports) await window.records.estimateRepo.save(job)
  }, REPORTS)
  await page.getByRole('button', { name: 'Arbeitsrapport 60' }).click()
}

/**
 * The name matches in part, so 'Alle' finds the button whatever count it shows; the full name with
 * its count is checked separately.
 */
const status = (page: Page, name: string) =>
  page.getByRole('group', { name: 'Status' }).getByRole('button', { name })

for (const [name, width, height] of [
  ['office', 1440, 900],
  ['phone', 390, 844],
] as const) {
  // Playwright refuses two tests with the same title in a file, so the size is part of it.
  test(`Back leads to the list with its search, its page and the row (${name})`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height })
    await openReports(page)
    const search = page.getByRole('searchbox')
    await search.fill('zh100')
    // Six of the sixty are under way, at index 0, 10 and so on to 50. The other 54 still need a
    // second page at 50 per page.
    await status(page, 'Erledigt 54').click()
    await page.getByRole('button', { name: 'Seite 2' }).click()
    await expect(page.getByText('Seite 2 von 2')).toBeVisible()
    const row = page.getByRole('row').last()
    // Read from the row itself, so the test does not depend on how the list is sorted.
    const number = /ARB-\d{3}/.exec((await row.textContent()) ?? '')?.[0] ?? ''
    await openJob(page, number)
    await expect(page.getByRole('heading', { name: number })).toBeVisible()

    await page.goBack()
    await expect(search).toHaveValue('zh100')
    await expect(page.getByText('Seite 2 von 2')).toBeVisible()
    const again = rowOf(page, number)
    await expect(again.getByRole('button').first()).toBeFocused()
    await expect(again).toBeInViewport()

    await page.goForward()
    await hailEditor(page).countDents('Dach', 'klein', 20)
    await hailEditor(page).save()
    await expect(page.getByText(`${number} gespeichert`)).toBeVisible()
    await expect(again).toBeInViewport()
    // One step back from the list must reach the dashboard. Had saving added the list to the
    // history once more, this step would lead to the job instead.
    await page.goBack()
    await expect(page.getByRole('button', { name: 'Dashboard' })).toHaveAttribute(
      'aria-current',
      'page',
    )
  })

  test(`a job is found by any words, also in another tab (${name})`, async ({ page }) => {
    await page.setViewportSize({ width, height })
    await openReports(page)
    const search = page.getByRole('searchbox')
    await search.fill('mueller arb-01')
    // ARB-010 to ARB-019 are ten jobs, three of them for Garage Hofer AG. The other seven belong
    // to Müller or Mueller, and the search has to treat both spellings alike.
    await expect(status(page, 'Alle')).toHaveAccessibleName('Alle 7')
    await page.getByRole('button', { name: 'Filter' }).click()
    await page.getByRole('combobox', { name: 'Kunde' }).fill('anna')
    await expect(page.getByRole('option', { name: 'Anna Müller' })).toBeVisible()
    await expectAccessible(page)
    await page.keyboard.press('Enter')
    await page.keyboard.press('Escape')
    // Of those seven, 010, 013, 016 and 019 belong to Anna Müller.
    await expect(status(page, 'Alle')).toHaveAccessibleName('Alle 4')

    await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
    await hailEditor(page).start()
    await hailEditor(page).countDents('Dach', 'klein', 20)
    await hailEditor(page).save()
    await search.fill('zh100060')
    // The search is typed among the estimates, but the one hit is a report. The count on the other
    // tab shows it, and the click has to keep the search.
    await page.getByRole('main').getByRole('button', { name: 'Arbeitsrapport 1' }).click()
    await expect(page.getByText('ARB-060')).toBeVisible()
  })
}
