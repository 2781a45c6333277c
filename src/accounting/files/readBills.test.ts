/*
 * Splits a repair between insurer and customer, reads the bills back as an export does, and adds
 * them up. The sums must be those of one undivided bill, whoever pays which part. Each case then
 * takes the split back and expects nothing to remain. Settings and database are shared by the
 * helpers, so they are set up afresh for each case.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { type orderSplit, SPLIT_CAR, splitAsShown, splitJob } from '../../invoicing/split/testSplit'
import { cancelInvoice } from '../../invoicing/takingBack/cancelInvoice'
import { createCreditNote } from '../../invoicing/takingBack/createCreditNote'
import { freshBillingForEachTest } from '../../invoicing/testBilling'
import { db } from '../../storage/database'
import { useSettings } from '../../storage/stores/settings'
import { selectPeriodRowsWithReversals } from '../rows/selectPeriodRowsWithReversals'
import { sumExportRows } from '../sheets/sumExportRows'
import { readBills } from './readBills'

freshBillingForEachTest({ region: 'CH', vatRate: 8.1, mietfahrzeug: { enabled: true } })

/**
 * An empty period leaves out no day, so every invoice and each reversal goes into the sums.
 */
async function sumAll() {
  const { invoices } = await readBills(useSettings.getState())
  const { netTotal, vatAmount, gross } = sumExportRows(selectPeriodRowsWithReversals(invoices, {}))
  return [netTotal, vatAmount, gross]
}

const COMPANY = { vatMode: 'company_full_deduction', selbstbehalt: 200 } as const

/** A repair of 1000.00, and a car of 300.00, both without VAT. */
test.each<[string, Parameters<typeof orderSplit>, number[]]>([
  ['a private customer', [{ selbstbehalt: 500 }], [1000, 81, 1081]],
  ['a company', [COMPANY], [1000, 81, 1081]],
  ['a company, with a car', [COMPANY, 'insurance'], [1300, 105.3, 1405.3]],
  ['a car that the insurer pays', [{ selbstbehalt: 500 }, 'insurance'], [1300, 105.3, 1405.3]],
  ['a car that the customer pays', [{ selbstbehalt: 500 }, 'customer'], [1300, 105.3, 1405.3]],
])('what an insurer pays in part is declared with all of its VAT: %s', async (_, order, sums) => {
  await db.estimates.add(splitJob(1081))
  // The car is stored in each case, also where the split doesn't order it: the first two cases
  // stay at 1000 net, 81 VAT. Where it is billed, 8.1% of 1300 makes 105.30.
  await db.rentalAgreements.add(SPLIT_CAR)
  const [insurance, customer] = await splitAsShown(...order)
  expect(await sumAll()).toEqual(sums)

  // The credit note comes first, so that cancelling meets a split of which 100 are already taken
  // back. Those 100 must not be subtracted twice, nor may the rest of the customer's half stay
  // declared.
  await createCreditNote(customer?.id ?? '', { reason: 'Kulanz', partialGross: 100 })
  await cancelInvoice(insurance?.id ?? '', 'Falsch', 'nothing')
  expect(await sumAll()).toEqual([0, 0, 0])
})
