/*
 * Decides whether the job may take over an estimate: the host has to be a desktop or Android, the
 * job's record must carry no invoice id, and the pricing mode with its settings has to allow it.
 * The plain function answers once for a given state, while the hook applies the same rule inside a
 * component.
 */
import { isDocImportAvailable } from '../../engine/hail/hailPricingModes'
import { isAndroid, isDesktopHost } from '../../host/detect'
import { getOwnSettings, useOwnSettings } from '../../jobs/jobSettings'
import { getSubFlags } from '../../jobs/subFlags'
import type { AppSettings } from '../../records/types/settings'
import { type OpenJob, useOpenJob } from '../../state/openJob'

export const isImportHost = () => isDesktopHost() || isAndroid()

/** Whether the job could take over the estimate of another program. */
export const isImportOffered = (
  job: OpenJob,
  { docImportEnabled, region }: AppSettings = getOwnSettings(job),
) =>
  isImportHost() &&
  !job.openRecord?.invoiceId &&
  isDocImportAvailable({
    ...job.currentEstimate,
    ...getSubFlags(job),
    docImportEnabled,
    region: region || 'CH',
  })

export function useIsImportOffered() {
  const settings = useOwnSettings()
  return useOpenJob((job) => isImportOffered(job, settings))
}
