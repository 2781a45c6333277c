import type { ReceiptRecord } from '../../records/types/receipt'
import type { AppSettings } from '../../records/types/settings'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { useSettings } from '../../storage/stores/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import { type DocumentPage, makePdf } from '../makePdf'
import { renderReceiptHtml } from './renderReceipt'

/** The page of a receipt in the language of the documents: the first print is the same as the last. */
export const renderReceiptForRecord = async (receipt: ReceiptRecord, settings: AppSettings) =>
  renderReceiptHtml(receipt, settings, await loadDocumentTexts(resolveDocumentLanguage(settings)))

export const loadReceiptPage = async (receipt: ReceiptRecord): Promise<DocumentPage> => ({
  html: await renderReceiptForRecord(receipt, useSettings.getState()),
  filename: `${receipt.receiptNumber}.pdf`,
})

/** The same as a file. Gives nothing when the user has been told why. */
export const makeReceiptPdf = async (
  receipt: ReceiptRecord,
  options?: Parameters<typeof makePdf>[1],
) => makePdf(await loadReceiptPage(receipt), options)
