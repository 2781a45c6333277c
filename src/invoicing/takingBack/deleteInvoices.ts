/*
 * Deletes the chosen bills that may go and explains or redirects the rest. Each bill is planned,
 * the user is asked once, and each removal is then planned again inside the creation queue before
 * it is carried out. planRemovals gathers split halves into one bill and works from the highest
 * counter down, an order that both the plans and the deletions depend on. Freed numbers are
 * reclaimed at the end, after all removals.
 */
import { showAlert } from '../../dialogs/notice'
import { tellFreedJobs } from '../../jobs/lifecycle/tellFreedJobs'
import {
  numberStem,
  parseInvoiceNumber,
  seriesPrefixOf,
} from '../../storage/numbering/invoiceNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { enqueueCreation } from '../billingQueue'
import { type Halves, joinNumbers, readHalves } from '../invoiceHalves'
import { askToDelete, leadToCancellation, writeRefused } from './askToDelete'
import { isShownOutside } from './isShownOutside'
import { isRefused, planRemoval, type Removal } from './planRemoval'
import { reclaimInvoiceTailNumber } from './reclaimInvoiceTailNumber'
import { removeInvoice } from './removeInvoice'

/**
 * Deletes what nobody outside has seen; the rest leads to its cancellation. Gives the ids of those that
 * are gone. One that fails stays, and the others go.
 */
export async function deleteInvoices(
  ids: readonly string[],
  ask: typeof askToDelete = askToDelete,
): Promise<string[]> {
  const plans = await planRemovals(ids)
  const removals = plans.filter((plan): plan is Removal => !isRefused(plan))
  const refused = plans.filter(isRefused)
  const [onlyRefused] = refused
  // With nothing to delete, a single refusal leads on to cancelling, several are only explained,
  // and an empty choice ends silently.
  if (removals.length === 0) {
    if (refused.length === 1 && onlyRefused) await leadToCancellation(onlyRefused)
    else if (refused.length > 0) showAlert(writeRefused(refused))
    return []
  }
  if (!(await ask(removals, refused))) return []

  const gone: string[] = []
  const freed = new Set<number>()
  const failures: string[] = []
  await enqueueCreation(async () => {
    // Keeps the order of the plans, newest first. If 7 were still stored when 6 is planned again,
    // 6 would count as leaving a gap.
    for (const { halves } of removals) {
      const numbers = joinNumbers(halves)
      try {
        // It may have been sent while the user was asked.
        const [plan] = await planRemovals(halves.map(({ id }) => id))
        // The catch below turns this into one line of the failures, and the loop goes on.
        if (!plan || isRefused(plan)) throw new Error(currentTexts().invoiceChangedSince)
        await removeInvoice(plan)
        gone.push(...halves.map(({ id }) => id))
        if (plan.isReusable) freed.add(counterOf(halves))
      } catch (error) {
        failures.push(`${numbers}: ${errorText(error)}`)
      }
    }
    // Waits for the whole loop so that all freed counters are handed over together.
    if (freed.size > 0) await reclaimInvoiceTailNumber(freed)
  })
  // Thrown only after the loop and the reclaiming, so the bills that could be deleted are already
  // gone by then.
  if (failures.length > 0) throw new Error(failures.join('\n'))
  const t = currentTexts()
  const [only, ...others] = removals
  const one = only?.staysBilled ? t.invoiceDeletedDraft : t.invoiceDeleted
  const text = others.length > 0 ? `${removals.length} ${t.auditDeleted}` : one
  showToast({ text, tone: 'success' })
  await tellFreedJobs(removals.flatMap(({ halves: [main] }) => main.jobIds ?? []))
  return gone
}

/**
 * A draft, or a number that doesn't fit its series, counts as 0 and so sorts last.
 */
const counterOf = ([main]: Halves) =>
  parseInvoiceNumber(main.invoiceNumber, seriesPrefixOf(main, useSettings.getState()))?.numeric ?? 0

/** The newest first: once they are gone, those before them leave no gap. */
async function planRemovals(ids: readonly string[]) {
  const settings = useSettings.getState()
  const invoices = await estimateRepo.listInvoices()
  // Keyed by the first half, so choosing both halves of a split gives one bill.
  const chosen = new Map<string, Halves>()
  for (const invoice of invoices.filter(({ id }) => ids.includes(id))) {
    const halves = await readHalves(invoice)
    chosen.set(halves[0].id, halves)
  }
  // One set of counters per series, shared by its bills so that each plan sees what earlier ones
  // would free.
  const usedBySeries = new Map<string, Set<number>>()
  const plans = []
  for (const halves of [...chosen.values()].toSorted((a, b) => counterOf(b) - counterOf(a))) {
    const stem = numberStem(seriesPrefixOf(halves[0], settings))
    const used = usedBySeries.get(stem) ?? (await estimateRepo.getAllReportNumberNumerics(stem))
    usedBySeries.set(stem, used)
    // A draft has no number that anyone could know, so the lookup is skipped.
    const isOut = Boolean(halves[0].invoiceNumber) && (await isShownOutside(halves))
    const plan = isOut
      ? { halves, refusal: 'sent' as const }
      : planRemoval(halves, invoices, used, settings)
    // With 5, 6 and 7 in use and the last two chosen, 7 is planned first and leaves the set; 6
    // then finds nothing higher and leaves no gap. A copy's counter stays, because another bill
    // still holds that number.
    if (!isRefused(plan) && !plan.isCopy) used.delete(counterOf(halves))
    plans.push(plan)
  }
  return plans
}
