/*
 * Turns a plan into the job as it stands after the import. Each writer returns just the fields it
 * changes, or an empty object, and `applyImportPlan` lays them over the job as one patch. The
 * writers all read the job from before the import and set different fields, so none depends on
 * another having run. With a stamp, a record of what was imported is written too, which keeps the
 * labels and panels that belong to an import.
 */
import { normalizeVordrucken } from '../../../records/jobs/panelRules'
import type { DocImportBatch, JobPanel, JobPayload } from '../../../records/types/estimate'
import { patchFields } from '../../../utils/patchFields'
import {
  type DocumentImportPlan,
  isImportPlanNoop,
  isNew,
  isPanelWritten,
  isVehicleRowTaken,
  listNewPaint,
  type MoneyRow,
  type PanelRow,
} from './importPlan'

type Stamp = Pick<DocImportBatch, 'batchId' | 'appliedAt'>

type Labelled = { label?: string }

const labelsOf = (rows: readonly MoneyRow[]) => rows.map(({ label }) => label)

/** The job's own records stay as they are; only what the last import wrote goes. */
function withoutReplaced<Item extends Labelled>(
  items: readonly Item[] | undefined,
  rows: readonly MoneyRow[],
): Item[] {
  // Matching goes by label alone, so two items with the same label go together. An item without a
  // label is compared as an empty text.
  const replaced = new Set(labelsOf(rows.filter(({ state }) => state === 'replaced')))
  return (items ?? []).filter(({ label }) => !replaced.has(label ?? ''))
}

/**
 * Replaced rows go only when new ones come; without a new row the list stays untouched.
 */
function writeDemontage({ demontageRows }: DocumentImportPlan, job: JobPayload): JobPayload {
  const added = demontageRows.filter(isNew)
  if (added.length === 0) return {}
  return {
    demontageItems: [
      ...withoutReplaced(job.demontageItems, demontageRows),
      ...added.map(({ label, price }) => ({ label, amount: price })),
    ],
  }
}

const toCost = ({ label, price }: MoneyRow) => ({ label, price })

/**
 * The discount flag is stored as true or undefined, not as false.
 */
function writeNebenkosten(plan: DocumentImportPlan, job: JobPayload): JobPayload {
  const added = plan.nebenkostenRows.filter(isNew)
  if (added.length === 0) return {}
  return {
    nebenkosten: [...withoutReplaced(job.nebenkosten, plan.nebenkostenRows), ...added.map(toCost)],
    nebenkostenRabattApplies: plan.nebenkostenRabattApplies || undefined,
  }
}

/**
 * Paint is stored among the `fremdleistungen`. Legacy rows marked as replaced go even when no new
 * paint comes, whereas replaced paint rows go only if there is new paint to stand in for them.
 */
function writePaint(plan: DocumentImportPlan, job: JobPayload): JobPayload {
  const added = listNewPaint(plan)
  if (added.length === 0 && plan.legacyFremdRows.length === 0) return {}
  const outdated = [...plan.legacyFremdRows, ...(added.length > 0 ? plan.lackierungRows : [])]
  const rows = [...withoutReplaced(job.fremdleistungen, outdated), ...added.map(toCost)]
  // New paint brings the plan's discount choice; a mere removal keeps the job's own. If no row is
  // left, both the list and the flag become undefined.
  const isDiscounted =
    added.length > 0 ? plan.lackierungRabattApplies : job.fremdleistungenRabattApplies === true
  return {
    fremdleistungen: rows.length > 0 ? rows : undefined,
    fremdleistungenRabattApplies: (rows.length > 0 && isDiscounted) || undefined,
  }
}

/**
 * The document's parts take the place of the whole text in the job, one per line. Parts A at 120
 * and B at 0 give the lines A and B, but a price for A alone.
 */
function writeParts({ teile }: DocumentImportPlan): JobPayload {
  if (!teile || teile.incoming.length === 0) return {}
  const beschaedigteTeile = teile.incoming.map(({ line }) => line).join('\n')
  // Returning the text alone leaves the job's price fields out of the patch.
  if (!teile.importPrices) return { beschaedigteTeile }
  const priced = teile.incoming.flatMap(({ line, price }) =>
    price && price > 0 ? [[line, price] as const] : [],
  )
  return {
    beschaedigteTeile,
    teilePreiseEnabled: true,
    beschaedigteTeilePreise: Object.fromEntries(priced),
  }
}

function writeTerms({ preparationOverride, hourlyRate }: DocumentImportPlan): JobPayload {
  return {
    ...(preparationOverride?.take && {
      preparationAWOverride: preparationOverride.documentAW,
      preparationManual: true,
    }),
    ...(hourlyRate?.take && { hourlyRateUsed: hourlyRate.document }),
  }
}

/**
 * The order number lies on the job itself, the other fields inside `vehicle`, so the two are
 * written apart. Spreading the old vehicle first keeps the fields that weren't taken.
 */
