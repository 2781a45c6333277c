import type { AuftraggeberRecord } from '../records/types/auftraggeber'
import type { EstimateRecord } from '../records/types/estimate'
import type { SubJobOrigin } from '../records/types/partnerWork'
import type { AppSettings } from '../records/types/settings'
import { type OpenJob, useOpenJob } from '../state/openJob'
import { useMasterLists } from '../storage/stores/masterLists'
import { useSettings } from '../storage/stores/settings'
import { rememberLast } from '../utils/rememberLast'
import { type EffectiveSettings, getEffectiveSettings } from './effectiveSettings'

/**
 * A stored job stays in the region that it was made in, and one that was sent in its currency,
 * whatever the business has changed to since. A principal's job has his region by itself.
 */
export const keepTermsOfJob = rememberLast(
  (settings: AppSettings, stored: EstimateRecord | null): AppSettings => {
    if (!stored?.region || stored.subJobOrigin) return settings
    const { region, emailSentAt, currencyOverride } = stored
    const kept = { ...settings, region }
    return emailSentAt ? { ...kept, swissHailBillingCurrency: currencyOverride?.code ?? '' } : kept
  },
)

/** This business's own settings, as they count for the open job. */
export function useOwnSettings(): AppSettings {
  const settings = useSettings()
  const stored = useOpenJob((job) => job.openRecord)
  return keepTermsOfJob(settings, stored)
}

export const getOwnSettings = ({ openRecord }: OpenJob = useOpenJob.getState()): AppSettings =>
  keepTermsOfJob(useSettings.getState(), openRecord)

const effectiveSettings = rememberLast(
  (
    subJobOrigin: SubJobOrigin | null | undefined,
    settings: AppSettings,
    principals: readonly AuftraggeberRecord[],
  ): EffectiveSettings => getEffectiveSettings({ subJobOrigin }, settings, principals),
)

/**
 * The settings under which the open job is priced: the principal's, where it has one. Who needs but a
 * part of them selects it, and isn't drawn anew with every key that is typed in the settings.
 */
export function useJobSettings<Part = EffectiveSettings>(
  select: (settings: EffectiveSettings) => Part = (settings) => settings as Part,
): Part {
  const stored = useOpenJob((job) => job.openRecord)
  const origin = useOpenJob((job) => job.currentEstimate.subJobOrigin)
  const principals = useMasterLists((lists) => lists.auftraggeber)
  return useSettings((own) =>
    select(effectiveSettings(origin, keepTermsOfJob(own, stored), principals)),
  )
}

export function getJobSettings(job: OpenJob = useOpenJob.getState()): EffectiveSettings {
  const { auftraggeber } = useMasterLists.getState()
  return effectiveSettings(job.currentEstimate.subJobOrigin, getOwnSettings(job), auftraggeber)
}
