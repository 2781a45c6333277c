/*
 * Saves invoices, credit notes and jobs to a fake IndexedDB, loads the page of invoice 'i' and
 * compares the open amount in its totals with the amount in its QR code. The cases go through
 * print, which saves, renders and reads both figures back. Most start from one invoice of 1000 net
 * and 81 VAT and change what was paid, credited or written off.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test } from 'vitest'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useSettings } from '../../storage/stores/settings'
import { readPrintedCode } from '../qrBill/testQrCode'
import { loadInvoicePage } from './loadInvoicePage'

freshDatabaseForEachTest()

beforeEach(() => {
  const company = { company: 'Dellen AG', postalCode: '8640', city: 'Rapperswil' }
  const iban = 'CH93 0076 2011 6238 5295 7'
  // The true replaces the whole state instead of merging into it, so no setting of an earlier test
  // stays behind.
  useSettings.setState({ region: 'CH', vatRate: 8.1, qrSlipEnabled: true, ...company, iban }, true)
})

/**
 * With a VAT of 0 the && gives a rate of 0 too: total(1000, 0) was billed without VAT, total(1000,
 * 81) at 8.1%.
 */
const total = (netTotal: number, vatAmount: number): Partial<InvoiceRecord> => ({
  totals: { netTotal, vatAmount, gross: netTotal + vatAmount, vatRate: vatAmount && 8.1 },
})

/**
 * Its line names no job, so the amount stays at the stored 1000.
 */
const INVOICE: InvoiceRecord = {
  id: 'i',
  invoiceNumber: 'RE-042',
  invoiceStatus: 'Zahlungserinnerung',
  createdAt: '2026-06-01T08:00:00Z',
  currency: 'CHF',
  lines: [{ amount: 1000 }],
  ...total(1000, 81),
}

const credit = (fields: Partial<InvoiceRecord>): InvoiceRecord => ({
  id: 'credit',
  invoiceNumber: 'GS-1',
  invoiceType: 'credit_note',
  invoiceStatus: 'Gutschrift erstellt',
  creditNoteForInvoiceId: 'i',
  currency: 'CHF',
  ...fields,
})

/** The totals of the page from the grand total on, and what its code asks for. */
async function print(invoice: Partial<InvoiceRecord>, others: readonly InvoiceRecord[] = []) {
  // Credit notes must be saved before the page is loaded, as findOutstanding reads them from the
  // repository.
  for (const stored of [{ ...INVOICE, ...invoice }, ...others])
    await estimateRepo.saveInvoice(stored)
  const loaded = await loadInvoicePage('i')
  const page = new DOMParser().parseFromString(loaded?.html ?? '', 'text/html')
  const totals = [...page.querySelectorAll('.totals .grand')].map(({ textContent }) => textContent)
  return { totals, asked: readPrintedCode(page)?.split('\r\n')[18] }
}

/**
 * 462.53 and 37.47 make 500.00, which leaves 581.00 of 1081.00.
 */
const HALF = credit(total(462.53, 37.47))
/**
 * No payment is recorded here: the status alone brings what is open to 0.00.
 */
const PAID: Partial<InvoiceRecord> = { invoiceStatus: 'Rechnung bezahlt' }

test.each<[string, Partial<InvoiceRecord>, InvoiceRecord[], string | undefined, string?]>([
  ['nothing is paid', {}, [], undefined, '1081.00'],
  ['a part is paid', { actualPaymentAmount: 900 }, [], '181.00', '181.00'],
  ['a part is credited', {}, [HALF], '581.00', '581.00'],
  [
    'that credit was cancelled',
    {},
    [{ ...HALF, invoiceStatus: 'Storniert' }],
    undefined,
    '1081.00',
  ],
  ['all is credited', {}, [credit(total(1000, 81))], '0.00'],
  ['it is paid', PAID, [], '0.00'],
  ['the rest is written off', { actualPaymentAmount: 1000, writeOffAmount: 81 }, [], '0.00'],
  [
    'it replaces one that was paid',
    {
      invoiceStatus: 'Rechnung erstellt',
      replacesInvoiceNumber: 'RE-041',
      actualPaymentAmount: 1081,
    },
    [],
    '0.00',
  ],
  ['more than all is paid', { actualPaymentAmount: 1100 }, [], '0.00'],
])('page and slip ask for what is open when %s', async (_, invoice, others, open, asked) => {
  const rows = open === undefined ? [] : [`OffenCHF${open}`]
  expect(await print(invoice, others)).toEqual({
    totals: ["GesamttotalCHF1'081.00", ...rows],
    asked,
  })
})

test('what is open is reckoned from the total as its job is now', async () => {
  // The job now comes to 2162 while the invoice was stored with 1081. After a payment of 900 that
  // leaves 1262, where the stored total would give 181.
  const estimatePayload = { profileId: 'bvat_2025', mwstRateUsed: 8.1 }
  await estimateRepo.save({ id: 'job', totalCHF: 2162, estimatePayload })
  const following: Partial<InvoiceRecord> = {
    invoiceStatus: 'Rechnung erstellt',
    lines: [{ jobId: 'job', amount: 1000 }],
  }
  expect(await print({ ...following, actualPaymentAmount: 900 })).toEqual({
    totals: ["GesamttotalCHF2'162.00", "OffenCHF1'262.00"],
    asked: '1262.00',
  })
})

test('who pays no VAT here is credited without it', async () => {
  const vatExemptionType = 'reverse_charge'
  // The note was stored with 40.50 of VAT, but the invoice bears none, so only its net counts:
  // 1000 less 500, not less 540.50.
  const old = { totals: { netTotal: 500, vatAmount: 40.5, gross: 540.5, vatRate: 8.1 } }
  const printed = await print({ vatExemptionType, ...total(1000, 0) }, [credit(old)])
  expect(printed.totals).toEqual(["GesamttotalCHF1'000.00", 'OffenCHF500.00'])
})

test('neither a credit note nor a cancelled invoice asks for anything', async () => {
  // The payment of 900 would leave 181 open if findOutstanding did not stop at the status first.
  const cancelled: Partial<InvoiceRecord> = { invoiceStatus: 'Storniert', actualPaymentAmount: 900 }
  expect(await print(cancelled)).toEqual({ totals: ["GesamttotalCHF1'081.00"], asked: undefined })
  // The note takes the id 'i' because print loads the page of that id.
  const note = await print(credit({ id: 'i', creditNoteForInvoiceId: 'other', ...PAID }))
  expect(note).toEqual({ totals: ["GutschriftbetragCHF1'081.00"], asked: undefined })
})
