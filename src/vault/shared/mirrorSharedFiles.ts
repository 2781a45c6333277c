import { isPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import { useMasterLists } from '../../storage/stores/masterLists'
import { mirrorCounters } from './counters'
import {
  mirrorAuftraggeber,
  mirrorAuftraggeberCustomers,
  mirrorCustomers,
  mirrorInsuranceCompanies,
  mirrorSubcontractors,
} from './sharedLists'
import { mirrorSettings } from './sharedSettings'

/**
 * Brings into the folder whatever it lacks of the address book, the numbers and the settings, also
 * what was changed while it was out of reach. It writes nothing that stands there already, so it can
 * run at every start. False when something is still missing.
 */
export async function mirrorSharedFiles() {
  const lists = useMasterLists.getState()
  const outcomes = await Promise.all([
    mirrorCustomers(lists.customers),
    mirrorSubcontractors(lists.subcontractors),
    mirrorAuftraggeber(lists.auftraggeber),
    mirrorAuftraggeberCustomers(lists.auftraggeberCustomers),
    mirrorInsuranceCompanies(lists.insuranceCompanies),
    mirrorCounters(),
    isPrimaryDevice().then((isPrimary) => (isPrimary ? mirrorSettings() : isPrimary === false)),
  ])
  return !outcomes.includes(false)
}
