/*
 * Checks the rules that hang on a job's status, dates and origin: when finished work counts as
 * left unbilled, which day lists show, what a change of status writes, and under which region a
 * job is saved. The current day is passed in wherever a rule depends on it, so the results don't
 * change with the clock.
 */
import { expect, test } from 'vitest'
import type { DocumentStatus, DocumentType } from '../../engine/documentTypes'
import type { EstimateRecord, JobPayload } from '../types/estimate'
import { getListDisplayDate, statusDatePatch } from './jobDates'
import { resolveSubJobRegion } from './jobRegion'
import { isUnbilledStale, toUnbilledCheckInput, type UnbilledCheckInput } from './jobState'

/**
 * Months count from 0, so this is 31 March at nine in the morning, local time.
 */
const now = new Date(2025, 2, 31, 9)
const finished = { status: 'Erledigt', listDisplayDate: '2025-03-17' } as const

// The limit is inclusive: from 17 to 31 March are 14 days, from the 18th only 13. With NaN as the
// limit a job of the same day still counts, though a bare comparison with NaN would be false. An
// unreadable day never makes a job stale here, even at a limit of 0.
test.each<[UnbilledCheckInput, number, boolean]>([
  [finished, 14, true],
  [{ ...finished, listDisplayDate: '2025-03-18' }, 14, false],
  [{ ...finished, listDisplayDate: '2025-03-31' }, -3, true],
  [{ ...finished, listDisplayDate: '2025-03-31' }, Number.NaN, true],
  [{ ...finished, listDisplayDate: '31.3.' }, 0, false],
  [{ ...finished, status: 'In Arbeit' }, 14, false],
  [{ ...finished, quittungId: 'q' }, 14, false],
  [{ ...finished, externBilledAt: '2025' }, 14, false],
  [{ ...finished, hasLiveInvoice: true }, 14, false],
])('%j is left unbilled for %s days: %s', (job, days, isStale) => {
  expect(isUnbilledStale(job, days, now)).toBe(isStale)
})

test('a live invoice of a job counts without a link', () => {
  const estimatePayload = { listDisplayDate: '2025-01-01' }
  const job: EstimateRecord = { id: 'job', status: 'Erledigt', estimatePayload }
  // The set holds ids of jobs, not of invoices, so the job needs no invoiceId to be found as
  // billed.
  expect(isUnbilledStale(toUnbilledCheckInput(job, new Set()), 7, now)).toBe(true)
  expect(isUnbilledStale(toUnbilledCheckInput(job, new Set(['job'])), 7, now)).toBe(false)
})

test('lists show the first date that can be read', () => {
  const job = { id: 'job', createdAt: '2025-01-02T10:00:00Z' }
  const payload = { listDisplayDate: 'bald', repairDate: '2025-03-04' }
  // 'bald' can't be read and is skipped; the repair date then comes before createdAt, as midnight
  // local time.
  expect(getListDisplayDate({ ...job, estimatePayload: payload })).toEqual(new Date(2025, 2, 4))
  expect(getListDisplayDate(job)).toEqual(new Date('2025-01-02T10:00:00Z'))
  // The result is still a Date, so callers have to test its time, not its presence.
  expect(getListDisplayDate({ id: 'job' }).getTime()).toBeNaN()
})

const today = '2025-03-31'

// A planned 15 April survives the start of work but not its end: done on 31 March, the job gets
// that day. An earlier repair date is kept in both cases. Neither a status before the work nor an
// estimate gets any dates.
test.each<[DocumentType, string | undefined, DocumentStatus, JobPayload]>([
  ['arbeitsrapport', undefined, 'In Arbeit', { repairDate: today, listDisplayDate: today }],
  ['arbeitsrapport', '2025-01-01', 'In Arbeit', { listDisplayDate: today }],
  ['arbeitsrapport', '2025-04-15', 'In Arbeit', { listDisplayDate: today }],
  ['sub_arbeitsrapport', undefined, 'Erledigt', { repairDate: today, listDisplayDate: today }],
  ['arbeitsrapport', '2025-01-01', 'Erledigt', { listDisplayDate: today }],
  ['arbeitsrapport', '2025-04-15', 'Erledigt', { repairDate: today, listDisplayDate: today }],
  ['arbeitsrapport', undefined, 'Neu', {}],
  ['kostenvoranschlag', undefined, 'Erledigt', {}],
])('%s repaired on %s becomes %s', (documentType, repairDate, status, patch) => {
  expect(statusDatePatch({ documentType, repairDate }, status, today)).toEqual(patch)
})

const received = { subJobOrigin: { senderCompany: 'A' } }
/**
 * Both marks are needed to be taken as a report of an own subcontractor; an empty originatedBySub
 * suffices, as just its presence is tested.
 */
const fromOwnSub = {
  originatedBySub: {},
  subJobOrigin: { subOriginKind: 'sub_originated' },
} as const

// A received job without a region falls back to the device's CH, not to the DE of the save. The
// subcontractor's report ignores both its stored AT and the origin in the payload.
test.each([
  ['a received job stays where it is', { id: 'a', region: 'AT', ...received }, received, 'AT'],
  ['without a region it is ours', { id: 'a', ...received }, received, 'CH'],
  ['a new job for a principal goes to his', null, received, 'DE'],
  [
    'a report of an own subcontractor is ours',
    { id: 'a', region: 'AT', ...fromOwnSub },
    received,
    'CH',
  ],
  ['any other job is ours', { id: 'a', region: 'AT' }, {}, 'CH'],
])('%s', (_rule, existingRecord, { subJobOrigin }: Partial<typeof received>, region) => {
  // The stored AT, effective DE and device CH all differ, so each result shows which source was
  // used.
  const regions = { effectiveRegion: 'DE', deviceRegion: 'CH' }
  const save = { existingRecord, payloadSubJobOrigin: subJobOrigin, ...regions }
  expect(resolveSubJobRegion(save)).toBe(region)
})
