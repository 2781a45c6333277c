/*
 * Checks when a copy outlives a deletion marker, and what it then takes over from that marker.
 * Both sides are built under one id, so the rows differ in who knew of which version and in the
 * dates. The first table asks whether anything is left; the later tests let an invoice survive
 * through a change that the marker doesn't know, then look at its cancellation and payments.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../types/invoice'
import type { RecordStamps } from '../types/stamp'
import type { Tombstone } from '../types/tombstone'
import { markerOf } from './isDeleted'
import { settleCopies } from './settleCopies'

type Seen = RecordStamps['seen']

/**
 * Saved at 08:00 on the day of its version, an hour before a deletion of that day. The version in
 * the stamps must equal that of the record, or readStamps takes it for one that an earlier release
 * saved.
 */
const copy = (version: number, seen: Seen, fields = {}) => ({
  id: 'job',
  version,
  updatedAt: `2026-01-0${version}T08:00:00Z`,
  stamps: {
    version,
    seen,
    changes: { '': [version, Object.keys(seen).at(-1) ?? ''] },
  } satisfies RecordStamps,
  ...fields,
})

const deletion = (day: number, seen?: Seen): Tombstone => ({
  type: 'estimate',
  id: 'job',
  deletedAt: `2026-01-0${day}T09:00:00Z`,
  ...(seen && { seen, version: 2 }),
})

const withoutStamps = { stamps: undefined }

// What the marker has seen outweighs the dates: the first copy goes although it was saved on day 2
// and deleted on day 1. Without stamps on the copy, the date decides.
test.each<[string, ReturnType<typeof copy>, Tombstone[], boolean]>([
  ['all of it was seen', copy(2, { a: 2 }), [deletion(1, { a: 2 })], false],
  ['somebody had changed it unseen', copy(2, { a: 1, b: 2 }), [deletion(9, { a: 2 })], true],
  [
    'two deletions know all of it',
    copy(2, { a: 1, b: 2 }),
    [deletion(1, { a: 1 }), deletion(1, { b: 2 })],
    false,
  ],
  ['the marker is about a number only', copy(2, { a: 2 }), [deletion(9, {})], true],
  ['an earlier release deleted it later', copy(2, { a: 2 }), [deletion(3)], false],
  ['an earlier release deleted it before', copy(2, { a: 2 }), [deletion(1)], true],
  [
    'it has no stamps, as all of today',
    copy(2, {}, withoutStamps),
    [deletion(3, { '': 2 })],
    false,
  ],
  [
    'an earlier release changed it since',
    copy(2, {}, withoutStamps),
    [deletion(1, { '': 2 })],
    true,
  ],
])('a deleted job when %s', (_, job, markers, isLeft) => {
  expect(Boolean(settleCopies('estimates', job as never, undefined, markers))).toBe(isLeft)
})

// The earlier of two cancellations stands. In the last row the marker is passed over by keepTold,
// so no date comes back.
test.each<[string, Seen, string | undefined, string | undefined]>([
  ['was changed unseen', { a: 1, b: 2 }, undefined, '2026-01-02'],
  ['was cancelled before that too', { a: 1, b: 2 }, '2026-01-01', '2026-01-01'],
  ['was fetched out of a backup', { a: 1, 'restore-b': 2 }, undefined, undefined],
])('an invoice that was deleted as a cancelled one, and %s', (_, seen, own, expected) => {
  const cancel = (cancelledAt: string) => ({ invoiceStatus: 'Storniert', cancelledAt }) as const
  const invoice: InvoiceRecord = copy(2, seen, own && cancel(own))
  const marker = { ...deletion(3, { a: 2 }), cancelled: cancel('2026-01-02') }
  const settled = settleCopies('invoices', invoice, undefined, [marker])
  expect(settled?.record.cancelledAt).toBe(expected)
})

test('a payment that was taken back before the invoice was deleted does not count again', () => {
  const payments = [{ id: 'wrong', amount: 50 }]
  const takenBack = [{ id: 'wrong', amount: 50, takenBackAt: '2026-01-02' }]
  const marker = { ...deletion(3), ...markerOf(copy(2, { a: 2 }, { payments: takenBack })) }
  const since = [...payments, { id: 'since', amount: 61 }]
  const invoice: InvoiceRecord = copy(3, { a: 1, b: 3 }, { payments: since })
  const settled = settleCopies('invoices', invoice, undefined, [marker])
  // Without the marker this would be 50 + 61 = 111.
  expect(settled?.record.actualPaymentAmount).toBe(61)
  expect(settled?.record.payments).toContainEqual(takenBack[0])
})
