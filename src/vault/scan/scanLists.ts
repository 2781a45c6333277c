/*
 * Brings the contact lists that devices share together with those on this device. scanList reads
 * the shared file of one list, merges it with the own rows and returns the outcome without storing
 * it; storeScannedLists later puts the outcomes into the store. Both work through the table LISTS,
 * which gives each list its file, reader, merge and mirror. Between the two steps the store may
 * change, so a scanned list must go in by a merge and never replace what is there.
 */
import { isRecord } from '../../engine/values'
import { readIndexFile } from '../../host/sharedFiles/readIndexFile'
import {
  readVaultAuftraggeber,
  readVaultAuftraggeberCustomers,
  readVaultInsuranceCompanies,
  readVaultSubcontractors,
} from '../../host/sharedFiles/sharedLists'
import type { ListRow } from '../../records/contacts/changedRow'
import { listsEquivalent } from '../../records/contacts/listsEquivalent'
import {
  mergeByIdNewestWins,
  mergeNumericIdLists,
} from '../../records/contacts/mergeByIdNewestWins'
import {
  mergeAuftraggeberCustomerLists,
  mergeInsuranceCompanies,
} from '../../records/contacts/mergeCompanyLists'
import { upgradeCustomer } from '../../records/contacts/upgradeCustomer'
import { fitPartnerLists } from '../../records/sanitizing/partnerShapes'
import type { CustomerRecord } from '../../records/types/customer'
import type { MasterLists } from '../../records/types/masterLists'
import { storeMasterList } from '../../storage/stores/masterLists'
import { readStoredSettings } from '../../storage/stores/settings'
import {
  mirrorAuftraggeber,
  mirrorAuftraggeberCustomers,
  mirrorCustomers,
  mirrorInsuranceCompanies,
  mirrorSubcontractors,
} from '../shared/sharedLists'
import type { VaultScanResult } from './scanResult'

type ListName = keyof MasterLists
type RowOf<Name extends ListName> = MasterLists[Name][number]

type SharedList<Name extends ListName> = {
  /** By which the devices know it. */
  file: string
  /**
   * Null means that the content can't be used, which scanList turns into an error. A list without
   * rows is a valid answer.
   */
  read: () => Promise<{ records: MasterLists[Name] } | null>
  merge: (own: readonly RowOf<Name>[], theirs: readonly RowOf<Name>[]) => MasterLists[Name]
  mirror: (own: readonly RowOf<Name>[]) => Promise<boolean>
}

async function readCustomers() {
  const rows = await readIndexFile('customers')
  if (!Array.isArray(rows)) return null
  const { region = 'CH' } = readStoredSettings()
  // Entries that aren't objects are dropped first, as upgradeCustomer is meant for rows.
  const customers: CustomerRecord[] = rows.filter(isRecord)
  return { records: customers.map((row) => upgradeCustomer(row, region)) }
}

/** What another program or a damaged disk has left there would keep the address book from being shown. */
const fitted =
  <Name extends Exclude<ListName, 'customers'>>(name: Name, read: SharedList<Name>['read']) =>
  async () => {
    const shared = await read()
    if (!shared) return null
    // The cast only satisfies the compiler: so far the rows are known to be objects, nothing more.
    const records = shared.records.filter(isRecord) as MasterLists[Name]
    // Works on the rows in place, which is why its result isn't used and the same array is
    // returned.
    fitPartnerLists({ [name]: records })
    return { records }
  }

const mergeById = <Row extends ListRow>(own: readonly Row[], theirs: readonly Row[]) =>
  mergeNumericIdLists(own, theirs).merged

/**
 * The mapped type demands an entry for each list of MasterLists, so a new list doesn't compile
 * until it has one. The file name has no ending and can differ from the key, as with
 * 'auftraggeber-customers'.
 */
const LISTS: { readonly [Name in ListName]: SharedList<Name> } = {
  customers: {
    file: 'customers',
    read: readCustomers,
    merge: mergeByIdNewestWins,
    mirror: mirrorCustomers,
  },
  subcontractors: {
    file: 'subcontractors',
    read: fitted('subcontractors', readVaultSubcontractors),
    merge: mergeById,
    mirror: mirrorSubcontractors,
  },
  auftraggeber: {
    file: 'auftraggeber',
    read: fitted('auftraggeber', readVaultAuftraggeber),
    merge: mergeById,
    mirror: mirrorAuftraggeber,
  },
  auftraggeberCustomers: {
    file: 'auftraggeber-customers',
    read: fitted('auftraggeberCustomers', readVaultAuftraggeberCustomers),
    merge: (own, theirs) => mergeAuftraggeberCustomerLists(own, theirs).merged,
    mirror: mirrorAuftraggeberCustomers,
  },
  insuranceCompanies: {
    file: 'insurance-companies',
    read: fitted('insuranceCompanies', readVaultInsuranceCompanies),
    merge: (own, theirs) => mergeInsuranceCompanies(own, theirs).merged,
    mirror: mirrorInsuranceCompanies,
  },
}

/**
 * The list with what the other devices have of it; null when that is nothing new. Throws when theirs
 * can't be read.
 */
export async function scanList<Name extends ListName>(
  name: Name,
  own: readonly RowOf<Name>[],
): Promise<MasterLists[Name] | null> {
  const shared = await LISTS[name].read()
  // Must come before the merge: if an unreadable file passed for an empty one, the own rows would
  // seem to be missing there and be mirrored.
  if (!shared) throw new Error('not readable')
  // Compared in two directions. With own rows 1 and 3 and theirs 1 and 2, merged has 1, 2 and 3:
  // the file lacks 3, so own is mirrored, and this device lacks 2, so merged is returned.
  const merged = LISTS[name].merge(own, shared.records)
  // The client of a cloud has kept the list of another device in place of ours.
  if (!listsEquivalent(merged, shared.records)) await LISTS[name].mirror(own)
  // A quick test by identity, which spares comparing contents when the merge hands back the own
  // rows in their order. Two empty lists count as the same.
  const isSame = merged.length === own.length && merged.every((row, index) => row === own[index])
  return isSame || listsEquivalent(merged, own) ? null : merged
}

/** Whether the list may have changed with a file. */
export const isFileOfList = (name: ListName, fileName: string) =>
  fileName === `${LISTS[name].file}.json`

/**
 * The store calls the inner function with the list it holds at that moment. That list takes the
 * place of own in the merge, the scanned one that of theirs.
 */
const addTo =
  <Name extends ListName>(name: Name, scanned: MasterLists[Name]) =>
  (now: MasterLists[Name]) =>
    LISTS[name].merge(now, scanned)

/** Merges again: somebody may have entered a customer while the folder was read. */
export function storeScannedLists(result: VaultScanResult) {
  const {
    nextCustomers,
    nextSubcontractors,
    nextAuftraggeber,
    nextAuftraggeberCustomers,
    nextInsuranceCompanies,
  } = result
  // A list that is null brought nothing new and stays untouched in the store.
  if (nextCustomers) storeMasterList('customers', addTo('customers', nextCustomers))
  if (nextSubcontractors) {
    storeMasterList('subcontractors', addTo('subcontractors', nextSubcontractors))
  }
  if (nextAuftraggeber) storeMasterList('auftraggeber', addTo('auftraggeber', nextAuftraggeber))
  if (nextAuftraggeberCustomers) {
    storeMasterList(
      'auftraggeberCustomers',
      addTo('auftraggeberCustomers', nextAuftraggeberCustomers),
    )
  }
  if (nextInsuranceCompanies) {
    storeMasterList('insuranceCompanies', addTo('insuranceCompanies', nextInsuranceCompanies))
  }
}
