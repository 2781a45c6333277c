/*
 * Builds the plain text that shows a support script with its operations, the reports it collected
 * and a diagnosis of stored sub assignments. Previews and results are joined to the operations by
 * opIndex, and whether results were passed at all decides between the wording for a preview and
 * that for a finished run. The diagnosis is read from the database at the moment of the call, so
 * it shows the state after the changes once the script has run.
 */
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { db } from '../../storage/database'
import type { SupportOperationPreview } from '../running/previewSupportScript'
import type { SupportOperationResult } from '../running/runSupportScript'
import type { SupportScript } from '../scripts/supportScript'
import { orDash, quoted } from './orDash'

type Sources = {
  script: SupportScript
  previews: readonly SupportOperationPreview[]
  /** None before the script has run. */
  results?: readonly SupportOperationResult[] | undefined
  appVersion: string
}

/**
 * Limits how many rows the diagnosis reads, and so the length of the report.
 */
const MOST_ASSIGNMENTS = 50

/**
 * The first name that is not empty wins: company, then the person, then customerName. The filter
 * drops an empty part, so a surname alone has no space before it.
 */
function nameCustomer({ customerSnapshot, customerName }: EstimateRecord) {
  const { company, firstName, surname } = customerSnapshot ?? {}
  return company || [firstName, surname].filter(Boolean).join(' ') || customerName
}

/**
 * Without a job the second line still appears, with found=false and dashes. archived is then "-"
 * and not "false", because job && … passes the undefined on.
 */
function describeAssignment(row: SubAssignment, job: EstimateRecord | undefined) {
  const { id, workStatus, workOrderNumber, subcontractorSnapshot, agreedAmount, estimateId } = row
  return [
    `  • assignment=${id} status=${orDash(workStatus)} workOrder=${orDash(workOrderNumber)} sub=${quoted(subcontractorSnapshot?.companyName)} amount=${orDash(agreedAmount)}`,
    `      estimate: found=${job !== undefined} id=${orDash(estimateId)} reportNumber=${quoted(job?.reportNumber)} payloadReportNumber=${quoted(job?.estimatePayload?.reportNumber)} archived=${orDash(job && Boolean(job.isArchived))} customer=${quoted(job && nameCustomer(job))}`,
  ]
}

/** With the jobs that they point to: most of what goes wrong between workshops shows there. */
async function listSubAssignmentDiagnosis() {
  const rows = await db.sub_assignments.limit(MOST_ASSIGNMENTS).toArray()
  // bulkGet answers in the order of its keys, with undefined for a key it does not find, so
  // jobs[index] belongs to rows[index]. The empty string keeps the place of a row without
  // estimateId, since undefined is no valid key.
  const jobs = await db.estimates.bulkGet(rows.map(({ estimateId }) => estimateId ?? ''))
  if (rows.length === 0) return ['  (keine sub_assignments vorhanden)']
  return rows.flatMap((row, index) => describeAssignment(row, jobs[index]))
}

function describeOperation({ script, previews, results = [] }: Sources, opIndex: number) {
  const preview = previews.find((other) => other.opIndex === opIndex)
  const result = results.find((other) => other.opIndex === opIndex)
  const found = preview ? `${preview.willAffect} gefunden` : ''
  const line = `  [${opIndex}] ${script.operations[opIndex]?.op} · ${preview?.target ?? ''} · ${found}`
  if (!result) return line
  const { status, affectedCount, detail } = result
  // A count of 0 and an empty detail drop out. With one invoice found and deleted the line reads
  // "[0] deleteInvoiceById · RE-042 · 1 gefunden → applied (1) [RE-042]".
  return [
    `${line} → ${status}`,
    affectedCount !== 0 && `(${affectedCount})`,
    detail && `[${detail}]`,
  ]
    .filter(Boolean)
    .join(' ')
}

/** What support gets to see of a script, before it ran or after. Fails when the database does. */
export async function buildSupportScriptReport(sources: Sources) {
  // An empty list of results counts as a run, and only undefined as a preview.
  const { script, results, appVersion } = sources
  const { scriptId, issuedAt, issuedBy, description } = script
  const collected = (results ?? []).flatMap(({ op, opIndex, reportText }) =>
    reportText ? ['', `Report — ${op} (#${opIndex}):`, reportText] : [],
  )
  return [
    'Zelvano — Support-Wartungsskript — Bericht',
    '='.repeat(40),
    `scriptId:    ${scriptId}`,
    `issuedAt:    ${orDash(issuedAt)}`,
    `issuedBy:    ${orDash(issuedBy)}`,
    `description: ${orDash(description)}`,
    `appVersion:  ${appVersion}`,
    `Status:      ${results ? 'AUSGEFÜHRT' : 'VORSCHAU (noch nicht ausgeführt)'}`,
    '',
    'Aktionen:',
    ...script.operations.map((_, opIndex) => describeOperation(sources, opIndex)),
    ...collected,
    '',
    'Diagnose — alle Subunternehmer-Rapporte im System:',
    ...(await listSubAssignmentDiagnosis()),
  ].join('\n')
}
