import { hasDiscount } from '../records/jobs/jobDiscount'
import { hasInsurer } from '../records/jobs/jobKind'
import type { EstimateRecord } from '../records/types/estimate'

/** With the customer's discount, or without it as the insurer sees the job. */
export type JobVariant = 'mit' | 'ohne'

/** The report that stands for the job: where no insurer pays, the price agreed with the customer. */
export const getMainVariant = (job: EstimateRecord): JobVariant =>
  hasDiscount(job) && !hasInsurer(job) ? 'mit' : 'ohne'
