import { isRecord } from '../../engine/values'

const isString = (value: unknown): value is string => typeof value === 'string'
const isNonEmptyString = (value: unknown): value is string => isString(value) && value !== ''
const isOptionalString = (value: unknown) => value === undefined || isString(value)
const isListOfTexts = (value: unknown): value is string[] =>
  Array.isArray(value) && value.length > 0 && value.every(isNonEmptyString)

const MAX_NEXT_NUMBER = 9_999_999

/** What each operation needs to know. Other members are signed too, but nobody reads them. */
const OPERATION_SHAPES = {
  cancelSubAssignment: ({ assignmentId, reportNumber }: Members) =>
    [assignmentId, reportNumber].every(isOptionalString) &&
    [assignmentId, reportNumber].some(isNonEmptyString),
  cancelSubAssignmentsForReportNumber: ({ reportNumber }: Members) =>
    isNonEmptyString(reportNumber),
  deleteSubAssignmentById: ({ assignmentId }: Members) => isNonEmptyString(assignmentId),
  deleteSubAssignmentByReportNumber: ({ reportNumber }: Members) => isNonEmptyString(reportNumber),
  deleteEstimateById: ({ estimateId }: Members) => isNonEmptyString(estimateId),
  deleteEstimateByReportNumber: ({ reportNumber }: Members) => isNonEmptyString(reportNumber),
  deleteInvoiceById: ({ invoiceId }: Members) => isNonEmptyString(invoiceId),
  deleteInvoiceByNumber: ({ invoiceNumber }: Members) => isNonEmptyString(invoiceNumber),
  clearJobInvoiceLink: ({ jobIds }: Members) => isListOfTexts(jobIds),
  collectReport: ({ sections }: Members) => isListOfTexts(sections),
  setInvoiceNextNumber: ({ value, str }: Members) =>
    Number.isInteger(value) &&
    Number(value) >= 1 &&
    Number(value) <= MAX_NEXT_NUMBER &&
    isOptionalString(str),
} satisfies { [op: string]: (members: Members) => boolean }

type Members = Record<string, unknown>

type OperationName = keyof typeof OPERATION_SHAPES

export type SupportOperation =
  | { op: 'cancelSubAssignment'; assignmentId?: string; reportNumber?: string }
  | {
      op:
        | 'cancelSubAssignmentsForReportNumber'
        | 'deleteSubAssignmentByReportNumber'
        | 'deleteEstimateByReportNumber'
      reportNumber: string
    }
  | { op: 'deleteSubAssignmentById'; assignmentId: string }
  | { op: 'deleteEstimateById'; estimateId: string }
  | { op: 'deleteInvoiceById'; invoiceId: string }
  | { op: 'deleteInvoiceByNumber'; invoiceNumber: string }
  | { op: 'clearJobInvoiceLink'; jobIds: string[] }
  | { op: 'collectReport'; sections: string[] }
  | { op: 'setInvoiceNextNumber'; value: number; str?: string }

/** Mends one named fault of one business, or reads what support must know. Signed by support. */
export type SupportScript = {
  schemaVersion: 1
  scriptId: string
  issuedAt: string
  issuedBy: string
  description: string
  signature: string
  /** An empty text is no target either. */
  targetCustomerId?: string
  targetRegion?: string
  minAppVersion?: string
  operations: SupportOperation[]
}

export function isValidSupportOperation(value: unknown): value is SupportOperation {
  if (!isRecord(value) || !isString(value.op) || !Object.hasOwn(OPERATION_SHAPES, value.op))
    return false
  return OPERATION_SHAPES[value.op as OperationName](value)
}

export const isValidSupportScriptShape = (value: unknown): value is SupportScript =>
  isRecord(value) &&
  value.schemaVersion === 1 &&
  isNonEmptyString(value.scriptId) &&
  [value.issuedAt, value.issuedBy, value.description].every(isString) &&
  isNonEmptyString(value.signature) &&
  [value.targetCustomerId, value.targetRegion, value.minAppVersion].every(isOptionalString) &&
  Array.isArray(value.operations) &&
  value.operations.length > 0 &&
  value.operations.every(isValidSupportOperation)

/** Such a script only reads: it may run again, and leaves no mark. */
export const isReadOnlyScript = ({ operations }: SupportScript) =>
  operations.every(({ op }) => op === 'collectReport')
