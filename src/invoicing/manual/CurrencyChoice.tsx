/*
 * Shows the currencies that an invoice may have in the current region as a row of buttons.
 */
import { getDefaultCurrencyCode, getRegionCapabilities } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { RadioGroup } from '../../ui/RadioGroup'
import { useRegion } from '../../ui/region'

type Props = { currency: string; onChange: (currency: string) => void }

export function CurrencyChoice({ currency, onChange }: Props) {
  const { t } = useI18n()
  const region = useRegion()
  const isFree = getRegionCapabilities(region).allowForeignCurrency
  // Where foreign currency isn't allowed, the region's default is the one button, and a value in
  // another currency matches none.
  const codes = isFree ? ['CHF', 'EUR'] : [getDefaultCurrencyCode(region)]
  return (
    <RadioGroup
      look="buttons"
      label={t.manualInvoiceCurrency}
      value={currency}
      options={codes.map((code) => ({ value: code, label: code }))}
      onChange={onChange}
    />
  )
}
