import { useEffect } from 'react'
import { currentTexts } from '../storage/stores/currentTexts'
import { warnBeforeLeaving } from '../utils/warnBeforeLeaving'
import { showConfirm } from './confirm'

/** What was entered isn't thrown away without a question, neither with its dialog nor the window. */
export function useLeave(isChanged: boolean, close: () => void) {
  useEffect(() => (isChanged ? warnBeforeLeaving() : undefined), [isChanged])

  async function leave() {
    const { discardEntries: title, entriesUnsaved: message } = currentTexts()
    const question = { title, message, confirmLabel: title, variant: 'warning' } as const
    const isLeft = !isChanged || (await showConfirm(question))
    if (isLeft) close()
    return isLeft
  }
  return leave
}
