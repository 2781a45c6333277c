/*
 * Checks that money paid on an invoice is counted once, whichever device or release stored it. The
 * cases build plain invoice records, pass them through reading, joining or placing, and compare
 * the amounts that still count. Bills that replace a cancelled one are read first and then placed
 * together, since placing needs the whole list to decide where a payment counts. Times are short
 * strings such as '2' that are compared as text, and their order decides many of the results.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../types/invoice'
import type { RecordStamps } from '../types/stamp'
import { keepLasting } from './keepLasting'
import { placePayments } from './paymentPlaces'
import {
  addPayments,
  idOfRest,
  joinPayments,
  listCounting,
  readEarlierInvoice,
  sumPayments,
  takeBackPayment,
} from './payments'

const bill: InvoiceRecord = { id: 'bill', invoiceNumber: 'RE-1', totals: { gross: 1000 } }
/**
 * addPayments also sets the sum to 500 and paymentRecordedAt to '1'. The cases below override the
 * one or the other to act as an earlier release.
 */
const paid = addPayments(bill, [{ id: 'a', amount: 500, day: '2026-03-01', recordedAt: '1' }])

test.each<[string, InvoiceRecord, number[]]>([
  ['is stored as a sum', { ...bill, actualPaymentAmount: 300 }, [300]],
  ['was added to the sum', { ...paid, actualPaymentAmount: 700 }, [500, 200]],
  ['was taken out of the sum', { ...paid, actualPaymentAmount: 400 }, [500, -100]],
  ['was taken out as a whole', { ...paid, actualPaymentAmount: undefined }, [500, -500]],
  ['is as it was', paid, [500]],
])('what an earlier release has recorded counts: it %s', (_, stored, amounts) => {
  // The time has to differ from the '1' of payment a. With '1', readSum would take the sum for one
  // from another copy and keep the list's 500. With '2', a stored 700 becomes an entry of 700 -
  // 500 = 200, and a missing sum one of -500.
  const read = readEarlierInvoice({ ...stored, paymentRecordedAt: '2' })
  expect(listCounting(read).map(({ amount }) => amount)).toEqual(amounts)
  // Two devices that read it make the same of it.
  expect(readEarlierInvoice(read)).toBe(read)
})

test.each<[string, Partial<InvoiceRecord>, number]>([
  ['all of it', {}, 0],
  ['what it had added to a payment in the list', { payments: paid.payments }, 500],
  [
    'the later part of what it had added',
    { payments: [{ id: 'bill:earlier', amount: 20, recordedAt: '1' }] },
    20,
  ],
])('what an earlier release takes out of its sum stays out: %s', (_, list, sum) => {
  const save = (version: number, fields: Partial<InvoiceRecord>): InvoiceRecord => {
    // The change of state carries the version of the save itself. readCleared asks for that before
    // it lets an entry that is still in the list, like the 20 of the last case, stand against a
    // later one.
    const changes: RecordStamps['changes'] = { '': [1, 'hall'], state: [version, 'hall'] }
    const stamps = { version, seen: { hall: version }, changes }
    return readEarlierInvoice({
      ...bill,
      ...list,
      ...fields,
      version,
      stamps,
      updatedAt: `${version}`,
    })
  }
  const before = save(2, { actualPaymentAmount: sum + 80, paymentRecordedAt: '2' })
  // A sum of 0 is left out, not stored. readSum would turn a stored 0 into an entry, and the case
  // where the copy tells nothing at all would go untested.
  const after = save(3, sum ? { actualPaymentAmount: sum, paymentRecordedAt: '3' } : {})
  expect(keepLasting(after, [before, after]).actualPaymentAmount).toBe(sum)
})

test('two devices that enter the whole rest enter one payment, and one takes it back for both', () => {
  // The id is made from the payments listed before, here a alone, so both devices get the same one
  // although they enter the rest at different times.
  const office = addPayments(paid, [{ id: idOfRest(paid), amount: 500, recordedAt: '2' }])
  const hall = addPayments(paid, [{ id: idOfRest(paid), amount: 500, recordedAt: '3' }])
  const joined = addPayments(office, hall.payments ?? [])
  expect(joined.actualPaymentAmount).toBe(1000)
  // The mark is set on the entry of '3', while the join keeps the one of '2'. joinEntry carries
  // the mark over, so 1000 goes down to 500.
  const { payments = [] } = takeBackPayment(hall, idOfRest(paid), '4')
  expect(addPayments(joined, payments).actualPaymentAmount).toBe(500)
  expect(joinPayments(payments, office.payments)).toEqual(joinPayments(office.payments, payments))

  // Who has taken back what was there before enters more than the rest.
  const corrected = takeBackPayment(paid, 'a', '2')
  // The mark on a changes the id of the rest. Under the same id the earlier 500 would stand and
  // the 1000 would be lost; as it is, 500 + 1000 count and a does not.
  const whole = addPayments(corrected, [{ id: idOfRest(corrected), amount: 1000, recordedAt: '3' }])
  expect(addPayments(office, whole.payments ?? []).actualPaymentAmount).toBe(1500)
})

