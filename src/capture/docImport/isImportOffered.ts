import type { OpenJob } from '../../app/state/openJob'
import { isDocImportAvailable } from '../../engine/hail/hailPricingModes'
import { isAndroid, isDesktopHost } from '../../host/detect'
import { getOwnSettings } from '../../jobs/jobSettings'
import { getSubFlags } from '../../jobs/subFlags'

/** Whether the job could take over the estimate of another program. */
export function isImportOffered(job: OpenJob): boolean {
  const { docImportEnabled, region } = getOwnSettings(job)
  return (
    (isDesktopHost() || isAndroid()) &&
    !job.openRecord?.invoiceId &&
    isDocImportAvailable({
      ...job.currentEstimate,
      ...getSubFlags(job),
      docImportEnabled,
      region: region || 'CH',
    })
  )
}
