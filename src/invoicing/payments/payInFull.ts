/*
 * Settles the open rest of one or several invoices with a payment dated today, and offers to undo
 * that from a toast. Several invoices are confirmed first, with their sums. Then each is settled
 * in turn through the billing queue, and the invoice and payment that come back are collected.
 * That collection is what the toast reports and what the undo takes out again.
 */
import { showConfirm } from '../../dialogs/confirm'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { groupBy } from '../../engine/groupBy'
import { sum } from '../../engine/sum'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { withOwner } from '../../jobs/lifecycle/withOwner'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { addPayments, idOfRest } from '../../records/invoices/payments'
import type { InvoicePayment, InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { enqueueCreation } from '../billingQueue'
import {
  describePayment,
  refusePaymentOfCancelled,
  removePayment,
  stampPayment,
} from './recordPayment'

/** The whole rest came in today. Tells whether the user has gone through with it. */
export async function payInFull(ids: readonly string[]) {
  const t = currentTexts()
  // One reading of the credit notes serves the question and the settling alike.
  const creditNotes = await estimateRepo.listCreditNotesFor(...ids)
  // Declining returns false before anything is stored, so a caller can keep its selection.
  if (ids.length > 1 && !(await askToPay(ids, creditNotes))) return false
  const paid: Paid[] = []
  try {
    // Waits for each before the next is queued, so an error leaves the later ones untouched.
    for (const id of ids) paid.push(await enqueueCreation(() => settleRest(id, creditNotes)))
  } finally {
    // Runs after a failure too: if the third of five is refused, the first two are paid, and their
    // toast with the undo still appears while the error goes on to the caller. With nothing paid
    // there is no toast.
    const [first, ...others] = paid
    if (first) {
      showToast({
        text:
          others.length > 0
            ? fillPlaceholders(t.paidTogether, { count: paid.length })
            : withOwner(
                `${first.invoice.invoiceNumber}: ${t.statusRechnungBezahlt}`,
                first.invoice,
              ),
        tone: 'success',
        action: { label: t.vaultScanUndo, onClick: () => void takeAllBack(paid) },
      })
    }
  }
  return true
}

/** One slip is taken back at once; sixty are not noticed. */
async function askToPay(ids: readonly string[], creditNotes: readonly InvoiceRecord[]) {
  const { region } = useSettings.getState()
  const invoices = await estimateRepo.listInvoicesBy('id', ids)
  const balances = invoices.map((invoice) => computeInvoiceBalance(invoice, creditNotes, region))
  // Amounts in different currencies cannot be added up, so there is one sum for each, joined by a
  // plus in the message.
  const sums = [...groupBy(balances, ({ currency }) => currency)].map(([currency, own]) =>
    formatMoney(sum(own.map(({ outstanding }) => outstanding)), getCurrencyFormat(currency)),
  )
  const { techJobsMarkPaid, payInvoicesQuestion } = currentTexts()
  return showConfirm({
    title: techJobsMarkPaid,
    message: fillPlaceholders(payInvoicesQuestion, { count: ids.length, amount: sums.join(' + ') }),
    confirmLabel: techJobsMarkPaid,
  })
}

type Paid = { invoice: InvoiceRecord; payment: InvoicePayment }

async function settleRest(id: string, creditNotes: readonly InvoiceRecord[]): Promise<Paid> {
  const { region } = useSettings.getState()
  // Taken once, so that each call of readRest stamps the payment with the same time.
  const now = new Date().toISOString()
  // Works out the rest from the invoice it is given, not from one read earlier, so a payment
  // stored in between is not paid again.
  const readRest = (invoice: InvoiceRecord) => {
    const { outstanding } = computeInvoiceBalance(invoice, creditNotes, region)
    return stampPayment(idOfRest(invoice), { amount: outstanding, day: todayIso() }, now)
  }
  const { before, after } = await changeStoredInvoice(id, {
    right: 'always',
    check(invoice) {
      refusePaymentOfCancelled(invoice)
      // Without this an invoice settled meanwhile would get a payment of zero, or a negative one
      // if it is overpaid.
      if (readRest(invoice).amount <= 0) throw new Error(currentTexts().invoiceChangedSince)
    },
    // The spread comes first, so the status set here wins over the one the invoice had, which is
    // kept in paidPriorStatus.
    change: (invoice) => ({
      ...addPayments(invoice, [readRest(invoice)]),
      invoiceStatus: 'Rechnung bezahlt',
      paidPriorStatus: invoice.invoiceStatus,
    }),
    event: (invoice, paid) => describePayment(invoice, paid, readRest(invoice), 0),
  })
  // The payment is read from the invoice as it was before; on the one after, the rest is already
  // settled. The undo needs the id of this payment.
  return { invoice: after, payment: readRest(before) }
}

/**
 * Started from a toast, where nobody awaits it, so an error has to be shown here.
 */
async function takeAllBack(paid: readonly Paid[]) {
  try {
    for (const { invoice, payment } of paid) await removePayment(invoice.id, payment.id)
  } catch (error) {
    showToast({ text: errorText(error), tone: 'error' })
  }
}
