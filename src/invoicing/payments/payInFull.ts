import { computeInvoiceBalance } from '../../data/invoices/invoiceBalance'
import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { useSettings } from '../../data/state/settings'
import { round2 } from '../../engine/money'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { errorText } from '../../utils/errorText'
import { describePayment, getExpected, type Payment, withPayment } from './recordPayment'

/** The whole rest came in today. A paid invoice is locked, so a slip can be taken back at once. */
export async function payInFull(id: string) {
  const t = currentTexts()
  const invoices = await estimateRepo.listInvoices()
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
      const isOpen =
        settle(invoice).balance.outstanding > 0 && invoice.invoiceStatus !== 'Storniert'
      if (!isOpen) throw new Error(t.jobChangedSince)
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
  showToast({
    text: `${after.invoiceNumber}: ${t.statusRechnungBezahlt}`,
    tone: 'success',
    action: { label: t.vaultScanUndo, onClick: () => void takeBack(before, after) },
  })
}

/** Only what was changed, and only while it stands as it was stored. */
async function takeBack(before: InvoiceRecord, paid: InvoiceRecord) {
  const { actualPaymentAmount: amount, paymentReceivedAt: day, paymentNote: note } = before
  const earlier = amount === undefined ? undefined : { amount, day, note }
  try {
    await changeStoredInvoice(before.id, {
      right: 'always',
      check(invoice) {
        if (invoice.paymentRecordedAt !== paid.paymentRecordedAt) {
          throw new Error(currentTexts().jobChangedSince)
        }
      },
      change: (invoice) => ({
        ...withPayment(invoice, earlier, before.paymentRecordedAt ?? ''),
        invoiceStatus: before.invoiceStatus,
      }),
      keep: () => undefined,
      event: (invoice) => describePayment(invoice, earlier, 0),
    })
  } catch (error) {
    showToast({ text: errorText(error), tone: 'error' })
  }
}
