import type { ReceiptRecord } from '../../records/types/receipt'
import type { AppSettings } from '../../records/types/settings'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { useSettings } from '../../storage/stores/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'
import { renderReceiptHtml } from './renderReceipt'

/** The page of a receipt in the language of the documents: the first print is the same as the last. */
export const renderReceiptForRecord = async (receipt: ReceiptRecord, settings: AppSettings) =>
  renderReceiptHtml(receipt, settings, await loadDocumentTexts(resolveDocumentLanguage(settings)))

export const loadReceiptPage = async (receipt: ReceiptRecord): Promise<DocumentPage> => ({
  html: await renderReceiptForRecord(receipt, useSettings.getState()),
  filename: `${receipt.receiptNumber}.pdf`,
})
