/*
 * Sets the buttons and the menu of a receipt row, mixing what can be done with its paper and the
 * steps of the receipt itself.
 */
import { offerPaper } from '../../delivery/counterPapers/offerPaper'
import { RECEIPT } from '../../delivery/counterPapers/receipt'
import { DocumentTools } from '../../lists/RowTools'
import type { ReceiptRecord } from '../../records/types/receipt'
import { cancelReceiptStep, openReceiptHistory } from './receiptSteps'

const { mail, print, reveal, download } = offerPaper(RECEIPT)

const BUTTONS = [mail, print, reveal]

/**
 * Cancelling stands last and apart, behind the separator.
 */
const MENU = [download, openReceiptHistory, 'separator', cancelReceiptStep] as const

/** The row itself opens the preview. */
export const ReceiptTools = ({ receipt }: { receipt: ReceiptRecord }) => (
  <span className="inline-flex gap-1">
    <DocumentTools shown={receipt} buttons={BUTTONS} menu={MENU} />
  </span>
)
