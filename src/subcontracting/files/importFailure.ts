import type { TextKey, TextTable } from '../../locales/types'
import { codeOf } from '../../records/jobFiles/subImportError'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

type Refusal = {
  reportNumber?: string
  forwardedToCompany?: string
  previousSubCompany?: string
  ownForward?: boolean
}

/** Why a file was refused. Where the text doesn't name the job, its number follows. */
const TEXTS: { readonly [code: string]: TextKey } = {
  SUB_CORRECTION_NO_MATCH: 'subCorrectionNoMatch',
  SUB_CORRECTION_ARCHIVED: 'subCorrectionArchived',
  SUB_FORWARD_NUMBER_CONFLICT: 'subForwardNumberConflict',
  SUB_ORIGINATED_SUB_CHANGED_WHILE_PAID: 'subOriginatedSubChangedWhilePaid',
  SUB_RESEND_FORWARDED: 'subResendForwarded',
  SUB_RESEND_ARCHIVED: 'subResendArchived',
  SUB_COMPLETION_NO_MATCH: 'subCompletionNoAssignment',
  SUB_COMPLETION_AMBIGUOUS: 'subCompletionAmbiguousSub',
}

/** A refusal in the words of the user, and every other failure as it is. */
export function explainImportFailure(failure: unknown, t: TextTable) {
  const code = codeOf(failure)
  const key = code && Object.hasOwn(TEXTS, code) ? TEXTS[code] : undefined
  if (!key) return failure
  const { reportNumber: number, ...refusal }: Refusal = Object(failure)
  const sub = refusal.forwardedToCompany ?? refusal.previousSubCompany ?? '—'
  const text = refusal.ownForward ? t.subForwardConflictOwn : t[key]
  if (text.includes('{number}')) {
    return new Error(fillPlaceholders(text, { number: number ?? '—', sub }), { cause: failure })
  }
  return new Error(number ? `${text} (${number})` : text, { cause: failure })
}