test('what came in on a bill after an earlier release had taken over its sum counts on the next one', () => {
  const at = (recordedAt: string, amount: number) => ({ id: recordedAt, recordedAt, amount })
  const old: InvoiceRecord = { ...bill, jobIds: ['job'], invoiceStatus: 'Storniert' }
  // Reading a cancelled bill sets wasInSum on what counts there. This one goes into the list below
  // unread, so the mark is set by hand.
  const payments = [at('2', 300), at('4', 200)].map((one) => ({ ...one, wasInSum: true }))
  const next: InvoiceRecord = {
    ...old,
    id: 'next',
    invoiceNumber: 'RE-2',
    invoiceStatus: undefined,
  }
  // Without stamps readSum would not note in takenFrom that the 300 came from the cancelled bill.
  const stamps: RecordStamps = { version: 0, seen: {}, changes: { '': [0, 'hall'] } }
  const taken = { replacesInvoiceId: 'bill', actualPaymentAmount: 300 }
  const issued: InvoiceRecord = { ...next, ...taken, createdAt: '3', stamps }
  const bills = [{ ...old, payments }, readEarlierInvoice({ ...issued, paymentRecordedAt: '3' })]
  const place = placePayments(bills)
  const counting = bills.map((one) => listCounting(place(one)).map(({ amount }) => amount))
  // The 300 of '2' is already in the sum taken over at '3', so it counts once. The 200 of '4' came
  // later and is added: 500 in all, not 800.
  expect(counting).toEqual([[], [300, 200]])
})

// The amounts are those of the cancelled bill and of the next one. 0 means that payments are
// listed but none counts here, undefined that none is listed.
test.each<[string, Partial<InvoiceRecord>, (number | undefined)[]]>([
  ['got no payment yet: it takes what had come in for the one before', {}, [0, 300]],
  [
    'is for somebody else: what had come in for the one before waits there',
    { customerName: 'Hofer' },
    [300, undefined],
  ],
  [
    'was issued by this one for somebody else, who has paid it: what had come in before waits there',
    { customerName: 'Hofer', replacesInvoiceIds: [], actualPaymentAmount: 1000 },
    [300, 1000],
  ],
  [
    'names no other one and was not paid in full: what had come in before waits there',
    { replacesInvoiceId: undefined, actualPaymentAmount: 400, paymentReceivedAt: '2026-03-01' },
    [300, 400],
  ],
  [
    'got the payment of the one before entered again: that counts once',
    { replacesInvoiceId: undefined, actualPaymentAmount: 300, paymentReceivedAt: '2026-03-01' },
    [0, 300],
  ],
  [
    'was paid in full: what had come in for the one before is part of it',
    { actualPaymentAmount: 1000, paymentReceivedAt: '2026-03-09' },
    [0, 1000],
  ],
  [
    'is paid by its status alone: what had come in for the one before is part of that',
    { invoiceStatus: 'Rechnung bezahlt' },
    [0, undefined],
  ],
  [
    'was paid by the insurer: what the customer had paid before waits there',
    { invoiceStatus: 'Rechnung bezahlt', invoiceSubType: 'insurance_direct' },
    [300, undefined],
  ],
  [
    'was written off: what had come in for the one before waits there',
    { invoiceStatus: 'Rechnung bezahlt', writeOffAmount: 1000, writeOffAt: '3' },
    [300, undefined],
  ],
])('a bill of a release that took over nothing %s', (_, fields, amounts) => {
  const cancelled: InvoiceRecord = {
    ...bill,
    jobIds: ['job'],
    customerName: 'Meier',
    invoiceStatus: 'Storniert',
    actualPaymentAmount: 300,
    paymentReceivedAt: '2026-03-01',
  }
  const replacing = { customerName: 'Meier', createdAt: '2', replacesInvoiceId: 'bill' }
  // The fields come last, so that a case can replace the customer or clear replacesInvoiceId.
  // There are no stamps, so an entry read from the sum names no bill it was taken from.
  const next = {
    ...bill,
    jobIds: ['job'],
    ...replacing,
    id: 'next',
    invoiceNumber: 'RE-2',
    ...fields,
  }
  const bills = [cancelled, next].map(readEarlierInvoice)
  const placed = bills.map(placePayments(bills))
  expect(placed.map((one) => one.actualPaymentAmount)).toEqual(amounts)
  // Placing what is already placed must change nothing, or the amounts would shift each time the
  // bills are read.
  expect(placed.map(placePayments(placed))).toEqual(placed)
})

