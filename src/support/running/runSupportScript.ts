import { auditService } from '../../storage/audit/auditService'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { withKeyedLock } from '../../utils/keyedLock'
import { collectReportSections, type ReportPayload } from '../report/collectReportSections'
import {
  isReadOnlyScript,
  type SupportOperation,
  type SupportScript,
} from '../scripts/supportScript'
import { aimOf, type RecordOperation } from './aimOf'
import { isApplied, markApplied, noteSteps, readSteps, type Steps } from './appliedScripts'
import { CHANGES } from './changeRecord'
import { counterText } from './counterText'
import { setInvoiceNextNumber } from './setInvoiceNextNumber'

export type SupportOperationResult = {
  opIndex: number
  op: SupportOperation['op']
  status: 'applied' | 'noop' | 'error'
  affectedCount: number
  /** What it aimed at, or why it failed. */
  detail?: string
  reportPayload?: ReportPayload
  reportText?: string
}

export type SupportScriptRun = {
  scriptId: string
  /** An earlier run has done all of it, so this one changed nothing. */
  alreadyApplied: boolean
  results: SupportOperationResult[]
}

type Outcome = Omit<SupportOperationResult, 'opIndex' | 'op'>

const NOTHING_DONE = { status: 'noop', affectedCount: 0 } as const

type Run = { scriptId: string; steps: Steps }

/** Notes what it is about to change first: a run that breaks off goes on with just that. */
async function changeRecords(operation: RecordOperation, opIndex: number, run: Run) {
  const aim = run.steps[opIndex]?.aim ?? (await aimOf(operation))
  if (aim.ids.length > 0) await noteStep(run, opIndex, { aim })
  let affectedCount = 0
  for (const id of aim.ids) if (await CHANGES[operation.op](id)) affectedCount += 1
  const status = affectedCount > 0 ? ('applied' as const) : ('noop' as const)
  return { status, affectedCount, detail: aim.target }
}

async function noteStep({ scriptId, steps }: Run, opIndex: number, step: Steps[number]) {
  steps[opIndex] = { ...steps[opIndex], ...step }
  await noteSteps(scriptId, steps)
}

async function collect(sections: readonly string[]): Promise<Outcome> {
  const { payload, text, unknown } = await collectReportSections(sections)
  const known = sections.filter((name) => !unknown.includes(name))
  const detail = (known.length > 0 ? known : sections).join()
  return { ...NOTHING_DONE, detail, reportPayload: payload, reportText: text }
}

async function executeSupportOperation(
  operation: SupportOperation,
  opIndex: number,
  run: Run,
): Promise<Outcome> {
  if (operation.op === 'collectReport') return collect(operation.sections)
  // The same number may belong to another record by now, which is to stay.
  if (run.steps[opIndex]?.outcome) return NOTHING_DONE
  if (operation.op !== 'setInvoiceNextNumber') return changeRecords(operation, opIndex, run)
  const text = counterText(operation)
  await setInvoiceNextNumber(operation.value, text)
  return { status: 'applied', affectedCount: 1, detail: text }
}

const ENTITY_TYPES: { readonly [Name in SupportOperation['op']]: string } = {
  cancelSubAssignment: 'assignment',
  cancelSubAssignmentsForReportNumber: 'assignment',
  deleteSubAssignmentById: 'assignment',
  deleteSubAssignmentByReportNumber: 'assignment',
  deleteEstimateById: 'estimate',
  deleteEstimateByReportNumber: 'estimate',
  deleteInvoiceById: 'invoice',
  deleteInvoiceByNumber: 'invoice',
  clearJobInvoiceLink: 'estimate',
  collectReport: 'estimate',
  setInvoiceNextNumber: 'invoice',
}

async function log({ scriptId, issuedBy }: SupportScript, result: SupportOperationResult) {
  const { opIndex, op, status, affectedCount, detail } = result
  await auditService.logActivity(
    {
      entityType: ENTITY_TYPES[op],
      entityId: detail || scriptId,
      eventCategory: 'lifecycle',
      eventName: `support.${op}`,
      actorId: 'support-script',
      actorName: issuedBy || 'Zelvano Support',
      actorType: 'system',
      region: useSettings.getState().region || 'CH',
      severity: 'warning',
      ...writeForAll(() =>
        fillPlaceholders(currentTexts().auditSupportScript, { op, status, n: affectedCount }),
      ),
      metadata: { scriptId, opIndex, op, status, affectedCount, target: detail },
    },
    { skipPerEntityMirror: true },
  )
}

async function runOnce(script: SupportScript): Promise<SupportScriptRun> {
  const { scriptId, operations } = script
  const isReadOnly = isReadOnlyScript(script)
  if (!isReadOnly && (await isApplied(scriptId))) {
    const results = operations.map(({ op }, opIndex) => ({ opIndex, op, ...NOTHING_DONE }))
    return { scriptId, alreadyApplied: true, results }
  }
  const run = { scriptId, steps: isReadOnly ? {} : await readSteps(scriptId) }
  const results: SupportOperationResult[] = []
  for (const [opIndex, operation] of operations.entries()) {
    const { op } = operation
    let result: SupportOperationResult
    try {
      result = { opIndex, op, ...(await executeSupportOperation(operation, opIndex, run)) }
      const { status, affectedCount } = result
      const isNews = !run.steps[opIndex]?.outcome
      if (!isReadOnly && isNews)
        await noteStep(run, opIndex, { outcome: { status, affectedCount } })
    } catch (failure) {
      console.error(`[support] ${op} failed`, failure)
      result = { opIndex, op, status: 'error', affectedCount: 0, detail: errorText(failure) }
    }
    results.push(result)
    if (result.status !== 'noop') await log(script, result)
  }
  if (!isReadOnly && results.every(({ status }) => status !== 'error')) {
    // As they ended first, in whichever run.
    await markApplied(
      scriptId,
      results.map((result) => ({ ...result, ...run.steps[result.opIndex]?.outcome })),
    )
  }
  return { scriptId, alreadyApplied: false, results }
}

/**
 * Runs a verified script, one operation after the other. What fails is told among the results, and can
 * be run again: the operations that have ended are left out then.
 */
export const runSupportScript = (script: SupportScript) =>
  withKeyedLock('support scripts', () => runOnce(script))
