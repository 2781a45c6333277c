/*
 * Takes a job through its states and checks the list, the focus and the audit log along the way.
 * The first test walks from estimate to accepted, finished, cancelled and restored work in one
 * window. The second keeps a job open in another window while the first cancels and later deletes
 * it, and expects the open window to say so without a reload. Both save their estimates through
 * the repository that the page script puts on the window.
 */
import type { EstimateRecord } from '../src/records/types/estimate'
import { buildPageScript } from './buildPageScript'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, test } from './test'

const estimate = (id: string, customerName: string): EstimateRecord => ({
  id,
  reportNumber: `KOST-${id}`,
  status: 'Entwurf',
  customerName,
  totalCHF: 250,
  estimatePayload: { documentType: 'kostenvoranschlag', jobType: 'HAGEL', status: 'Entwurf' },
})

test('an estimate is accepted, worked on, finished, cancelled and restored', async ({ page }) => {
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(
    async (jobs) => {
      for (const job of jobs) await window.records.estimateRepo.save(job)
    },
    [estimate('001', 'Garage Hofer'), estimate('002', 'Anna Müller')],
  )
  // Found by customer and not by document number, so the same locator serves in the list of
  // estimates and later among the accepted work.
  const row = rowOf(page, 'Garage Hofer')
  const choose = (status: string) => row.getByRole('combobox').selectOption(status)
  const band = (status: string) =>
    page.getByRole('rowgroup', { name: status, exact: true }).filter({ has: row })

  await expect(rowOf(page, 'Anna Müller')).toBeVisible()
  // The row that holds the focus is about to leave the list. The focus must then pass to the
  // remaining row and not get lost.
  await row.getByRole('combobox').focus()
  await choose('Akzeptiert')
  await expect(row).toHaveCount(0)
  await expect(page.getByRole('button', { name: 'Anna Müller' })).toBeFocused()
  await page.getByRole('button', { name: 'Anzeigen' }).click()
  await expect(band('Neu')).toContainText('250.00')
  await expectAccessible(page)

  await row.hover()
  await row.getByRole('button', { name: 'Arbeit beginnen' }).click()
  await expect(band('In Arbeit')).toBeVisible()
  await choose('Erledigt')
  await expect(band('Erledigt')).toBeVisible()

  await choose('Storniert')
  // The first attempt has no reason and must be turned down with a message; the second, with a
  // reason, goes through.
  await page.getByRole('button', { name: 'Stornieren' }).click()
  await expect(page.getByText('Bitte geben Sie einen Stornogrund an.')).toBeVisible()
  await page.getByRole('textbox', { name: 'Stornogrund' }).fill('Doppelt erfasst')
  await page.getByRole('button', { name: 'Stornieren' }).click()
  await expect(row).toHaveCount(0)
  await page.getByRole('button', { name: 'Wiederherstellen' }).click()
  // The job was finished when it was cancelled, yet it comes back as work under way.
  await expect(band('In Arbeit')).toContainText('250.00')

  const history = () =>
    page.evaluate(async () => {
      const events = await window.records.auditService.getLogsForEntity('estimate', '001')
      return events.map(({ eventName }) => eventName).toSorted()
    })
  // Polled, because the log may be complete a little later than the screen. The names are sorted,
  // so the check covers which events were logged and how often, not their order.
  await expect
    .poll(history)
    .toEqual([
      'document.cancelled',
      'document.converted',
      'document.restored',
      'status.changed',
      'status.changed',
      'status.changed',
    ])
})

test('a job that another window cancels or deletes says so before anybody types on', async ({
  page,
  context,
}) => {
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(
    (job) => window.records.estimateRepo.save(job),
    estimate('001', 'Anna Müller'),
  )
  const other = await context.newPage()
  await openApplication(other)
  await other.getByRole('button', { name: 'Anna Müller' }).click()
  const notice = other.getByRole('status').filter({ hasText: 'gesperrt' })
  await expect(other.getByRole('heading', { name: 'KOST-001' }).first()).toBeVisible()
  // Without this check a notice that was there from the start would pass for an answer to the
  // cancellation.
  await expect(notice).toHaveCount(0)

  await page.getByRole('row').getByRole('combobox').selectOption('Storniert')
  await page.getByRole('button', { name: 'Stornieren' }).click()
  await expect(notice).toContainText('Storniert')
  await expectAccessible(other)
  await notice.getByRole('button', { name: 'Wiederherstellen' }).click()
  await expect(notice).toHaveCount(0)
  // Restored in the other window, the job has to return to the list of this one by itself.
  await expect(page.getByRole('button', { name: 'Anna Müller' })).toBeVisible()

  // Deleted straight through the repository, so no click in the list is involved.
  await page.evaluate(() => window.records.estimateRepo.remove('001'))
  await expect(other.getByText('inzwischen gelöscht')).toBeVisible()
})
