import { PRICING_UNIT_VERSION } from '../data/pricingUnit'
import type { AuftraggeberCustomerRecord, AuftraggeberRecord } from '../data/records/auftraggeber'
import type { CustomerRecord } from '../data/records/customer'
import type { InsurerRecord } from '../data/records/insurer'
import type { PartyId } from '../data/records/stamp'
import type { SubcontractorRecord } from '../data/records/subcontractor'
import { storeMasterList, useMasterLists } from '../data/state/masterLists'
import { equalIgnoringUpdatedAt } from '../utils/json'
import { generateUUID } from '../utils/uuid'

type Row = { id?: PartyId; updatedAt?: number }

function replaceRow<T extends Row>(list: readonly T[], row: T): T[] {
  return list.map((old) => (old.id === row.id ? row : old))
}

function replaceOrAppend<T extends Row>(list: readonly T[], row: T): T[] {
  return list.some(({ id }) => id === row.id) ? replaceRow(list, row) : [...list, row]
}

/** Its rates are typed per hour: without the mark, the next start would take high ones for old ones. */
const newCustomer = () => ({ id: generateUUID(), pricingUnitVersion: PRICING_UNIT_VERSION })

/** A customer whose id is not in the list is not added: it was merged into another one meanwhile. */
export function onSaveCustomer(customer: CustomerRecord): CustomerRecord {
  const isNew = customer.id === undefined
  const saved = { ...customer, ...(isNew && newCustomer()), updatedAt: Date.now() }
  storeMasterList('customers', (list) => (isNew ? replaceOrAppend : replaceRow)(list, saved))
  return saved
}

/** An edited insurer is the business's own and no longer follows the built-in list. */
export function onSaveInsuranceCompany({ _seed, ...insurer }: InsurerRecord) {
  const updatedAt = Date.now()
  const saved = { ...insurer, id: insurer.id ?? updatedAt, updatedAt }
  storeMasterList('insuranceCompanies', (list) => replaceOrAppend(list, saved))
}

export function onSaveSubcontractor(subcontractor: SubcontractorRecord) {
  const saved = { ...subcontractor, updatedAt: Date.now() }
  storeMasterList('subcontractors', (list) => replaceOrAppend(list, saved))
}

export function onSaveAuftraggeber(principal: AuftraggeberRecord) {
  const saved = { ...principal, updatedAt: Date.now() }
  storeMasterList('auftraggeber', (list) => replaceOrAppend(list, saved))
}

/** Job files bring the same customer again and again; only a changed one is written. */
export function onSaveAuftraggeberCustomer(customer: AuftraggeberCustomerRecord) {
  const { auftraggeberCustomers } = useMasterLists.getState()
  const stored = auftraggeberCustomers.find(({ id }) => id === customer.id)
  if (stored && equalIgnoringUpdatedAt(stored, customer)) return
  const saved = { ...customer, updatedAt: Date.now() }
  storeMasterList('auftraggeberCustomers', (list) => replaceOrAppend(list, saved))
}
