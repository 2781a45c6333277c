/*
 * Archives customers copied from a principal's list unless an own job or an invoice names them. It
 * first gathers the uses, then in one transaction takes the customer's id out of the reports for
 * principals and archives the unused rows, and at last refreshes the list in memory and logs the
 * counts.
 */
import { auditLog } from '../../locales/de/auditLog'
import { stampRow } from '../../records/contacts/changedRow'
import type { CustomerRecord } from '../../records/types/customer'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PartyId } from '../../records/types/stamp'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import {
  changeListWithRecords,
  takeOverMasterList,
  useMasterLists,
} from '../../storage/stores/masterLists'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { logRepair } from '../logRepair'

/** Somebody's customer who once was copied from the list of a principal into the own address book. */
const isPromotedAuftraggeberCustomer = ({ _auftraggeberSource, archivedAt }: CustomerRecord) =>
  _auftraggeberSource !== undefined && !archivedAt

type Promoted = ReadonlyMap<string, CustomerRecord>

/**
 * Ids are compared as text, so 7 and '7' are the same customer. A missing id becomes an empty key.
 */
const keyOf = (id: PartyId | null | undefined) => String(id ?? '')

const isSubReport = ({ estimatePayload }: EstimateRecord) =>
  estimatePayload?.documentType === 'sub_arbeitsrapport'

/** Who is named by the business's own documents, and which reports for principals name any of them. */
async function findUses(promoted: Promoted) {
  const used = new Set<string>()
  const reports: string[] = []
  for await (const page of estimateRepo.iterateChunked()) {
    for (const job of page) {
      const key = keyOf(job.estimatePayload?.customerId)
      if (!promoted.has(key)) continue
      // A report for a principal does not count as a use; it is noted so that its link can be
      // removed. Any other job keeps the customer in the address book.
      if (isSubReport(job)) reports.push(job.id)
      else used.add(key)
    }
  }
  // Customers who were never promoted land in the set too. That changes nothing, because it is
  // only asked about promoted ones.
  await db.invoices.each(({ customerId, customerSnapshot }) => {
    used.add(keyOf(customerId ?? customerSnapshot?.id))
  })
  return { used, reports }
}

/** The report keeps its customer as he is known, and no longer needs him in the address book. */
const rebind =
  (promoted: Promoted) =>
  (job: EstimateRecord): EstimateRecord => {
    // Taking customerId out here is what cuts the link: payload goes back without it. A snapshot
    // the job already has wins over the customer's present data.
    const { customerId, ...payload } = job.estimatePayload ?? {}
    const customer = promoted.get(keyOf(customerId))
    if (!customer || !isSubReport(job)) return job
    const { id, ...snapshot } = customer
    return { ...job, estimatePayload: payload, customerSnapshot: job.customerSnapshot ?? snapshot }
  }

/** Leaves principals' customers in the address book only where own documents name them. */
export async function healAuftraggeberPromotion(now = Date.now()) {
  const { customers } = useMasterLists.getState()
  const promoted = new Map(
    customers.filter(isPromotedAuftraggeberCustomer).map((row) => [keyOf(row.id), row]),
  )
  if (promoted.size === 0) return
  const { used, reports } = await findUses(promoted)
  // Looks at the row itself again and not just its key, so a customer archived since the map was
  // built is not stamped a second time.
  const isUnused = (row: CustomerRecord) =>
    isPromotedAuftraggeberCustomer(row) && promoted.has(keyOf(row.id)) && !used.has(keyOf(row.id))
  const archive = (row: CustomerRecord) =>
    isUnused(row) ? stampRow({ ...row, archivedAt: now }, row) : row
  // Reports and customer list change together or not at all: a failure in either step rolls back
  // both.
  const rebound = await db.transaction('rw', db.estimates, db.appStorage, async () => {
    const options = { ids: reports, isAutomatic: true, preserveUpdatedAt: true }
    const changed = await estimateRepo.changeAll(rebind(promoted), options)
    await changeListWithRecords('customers', (list) => list.map(archive))
    return changed.length
  })
  // Reached only when the transaction has gone through, since a failed one throws before this.
  takeOverMasterList('customers')

  // Counted on the rows as they were at the start: of 5 promoted customers with 2 in use, 3 are
  // archived and 2 kept.
  const archived = [...promoted.values()].filter(isUnused).length
  const keptReferenced = promoted.size - archived
  void logRepair('auf-promotion-heal', {
    entityType: 'settings',
    entityId: 'auf-promotion-heal',
    eventName: 'customers.auf_promotion_healed',
    actorName: auditLog.actorContactsCleaning,
    summary: fillPlaceholders(auditLog.logContactsCleaned, {
      archived,
      kept: keptReferenced,
      rebound,
    }),
    metadata: { archived, keptReferenced, rebound },
  })
}
