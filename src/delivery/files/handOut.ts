import type { InvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import type { NamedBlob } from '../../host/android/androidSharing'
import { changeStoredInvoice, STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { logHistory } from '../../jobs/writeChange'
import { describePaper } from '../../records/invoices/describePaper'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { currentTexts } from '../../storage/stores/currentTexts'
import { shortSha256Hex } from '../../utils/sha256'
import { classifyAttachmentDocKind } from '../classifyAttachmentDocKind'

/** With the page that the files were made of. */
type Papers = { invoice: InvoiceRecord; html: string; files: NamedBlob[] }

export const readPaper = ({ assembled, html }: InvoicePage) => ({
  invoice: assembled.input.invoice,
  html,
})

const EVENTS = {
  print: ['invoice.printed', 'auditInvoicePrinted'],
  download: ['invoice.downloaded', 'auditInvoiceDownloaded'],
} as const

/** The first day counts: whoever prints again holds nothing new. */
async function markPrinted(invoice: InvoiceRecord) {
  if (invoice.printedAt) return invoice
  const printedAt = new Date().toISOString()
  const { after } = await changeStoredInvoice(invoice.id, {
    right: 'always',
    preserveUpdatedAt: true,
    change: (newest) => ({ ...newest, printedAt: newest.printedAt ?? printedAt }),
    keep: () => undefined,
    event: () => undefined,
  })
  return after
}

async function note(
  invoice: InvoiceRecord,
  html: string,
  done: keyof typeof EVENTS,
  { blob, filename }: NamedBlob,
) {
  const { id, invoiceNumber } = invoice
  const [eventName, textKey] = EVENTS[done]
  logHistory(STORED_INVOICES, id, () => ({
    eventCategory: 'pdf',
    eventName,
    severity: 'audit',
    summary: `${invoiceNumber} — ${currentTexts()[textKey]}`,
    metadata: { filename },
  }))
  const version = await auditService.createVersion('invoice', id, 'hand_out', invoice, { filename })
  // Without the PDF service it is a page, and nobody waits for a work folder that is far away.
  if (!blob.type.includes('pdf')) return
  void auditService.snapshotPdfToVault({
    entityType: 'invoice',
    entityId: id,
    variant: classifyAttachmentDocKind(filename, true),
    pdfBlob: blob,
    filename,
    versionId: version.id,
    state: shortSha256Hex(html),
  })
}

/**
 * Whatever is printed or downloaded may be handed over at the counter: from then on the invoice and its number stay,
 * and the very file is kept. All of that comes before the files leave: a browser may die in the middle of a print.
 * Gives the files that may leave.
 */
export async function handOut(
  make: () => Promise<Papers | null | undefined>,
  done: keyof typeof EVENTS,
): Promise<NamedBlob[]> {
  const made = await make()
  if (!made?.files.length) return []
  const invoice = await markPrinted(made.invoice)
  // It may have followed its jobs, or got another number, while its page was made.
  const isOutdated = describePaper(invoice) !== describePaper(made.invoice)
  const newest = isOutdated ? await make() : made
  if (!newest) return []
  for (const file of newest.files) await note(invoice, newest.html, done, file)
  return newest.files
}
