/*
 * Makes the PDF of a page and prints or downloads it under the name the file itself carries.
 */
import { type DocumentPage, makePdf } from '../../documents/makePdf'
import { downloadBlob } from '../../host/downloads'
import { printPdfBlob } from '../../host/printPdfBlob'

export async function printPaper(page: DocumentPage) {
  const file = await makePdf(page)
  // Without a file the call ends here and nothing is printed.
  if (file) await printPdfBlob(file, file.name)
}

export async function downloadPaper(page: DocumentPage) {
  const file = await makePdf(page)
  if (file) await downloadBlob(file, file.name)
}
