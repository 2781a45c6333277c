/*
 * Reads the receipt anew on each call, builds its page and passes that on to be printed or
 * downloaded.
 */
import { loadReceiptPage } from '../../documents/receipt/receiptPdf'
import { readReceipt } from '../readReceipt'
import { downloadPaper, printPaper } from './paperFiles'

const loadPage = async (id: string) => loadReceiptPage(await readReceipt(id))

export const printReceiptPDF = async (id: string) => printPaper(await loadPage(id))

export const downloadReceiptPDF = async (id: string) => downloadPaper(await loadPage(id))
