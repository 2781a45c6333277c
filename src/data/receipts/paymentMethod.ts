import { ownEntry } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import type { ReceiptRecord } from '../records/receipt'

/** How a receipt was paid. What was entered for another way names itself. */
export function getPaymentMethodLabel(
  {
    paymentMethod,
    paymentMethodOther,
  }: Pick<ReceiptRecord, 'paymentMethod' | 'paymentMethodOther'>,
  t: TextTable,
) {
  const labels = {
    cash: t.paymentMethodCash,
    card: t.paymentMethodCard,
    twint: t.paymentMethodTwint,
    transfer: t.paymentMethodTransfer,
    other: paymentMethodOther || t.paymentMethodOther,
  }
  return ownEntry(labels, paymentMethod)
}
