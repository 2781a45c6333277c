/*
 * Feeds summarizeSubWork one mixed set of assignments, a statement, a subcontractor record and
 * jobs, and compares the whole summary at once. The ids tie the sources together: a row and a job
 * with the same id are one piece of work. Each row differs from the default in what its id tells,
 * so a wrong sum points to the rule that broke.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import type { OriginatedBySub } from '../../records/types/partnerWork'
import type { SubAssignment } from '../../records/types/subAssignment'
import { summarizeSubWork } from './summarizeSubWork'

/**
 * Without other fields a row is worth 100 CHF and belongs to subcontractor 7; with no workStatus
 * it counts as in work.
 */
const row = (id: string, fields: Partial<SubAssignment>): SubAssignment => ({
  id,
  estimateId: id,
  subcontractorId: 7,
  subcontractorSnapshot: { companyName: 'Meier' },
  currency: 'CHF',
  agreedAmount: 100,
  ...fields,
})

/**
 * Of the net of 1000 in a report this gives 800.
 */
const PERCENTAGE = { type: 'percentage', percentage: 80 } as const

/** Written by him for this business, for a net of 1000. */
const report = (id: string, origin: OriginatedBySub): EstimateRecord => ({
  id,
  originatedBySub: {
    subCompany: 'Dellen Meier GmbH',
    subBranding: { vatNumber: 'CHE-1' },
    jobExtras: { netAfterDiscount: 1000 },
    assignmentTerms: { paymentModel: PERCENTAGE },
    ...origin,
  },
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
    row('partly', { workStatus: 'Erledigt', paymentStatus: 'Teilbezahlt', paidAmount: 60 }),
    row('archived', { workStatus: 'Erledigt' }),
    row('archived and open', { workStatus: 'Zugewiesen' }),
    row('other', { subcontractorId: 8, subcontractorSnapshot: { companyName: 'Huber' } }),
  ]
  // The report says 'Dellen Meier GmbH' and the record 'Dellen Meier', so the shared VAT number
  // has to bring both under key 7.
  const summary = summarizeSubWork({
    assignments,
    statements: new Map([['s', { id: 's', totals: { netTotal: 80 } }]]),
    subcontractors: [{ id: 7, companyName: 'Dellen Meier', vatNumber: 'CHE-1' }],
    jobs: [
      ...['archived', 'archived and open'].map((id) => ({ id, isArchived: true })),
      report('own', {}),
      report('own and paid', { paidAt: '2026-05-01T10:00:00Z', paidAmount: 750 }),
      // It was given to him as well, and is counted there.
      report('done', {}),
    ],
  })
  // Done, stated and archived owe 100 + 80 + 100 = 280, partly 100 - 60 = 40, and own 800. Seven
  // given jobs and two reports make 9 done; 'archived and open' counts nowhere.
  expect(summary).toMatchObject([
    {
      key: '7',
      companyName: 'Dellen Meier',
      ...{ inWork: 1, done: 9, externallyBilled: 1 },
      owed: new Map([
        ['CHF', 280 + 40 + 800],
        ['EUR', 100],
      ]),
      paid: new Map([['CHF', 95 + 60 + 750]]),
    },
    { companyName: 'Huber', inWork: 1, done: 0 },
  ])
})
