/*
 * Takes a file through reading, analysis and planning, and writes the outcome into the open job.
 * The state is the file, the step and the user's decisions; analysis and plan are derived from
 * these and the job, so they follow when one of them changes. `read` starts over with another
 * file, `review` hands out the plan with the ways to alter it, and `apply` writes it once it's
 * ready.
 */
import { useEffect, useMemo, useState } from 'react'
import { useOpenJob } from '../../../state/openJob'
import { applyToOpenJob } from '../appliedImports'
import { describeJob, type ImportJob } from '../describeJob'
import type { TailgateChoice } from '../documentTypes'
import { applyImportPlan } from '../plan/applyImportPlan'
import { buildImportPlan } from '../plan/buildImportPlan'
import { forgetTrunkChoices, type ImportChoices, withChoices } from '../plan/importChoices'
import { type DocumentImportPlan, isImportPlanBlocked, isImportPlanNoop } from '../plan/importPlan'
import { logDocImport } from '../plan/logDocImport'
import { summarizeImportPlan } from '../plan/summarizeImportPlan'
import { type ReadEstimate, readEstimate } from '../readEstimate'

type ImportStep = { name: 'idle' } | { name: 'reading' } | ReadEstimate

type Decisions = { choices: ImportChoices; tailgate: TailgateChoice }

export type Review = {
  job: ImportJob
  plan: DocumentImportPlan
  /** Changes one choice; the plan follows. */
  choose: (choice: (now: ImportChoices) => ImportChoices) => void
  splitTailgate: (tailgate: TailgateChoice) => void
}

/**
 * Until the user says otherwise, a boot lid counted as one part goes to the upper half.
 */
const FIRST_DECISIONS: Decisions = { choices: {}, tailgate: { choice: 'upper' } }

/**
 * The random part keeps apart two imports that fall into the same millisecond.
 */
const createStamp = () => ({
  batchId: `imp-${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 8)}`,
  appliedAt: Date.now(),
})

/** The road from a file to the plan that the user looks through. */
export function useDocumentImport(firstFile: File | undefined) {
  const [file, setFile] = useState(firstFile)
  const [step, setStep] = useState<ImportStep>(firstFile ? { name: 'reading' } : { name: 'idle' })
  const [{ choices, tailgate }, setDecisions] = useState(FIRST_DECISIONS)

  // The cleanup aborts a reading when another file takes its place or the dialog goes. One that
  // yields nothing leaves the step as it is.
  useEffect(() => {
    if (!file) return undefined
    const reading = new AbortController()
    void readEstimate(file, reading.signal).then((read) => read && setStep(read))
    return () => reading.abort()
  }, [file])

  // The job can change below the dialog, by photos from the phone or by another device.
  const openJob = useOpenJob()
  const job = useMemo(() => describeJob(openJob), [openJob])
  // The choices aren't among the dependencies, so ticking a box rebuilds the plan without
  // analysing the document again. A document of no known kind has no analysis and hence no plan.
  const analysis = useMemo(
    () =>
      step.name === 'read'
        ? step.kind?.analyze(step.doc, { ...job.analysis, tailgate })
        : undefined,
    [step, job, tailgate],
  )
  const plan = useMemo(
    () => analysis && withChoices(buildImportPlan(analysis, job.plan), choices, job.plan),
    [analysis, job, choices],
  )

  // Decisions made for the last document mean nothing for the next, so they go before its reading
  // starts.
  function read(next: File | undefined) {
    if (!next) return
    setDecisions(FIRST_DECISIONS)
    setStep({ name: 'reading' })
    setFile(next)
  }

  const isReady = plan !== undefined && !isImportPlanBlocked(plan) && !isImportPlanNoop(plan)

  function apply() {
    if (!isReady || step.name !== 'read') return false
    const summary = summarizeImportPlan(plan)
    applyToOpenJob(applyImportPlan(openJob.currentEstimate, plan, createStamp()), summary)
    logDocImport({
      success: true,
      kindId: plan.kindId,
      pages: step.doc.pageCount,
      checks: plan.checks,
      summary,
      region: job.kinds.region,
    })
    return true
  }

  const review: Review | undefined = plan && {
    job,
    plan,
    choose: (choice) => setDecisions((now) => ({ ...now, choices: choice(now.choices) })),
    // Another division of the boot lid makes choices about its halves obsolete; the rest of the
    // choices stay.
    splitTailgate: (next) =>
      setDecisions((now) => ({ choices: forgetTrunkChoices(now.choices), tailgate: next })),
  }
  return { step, read, review, isReady, apply }
}
