import { base64ToByteArray, bytesToBase64 } from '../utils/base64'
import { errorText } from '../utils/errorText'
import { stringOrEmpty } from '../utils/texts'
import type { RouteReply } from './hostReply'

/** What the two PDF routes do on every host; only the printing differs. */

type PdfRequest = { html?: unknown; filename?: unknown; xmlBase64?: unknown }

/** Answers the document under the name that it has at last. */
type Print = (html: string, filename: string) => Promise<{ pdf: Uint8Array; filename: string }>

type OnFailure = (failure: unknown) => void

/** The document may bear the name of its page. */
export const pdfFileName = (name: string) =>
  `${name.replace(/\.html?$/i, '').replace(/\.pdf$/i, '')}.pdf`

const refuse = (error: string): RouteReply => ({ status: 400, body: { error } })

const failed = (error: string, failure: unknown): RouteReply => ({
  status: 500,
  body: { error, message: errorText(failure) },
})

export async function answerPdfRequest(
  request: PdfRequest,
  print: Print,
  onFailure?: OnFailure,
): Promise<RouteReply> {
  const html = stringOrEmpty(request.html)
  if (!html) return refuse('Missing html field')
  try {
    const { pdf, filename } = await print(html, stringOrEmpty(request.filename) || 'document.pdf')
    const headers = {
      'Content-Type': 'application/pdf',
      'Content-Length': String(pdf.length),
      'Content-Disposition': `attachment; filename="${encodeURIComponent(filename)}"`,
    }
    return { status: 200, headers, body: pdf }
  } catch (failure) {
    onFailure?.(failure)
    return failed('PDF generation failed', failure)
  }
}

function decoded(base64: string) {
  try {
    return base64ToByteArray(base64)
  } catch {
    return null
  }
}

/** The document of an invoice that also carries its data, for programs. */
export async function answerEinvoiceRequest(
  request: PdfRequest,
  print: Print,
  embed: (pdf: Uint8Array, xml: Uint8Array) => Promise<Uint8Array>,
  onFailure?: OnFailure,
): Promise<RouteReply> {
  const html = stringOrEmpty(request.html)
  const xmlBase64 = stringOrEmpty(request.xmlBase64)
  if (!html) return refuse('Missing html field')
  if (!xmlBase64) return refuse('Missing xmlBase64 field')
  const xml = decoded(xmlBase64)
  if (!xml) return refuse('Invalid base64 in xmlBase64')
  try {
    const name = pdfFileName(stringOrEmpty(request.filename) || 'invoice.pdf')
    const { pdf, filename } = await print(html, name)
    const combined = bytesToBase64(await embed(pdf, xml))
    return { status: 200, body: { pdf: combined, xml: xmlBase64, filename } }
  } catch (failure) {
    onFailure?.(failure)
    return failed('ZUGFeRD generation failed', failure)
  }
}
