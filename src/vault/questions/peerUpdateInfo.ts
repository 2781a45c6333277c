/*
 * Prepares what a scan brought in for being looked at: every seen snapshot becomes an entry with a
 * label, a device and, where possible, a diff, and peerUpdateInfo is opened with them. The diff
 * sets the copy from before the arrival against what is stored at this moment, not against the
 * copy that was taken over, so edits made here since then show in it too. Jobs and invoices are
 * first brought into the same Facts shape, which lets one comparison serve both.
 */
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { nameOfDevice } from '../../host/sharedFiles/deviceNames'
import type { TextTable } from '../../locales/types'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import type { ScannedRecordSnapshot, VaultScanResult } from '../scan/scanResult'
import { isSeen } from './arrivals'
import { conflictFieldBuckets, listChangedTopLevelFields } from './changeCategories'
import { peerUpdateInfo } from './peerUpdateTarget'

const MOST_BUCKETS = 6

type Change<Value> = readonly [before: Value, now: Value]

/** What is different now from before the record came. */
type RecordDiff = {
  /** In the words of the trade. */
  buckets: string[]
  bucketsOverflow: boolean
  photoDelta: number
  docDelta: number
  statusFromTo?: Change<string>
  amountFromTo?: Change<number>
  currency: string
}

export type PeerUpdateEntry = {
  snapshot: ScannedRecordSnapshot
  /** The number of the document. */
  label: string
  /** From whom it came, where the folder tells. */
  device: string | undefined
  /**
   * Also undefined when building it failed; the entry is then listed without it.
   */
  diff: RecordDiff | undefined
}

export type PeerUpdateInfo = Pick<
  VaultScanResult,
  'estimatesUpdated' | 'invoicesUpdated' | 'auditEventsImported' | 'customersReplaced'
> & { entries: readonly PeerUpdateEntry[] }

type Facts = {
  status: string | undefined
  amount: number | undefined
  currency: string | undefined
}

/**
 * A total that is missing or not a number counts as 0, so a job without a total and one with 0
 * show no change of amount.
 */
const factsOfJob = (job: EstimateRecord): Facts => ({
  status: job.status,
  amount: Number(job.totalCHF) || 0,
  currency: getJobCurrency(job),
})

const factsOfInvoice = ({ invoiceStatus, totals, currency }: InvoiceRecord): Facts => ({
  status: invoiceStatus,
  amount: totals?.gross,
  currency,
})

function compare(before: Facts, now: Facts) {
  const { region } = useSettings.getState()
  // Spreading false adds no key, so statusFromTo and amountFromTo exist only where the two sides
  // differ.
  return {
    currency: now.currency ?? before.currency ?? getDefaultCurrencyCode(region),
    ...(before.status !== now.status && {
      statusFromTo: [before.status ?? '—', now.status ?? '—'] as const,
    }),
    ...(before.amount !== now.amount && {
      amountFromTo: [before.amount ?? 0, now.amount ?? 0] as const,
    }),
  }
}

function describeFields(previous: object, current: object, t: TextTable) {
  // With eight buckets the first six are kept and the overflow is flagged; exactly six raise no
  // flag.
  const buckets = conflictFieldBuckets(listChangedTopLevelFields(previous, current), t)
  return {
    buckets: buckets.slice(0, MOST_BUCKETS),
    bucketsOverflow: buckets.length > MOST_BUCKETS,
  }
}

/** Nothing for what has come new, for papers that only say so, and for what is gone by now. */
async function buildDiff(
  { kind, id, previous }: ScannedRecordSnapshot,
  t: TextTable,
): Promise<RecordDiff | undefined> {
  if (kind === 'estimate' && previous) {
    const job = await estimateRepo.get(id)
    if (!job) return undefined
    const { photos, documents } = await estimateRepo.readAttachments(id)
    // Two photos before and five now give 3, and removed ones give a negative number. If the
    // earlier copy carries no list, the answer is 0, since counting from nothing would report all
    // present photos as new.
    const countBefore = (list: 'photos' | 'documents', now: readonly unknown[]) => {
      const before: unknown = Reflect.get(previous, list)
      return Array.isArray(before) ? now.length - before.length : 0
    }
    return {
      ...describeFields(previous, job, t),
      ...compare(factsOfJob(previous), factsOfJob(job)),
      photoDelta: countBefore('photos', photos),
      docDelta: countBefore('documents', documents),
    }
  }
  // Receipts and rentals end here, even when they have an earlier copy.
  if (kind !== 'invoice' || !previous) return undefined
  const invoice = await estimateRepo.getInvoice(id)
  return (
    invoice && {
      ...describeFields(previous, invoice, t),
      ...compare(factsOfInvoice(previous), factsOfInvoice(invoice)),
      photoDelta: 0,
      docDelta: 0,
    }
  )
}

const NUMBERS = ['reportNumber', 'invoiceNumber', 'receiptNumber', 'rentalNumber']

/**
 * The satisfies clause makes the compiler demand a reader for each kind of snapshot, so a new kind
 * can't be forgotten here.
 */
const READ = {
  estimate: estimateRepo.get,
  invoice: estimateRepo.getInvoice,
  receipt: estimateRepo.getReceipt,
  rental: estimateRepo.getRental,
} as const satisfies { [Kind in ScannedRecordSnapshot['kind']]: unknown }

async function labelOf({ kind, id, previous }: ScannedRecordSnapshot) {
  // A changed record is named from its earlier copy without a read. For a new one a failed read is
  // swallowed, and the id serves as the label.
  const record = previous ?? (await READ[kind](id).catch(() => undefined))
  return NUMBERS.map((name) => record && Reflect.get(record, name)).find(Boolean) ?? id
}

async function describe(snapshot: ScannedRecordSnapshot, t: TextTable): Promise<PeerUpdateEntry> {
  const diff = await buildDiff(snapshot, t).catch((failure) => {
    console.debug('[peerUpdateInfo] diff build failed for', snapshot.id, failure)
    return undefined
  })
  const device = await nameOfDevice(snapshot.fromDeviceId)
  return { snapshot, label: String(await labelOf(snapshot)), device, diff }
}

/** What changed first: that is what somebody may want to put back. */
export async function openPeerUpdateInfo(result: VaultScanResult) {
  const t = currentTexts()
  const snapshots = result.replacedSnapshots.filter(isSeen)
  const changed = snapshots.filter(({ previous }) => previous)
  const added = snapshots.filter(({ previous }) => !previous)
  // Promise.all keeps the order of its input, so the changed ones stay in front whichever
  // description is finished first.
  const entries = await Promise.all([...changed, ...added].map((one) => describe(one, t)))
  peerUpdateInfo.open({ ...result, entries })
}
