/*
 * Brings a list of this device together with the copy of it in a shared folder. One generic
 * function holds the common path: read the file, parse it, pick out the rows, merge, and write
 * back when the result differs from the file. The two exported functions supply the steps that
 * depend on the list. Nothing is stored on the device here: the caller has to take over `merged`
 * when `changed` is true.
 */
import { isRecord } from '../../engine/values'
import { hasHostFileSystem } from '../../host/detect'
import { readVaultFileWithEtagResult } from '../../host/workFolder/vaultFiles'
import { vaultIndexPath } from '../../host/workFolder/workFolderLayout'
import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { mergeByIdNewestWins } from '../../records/contacts/mergeByIdNewestWins'
import { mergeInsuranceCompanies } from '../../records/contacts/mergeCompanyLists'
import { upgradeCustomer } from '../../records/contacts/upgradeCustomer'
import { fitPartnerLists } from '../../records/sanitizing/partnerShapes'
import type { CustomerRecord } from '../../records/types/customer'
import type { InsurerRecord } from '../../records/types/insurer'
import { parseJsonOrNull } from '../../utils/json'
import { useSettings } from '../stores/settings'

type List<Row> = {
  /** In the log. */
  name: string
  file: string
  /** Nothing when the file holds no such list. */
  rowsOf: (content: unknown) => Row[] | undefined
  merge: (local: readonly Row[], inFolder: readonly Row[]) => Row[]
  mirror: (rows: readonly Row[]) => Promise<boolean>
}

export type VaultMerge<Row> = {
  merged: Row[]
  /**
   * Measured against the device's list, not against the file.
   */
  changed: boolean
  /** Else it has to run again. */
  vaultReadOk: boolean
}

/**
 * Order counts, of rows as well as of keys: `{a: 1, b: 2}` and `{b: 2, a: 1}` are taken as
 * different, which costs at most a needless write.
 */
const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b)

/** Makes one list of the device's own and the one that other devices share. Never throws. */
async function mergeWithVault<Row>(
  local: Row[],
  { name, file, rowsOf, merge, mirror }: List<Row>,
): Promise<VaultMerge<Row>> {
  const leave = (vaultReadOk: boolean) => ({ merged: local, changed: false, vaultReadOk })
  if (!hasHostFileSystem()) return leave(true)
  const read = await readVaultFileWithEtagResult(vaultIndexPath(file))
  // What cannot be read may hold everything: it counts neither as empty nor as merged.
  if (read.kind === 'error') return leave(false)
  // With no file yet, the local list becomes its first content. An empty list leaves nothing to
  // write, so that case is settled at once.
  if (read.kind === 'absent') return leave(local.length === 0 || (await mirror(local)))
  const content = parseJsonOrNull(new TextDecoder().decode(read.bytes))
  const inFolder = rowsOf(content)
  if (!inFolder) {
    console.error(`[${name}] vault ${file}.json malformed`)
    return leave(false)
  }
  const merged = merge(local, inFolder)
  // The two comparisons are independent. If the device has [A], the file [A, B] and the merge
  // gives [A, B], nothing is written but `changed` is true. If the write fails, the merged rows
  // are still returned, with `vaultReadOk` false.
  const isWritten = isSame(merged, inFolder) || (await mirror(merged))
  return { merged, changed: !isSame(merged, local), vaultReadOk: isWritten }
}

/**
 * Entries that are no records are dropped without a word, but content that is no array gives
 * undefined, which the caller treats as a malformed file.
 */
const listOf = <Row>(content: unknown) =>
  Array.isArray(content) ? (content.filter(isRecord) as Row[]) : undefined

export const customersMergeMigration = (local: CustomerRecord[]) =>
  mergeWithVault(local, {
    name: 'customersMergeMigration',
    file: 'customers',
    rowsOf: (content) => listOf<CustomerRecord>(content),
    merge(own, inFolder) {
      // The default region applies before the rows from the folder are upgraded, so that both
      // sides have the same shape when they are compared by age.
      const { region = 'CH' } = useSettings.getState()
      return mergeByIdNewestWins(
        own,
        inFolder.map((row) => upgradeCustomer(row, region)),
      )
    },
    mirror: async (rows) => (await workFolderMirror()).mirrorCustomers(rows),
  })

export const mergeInsuranceCompaniesWithVault = (local: InsurerRecord[]) =>
  mergeWithVault(local, {
    name: 'insuranceMergeMigration',
    file: 'insurance-companies',
    rowsOf(content) {
      // Accepts two layouts: a bare array, or an object that holds the array under `records`.
      const insuranceCompanies = listOf<InsurerRecord>(
        isRecord(content) ? content.records : content,
      )
      if (insuranceCompanies) fitPartnerLists({ insuranceCompanies })
      return insuranceCompanies
    },
    merge: (own, inFolder) => mergeInsuranceCompanies(own, inFolder).merged,
    mirror: async (rows) => (await workFolderMirror()).mirrorInsuranceCompanies(rows),
  })
