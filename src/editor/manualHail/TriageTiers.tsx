/*
 * Offers the triage tiers as radio buttons and stores the chosen label together with its price on
 * the job. The tiers come from the job settings, or from the defaults if none are set there.
 */
import { formatMoney } from '../../engine/format'
import { DEFAULT_TRIAGE_TIERS, type TriageTier } from '../../engine/hail/hailPricingModes'
import { numberOrZero, sanitizeObjectArray } from '../../engine/values'
import { useJobSettings } from '../../jobs/jobSettings'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { RadioGroup } from '../../ui/RadioGroup'
import { patchEstimate } from '../shared/patchEstimate'
import { useJobMoney } from '../shared/useJobMoney'

/** A fixed price by the number of dents. The job keeps the price of the day when it was chosen. */
export function TriageTiers() {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const own = sanitizeObjectArray<TriageTier>(useJobSettings().auTriageTiers, [])
  // The two lists are never mixed: a single tier in the settings replaces all the defaults.
  const tiers = own.length > 0 ? own : DEFAULT_TRIAGE_TIERS
  const chosen = useOpenJob((job) => job.currentEstimate.triageTierLabel)
  return (
    <RadioGroup
      className="px-4 pb-4"
      label={t.hailTriagePickTier}
      value={chosen ?? undefined}
      options={tiers.map(({ label, price }) => ({
        value: label,
        label: `${label} — ${formatMoney(numberOrZero(price), currency)}`,
      }))}
      onChange={(triageTierLabel) => {
        // The label is the only key to a tier, so of two with the same label the first one's price
        // is stored.
        const triageTierPrice = tiers.find(({ label }) => label === triageTierLabel)?.price
        patchEstimate({ triageTierLabel, triageTierPrice })
      }}
    />
  )
}
