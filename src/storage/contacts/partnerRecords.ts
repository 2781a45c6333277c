/*
 * Changes single fields of a partner record in a list that the caller holds and in the stored
 * master list alike. Both exported patch functions go through one helper and differ only in the
 * list they store to.
 */
import { type ListRow, stampRow } from '../../records/contacts/changedRow'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { PartyId } from '../../records/types/stamp'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { storeMasterList, useMasterLists } from '../stores/masterLists'
import type { ListChange } from '../stores/storedList'

/** With the changes that were made a moment ago. */
export const readStoredAuftraggeber = () => useMasterLists.getState().auftraggeber

/** The very same list when no row has the id; otherwise the stored list is changed too. */
function patchRow<Row extends ListRow>(
  list: Row[],
  id: PartyId,
  patch: Partial<Row>,
  store: (change: ListChange<Row[]>) => void,
) {
  // Kept as a function because it runs on two lists that may differ: the caller's and the stored
  // one. Each row is patched from its own state there, and a list without the id comes back
  // unchanged.
  const change: ListChange<Row[]> = (now) => {
    const found = now.find((row) => row.id === id)
    return found
      ? now.map((row) => (row === found ? stampRow({ ...row, ...patch }, row) : row))
      : now
  }
  const patched = change(list)
  // Identity is the signal here: `map` makes a new array, so the same reference means that no row
  // was found.
  if (patched !== list) store(change)
  return patched
}

export const patchAuftraggeberRecord = (
  list: AuftraggeberRecord[],
  id: PartyId,
  patch: Partial<AuftraggeberRecord>,
) => patchRow(list, id, patch, (change) => storeMasterList('auftraggeber', change))

export const patchSubcontractorRecord = (
  list: SubcontractorRecord[],
  id: PartyId,
  patch: Partial<SubcontractorRecord>,
) => patchRow(list, id, patch, (change) => storeMasterList('subcontractors', change))
