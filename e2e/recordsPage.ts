import { onSaveCustomer } from '../src/addressbook/saveRecords'
import { buildUserActor } from '../src/data/audit/auditActors'
import { auditService } from '../src/data/audit/auditService'
import { estimateRepo } from '../src/data/repository/estimateRepo'
import { areMasterListsStored } from '../src/data/state/masterLists'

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
