import { currentTexts } from '../../data/state/currentTexts'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'

export const restoreArchivedInvoice = (id: string) =>
  changeStoredInvoice(id, {
    right: 'always',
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
