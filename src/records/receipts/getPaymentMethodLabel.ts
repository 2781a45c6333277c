import { ownEntry } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import type { ReceiptRecord } from '../types/receipt'

type Payment = Pick<ReceiptRecord, 'paymentMethod' | 'paymentMethodOther'>

/** How a receipt was paid; nothing for a method that this release doesn't know. */
export function getPaymentMethodLabel(
  { paymentMethod, paymentMethodOther }: Payment,
  t: TextTable,
): string {
  const labels = {
    cash: t.paymentMethodCash,
    card: t.paymentMethodCard,
    twint: t.paymentMethodTwint,
    transfer: t.paymentMethodTransfer,
    other: paymentMethodOther?.trim() || t.paymentMethodOther,
  } satisfies Record<NonNullable<Payment['paymentMethod']>, string>
  return ownEntry(labels, paymentMethod) ?? ''
}
