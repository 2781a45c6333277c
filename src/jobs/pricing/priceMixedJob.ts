import { computeTechnicianSplit } from '../../engine/technicians/technicianSplit'
import { listJobFields } from '../../records/jobs/jobFields'
import { sameContent } from '../../records/merging/fieldRules'
import type { EstimateRecord } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'
import { classifyChange } from '../classifyChange'
import { markChange } from '../saving/markChange'
import { type BillingContext, priceStoredJob } from './priceStoredJob'

const PRICED_FIELDS = listJobFields(({ price, part }) => price || !part || part === 'customer')

const hasSameEntries = (a: EstimateRecord, b: EstimateRecord) =>
  a.region === b.region &&
  sameContent(a.currencyOverride, b.currencyOverride) &&
  sameContent(a.customerSnapshot, b.customerSnapshot) &&
  PRICED_FIELDS.every((name) => sameContent(a.estimatePayload?.[name], b.estimatePayload?.[name]))

function withTotal(
  mixed: EstimateRecord,
  copies: readonly EstimateRecord[],
  prices: BillingContext,
) {
  const fitting = copies.filter((copy) => hasSameEntries(copy, mixed))
  if (fitting.length === copies.length) return mixed
  const [{ totalCHF, technicianShareDerived } = {}] = fitting
  if (fitting.length > 0) return patchFields(mixed, { totalCHF, technicianShareDerived })
  const payload = mixed.estimatePayload ?? {}
  const { total = mixed.totalCHF, calc, austrian } = priceStoredJob(mixed, payload, prices)
  const isHail = payload.jobType !== 'PARKSCHADEN'
  return patchFields(mixed, {
    totalCHF: total,
    technicianShareDerived: isHail ? computeTechnicianSplit(payload, calc, austrian) : undefined,
  })
}

/**
 * A job that was mixed of two copies, with the total of all its entries; to be stored as a change that
 * nobody made. Where they are those of one copy its total stands: devices with different settings would
 * correct each other for ever.
 */
export function priceMixedJob(
  mixed: EstimateRecord,
  copies: readonly EstimateRecord[],
  prices: BillingContext,
): EstimateRecord {
  const priced = withTotal(mixed, copies, prices)
  const payload = priced.estimatePayload ?? {}
  return copies.reduce((job, copy) => {
    const change = classifyChange(copy, priced, payload, { isRepairAction: false }, prices.t)
    return change.category === 'compliance' ? markChange(job, copy, change) : job
  }, priced)
}
