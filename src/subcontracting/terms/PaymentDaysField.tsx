/*
 * Asks for a payment term in whole days from zero; the 30 is only a placeholder, not a value.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { NumberField } from '../../ui/NumberField'

type Props = {
  className?: string
  value: number | undefined
  onChange: (days: number | undefined) => void
}

export function PaymentDaysField(props: Props) {
  const { t } = useI18n()
  return <NumberField {...props} min={0} decimals={0} label={t.subPaymentTerms} placeholder="30" />
}
