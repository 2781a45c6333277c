import { useOpenJob } from '../app/state/openJob'
import type { AuftraggeberRecord } from '../data/records/auftraggeber'
import type { SubJobOrigin } from '../data/records/partnerWork'
import type { AppSettings } from '../data/records/settings'
import { useMasterLists } from '../data/state/masterLists'
import { useSettings } from '../data/state/settings'
import { rememberLast } from '../utils/rememberLast'
import { type EffectiveSettings, getEffectiveSettings } from './effectiveSettings'

const effectiveSettings = rememberLast(
  (
    subJobOrigin: SubJobOrigin | null | undefined,
    settings: AppSettings,
    principals: readonly AuftraggeberRecord[],
  ): EffectiveSettings => getEffectiveSettings({ subJobOrigin }, settings, principals),
)

/** The settings under which the open job is priced: the principal's, where it has one. */
export function useJobSettings(): EffectiveSettings {
  const settings = useSettings()
  const origin = useOpenJob((job) => job.currentEstimate.subJobOrigin)
  const principals = useMasterLists((lists) => lists.auftraggeber)
  return effectiveSettings(origin, settings, principals)
}

export function getJobSettings(): EffectiveSettings {
  const { subJobOrigin } = useOpenJob.getState().currentEstimate
  const { auftraggeber } = useMasterLists.getState()
  return effectiveSettings(subJobOrigin, useSettings.getState(), auftraggeber)
}
