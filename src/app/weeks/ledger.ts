import { findMoneyFaults } from '../../records/merging/weeks/money'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { canonicalJson } from '../../utils/json'

/** Folders are named by what was entered before. */
const withoutPaths = (name: string, value: unknown) =>
  ['lastFolderPath', 'relativePath', 'writtenFiles'].includes(name) ? undefined : value

const entriesIn = (value: unknown) =>
  new Set((JSON.stringify(value, withoutPaths) ?? '').match(/(?:entry|photo) \d+(?!\d)/g) ?? [])

/** What the customer reads on it. */
const printed = ({ invoiceNumber, lines }: InvoiceRecord) => canonicalJson([invoiceNumber, lines])

type Settings = { readonly [name: string]: string | undefined }

/**
 * Remembers who entered what, and had seen what, without any help of the program. Every entry is a text
 * of its own, so that it can be told at the end what became of it.
 */
export function createLedger() {
  let count = 0
  const entered = new Map<string, string>()
  /** Replaced or deleted by somebody who had them before him. */
  const settled = new Set<string>()
  const asked = new Set<string>()
  const papers = new Map<string, string>()
  /** What stood in a setting when somebody entered something else. */
  const replaced = new Set<string>()

  return {
    next: () => {
      count += 1
      return count
    },
    enter(kind: 'entry' | 'photo' = 'entry') {
      count += 1
      return `${kind} ${count}`
    },
    /** What one save made of a record. */
    noteSave(where: string, before: unknown, after: unknown) {
      const entries = entriesIn(after)
      for (const entry of entries) if (!entered.has(entry)) entered.set(entry, where)
      for (const entry of entriesIn(before)) if (!entries.has(entry)) settled.add(entry)
    },
    noteQuestions(questions: readonly { lost: unknown }[]) {
      for (const { lost } of questions) for (const entry of entriesIn(lost)) asked.add(entry)
    },
    noteSettings(before: Settings, after: Settings) {
      for (const [name, value] of Object.entries(before)) {
        if (value !== after[name]) replaced.add(`${name} ${value}`)
      }
    },
    /** Of two that were entered at once either may stand, but none that somebody has replaced. */
    judgeSettings: (settings: Settings) =>
      Object.entries(settings)
        .map(([name, value]) => `${name} ${value}`)
        .filter((setting) => replaced.has(setting))
        .map((setting) => `the setting "${setting}" is back`),
    noteSending: (invoice: InvoiceRecord) => void papers.set(invoice.id, printed(invoice)),

    /** What went wrong, which is to be nothing. */
    judge(records: { readonly [table: string]: readonly object[] }, history: unknown) {
      const invoices = (records.invoices ?? []) as readonly InvoiceRecord[]
      const jobs = (records.estimates ?? []) as readonly EstimateRecord[]
      const [standing, kept] = [entriesIn(records), entriesIn(history)]
      const faults = findMoneyFaults(invoices)
      for (const [entry, where] of entered) {
        if (standing.has(entry) || settled.has(entry)) continue
        // Of rows beside the job only the question knows what gave way.
        const hasHistory = !where.includes('side row')
        if (!asked.has(entry)) faults.push(`${entry} (${where}) is gone, and nobody was asked`)
        else if (hasHistory && !kept.has(entry))
          faults.push(`${entry} (${where}) is gone from the history`)
      }
      for (const [id, paper] of papers) {
        const invoice = invoices.find((row) => row.id === id)
        if (!invoice) faults.push(`the customer has invoice ${id}, and nobody else`)
        else if (printed(invoice) !== paper) faults.push(`the customer has another invoice ${id}`)
      }
      const isLive = ({ invoiceNumber, invoiceStatus }: InvoiceRecord) =>
        invoiceNumber && invoiceStatus !== 'Storniert'
      for (const { id, invoiceId } of jobs) {
        const bills = invoices.filter((row) => isLive(row) && row.jobIds?.includes(id))
        const isLinked = bills.some((row) => row.id === invoiceId)
        if (bills.length > 0 && !isLinked) faults.push(`job ${id} can be billed once more`)
        if (bills.length === 0 && invoiceId) faults.push(`job ${id} waits for an invoice`)
      }
      for (const { id, splitPairInvoiceId: other } of invoices.filter(isLive)) {
        const isWhole = !other || invoices.some((row) => row.id === other && isLive(row))
        if (!isWhole) faults.push(`the other half of invoice ${id} is gone`)
      }
      const receipts = (records.receipts ?? []) as readonly ReceiptRecord[]
      for (const car of (records.rentalAgreements ?? []) as readonly RentalAgreementRecord[]) {
        const papers = [...invoices.filter(isLive), ...receipts]
        const bills = papers.filter((row) => row.rentalAgreementId === car.id)
        const isLinked = bills.some(({ id }) => id === car.invoiceId || id === car.receiptId)
        if (bills.length > 0 && !isLinked) faults.push(`car ${car.id} can be billed once more`)
        const isBilled = car.invoiceId || car.receiptId
        if (bills.length === 0 && isBilled) faults.push(`car ${car.id} waits for a bill`)
      }
      return faults
    },
  }
}

export type Ledger = ReturnType<typeof createLedger>
