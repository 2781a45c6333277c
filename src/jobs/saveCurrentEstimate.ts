/*
 * Runs one save of the open job as a sequence of steps that share a context object. beginSave
 * builds that context from the options, a step may change it for those that follow, and an answer
 * of "stop" ends the run. beginSaving and endSaving enclose the run, so that a second save is
 * turned away meanwhile.
 */
import { showAlert } from '../dialogs/notice'
import { currentTexts } from '../storage/stores/currentTexts'
import { settleFields } from '../ui/unreadable'
import { errorText } from '../utils/errorText'
import { askAboutOtherVersion } from './saving/askAboutOtherVersion'
import { checkEditLock } from './saving/checkEditLock'
import { checkLinkedInvoice, updateLinkedInvoice } from './saving/linkedInvoice'
import { beginSave, type SaveContext, type SaveOptions } from './saving/saveContext'
import { showSavedJob } from './saving/showSavedJob'
import { storeAttachments } from './saving/storeAttachments'
import { tellMissingPrice } from './saving/tellMissingPrice'
import { tellReceipt } from './saving/tellReceipt'
import { updateDelegation } from './saving/updateDelegation'
import { updateEditor } from './saving/updateEditor'
import { writeRecord } from './saving/writeRecord'
import { beginSaving, endSaving } from './savingState'

/** One that answers "stop" has told the user why. */
type Step = (save: SaveContext) => Promise<unknown>

/**
 * The order counts: the lock and the questions come first, so that a "stop" there ends the save
 * before writeRecord runs. askAboutOtherVersion puts the decided values into the shared context,
 * where writeRecord has to find them.
 */
const STEPS: readonly Step[] = [
  checkEditLock,
  askAboutOtherVersion,
  checkLinkedInvoice,
  writeRecord,
  updateEditor,
  storeAttachments,
  updateLinkedInvoice,
  updateDelegation,
  tellMissingPrice,
  tellReceipt,
  showSavedJob,
]

/**
 * Stores the open job. Nothing comes back when it was refused, declined or failed, or when a field
 * has to be mended first.
 */
export async function saveCurrentEstimate(options: SaveOptions = {}): Promise<string | undefined> {
  // Stands before beginSaving: a return after that, but outside the try, would leave out
  // endSaving.
  if (!settleFields()) return undefined
  if (!beginSaving()) {
    console.warn('[saveCurrentEstimate] re-entrance blocked — save already in progress')
    return undefined
  }
  try {
    const save = await beginSave(options)
    for (const step of STEPS) if ((await step(save)) === 'stop') return undefined
    return save.id
  } catch (failure) {
    console.error('Error saving estimate:', failure)
    // The replacement is a function because a plain string would have patterns such as "$&" in the
    // error text expanded.
    showAlert(currentTexts().errorSavingDetail.replace('{message}', () => errorText(failure)))
    return undefined
  } finally {
    endSaving()
  }
}
