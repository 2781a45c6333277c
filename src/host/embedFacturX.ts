/** Makes the PDF a PDF/A-3 that carries the invoice as data. The PDF editor is loaded on first use. */
export async function embedFacturXIntoPdf(pdf: Uint8Array, xml: Uint8Array) {
  const { embedFacturX, PDFDocument } = await import('@cantoo/pdf-lib')
  const document = await PDFDocument.load(pdf)
  document.setCreator('Zelvano')
  await embedFacturX(document, xml, { description: 'Factur-X invoice' })
  return document.save({ useObjectStreams: false })
}
