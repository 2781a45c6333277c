/*
 * Edits payment terms for a single report and shows what they come to while they are typed. The
 * draft lives in `model` and `note`; every render builds a payment model from it and reckons the
 * amount with the inputs and currency of the report's current `due`. Submitting stores that same
 * built model and then closes, so the previewed terms are the stored ones.
 */
import { useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { numberOrZero } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { buildAssignmentPaymentModel, isParkJob } from '../../records/subPayment/paymentModel'
import { calculateSubAmount } from '../../records/subPayment/subAmount'
import type { PaymentModel } from '../../records/types/paymentModel'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Figure } from '../../ui/Figure'
import { Notice } from '../../ui/Notice'
import { TextField } from '../../ui/TextField'
import { HailPayment } from '../terms/HailPayment'
import { setVonSubTermsOverride } from './settleReport'
import type { SubReport } from './useSubReport'

/**
 * Spread before `due.model`, so it fills in just what the terms in force leave out. It has no
 * percentage: without one from `due.model`, saving stays disabled until it is typed.
 */
const START: PaymentModel = {
  type: 'percentage',
  percentageBase: 'net_after_discount',
  subGetsConsumables: true,
  subGetsVorbereitung: true,
}

/**
 * Only the value belonging to the chosen type counts, so a leftover `fixedAmount` does not
 * complete an empty `awRate`. For percentages 100 passes, while 0 and 101 are refused.
 */
function isComplete({ type, percentage, awRate, fixedAmount }: PaymentModel) {
  if (type === 'percentage') return numberOrZero(percentage) > 0 && numberOrZero(percentage) <= 100
  return numberOrZero(type === 'aw_rate' ? awRate : fixedAmount) > 0
}

/** Other terms for this one report, with what they come to while they are typed. */
export function TermsForReport({ report, onClose }: { report: SubReport; onClose: () => void }) {
  const { t } = useI18n()
  const { job, origin, due } = report
  const { calcInput: input = {}, currencyCode: currency } = due
  const [model, setModel] = useState<PaymentModel>({ ...START, ...due.model })
  const [note, setNote] = useState(origin.assignmentTermsOverride?.note ?? '')
  const built = buildAssignmentPaymentModel({ ...model, paymentType: model.type }, currency)
  const isByHour = model.type === 'aw_rate'
  // Terms by `aw_rate` look at other fields of the input than the remaining types do. Both values
  // serve just to tell the user that the job has no consumables or no preparation.
  const consumables = isByHour ? input.consumables : input.consumablesNet
  const preparation = isByHour ? input.preparationAW : input.preparationCost
  async function store() {
    // Repeats the check behind the disabled button, so incomplete terms are not stored however
    // `store` gets called.
    if (!isComplete(model)) return
    // The model goes under the key that fits the kind of job, parking damage or other work. A note
    // of blanks alone is left out instead of being stored as an empty string.
    await setVonSubTermsOverride(job.id, {
      ...(isParkJob(job) ? { parkPaymentModel: built } : { paymentModel: built }),
      ...(note.trim() && { note: note.trim() }),
    })
    // A rejected write skips this line, so `store` does not close the dialog over terms that were
    // not saved.
    onClose()
  }
  return (
    <Dialog
      title={t.vonSubOverrideEdit}
      onClose={onClose}
      onSubmit={store}
      footer={
        <>
          <Button onClick={onClose}>{t.abbrechen}</Button>
          <Button type="submit" variant="primary" disabled={!isComplete(model)}>
            {t.speichern}
          </Button>
        </>
      }
    >
      <div className="grid gap-4">
        <Figure large label={t.vonSubOverrideYouPay}>
          {formatMoney(
            calculateSubAmount(built, input, currency).amount,
            getCurrencyFormat(currency),
          )}
        </Figure>
        <HailPayment
          label={t.vonSubVergutungLabel}
          hint={t.vonSubOverrideHint}
          discountPercent={numberOrZero(input.customerDiscountPercent)}
          missing={{
            consumables: !numberOrZero(consumables) && t.subConsumablesNoneOnJob,
            preparation: !numberOrZero(preparation) && t.subVorbereitungNoneOnJob,
          }}
          model={model}
          onChange={setModel}
        />
        <TextField label={t.vonSubOverrideNotePlaceholder} value={note} onChange={setNote} />
        {job.invoiceId && <Notice tone="warning">{t.vonSubOverrideInvoicedWarn}</Notice>}
      </div>
    </Dialog>
  )
}
