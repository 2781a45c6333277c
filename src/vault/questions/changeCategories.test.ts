/*
 * Pins down which differences between two records are reported and under which labels.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import { conflictFieldBuckets, listChangedTopLevelFields } from './changeCategories'

test('what differs is named once each, in everyday words', () => {
  // The customer copy and the underscore name give no label, the unknown name gives the one for
  // other, and the order is that of first appearance.
  const fields = [
    'status',
    'writeOffAmount',
    'customerSnapshot',
    'ofLaterRelease',
    '_hidden',
    'totals',
  ]
  expect(conflictFieldBuckets(fields, de.t)).toEqual(['Status', 'Zahlung', 'Sonstiges', 'Betrag'])
})

test('what only a save or another device changes is no change', () => {
  const job = { id: 'a', status: 'Neu', rego: null, updatedAt: '1', photos: [], version: 1 }
  expect(
    listChangedTopLevelFields(job, {
      ...job,
      updatedAt: '2',
      photos: [1],
      version: 2,
      writtenFiles: {},
    }),
  ).toEqual([])
  // The second state differs only by the customer copy inside the payload, which is taken out
  // before comparing.
  const entries = { techniker: 'Ben' }
  const opened = { ...entries, customerSnapshot: { id: 1 } }
  const before = { ...job, estimatePayload: entries }
  expect(listChangedTopLevelFields(before, { ...job, estimatePayload: opened })).toEqual([])
  expect(listChangedTopLevelFields(job, { ...job, status: 'Erledigt', city: 'Zug' })).toEqual([
    'status',
    'city',
  ])
})
