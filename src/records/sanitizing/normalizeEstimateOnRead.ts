import { round2 } from '../../engine/money'
import { positiveRate } from '../../engine/values'
import { applyLegacyDocTypeMigrationToRecord } from '../jobs/legacyDocumentTypes'
import { isPricedByHour, migrateJobPricingUnit } from '../pricingUnit'
import type { EstimateRecord, JobPanel, JobPayload } from '../types/estimate'
import { fitJobShape } from './jobShape'

/** Imported panels name the damage model that their dents were counted by. */
type ImportedPanel = JobPanel & { damage?: { model?: string } | null }

const lacksDamageModel = (panel: ImportedPanel) => Boolean(panel?.damage && !panel.damage.model)

function withDamageModels(payload: JobPayload): JobPayload {
  const panels: ImportedPanel[] | undefined = payload.panels
  if (!Array.isArray(panels) || !panels.some(lacksDamageModel)) return payload
  return {
    ...payload,
    panels: panels.map((panel) =>
      lacksDamageModel(panel) ? { ...panel, damage: { ...panel.damage, model: 'swiss' } } : panel,
    ),
  }
}

/** By how much the rates of a job grew or shrank, which was priced by the work unit. */
function rateFactor(old: JobPayload, migrated: JobPayload) {
  if (isPricedByHour(old)) return 1
  for (const field of ['hourlyRateUsed', 'parkAnsatz'] as const) {
    const before = positiveRate(old[field])
    const after = positiveRate(migrated[field])
    if (before && after && before !== after) return after / before
  }
  return 1
}

/** A stored job as the application of today expects it. The row itself stays as it is. */
export function normalizeEstimateOnRead(row: EstimateRecord): EstimateRecord {
  const stored = fitJobShape(row)
  const region = stored.region || 'CH'
  const { record } = applyLegacyDocTypeMigrationToRecord({ ...stored, region })
  const payload = record.estimatePayload
  if (!payload) return record

  const estimatePayload = migrateJobPricingUnit(withDamageModels(payload), region)
  const factor = rateFactor(payload, estimatePayload)
  const total = positiveRate(record.totalCHF)
  if (factor === 1 || !total) return { ...record, estimatePayload }
  return { ...record, estimatePayload, totalCHF: round2(total * factor) }
}
