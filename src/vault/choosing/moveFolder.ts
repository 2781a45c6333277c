import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { isChoiceKept, markFolderMoving } from '../../host/workFolder/unsettledFolder'
import { moveVaultContents } from '../../host/workFolder/vaultMoving'
import { getDeviceName } from '../../storage/deviceIdentity'
import { currentTexts } from '../../storage/stores/currentTexts'
import { storeSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { fillingTarget } from '../seeding/fillingTarget'
import type { MovedNote } from './recognizeFolder'

const LONGEST_REASON = 200

/** A folder that is gone for good must not hold up the new one. */
async function fillsInstead(errors: string) {
  const texts = currentTexts()
  // Each file of a year can have one.
  const reason = errors.length > LONGEST_REASON ? `${errors.slice(0, LONGEST_REASON)} …` : errors
  return showConfirm({
    title: texts.vaultRelocateFailed,
    message: fillPlaceholders(texts.folderFillInstead, { reason }),
    variant: 'warning',
    confirmLabel: texts.folderFillInsteadConfirm,
    cancelLabel: texts.vaultRelocateCancel,
  })
}

/** For the other devices, which still look for it in the old place. */
const noteOf = (to: string): MovedNote => ({
  to,
  by: getDeviceName(),
  at: new Date().toISOString(),
})

/** What is done in a moment needs no dialog. */
const SHOWN_AFTER_MS = 1000

async function whileShown<Result>(title: string, moving: Promise<Result>) {
  const show = () => fillingTarget.open({ title, done: 0, total: 0, beganAt: Date.now() })
  const timer = setTimeout(show, SHOWN_AFTER_MS)
  try {
    return await moving
  } finally {
    clearTimeout(timer)
    fillingTarget.close()
  }
}

/**
 * Brings the contents of one work folder into another, across drives file by file. A move that was cut
 * off is noted until it was resumed. False when the new folder isn't to be used.
 */
export async function moveFolder(before: string, path: string, { isResumed = false } = {}) {
  const texts = currentTexts()
  if (!markFolderMoving(true) || !(await isChoiceKept())) throw new Error(texts.errorSaving)
  const { success, moved, failed, code, error, errors } = await whileShown(
    texts.vaultRelocating,
    moveVaultContents(before, path, { isResumed, note: JSON.stringify(noteOf(path)) }),
  )
  const isBegun = isResumed || moved > 0
  if (!isBegun) markFolderMoving(false)
  if (code === 'TARGET_NOT_EMPTY') {
    showAlert(texts.vaultRelocateTargetNotEmpty)
    return false
  }
  // The others would stay behind in the old one, which is whole.
  if (code === 'TARGET_WITHIN') {
    showAlert(error ?? texts.vaultRelocateFailed)
    return false
  }
  if (!success && moved === 0) return fillsInstead(error ?? errors?.[0] ?? '')
  // Whatever lies there is known here.
  storeSettings((now) =>
    now.lastScannedVaultPath === before ? { ...now, lastScannedVaultPath: path } : now,
  )
  if (failed > 0) console.warn('[vaultRelocate] partial failure:', errors)
  const text = failed > 0 ? texts.vaultRelocateSuccessPartial : texts.vaultRelocateSuccess
  showToast({
    text: fillPlaceholders(text, { moved, failed }),
    tone: failed > 0 ? 'error' : 'success',
  })
  return true
}
