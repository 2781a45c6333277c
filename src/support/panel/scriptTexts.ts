/*
 * Turns refusal codes, operation names and run results into texts of the locale table. Two
 * constant tables hold nothing but text keys, and the exported functions look the key up in the
 * table passed as t, so the language is the caller's choice. Both tables are typed over a whole
 * union, so a new refusal code or operation does not compile until it has its keys here.
 */
import type { TextKey, TextTable } from '../../locales/types'
import type { SupportOperationResult } from '../running/runSupportScript'
import type { SupportOperation } from '../scripts/supportScript'
import type { SupportScriptRefusal } from '../scripts/verifySupportScript'

type OperationName = SupportOperation['op']

const REFUSALS: { readonly [Code in SupportScriptRefusal]: TextKey } = {
  invalid_json: 'supportScriptInvalidJson',
  invalid_shape: 'supportScriptInvalidShape',
  unsupported_schema: 'supportScriptUnsupportedSchema',
  bad_signature: 'supportScriptSignatureInvalid',
  verify_unavailable: 'supportScriptVerifyUnavailable',
  wrong_customer: 'supportScriptWrongCustomer',
  wrong_region: 'supportScriptWrongRegion',
  app_too_old: 'supportScriptAppTooOld',
}

export const supportScriptErrorText = (t: TextTable, code: SupportScriptRefusal) =>
  t[REFUSALS[code]]

/** What an operation is called, and what it has done. */
const OPERATIONS: { readonly [Name in OperationName]: readonly [name: TextKey, done: TextKey] } = {
  cancelSubAssignment: ['supportScriptOpCancelSub', 'supportScriptDoneCancelled'],
  cancelSubAssignmentsForReportNumber: ['supportScriptOpCancelSub', 'supportScriptDoneCancelled'],
  deleteSubAssignmentById: ['supportScriptOpDeleteSub', 'supportScriptDoneDeleted'],
  deleteSubAssignmentByReportNumber: ['supportScriptOpDeleteSub', 'supportScriptDoneDeleted'],
  deleteEstimateById: ['supportScriptOpDeleteEstimate', 'supportScriptDoneDeleted'],
  deleteEstimateByReportNumber: ['supportScriptOpDeleteEstimate', 'supportScriptDoneDeleted'],
  deleteInvoiceById: ['supportScriptOpDeleteInvoice', 'supportScriptDoneDeleted'],
  deleteInvoiceByNumber: ['supportScriptOpDeleteInvoice', 'supportScriptDoneDeleted'],
  clearJobInvoiceLink: ['supportScriptOpClearInvoiceLink', 'supportScriptDoneDeleted'],
  collectReport: ['supportScriptOpCollectReport', 'supportScriptReportCreated'],
  setInvoiceNextNumber: ['supportScriptOpSetInvoiceNumber', 'supportScriptDoneSetInvoice'],
}

/**
 * Index 0 is the name of the operation, index 1 the text for it once it is done.
 */
export const supportOperationLabel = (t: TextTable, op: OperationName) => t[OPERATIONS[op][0]]

export function supportResultLabel(
  t: TextTable,
  { op, status }: Pick<SupportOperationResult, 'op' | 'status'>,
) {
  // An error comes before the table, so a failed collectReport is not announced as a created
  // report.
  if (status === 'error') return t.supportScriptResultError
  // A collectReport changes no record and ends as noop even when its report was made. It therefore
  // skips this line and gets supportScriptReportCreated, while a deleteInvoiceById with noop gets
  // supportScriptResultNoop.
  if (status === 'noop' && op !== 'collectReport') return t.supportScriptResultNoop
  return t[OPERATIONS[op][1]]
}
