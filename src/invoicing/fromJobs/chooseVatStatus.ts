import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import {
  getInvoiceCurrency,
  isCreditNote,
  isInvoiceCancelled,
} from '../../records/invoices/invoiceFacts'
import { wasVatLiable } from '../../records/invoices/invoiceTaxes'
import { getPayer, takesPlaceOf } from '../../records/invoices/paymentPlaces'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { AppSettings } from '../../records/types/settings'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listNearInvoices } from '../../storage/repository/listNearInvoices'
import { useSettings } from '../../storage/stores/settings'
import { ascending } from '../../utils/ascending'
import { type ToldPrice, vatStatusQuestion } from '../questions'

export type VatStatus = Pick<AppSettings, 'mwstPflichtig'>

export function readInvoicePrice(invoice: InvoiceRecord): ToldPrice {
  const settings = useSettings.getState()
  const currency = getCurrencyFormat(getInvoiceCurrency(invoice, settings.region))
  return {
    number: invoice.invoiceNumber,
    amount: formatMoney(invoice.totals?.gross ?? 0, currency),
    wasLiable: wasVatLiable(invoice, settings),
  }
}

function readReceiptPrice(receipt: ReceiptRecord): ToldPrice {
  const { receiptNumber: number, grossTotal = 0, currency, vatRate, isMwstPflichtig } = receipt
  const amount = formatMoney(grossTotal, getCurrencyFormat(currency))
  // One that tells nothing of VAT raises no question.
  const isLiable = useSettings.getState().mwstPflichtig !== false
  const wasLiable = isMwstPflichtig ?? (vatRate === undefined ? isLiable : vatRate > 0)
  return { number, amount, wasLiable }
}

/**
 * What the customer was told last for these jobs, by an invoice or a receipt that is cancelled by now. An
 * invoice for somebody else tells him nothing; a receipt may just have named the wrong one.
 */
export async function findToldPrice(
  jobIds: readonly string[],
  build: () => Promise<InvoiceRecord>,
): Promise<ToldPrice | undefined> {
  const near = await listNearInvoices([{ id: '', jobIds: [...jobIds] }])
  const invoices = near.filter((one) => isInvoiceCancelled(one) && !isCreditNote(one))
  const all = await Promise.all(jobIds.map(estimateRepo.listReceiptsForRapport))
  const receipts = all.flat().filter(isReceiptCancelled)
  if (invoices.length + receipts.length === 0) return undefined
  const next = await build()
  const told = [
    ...invoices
      .filter((invoice) => takesPlaceOf(next, invoice))
      .map((invoice) => ({ at: invoice.cancelledAt, price: readInvoicePrice(invoice) })),
    ...receipts
      .filter(() => getPayer(next) === 'customer')
      .map((receipt) => ({ at: receipt.cancelledAt, price: readReceiptPrice(receipt) })),
  ]
  return told.toSorted((a, b) => ascending(b.at ?? '', a.at ?? ''))[0]?.price
}

/**
 * Whether a bill charges VAT whose customer was told a price before. Where the business does so only since
 * then, or no longer, the user says: one corrects a name, another the status that was wrong at first.
 */
export async function chooseVatStatus(told: ToldPrice | undefined): Promise<VatStatus> {
  const isLiable = useSettings.getState().mwstPflichtig !== false
  if (!told || told.wasLiable === isLiable) return {}
  const answer = await vatStatusQuestion.ask(told)
  return { mwstPflichtig: answer === 'as before' ? told.wasLiable : isLiable }
}

/** What an invoice is built from, under that status. */
export const withVatStatus = <Context extends { userSettings: AppSettings }>(
  context: Context,
  status: VatStatus,
): Context => ({ ...context, userSettings: { ...context.userSettings, ...status } })
