import { hasDiscount } from '../data/jobs/jobDiscount'
import { hasInsurer } from '../data/jobs/jobKind'
import type { EstimateRecord } from '../data/records/estimate'

/** With the customer's discount, or without it as the insurer sees the job. */
export type JobVariant = 'mit' | 'ohne'

/** The report that stands for the job: where no insurer pays, the price agreed with the customer. */
export const getMainVariant = (job: EstimateRecord): JobVariant =>
  hasDiscount(job) && !hasInsurer(job) ? 'mit' : 'ohne'
