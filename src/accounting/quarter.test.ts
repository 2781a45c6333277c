/*
 * Follows a handful of papers from billing to the VAT return and compares three accounts of the
 * same tax: the printed pages, the generated summary and amounts worked out by hand. Jobs are
 * billed as an invoice, a split, a credit note and a receipt, plus one invoice from before
 * registration. The settings are read as each paper is made, so the order of the steps decides
 * which of them carry tax.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { renderStoredInvoice } from '../documents/invoicePdf/loadInvoicePage'
import { loadReceiptPage } from '../documents/receipt/receiptPdf'
import { round2 } from '../engine/money'
import { sum } from '../engine/sum'
import type { renderHtmlToPdf } from '../host/renderHtmlToPdf'
import { createInvoiceFromJobs } from '../invoicing/fromJobs/createInvoice'
import { splitAsShown, splitJob } from '../invoicing/split/testSplit'
import { createCreditNote } from '../invoicing/takingBack/createCreditNote'
import { freshBillingForEachTest } from '../invoicing/testBilling'
import { issueReceipt, readJobToSettle } from '../receipts/issueReceipt'
import { db } from '../storage/database'
import { useSettings } from '../storage/stores/settings'
import { todayIso } from '../utils/days'
import { readBills } from './files/readBills'
import { generateVatSummarySheets } from './sheets/generateVatSummarySheets'
import { contextOf } from './testBills'

// No PDF is rendered; a stub file with the wanted name stands in, since the amounts are read from
// the HTML.
vi.mock('../host/renderHtmlToPdf', () => ({
  renderHtmlToPdf: vi.fn<typeof renderHtmlToPdf>(async (_, name) => new File(['%PDF'], name)),
}))
freshBillingForEachTest({})

/** What a bookkeeper writes down by hand: the gross of each paper, and the tax that is in it. */
const LEDGER = [1000, 1200, 300, -110, 400, 500]

// The taxes are contained in the gross: 1000 at 10% holds 1000 × 10 / 110 = 90.91, and at 21% it
// holds 173.55. They follow the order of the ledger, whose last entry, the untaxed 500, has none.
test.each([
  ['AU', 10, 'GST', [90.91, 109.09, 27.27, -10, 36.36]],
  ['BE', 21, 'MwSt', [173.55, 208.26, 52.07, -19.09, 69.42]],
])(
  '%s: papers, return and a plain ledger name the same tax',
  async (region, vatRate, tax, taxes) => {
    // The first bill is from before the business was registered.
    useSettings.setState({ region, vatRate, mwstPflichtig: false })
    await db.estimates.bulkAdd(
      [1000, 1500, 400, 500].map((gross, index) =>
        splitJob(gross, {
          id: `${index}`,
          reportNumber: `ARB-${index}`,
          region,
          customerSnapshot: { firstName: 'Anna', surname: 'Meier', country: region },
        }),
      ),
    )
    // This has to be billed before the next line turns the duty on, or the 500 would be taxed as
    // well.
    const untaxed = await createInvoiceFromJobs(['3'])
    useSettings.setState({ mwstPflichtig: true })
    const invoice = await createInvoiceFromJobs(['0'])
    const halves = await splitAsShown({ selbstbehalt: 300 }, 'none', '1')
    // The customer's half comes last: 300 of the 1500, of which 110 are then credited.
    const half = halves.at(-1)?.id ?? ''
    const creditNote = await createCreditNote(half, { reason: 'Politur', partialGross: 110 })
    const shown = await readJobToSettle('2')
    const receipt = await issueReceipt(shown, { paymentMethod: 'cash', paymentDate: todayIso() })
    if (!untaxed || !invoice || !receipt) throw new Error('nothing was billed')

    // The pages stand in the order of the taxes, because the loop pairs them by index. The untaxed
    // invoice is left out for that reason.
    const pages = [
      ...(await Promise.all([invoice, ...halves, creditNote].map(renderStoredInvoice))),
      (await loadReceiptPage(receipt)).html,
    ]
    for (const [index, page] of pages.entries()) {
      // A credit note is looked up by its amount without the sign, -10 as "10.00".
      const amount = Math.abs(taxes[index] ?? 0).toFixed(2)
      // Pages may write a decimal comma, so commas are turned into points before the search.
      expect(page.replaceAll(',', '.')).toContain(amount)
      expect(page).toContain(tax)
    }
    const bills = await readBills(useSettings.getState())
    const year = todayIso().slice(0, 4)
    const period = { dateFrom: `${year}-01-01`, dateTo: `${year}-12-31` }
    const { sheets } = generateVatSummarySheets(bills, period, contextOf(region))
    const amountOf = (label: string) => sheets[0]?.rows.find((row) => row.label === label)?.amount
    // The untaxed 500 counts as turnover and the credit note lowers it: 3290 in all.
    expect(amountOf('Umsatz (brutto)')).toBe(sum(LEDGER))
    expect(amountOf('Befreit (Kleinunternehmer)')).toBe(500)
    // Adding the taxes leaves a tiny binary remainder, which the rounding removes: 253.63 for AU,
    // 484.21 for BE.
    expect(amountOf(`Geschuldete ${tax} (${vatRate}%)`)).toBe(round2(sum(taxes)))
  },
)
