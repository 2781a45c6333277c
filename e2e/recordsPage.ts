import { buildUserActor } from '../src/data/audit/auditActors'
import { auditService } from '../src/data/audit/auditService'
import { onSaveCustomer } from '../src/data/contacts/saveRecords'
import { estimateRepo } from '../src/data/repository/estimateRepo'
import { areMasterListsStored } from '../src/data/state/masterLists'
import { listenToWrites } from '../src/data/writtenRows'

/** What the tests call inside a page to reach its database. */
export const records = {
  areMasterListsStored,
  auditService,
  buildUserActor,
  estimateRepo,
  onSaveCustomer,
}

declare global {
  interface Window {
    records: typeof records
  }
}

window.records = records

// Only who listens tells other windows, and the page is one for this script.
listenToWrites('estimates', () => undefined)
