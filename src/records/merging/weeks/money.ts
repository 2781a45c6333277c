/*
 * Acts out what devices do with the money of invoices and checks where it ends up. The actions
 * save changed invoices on one device and tell the week's ledger what came in, who paid and what
 * went back, so that it can compare later. Devices with isOld keep one sum in actualPaymentAmount,
 * while the others work on a list of payments, which readEarlierInvoice prepares first. Taking
 * over saves the cancelled invoices but hands the new one back unsaved.
 */
import { sum } from '../../../engine/sum'
import { isInvoiceCancelled } from '../../invoices/invoiceFacts'
import { moveTooMuch, withMoved } from '../../invoices/moveTooMuch'
import { billsSameJob, placePayments, takesPlaceOf } from '../../invoices/paymentPlaces'
import {
  addPayments,
  earlierPaymentId,
  listCounting,
  listTogether,
  readEarlierInvoice,
  takeBackPayment,
  withPayments,
} from '../../invoices/payments'
import type { InvoicePayment, InvoiceRecord } from '../../types/invoice'
import { type Device, save, timeOf, type Week } from './devices'

const saveInvoice = (week: Week, device: Device, invoice: InvoiceRecord) =>
  save(week, device, 'invoices', invoice)

/** Earlier releases know the sum alone. */
const withSum = (week: Week, invoice: InvoiceRecord, sum: number): InvoiceRecord => ({
  ...invoice,
  actualPaymentAmount: sum,
  paymentRecordedAt: `${timeOf(week.now)} earlier`,
})

export function receivePayment(week: Week, device: Device, invoice: InvoiceRecord) {
  // The amount is the next number of the ledger's counter, so no two payments share an amount or
  // an id. With the counter at 11 this gives amount 12, id "payment 12" and the note "entry 13".
  const amount = week.ledger.receive()
  if (device.isOld) {
    saveInvoice(week, device, withSum(week, invoice, (invoice.actualPaymentAmount ?? 0) + amount))
    return
  }
  const note = week.ledger.enter()
  const payment = { id: `payment ${amount}`, amount, note, recordedAt: timeOf(week.now) }
  week.ledger.notePayer(payment.id, invoice.customerName)
  saveInvoice(week, device, addPayments(readEarlierInvoice(invoice), [payment]))
}

export function returnPayment(week: Week, device: Device, invoice: InvoiceRecord) {
  const read = readEarlierInvoice(invoice)
  // An empty list gives undefined here, which ends the return below.
  const payment = week.pick(
    listCounting(read).filter(({ id }) => id !== earlierPaymentId(invoice.id)),
  )
  // What an earlier release has in its sum by then, nobody can take out of it.
  if (device.isOld || !payment || (week.isCalm && device.isOffline)) return
  const ids = listTogether(payment.id)
  for (const one of [...device.tables.invoices.values()].map(readEarlierInvoice)) {
    const entries = (one.payments ?? []).filter(({ id }) => ids.includes(id))
    if (entries.length === 0) continue
    // The same id can be listed on several invoices, and the ledger takes its amount off only
    // once. Each listing is still marked, since findMoneyFaults treats an id as taken back
    // everywhere as soon as one invoice says so.
    entries.forEach(week.ledger.takeBack)
    const takeBack = (listed: InvoiceRecord, { id }: InvoicePayment) =>
      takeBackPayment(listed, id, `${timeOf(week.now)} back`)
    saveInvoice(week, device, entries.reduce(takeBack, one))
  }
}

export function cancelInvoice(week: Week, device: Device, invoice: InvoiceRecord) {
  // Drafts have no number and stay as they are, and a second cancelling would overwrite the first
  // cancelledAt.
  if (!invoice.invoiceNumber || isInvoiceCancelled(invoice)) return
  const read = device.isOld ? invoice : readEarlierInvoice(invoice)
  saveInvoice(week, device, {
    ...read,
    invoiceStatus: 'Storniert',
    cancelledAt: timeOf(week.now),
    cancellationReason: 'wrong customer',
  })
}