// Marks are compared as lower-case text with single spaces: 7 and '7' are the same id, 'garage
// MEIER' the same name. An invoice without marks fits anybody, so for the insurer it is the sub
// type alone that decides.
test.each<[string, Partial<InvoiceRecord>, boolean]>([
  ['somebody else', { customerId: 8, customerName: 'Anna Hofer' }, false],
  ['the same contact under another name', { customerId: '7', customerName: 'Dellen AG' }, true],
  ['a second contact of the same name', { customerId: 8, customerName: 'garage  MEIER' }, true],
  [
    'the company of the same person',
    { customerName: 'Meier AG', customerSnapshot: { firstName: 'Urs', surname: 'Meier' } },
    true,
  ],
  ['the same e-mail', { customerSnapshot: { billingEmail: 'Urs@meier.ch' } }, true],
  [
    'the same address',
    { customerSnapshot: { billingAddress: { street: 'Seeweg 1', postalCode: '8000' } } },
    true,
  ],
  [
    'somebody else in the same place',
    { customerSnapshot: { billingAddress: { street: 'Seeweg 2', postalCode: '8000' } } },
    false,
  ],
  ['an insurer, who has paid nothing', { invoiceSubType: 'insurance_full' }, false],
  ['nobody who is named', {}, true],
])(
  'what a garage has paid on a cancelled bill: does one for %s take it?',
  (_, customer, isTaken) => {
    const cancelled: InvoiceRecord = {
      ...{ ...paid, jobIds: ['a', 'b'], invoiceStatus: 'Storniert' },
      ...{ customerId: 7, customerName: 'Garage Meier' },
      customerSnapshot: {
        ...{ company: 'Garage Meier', firstName: 'Urs', surname: 'Meier', email: 'urs@meier.ch' },
        deliveryAddress: { street: 'Seeweg 1', postalCode: '8000', city: 'Zürich' },
      },
    }
    const next = { id: 'next', invoiceNumber: 'RE-2', jobIds: ['b'], ...customer }
    const last = { ...cancelled, ...{ id: 'last', invoiceNumber: 'RE-3', jobIds: ['a'] } }
    // This bill for the same customer gets the 500 where the next one may not. The copied sum
    // stays on it, but listCounting goes by the list.
    const again: InvoiceRecord = { ...last, payments: undefined, invoiceStatus: undefined }
    const bills = [cancelled, next, again]
    const counting = bills.map((one) => sumPayments(listCounting(placePayments(bills)(one))))
    expect(counting).toEqual(isTaken ? [0, 500, 0] : [0, 0, 500])
  },
)

test('two copies that an earlier release has mixed lose nothing that was paid', () => {
  const sum = (amount: number, recordedAt = '2') => ({ id: 'bill:earlier', amount, recordedAt })
  const later = { id: 'b', amount: 40, recordedAt: '4' }
  // At the same time the smaller sum that isn't 0 stands, so 20 wins over 0 and over 70. The 60
  // has the time of payment b and is taken to include it, so it gives way to the 20 too.
  for (const lists of [
    [[sum(20)], [sum(0)]],
    [[sum(20)], [sum(70)]],
    [[sum(20), later], [sum(60, '4')]],
  ]) {
    // Devices join in either order and have to end up with the same entry.
    for (const both of [lists, lists.toReversed()])
      expect(joinPayments(...both)).toContainEqual(sum(20))
  }
  // No paymentRecordedAt is stored, so the changes decide: the list of 3 is newer than the state
  // of 2. Otherwise the missing sum would be read as an entry of -40, and nothing would be left of
  // the payment.
  const stamps: RecordStamps = {
    version: 3,
    seen: {},
    changes: { '': [1, 'hall'], state: [2, 'phone'], payments: [3, 'hall'] },
  }
  const mixed = { ...bill, version: 3, stamps, payments: [later] }
  expect(readEarlierInvoice(mixed).actualPaymentAmount).toBe(40)
})
