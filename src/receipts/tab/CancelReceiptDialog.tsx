/*
 * Asks why a receipt is cancelled, then passes the reason to cancelReceipt; it renders nothing
 * until receiptCancellation holds a receipt.
 */
import { ReasonDialog } from '../../jobs/lifecycle/ReasonDialog'
import { useI18n } from '../../locales/LocaleProvider'
import { cancelReceipt } from '../cancelReceipt'
import { receiptCancellation } from './receiptCancellation'

export function CancelReceiptDialog() {
  const { t } = useI18n()
  const receipt = receiptCancellation.use()
  if (!receipt) return null
  const { id, receiptNumber = '' } = receipt
  // The key gives another receipt a fresh dialog, so no reason typed for the last one stays.
  return (
    <ReasonDialog
      key={id}
      title={t.quittungStornieren}
      message={t.stornoBestaetigungQuittung.replace('{nummer}', () => receiptNumber)}
      onClose={receiptCancellation.close}
      onCancelDocument={(reason) => cancelReceipt(id, reason)}
    />
  )
}
