/*
 * Fills a fresh database with agreements that differ from one another in a single point, and
 * expects the list to keep just the two that are owed and unbilled.
 */
import { expect, test } from 'vitest'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { listUnbilledRentals } from './listUnbilledRentals'

freshDatabaseForEachTest()

test('cars of the period that nobody has billed are named, unless they cost nothing of their own', async () => {
  const rental = (rentalNumber: string, more: Partial<RentalAgreementRecord> = {}) => ({
    id: rentalNumber,
    rentalNumber,
    dailyRateGross: 60,
    createdAt: '2025-03-28',
    startDate: '2025-03-28',
    endDate: '2025-03-31',
    ...more,
  })
  await db.estimates.add({
    id: 'parking',
    estimatePayload: { parkSurcharges: [{ type: 'Ersatzwagen', priceCHF: 50 }] },
  })
  // MV-4 is billed because this invoice points to it, MV-5 because the agreement itself points to
  // the invoice.
  await db.invoices.add({ id: 'a', invoiceNumber: 'RE-1', rentalAgreementId: 'MV-4' })
  // MV-10 is stored before MV-9 so that sorting by number shows. MV-1 should have ended in March
  // but came back in April, and the return decides.
  await db.rentalAgreements.bulkAdd([
    rental('MV-10'),
    rental('MV-9'),
    rental('MV-1', { returnedAt: '2025-04-02' }),
    rental('MV-2', { kostenlos: true }),
    rental('MV-3', { status: 'cancelled' }),
    rental('MV-4'),
    rental('MV-5', { invoiceId: 'a' }),
    rental('MV-6', { rapportId: 'parking' }),
  ])
  expect(await listUnbilledRentals({ from: '2025-01-01', to: '2025-03-31' })).toEqual([
    'MV-9',
    'MV-10',
  ])
})
