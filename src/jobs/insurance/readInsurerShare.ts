/*
 * Tells what an insurer still owes for a job: it checks that his share is open, prices the job
 * without discount and splits that price.
 */
import { computeInsuranceSplit } from '../../engine/insuranceSplit'
import { readSplitChoices } from '../../records/insurance/splitChoices'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { getBillingContext } from '../pricing/billingContext'
import { priceForInsurer } from './priceForInsurer'
import { readCaseBilling } from './readCaseBilling'

export type InsurerShare = { name: string; amount: number; currency: string }

/**
 * What an insurer is still to be billed for; nothing for a job without an open case or an assigned claim.
 */
export async function readInsurerShare(job: EstimateRecord): Promise<InsurerShare | undefined> {
  const { insuranceCase, billing } = await readCaseBilling(job.id)
  // The assignment is looked up only when there is no case; either is enough to involve the
  // insurer.
  const isForInsurer = insuranceCase ?? (await estimateRepo.readAssignmentOfJob(job.id))
  if (!isForInsurer || billing.state !== 'open') return undefined
  const price = priceForInsurer(job, getBillingContext())
  const { insuranceRepairAmount: amount } = computeInsuranceSplit({
    ...price,
    ...readSplitChoices(job, insuranceCase),
  })
  const name = job.estimatePayload?.vehicle?.insurance?.trim()
  // A blank name or a share of zero gives undefined, so a returned share has a name and a positive
  // amount.
  return name && amount > 0 ? { name, amount, currency: price.currency } : undefined
}