/** As an earlier release does it. The first ones leave the sum on the cancelled invoice. */
function takeOverSum(week: Week, device: Device, issued: InvoiceRecord): InvoiceRecord {
  if (week.isFirstRelease) return issued
  const bills = [...device.tables.invoices.values()].filter(
    (one) => one.invoiceNumber && billsSameJob(one, issued),
  )
  // Times are compared as text. Without cancelledAt, a bill with any createdAt counts as later, so
  // such an invoice gives up no sum.
  const isBilledSince = ({ cancelledAt = '' }: InvoiceRecord) =>
    bills.some(({ createdAt = '' }) => createdAt > cancelledAt)
  const replaced = bills.filter(
    (one) =>
      isInvoiceCancelled(one) &&
      !one.replacedByInvoiceNumber &&
      (one.actualPaymentAmount ?? 0) > 0 &&
      !isBilledSince(one),
  )
  const [first] = replaced
  const links = { replacedByInvoiceId: issued.id, replacedByInvoiceNumber: issued.invoiceNumber }
  // The link keeps the next bill from taking the same sum again, because the filter above skips
  // invoices that have a replacedByInvoiceNumber.
  for (const one of replaced) saveInvoice(week, device, { ...one, ...links })
  // Cancelled invoices with 5 and 9 put 14 on the new one, though it names only the first of them.
  const taken = sum(replaced.map(({ actualPaymentAmount = 0 }) => actualPaymentAmount))
  return first ? withSum(week, { ...issued, replacesInvoiceId: first.id }, taken) : issued
}

/** What waits on cancelled invoices for the same jobs counts on the new one from now on. */
export function takeOver(week: Week, device: Device, issued: InvoiceRecord): InvoiceRecord {
  if (device.isOld) return takeOverSum(week, device, issued)
  const invoices = [...device.tables.invoices.values()].map(readEarlierInvoice)
  const place = placePayments(invoices)
  const cancelled = invoices.filter((one) => isInvoiceCancelled(one) && takesPlaceOf(issued, one))
  const taken = cancelled.flatMap((one) => {
    const settled = place(one)
    const payments = listCounting(settled)
    const ids = payments.map(({ id }) => id)
    if (ids.length === 0) return []
    const elsewhere = [...(settled.paymentsElsewhere ?? []), ...ids]
    // The payments stay listed on the cancelled invoice, but their ids are noted as being
    // elsewhere, as they count on the new bill from here on.
    saveInvoice(week, device, withPayments(settled, settled.payments ?? [], elsewhere))
    return payments
  })
  const bill = addPayments({ ...issued, replacesInvoiceIds: [] }, taken)
  const facts = { region: undefined, recordedAt: timeOf(week.now), recordedByDeviceId: device.name }
  const replacedIds = cancelled.map(({ id }) => id)
  const moved = moveTooMuch(bill, invoices, { ...facts, replacedIds })
  // Without a payer the ledger would report these entries as paid by another customer.
  for (const { payment } of moved) week.ledger.notePayer(payment.id, bill.customerName)
  // Reads the tables afresh, since `invoices` dates from before the saves above and lacks their
  // paymentsElsewhere.
  for (const one of [...device.tables.invoices.values()]) {
    const changed = withMoved(readEarlierInvoice(one), moved)
    const isListed = moved.some(({ payment }) => changed.payments?.includes(payment))
    if (isListed && one.id !== bill.id) saveInvoice(week, device, changed)
  }
  return withMoved(bill, moved)
}

/** Each payment counts on one invoice, and none on two. */
export function findMoneyFaults(invoices: readonly InvoiceRecord[]) {
  const counted = invoices.flatMap((invoice) => listCounting(readEarlierInvoice(invoice)))
  const ids = counted.map(({ id }) => id)
  const known = invoices.flatMap(({ payments = [] }) => payments)
  const knownIds = new Set(known.map(({ id }) => id))
  const isWhole = (id: string) => listTogether(id).every((other) => knownIds.has(other))
  const takenBack = new Set(known.filter((one) => one.takenBackAt).map(({ id }) => id))
  const faults: string[] = []
  if (new Set(ids).size < ids.length) faults.push('a payment counts twice')
  // A payment may count nowhere if it was taken back, or while one that belongs together with it
  // is on none of these invoices.
  if (known.some(({ id }) => !takenBack.has(id) && !ids.includes(id) && isWhole(id))) {
    faults.push('a payment counts nowhere')
  }
  if (ids.some((id) => takenBack.has(id))) faults.push('a payment that was taken back counts')
  const isAlone = (id: string) => listTogether(id).some((other) => !ids.includes(other))
  if (ids.some(isAlone)) faults.push('money was moved on one of two invoices alone')
  return faults
}
