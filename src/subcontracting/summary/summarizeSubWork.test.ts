import { expect, test } from 'vitest'
import type { SubAssignment } from '../../records/types/subAssignment'
import { summarizeSubWork } from './summarizeSubWork'

const row = (id: string, fields: Partial<SubAssignment>): SubAssignment => ({
  id,
  estimateId: id,
  subcontractorId: 7,
  subcontractorSnapshot: { companyName: 'Meier' },
  currency: 'CHF',
  agreedAmount: 100,
  ...fields,
})

test('owed is what is done and unpaid, paid is what was really paid, each currency apart', () => {
  const assignments = [
    row('working', { workStatus: 'In Arbeit' }),
    row('done', { workStatus: 'Erledigt' }),
    row('stated', {
      workStatus: 'Erledigt',
      subBillingStatementId: 's',
      billingGeneratedAt: '2026-05-02T10:00:00Z',
    }),
    row('euro', { workStatus: 'Erledigt', currency: 'EUR' }),
    row('elsewhere', { workStatus: 'Erledigt', isExternallyBilled: true }),
    row('paid', { workStatus: 'Erledigt', paymentStatus: 'Bezahlt', paidAmount: 95 }),
    row('archived', { workStatus: 'Erledigt' }),
    row('archived and open', { workStatus: 'Zugewiesen' }),
    row('other', { subcontractorId: 8, subcontractorSnapshot: { companyName: 'Huber' } }),
  ]
  const summary = summarizeSubWork({
    assignments,
    statements: new Map([['s', { id: 's', totals: { netTotal: 80 } }]]),
    subcontractors: [{ id: 7, companyName: 'Dellen Meier' }],
    jobs: ['archived', 'archived and open'].map((id) => ({ id, isArchived: true })),
  })
  expect(summary).toEqual([
    {
      key: '7',
      companyName: 'Dellen Meier',
      inWork: 1,
      done: 6,
      owed: new Map([
        ['CHF', 280],
        ['EUR', 100],
      ]),
      paid: new Map([['CHF', 95]]),
    },
    expect.objectContaining({ companyName: 'Huber', inWork: 1, done: 0 }),
  ])
})
