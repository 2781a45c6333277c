/*
 * Builds the preview, print and download actions of a rental; the code behind them is imported
 * when one runs.
 */
import { offerPaper } from './offerPaper'

const loadFiles = () => import('./rentalFiles')

export const {
  preview: previewRental,
  print: printRental,
  download: downloadRental,
} = offerPaper({
  preview: async (id) => (await import('../preview/previewRental')).previewRentalPDF(id),
  print: async (id) => (await loadFiles()).printRentalPDF(id),
  download: async (id) => (await loadFiles()).downloadRentalPDF(id),
})
