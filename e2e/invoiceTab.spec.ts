/*
 * Follows invoices through their tab: one written by hand, paid in part and closed with a credit
 * note, then two sent in one mail, then the cards on a touch screen. The first test builds its
 * data through the dialogs, while the others store finished records and begin at the list. Amounts
 * are chosen so that the totals on screen can be worked out by hand.
 */
import type { InvoiceRecord } from '../src/records/types/invoice'
import { buildPageScript } from './buildPageScript'
import { startWith } from './pages/startWith'
import { expect, expectAccessible, startApplication, test } from './test'

test('an invoice by hand is written, paid in parts and its rest credited', async ({ page }) => {
  await startApplication(page)
  await page.getByRole('button', { name: 'Rechnungen', exact: true }).click()
  await page.getByRole('button', { name: 'Manuelle Rechnung' }).click()
  // The locator is resolved anew at each use, so it stands for whichever dialog is open: the
  // invoice first, later the payment and the credit.
  const dialog = page.getByRole('dialog')
  await dialog.getByLabel('Firma').fill('Garage Hofer AG')
  await dialog.getByLabel('Beschreibung').fill('Ersatzwagen')
  await dialog.getByLabel('Einzelpreis').fill('1000')
  await dialog.getByLabel('Einzelpreis').press('Enter')
  // Enter in the price adds a line and moves on to its description. The new line is still empty
  // and adds nothing: 1000 plus 8.1 % VAT stays 1081.
  await expect(dialog.getByLabel('Beschreibung').last()).toBeFocused()
  await expect(dialog).toContainText("CHF 1'081.00")
  await expectAccessible(page)
  await dialog.getByRole('button', { name: 'Rechnung erstellen' }).click()

  const row = page.getByRole('row').filter({ hasText: 'Garage Hofer AG' }).first()
  await expect(row).toContainText('RE-001')
  await expectAccessible(page)
  const choose = async (action: string) => {
    await row.getByRole('button', { name: 'Aktionen' }).click()
    await page.getByRole('menuitem', { name: action }).click()
  }
  await choose('Zahlungseingang')
  // 1081 less 581 leaves 500 open, so the invoice counts as paid in part.
  await dialog.getByLabel('Erhaltener Betrag').fill('581')
  await dialog.getByRole('button', { name: 'Speichern' }).click()
  await expect(row).toContainText('Teilbezahlt')

  await choose('Restbetrag')
  await expectAccessible(page)
  await dialog.getByRole('button', { name: 'Speichern' }).click()
  // The remaining 500 are credited under a number of their own, and the invoice is settled
  // although just 581 came in.
  await expect(row).toContainText('GS-001')
  await expect(row).toContainText('Bezahlt')

  await page.keyboard.press('Control+k')
  // Typing goes to the focused element, so the search field must have the focus before the first
  // letter.
  await expect(page.getByRole('combobox', { name: 'Suche überall' })).toBeFocused()
  await page.keyboard.type('garage hof')
  await page.getByRole('option', { name: 'RE-001 Garage Hofer AG' }).click()
  const invoice = page.getByRole('row').filter({ hasText: 'RE-001' }).first()
  await expect(invoice).toBeInViewport()
})

/**
 * The number serves as the id too, which lets another invoice point to this one by 'RE-001'. The
 * VAT of 81 is 8.1 % of 1000.
 */
const sent = (number: string): InvoiceRecord => ({
  id: number,
  updatedAt: '2026-01-05',
  createdAt: '2026-01-05',
  invoiceNumber: number,
  invoiceStatus: 'Rechnung erstellt',
  customerSnapshot: { company: 'Garage Hofer AG', email: 'info@hofer.ch' },
  lines: [{ reportNumber: `ARB-${number}`, amount: 1000 }],
  totals: { netTotal: 1000, vatAmount: 81, gross: 1081, vatRate: 8.1 },
})

test('the invoices of a customer go out in one mail', async ({ page }) => {
  await startApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  // The function runs in the page and cannot see variables of the test, so the invoices are handed
  // over as an argument.
  await page.evaluate(async (invoices) => {
    for (const invoice of invoices) await window.records.estimateRepo.saveInvoice(invoice)
  }, ['RE-001', 'RE-002'].map(sent))
  await page.getByRole('button', { name: 'Rechnungen 2' }).click()
  await page.getByRole('checkbox', { name: 'Alle auswählen' }).check()
  const selection = page.getByRole('region', { name: 'Auswahl' })
  // Two invoices of 1081 each.
  await expect(selection).toContainText("CHF 2'162.00")
  await expectAccessible(page)
  await selection.getByRole('button', { name: 'E-Mail senden' }).click()
  const mail = page.getByRole('dialog')
  await expect(mail.getByLabel('Betreff')).toHaveValue('Rechnung RE-001, RE-002')
  await expect(mail.getByRole('checkbox', { name: /RE-001/ })).toBeChecked()
  await expect(mail.getByRole('checkbox', { name: /RE-002/ })).toBeChecked()
})

test.describe('with a finger', () => {
  // Tapping needs a context with touch, and the small viewport brings up the cards; both apply to
  // this group alone.
  test.use({ hasTouch: true, isMobile: true, viewport: { width: 390, height: 844 } })

  test('the whole card opens the invoice, and the menu leads to its job and to the one it replaces', async ({
    page,
  }) => {
    const job = { id: 'job', reportNumber: 'ARB-7', rego: 'ZH 7' }
    const invoice: InvoiceRecord = {
      ...sent('RE-002'),
      lines: [{ jobId: job.id, reportNumber: job.reportNumber, amount: 1000 }],
      replacesInvoiceId: 'RE-001',
      replacesInvoiceNumber: 'RE-001',
    }
    await startWith(page, [job], [sent('RE-001'), invoice])
    await page.getByRole('button', { name: 'Rechnungen 2' }).tap()
    // The plate comes from the job, and only RE-002 has a line with its id, so the plate picks out
    // that card.
    const card = page.getByRole('listitem').filter({ hasText: 'ZH 7' })
    // The list of states lies below the left end of the plate.
    for (const place of ['RE-002', 'RE-001', 'ZH 7']) {
      // The text itself need not be what receives the tap, so force skips Playwright's check for
      // that. The position counts from the upper left corner of the text. Even a tap on RE-001,
      // the number of the replaced invoice, has to open RE-002.
      await card.getByText(place).tap({ position: { x: 4, y: 18 }, force: true })
      await expect(page.getByRole('heading', { name: 'Rechnung RE-002' })).toBeVisible()
      await page.goBack()
      // The next tap has to wait until the invoice is gone and the list is back.
      await expect(page.getByRole('heading', { name: 'Rechnung RE-002' })).toBeHidden()
    }
    // The list of the card above ends where the next one begins.
    const next = page
      .getByRole('listitem')
      .filter({ has: page.getByRole('combobox') })
      .last()
    // Four pixels below its upper edge the tap must already belong to this card, and so open
    // RE-001.
    await next.tap({ position: { x: 45, y: 4 }, force: true })
    await expect(page.getByRole('heading', { name: 'Rechnung RE-001' })).toBeVisible()
    await page.goBack()
    await expect(page.getByRole('heading', { name: 'Rechnung RE-001' })).toBeHidden()
    await card.getByRole('button', { name: 'Aktionen' }).tap()
    await expect(page.getByRole('menuitem', { name: 'RE-001 anzeigen' })).toBeVisible()
    await page.getByRole('menuitem', { name: 'Auftrag ARB-7 anzeigen' }).tap()
    await expect(page.getByRole('row').filter({ hasText: 'ARB-7' })).toBeVisible()
  })
})
