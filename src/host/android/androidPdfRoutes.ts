/*
 * Answers the two PDF routes on Android by printing HTML through the native plugin and reading the
 * finished file back as bytes. The shared request functions take the printing step and the failure
 * log as callbacks; the e-invoice route also passes the step that embeds the XML.
 */
import { embedFacturXIntoPdf } from '../embedFacturX'
import { logError, logInfo } from '../hostLog'
import { answerEinvoiceRequest, answerPdfRequest } from '../pdfRequests'
import { phoneOperation, readPhoneBytes } from './phoneBridge'
import { withStagedPage } from './stagedPages'

type Page = { html: string } | { htmlPath: string }

export const ZelvanoPdf = {
  /** Prints a page into a PDF file whose complete path it answers. */
  generate: phoneOperation<
    Page & { filename: string },
    { path: string; filename: string; sizeBytes: number }
  >('ZelvanoPdf', 'generate', ' — use bridgeFetch elsewhere'),
}

async function print(page: Page, name: string) {
  const { path, filename } = await ZelvanoPdf.generate({ ...page, filename: name })
  // The plugin answers a path, not the content, so the file is read in a second step. The
  // requested name stands in if the plugin gives none.
  return { pdf: await readPhoneBytes({ path }), filename: filename || name }
}

/**
 * The page is printed from a staged file, which has to exist until `print` has finished; therefore
 * the printing happens inside the callback.
 */
export const androidGeneratePdf = (request: object) =>
  answerPdfRequest(
    request,
    (html, name) => withStagedPage(html, (htmlPath) => print({ htmlPath }, name)),
    (failure) => logError('[apiBridge:android]', 'PDF generation failed:', failure),
  )

const ZUGFERD = '[zugferd-android]'

export const androidGenerateZugferd = (request: object) =>
  answerEinvoiceRequest(
    request,
    (html, name) => {
      logInfo(ZUGFERD, 'printing', name, html.length)
      // Here the HTML goes to the plugin directly, without a staged file.
      return print({ html }, name)
    },
    (pdf, xml) => {
      logInfo(ZUGFERD, 'embedding', pdf.length, xml.length)
      return embedFacturXIntoPdf(pdf, xml)
    },
    (failure) => logError(ZUGFERD, 'FAILED:', failure),
  )
