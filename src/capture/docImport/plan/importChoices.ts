/*
 * Lays the user's answers over an import plan. Each answer that is absent falls back to what the
 * plan proposes, so empty choices leave the decisions as they were. The given plan isn't changed:
 * its rows and options are copied, and the copy goes through withDisclosures last, because the
 * disclosures depend on which paint and part prices are chosen.
 */
import type { Decision, DocumentImportPlan, PlanContext, VehicleRow } from './importPlan'
import { withDisclosures } from './withDisclosures'

type Switches = {
  nebenkostenRabattApplies?: boolean
  lackierungImport?: boolean
  lackierungRabattApplies?: boolean
  importPrices?: boolean
  takePreparation?: boolean
  takeHourlyRate?: boolean
}

/** What the user has decided otherwise than proposed. It outlives the plan, which follows the job. */
export type ImportChoices = Switches & {
  panels?: { [panelId: string]: Decision }
  vehicle?: { [Field in VehicleRow['field']]?: Decision }
  /** Whether work units are written or taken out as the row offers it. */
  manualAw?: { [panelId: string]: boolean }
}

/** The work units of the boot lid's halves are others with each way to split it. */
export function forgetTrunkChoices({ manualAw, ...choices }: ImportChoices): ImportChoices {
  // Drops just the two halves; answers for other panels stay, as do panels, vehicle and the
  // switches. Without any answers manualAw becomes an empty object.
  const { trunkUpper: _upper, trunkLower: _lower, ...others } = manualAw ?? {}
  return { ...choices, manualAw: others }
}

/**
 * A panel's answer counts only while its row is in conflict. A 'keep' for a row without conflict
 * is passed over, and the proposed decision stands.
 */
export function withChoices(
  plan: DocumentImportPlan,
  choices: ImportChoices,
  context: PlanContext,
): DocumentImportPlan {
  const { panels, vehicle, manualAw, importPrices, takePreparation, takeHourlyRate } = choices
  const { teile, preparationOverride, hourlyRate } = plan
  return withDisclosures(
    {
      ...plan,
      rows: plan.rows.map((row) => {
        // One answer serves either offer, and it can't add an offer that the row lacks. It is read
        // with ??, so that false counts: { roof: false } turns a proposed clearManual off.
        const manual = manualAw?.[row.id]
        return {
          ...row,
          decision: (row.conflict && panels?.[row.id]) || row.decision,
          ...(row.takeManual !== undefined && { takeManual: manual ?? row.takeManual }),
          ...(row.clearManual !== undefined && { clearManual: manual ?? row.clearManual }),
        }
      }),
      vehicleRows: plan.vehicleRows.map((row) => ({
        ...row,
        decision: vehicle?.[row.field] ?? row.decision,
      })),
      nebenkostenRabattApplies: choices.nebenkostenRabattApplies ?? plan.nebenkostenRabattApplies,
      lackierungImport: choices.lackierungImport ?? plan.lackierungImport,
      lackierungRabattApplies: choices.lackierungRabattApplies ?? plan.lackierungRabattApplies,
      ...(teile && { teile: { ...teile, importPrices: importPrices ?? teile.importPrices } }),
      ...(preparationOverride && {
        preparationOverride: {
          ...preparationOverride,
          take: takePreparation ?? preparationOverride.take,
        },
      }),
      ...(hourlyRate && {
        hourlyRate: { ...hourlyRate, take: takeHourlyRate ?? hourlyRate.take },
      }),
    },
    context,
  )
}
