import type { ScannedFields } from '../../capture/scan/documentScanTarget'
import { formatMoney } from '../../engine/format'
import { HAIL_PROFILES, VFFS_PROFILE_ID, ZURICH_PROFILE_ID } from '../../engine/hail/swissTariffs'
import { canonicalProfileId } from '../../engine/profiles'
import { isSwissOrEmpty } from '../../engine/regions/countries'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import { ownEntry } from '../../engine/values'
import type { VehicleScanField } from '../../host/scan/vehicleScanResult'
import { computeJobTotals } from '../../jobs/computeJobTotals'
import { getEditorKind } from '../../jobs/editorKind'
import { getJobSettings, getOwnSettings } from '../../jobs/jobSettings'
import { listOfferedProfiles } from '../../jobs/offeredProfiles'
import { getCurrentPricing } from '../../jobs/pricing/currentPricing'
import { getOpenJobMoney } from '../../jobs/pricing/openJobMoney'
import { isZurichInsurer, matchInsurerName } from '../../records/contacts/insurerNames'
import type { JobPayload, Vehicle } from '../../records/types/estimate'
import { changeEstimate, isStillOpen, type OpenJob, useOpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { layChanges } from '../../utils/layChanges'
import { changeTariff } from '../job/changeTariff'
import { writeVehicleValue } from './changeVehicle'

const FIELDS: { [Field in VehicleScanField]: keyof Vehicle } = {
  make: 'make',
  model: 'model',
  licensePlate: 'licensePlate',
  chassisNr: 'chassisNr',
  color: 'color',
  erstzulassung: 'year',
  insurance: 'insurance',
}

const SCANNED = Object.keys(FIELDS) as VehicleScanField[]

/** What a job holds of that which a scan reads. */
export function readScannedFields({ currentEstimate: { vehicle } }: OpenJob): ScannedFields {
  const values = SCANNED.map((field) => [field, vehicle?.[FIELDS[field]]] as const)
  return Object.fromEntries(values.filter(([, value]) => value))
}

function vehiclePatch(fields: ScannedFields): Vehicle {
  const { insuranceCompanies } = useMasterLists.getState()
  const patch: Vehicle = {}
  for (const field of SCANNED) {
    const text = fields[field]?.trim()
    if (!text) continue
    const value = field === 'insurance' ? matchInsurerName(text, insuranceCompanies) : text
    patch[FIELDS[field]] = writeVehicleValue(FIELDS[field], value)
  }
  return patch
}

/**
 * One Swiss insurer pays by a table of its own. Only between the two tables: on any other one, work
 * that was entered by hand would be lost.
 */
function findTariffOfInsurer(job: JobPayload, insurance: string | undefined) {
  const settings = getOwnSettings()
  const isSwissHail =
    isSwissOrEmpty(settings.region) &&
    getEditorKind(job, settings.region) === 'hail' &&
    !isPauschalRecord(job) &&
    [VFFS_PROFILE_ID, ZURICH_PROFILE_ID].includes(canonicalProfileId(job.profileId) ?? '')
  if (!insurance || !isSwissHail) return undefined
  const wanted = isZurichInsurer(insurance) ? ZURICH_PROFILE_ID : VFFS_PROFILE_ID
  const isOffered = listOfferedProfiles(settings).some(({ id }) => id === wanted)
  return isOffered && wanted !== canonicalProfileId(job.profileId) ? wanted : undefined
}

function priceOpenJob() {
  const open = useOpenJob.getState()
  const { total } = computeJobTotals(open.currentEstimate, getCurrentPricing(open))
  return total && formatMoney(total, getOpenJobMoney(open, getJobSettings()).currency)
}

/** Work that was entered before costs something else under the table of the insurer. */
function changeTariffOfInsurer(tariff: string) {
  const vorher = priceOpenJob()
  changeTariff(tariff)
  const nachher = priceOpenJob()
  if (!vorher || !nachher || vorher === nachher) return undefined
  const tarif = ownEntry(HAIL_PROFILES, tariff)?.name ?? tariff
  return fillPlaceholders(currentTexts().scanChangedTariff, { tarif, vorher, nachher })
}

/** Takes over what was read and checked, and back out again with one click. */
export function applyScan(fields: ScannedFields, isPriceLocked = false) {
  const { session, currentEstimate: before } = useOpenJob.getState()
  const patch = vehiclePatch(fields)
  changeEstimate((job) => ({ ...job, vehicle: { ...job.vehicle, ...patch } }))
  const tariff = isPriceLocked ? undefined : findTariffOfInsurer(before, patch.insurance)
  const newPrice = tariff && changeTariffOfInsurer(tariff)
  const { currentEstimate: after } = useOpenJob.getState()
  const t = currentTexts()
  const undo = () => {
    if (isStillOpen(session)) changeEstimate((now) => layChanges(now, after, before))
  }
  showToast({
    text: newPrice ? `${t.scanApplied}. ${newPrice}` : t.scanApplied,
    tone: newPrice ? 'warning' : 'success',
    action: { label: t.vaultScanUndo, onClick: undo },
  })
}
