import { hasHostFileSystem } from '../host/detect'
import { snapshotPdfToVault } from '../storage/audit/snapshotPdfToVault'

type Variant =
  'rechnung_pre_cancel' | 'rechnung_zugestellt' | 'gutschrift_zugestellt' | 'gutschrift_created'

/** The invoice as it is printed at this moment. A failure never holds up what is done with it. */
export async function keepInvoicePdf(invoiceId: string, variant: Variant, versionId?: string) {
  if (!hasHostFileSystem()) return
  try {
    const { generateInvoicePdfFile } = await import(
      '../documents/invoicePdf/generateInvoicePdfFile'
    )
    const pdf = await generateInvoicePdfFile(invoiceId, { isSilent: true })
    if (!pdf) return
    const { file: pdfBlob, filename } = pdf
    const document = { entityType: 'invoice', entityId: invoiceId, variant }
    await snapshotPdfToVault({ ...document, pdfBlob, filename, ...(versionId && { versionId }) })
  } catch (failure) {
    console.error(`[snapshot] ${variant} PDF capture failed:`, failure)
  }
}
