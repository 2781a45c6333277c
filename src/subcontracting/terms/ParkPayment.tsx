import { useI18n } from '../../locales/LocaleProvider'
import type { PaymentModel } from '../../records/types/paymentModel'
import { PaymentModelFields } from './PaymentModelFields'

type Props = { hint: string; model: PaymentModel; onChange: (model: PaymentModel) => void }

/** What a subcontractor gets for parking damage beside his pay for hail. */
export function ParkPayment(props: Props) {
  const { t } = useI18n()
  return (
    <PaymentModelFields
      {...props}
      label={t.subParkPaymentModel}
      types={['percentage', 'fixed']}
      percentage={{ placeholder: '90', hint: t.subParkProvisionHint }}
    />
  )
}
