import { buildUserActor } from '../src/storage/audit/auditActors'
import { auditService } from '../src/storage/audit/auditService'
import { onSaveCustomer } from '../src/storage/contacts/saveRecords'
import { estimateRepo } from '../src/storage/repository/estimateRepo'
import { listOpenQuestions } from '../src/storage/repository/openQuestions'
import { areMasterListsStored } from '../src/storage/stores/masterLists'
import { listenToWrites } from '../src/storage/writtenRows'

/** What the tests call inside a page to reach its database. */
export const records = {
  areMasterListsStored,
  auditService,
  buildUserActor,
  estimateRepo,
  listOpenQuestions,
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
