import { embedFacturXIntoPdf } from '../../src/host/embedFacturX'
import { answerEinvoiceRequest, answerPdfRequest } from '../../src/host/pdfRequests'
import { renderPdf } from '../pdf/renderPdf'

const print = async (html: string, filename: string) => ({ pdf: await renderPdf(html), filename })

export const generatePdf = (request: object) => answerPdfRequest(request, print)

export const generateZugferdInvoice = (request: object) =>
  answerEinvoiceRequest(request, print, embedFacturXIntoPdf)
