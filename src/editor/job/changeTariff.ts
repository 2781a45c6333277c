import { showAlert } from '../../app/dialogs/notice'
import { changeEstimate, useOpenJob } from '../../app/state/openJob'
import type { JobPayload } from '../../data/records/estimate'
import { currentTexts } from '../../data/state/currentTexts'
import { useMasterLists } from '../../data/state/masterLists'
import { useSettings } from '../../data/state/settings'
import { isChOrAtRegion, isPauschalProfile } from '../../engine/regions/regionDefaults'
import { getTaxRegion } from '../../engine/taxTreatment'
import { patchFields } from '../../utils/patchFields'
import { convertWork, unitsPerHour } from './demontageUnits'
import { resetPinnedRatesForCustomer } from './resetPinnedRates'

/** Gives the open job another tariff, or the flat rate without one. */
export function changeTariff(profileId: string) {
  if (isPauschalProfile(profileId)) warnOfImportedServices(useOpenJob.getState().currentEstimate)
  const { customers } = useMasterLists.getState()
  changeEstimate((job) =>
    patchFields(job, {
      profileId,
      ...pauschalPatch(job, profileId),
      ...resetPinnedRatesForCustomer(job, customers, profileId),
      ...workPatch(job, profileId),
    }),
  )
}

function pauschalPatch(job: JobPayload, profileId: string): JobPayload {
  if (!isPauschalProfile(profileId))
    return { pauschalMode: undefined, pauschalAW: undefined, pauschalCHF: undefined }
  const region = getTaxRegion(job, useSettings.getState().region)
  return { pauschalMode: job.pauschalMode || (isChOrAtRegion(region) ? 'AW' : 'CHF') }
}

/** Dents and removal work stay; entries that only the tariff before could read go. */
function workPatch(job: JobPayload, profileId: string): JobPayload {
  const { defaultDivider } = useSettings.getState()
  const factor =
    unitsPerHour({ ...job, profileId }, defaultDivider) / unitsPerHour(job, defaultDivider)
  return convertWork(job, factor, {
    manualAW: undefined,
    upexBands: undefined,
    upexTotalDents: undefined,
    upexLargeDents: undefined,
    upexPtp: undefined,
  })
}

/** They may already be part of the flat rate, and would then be billed twice. */
function warnOfImportedServices({ pauschalMode, docImportBatch }: JobPayload) {
  const count = docImportBatch?.fremdLabels.length ?? 0
  if (count > 0 && !pauschalMode)
    showAlert(currentTexts().docImportPauschalWarning.replaceAll('{n}', String(count)))
}
