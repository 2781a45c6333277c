/*
 * Checks which of work and payment decides the state, which list filters a job passes, and how
 * marker labels and reasons are cleaned. Each filter case runs its job through the whole list of
 * names, so the expected array also tells which filters must not match.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../types/estimate'
import type { SubAssignment } from '../types/subAssignment'
import { getSubBookedMarkerLabel, sanitizeExternBilledReason } from './subJobMarks'
import { getSubState, matchesSubFilter } from './subState'

// Cancelled work outranks a payment, and a full payment outranks unfinished work; a part payment
// leaves finished work open.
test.each([
  ['Storniert', 'Bezahlt', 'storniert'],
  ['In Arbeit', 'Bezahlt', 'bezahlt'],
  ['Erledigt', 'Teilbezahlt', 'offen'],
  ['In Arbeit', 'Offen', 'inArbeit'],
  ['Zugewiesen', undefined, 'zugewiesen'],
] as const)('work %s and payment %s are %s', (work, payment, state) => {
  expect(getSubState(work, payment)).toBe(state)
})

const principalReport = { subJobOrigin: { subOriginKind: 'sub_originated' } } as const
const done: SubAssignment = { id: 'a', workStatus: 'Erledigt' }

test.each<[string, Partial<EstimateRecord>, SubAssignment | undefined, string[]]>([
  ['delegated and done', {}, done, ['offen']],
  ['delegated and paid', {}, { ...done, paymentStatus: 'Bezahlt' }, ['bezahlt']],
  ['came back unpaid', { originatedBySub: {} }, undefined, ['offen']],
  ['came back and is paid', { originatedBySub: { paidAt: '2025' } }, undefined, ['bezahlt']],
  [
    'for a principal, in work',
    { ...principalReport, status: 'In Arbeit' },
    undefined,
    ['inArbeit'],
  ],
  ['for a principal, done', { ...principalReport, status: 'Erledigt' }, undefined, ['offen']],
  [
    'for a principal, on a paid statement',
    { ...principalReport, id: 'paid', status: 'Erledigt', invoiceId: 'i' },
    undefined,
    ['verrechnet', 'bezahlt'],
  ],
  [
    'billed elsewhere, booked and passed on',
    { externBilledAt: '2025', subBookedAt: '2025', subJobOrigin: { forwardedTo: {} } },
    undefined,
    ['verrechnet', 'verbucht', 'weitergegeben'],
  ],
])('a job that is %s', (_name, fields, assignment, filters) => {
  // The expected arrays must keep the order of this list. `unknown` is no filter and shows that
  // such a name matches nothing.
  const all = ['verrechnet', 'inArbeit', 'offen', 'bezahlt', 'verbucht', 'weitergegeben', 'unknown']
  // The fields are spread after the default id, so the case with the id `paid` replaces it and is
  // found in the paid set.
  const job = { id: 'job', ...fields }
  const paid = new Set(['paid'])
  expect(all.filter((filter) => matchesSubFilter(job, assignment, paid, filter))).toEqual(filters)
  // Without a job an assignment alone matches none of the filters; only `all` lets it through.
  expect(all.some((filter) => matchesSubFilter(null, assignment, paid, filter))).toBe(false)
  expect(matchesSubFilter(null, undefined, paid, 'all')).toBe(true)
})

test('labels and reasons are one line of limited length', () => {
  expect(getSubBookedMarkerLabel({ subBookedMarkerLabel: ' Im \n Buch ' }, {})).toBe('Im Buch')
  expect(getSubBookedMarkerLabel({ subBookedMarkerLabel: '  ' }, {})).toBe('Abgeschlossen')
  // The two spaces shrink to one, so the first two characters and 198 letters fill the limit of
  // 200.
  expect(sanitizeExternBilledReason(`a  ${'b'.repeat(250)}`)).toBe(`a ${'b'.repeat(198)}`)
  expect(sanitizeExternBilledReason(5)).toBe('')
})
