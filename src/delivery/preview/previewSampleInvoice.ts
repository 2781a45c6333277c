/*
 * Shows a made-up invoice in the preview, with the look that the current settings give it. A
 * sample record goes through the assembling and rendering of documents, and the preview loads the
 * result as its only variant. Printing runs the same rendering once more and turns its output into
 * a PDF.
 */
import { Printer } from 'lucide-react'
import type { PrintedLine } from '../../documents/invoice/invoicePdfInput'
import { formatDate } from '../../engine/format'
import { getContactPlaceholders } from '../../engine/regions/contactPlaceholders'
import type { InvoiceRecord } from '../../records/types/invoice'
import { previewTarget } from '../../state/previewTarget'
import { invoicePrefixOf } from '../../storage/numbering/invoiceNumbers'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'

/** With what the settings can show under it. */
const JOB: PrintedLine = {
  vehicle: 'VW Golf',
  reportNumber: 'ARB-001',
  amount: 500,
  orderNo: 'A-014',
  damageKind: 'hagel',
  figures: {
    ausbeulAW: 38.3,
    hourlyRate: 145,
    rateKind: 'ausbeul',
    awUnit: 'AW',
    awPerHour: 10,
    discountAmount: 55.55,
    discountPercent: 10,
  },
}

/**
 * It reads the settings at each call, so a later call shows what was changed in between.
 */
function getSampleInvoice(): InvoiceRecord {
  const now = new Date()
  const settings = useSettings.getState()
  const { plate, customer } = getContactPlaceholders(settings.region)
  // The snapshot holds the name beside the address, so what is left of the placeholder customer
  // becomes the address.
  const { name, ...billingAddress } = customer
  const line: PrintedLine = { ...JOB, rego: plate, date: formatDate(now) }
  // The number is the prefix with a fixed 001: a prefix of "R-" gives "R-001".
  return {
    id: 'sample',
    invoiceNumber: `${invoicePrefixOf(settings)}001`,
    createdAt: now.toISOString(),
    customerSnapshot: { customerType: 'private', name, billingAddress },
    lines: [line],
  }
}

async function renderSampleInvoice() {
  const [{ assembleInvoice }, { renderInvoice }] = await Promise.all([
    import('../../documents/invoicePdf/assembleInvoice'),
    import('../../documents/invoice/renderInvoice'),
  ])
  const { input, texts } = await assembleInvoice(getSampleInvoice())
  // Nobody should pay it.
  return renderInvoice({ ...input, qrBill: undefined }, texts)
}

/** How invoices look with the settings as they are now. */
export function previewSampleInvoice() {
  const t = currentTexts()
  const print = async () => {
    const [{ renderHtmlToPdf }, { printPdfBlob }] = await Promise.all([
      import('../../host/renderHtmlToPdf'),
      import('../../host/printPdfBlob'),
    ])
    // Rendered anew instead of taken from the open preview, so the print follows the settings at
    // the moment of printing.
    const file = await renderHtmlToPdf(await renderSampleInvoice(), 'rechnung-vorschau')
    await printPdfBlob(file, file.name)
  }
  const actions = [{ icon: Printer, label: t.drucken, run: print, isPrint: true }]
  previewTarget.open({
    title: t.invoicePreview,
    variants: [{ label: t.rechnung, load: renderSampleInvoice, actions }],
  })
}
