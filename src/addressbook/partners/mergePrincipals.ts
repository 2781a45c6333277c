/*
 * Merges principals, or customers of principals, into one kept record and offers to undo it. For
 * principals the jobs are repointed first, then the two lists are changed through `storeMerged`,
 * which hands back a function for the way back. That function and the noted former ids of the jobs
 * live only in the closure behind the toast's action. Merging customers changes just their list.
 * Both ways end with a toast and an entry in the audit log.
 */
import { changeInEditor } from '../../jobs/changeStoredJob'
import {
  mergeAuftraggeberCustomers,
  nameAuftraggeberCustomer,
} from '../../records/contacts/auftraggeberCustomers'
import { stampRow } from '../../records/contacts/changedRow'
import { changePrincipals, mergeAuftraggeber } from '../../records/contacts/mergeAuftraggeber'
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
} from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { MasterLists } from '../../records/types/masterLists'
import type { PartyId } from '../../records/types/stamp'
import { changeOpenJob, useOpenJob, useWaitingJobs } from '../../state/openJob'
import { buildUserActor } from '../../storage/audit/auditActors'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'

type ListName = 'auftraggeber' | 'auftraggeberCustomers'

/** Stores the changed list; the answer puts back the rows that changed, as they were. */
function storeMerged<Name extends ListName>(
  name: Name,
  merge: (list: MasterLists[Name]) => MasterLists[Name],
) {
  const before = useMasterLists.getState()[name]
  storeMasterList(name, merge)
  // Rows are compared by identity, so a merge has to return untouched rows as the same objects; a
  // copied row would count as changed and be put back too.
  const after = new Set<object>(useMasterLists.getState()[name])
  const changed = new Map(before.filter((row) => !after.has(row)).map((row) => [row.id, row]))
  // Works on the list as it is at the time of the undo, so rows added since then stay, as do later
  // edits to rows that the merge left alone.
  const putBack = (list: MasterLists[Name]) =>
    list.map((row) => {
      const former = changed.get(row.id)
      return former ? stampRow(former, row) : row
    }) as MasterLists[Name]
  return () => storeMasterList(name, putBack)
}

/** First the jobs, all or none: when they can't be changed, nothing was merged. */
export async function handleMergeAuftraggeber(
  keptId: PartyId,
  patch: Partial<AuftraggeberRecord>,
  mergedIds: readonly PartyId[],
) {
  // Keyed by place and not by job, as one job can name two merged principals: with 2 and 3 merged
  // into 1, its two places note 2 and 3 separately.
  const formerIds = new Map<string, PartyId>()
  // Has to be awaited before the lists are touched: a rejection leaves the function here, with
  // both lists unchanged.
  const moved = await changeJobs((id, place) => {
    if (!mergedIds.includes(id)) return id
    formerIds.set(place, id)
    return keptId
  })
  const restorePrincipals = storeMerged('auftraggeber', (list) =>
    mergeAuftraggeber(list, keptId, patch, mergedIds),
  )
  const restoreCustomers = storeMerged('auftraggeberCustomers', (list) =>
    list.map((row) =>
      row.auftraggeberId !== undefined && mergedIds.includes(row.auftraggeberId)
        ? stampRow({ ...row, auftraggeberId: keptId }, row)
        : row,
    ),
  )

  async function restore() {
    // Only a place that still names the kept principal and has a noted id goes back. One that
    // named the kept principal all along has no entry, and one given to somebody else since then
    // keeps its new id.
    await changeJobs((id, place) => (id === keptId ? (formerIds.get(place) ?? id) : id))
    restorePrincipals()
    restoreCustomers()
  }
  const { aufMergeDone } = currentTexts()
  // Read after the lists were stored, so a company name changed by `patch` is already in it.
  const name = nameOf('auftraggeber', keptId)
  tellMerged(`${aufMergeDone} — ${name}`, restore)
  // The kept record counts too: merging 2 and 3 into 1 gives (3).
  const tell = () => `${currentTexts().aufMergeDone}: ${name} (${mergedIds.length + 1})`
  logMerge('auftraggeber', keptId, tell, {
    primaryId: keptId,
    mergedIds,
    estimatesRepointed: moved.length,
  })
}

/** Also those that aren't saved yet. A place is unique among all jobs. */
async function changeJobs(changeId: (id: PartyId, place: string) => PartyId) {
  // The key in front sets apart the same place in different jobs: the job's id for stored ones,
  // the session for those in the editor.
  const changeIn = (key: string) => (id: PartyId, place: string) => changeId(id, key + place)
  const change = (job: EstimateRecord) => changePrincipals(job, changeIn(job.id))
  const changed = await estimateRepo.changeAll(change)
  // Storage comes first, so the editor is changed only once all stored jobs were.
  for (const { id } of changed) changeInEditor(id, change)
  for (const job of [useOpenJob.getState(), ...useWaitingJobs.getState().jobs]) {
    const currentEstimate = changePrincipals(job.currentEstimate, changeIn(`${job.session}`))
    // An estimate that comes back as the same object had nothing to change, and its job is left
    // alone.
    if (currentEstimate !== job.currentEstimate) changeOpenJob(job.session, { currentEstimate })
  }
  // Only stored jobs are in here, so the count in the audit log leaves out changes made just in
  // the editor.
  return changed
}

export function handleMergeAuftraggeberCustomer(
  keptId: PartyId,
  patch: Partial<AuftraggeberCustomerRecord>,
  mergedIds: readonly PartyId[],
) {
  // The spread makes a new array but keeps the row objects, which `storeMerged` needs to tell the
  // changed ones.
  const restore = storeMerged('auftraggeberCustomers', (list) => [
    ...mergeAuftraggeberCustomers(list, keptId, patch, mergedIds),
  ])
  const name = nameOf('auftraggeberCustomers', keptId)
  tellMerged(`${currentTexts().aufCustMergeDone} — ${name}`, restore)
  const tell = () => `${currentTexts().auditAufCustomerMerged}: ${name} (${mergedIds.length + 1})`
  logMerge('auftraggeber_customer', keptId, tell, { primaryId: keptId, hiddenIds: mergedIds })
}

/**
 * Falls back to an empty text when the id isn't in the list, so toast and log entry still come
 * about.
 */
function nameOf(list: ListName, id: PartyId) {
  const { auftraggeber, auftraggeberCustomers } = useMasterLists.getState()
  if (list === 'auftraggeber') return auftraggeber.find((row) => row.id === id)?.companyName ?? ''
  const customer = auftraggeberCustomers.find((row) => row.id === id)
  return customer ? nameAuftraggeberCustomer(customer) : ''
}

function tellMerged(text: string, restore: () => unknown) {
  const { vaultScanUndo } = currentTexts()
  // Waits for `restore` whether or not it returns a promise. Nobody awaits the click, so a failure
  // has to be caught here to be shown at all.
  async function undo() {
    try {
      await restore()
    } catch (failure) {
      showToast({ text: errorText(failure), tone: 'error' })
    }
  }
  showToast({ text, action: { label: vaultScanUndo, onClick: () => void undo() } })
}

function logMerge(entityType: string, id: PartyId, tell: () => string, metadata: object) {
  const { company, region = 'CH' } = useSettings.getState()
  // Not awaited: the merge is done by now and doesn't wait for the log.
  void auditService.logActivity({
    ...buildUserActor(company),
    entityType,
    entityId: String(id),
    eventCategory: 'lifecycle',
    eventName: `${entityType}.merged`,
    region,
    severity: 'info',
    ...writeForAll(tell),
    metadata: { ...metadata },
  })
}
