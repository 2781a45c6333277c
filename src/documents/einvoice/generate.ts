/*
 * Turns a printed invoice and its data into a PDF with embedded XML, and keeps a copy of that XML.
 * `generateZugferdInvoice` validates first, then builds the XML and leaves the making of the PDF
 * to the host. `persistZugferdSidecar` is called separately with the resulting XML. The two treat
 * failures differently: the first throws, the second just logs a warning.
 */
import { isRecord } from '../../engine/values'
import { bridgeFetch } from '../../host/bridgeFetch'
import { hasHostFileSystem } from '../../host/detect'
import {
  invoiceSidecarPath,
  invoiceSidecarSubfolder,
  invoiceVaultYear,
} from '../../host/jobFolders/documentFolders'
import { saveJobFiles } from '../../host/jobFolders/jobFolderFiles'
import { pdfFileName } from '../../host/pdfRequests'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import { ZugferdValidationError } from '../../records/invoices/zugferd'
import type { InvoiceRecord } from '../../records/types/invoice'
import { addPdfSnapshot } from '../../storage/audit/pdfSnapshots'
import { base64ToByteArray } from '../../utils/base64'
import { sha256Hex } from '../../utils/sha256'
import { utf8TextToBase64 } from '../../utils/xmlText'
import { validateZugferdInput } from './validate'
import { buildZugferdXml, type ZugferdInput } from './xml'

export type ZugferdInvoiceResult = { pdfBlob: Blob; xmlBlob: Blob; filename: string }

/**
 * A body that isn't a JSON object becomes an empty one, so that the status or the missing parts
 * are reported instead of a parse error.
 */
async function readJson(answer: Response) {
  const body: unknown = await answer.json().catch(() => null)
  return isRecord(body) ? body : {}
}

/**
 * The printed invoice with its data in it. Fails with a `ZugferdValidationError` that names what is
 * missing, else with an ordinary error.
 */
export async function generateZugferdInvoice(
  html: string,
  name: string,
  input: ZugferdInput,
): Promise<ZugferdInvoiceResult> {
  // Comes before the request, so incomplete data never reach the host.
  const { ok, missing } = validateZugferdInput(input)
  if (!ok) throw new ZugferdValidationError(missing)

  const filename = pdfFileName(name)
  // Base64 carries the XML inside the JSON body with its bytes unchanged.
  const xmlBase64 = utf8TextToBase64(buildZugferdXml(input))
  const answer = await bridgeFetch('/api/generate-zugferd-invoice', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: { html, xmlBase64, filename },
  })
  const { pdf, xml, errors, filename: answeredName } = await readJson(answer)
  if (!answer.ok) {
    // A list of errors with status 400 means that the data were refused, and the user can be told
    // what to correct. Any other failure, such as 502, is reported by its status.
    if (answer.status === 400 && Array.isArray(errors)) {
      throw new ZugferdValidationError(errors.map(String))
    }
    throw new Error(`ZUGFeRD endpoint returned ${answer.status}`)
  }
  // Both parts must be there: an answer with a PDF but no XML fails even with a good status.
  if (typeof pdf !== 'string' || typeof xml !== 'string' || !pdf || !xml) {
    throw new Error('ZUGFeRD endpoint returned malformed payload')
  }
  return {
    pdfBlob: new Blob([base64ToByteArray(pdf)], { type: 'application/pdf' }),
    xmlBlob: new Blob([base64ToByteArray(xml)], { type: 'application/xml' }),
    filename: typeof answeredName === 'string' && answeredName ? answeredName : filename,
  }
}

const FILE_NAME = 'factur-x.xml'

/**
 * Resolves to whether the file was written, from which the caller decides if a path is recorded.
 */
async function writeBesidePdf(invoice: InvoiceRecord, xml: Blob) {
  if (hasHostFileSystem()) {
    const bytes = new Uint8Array(await xml.arrayBuffer())
    // An atomic write leaves no half-written file behind.
    return writeVaultRelative(invoiceSidecarPath(invoice), bytes, { atomic: true })
  }
  const folder = { year: invoiceVaultYear(invoice), firma: INVOICES_DIR }
  const subfolder = invoiceSidecarSubfolder(invoice)
  // A failed save becomes `false` instead of an error, so the snapshot is still added, without a
  // path.
  return saveJobFiles(folder, [{ filename: FILE_NAME, subfolder, content: xml }]).then(
    () => true,
    () => false,
  )
}

/** Keeps the data beside the printed invoice. The invoice itself never fails by it. */
export async function persistZugferdSidecar(invoice: InvoiceRecord, xml: Blob) {
  try {
    const bytes = new Uint8Array(await xml.arrayBuffer())
    // Empty XML leaves neither a file nor a snapshot.
    if (bytes.length === 0) return
    const isWritten = await writeBesidePdf(invoice, xml)
    // Size and hash are taken from the same bytes that were handed over for writing. An empty
    // `filePath` says that there is no file to look for.
    await addPdfSnapshot({
      entityType: 'invoice',
      entityId: invoice.id,
      variant: 'zugferd-xml',
      filename: FILE_NAME,
      mimeType: 'application/xml',
      sizeBytes: bytes.length,
      filePath: isWritten ? invoiceSidecarPath(invoice) : '',
      hash: sha256Hex(bytes),
    })
  } catch (failure) {
    // The failure ends here, so whoever awaits this call isn't told of it.
    console.warn('[ZUGFeRD] sidecar persistence failed:', failure)
  }
}
