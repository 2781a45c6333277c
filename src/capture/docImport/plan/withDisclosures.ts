/*
 * Works out the sentences that tell the user what an import brings with it, and returns the plan
 * with them in place of the earlier ones. They follow from the new rows, the chosen paint and part
 * prices, and the parts already in the job, so they have to be worked out again after each choice.
 */
import { teileLines } from '../../../engine/extras'
import type { TextTable } from '../../../locales/types'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { type DocumentImportPlan, isNew, listNewPaint, type PlanContext } from './importPlan'

function joinSections(names: readonly string[], t: TextTable) {
  const quoted = names.map((name) => `«${name}»`)
  // Three names give «A», «B» und «C» in German, and a single one stands alone.
  const last = quoted.pop()
  return quoted.length > 0 ? `${quoted.join(', ')} ${t.docImportListAnd} ${last}` : last
}

function listDisclosures(plan: DocumentImportPlan, { t, job, documentLocale }: PlanContext) {
  const buckets = [
    { name: t.demontageSectionTitle, rows: plan.demontageRows.filter(isNew) },
    { name: t.nebenkosten, rows: plan.nebenkostenRows.filter(isNew) },
    { name: t.fremdleistungen, rows: listNewPaint(plan) },
  ].filter(({ rows }) => rows.length > 0)
  const sections = buckets.map(({ name }) => name)
  // Part prices also stand in the way of subcontracting, but they aren't named among the report's
  // sections.
  const priced = plan.teile?.importPrices ? [...sections, t.docImportTeilePricesLabel] : sections

  const disclosures: string[] = []
  if (priced.length > 0)
    disclosures.push(fillPlaceholders(t.docImportDiscloseSubBlocked, { items: priced.join(' · ') }))
  if (sections.length > 0) {
    const text =
      sections.length === 1 ? t.docImportDiscloseRenderingOne : t.docImportDiscloseRendering
    disclosures.push(fillPlaceholders(text, { sections: joinSections(sections, t) }))
    if (documentLocale && documentLocale !== 'de') {
      // Counts rows and not sections: two removal rows and one of paint make 3.
      const n = buckets.flatMap(({ rows }) => rows).length
      disclosures.push(fillPlaceholders(t.docImportDiscloseGermanNames, { n }))
    }
  }
  // Parts already in the job matter only if the document brings parts to put in their place.
  const replaced = plan.teile ? teileLines(job).length : 0
  if (replaced > 0)
    disclosures.push(fillPlaceholders(t.docImportDiscloseTeileReplace, { n: replaced }))
  return disclosures
}

/** Says what follows from the plan as it is chosen now. */
export const withDisclosures = (
  plan: DocumentImportPlan,
  context: PlanContext,
): DocumentImportPlan => ({ ...plan, disclosures: listDisclosures(plan, context) })
