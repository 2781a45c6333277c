/*
 * Checks how a job is recognised as subcontracted, when a correction or an update is due to the
 * other side, and whose company name is shown. The assignments come in as a map by job id and a
 * set of cancelled ids, and times are compared by their order, so single digits are enough here.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../types/estimate'
import {
  hasSubInvolvement,
  isAuftraggeberBilledJob,
  isSubCorrectionPending,
  isSubDelegatedJob,
  isSubUpdatePending,
  resolveSubCompanyName,
} from './subJobs'

const report = { estimatePayload: { documentType: 'arbeitsrapport' } } as const
const estimate = { estimatePayload: { documentType: 'kostenvoranschlag' } } as const
const startedForPrincipal = { subJobOrigin: { subOriginKind: 'sub_originated' } } as const

// A live assignment makes a work report delegated, but not an estimate. A job started for a
// principal is billed to him until originatedBySub marks it as one that came from the
// subcontractor.
test.each<[Partial<EstimateRecord>, boolean, boolean]>([
  [report, false, false],
  [{ ...report, id: 'assigned' }, true, false],
  [{ ...estimate, id: 'assigned' }, false, false],
  [{ ...report, subcontractorAssignmentId: 'live' }, true, false],
  [{ ...report, subcontractorAssignmentId: 'cancelled' }, false, false],
  [{ ...estimate, subcontractorAssignmentId: 'live' }, false, false],
  [{ estimatePayload: { documentType: 'sub_arbeitsrapport' } }, true, true],
  [startedForPrincipal, true, true],
  [{ ...startedForPrincipal, originatedBySub: {} }, true, false],
])(
  '%j is work of a subcontractor: %s, billed to a principal: %s',
  (fields, isDelegated, isBilled) => {
    // The fields come last so that a case can replace the id by 'assigned', the one job the map
    // knows.
    const job = { id: 'job', ...fields }
    const live = new Map([['assigned', { id: 'live' }]])
    expect(isSubDelegatedJob(job, live, new Set(['cancelled']))).toBe(isDelegated)
    expect(isAuftraggeberBilledJob(job)).toBe(isBilled)
  },
)

test('a job is involved by its own marks or by a live assignment', () => {
  const rows = [{ id: 'a', estimateId: 'job' }, { id: 'b' }]
  // The assignment is matched by the job id in the last argument, not by the id of the record,
  // which is x here.
  expect(hasSubInvolvement({ id: 'x' }, rows, new Set(), 'job')).toBe(true)
  expect(hasSubInvolvement({ id: 'x' }, rows, new Set(['a']), 'job')).toBe(false)
  expect(hasSubInvolvement(null, rows, new Set(), undefined)).toBe(false)
  expect(hasSubInvolvement({ id: 'x', originatedBySub: {} }, [], new Set(), undefined)).toBe(true)
})

// A change counts from the import, or from the last correction sent: after one at 3, a change at 3
// is settled and one at 4 is pending. Where figuresChangedAt is set, it decides instead of
// updatedAt, so 9 is ignored once the figures of 3 were sent. Without an import nothing is
// pending.
test.each([
  [{}, '5', false],
  [{ importedAt: '2' }, undefined, false],
  [{ importedAt: '2' }, '2', false],
  [{ importedAt: '2' }, '3', true],
  // It was only billed, or marked.
  [{ importedAt: '2', workWrittenAt: '1' }, '3', false],
  [{ importedAt: '2', correctionSentAt: '3' }, '3', false],
  [{ importedAt: '2', correctionSentAt: '3' }, '4', true],
  [{ importedAt: '2', figuresChangedAt: '3' }, '2', true],
  [{ importedAt: '2', figuresChangedAt: '3', correctionSentAt: '3' }, '9', false],
])(
  'a report with %j and a change at %s needs a correction: %s',
  (originatedBySub, updatedAt, isPending) => {
    expect(isSubCorrectionPending({ id: 'job', originatedBySub, updatedAt })).toBe(isPending)
  },
)

// The change must be strictly later than the export, and a job that was never exported has nothing
// to update.
test('an update is due when the figures changed after the export', () => {
  expect(isSubUpdatePending({ id: 'a', figuresChangedAt: '3', jobExportSentAt: '2' })).toBe(true)
  expect(isSubUpdatePending({ id: 'a', figuresChangedAt: '2', jobExportSentAt: '2' })).toBe(false)
  expect(isSubUpdatePending({ id: 'a', figuresChangedAt: '2' })).toBe(false)
})

// Each step takes one source away, so the next in line has to supply the name: A, then B, then C.
test('the company is that of the report, of the assignment, of the sender', () => {
  const assignment = { id: 'a', subcontractorSnapshot: { companyName: 'B' } }
  const job = { id: 'job', subJobOrigin: { senderCompany: 'C' } }
  expect(resolveSubCompanyName({ ...job, originatedBySub: { subCompany: 'A' } }, assignment)).toBe(
    'A',
  )
  expect(resolveSubCompanyName(job, assignment)).toBe('B')
  expect(resolveSubCompanyName(job, undefined)).toBe('C')
})
