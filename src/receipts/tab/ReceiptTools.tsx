import { downloadReceipt, printReceipt } from '../../delivery/files/receiptFileActions'
import { revealReceiptFolder } from '../../delivery/files/revealFolder'
import { mailReceipt } from '../../delivery/mailActions'
import { DocumentTools } from '../../lists/RowTools'
import type { ReceiptRecord } from '../../records/types/receipt'
import { cancelReceiptStep, openReceiptHistory } from './receiptSteps'

const BUTTONS = [mailReceipt, printReceipt, revealReceiptFolder]

const MENU = [downloadReceipt, openReceiptHistory, 'separator', cancelReceiptStep] as const

/** The row itself opens the preview. */
export const ReceiptTools = ({ receipt }: { receipt: ReceiptRecord }) => (
  <span className="inline-flex gap-1">
    <DocumentTools shown={receipt} buttons={BUTTONS} menu={MENU} />
  </span>
)
