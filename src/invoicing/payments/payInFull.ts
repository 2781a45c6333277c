import { round2 } from '../../engine/money'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { errorText } from '../../utils/errorText'
import { enqueueCreation } from '../billingQueue'
import {
  describePayment,
  getExpected,
  type Payment,
  refusePaymentOfCancelled,
  withPayment,
} from './recordPayment'

/** The whole rest came in today. A paid invoice is locked, so a slip can be taken back at once. */
export async function payInFull(ids: readonly string[]) {
  const t = currentTexts()
  const invoices = await estimateRepo.listInvoices()
  const paid: Paid[] = []
  try {
    for (const id of ids) paid.push(await enqueueCreation(() => settleRest(id, invoices)))
  } finally {
    const numbers = paid.map(({ after }) => after.invoiceNumber).join(', ')
    if (numbers) {
      showToast({
        text: `${numbers}: ${t.statusRechnungBezahlt}`,
        tone: 'success',
        action: { label: t.vaultScanUndo, onClick: () => void takeAllBack(paid) },
      })
    }
  }
}

type Paid = { before: InvoiceRecord; after: InvoiceRecord; expected: number }

async function settleRest(id: string, invoices: readonly InvoiceRecord[]): Promise<Paid> {
  const { region } = useSettings.getState()
  const now = new Date().toISOString()
  const settle = (invoice: InvoiceRecord) => {
    const balance = computeInvoiceBalance(invoice, invoices, region)
    const amount = round2(balance.received + Math.max(0, balance.outstanding))
    const payment: Payment = { amount, day: todayIso(), note: invoice.paymentNote }
    return { balance, payment }
  }
  const { before, after } = await changeStoredInvoice(id, {
    right: 'always',
    check(invoice) {
      refusePaymentOfCancelled(invoice)
      if (settle(invoice).balance.outstanding <= 0) {
        throw new Error(currentTexts().invoiceChangedSince)
      }
    },
    change: (invoice) => ({
      ...withPayment(invoice, settle(invoice).payment, now),
      invoiceStatus: 'Rechnung bezahlt',
    }),
    event(invoice) {
      const { balance, payment } = settle(invoice)
      return describePayment(invoice, payment, getExpected(balance))
    },
  })
  return { before, after, expected: getExpected(settle(before).balance) }
}

async function takeAllBack(paid: readonly Paid[]) {
  try {
    for (const each of paid) await takeBack(each)
  } catch (error) {
    showToast({ text: errorText(error), tone: 'error' })
  }
}

/** Only what was changed, and only while it stands as it was stored. */
async function takeBack({ before, after: paid, expected }: Paid) {
  const { actualPaymentAmount: amount, paymentReceivedAt: day, paymentNote: note } = before
  const earlier = amount === undefined ? undefined : { amount, day, note }
  await changeStoredInvoice(before.id, {
    right: 'always',
    check({ paymentRecordedAt, invoiceStatus }) {
      if (paymentRecordedAt !== paid.paymentRecordedAt || invoiceStatus !== paid.invoiceStatus) {
        throw new Error(currentTexts().invoiceChangedSince)
      }
    },
    change: (invoice) => ({
      ...withPayment(invoice, earlier, before.paymentRecordedAt ?? ''),
      invoiceStatus: before.invoiceStatus,
    }),
    keep: () => undefined,
    event: (invoice) => describePayment(invoice, earlier, expected),
  })
}
