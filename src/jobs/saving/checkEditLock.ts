import { showAlert } from '../../dialogs/notice'
import { getPolicyOfJob } from '../changeStoredJob'
import { getLockText } from '../writeChange'
import type { SaveContext } from './saveContext'

/** A cancelled or handed-over job stays as it is. The user hears it before any other question. */
export async function checkEditLock({ stored }: SaveContext) {
  const policy = stored && getPolicyOfJob(stored)
  if (!policy || policy.canEdit) return
  showAlert(getLockText(policy))
  return 'stop'
}
