import { create } from 'zustand'
import { isRecord } from '../../engine/values'
import type { MasterLists } from '../../records/types/masterLists'
import { changeText } from '../storedTexts'
import { createStoredList, type ListChange } from './storedList'

export const MASTER_LIST_STORAGE_KEYS = {
  customers: 'xqb_pdr_customers',
  insuranceCompanies: 'xqb_pdr_insurance_companies',
  subcontractors: 'xqb_pdr_subcontractors',
  auftraggeber: 'xqb_pdr_auftraggeber',
  auftraggeberCustomers: 'xqb_pdr_auftraggeber_customers',
} as const satisfies { [Name in keyof MasterLists]: string }

export const useMasterLists = create<MasterLists>(() => ({
  customers: [],
  insuranceCompanies: [],
  subcontractors: [],
  auftraggeber: [],
  auftraggeberCustomers: [],
}))

type Change<Name extends keyof MasterLists> = ListChange<MasterLists[Name]>

/** In memory only. */
export function editMasterList<Name extends keyof MasterLists>(name: Name, change: Change<Name>) {
  useMasterLists.setState((lists) => ({ ...lists, [name]: change(lists[name]) }))
}

const storedList = <Name extends keyof MasterLists>(name: Name) =>
  createStoredList<MasterLists[Name]>(MASTER_LIST_STORAGE_KEYS[name], {
    get: () => useMasterLists.getState()[name],
    set: (list) => editMasterList(name, () => list),
  })

const storedLists: {
  [Name in keyof MasterLists]: ReturnType<typeof storedList<Name>>
} = {
  customers: storedList('customers'),
  insuranceCompanies: storedList('insuranceCompanies'),
  subcontractors: storedList('subcontractors'),
  auftraggeber: storedList('auftraggeber'),
  auftraggeberCustomers: storedList('auftraggeberCustomers'),
}

/** Changes the memory at once and what is stored behind it; a failure is told and made up for. */
export const storeMasterList = <Name extends keyof MasterLists>(name: Name, change: Change<Name>) =>
  storedLists[name].store(change)

/**
 * Changes the stored list together with records: belongs into their transaction. `takeOverMasterList`
 * comes after it.
 */
export const changeListWithRecords = <Name extends keyof MasterLists>(
  name: Name,
  change: Change<Name>,
) =>
  changeText(MASTER_LIST_STORAGE_KEYS[name], (stored) =>
    change((Array.isArray(stored) ? stored.filter(isRecord) : []) as MasterLists[Name]),
  )

/** The memory of this window and of the others follows what was stored beside it. */
export const takeOverMasterList = (name: keyof MasterLists) => storeMasterList(name, (list) => list)

/** False when something stored could not be read. */
export async function loadMasterLists() {
  const results = await Promise.all(Object.values(storedLists).map((list) => list.load()))
  return results.every(Boolean)
}

export const areMasterListsStored = () =>
  Object.values(storedLists).every((list) => list.isStored())
