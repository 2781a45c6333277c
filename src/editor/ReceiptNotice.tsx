import { writeReceipted } from '../jobs/writeReceipted'
import { useReceiptList } from '../lists/receiptList'
import { useI18n } from '../locales/LocaleProvider'
import { isReceiptCancelled } from '../records/receipts/receiptFacts'
import type { EstimateRecord } from '../records/types/estimate'
import { Notice } from '../ui/Notice'

/** What the customer has paid at the counter doesn't follow the entries. */
export function ReceiptNotice({ job: { id, quittungId } }: { job: EstimateRecord }) {
  const { t } = useI18n()
  const receipt = useReceiptList(({ receipts = [] }) => {
    const standing = receipts.filter(
      (one) => (one.id === quittungId || one.rapportId === id) && !isReceiptCancelled(one),
    )
    return standing.find((one) => one.id === quittungId) ?? standing[0]
  })
  return receipt && <Notice>{writeReceipted(receipt, t)}</Notice>
}
