import { type ListRow, layForm, stampRow } from '../../records/contacts/changedRow'
import { PRICING_UNIT_VERSION } from '../../records/pricingUnit'
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
} from '../../records/types/auftraggeber'
import type { CustomerRecord } from '../../records/types/customer'
import type { InsurerRecord } from '../../records/types/insurer'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { equalIgnoringUpdatedAt } from '../../utils/json'
import { patchFields } from '../../utils/patchFields'
import { generateUUID } from '../../utils/uuid'
import { storeMasterList, useMasterLists } from '../stores/masterLists'

/**
 * Says how the list changes when a row is saved. `before` is the row that was edited, for a form that
 * stood open for a while.
 */
function saveRow<T extends ListRow>(known: readonly T[], saved: T, before?: T) {
  const edited = before ?? known.find(({ id }) => id === saved.id) ?? saved
  return (list: readonly T[]): T[] =>
    list.map((row) => (row.id === saved.id ? stampRow(layForm(row, edited, saved), row) : row))
}

function saveOrAppend<T extends ListRow>(known: readonly T[], saved: T, before?: T) {
  const save = saveRow(known, saved, before)
  return (list: readonly T[]): T[] =>
    list.some(({ id }) => id === saved.id) ? save(list) : [...list, stampRow(saved, undefined)]
}

const lists = () => useMasterLists.getState()

/** Its rates are typed per hour: without the mark, the next start would take high ones for old ones. */
export const newCustomer = () => ({ id: generateUUID(), pricingUnitVersion: PRICING_UNIT_VERSION })

/** For one whose id was given to a job before he was stored. */
export const addCustomer = (customer: CustomerRecord) =>
  storeMasterList('customers', saveOrAppend(lists().customers, customer))

/** A customer whose id is not in the list is not added: it was merged into another one meanwhile. */
export function onSaveCustomer(customer: CustomerRecord, before?: CustomerRecord): CustomerRecord {
  const isNew = customer.id === undefined
  const saved = { ...customer, ...(isNew && newCustomer()) }
  const save = isNew ? saveOrAppend : saveRow
  storeMasterList('customers', save(lists().customers, saved, before))
  return lists().customers.find(({ id }) => id === saved.id) ?? saved
}

/** An edited insurer is the business's own and no longer follows the built-in list. */
export function onSaveInsuranceCompany(insurer: InsurerRecord, before?: InsurerRecord) {
  const saved = patchFields({ ...insurer, id: insurer.id ?? Date.now() }, { _seed: undefined })
  storeMasterList(
    'insuranceCompanies',
    saveOrAppend<InsurerRecord>(lists().insuranceCompanies, saved, before),
  )
  return saved
}

export function onSaveSubcontractor(
  subcontractor: SubcontractorRecord,
  before?: SubcontractorRecord,
) {
  storeMasterList('subcontractors', saveOrAppend(lists().subcontractors, subcontractor, before))
}

export function onSaveAuftraggeber(principal: AuftraggeberRecord, before?: AuftraggeberRecord) {
  storeMasterList('auftraggeber', saveOrAppend(lists().auftraggeber, principal, before))
}

/** Job files bring the same customer again and again; only a changed one is written. */
export function onSaveAuftraggeberCustomer(
  customer: AuftraggeberCustomerRecord,
  before?: AuftraggeberCustomerRecord,
) {
  const { auftraggeberCustomers: known } = lists()
  const stored = known.find(({ id }) => id === customer.id)
  if (stored && equalIgnoringUpdatedAt(stored, { ...customer, times: stored.times })) return
  storeMasterList('auftraggeberCustomers', saveOrAppend(known, customer, before))
}
