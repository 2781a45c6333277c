/*
 * Bills and cancels finished jobs, first in one window and then in two that get in each other's
 * way. The two windows are pages of one browser context and so work on the same stored records.
 * For the conflicts, the helpers bring a window as far as its last button and return that button,
 * which lets a test decide in which order the clicks happen.
 */
import type { Page } from '@playwright/test'
import { finishedReport, openReports } from './pages/finishedJobs'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, test } from './test'

/**
 * The company doubles as customer id, so jobs with different companies belong to different
 * customers.
 */
const finished = (id: string, company: string) =>
  finishedReport(id, {
    customerName: company,
    customerSnapshot: { company },
    totalCHF: 1081,
    estimatePayload: { customerId: company },
  })

test('finished work becomes an invoice, and a cancelled one is replaced', async ({ page }) => {
  // A message that is just fading away has too little contrast.
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await openReports([page], [finished('1', 'Hofer')])
  await rowOf(page, 'ARB-1').hover()
  await page.getByRole('button', { name: 'Rechnung erstellen' }).click()
  // The button in the row merely opens the dialog; the one of the same name inside it creates the
  // invoice.
  await page.getByRole('dialog').getByRole('button', { name: 'Rechnung erstellen' }).click()
  const preview = page.getByRole('dialog', { name: 'Rechnung RE-001' })
  await expect(preview.frameLocator('iframe').getByText('RE-001').first()).toBeVisible()
  await page.keyboard.press('Escape')
  await rowOf(page, 'ARB-1').getByRole('button', { name: 'verrechnet' }).click()
  await expect(rowOf(page, 'RE-001')).toContainText("1'081.00")

  await rowOf(page, 'RE-001').getByRole('button', { name: 'Aktionen' }).click()
  await page.getByRole('menuitem', { name: 'Rechnung stornieren' }).click()
  await expectAccessible(page)
  await page.getByRole('textbox', { name: 'Stornogrund' }).fill('Falscher Kunde')
  await page.getByRole('button', { name: 'Stornieren' }).click()
  // Cancelling RE-001 puts a new invoice in its place, with the next number and the same amount.
  await expect(rowOf(page, 'RE-002').first()).toContainText("1'081.00")
})

/** Each gives the button that does it, once the question is on screen. */
const bill = async (tab: Page, job: string) => {
  await rowOf(tab, job).hover()
  await rowOf(tab, job).getByRole('button', { name: 'Rechnung erstellen' }).click()
  return tab.getByRole('dialog').getByRole('button', { name: 'Rechnung erstellen' })
}

/**
 * The reason is filled in here already, so that a single click is left to the caller.
 */
const cancel = async (tab: Page, job: string) => {
  await rowOf(tab, job).getByRole('combobox').selectOption('Storniert')
  await tab.getByRole('textbox', { name: 'Stornogrund' }).fill('Doppelt erfasst')
  return tab.getByRole('dialog').getByRole('button', { name: 'Stornieren' })
}

test('of two windows that bill at the same moment, each gets a number of its own', async ({
  page,
  context,
}) => {
  const other = await context.newPage()
  await openReports([page, other], [finished('1', 'Hofer'), finished('2', 'Müller')])
  // The dialogs are opened one after the other, but both are open before the first click, so the
  // two clicks can fall together.
  const buttons = [await bill(page, 'ARB-1'), await bill(other, 'ARB-2')]
  await Promise.all(buttons.map((button) => button.click()))
  const titles = [page, other].map((tab) => tab.getByRole('heading', { name: /^Rechnung RE-\d+$/ }))
  const numbers = await Promise.all(titles.map((title) => title.textContent()))
  // Either window may come first, so the numbers are sorted before they are compared.
  expect(numbers.toSorted()).toEqual(['Rechnung RE-001', 'Rechnung RE-002'])
})

test('of two windows that bill and cancel one job, the second is refused and told why', async ({
  page,
  context,
}) => {
  const other = await context.newPage()
  await openReports([page, other], [finished('1', 'Hofer'), finished('2', 'Müller')])
  // What is refused is logged as an error too, which the first window must not have.
  const lateBill = await bill(other, 'ARB-1')
  await (await cancel(page, 'ARB-1')).click()
  // Once the row has gone the cancellation has gone through, and the click that follows is surely
  // the late one.
  await expect(rowOf(page, 'ARB-1')).toHaveCount(0)
  await lateBill.click()
  await expect(other.getByRole('alert').getByText('ARB-1 ist storniert.')).toBeVisible()

  // The same conflict the other way round: the question about cancelling is open before the other
  // window bills the job.
  const lateCancel = await cancel(other, 'ARB-2')
  await (await bill(page, 'ARB-2')).click()
  await expect(page.getByRole('heading', { name: 'Rechnung RE-001', exact: true })).toBeVisible()
  await lateCancel.click()
  await expect(other.getByText(/ist mit Rechnung RE-001 verrechnet/)).toBeVisible()
  // A refusal must not cost the user the reason already typed.
  await expect(other.getByRole('textbox', { name: 'Stornogrund' })).toHaveValue('Doppelt erfasst')
  const invoices = await page.evaluate(() => window.records.estimateRepo.listInvoices())
  // Job 2 is billed once, and the refused attempt on job 1 has left no invoice behind.
  expect(invoices.map(({ jobIds }) => jobIds)).toEqual([['2']])
})
