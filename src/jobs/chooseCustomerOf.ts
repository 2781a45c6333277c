import { customerWanted } from '../state/customerWanted'
import { editStoredJob } from './editJob'

/** Opens a job where its customer is chosen, because something lacks him. */
export function chooseCustomerOf(jobId: string) {
  customerWanted.open(jobId)
  void editStoredJob(jobId)
}
