import { addressBookTarget } from '../../app/state/addressBookTarget'
import type { PartyId } from '../../data/records/stamp'
import { onSelectCustomer } from '../../editor/customer/changeCustomer'
import type { JobKind } from '../../jobs/newJob'
import { startNewJob } from '../../jobs/startNewJob'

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
