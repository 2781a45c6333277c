/*
 * Renders a delegated job as the HTML page of a work order and returns with it the job, its
 * assignment and the facts needed to note the order. Job and assignment are read anew on each
 * call, so the amount follows their present state. Keeping the number on the assignment is left to
 * the caller.
 */
import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { renderWorkOrderHtml } from '../../documents/workOrder/renderWorkOrder'
import { computeOwedWork } from '../../jobs/pricing/owedSubWork'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import type { PhotoRecord } from '../../records/types/photo'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { nextSubPaperNumber } from '../../storage/numbering/subPaperNumbers'
import { useSettings } from '../../storage/stores/settings'
import { readDelegation } from '../papers/readDelegation'

/** As the job stands by now, under the number of its delegation or the next one. */
export async function drawWorkOrder(
  jobId: string,
  photos: readonly PhotoRecord[],
  findNumber = nextSubPaperNumber,
) {
  const { assignment, job } = await readDelegation(jobId)
  const settings = useSettings.getState()
  const texts = await loadDocumentTexts(resolveDocumentLanguage(settings))
  const owed = computeOwedWork(job, assignment, getSubPricing())
  const { input: calcInput, amount, currency } = owed
  // Only null or undefined falls back to the stored amount; a computed 0 stays 0.
  const agreedAmount = amount ?? assignment.agreedAmount
  // An empty number counts as none too, so findNumber runs only for a delegation that has no
  // number yet.
  const number = assignment.workOrderNumber || (await findNumber('workOrder'))
  const name = `${number} ${assignment.subcontractorSnapshot?.companyName ?? ''}`.trim()
  const html = renderWorkOrderHtml({
    ...{ job, number, photos, calcInput, settings, texts },
    assignment: { ...assignment, agreedAmount, currency },
  })
  return {
    ...{ job, assignment },
    page: { html, filename: `${name}.pdf` },
    workOrder: { assignmentId: assignment.id, number, agreedAmount, currency },
  }
}
