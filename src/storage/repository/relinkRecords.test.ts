import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { db } from '../database'
import { relinkRecords } from './relinkRecords'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

test('a car that a split bills keeps its link when copies of other devices come in', async () => {
  const half = (id: string, splitPairInvoiceId: string, rentalBilledAmount: number) => ({
    id,
    invoiceNumber: `RE-${id}`,
    rentalAgreementId: 'rental',
    splitPairInvoiceId,
    customerSnapshot: { rentalBilledAmount },
  })
  await db.invoices.bulkAdd([half('insurer', 'customer', 18), half('customer', 'insurer', 222)])
  await db.rentalAgreements.add({ id: 'rental', invoiceId: 'customer' })
  await relinkRecords(['rental'], () => false)
  expect(await db.rentalAgreements.get('rental')).toEqual({ id: 'rental', invoiceId: 'customer' })
})
