import { releaseCredit, reopenRest } from '../../data/invoices/creditLinks'
import { clearOrRepointJobInvoiceLink } from '../../data/invoices/jobInvoiceLinks'
import { markerOf } from '../../data/merging/isDeleted'
import { buildInvoiceNumberTombstoneFields } from '../../data/numbering/freedInvoiceNumbers'
import { seriesPrefixOf } from '../../data/numbering/invoiceNumbers'
import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { writeToWorkFolder } from '../../data/repository/writeToWorkFolder'
import { currentTexts } from '../../data/state/currentTexts'
import { useMasterLists } from '../../data/state/masterLists'
import { useSettings } from '../../data/state/settings'
import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { storeBilling } from '../../jobs/storeBilling'
import { logHistory } from '../../jobs/writeChange'
import type { Removal } from './planRemoval'

/** The files go first: from one that is left, the other devices would bring the invoice back. */
export async function removeInvoice(removal: Removal) {
  const { halves } = removal
  const invoices = await estimateRepo.listInvoices()
  const others = invoices.filter((other) => halves.every(({ id }) => id !== other.id))
  for (const half of halves) await removeFiles(half, others)
  const { removedInvoices } = await storeRemoval(halves, others)
  for (const half of halves) {
    const deleted = removedInvoices.find(({ id }) => id === half.id) ?? half
    if (half.invoiceNumber) await announceRemoval(deleted, removal)
    logRemoval(half, removal)
  }
}

async function removeFiles(invoice: InvoiceRecord, others: readonly InvoiceRecord[]) {
  if (!invoice.invoiceNumber) return
  const mirror = await workFolderMirror()
  // Of two invoices with one number, the file may hold the other.
  const found = await mirror.readInvoiceRecordFromVault(invoice)
  const isOther = found !== null && found.id !== invoice.id
  if (!isOther && !(await mirror.removeInvoiceFromVault(invoice))) {
    throw new Error(currentTexts().vaultDeleteFailedAbort)
  }
  await mirror.removeSnapshotsFromVault('invoice', invoice.id)
  const { customers } = useMasterLists.getState()
  const otherNumbers = others.map(({ invoiceNumber = '' }) => invoiceNumber.trim())
  await mirror.removeInvoicePdfFromVault(
    invoice,
    customers,
    useSettings.getState(),
    otherNumbers.filter(Boolean),
  )
}

/** Its jobs can be billed again, and nothing names it any more. */
function storeRemoval(halves: Removal['halves'], others: readonly InvoiceRecord[]) {
  const [main] = halves
  const ids = halves.map(({ id }) => id)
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
    invoices: linked.map(({ id }) => ({
      id,
      change: (invoice) => reopenRest(invoice, release(invoice), halves),
      keep: () => undefined,
    })),
    jobs: [...new Set(halves.flatMap(({ jobIds = [] }) => jobIds))].map((id) => ({
      id,
      change: (job) => clearOrRepointJobInvoiceLink(job, main.id, others),
      keep: () => undefined,
    })),
  })
}

function announceRemoval(invoice: InvoiceRecord, { isReusable }: Removal) {
  const { invoiceNumber: label = '' } = invoice
  const prefix = seriesPrefixOf(invoice, useSettings.getState())
  const deletedAt = new Date().toISOString()
  const number = buildInvoiceNumberTombstoneFields(label, prefix, isReusable)
  return writeToWorkFolder((mirror) =>
    mirror.appendTombstone({
      type: 'invoice',
      ...markerOf(invoice),
      deletedAt,
      label,
      ...number,
    }),
  )
}

function logRemoval({ id, invoiceNumber }: InvoiceRecord, { isCopy, isReusable }: Removal) {
  const t = currentTexts()
  logHistory(STORED_INVOICES, id, () => ({
    eventCategory: 'lifecycle',
    eventName: 'document.deleted',
    severity: invoiceNumber ? 'warning' : 'info',
    summary: invoiceNumber
      ? `${invoiceNumber} ${t.auditDeletedFinal}`
      : `${t.draftBadge} ${t.auditDeletedDraft}`,
    metadata: invoiceNumber
      ? { invoiceNumber, duplicateCopy: isCopy, reusable: isReusable }
      : { draft: true },
  }))
}
