import { useEffect } from 'react'
import { subscribeImapAppendResult } from '../../host/desktopJobFiles'
import type { ImapAppendResult } from '../../host/hostBridge'
import { describeEmailSendError } from '../../host/mail/describeEmailSendError'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** On the desktop the copy of a sent mail is made after the answer, so its failure comes late. */
function tellFailure(result: ImapAppendResult) {
  if (result.success) return
  const texts = currentTexts()
  const reason = describeEmailSendError(result, texts, { isSentCopy: true })
  showToast({ tone: 'error', text: [texts.imapAppendFailed, reason].filter(Boolean).join('\n') })
}

export function useSentCopyFailures() {
  useEffect(() => subscribeImapAppendResult(tellFailure), [])
}
