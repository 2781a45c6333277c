import { isSplitHalf } from '../../records/invoices/invoiceFacts'
import { wasVatLiable } from '../../records/invoices/invoiceTaxes'
import type { AppSettings } from '../../records/types/settings'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { findReplaced } from '../issuing/takeOverPayments'
import { vatStatusQuestion } from '../questions'

export type VatStatus = Pick<AppSettings, 'mwstPflichtig'>

/** Paid by a customer who will pay no more: what he has given counts for the next bill of these jobs. */
async function findPaid(jobIds: readonly string[]) {
  const cancelled = await findReplaced([{ id: '', jobIds: [...jobIds] }])
  return cancelled.map(({ invoice }) => invoice).find((invoice) => !isSplitHalf(invoice))
}

/**
 * Whether the invoice in place of a cancelled one charges VAT. Where the business does so only since then,
 * or no longer, the user says: one corrects a name, another the status that was wrong at first.
 */
export async function chooseVatStatus(
  replacedId: string | undefined,
  jobIds: readonly string[] = [],
): Promise<VatStatus> {
  const settings = useSettings.getState()
  const replaced = await (replacedId ? estimateRepo.getInvoice(replacedId) : findPaid(jobIds))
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
