import { bridgeFetch } from './bridgeFetch'
import { pdfFileName } from './pdfRequests'

/**
 * Prints a page into a PDF. An error page that answers with success is refused too: nobody should
 * mail one to a customer.
 */
export async function renderHtmlToPdf(html: string, filename: string) {
  const name = pdfFileName(filename)
  const answer = await bridgeFetch('/api/generate-pdf', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: { html, filename: name },
  })
  if (!answer.ok) throw new Error(`API ${answer.status}`)
  const type = answer.headers.get('content-type')?.toLowerCase()
  if (!type?.startsWith('application/pdf')) {
    throw new Error(`API returned ${type || 'no content-type'}, expected application/pdf`)
  }
  return new File([await answer.arrayBuffer()], name, { type })
}
