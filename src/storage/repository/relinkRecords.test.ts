/*
 * Checks what relinkRecords leaves in the database for split bills, many payments and late
 * payments. Each test puts rows straight into the tables, relinks with nothing counted as deleted,
 * and reads the rows back. The fake IndexedDB has to be imported first, because Dexie looks for
 * the global one as it loads.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { db } from '../database'
import { relinkRecords } from './relinkRecords'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

test('a car that a split bills keeps its link when copies of other devices come in', async () => {
  // Both halves name the same car and each other. They differ in the amount billed for it, 18
  // against 222, and the car must stay linked to the half with 222.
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

test('hundreds of payments go over to the next bills, each with its page', async () => {
  // 300 jobs give 600 invoices, read in three pages of 200. In key order each next bill comes 300
  // places after its cancelled one, so the two are never read in the same page.
  const jobIds = Array.from({ length: 300 }, (_, index) => `job ${index}`)
  const payments = [{ id: 'cash', amount: 100, recordedAt: '2026-03-02' }]
  const bills = jobIds.flatMap((jobId) => [
    {
      id: `cancelled ${jobId}`,
      jobIds: [jobId],
      invoiceStatus: 'Storniert' as const,
      actualPaymentAmount: 100,
      payments: payments.map((payment) => ({ ...payment, id: `${payment.id} ${jobId}` })),
    },
    {
      id: `next ${jobId}`,
      jobIds: [jobId],
      invoiceNumber: `RE-${jobId}`,
      replacesInvoiceIds: [`cancelled ${jobId}`],
    },
  ])
  await db.invoices.bulkAdd(bills)
  await relinkRecords(jobIds, () => false)
  const next = await db.invoices.bulkGet(jobIds.map((jobId) => `next ${jobId}`))
  expect(next.map((bill) => bill?.actualPaymentAmount)).toEqual(jobIds.map(() => 100))
})

test.each([
  ['urs@meier.ch', 0],
  ['anna@hofer.ch', 300],
])(
  'what came in late for a cancelled bill goes over to that of the same customer alone: %s',
  async (email, left) => {
    const payments = [{ id: 'late', amount: 300 }]
    const bill = (id: string, customerName: string, billingEmail: string) => ({
      ...{ id, invoiceNumber: `RE-${id}`, jobIds: ['job'], replacesInvoiceIds: [], customerName },
      customerSnapshot: { billingEmail },
    })
    const cancelled = {
      ...bill('1', 'Garage Meier', 'urs@meier.ch'),
      invoiceStatus: 'Storniert',
    } as const
    await db.invoices.bulkAdd([
      { ...cancelled, payments, actualPaymentAmount: 300 },
      bill('2', 'U. Meier', email),
    ])
    // The second bill is not named here: it has to be found by the job that both bill, as its
    // replacesInvoiceIds is empty.
    await relinkRecords(['1'], () => false)
    const stored = await db.invoices.bulkGet(['1', '2'])
    // With the same email all 300 go over, giving 0 and 300, although the customer names differ.
    // With another email they stay, giving 300 and 0.
    expect(stored.map((row) => row?.actualPaymentAmount ?? 0)).toEqual([left, 300 - left])
  },
)
