/*
 * Checks how `mergeCopies` joins copies of a job or an invoice that were saved on different
 * devices. The helpers write stamps by hand or through `stampSave`: what a copy has seen, and who
 * changed which part at which version. The tests then look at the merged record and at the
 * conflicts left to ask about, several of them in both orders, since the result must not depend on
 * which copy comes first.
 */
import { expect, test } from 'vitest'
import { readEarlierInvoice } from '../invoices/payments'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import type { PartChange } from '../types/stamp'
import { findChangedParts } from './fieldRules'
import { mergeCopies } from './mergeCopies'
import { RECORD_PARTS } from './recordParts'
import { stampSave } from './stamps'

/** The second save of a job that both copies began with. */
const saveOf = (
  writer: string,
  parts: readonly string[],
  fields: Partial<EstimateRecord>,
  version = 2,
): EstimateRecord => ({
  id: 'job',
  version,
  ...fields,
  stamps: {
    version,
    seen: { first: 1, [writer]: version },
    changes: {
      '': [1, 'first'],
      ...Object.fromEntries(parts.map((part) => [part, [version, writer]])),
    },
  },
})

const customer = (id: string, updatedAt: number, city: string) => ({
  estimatePayload: { customerId: id },
  customerSnapshot: { id, updatedAt, city },
  city,
})

// The hall has the higher version, 7 against 2, in both cases and still doesn't decide the city.
// With the same customer the later `updatedAt` counts, 9 against 5. In the second case the office
// changed the part "customer", so its choice stands although the hall's snapshot is newer, 9
// against 3.
test.each<[string, EstimateRecord, EstimateRecord, string]>([
  [
    'who was completed in the address book',
    saveOf('office', ['notiz'], customer('a', 9, 'Zug')),
    saveOf('hall', ['panels.roof'], customer('a', 5, ''), 7),
    'Zug',
  ],
  [
    'who was chosen anew, while the one before was completed',
    saveOf('office', ['customer'], customer('b', 3, 'Bern')),
    saveOf('hall', ['panels.roof'], customer('a', 9, 'Zug'), 7),
    'Bern',
  ],
])('a mixed job is for the customer %s', (_, office, hall, city) => {
  for (const copies of [[office, hall] as const, [hall, office] as const]) {
    const { record, conflicts } = mergeCopies('estimates', ...copies)
    expect(record).toMatchObject({ city, customerSnapshot: { city } })
    // The cities differ, but nobody has to be asked about it.
    expect(conflicts).toEqual([])
  }
})

test('an invoice that followed its job keeps the new total, unless somebody has changed it', () => {
  const stored: InvoiceRecord = { id: 'bill', version: 4, totals: { gross: 700 } }
  const save = (writer: string, changes: Partial<InvoiceRecord>, isAutomatic = false) => {
    const version = 5
    const changed = findChangedParts(RECORD_PARTS.invoices, stored, { ...stored, ...changes })
    const stamps = stampSave({ stored, changed, version, writer, isAutomatic })
    return { ...stored, ...changes, version, stamps }
  }
  // Saved as automatic, at the same version 5 as the phone's save below. So the version can't
  // decide between the two totals, only who changed them.
  const recalculated = save('office', { totals: { gross: 1000 } }, true)
  const grossBeside = (changes: Partial<InvoiceRecord>) => {
    const { record, conflicts } = mergeCopies('invoices', recalculated, save('phone', changes))
    expect(conflicts).toEqual([])
    return record.totals?.gross
  }
  // The phone still holds the old 700 but didn't change it, so the recalculated 1000 stays.
  expect(grossBeside({ isArchived: true })).toBe(1000)
  // Here the phone changed the total itself: its 650 goes before the automatic 1000, and without a
  // conflict.
  expect(grossBeside({ totals: { gross: 650 } })).toBe(650)
})

test('a copy that has seen the other one stands as it is; the first day of printing is kept', () => {
  const save = (
    version: number,
    seen: { [writer: string]: number },
    printedAt: string,
  ): InvoiceRecord => ({
    ...{ id: 'bill', version, printedAt },
    stamps: { version, seen, changes: { printedAt: [version, 'office'] } },
  })
  const printed = save(5, { office: 5 }, '2026-01-05')
  const { record } = mergeCopies('invoices', { id: 'bill', version: 4 }, printed)
  // `toBe` asks for the very same object: the copy is handed back and not rebuilt.
  expect(record).toBe(printed)
  // Neither of these two has seen the other. This one has the higher version, 6 against 5, but the
  // later day of printing, and the earlier day has to win.
  const elsewhere = save(6, { hall: 6 }, '2026-01-07')
  const { record: joined, conflicts } = mergeCopies('invoices', elsewhere, printed)
  expect(joined).toHaveProperty('printedAt', '2026-01-05')
  expect(conflicts).toEqual([])
})

test('photos of three devices stand in one order, whichever copies meet first', () => {
  const add = (writer: string, added: readonly string[]) =>
    saveOf(
      writer,
      added.map((id) => `photos.${id}`),
      { photos: ['first', ...added].map((id, sortOrder) => ({ id, sortOrder })) },
    )
  // No photo has an `addedAt`, so the ids decide the age. The office adds c, the hall d and then
  // a, the phone b, all behind "first".
  const [office, hall, phone] = [add('office', ['c']), add('hall', ['d', 'a']), add('phone', ['b'])]
  const merge = (a: EstimateRecord, b: EstimateRecord) => mergeCopies('estimates', a, b).record
  const orders = [
    merge(merge(office, hall), phone),
    merge(office, merge(hall, phone)),
    merge(merge(phone, office), hall),
  ].map(({ photos }) => photos?.map(({ id }) => id).join(' '))
  // Only the heads of the runs are compared. With c against d, a, c goes first and the rest
  // follows as it is: c, d, a. Then b goes before c. So a stays behind d, although its id is the
  // lowest, because the hall had it there.
  expect(new Set(orders)).toEqual(new Set(['first b c d a']))
})

