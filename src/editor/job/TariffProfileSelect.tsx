import { canonicalProfileId, tariffProfileLabel } from '../../engine/profiles'
import { isPauschalRecord, PAUSCHAL_PROFILE_ID } from '../../engine/regions/regionDefaults'
import { listOfferedProfiles } from '../../jobs/offeredProfiles'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'
import { Select } from '../../ui/Select'
import { useIsPriceLocked } from '../shared/useLinkedInvoice'
import { changeTariff } from './changeTariff'

/** A job keeps showing a tariff that the business has switched off since. */
export function TariffProfileSelect({ className }: { className?: string }) {
  const { t } = useI18n()
  const settings = useSettings()
  const chosen = useOpenJob(({ currentEstimate }) =>
    isPauschalRecord(currentEstimate)
      ? PAUSCHAL_PROFILE_ID
      : canonicalProfileId(currentEstimate.profileId),
  )
  const offered = listOfferedProfiles(settings).map(({ id }) => id)
  const ids = new Set([...offered, ...(chosen ? [chosen] : []), PAUSCHAL_PROFILE_ID])
  return (
    <Select
      label={t.pricingTable}
      className={className}
      wraps
      disabled={useIsPriceLocked()}
      value={chosen}
      options={[...ids].map((id) => ({ value: id, label: tariffProfileLabel(id, t) }))}
      onChange={changeTariff}
    />
  )
}
