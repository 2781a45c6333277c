/*
 * Discards the unnumbered bills of a split after the user has confirmed it, and writes that into
 * the history of the job. It gives false when there are no such drafts or nothing was deleted.
 */
import { showConfirm } from '../../dialogs/confirm'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { logHistory } from '../../jobs/writeChange'
import { currentTexts } from '../../storage/stores/currentTexts'
import { deleteInvoices } from '../takingBack/deleteInvoices'
import { readSplitFacts } from './readSplitFacts'

/** Throws away both bills of a split that never got their numbers. Tells whether they are gone. */
export async function discardSplitDrafts(jobId: string): Promise<boolean> {
  const { billing } = await readSplitFacts(jobId)
  const { state, insuranceInvoice, customerInvoice } = billing
  if (state !== 'drafts') return false
  // A missing half adds no id, so a single draft works as well as a pair.
  const ids = [insuranceInvoice, customerInvoice].flatMap((draft) => draft?.id ?? [])
  const t = currentTexts()
  const gone = await deleteInvoices(ids, () =>
    showConfirm({
      title: t.insuranceRentalDiscardDrafts,
      message: t.insuranceRentalDiscardDraftsConfirm,
      confirmLabel: t.insuranceRentalDiscardDrafts,
      variant: 'danger',
    }),
  )
  // Nothing is logged unless something was really deleted, so the history never tells of a discard
  // that didn't happen.
  if (gone.length === 0) return false
  // The ids are kept here because the invoices themselves can no longer be looked up.
  logHistory(STORED_JOBS, jobId, (texts) => ({
    eventCategory: 'lifecycle',
    eventName: 'splitinvoice_drafts_discarded',
    severity: 'warning',
    summary: texts.auditSplitDraftsDiscarded,
    metadata: {
      estimateId: jobId,
      insuranceInvoiceId: insuranceInvoice?.id,
      customerInvoiceId: customerInvoice?.id,
    },
  }))
  return true
}
