import { isEuCountry } from '../../engine/regions/countries'
import type { VatExemptionReason } from '../../engine/taxTreatment'
import { useI18n } from '../../locales/LocaleProvider'
import { Notice } from '../../ui/Notice'
import { useRegion } from '../../ui/region'
import type { ManualCustomer } from './manualInvoice'

type Props = {
  customer: ManualCustomer
  exemption: VatExemptionReason | null
  /** The VAT of a lent car was agreed with it. */
  isForRental: boolean
}

/** Why a sale abroad has no VAT, or what is missing for that. */
export function TaxNotice({ customer, exemption, isForRental }: Props) {
  const { t } = useI18n()
  const region = useRegion()
  if (exemption === 'reverse_charge') return <Notice>{t.manualInvoiceReverseChargeHint}</Notice>
  if (exemption) {
    const hint =
      region === 'DE' ? t.manualInvoiceOutOfScopeHint : t.manualInvoiceOutOfScopeHintGeneric
    return <Notice>{hint}</Notice>
  }
  const isAbroad = isEuCountry(customer.country) && customer.country !== region
  return isAbroad && !isForRental && !customer.vatId.trim() ? (
    <p className="text-ink-soft text-xs">{t.manualInvoiceReverseChargeTip}</p>
  ) : null
}
