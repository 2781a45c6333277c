import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import { numberOrZero } from '../../engine/values'
import { billedAmounts } from '../../jobs/pricing/netOfJob'
import type { BillingContext } from '../../jobs/pricing/priceStoredJob'
import { getInvoiceRowKeyData } from '../../records/invoices/getInvoiceRowKeyData'
import { TOLERATED_CENTS_A_LINE } from '../../records/invoices/invoiceTotals'
import type { InvoiceLine, InvoiceRecord, JobNames } from '../../records/types/invoice'
import { loadSubInvoiceLineRefs } from '../../storage/invoices/loadSubInvoiceLineRefs'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { PrintedLine } from '../invoice/invoicePdfInput'
import { computeInvoiceRowFigures } from '../invoice/rowFigures'

type Line = { stored: PrintedLine; current: PrintedLine }

const unchanged = (line: PrintedLine): Line => ({ stored: line, current: line })

/** A job that is gone or can't be priced leaves its line as it was billed. */
async function loadJobLine(
  line: InvoiceLine,
  names: JobNames,
  follow: FollowJobs | undefined,
): Promise<Line> {
  const fixed = names[line.jobId ?? '']
  try {
    const job = line.jobId ? await estimateRepo.get(line.jobId) : undefined
    if (!job) return unchanged({ ...line, ...fixed })
    const stored = { ...line, ...getInvoiceRowKeyData(job), ...fixed }
    if (!follow) return unchanged(stored)
    const figures = computeInvoiceRowFigures(job, follow.context)
    const { vatOfReport, ...kept } = stored
    const amounts = billedAmounts(job, follow.vatRate, follow.context)
    return { stored, current: { ...kept, figures, ...amounts } }
  } catch (failure) {
    console.warn('An invoice line is printed as it was stored:', failure)
    return unchanged(line)
  }
}

/** Given while the invoice still follows its jobs. */
export type FollowJobs = { context: BillingContext; vatRate: number }

/** Each line as it was billed, and as its job is now. */
export function loadPrintedLines(invoice: InvoiceRecord, follow: FollowJobs | undefined) {
  const { invoiceSubType, invoiceType, lines = [], fixedNames = {} } = invoice
  return Promise.all(
    lines.map(async (line) => {
      if (invoiceType === 'manual') return unchanged(line)
      if (!invoiceSubType) return loadJobLine(line, fixedNames, follow)
      const references = await loadSubInvoiceLineRefs(invoiceSubType === 'sub_invoice', line)
      return unchanged({ ...line, ...references, ...fixedNames[line.jobId ?? ''] })
    }),
  )
}

/**
 * Net totals in francs are rounded to five centimes: the last line takes the rest. More than that is
 * no rounding, and lines are printed as they were billed.
 */
export function fitLinesToNet(lines: readonly PrintedLine[], netTotal: number) {
  const rest = round2(netTotal - sum(lines.map(({ amount }) => numberOrZero(amount))))
  const last = lines.at(-1)
  const isRounding = Math.round(Math.abs(rest) * 100) <= TOLERATED_CENTS_A_LINE * lines.length
  if (!last || !netTotal || rest === 0 || !isRounding) return lines
  return [...lines.slice(0, -1), { ...last, amount: round2(numberOrZero(last.amount) + rest) }]
}
