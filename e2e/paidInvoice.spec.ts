/*
 * Checks that a payment outlives the cancelling of its invoice. Both tests begin with the same
 * finished job and its delivered invoice. One lets two windows of the same browser context work
 * against each other, the other opens the application anew between cancelling and billing again.
 * In both, the money received has to count for the invoice that follows.
 */
import type { Page } from '@playwright/test'
import { buildPageScript } from './buildPageScript'
import { openJob, rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, test } from './test'

/** A sent invoice over 1'081 francs, in each of the windows. */
async function openInvoice(tabs: readonly Page[]) {
  const script = await buildPageScript('recordsPage.ts')
  for (const tab of tabs) {
    await openApplication(tab)
    // A message that fades away must not cover what is pressed next.
    await tab.emulateMedia({ reducedMotion: 'reduce' })
  }
  // Saved in the first window only: pages of one context share their storage. The application is
  // already open in all of them by then.
  await tabs[0]?.evaluate(script)
  await tabs[0]?.evaluate(async () => {
    const { estimateRepo } = window.records
    const customerSnapshot = { company: 'Hofer' }
    await estimateRepo.save({
      id: 'job',
      reportNumber: 'ARB-1',
      status: 'Erledigt',
      invoiceId: 'invoice',
      customerName: 'Hofer',
      customerSnapshot,
      totalCHF: 1081,
      estimatePayload: {
        documentType: 'arbeitsrapport',
        jobType: 'HAGEL',
        status: 'Erledigt',
        customerId: 'Hofer',
        // Billed at the total, as every tariff that is not known here.
        profileId: 'later',
      },
    })
    // Invoice and job point at each other: `invoiceId` there, `jobIds` and `lines` here. Net 1000
    // and 81 of VAT at 8.1 % make the 1081 that the job has as its total.
    await estimateRepo.saveInvoice({
      id: 'invoice',
      invoiceNumber: 'RE-001',
      invoiceStatus: 'Rechnung zugestellt',
      deliveredAt: new Date().toISOString(),
      createdAt: new Date().toISOString(),
      currency: 'CHF',
      customerName: 'Hofer',
      customerSnapshot,
      jobIds: ['job'],
      lines: [{ jobId: 'job', amount: 1000 }],
      totals: { netTotal: 1000, vatAmount: 81, gross: 1081, vatRate: 8.1 },
    })
  })
  for (const tab of tabs) await tab.getByRole('button', { name: 'Rechnungen' }).first().click()
}

/** The one that it replaces names it too, further down. */
const invoiceOf = (tab: Page, number: string) =>
  tab.getByRole('row').filter({ hasText: number }).first()

async function choose(tab: Page, invoice: string, action: string) {
  await invoiceOf(tab, invoice).getByRole('button', { name: 'Aktionen' }).click()
  await tab.getByRole('menuitem', { name: action }).click()
}

async function cancel(tab: Page) {
  await tab.getByRole('textbox', { name: 'Stornogrund' }).fill('Falscher Betrag')
  await tab.getByRole('button', { name: 'Stornieren', exact: true }).click()
}

test('of two windows one takes the payment and one cancels: it counts for the new invoice', async ({
  context,
}) => {
  // What a dialog refuses is logged as an error.
  const page = await context.newPage()
  const other = await context.newPage()
  await openInvoice([page, other])
  const amount = page.getByRole('textbox', { name: 'Erhaltener Betrag' })
  const save = page.getByRole('button', { name: 'Speichern' })

  await choose(page, 'RE-001', 'Zahlungseingang erfassen')
  // The amount is typed but not saved while the other window cancels, so the save meets an invoice
  // that has changed in the meantime.
  await amount.fill('900')
  await choose(other, 'RE-001', 'Rechnung stornieren')
  await cancel(other)
  // The new invoice shows that the cancellation is through; without this wait the save could still
  // come first.
  await expect(invoiceOf(other, 'RE-002')).toBeVisible()
  await save.click()
  await expect(page.getByText('RE-001 wurde inzwischen storniert')).toBeVisible()
  // The refusal must leave the typed amount in its field.
  await expect(amount).toHaveValue(/900/)
  await page.keyboard.press('Escape')

  // Now the other way round: the dialog for cancelling is open first, but it is confirmed only
  // after the payment has been saved.
  await choose(other, 'RE-002', 'Rechnung stornieren')
  await choose(page, 'RE-002', 'Zahlungseingang erfassen')
  await amount.fill('900')
  await save.click()
  // The field goes away with its dialog. Only then is the payment through and the cancellation may
  // follow.
  await expect(amount).toHaveCount(0)
  await cancel(other)
  // 1081 less the 900 received for RE-002 leaves 181 to pay on RE-003.
  await expect(invoiceOf(other, 'RE-003')).toContainText('181.00')
})

test('a window that ends between cancelling a paid invoice and billing anew loses no payment', async ({
  page,
}) => {
  await openInvoice([page])
  await invoiceOf(page, 'RE-001').hover()
  await invoiceOf(page, 'RE-001').getByRole('button', { name: 'Auf bezahlt setzen' }).click()
  await expect(page.getByText('RE-001: Bezahlt')).toBeVisible()
  await choose(page, 'RE-001', 'Zahlungseingang erfassen')
  // Setting the invoice to paid has to record the whole total as received, though no amount was
  // typed.
  await expect(page.getByRole('list', { name: 'Erhalten' })).toContainText("1'081.00")
  await expectAccessible(page)
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Arbeitsrapport 1' }).click()
  await openJob(page, 'ARB-1')
  await page.getByRole('button', { name: 'Stornieren & Bearbeiten' }).click()
  await cancel(page)
  await expect(page.getByText('RE-001 wurde storniert. Beim Speichern')).toBeVisible()

  // Stands for the window that ends: the job was open for editing but not saved, so the payment
  // has no new invoice yet.
  await openApplication(page)
  await page.getByRole('button', { name: 'Arbeitsrapport 1' }).click()
  await rowOf(page, 'ARB-1').hover()
  await page.getByRole('button', { name: 'Rechnung erstellen' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Rechnung erstellen' }).click()
  await expect(page.getByText("1'081.00 gilt nun für die neue Rechnung")).toBeVisible()
})
