import { estimateRepo } from '../../storage/repository/estimateRepo'
import { chooseVatStatus, readInvoicePrice } from '../fromJobs/chooseVatStatus'
import { manualInvoiceTarget } from './manualTarget'

/** An invoice by hand in place of a cancelled one: the user looks through it before it is issued. */
export async function openReplacement(id: string) {
  const replaced = await estimateRepo.getInvoice(id)
  if (!replaced) return
  const status = await chooseVatStatus(readInvoicePrice(replaced))
  manualInvoiceTarget.open({ replaced, status })
}
