import { addAlert } from '../app/dialogs/notice'
import { currentTexts } from '../data/state/currentTexts'
import { numberEqualNames } from '../host/jobFolders/freeFileName'
import { joinParagraphs } from '../host/mail/describeEmailSendError'
import { showToast } from '../ui/toasts'
import { errorText } from '../utils/errorText'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { sendMail } from './channels/sendMail'
import type { MailAttachment } from './mailAttachment'
import type { MailDraft, SentAttachment } from './mailDraft'
import { warnBeforeLeaving } from './warnBeforeLeaving'

async function makeFile(attachment: MailAttachment) {
  try {
    return await attachment.getFile()
  } catch (failure) {
    const { filename: name } = attachment
    const missing = fillPlaceholders(currentTexts().mailAttachmentMissing, { name })
    throw new Error(`${missing}\n${errorText(failure)}`.trim())
  }
}

/** All that are ticked, or null: a mail never goes out without one of them. */
async function makeFiles(attachments: readonly MailAttachment[]) {
  const ticked = attachments.filter(({ isTicked }) => isTicked)
  const names = numberEqualNames(ticked.map(({ filename }) => filename))
  const made: SentAttachment[] = []
  for (const [index, attachment] of ticked.entries()) {
    const bytes = await makeFile(attachment)
    if (!bytes) return null
    const file = new File([bytes], names[index] ?? attachment.filename, { type: bytes.type })
    made.push({ ...attachment, file })
  }
  return made
}

/** False when the user called it off: nothing was sent. Throws what to tell him. */
export async function sendDraft(draft: MailDraft) {
  // A mail that goes out after its window is gone would never be noted as sent.
  const mayLeave = warnBeforeLeaving()
  try {
    return await sendAndNote(draft)
  } finally {
    mayLeave()
  }
}

async function sendAndNote(draft: MailDraft) {
  const { onAfterSent, ...mail } = draft
  const attachments = await makeFiles(draft.attachments)
  if (!attachments) return false
  const sent = await sendMail({ ...mail, files: attachments.map(({ file }) => file) })
  if (!sent) return false
  const { to, subject, body } = draft
  const sentAt = new Date().toISOString()
  const { channel, refused } = sent
  try {
    await onAfterSent?.({ channel, sentAt, to, subject, body, attachments })
  } catch (failure) {
    console.error('[mail] what was sent was not noted', failure)
    // It looks unsent, and somebody might send or delete it once more.
    addAlert(joinParagraphs(currentTexts().mailNotNoted, errorText(failure)))
  }
  // Who did not get it has been named already.
  if (refused.length === 0) tellSent(to, channel)
  return true
}

function tellSent(to: string, channel: string) {
  const { mailSentTo, gmailOutboxHint } = currentTexts()
  const text = channel === 'native' ? gmailOutboxHint : fillPlaceholders(mailSentTo, { to })
  showToast({ text, tone: 'success' })
}
