/*
 * Reads the rental anew on each call, builds its page and passes that on to be printed or
 * downloaded.
 */
import { loadRentalPage } from '../../documents/rental/rentalPdf'
import { readRental } from '../readRental'
import { downloadPaper, printPaper } from './paperFiles'

const loadPage = async (id: string) => loadRentalPage(await readRental(id))

export const printRentalPDF = async (id: string) => printPaper(await loadPage(id))

export const downloadRentalPDF = async (id: string) => downloadPaper(await loadPage(id))
