import type { ParkDamageItem } from '../../engine/parking/parkItems'
import { type ParkMode, readParkMode } from '../../engine/parking/parkModes'
import { getJobSettings } from '../../jobs/jobSettings'
import { getParkTables } from '../../jobs/pricing/parkingJobs'
import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate, changeOpenJob, recallJob, useOpenJob } from '../../state/openJob'
import { patchFields } from '../../utils/patchFields'
import { listItems, patchItems, putItemsBack } from './parkItemChanges'
import { followWork } from './parkSurcharges'

type Items = ParkDamageItem[]

/** Every change of work, rate or mode goes this way, so that the surcharges follow it. */
export function changeParkJob(change: (job: JobPayload) => JobPayload) {
  const before = useOpenJob.getState()
  changeEstimate((job) => followWork(before, change(job)))
}

export const patchParkJob = (patch: JobPayload) => changeParkJob((job) => patchFields(job, patch))

export const changeItems = (change: (items: Items) => Items) =>
  changeParkJob((job) => ({ ...job, parkDamageItems: change(listItems(job)) }))

export const patchItem = (item: ParkDamageItem, patch: Partial<ParkDamageItem>) =>
  changeItems((items) => patchItems(items, (one) => one === item, patch))

/** The answer puts back what was removed, and only that. */
export function removeItems(isRemoved: (item: ParkDamageItem) => boolean) {
  const { session, currentEstimate } = useOpenJob.getState()
  const before = listItems(currentEstimate)
  changeItems((items) => items.filter((item) => !isRemoved(item)))
  return () => {
    const job = recallJob(session)
    if (!job) return
    const parkDamageItems = putItemsBack(listItems(job.currentEstimate), before, isRemoved)
    const restored = followWork(job, { ...job.currentEstimate, parkDamageItems })
    changeOpenJob(job.session, { currentEstimate: restored })
  }
}

/**
 * All entries stay, whatever mode prices them. A stored job without tables would be priced by those
 * of the factory; one that changes its mode takes the business's own.
 */
export function changeParkMode(parkPricingMode: ParkMode) {
  const { currentEstimateId, openRecord } = useOpenJob.getState()
  const storedMode = readParkMode(openRecord?.estimatePayload?.parkPricingMode)
  const takesTables = currentEstimateId !== null && storedMode !== parkPricingMode
  changeParkJob((job) => {
    const changed = { ...job, parkPricingMode }
    if (!takesTables) return changed
    return {
      ...changed,
      ...getParkTables(changed, { settings: getJobSettings(), isStored: false }),
    }
  })
}
