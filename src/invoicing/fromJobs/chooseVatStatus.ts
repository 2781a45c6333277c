import { wasVatLiable } from '../../records/invoices/invoiceTaxes'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { useSettings } from '../../storage/stores/settings'
import { findReplaced } from '../issuing/takeOverPayments'
import { vatStatusQuestion } from '../questions'

export type VatStatus = Pick<AppSettings, 'mwstPflichtig'>

/** What its payer has given for a cancelled one counts for the new one too. */
export async function findPaid(jobIds: readonly string[], build: () => Promise<InvoiceRecord>) {
  const waiting = await findReplaced([{ id: '', jobIds: [...jobIds] }])
  if (waiting.length === 0) return undefined
  const replaced = await findReplaced([await build()])
  return replaced.find(({ half }) => half)?.invoice
}

/**
 * Whether the invoice in place of a cancelled one charges VAT. Where the business does so only since then,
 * or no longer, the user says: one corrects a name, another the status that was wrong at first.
 */
export async function chooseVatStatus(replaced: InvoiceRecord | undefined): Promise<VatStatus> {
  const settings = useSettings.getState()
  const isLiable = settings.mwstPflichtig !== false
  const wasLiable = replaced ? wasVatLiable(replaced, settings) : isLiable
  if (!replaced || wasLiable === isLiable) return {}
  const answer = await vatStatusQuestion.ask({ replaced, wasLiable })
  return { mwstPflichtig: answer === 'as before' ? wasLiable : isLiable }
}

/** What an invoice is built from, under that status. */
export const withVatStatus = <Context extends { userSettings: AppSettings }>(
  context: Context,
  status: VatStatus,
): Context => ({ ...context, userSettings: { ...context.userSettings, ...status } })
