import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { changeStoredReceipt, changeStoredRental } from '../../jobs/changeStoredReceipt'
import { priceMixedJob } from '../../jobs/pricing/priceMixedJob'
import type { HistoryLine, StoredChange } from '../../jobs/writeChange'
import { clearJobInvoiceLink } from '../../records/invoices/jobInvoiceLinks'
import { findChangedParts, mixFields, ruleOf } from '../../records/merging/fieldRules'
import type { StampedRow } from '../../records/merging/mergeCopies'
import { RECORD_PARTS, type RecordParts } from '../../records/merging/recordParts'
import type { DocumentRecord } from '../../records/types/document'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { ScannedKind, ScannedRecordSnapshot } from '../scan/scanResult'
import { haveFilesChanged, TABLE_OF } from './arrivals'

/** A job as its file holds it. */
type Copy = StampedRow & {
  photos?: PhotoRecord[]
  documents?: DocumentRecord[]
  photoCount?: number
  documentCount?: number
  status?: string
  invoiceStatus?: string
}

type ChangeStored = (id: string, change: StoredChange<StampedRow>) => Promise<unknown>

const CHANGE_STORED: { readonly [Kind in ScannedKind]: ChangeStored } = {
  estimate: changeStoredJob as ChangeStored,
  invoice: changeStoredInvoice as ChangeStored,
  receipt: changeStoredReceipt as ChangeStored,
  rental: changeStoredRental as ChangeStored,
}

/** Nothing is left to be put back. */
export class ChangedSinceError extends Error {}

/** Only what came, and only as long as nobody has gone on with it. */
function putBack<Row extends Copy>(kind: ScannedKind, now: Row, previous: Copy, taken: Copy): Row {
  const rules: RecordParts = RECORD_PARTS[TABLE_OF[kind]]
  const arrived = findChangedParts(rules, previous, taken)
  // Else an invoice that was sent would read as a draft, and could be deleted.
  if (rules.paper && arrived.has(rules.paper.part) && rules.paper.isOut(now as never)) {
    throw new ChangedSinceError(currentTexts().arrivedUndoOut)
  }
  const changedSince = findChangedParts(rules, taken, now)
  const lasts = (part: string) =>
    rules.lasting?.isSettled(part, [now, taken] as never[]) ||
    // Whose money came stays paid.
    (part === 'state' && arrived.has('payments'))
  if ([...arrived].every(lasts) && arrived.size > 0) {
    throw new ChangedSinceError(currentTexts().arrivedUndoKept)
  }
  const restored = new Set([...arrived].filter((part) => !changedSince.has(part) && !lasts(part)))
  if (restored.size === 0) return now
  // What follows from other records stays as it is: its invoice may have been deleted since.
  const entered = Object.entries(previous).filter(([name]) => ruleOf(rules, name) !== null)
  return mixFields(rules, now, Object.fromEntries(entered), (part) => restored.has(part)) as Row
}

/** Where its invoice is gone, billing it has finished the job no longer. */
const withoutGoneInvoice = (now: EstimateRecord, previous: EstimateRecord) =>
  now.invoiceId ? previous : clearJobInvoiceLink(previous)

const statusOf = ({ status, invoiceStatus }: Copy) => invoiceStatus ?? status

function describeUndo(
  { kind, id, wasConflict }: ScannedRecordSnapshot,
  label: string,
  before: Copy,
  after: Copy,
): HistoryLine {
  const [from, to] = [statusOf(before), statusOf(after)]
  const statuses = from && to && from !== to ? ` «${from}» → «${to}»` : ''
  return {
    eventCategory: 'status',
    eventName: 'status.reverted',
    severity: 'audit',
    summary: fillPlaceholders(currentTexts().vaultUndoAuditSummary, { label, statuses }),
    metadata: {
      source: 'vault-undo',
      kind,
      from,
      to,
      wasConflict,
      ...(kind === 'rental' && { rentalId: id }),
    },
  }
}

function withPrice(mixed: EstimateRecord, copies: readonly EstimateRecord[]) {
  const { customers } = useMasterLists.getState()
  return priceMixedJob(mixed, copies, {
    customers,
    userSettings: useSettings.getState(),
    t: currentTexts(),
  })
}

/** Those that came go, those that went come back, and what was added since stays. */
async function putAttachedBack(id: string, previous: Copy, taken: Copy) {
  const now: Copy = { id, ...(await estimateRepo.readAttachments(id)) }
  const pick = ({ photos = [], documents = [] }: Copy): Copy => ({ id, photos, documents })
  const { photos = [], documents = [] } = putBack('estimate', now, pick(previous), pick(taken))
  await estimateRepo.changePhotosOfEstimate(id, now.photos ?? [], photos)
  await estimateRepo.changeDocumentsOfEstimate(id, now.documents ?? [], documents)
}

/** How many there are is told by the lists. */
const withoutAttached = ({ photos, documents, photoCount, documentCount, ...record }: Copy): Copy =>
  record

/**
 * Takes back what another device has changed in a record, as a save that reaches that device too.
 * Throws what to tell the user, also when all of it was changed again since.
 */
export async function undoSyncedChange(snapshot: ScannedRecordSnapshot, label: string) {
  const { kind, id } = snapshot
  const [previous, taken] = [snapshot.previous, snapshot.taken] as (Copy | null | undefined)[]
  // A new record stays: from the folder it would be back at once.
  if (!previous || !taken) return
  const before = withoutAttached(previous)
  const arrived = withoutAttached(taken)
  const hasFiles = haveFilesChanged(previous, taken)
  await CHANGE_STORED[kind](id, {
    right: 'always',
    change(now) {
      const then = kind === 'estimate' ? withoutGoneInvoice(now, before as EstimateRecord) : before
      const back = putBack(kind, now, then, arrived)
      if (back === now && !hasFiles) throw new ChangedSinceError(currentTexts().arrivedUndoLate)
      return kind === 'estimate' ? withPrice(back, [now, before]) : back
    },
    event: (was, is) => describeUndo(snapshot, label, was, is),
  })
  if (kind === 'estimate' && hasFiles) await putAttachedBack(id, previous, taken)
}
