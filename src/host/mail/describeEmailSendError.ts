import { trimmedText } from '../../engine/values'
import { translateGerman } from '../../locales/translateGerman'
import type { TextTable } from '../../locales/types'
import { isCertificateError, isConnectionDrop } from './mailErrors'

/** What the mail service says of a failure. */
type Failure = { errorCode?: string; error?: string; details?: string }

/** `isSentCopy`: the mail itself has left. Empty when nothing is known. */
export function describeEmailSendError(
  { errorCode, error }: Failure,
  texts: TextTable,
  { isSentCopy = false } = {},
) {
  const message = trimmedText(error)
  const failure = { code: errorCode, message }
  if (isCertificateError(failure)) return texts.emailErrorTlsCert
  if (!isConnectionDrop(failure)) return translateGerman(message, texts)
  return isSentCopy ? texts.emailErrorConnResetImap : texts.emailErrorConnReset
}

/** For the hoster's support; empty when the explanation says it already. */
export function formatEmailErrorDetail({ error, details }: Failure, texts: TextTable) {
  const reason = trimmedText(details)
  if (!reason || trimmedText(error).includes(reason)) return ''
  return texts.emailErrorTechnicalDetail.replace('{reason}', () => reason)
}

export const joinParagraphs = (...texts: string[]) => texts.filter(Boolean).join('\n\n')

/** A whole message: what failed, why, and the technical reason. */
export const explainMailFailure = (title: string, failure: Failure, texts: TextTable) =>
  joinParagraphs(
    title,
    describeEmailSendError(failure, texts),
    formatEmailErrorDetail(failure, texts),
  )