function writeVehicle({ vehicleRows }: DocumentImportPlan, job: JobPayload): JobPayload {
  const taken = vehicleRows.filter(isVehicleRowTaken)
  const isOrder = ({ field }: { field: string }) => field === 'auftragsNr'
  const fields = taken.filter((row) => !isOrder(row)).map((row) => [row.field, row.document])
  const order = taken.find(isOrder)
  return {
    ...(fields.length > 0 && { vehicle: { ...job.vehicle, ...Object.fromEntries(fields) } }),
    ...(order && { auftragsNr: order.document }),
  }
}

const writesManual = (row: PanelRow) => row.takeManual === true && row.manualAW !== undefined

/**
 * The order matters, as later entries win: a flag that is both dropped and new ends up as new, and
 * `clearManual` beats a manual time. The dents replace those of the panel and aren't added to
 * them.
 */
function writePanel(panel: JobPanel, row: PanelRow): JobPanel {
  const patch: Partial<JobPanel> = {
    dentSizes: row.document,
    ...Object.fromEntries(row.droppedFlags.map((marker) => [marker, false])),
    ...row.newFlags,
    ...(writesManual(row) && { manualAW: row.manualAW }),
    ...(row.clearManual && { manualAW: undefined }),
    // Whoever takes the dents of a new part has it repaired.
    ...(row.isNewPart && { neuTeil: false }),
  }
  return normalizeVordrucken(patchFields(panel, patch))
}

const TRUNK = ['trunkUpper', 'trunkLower']

function writePanels({ rows }: DocumentImportPlan, { panels }: JobPayload): JobPayload {
  const written = new Map(rows.filter(isPanelWritten).map((row) => [row.id, row]))
  // If `trunkUpper` is a new part whose dents are taken, `trunkLower` loses its `neuTeil` as well,
  // even without a row of its own. A row whose id isn't among the job's panels writes nothing.
  if (written.size === 0 || !panels) return {}
  // Both halves of a boot lid are one part.
  const keepsTrunk = TRUNK.some((id) => written.get(id)?.isNewPart)
  return {
    panels: panels.map((panel) => {
      const row = written.get(panel.id ?? '')
      const changed = row ? writePanel(panel, row) : panel
      const isRepaired = keepsTrunk && TRUNK.includes(panel.id ?? '') && changed.neuTeil
      return isRepaired ? { ...changed, neuTeil: false } : changed
    }),
  }
}

function writeBatch(
  plan: DocumentImportPlan,
  { docImportBatch: last }: JobPayload,
  stamp: Stamp,
): JobPayload {
  const rows = plan.rows.filter(isPanelWritten)
  const cleared = rows.filter(({ clearManual }) => clearManual).map(({ id }) => id)
  const manual = rows.filter(writesManual).map(({ id }) => id)
  const demontage = labelsOf(plan.demontageRows.filter(isNew))
  const nebenkosten = labelsOf(plan.nebenkostenRows.filter(isNew))
  const paint = labelsOf(listNewPaint(plan))
  const parts = plan.teile?.incoming.map(({ line }) => line) ?? []
  // An import of dents without manual times, or of vehicle fields alone, fills none of these
  // lists, so the last batch stays in place.
  const writes = [cleared, manual, demontage, nebenkosten, paint, parts, plan.legacyFremdRows]
  if (writes.every((list) => list.length === 0)) return {}
  // Where this import brings nothing of a sort, the last import's rows stay in the job, and so
  // must their labels.
  const orLast = (labels: string[], before: string[] | undefined) =>
    labels.length > 0 ? labels : (before ?? [])
  // With a and b from the last import, a cleared and b and c written now, the result is b and c;
  // the set drops the second b.
  const kept = (last?.manualAwPanels ?? []).filter((id) => !cleared.includes(id))
  return {
    docImportBatch: {
      kindId: plan.kindId,
      ...stamp,
      fremdLabels: [],
      demontageLabels: orLast(demontage, last?.demontageLabels),
      nebenkostenLabels: orLast(nebenkosten, last?.nebenkostenLabels),
      lackierungLabels: orLast(paint, last?.lackierungLabels),
      teileLines: orLast(parts, last?.teileLines),
      manualAwPanels: [...new Set([...kept, ...manual])],
    },
  }
}

/** The job with all that was chosen. What the import doesn't touch is the very same. */
export function applyImportPlan(
  job: JobPayload,
  plan: DocumentImportPlan,
  stamp?: Stamp,
): JobPayload {
  if (isImportPlanNoop(plan)) return job
  return patchFields(job, {
    ...writeDemontage(plan, job),
    ...writeNebenkosten(plan, job),
    ...writePaint(plan, job),
    ...writeParts(plan),
    ...writeTerms(plan),
    ...writeVehicle(plan, job),
    ...writePanels(plan, job),
    ...(stamp && writeBatch(plan, job, stamp)),
  })
}
