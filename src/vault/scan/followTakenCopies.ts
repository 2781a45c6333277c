import { changeStoredJob } from '../../jobs/changeStoredJob'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { priceMixedJob } from '../../jobs/pricing/priceMixedJob'
import { updateBillingOf } from '../../jobs/saving/linkedInvoice'
import { isInvoiceLiveRecalcEligible } from '../../records/invoices/invoiceFacts'
import { sameContent } from '../../records/merging/fieldRules'
import { readPart } from '../../records/merging/questions'
import type { StampedTable } from '../../records/merging/recordParts'
import { readStamps } from '../../records/merging/stamps'
import type { EstimateRecord } from '../../records/types/estimate'
import type { Tombstone } from '../../records/types/tombstone'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listLinks, relinkRecords } from '../../storage/repository/relinkRecords'
import type { RecordCopy, TakenCopy } from '../../storage/repository/takeOverCopy'
import { listUnfollowed, settleUnfollowed } from '../../storage/repository/unfollowedCopies'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'

/** What became of a record, and the copy of the work folder that it met. */
export type FollowedCopy = { table: StampedTable; taken: TakenCopy; file: RecordCopy | undefined }

const seenIn = (copy: RecordCopy) => readStamps(copy).seen

/** Neither copy had all that is in the record. */
export const isMixed = ({ taken: { before, record }, file }: FollowedCopy) =>
  Boolean(before && record && file) &&
  [before, file].every((copy) => copy && record && !sameContent(seenIn(copy), seenIn(record)))

const WITH_VERSIONS: { [Table in StampedTable]?: string } = {
  estimates: 'estimate',
  invoices: 'invoice',
}

/** The copy that holds values which gave way can be looked up, whatever is answered later. */
async function keepLostValues({ table, taken, file }: FollowedCopy) {
  const entityType = WITH_VERSIONS[table]
  const { before, record, conflicts } = taken
  if (!entityType || !record) return
  const holdsLost = (copy: RecordCopy) =>
    conflicts.some(({ part, lost }) => {
      const fields = readPart(table, copy, part)
      return Object.entries(lost).every(([path, value]) => sameContent(fields[path], value))
    })
  for (const copy of [before, file]) {
    if (!copy || !holdsLost(copy)) continue
    const { photos, documents, photoCount, ...content } = copy
    await auditService.createVersion(entityType, copy.id, 'pre_sync_merge', content, {
      source: 'vault-sync-merge',
      winner: copy === before ? 'vault' : 'local',
      loserUpdatedAt: copy.updatedAt,
      loserVersion: copy.version,
      loserDeviceId: copy.lastEditedByDeviceId,
      winnerVersion: record.version,
    })
  }
}

/** The total of all that both have entered, also on an invoice that nobody has sent. */
async function priceMixed({ taken: { before, record }, file }: FollowedCopy) {
  const copies = [before, file] as EstimateRecord[]
  const mixed = record as EstimateRecord
  const priced = priceMixedJob(mixed, copies, getBillingContext())
  const names = Object.keys({ ...mixed, ...priced }) as (keyof EstimateRecord)[]
  const changed = names.filter((name) => priced[name] !== mixed[name])
  if (changed.length === 0) return
  const { after } = await changeStoredJob(mixed.id, {
    right: 'always',
    isAutomatic: true,
    preserveUpdatedAt: true,
    keep: () => undefined,
    check: ({ version }) => {
      if (version !== mixed.version) throw new Error('Whoever saved it since has priced it too')
    },
    change: (job) => patchFields(job, pickFields(priced, changed)),
    event: () => undefined,
  })
  const invoice = after.invoiceId ? await estimateRepo.getInvoice(after.invoiceId) : undefined
  if (isInvoiceLiveRecalcEligible(invoice)) await updateBillingOf(after)
}

async function attempt(step: () => Promise<unknown>) {
  try {
    await step()
  } catch (failure) {
    console.warn('[vault:scan] what follows from a record was not updated', failure)
  }
}

/** Those whose way back may have changed with a record. */
export function listNeighbours(table: StampedTable, { before, record }: TakenCopy) {
  const [then, now] = [before, record].map((row) => (row ? [row.id, ...listLinks(row)] : []))
  // Jobs name others, but are found by their own links alone.
  const isSame = table === 'estimates' && sameContent(then, now)
  return isSame ? [] : [...(then ?? []), ...(now ?? [])]
}

/**
 * After copies of other devices were taken over or deleted: keeps the values that gave way, and sets
 * what follows from other records, also of further ones. A failure costs no record.
 */
export async function followTakenCopies(
  copies: readonly FollowedCopy[],
  markers: readonly Tombstone[],
  neighbours: readonly string[] = [],
) {
  const changed = copies.filter(({ taken }) => taken.outcome !== 'unchanged')
  for (const copy of changed) {
    if (copy.taken.conflicts.length > 0) await attempt(() => keepLostValues(copy))
  }
  const relinked = [
    ...neighbours,
    ...changed.flatMap(({ table, taken }) => listNeighbours(table, taken)),
  ]
  const deleted = new Set(markers.map(({ id }) => id))
  await attempt(() => relinkRecords(relinked, (id) => deleted.has(id)))
  for (const copy of changed) {
    if (copy.table === 'estimates' && isMixed(copy)) await attempt(() => priceMixed(copy))
  }
  const ids = changed.flatMap(({ taken: { before, record } }) => (record ?? before)?.id ?? [])
  await settleUnfollowed(new Set([...ids, ...neighbours]))
}

/** The application ended before it had come to that. */
export async function followLeftCopies(markers: readonly Tombstone[]) {
  const left = await listUnfollowed<FollowedCopy>()
  if (left.length === 0) return
  const rows = await Promise.all(left.map(({ table, id }) => db.table(table).get(id)))
  const neighbours = left.flatMap(({ id }, index) => [
    id,
    ...(rows[index] ? listLinks(rows[index]) : []),
  ])
  const copies = left.flatMap(({ copy }) => copy ?? [])
  await followTakenCopies(copies, markers, neighbours)
}
