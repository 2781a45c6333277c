/*
 * Runs an import from end to end: sets up settings and an open job, recognises the kind of
 * document, analyses it, builds a plan with the given choices and applies it to the job. priceOf
 * works out the total of a job through the same editor state, which both functions overwrite.
 */
import { computeJobTotals } from '../../../jobs/computeJobTotals'
import { newJob } from '../../../jobs/newJob'
import { getCurrentPricing } from '../../../jobs/pricing/currentPricing'
import type { JobPayload } from '../../../records/types/estimate'
import { putInEditor, useOpenJob } from '../../../state/openJob'
import { useSettings } from '../../../storage/stores/settings'
import { describeJob } from '../describeJob'
import { DOC_IMPORT_ACCEPT_SCORE, detectKinds } from '../documentKinds'
import type { PdfTextDocument, TailgateChoice } from '../documentTypes'
import { applyImportPlan } from '../plan/applyImportPlan'
import { buildImportPlan } from '../plan/buildImportPlan'
import { type ImportChoices, withChoices } from '../plan/importChoices'
import { SWISS_GARAGE } from './hailJob'

export function priceOf(job: JobPayload) {
  // The pricing is taken from the state of the open job, so the job has to be in the editor first.
  putInEditor({ currentEstimate: job })
  return computeJobTotals(job, getCurrentPricing(useOpenJob.getState())).total
}

type Options = { into?: JobPayload; choices?: ImportChoices; tailgate?: TailgateChoice }

/** A new job of the same tariff, into which the document is taken over. */
export function importDocument(
  doc: PdfTextDocument,
  { into = {}, choices = {}, tailgate }: Options = {},
) {
  // Settings and editor have to be filled before describeJob, which works on the open state.
  useSettings.setState(SWISS_GARAGE, true)
  putInEditor({ currentEstimate: { ...newJob('HAGEL', SWISS_GARAGE), ...into } })
  const open = useOpenJob.getState()
  const { kinds, analysis: context, plan: planContext } = describeJob(open)
  const [best] = detectKinds(doc, kinds)
  if (!best || best.score < DOC_IMPORT_ACCEPT_SCORE) throw new Error('kind-unknown')
  // Without a tailgate choice the key is left out, so it cannot overwrite one in the context with
  // undefined.
  const analysis = best.kind.analyze(doc, { ...context, ...(tailgate && { tailgate }) })
  const plan = withChoices(buildImportPlan(analysis, planContext), choices, planContext)
  // A fixed batch and time keep the result the same from run to run.
  const job = applyImportPlan(open.currentEstimate, plan, { batchId: 'imp-1', appliedAt: 1 })
  return { plan, job }
}