test('what was decided while copies were merged gives way to what its writer saved since', () => {
  const choose = (writer: string, company: string, version: number) =>
    saveOf(
      writer,
      ['entries', 'customer'],
      { estimatePayload: { triageTierLabel: company }, customerSnapshot: { id: 1, company } },
      version,
    )
  const other = saveOf('first', ['entries'], { estimatePayload: { triageTierLabel: 'z' } }, 3)
  const decided = mergeCopies('estimates', other, choose('hall', 'Huber', 2)).record
  expect(decided).toMatchObject({ estimatePayload: { triageTierLabel: 'z' } })
  // The entries of version 3 win over those of version 2, and the customer goes with them. That
  // side has none, so the hall's customer must not stay beside foreign entries.
  expect(decided.customerSnapshot).toBeUndefined()
  // The same writer saves again at version 4, later than what the merge decided from version 3.
  // Its entries and its customer must both come through, in either order.
  const since = choose('first', 'Meier', 4)
  for (const copies of [[decided, since] as const, [since, decided] as const]) {
    const { record } = mergeCopies('estimates', ...copies)
    expect(record).toMatchObject({
      estimatePayload: { triageTierLabel: 'Meier' },
      customerSnapshot: { company: 'Meier' },
    })
  }
})

test('what was decided while copies were merged is known to whoever goes on with the merged record', () => {
  const parts = ['entries', 'customer']
  // Builds each save on the row before, so `seen` and `changes` grow as on a real device. The
  // entries are written only if `parts` itself is passed, as the arrays are compared by identity;
  // a list with the same names would not do.
  const save = (row: EstimateRecord, writer: string, changed: string[], entered: string) => {
    const { seen = {}, changes = {} } = row.stamps ?? {}
    const version = (row.version ?? 0) + 1
    return {
      ...row,
      ...(changed === parts && { estimatePayload: { triageTierLabel: entered } }),
      ...(changed.includes('customer') && { customerSnapshot: { id: 1, company: entered } }),
      version,
      stamps: {
        version,
        seen: { ...seen, [writer]: version },
        changes: {
          ...changes,
          ...Object.fromEntries(changed.map((part) => [part, [version, writer] as PartChange])),
        },
      },
    }
  }
  const start = save({ id: 'job' }, 'first', [''], '')
  const early = save(start, 'office', parts, 'office')
  // Later than all that the hall has entered, but the customer goes with the entries.
  const office = save(save(early, 'office', [], ''), 'office', ['customer'], 'Meier')
  // The empty save lifts the hall to version 2, so its entries are stamped 3 and beat the office's
  // 2. For the customer the office is ahead, 4 against 3, yet it has to follow the entries.
  const hall = save(save(start, 'hall', [], ''), 'hall', parts, 'hall')
  const { record: merged, conflicts } = mergeCopies('estimates', office, hall)
  expect(merged.customerSnapshot?.company).toBe('hall')
  expect(conflicts).toHaveLength(2)
  const answered = save(merged, 'phone', parts, 'answer')
  // Both go on from the merged record, so both know what was decided there. The office changes
  // only the status, and the answer from the phone must not raise the old question again.
  const beside = save(merged, 'office', ['status'], '')
  expect(mergeCopies('estimates', answered, beside).conflicts).toEqual([])
})

test('rates stay with their customer where two devices have settled the same question each its own way', () => {
  const seen = { first: 1, office: 3, hall: 4 }
  const settled = (
    name: string,
    version: number,
    writers: Record<string, number>,
    changes: Record<string, PartChange>,
  ): EstimateRecord => ({
    id: 'job',
    version,
    estimatePayload: { triageTierLabel: name },
    customerSnapshot: { company: name },
    stamps: { version, seen: { ...seen, ...writers }, changes: { '': [1, 'first'], ...changes } },
  })
  // Judged apart, the two parts would split: the entries to the phone, 6 against 5.25, and the
  // customer to the hall, 5.25 against 3.
  const atHall = settled(
    'Hofer',
    7,
    { office: 7 },
    { entries: [5.25, 'hall', 4], customer: [5.25, 'first', 1] },
  )
  const onPhone = settled(
    'Meier',
    6,
    { phone: 6 },
    { entries: [6, 'phone'], customer: [3, 'office'] },
  )
  const { record } = mergeCopies('estimates', atHall, onPhone)
  // Which device wins is left open. The test asks only that the entries and the customer come from
  // the same one.
  expect(record.estimatePayload?.triageTierLabel).toBe(record.customerSnapshot?.company)
})

test('what an earlier release takes out of an invoice is gone, unless it had not seen it', () => {
  const written = (version: number, seen: Record<string, number>, fields: object) =>
    readEarlierInvoice({
      id: 'bill',
      version,
      updatedAt: String(version),
      ...fields,
      stamps: { version, seen, changes: { '': [version, 'hall'] } },
    })
  const paid = written(2, { hall: 2 }, { actualPaymentAmount: 50 })
  const merge = (copy: InvoiceRecord) => mergeCopies('invoices', copy, paid).record
  // Both copies lack the amount and differ only in what they have seen. This one has seen the hall
  // up to 3, which covers the payment of version 2, so its absence means that it was taken out.
  expect(merge(written(3, { hall: 3 }, {})).actualPaymentAmount).toBe(0)
  // The phone's copy never saw the hall's save, so the missing amount says nothing and the 50
  // stays.
  expect(merge(written(3, { phone: 3 }, {})).actualPaymentAmount).toBe(50)
})
