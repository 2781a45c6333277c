import { showConfirm } from '../../app/dialogs/confirm'
import { showAlert } from '../../app/dialogs/notice'
import { beginAnew } from '../../data/runningWindows'
import { currentTexts } from '../../data/state/currentTexts'
import { markFolderSettled } from '../../host/workFolder/unsettledFolder'
import { moveVaultContents } from '../../host/workFolder/vaultMoving'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { runLaunchVaultScan } from '../running/runLaunchVaultScan'
import { fillWorkFolder } from '../seeding/fillWorkFolder'
import { startWorkFolder } from '../startWorkFolder'
import type { FolderChoice, FolderPlan } from './decideOnFolder'
import { requestDiscard } from './discardRequest'

/** A folder that is gone for good must not hold up the new one. */
async function fillsInstead(reason: string) {
  const texts = currentTexts()
  return showConfirm({
    title: texts.vaultRelocateFailed,
    message: fillPlaceholders(texts.folderFillInstead, { reason }),
    variant: 'warning',
    confirmLabel: texts.folderFillInsteadConfirm,
    cancelLabel: texts.vaultRelocateCancel,
  })
}

async function move({ path, before }: FolderChoice): Promise<FolderPlan | undefined> {
  const texts = currentTexts()
  showToast({ text: texts.vaultRelocating })
  const { success, moved, failed, code, error, errors } = await moveVaultContents(
    before ?? '',
    path,
  )
  if (code === 'TARGET_NOT_EMPTY') {
    showAlert(texts.vaultRelocateTargetNotEmpty)
    return undefined
  }
  if (!success && moved === 0) {
    return (await fillsInstead(error ?? errors?.[0] ?? '')) ? 'fill' : undefined
  }
  if (failed > 0) console.warn('[vaultRelocate] partial failure:', errors)
  const text = failed > 0 ? texts.vaultRelocateSuccessPartial : texts.vaultRelocateSuccess
  showToast({
    text: fillPlaceholders(text, { moved, failed }),
    tone: failed > 0 ? 'error' : 'success',
  })
  return 'fill'
}

/** From now on the folder is read and written. Nothing when it isn't used after all. */
export async function takeUpFolder(choice: FolderChoice, plan: FolderPlan) {
  if (plan === 'discard') {
    requestDiscard()
    return beginAnew()
  }
  const next = plan === 'move' ? await move(choice) : plan
  if (next) markFolderSettled()
  return next
}

/** What other devices wrote comes in first; only then is written what they lack. */
export async function beginUsing(plan: FolderPlan) {
  await startWorkFolder()
  await runLaunchVaultScan()
  if (plan === 'fill') await fillWorkFolder()
}
