import { isRecord } from '../../engine/values'
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
} from '../../records/types/auftraggeber'
import type { InsurerRecord } from '../../records/types/insurer'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { readIndexFile } from './readIndexFile'

/** The address-book lists of the work folder; nothing when they are absent or cannot be read. */
const listReader =
  <Row extends object>(name: string) =>
  async (): Promise<{ records: Row[] } | null> => {
    const content = await readIndexFile(name)
    // Earlier releases wrote the bare list.
    const records = isRecord(content) ? content.records : content
    return Array.isArray(records) ? { records } : null
  }

export const readVaultSubcontractors = listReader<SubcontractorRecord>('subcontractors')
export const readVaultAuftraggeber = listReader<AuftraggeberRecord>('auftraggeber')
export const readVaultAuftraggeberCustomers =
  listReader<AuftraggeberCustomerRecord>('auftraggeber-customers')
export const readVaultInsuranceCompanies = listReader<InsurerRecord>('insurance-companies')
