import { isRecord } from '../../engine/values'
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
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
} from '../../records/types/auftraggeber'
import type { CustomerRecord } from '../../records/types/customer'
import type { InsurerRecord } from '../../records/types/insurer'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { readStoredSettings } from '../../storage/stores/settings'
import { changeSharedFile } from './changeSharedFile'

/** Earlier releases wrote the bare list. Whatever else stands beside the records stays. */
type ListFile<Row> = { records: Row[] }

function acceptList<Row>(content: unknown): ListFile<Row> | undefined {
  const file = isRecord(content) ? content : { records: content }
  return Array.isArray(file.records)
    ? { ...file, records: file.records.filter(isRecord) as Row[] }
    : undefined
}

type List<Row> = {
  name: string
  operation: string
  merge: (own: readonly Row[], inFolder: readonly Row[]) => Row[]
  write?: (records: Row[], file: ListFile<Row> | undefined) => object
}

/**
 * Makes one list of the device's own and the one of the work folder, and writes it there. True when
 * it holds all rows of both.
 */
const listMirror =
  <Row extends ListRow>({ name, operation, merge, write = writeObject }: List<Row>) =>
  async (rows: readonly Row[]) => {
    const outcome = await changeSharedFile<ListFile<Row>>(
      { name, operation, accept: acceptList },
      (file) => {
        const merged = merge(rows, file?.records ?? [])
        return file && listsEquivalent(merged, file.records) ? null : write(merged, file)
      },
    )
    return outcome !== 'failed'
  }

const writeObject = <Row>(records: Row[], file: ListFile<Row> | undefined): object => ({
  ...file,
  records,
  schemaVersion: 1,
})

/** They keep the order of the folder. */
export const mirrorCustomers = listMirror<CustomerRecord>({
  name: 'customers',
  operation: 'mirrorCustomers',
  merge(own, inFolder) {
    const { region = 'CH' } = readStoredSettings()
    return mergeByIdNewestWins(
      inFolder.map((row) => upgradeCustomer(row, region)),
      own,
    )
  },
  write: (records) => records,
})

export const mirrorSubcontractors = listMirror<SubcontractorRecord>({
  name: 'subcontractors',
  operation: 'mirrorSubcontractors',
  merge: (own, inFolder) => mergeNumericIdLists(own, inFolder).merged,
})

export const mirrorAuftraggeber = listMirror<AuftraggeberRecord>({
  name: 'auftraggeber',
  operation: 'mirrorAuftraggeber',
  merge: (own, inFolder) => mergeNumericIdLists(own, inFolder).merged,
})

export const mirrorAuftraggeberCustomers = listMirror<AuftraggeberCustomerRecord>({
  name: 'auftraggeber-customers',
  operation: 'mirrorAuftraggeberCustomers',
  merge: (own, inFolder) => mergeAuftraggeberCustomerLists(own, inFolder).merged,
})

export const mirrorInsuranceCompanies = listMirror<InsurerRecord>({
  name: 'insurance-companies',
  operation: 'mirrorInsuranceCompanies',
  merge: (own, inFolder) => mergeInsuranceCompanies(own, inFolder).merged,
})
