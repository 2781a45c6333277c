/*
 * Switches the open job to another tariff and offers to put back the panel entries that the switch
 * dropped. The estimate is read before the change, because both the warning and the later
 * comparison need the old one. All parts of the switch are merged into a single patch, in which a
 * field set to undefined is removed from the job. Undoing runs the same switch in reverse and then
 * lays the dropped fields over the result.
 */
import { showAlert } from '../../dialogs/notice'
import { isChOrAtRegion, isPauschalProfile } from '../../engine/regions/regionDefaults'
import { getTaxRegion } from '../../engine/taxTreatment'
import { getOwnSettings } from '../../jobs/jobSettings'
import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate, isStillOpen, useOpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { showToast } from '../../ui/toasts'
import { patchFields } from '../../utils/patchFields'
import { convertWork, unitsPerHour } from './demontageUnits'
import { resetPinnedRatesForCustomer } from './resetPinnedRates'

/** Gives the open job another tariff, or the flat rate without one. */
export function changeTariff(profileId: string) {
  const { currentEstimate: before } = useOpenJob.getState()
  if (isPauschalProfile(profileId)) warnOfImportedServices(before)
  switchTariff(profileId)
  offerWhatWasRemoved(before)
}

function switchTariff(profileId: string) {
  const { customers } = useMasterLists.getState()
  // Each part is worked out from the same unchanged job, so workPatch can still read the old
  // tariff's units from it.
  changeEstimate((job) =>
    patchFields(job, {
      profileId,
      ...pauschalPatch(job, profileId),
      ...resetPinnedRatesForCustomer(job, customers, profileId),
      ...workPatch(job, profileId),
    }),
  )
}

/** A slip in the list of tariffs costs nothing, and what was typed since stays. */
function offerWhatWasRemoved(before: JobPayload) {
  const { session, currentEstimate: after } = useOpenJob.getState()
  const panels = new Map(after.panels?.map((panel) => [panel.id, panel]))
  // A panel that is gone after the switch is compared with itself and so yields nothing.
  const removed = new Map(
    before.panels?.map((panel) => [panel.id, pickRemoved(panel, panels.get(panel.id) ?? panel)]),
  )
  // Only fields lost from panels bring up the offer; fields dropped from the job itself do not,
  // though putting back restores them too.
  if (![...removed.values()].some((fields) => Object.keys(fields).length > 0)) return
  const t = currentTexts()
  const putBack = () => {
    // The toast can outlast the job, and the old entries must not land in another one.
    if (!isStillOpen(session)) return
    // Switching back first converts work entered in the meantime to the old units; the dropped
    // entries are still in those units and go on top unconverted.
    switchTariff(before.profileId ?? '')
    changeEstimate((job) => ({
      ...job,
      ...pickRemoved(before, after),
      ...(job.panels && {
        panels: job.panels.map((panel) => ({ ...panel, ...removed.get(panel.id) })),
      }),
    }))
  }
  const action = { label: t.vaultScanUndo, onClick: putBack }
  showToast({ text: t.tariffEntriesRemoved, action })
}

/**
 * A field counts as removed only if its key is gone, so one that merely changed its value is left
 * out.
 */
const pickRemoved = <Fields extends object>(before: Fields, after: Fields) =>
  Object.fromEntries(
    Object.entries(before).filter(([name, value]) => value !== undefined && !(name in after)),
  ) as Partial<Fields>

function pauschalPatch(job: JobPayload, profileId: string): JobPayload {
  if (!isPauschalProfile(profileId))
    return { pauschalMode: undefined, pauschalAW: undefined, pauschalCHF: undefined }
  const region = getTaxRegion(job, getOwnSettings().region)
  // A mode already chosen is kept; the region decides only where there is none.
  return { pauschalMode: job.pauschalMode || (isChOrAtRegion(region) ? 'AW' : 'CHF') }
}

/** Dents and removal work stay; entries that only the tariff before could read go. */
function workPatch(job: JobPayload, profileId: string): JobPayload {
  const { defaultDivider } = getOwnSettings()
  // From 10 units an hour to the Austrian 1 the factor is 0.1, so 25 units become 2.5 hours.
  const factor =
    unitsPerHour({ ...job, profileId }, defaultDivider) / unitsPerHour(job, defaultDivider)
  // This patch is applied after the conversion, so manualAW is removed although convertWork has
  // just converted it.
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
  const { fremdLabels = [], lackierungLabels = [] } = docImportBatch ?? {}
  const count = fremdLabels.length + lackierungLabels.length
  // A job that already has a flat-rate mode gets no second warning. Two fremdLabels and one entry
  // in lackierungLabels put 3 into the text.
  if (count > 0 && !pauschalMode)
    showAlert(currentTexts().docImportPauschalWarning.replaceAll('{n}', String(count)))
}
