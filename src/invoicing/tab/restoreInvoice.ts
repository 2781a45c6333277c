/*
 * Brings an invoice back from the archive and words the event that records it.
 */
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { currentTexts } from '../../storage/stores/currentTexts'

export const restoreArchivedInvoice = (id: string) =>
  changeStoredInvoice(id, {
    right: 'always',
    // Both fields are taken out, not set to false; everything else is passed on unchanged.
    change: ({ isArchived, archivedAt, ...invoice }) => invoice,
    keep: () => undefined,
    event: ({ invoiceNumber }) => ({
      eventCategory: 'lifecycle',
      eventName: 'document.restored',
      severity: 'info',
      summary: `${invoiceNumber} ${currentTexts().auditRestored}`,
      metadata: { invoiceNumber },
    }),
  })
