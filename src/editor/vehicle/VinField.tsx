import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { decodeVin } from '../../utils/decodeVin'
import { VehicleField } from './VehicleField'

/** Shows what the number says of itself, so that a misread one is noticed. */
export function VinField() {
  const { t } = useI18n()
  const { make, modelYear } = decodeVin(useOpenJob((job) => job.currentEstimate.vehicle?.chassisNr))
  const decoded = modelYear ? `${make} · ≈ ${modelYear}` : make
  return (
    <VehicleField
      name="chassisNr"
      label={t.chassisNr}
      placeholder={t.optional}
      hint={make && `${t.scanVinFormDecodeHint}: ${decoded}`}
      className="col-span-full"
    />
  )
}
