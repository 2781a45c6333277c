import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { readJobs } from './billedJobs'
import { createInvoiceFromJobs } from './createInvoice'

/** The cancellation stands, whatever becomes of the new invoice: the jobs are then unbilled. */
export async function replaceInvoice(replacedId: string, jobIds: readonly string[]) {
  try {
    const ids = (await readJobs(jobIds)).map(({ id }) => id)
    if (ids.length > 0) await createInvoiceFromJobs(ids, replacedId)
  } catch (error) {
    showToast({ text: errorText(error), tone: 'error' })
  }
}
