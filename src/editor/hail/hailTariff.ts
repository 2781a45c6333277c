import { calculateAustrianPanelAW } from '../../engine/hail/austrianEngine'
import { calculatePanelAw } from '../../engine/hail/panelAw'
import { HAIL_PROFILES, ZURICH_PROFILE_ID } from '../../engine/hail/swissTariffs'
import { getDispatchModel } from '../../engine/profiles'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import type { SettingsInput } from '../../engine/types'
import { ownEntry, readNumber } from '../../engine/values'
import { useJobSettings } from '../../jobs/jobSettings'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { rememberLast } from '../../utils/rememberLast'

/** By which the grid differs. The Austrian tariff counts in hours. */
export type HailTariff = 'austrian' | 'zurich' | 'vffs'

export function getHailTariff({ profileId }: JobPayload): HailTariff {
  if (getDispatchModel(profileId) === 'austrian') return 'austrian'
  return profileId === ZURICH_PROFILE_ID ? 'zurich' : 'vffs'
}

export const useHailTariff = () => useOpenJob((job) => getHailTariff(job.currentEstimate))

/** Panels of the user's own, such as a bumper, exist in the Swiss tariffs at home. */
export function allowsCustomPanels(job: JobPayload, settings: SettingsInput): boolean {
  return (
    getDispatchModel(job.profileId) === 'swiss' &&
    settings.region === 'CH' &&
    !isPauschalRecord(job)
  )
}

type TariffInput = Pick<JobPayload, 'profileId' | 'vdRateUsed' | 'calcRuleVersion'>

export function getPanelWork(panel: JobPanel, job: TariffInput, settings: SettingsInput) {
  if (getHailTariff(job) === 'austrian') {
    const { totalAW, outOfRange } = calculateAustrianPanelAW(panel)
    return { aw: totalAW, isOutOfTariff: outOfRange }
  }
  const tariff = ownEntry(HAIL_PROFILES, job.profileId)
  const manualAW = readNumber(panel.manualAW)
  if (!tariff) return { aw: manualAW ?? 0, isOutOfTariff: false }
  const { finalAW, outOfTariff } = calculatePanelAw(
    panel,
    tariff,
    HAIL_PROFILES,
    settings,
    undefined,
    job.vdRateUsed,
    job.calcRuleVersion,
  )
  return { aw: manualAW ?? finalAW, isOutOfTariff: outOfTariff?.isOutOfTariff === true }
}

/** The same object for all rows and at every key, so that none of them has to compare it. */
const describeTariff = rememberLast(
  (
    profileId: TariffInput['profileId'],
    vdRateUsed: TariffInput['vdRateUsed'],
    calcRuleVersion: TariffInput['calcRuleVersion'],
  ): TariffInput => ({ profileId, vdRateUsed, calcRuleVersion }),
)

export function usePanelWork(panel: JobPanel) {
  const settings = useJobSettings()
  const tariff = useOpenJob(({ currentEstimate: job }) =>
    describeTariff(job.profileId, job.vdRateUsed, job.calcRuleVersion),
  )
  return getPanelWork(panel, tariff, settings)
}
