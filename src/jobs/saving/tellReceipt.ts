import { findReceipt } from '../../storage/receipts/findReceipt'
import { showToast } from '../../ui/toasts'
import { writeReceipted } from '../writeReceipted'
import type { SaveContext } from './saveContext'

/** Who has paid by receipt gets no bill that would ask for the rest. */
export async function tellReceipt({ stored, written, pricing }: SaveContext) {
  const total = written?.totalCHF ?? 0
  if (!written || !stored || total === stored.totalCHF) return
  const receipt = await findReceipt(written)
  const { grossTotal = 0, rental } = receipt ?? {}
  const isPaid = Math.abs(grossTotal - (rental?.grossTotal ?? 0) - total) < 0.01
  if (receipt && !isPaid) {
    showToast({ text: writeReceipted(receipt, pricing.texts), tone: 'warning' })
  }
}
