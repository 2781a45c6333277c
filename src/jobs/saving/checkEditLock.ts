import { showAlert } from '../../dialogs/notice'
import { getPolicyOfJob } from '../changeStoredJob'
import { findTypeBlocker } from '../lifecycle/findBlockerText'
import { getLockText } from '../writeChange'
import type { SaveContext } from './saveContext'

/** A cancelled or handed-over job stays as it is. The user hears it before any other question. */
export async function checkEditLock({ stored, payload }: SaveContext) {
  const policy = stored && getPolicyOfJob(stored)
  const locked = policy && !policy.canEdit ? getLockText(policy) : undefined
  // Another window may have billed it since the type was chosen.
  const reason = locked ?? (await findTypeBlocker(stored, payload.documentType))
  if (!reason) return
  showAlert(reason)
  return 'stop'
}
