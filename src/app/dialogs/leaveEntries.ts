import { currentTexts } from '../../data/state/currentTexts'
import { showConfirm } from './confirm'

/** What was entered isn't thrown away without a question. */
export async function leaveEntries(isChanged: boolean, leave: () => void) {
  const { discardEntries: title, entriesUnsaved: message } = currentTexts()
  const question = { title, message, confirmLabel: title, variant: 'warning' } as const
  if (!isChanged || (await showConfirm(question))) leave()
}
