/*
 * Offers two steps on a receipt: showing the history of its job and starting its cancellation.
 * `describe` judges the receipt it is given, while `run` gets just an id, so it reads the receipt
 * first and passes what it needs to a shared target.
 */
import { Ban, History } from 'lucide-react'
import { readPaper } from '../../delivery/counterPapers/counterPaper'
import { RECEIPT } from '../../delivery/counterPapers/receipt'
import type { ReceiptAction } from '../../jobs/jobActions'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import { historyTarget } from '../../state/historyTarget'
import { receiptCancellation } from './receiptCancellation'

/** Its job tells what happened to it. */
export const openReceiptHistory: ReceiptAction = {
  describe: ({ rapportId }, t) => (rapportId ? { icon: History, label: t.historie } : undefined),
  async run(receiptId) {
    const { rapportId: id = '', receiptNumber: label = '' } = await readPaper(RECEIPT, receiptId)
    historyTarget.open({ id, entityType: 'estimate', label })
  },
}

/**
 * Running it cancels nothing yet: it opens the target with the receipt.
 */
export const cancelReceiptStep: ReceiptAction = {
  describe: (receipt, t) =>
    isReceiptCancelled(receipt) ? undefined : { icon: Ban, label: t.stornieren, tone: 'danger' },
  run: async (id) => receiptCancellation.open(await readPaper(RECEIPT, id)),
}
