/*
 * Takes an invoice, or both halves of a split, out of the store in one billing change, together
 * with what points at it: credited and replaced invoices, rentals, cases and jobs. What the halves
 * had taken in payments is relinked after that, and the history entries come last. Each step waits
 * for the store, so a removal that fails there is neither relinked nor logged.
 */
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { storeBilling } from '../../jobs/storeBilling'
import { type HistoryLine, logHistory } from '../../jobs/writeChange'
import { releaseCredit, reopenRest } from '../../records/invoices/creditLinks'
import { hasPayments } from '../../records/invoices/invoiceFacts'
import { clearOrRepointJobInvoiceLink } from '../../records/invoices/jobInvoiceLinks'
import { listBilled } from '../../records/invoices/paymentPlaces'
import type { InvoiceRecord } from '../../records/types/invoice'
import { buildInvoiceNumberTombstoneFields } from '../../storage/numbering/freedInvoiceNumbers'
import { seriesPrefixOf } from '../../storage/numbering/invoiceNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { relinkRecords } from '../../storage/repository/relinkRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { type Halves, joinNumbers } from '../invoiceHalves'
import { relinkCreditedRental, unlinkRentalInvoice } from '../rentals/unlinkRentalInvoice'
import { passCaseOn } from '../split/passCaseOn'
import type { Removal } from './planRemoval'

/** Its files and its copies on other devices follow. */
export async function removeInvoice(removal: Removal) {
  const { halves } = removal
  const invoices = await estimateRepo.listInvoices()
  // Without the halves themselves, so that nothing can be repointed to an invoice that is going.
  const others = invoices.filter((other) => halves.every(({ id }) => id !== other.id))
  await storeRemoval(removal, others)
  if (halves.some(hasPayments)) {
    // Only the support deletes these: what they had taken over waits again where it came in.
    const gone = halves.map(({ id }) => id)
    await relinkRecords(halves.flatMap(listBilled), (id) => gone.includes(id))
  }
  for (const half of halves) logRemoval(half, removal)
}

/** Its jobs can be billed again, and nothing names it any more. */
async function storeRemoval({ halves, isReusable }: Removal, others: readonly InvoiceRecord[]) {
  const [main] = halves
  const ids = halves.map(({ id }) => id)
  // Each removed id is released in turn, on the result of the one before. The replacement link is
  // taken out and put back only if it names an invoice that stays: with `a` and `b` removed, a
  // link to `b` goes and a link to `c` is kept.
  const release = (invoice: InvoiceRecord): InvoiceRecord => {
    const { replacedByInvoiceId, replacedByInvoiceNumber, ...rest } = ids.reduce(
      releaseCredit,
      invoice,
    )
    const isReplaced = replacedByInvoiceId && !ids.includes(replacedByInvoiceId)
    return isReplaced ? { ...rest, replacedByInvoiceId, replacedByInvoiceNumber } : rest
  }
  const linked = others.filter(
    ({ creditedByInvoiceId, replacedByInvoiceId }) =>
      ids.includes(creditedByInvoiceId ?? '') || ids.includes(replacedByInvoiceId ?? ''),
  )
  return storeBilling({
    removed: { invoices: ids },
    markerFields: (invoice) => describeNumber(invoice, isReusable),
    invoices: linked.map(({ id }) => ({
      id,
      // Worked out on the record that is handed in, since only the ids come from the list read
      // earlier. `reopenRest` gets the invoice before and after its release.
      change: (invoice) => reopenRest(invoice, release(invoice), halves),
      keep: () => undefined,
    })),
    rentals: [...(await unlinkRentalInvoice(halves)), ...(await relinkCreditedRental(halves))],
    cases: await passCaseOn(halves, others),
    jobs: [...new Set(halves.flatMap(({ jobIds = [] }) => jobIds))].map((id) => ({
      id,
      // The set above lists a job once, even if both halves bill it.
      change: (job) => clearOrRepointJobInvoiceLink(job, main.id, others),
      keep: () => undefined,
      event: () => describeRemoval(halves),
    })),
  })
}

/** Whether its number may be given out again. */
function describeNumber(invoice: InvoiceRecord, isReusable: boolean) {
  const prefix = seriesPrefixOf(invoice, useSettings.getState())
  return buildInvoiceNumberTombstoneFields(invoice.invoiceNumber ?? '', prefix, isReusable)
}

/** Its jobs tell of it too: nobody opens the history of an invoice that is gone. */
function describeRemoval(halves: Halves): HistoryLine {
  const t = currentTexts()
  const [{ invoiceNumber }] = halves
  return {
    eventCategory: 'lifecycle',
    eventName: 'document.deleted',
    severity: invoiceNumber ? 'warning' : 'info',
    summary: invoiceNumber
      ? `${joinNumbers(halves)} ${t.auditDeletedFinal}`
      : `${t.draftBadge} ${t.auditDeletedDraft}`,
    metadata: { invoiceNumber },
  }
}

/**
 * The later `metadata` replaces the one from `describeRemoval`. Each half has an entry under its
 * own number, whereas a job's entry joins the numbers of both.
 */
function logRemoval(half: InvoiceRecord, { isCopy, isReusable }: Removal) {
  const { id, invoiceNumber } = half
  logHistory(STORED_INVOICES, id, () => ({
    ...describeRemoval([half]),
    metadata: invoiceNumber
      ? { invoiceNumber, duplicateCopy: isCopy, reusable: isReusable, neverOut: isReusable }
      : { draft: true },
  }))
}
