/*
 * Lists in detail what the totals of a job name in one line: damaged parts, removal work, outside
 * services and side costs. listExtraSections collects the sections and hands one rounding function
 * from the money rules to the code that prices them. withTotal closes a section with a sum where
 * there is something to sum. A parking job gives no sections, and one without rows is dropped at
 * the end.
 */
import { isParkingPayload } from '../../engine/documentTypes'
import {
  billsDemontageInPauschalMode,
  computeFremdleistungenRows,
  computeNebenkostenRows,
  computeTeileRows,
  demontageItemAmount,
  demontageItemAw,
  demontageItemsList,
  isLegacyExtrasRecord,
  teileLines,
} from '../../engine/extras'
import { getMoneyRules } from '../../engine/moneyRules'
import { getDispatchModel } from '../../engine/profiles'
import { isEurEngineProfile } from '../../engine/regions/regionDefaults'
import { sum } from '../../engine/sum'
import type { RoundFn } from '../../engine/types'
import {
  translateDemontagePart,
  translateFremdleistungLabel,
  translateTeileLabel,
} from '../../records/jobs/partLabels'
import type { JobPayload } from '../../records/types/estimate'
import type { JobReportContext } from './jobReportModel'
import { writeUnits } from './writeUnits'

type ExtraRow = { label: string; amount?: number; units?: string }

export type ExtraSection = {
  title: string
  rows: readonly ExtraRow[]
  /** Stands where something has a price. */
  total?: { label: string; amount: number }
}

function withTotal(title: string, rows: readonly ExtraRow[], label = title): ExtraSection {
  // A row without an amount counts as 0. One part at 80 beside an unpriced one gives a total of
  // 80; with no price at all the sum is 0 and the total line is left out.
  const amount = sum(rows.map((row) => row.amount ?? 0))
  return { title, rows, total: amount > 0 ? { label, amount } : undefined }
}

function listParts({ payload, texts: { t } }: JobReportContext, round: RoundFn): ExtraSection {
  // Prices are matched to the lines by index, so both lists have to be in the same order. A legacy
  // record gets an empty list, which leaves its rows with a label alone.
  const priced = isLegacyExtrasRecord(payload) ? [] : computeTeileRows(payload, round)
  const rows = teileLines(payload).map((line, index) => ({
    label: translateTeileLabel(line, t),
    amount: priced[index]?.price,
  }))
  return withTotal(t.beschaedigteTeile, rows, t.teileTotalRowLabel)
}

/** By its work units, or with its flat amount where the job bills that. */
function listDemontage(context: JobReportContext, round: RoundFn): ExtraSection {
  const { payload, texts } = context
  const { t } = texts
  const { profileId, pauschalMode } = payload
  const model = getDispatchModel(profileId)
  // A model that is neither of the two finds no entry and falls back to t.aw.
  const unit = { austrian: t.stdUnit, upex: t.upexUnitLabel }[model as string] ?? t.aw
  // In flat mode an amount needs a EUR profile or a job that bills its removal all the same.
  // Otherwise the rows keep their units, and the section has no total.
  const isBilled =
    !pauschalMode || isEurEngineProfile(profileId) || billsDemontageInPauschalMode(payload)
  const rows = demontageItemsList(payload).map((item) => {
    const aw = demontageItemAw(item)
    return {
      label: translateDemontagePart(item.label ?? '', t),
      units: aw > 0 ? `${writeUnits(aw, context)} ${unit}` : undefined,
      amount: isBilled ? round(demontageItemAmount(item)) : undefined,
    }
  })
  return withTotal(t.demontageSectionTitle, rows, t.demontagePauschalTotalRowLabel)
}

/** The flat figure of the Belgian list covers the removal: nothing is billed for it. */
const coversDemontage = ({ profileId, pauschalMode }: JobPayload) =>
  getDispatchModel(profileId) === 'upex' && Boolean(pauschalMode)

/** What the totals name in one line each, in detail. */
export function listExtraSections(context: JobReportContext): ExtraSection[] {
  const { job, payload, texts } = context
  if (isParkingPayload(payload)) return []
  const { t } = texts
  const { round } = getMoneyRules({ ...job, estimatePayload: payload }, 'job')
  const services = computeFremdleistungenRows(payload, round).map(({ label, price }) => ({
    label: translateFremdleistungLabel(label, t),
    amount: price,
  }))
  const costs = computeNebenkostenRows(payload, round).map(({ label, price }) => ({
    label,
    amount: price,
  }))
  // Unlike parts and removal, these two need a positive total to be shown, so rows priced at 0 do
  // not open a section.
  const billed = [
    withTotal(t.fremdleistungenTotalRowLabel, services),
    withTotal(t.nebenkostenTotalRowLabel, costs),
  ].filter(({ total }) => total && !isLegacyExtrasRecord(payload))
  const removal = coversDemontage(payload) ? [] : [listDemontage(context, round)]
  return [listParts(context, round), ...removal, ...billed].filter(({ rows }) => rows.length > 0)
}
