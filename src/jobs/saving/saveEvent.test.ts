/*
 * Runs a change of entries through `classifyChange`, `describeEdit` and `describeChangedValues`,
 * and checks the lines that a reader of the history gets.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { AuditEvent } from '../../records/types/audit'
import type { JobPayload } from '../../records/types/estimate'
import { classifyChange } from '../classifyChange'
import { describeChangedValues } from './describeChangedValues'
import { describeEdit } from './saveEvent'

const { t } = de

/**
 * Gives both records the same id and region, so that they differ only in payload and, where
 * `names` says so, in customer name.
 */
function tell(before: JobPayload, after: JobPayload, names = ['Meier AG', 'Meier AG']) {
  const [old, now] = [before, after].map((estimatePayload, index) => ({
    ...{ id: 'job', region: 'CH', estimatePayload },
    customerName: names[index] ?? '',
  })) as [Parameters<typeof describeEdit>[0], Parameters<typeof describeEdit>[1]]
  const change = classifyChange(old, now, after, { isRepairAction: false }, t)
  const { metadata } = describeEdit(old, now, change)
  // As it comes back from the archive.
  return describeChangedValues(JSON.parse(JSON.stringify({ metadata, region: 'CH' })), t)
}

// The last row goes over the limit of 80 characters: 'lang ' repeated 40 times has 200, so the
// field is named without its values.
test.each<[string, JobPayload, JobPayload, string[]]>([
  [
    'a plate and its make',
    { vehicle: { licensePlate: 'ZH 1' } },
    { vehicle: { licensePlate: 'ZH 2', make: 'VW' } },
    ['Marke: – → VW', 'Kennzeichen: ZH 1 → ZH 2'],
  ],
  ['a rate', { hourlyRateUsed: 145 }, { hourlyRateUsed: 150.5 }, ['Ansatz: 145 → 150.5']],
  ['a long note', { notiz: 'kurz' }, { notiz: 'lang '.repeat(40) }, ['Notiz']],
])('the history tells of %s', (_, before, after, told) => {
  expect(tell(before, after)).toEqual(told)
})

// The ids change from 1 to 2, yet names are expected. The second half feeds in malformed metadata:
// a bare string instead of a pair, and an object among the field names. It must not throw, and
// still names the note.
test('another customer is told by name, and what partners send as far as it can be read', () => {
  const told = tell({ customerId: '1' }, { customerId: '2' }, ['Meier AG', 'Huber AG'])
  expect(told).toEqual(['Kunde: Meier AG → Huber AG'])
  const changedValues = { 'estimatePayload.notiz': 'x', nothing: [1, 2] }
  const event = { metadata: { changedValues, changedFields: ['notiz', {}] } }
  expect(describeChangedValues(event as unknown as AuditEvent, t)).toContain('Notiz')
})
