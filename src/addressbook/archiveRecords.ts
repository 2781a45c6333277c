/*
 * Archives contacts instead of removing them, and offers to undo it. A company is first asked
 * about by name; after a yes its row gets a time in archivedAt, and a toast keeps the function
 * that clears it again. Texts are fetched when a function is called, since this code runs outside
 * React's hooks.
 */
import { showConfirm } from '../dialogs/confirm'
import { stampRow } from '../records/contacts/changedRow'
import type { MasterLists } from '../records/types/masterLists'
import type { PartyId } from '../records/types/stamp'
import { currentTexts } from '../storage/stores/currentTexts'
import { storeMasterList, useMasterLists } from '../storage/stores/masterLists'
import { showToast } from '../ui/toasts'
import { patchFields } from '../utils/patchFields'

type ListName = keyof MasterLists

/**
 * A number archives the row, undefined brings it back. Other rows keep their objects, and an id
 * that is not in the list changes none.
 */
function setArchived(name: ListName, id: PartyId, archivedAt: number | undefined) {
  storeMasterList(
    name,
    (list) =>
      list.map((row) =>
        row.id === id ? stampRow(patchFields(row, { archivedAt }), row) : row,
      ) as MasterLists[typeof name],
  )
}

/**
 * Jobs and documents still name the record, so deleting only archives it. The toast takes it back,
 * and `onRestored` with it what went along.
 */
export function archiveRow(
  name: ListName,
  { id, label }: { id: PartyId; label: string },
  onRestored?: () => void,
) {
  setArchived(name, id, Date.now())
  const { auditDeleted, vaultScanUndo } = currentTexts()
  // Keeps the list name and id from this call, so each toast restores its own row even after
  // others were archived.
  function restore() {
    setArchived(name, id, undefined)
    onRestored?.()
  }
  showToast({
    text: `${label} ${auditDeleted}`,
    action: { label: vaultScanUndo, onClick: restore },
  })
}

export function confirmDelete(message: string) {
  const { loeschen, abbrechen } = currentTexts()
  return showConfirm({
    title: loeschen,
    message,
    variant: 'danger',
    confirmLabel: loeschen,
    cancelLabel: abbrechen,
  })
}

type Company = 'insuranceCompanies' | 'subcontractors' | 'auftraggeber'

async function deleteCompany(name: Company, id: PartyId, question: string) {
  // The label is read once, before the question, and serves both the dialog and the toast. A row
  // that isn't found gives an empty label.
  const row = useMasterLists.getState()[name].find((one) => one.id === id)
  const label = row?.companyName ?? ''
  if (await confirmDelete(`${question}\n\n${label}`)) archiveRow(name, { id, label })
}

export const onDeleteInsuranceCompany = (id: PartyId) =>
  deleteCompany('insuranceCompanies', id, currentTexts().versicherungLoeschen)

export const onDeleteSubcontractor = (id: PartyId) =>
  deleteCompany('subcontractors', id, currentTexts().deleteSubcontractorConfirm)

export const onDeleteAuftraggeber = (id: PartyId) =>
  deleteCompany('auftraggeber', id, currentTexts().deleteAuftraggeberConfirm)
