/*
 * Puts a single line and the given fields together into a statement whose period is one day.
 */
import { buildBillingVehicleLabel } from '../../records/subPayment/termsTexts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubBillingLine, SubBillingStatement } from '../../records/types/subBillingStatement'

/**
 * Left out because `settleJob` sets these three itself.
 */
type Fields = Omit<SubBillingStatement, 'lines' | 'periodFrom' | 'periodTo'>

/** A statement for one job, which it names as all papers do. */
export function settleJob(
  { id: estimateId, reportNumber = '', customerName = '', estimatePayload }: EstimateRecord,
  day: string,
  line: SubBillingLine,
  fields: Fields,
): SubBillingStatement {
  // Only defaults: `fields` is spread later, so a `createdAt` in it wins, as `line` wins over
  // `job`.
  const now = new Date().toISOString()
  const vehicle = buildBillingVehicleLabel(estimatePayload?.vehicle)
  const job = { assignmentId: '', estimateId, date: day, vehicle, reportNumber, customerName }
  return {
    periodFrom: day,
    periodTo: day,
    status: 'Erstellt',
    createdAt: now,
    updatedAt: now,
    ...fields,
    lines: [{ ...job, ...line }],
  }
}
