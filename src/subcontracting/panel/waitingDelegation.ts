import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { saveCurrentEstimate } from '../../jobs/saveCurrentEstimate'
import { createTarget } from '../../state/createTarget'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'

type Waiting = {
  companyName: string
  /** What it still lacks. */
  reasons: readonly string[]
  /** False when the job could not be saved. */
  assign: () => Promise<boolean>
}

/** Somebody was chosen for the open job, with terms and a note, and has not got it yet. */
export const waitingDelegation = createTarget<Waiting>()

async function assignFirst({ assign }: Waiting) {
  try {
    return await assign()
  } catch (failure) {
    showAlert(errorText(failure))
    return false
  }
}

/** Saves the open job and leaves it, but not what is typed there for a subcontractor. */
export async function saveOpenJob() {
  const waiting = waitingDelegation.get()
  if (!waiting) return saveCurrentEstimate()
  const t = currentTexts()
  const { companyName, reasons } = waiting
  const message = [t.subSaveUnassigned.replace('{name}', () => companyName), ...reasons].join('\n')
  const question = { title: t.assignSubcontractor, message }
  const withoutIt = t.subSaveWithoutAssigning
  if (reasons.length > 0) {
    const isWanted = await showConfirm({ ...question, confirmLabel: withoutIt, variant: 'warning' })
    return isWanted ? saveCurrentEstimate() : undefined
  }
  const isAssigned = await showConfirm({
    ...question,
    confirmLabel: t.subAssignAndSave,
    instead: { label: withoutIt, onClick: () => void saveCurrentEstimate() },
  })
  return isAssigned && (await assignFirst(waiting)) ? saveCurrentEstimate() : undefined
}
