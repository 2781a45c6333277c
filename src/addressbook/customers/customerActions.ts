import { onSelectCustomer } from '../../editor/customer/changeCustomer'
import type { JobKind } from '../../jobs/newJob'
import { startNewJob } from '../../jobs/startNewJob'
import type { PartyId } from '../../records/types/stamp'
import { addressBookTarget } from '../../state/addressBookTarget'

/** Gives him to whoever opened the address book, which then has done its work. */
export function chooseCustomer(id: PartyId) {
  const onSelect = addressBookTarget.get()?.onSelect
  addressBookTarget.close()
  onSelect?.(id)
}

export function onCreateJobWithCustomer(id: PartyId, kind: JobKind) {
  addressBookTarget.close()
  startNewJob(kind)
  onSelectCustomer(id)
}
