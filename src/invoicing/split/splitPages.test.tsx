/*
 * Bills a job to insurer and customer in several ways, then reads the printed pages back to see
 * that their figures agree. Each case stores the job and the rental agreement, creates the bills
 * through the helpers of testSplit and parses the HTML of their pages into amounts. A credit note
 * for each bill goes the same way. The fake IndexedDB is imported first, so that the global is in
 * place before the database module loads.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { readPrintedCode } from '../../documents/qrBill/testQrCode'
import { round2 } from '../../engine/money'
import type { SplitChoices } from '../../records/insurance/splitChoices'
import { db } from '../../storage/database'
import { createCreditNote } from '../takingBack/createCreditNote'
import { freshBillingForEachTest } from '../testBilling'
import { SPLIT_CAR, splitAsShown, splitJob } from './testSplit'

freshBillingForEachTest({
  region: 'CH',
  vatRate: 8.1,
  mietfahrzeug: { enabled: true },
  company: 'Dellen AG',
  postalCode: '8640',
  city: 'Rapperswil',
  iban: 'CH93 0076 2011 6238 5295 7',
  qrSlipEnabled: true,
})

/**
 * Takes the last cell of a row without currency and thousands marks: "CHF 1'081.00" gives 1081. An
 * empty or missing cell gives 0, not NaN.
 */
const readAmount = (row: Element) =>
  Number((row.lastElementChild?.textContent ?? '').replace(/[^\d.-]/g, ''))

async function print(id: string) {
  const page = new DOMParser().parseFromString((await loadInvoicePage(id))?.html ?? '', 'text/html')
  const totals = [...page.querySelectorAll('.totals tr:not(.detail)')].map(readAmount)
  // The last row of the table body is dropped, so the rows of a credit note are added up without
  // it.
  const rows = [...page.querySelectorAll('.rows > tbody > tr:not(.details)')].slice(0, -1)
  // In a Swiss QR code the data stand on separate lines, and index 18, counted from zero, is the
  // amount.
  return { totals, rows: rows.map(readAmount), asked: readPrintedCode(page)?.split('\r\n')[18] }
}

/** Down the column, past each total that says what was added up so far. */
const addUp = (amounts: readonly number[]) =>
  amounts.reduce((sum, amount) => (amount === sum ? sum : round2(sum + amount)), 0)

const COMPANY = { vatMode: 'company_full_deduction', selbstbehalt: 200 } as const
const SHARED = {
  ...COMPANY,
  deductibleMode: 'partial_absorb',
  workshopAbsorptionValue: 50,
} as const

test.each<[string, Partial<SplitChoices>, 'insurance' | 'customer' | 'none']>([
  ['private', { selbstbehalt: 200 }, 'none'],
  ['private, the customer pays the car', { selbstbehalt: 200 }, 'customer'],
  ['company', COMPANY, 'none'],
  ['company, the workshop gives something away', SHARED, 'none'],
  ['the same, the insurer pays the car', SHARED, 'insurance'],
  ['the same, the customer pays the car', SHARED, 'customer'],
])('both bills and their credit notes add up: %s', async (_, choices, billedTo) => {
  await db.estimates.add(splitJob(1081))
  await db.rentalAgreements.add(SPLIT_CAR)
  for (const { id, totals } of await splitAsShown(choices, billedTo)) {
    const gross = totals?.gross ?? 0
    const bill = await print(id)
    // addUp skips a figure that equals the sum so far: 1000, 81, 1081 comes to 1081, not 2162. The
    // last total must be the gross as well.
    expect([addUp(bill.totals), bill.totals.at(-1)]).toEqual([gross, gross])
    expect(bill.asked).toBe(gross.toFixed(2))
    const credit = await print((await createCreditNote(id, { reason: 'Kulanz' })).id)
    expect(credit.totals).toEqual([gross])
    expect(addUp(credit.rows)).toBe(gross)
  }
})
