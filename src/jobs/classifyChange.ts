import type { TextTable } from '../locales/types'
import type { EstimateRecord, JobPayload } from '../records/types/estimate'
import { diffOperationalFields, diffPriceFields, TECHNICIAN_ASSIGNMENT } from './diffJobs'

/** What kind of change a stored job went through in the editor. */
export type ChangeClassification = {
  /** Prices or amounts; a restored job made whole again; descriptions; nothing of substance. */
  category: 'compliance' | 'repair' | 'operational' | 'technical'
  /** The changed price fields, of a compliance change only. */
  complianceFields: string[]
  /** The changed descriptions, of an operational change only. */
  operationalFields: string[]
  /** One line for the history. */
  summary: string
}

const describe = (fields: readonly string[], text: string) =>
  fields.length === 1 ? String(fields[0]) : `${fields.length} ${text}`

/** A changed price is never hidden by a repair. */
export function classifyChange(
  storedRecord: EstimateRecord,
  editedRecord: EstimateRecord,
  editedPayload: JobPayload,
  { isRepairAction }: { isRepairAction: boolean },
  texts: TextTable,
): ChangeClassification {
  const unchanged = { complianceFields: [], operationalFields: [] }
  const stored = storedRecord.estimatePayload
  if (!stored) {
    const complianceFields = ['estimatePayload_missing']
    const summary = texts.classifyPayloadMissing
    return { ...unchanged, category: 'compliance', complianceFields, summary }
  }

  const complianceFields = diffPriceFields(storedRecord, editedRecord, stored, editedPayload)
  if (complianceFields.length > 0) {
    const summary = describe(complianceFields, texts.classifyPriceFieldsChanged)
    return { ...unchanged, category: 'compliance', complianceFields, summary }
  }
  if (isRepairAction) {
    return { ...unchanged, category: 'repair', summary: texts.classifyDocRepaired }
  }

  const operationalFields = diffOperationalFields(stored, editedPayload)
  if (operationalFields.length > 0) {
    const summary = describe(operationalFields, texts.classifyFieldsChanged)
    return { ...unchanged, category: 'operational', operationalFields, summary }
  }
  return { ...unchanged, category: 'technical', summary: texts.classifyNoChange }
}

/** A job that was never stored counts as changed in its price. */
export const isFinancialChange = (change: ChangeClassification | null | undefined) =>
  !change || change.category === 'compliance'

export const isTechnicianAssignmentOnlyChange = (change: ChangeClassification | null | undefined) =>
  change?.category === 'operational' &&
  change.operationalFields.every((field) => field === TECHNICIAN_ASSIGNMENT)
