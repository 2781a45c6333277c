/*
 * Turns a job into the short texts of a list row. Dates, customer and vehicle fall through `||`,
 * so an empty text counts as absent, like undefined, and ends in the dash or, for a private
 * customer, in the translated default.
 */
import { formatDate } from '../../engine/format'
import type { TextTable } from '../../locales/types'
import { parseIsoDayLocal } from '../../utils/days'
import { joinNameParts } from '../../utils/joinTexts'
import { customerDisplayName } from '../contacts/customerNames'
import type { EstimateRecord } from '../types/estimate'
import { getListDisplayDate } from './jobDates'
import { isParkingJob } from './jobKind'

/** What the rows of a job list say; an absent value is a dash. */
export const NOTHING = '–'

/**
 * Without a readable day the date arrives invalid, not undefined; the dash depends on formatDate
 * giving an empty result for it.
 */
export const formatDashboardDate = (job: EstimateRecord) =>
  formatDate(getListDisplayDate(job)) || NOTHING

export const formatRepairDate = (job: EstimateRecord) =>
  formatDate(parseIsoDayLocal(job.estimatePayload?.repairDate)) || NOTHING

type WithCustomer = Pick<EstimateRecord, 'customerSnapshot' | 'customerName' | 'estimatePayload'>

/** Of a job, or of the invoice that somebody got for it. */
export function dashboardCustomerLabel(
  document: WithCustomer,
  t: Pick<TextTable, 'privateCustomer'>,
) {
  const { customerSnapshot: customer, customerName, estimatePayload: payload } = document
  // This branch always returns, so a nameless private customer never gets the older customerName.
  if (customer?.customerType === 'private') {
    return customerDisplayName(customer, true) || t.privateCustomer
  }
  // A customerId outranks the private customer in the payload, whose name may then be a leftover.
  if (payload?.privateCustomer && !payload.customerId) {
    return payload.privateCustomer.name || t.privateCustomer
  }
  return customer?.company || customerName || customerDisplayName(customer) || NOTHING
}

export function dashboardVehicleLabel({ estimatePayload }: EstimateRecord) {
  // A missing payload or vehicle leaves both parts undefined instead of throwing.
  const { make, model } = estimatePayload?.vehicle ?? {}
  return joinNameParts(make, model) || NOTHING
}

export const jobTypeBadge = (job: EstimateRecord, t: Pick<TextTable, 'hagelBadge'>) =>
  isParkingJob(job) ? 'PARK' : t.hagelBadge
