import { takeUpEntries } from '../state/openJob'
import { saveCurrentEstimate } from './saveCurrentEstimate'

/**
 * Who signs, pays or gets a paper does so for all that was entered, also what nobody has saved yet.
 * False when it could not be saved, and the user has been told.
 */
export async function saveEntriesOf(...ids: readonly string[]) {
  for (const id of ids) {
    if (!takeUpEntries(id)) continue
    if (!(await saveCurrentEstimate({ suppressNavigation: true }))) return false
  }
  return true
}
