import { DEFAULT_PAYMENT_METHODS, PAYMENT_METHODS_BY_REGION } from '../engine/regions/regions'
import { ownEntry } from '../engine/values'
import { useI18n } from '../locales/LocaleProvider'
import { getPaymentMethodLabel } from '../records/receipts/getPaymentMethodLabel'
import { DateField } from '../ui/DateField'
import { RadioGroup } from '../ui/RadioGroup'
import { useRegion } from '../ui/region'
import { TextField } from '../ui/TextField'
import type { Payment } from './ReceiptModal'

type Props = { value: Payment; onChange: (payment: Payment) => void }

/** How and when the customer has paid. */
export function PaymentFields({ value, onChange }: Props) {
  const { t } = useI18n()
  const methods = ownEntry(PAYMENT_METHODS_BY_REGION, useRegion()) ?? DEFAULT_PAYMENT_METHODS
  const { paymentMethod, paymentMethodOther = '', paymentDate } = value
  return (
    <div className="flex flex-wrap gap-x-6 gap-y-3">
      <RadioGroup
        look="buttons"
        label={t.receiptModalMethodLabel}
        value={paymentMethod}
        onChange={(chosen) => onChange({ ...value, paymentMethod: chosen })}
        options={methods.map((method) => ({
          value: method,
          label: getPaymentMethodLabel({ paymentMethod: method }, t),
        }))}
      />
      <DateField
        className="w-36"
        label={t.receiptModalPaymentDateLabel}
        value={paymentDate}
        onChange={(day) => onChange({ ...value, paymentDate: day })}
      />
      {paymentMethod === 'other' && (
        <TextField
          autoFocus
          required
          className="w-full"
          label={t.receiptModalMethodOtherLabel}
          placeholder={t.receiptModalMethodOtherPlaceholder}
          value={paymentMethodOther}
          onChange={(text) => onChange({ ...value, paymentMethodOther: text })}
        />
      )}
    </div>
  )
}
