import { stripDemontageItemAmounts } from '../../engine/extras'
import { stripTechnicianFields } from '../../engine/technicians/technicianFields'
import type { JobPayload } from '../../records/types/estimate'

/** To whom a work order goes. */
export type SubRecipient = {
  companyName?: string
  contactPerson?: string
  street?: string
  postalCode?: string
  city?: string
  state?: string
  email?: string
  phone?: string
}

/** What a work order shows otherwise than the report of the job. */
export type JobReportOptions = {
  titleOverride?: string
  reportNumberOverride?: string
  /** Prices all labour at this rate. */
  hourlyRateOverride?: number
  technikerOverride?: string
  /** Doesn't tell which technician did what. */
  suppressPanelTech?: boolean
  /** Stands in the place of the customer. */
  subRecipient?: SubRecipient
  suppressTeilePreise?: boolean
  suppressFremdleistungen?: boolean
  suppressNebenkosten?: boolean
  suppressDemontagePauschal?: boolean
}

/** The job without what its reader has no part in: then all figures follow by themselves. */
export const leaveOut = (payload: JobPayload, options: JobReportOptions): JobPayload => ({
  ...(options.suppressPanelTech ? stripTechnicianFields(payload) : payload),
  ...(options.technikerOverride && { techniker: options.technikerOverride }),
  ...(options.suppressTeilePreise && { teilePreiseEnabled: false }),
  ...(options.suppressFremdleistungen && { fremdleistungen: [] }),
  ...(options.suppressNebenkosten && { nebenkosten: [] }),
  ...(options.suppressDemontagePauschal && {
    demontageItems: stripDemontageItemAmounts(payload.demontageItems),
  }),
})
