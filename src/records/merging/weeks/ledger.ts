import { sum } from '../../../engine/sum'
import { canonicalJson } from '../../../utils/json'
import { isInvoiceCancelled } from '../../invoices/invoiceFacts'
import { listCounting, sumPayments } from '../../invoices/payments'
import type { EstimateRecord } from '../../types/estimate'
import type { InvoiceRecord } from '../../types/invoice'
import type { MergeConflict } from '../mergeCopies'
import { findMoneyFaults } from './money'
import { allRows, type Row, type Tables } from './tables'

const entriesIn = (value: unknown) =>
  new Set((JSON.stringify(value) ?? '').match(/(?<=")entry \d+(?=")/g) ?? [])

const photosOf = (row: Row | undefined) =>
  row && 'photos' in row ? (row.photos ?? []).map(({ id }) => id) : []

/** What the customer reads on it. */
const printed = ({ invoiceNumber, lines }: InvoiceRecord) => canonicalJson([invoiceNumber, lines])

/**
 * Remembers who entered what, and had seen what, without any stamps. Every entry is a text of its own,
 * so that it can be told at the end of the week what became of it.
 */
export function createLedger() {
  const faults = new Set<string>()
  let count = 0
  const next = () => {
    count += 1
    return count
  }
  const entered = new Set<string>()
  /** Replaced or deleted by somebody who had them before him, or lost with a device. */
  const settled = new Set<string>()
  /** Somebody is asked about them. */
  const asked = new Set<string>()

  const savesIn = new WeakMap<Row, ReadonlySet<number>>()
  const listSaves = (...rows: Row[]) => rows.flatMap((row) => [...(savesIn.get(row) ?? [])])
  const deletedSaves = new Set<number>()
  /** Of the records whose deletion the others were told of. */
  const announcedSaves = new Set<number>()
  /** Deleted records that somebody has fetched from a backup. */
  const fetched = new Set<string>()
  /** Of records that only a lost database had, or whose deletion nobody was told of: others may go on naming them. */
  const lostIds = new Set<string>()
  const photoDeletions = new Map<string, number>()
  const papers = new Map<string | undefined, string>()

  const isDeleted = (row: Row) => listSaves(row).every((save) => deletedSaves.has(save))

  function judgeJob(job: EstimateRecord, bills: readonly InvoiceRecord[]) {
    const { profile, pricingProfile, triageTierLabel } = job.estimatePayload ?? {}
    if (triageTierLabel !== job.customerSnapshot?.company) {
      faults.add('a job has the rates of another customer')
    }
    const isCancelled = job.status === 'Storniert'
    if (isCancelled !== Boolean(job.cancellationReason) || profile !== pricingProfile) {
      faults.add('a job contradicts itself')
    }
    const saves = listSaves(job)
    if (saves.every((save) => announcedSaves.has(save))) faults.add('a deleted job is back')
    if (photosOf(job).some((id) => saves.includes(photoDeletions.get(id) ?? 0))) {
      faults.add('a deleted photo is back')
    }
    const isLinked = bills.some(({ id }) => id === job.invoiceId)
    const isAwaited = lostIds.has(job.invoiceId ?? '')
    if (!isAwaited && (bills.length > 0 ? !isLinked : job.invoiceId))
      faults.add('a job hides its invoice')
  }

  /** What came in on all devices, less what was taken back. */
  let money = 0
  const takenBack = new Set<string>()
  const payers = new Map<string, string | undefined>()

  return {
    faults,
    next,

    receive() {
      const amount = next()
      money += amount
      return amount
    },

    takeBack({ id, amount }: { id: string; amount: number }) {
      if (!takenBack.has(id)) money -= amount
      takenBack.add(id)
    },

    notePayer: (paymentId: string, customer: string | undefined) =>
      void payers.set(paymentId, customer),

    enter: () => `entry ${next()}`,

    noteSave(before: Row | undefined, saved: Row) {
      const save = next()
      savesIn.set(saved, new Set([...(before ? listSaves(before) : []), save]))
      const entries = entriesIn(saved)
      for (const entry of entries) entered.add(entry)
      for (const entry of entriesIn(before)) if (!entries.has(entry)) settled.add(entry)
      const photos = photosOf(saved)
      for (const id of photosOf(before)) if (!photos.includes(id)) photoDeletions.set(id, save)
    },

    noteFetched({ id }: Row) {
      fetched.add(id)
    },

    noteDeletion(row: Row, isAnnounced: boolean) {
      fetched.delete(row.id)
      // An invoice that doesn't come is awaited for a day.
      if (!isAnnounced) lostIds.add(row.id)
      for (const entry of entriesIn(row)) settled.add(entry)
      for (const save of listSaves(row)) {
        deletedSaves.add(save)
        if (isAnnounced) announcedSaves.add(save)
      }
    },

    noteReturn(row: Row) {
      for (const entry of entriesIn(row)) settled.delete(entry)
    },

    noteSending(invoice: InvoiceRecord) {
      papers.set(invoice.emailSentAt, printed(invoice))
    },

    /** What only this device had is gone with its database. */
    noteLoss(lost: Tables, kept: readonly Tables[]) {
      // It may have stood there alone.
      fetched.clear()
      const left = entriesIn(kept.flatMap(allRows).filter((row) => !isDeleted(row)))
      for (const entry of entriesIn(allRows(lost))) if (!left.has(entry)) settled.add(entry)
      const keptIds = new Set(kept.flatMap(allRows).map(({ id }) => id))
      for (const { id } of allRows(lost)) if (!keptIds.has(id)) lostIds.add(id)
    },

    noteMerge(record: Row, ...copies: Row[]) {
      if (copies.includes(record)) return
      savesIn.set(record, new Set(listSaves(...copies)))
    },

    noteConflict({ part, kept, lost }: MergeConflict) {
      for (const entry of entriesIn(lost)) asked.add(entry)
      photoDeletions.delete(part.replace('photos.', ''))
      if (lost.emailSentAt && !kept.emailSentAt) faults.add('what was sent lost to a draft')
      if (lost.payments) faults.add('somebody is asked whether money came in')
    },

    /** A copy that stands whole must hold all that went into the other one. */
    checkWhole(record: Row, ...copies: Row[]) {
      const saves = new Set([...listSaves(record), ...deletedSaves])
      if (listSaves(...copies).some((save) => !saves.has(save))) faults.add('a whole save is gone')
    },

    judgeMoney({ invoices }: Tables) {
      const counted = [...invoices.values()].map((row) => sumPayments(listCounting(row)))
      if (sum(counted) !== money) faults.add('money is lost or doubled')
    },

    judge(tables: Tables) {
      const standing = entriesIn(allRows(tables))
      for (const entry of entered) {
        const isKnown = standing.has(entry) || settled.has(entry) || asked.has(entry)
        if (!isKnown) faults.add('an entry is gone unasked')
      }
      const ids = new Set(allRows(tables).map(({ id }) => id))
      if ([...fetched].some((id) => !ids.has(id))) faults.add('what was fetched is gone again')
      const invoices = [...tables.invoices.values()]
      const isOfOther = (invoice: InvoiceRecord) =>
        listCounting(invoice).some(({ id }) => payers.get(id) !== invoice.customerName)
      if (invoices.some(isOfOther)) faults.add('somebody pays the bill of another customer')
      for (const fault of findMoneyFaults(invoices)) faults.add(fault)
      for (const job of tables.estimates.values()) {
        const isBill = (invoice: InvoiceRecord) =>
          Boolean(invoice.invoiceNumber) &&
          !isInvoiceCancelled(invoice) &&
          invoice.jobIds?.includes(job.id)
        judgeJob(job, invoices.filter(isBill))
      }
      if (invoices.some((row) => row.emailSentAt && papers.get(row.emailSentAt) !== printed(row))) {
        faults.add('the customer has another invoice on paper')
      }
    },
  }
}

export type Ledger = ReturnType<typeof createLedger>
