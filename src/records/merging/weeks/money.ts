import { sum } from '../../../engine/sum'
import { isInvoiceCancelled } from '../../invoices/invoiceFacts'
import { billsSameJob, placePayments, takesPlaceOf } from '../../invoices/paymentPlaces'
import {
  addPayments,
  earlierPaymentId,
  listCounting,
  readEarlierInvoice,
  takeBackPayment,
  withPayments,
} from '../../invoices/payments'
import type { InvoiceRecord } from '../../types/invoice'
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
  const payment = week.pick(
    listCounting(read).filter(({ id }) => id !== earlierPaymentId(invoice.id)),
  )
  // What an earlier release has in its sum by then, nobody can take out of it.
  if (device.isOld || !payment || (week.isCalm && device.isOffline)) return
  week.ledger.takeBack(payment)
  saveInvoice(week, device, takeBackPayment(read, payment.id, `${timeOf(week.now)} back`))
}

export function cancelInvoice(week: Week, device: Device, invoice: InvoiceRecord) {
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
  for (const one of replaced) saveInvoice(week, device, { ...one, ...links })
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
    saveInvoice(week, device, withPayments(settled, settled.payments ?? [], elsewhere))
    return payments
  })
  return addPayments({ ...issued, replacesInvoiceIds: [] }, taken)
}

/** Each payment counts on one invoice, and none on two. */
export function findMoneyFaults(invoices: readonly InvoiceRecord[]) {
  const counted = invoices.flatMap((invoice) => listCounting(readEarlierInvoice(invoice)))
  const ids = counted.map(({ id }) => id)
  const known = invoices.flatMap(({ payments = [] }) => payments)
  const takenBack = new Set(known.filter((one) => one.takenBackAt).map(({ id }) => id))
  const faults: string[] = []
  if (new Set(ids).size < ids.length) faults.push('a payment counts twice')
  if (known.some(({ id }) => !takenBack.has(id) && !ids.includes(id))) {
    faults.push('a payment counts nowhere')
  }
  if (ids.some((id) => takenBack.has(id))) faults.push('a payment that was taken back counts')
  return faults
}
