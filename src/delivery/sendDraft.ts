/*
 * Takes a draft from the screen to the recipient: it makes sure there is a way to send, makes the
 * files, delivers, and notes what went out. `sendDraft` leads, and `sendAndNote` does one attempt
 * and can be repeated. False means that nothing was sent, while failures are thrown with a text
 * for the user. The order matters, since making a file may issue a document.
 */
import { numberEqualNames } from '../host/jobFolders/freeFileName'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import { showToast } from '../ui/toasts'
import { errorText } from '../utils/errorText'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { warnBeforeLeaving } from '../utils/warnBeforeLeaving'
import { chooseChannel } from './channels/deliverEmail'
import type { MailChannel } from './channels/mail'
import { sendMail } from './channels/sendMail'
import type { MailAttachment } from './mailAttachment'
import type { DeliveredMail, MailDraft, SentAttachment } from './mailDraft'
import { openNextMail } from './openNextMail'
import { mailSetupQuestion } from './setup/mailSetup'
import { keepWhileSending } from './underWay/mailsUnderWay'
import { noteSentMail } from './underWay/noteSentMail'

/**
 * `issue` goes before `getFile` where an attachment has both. A failure is thrown again with the
 * attachment's name in front, so the user sees which file stopped the mail.
 */
async function makeFile({ issue, ...attachment }: MailAttachment) {
  try {
    return await (issue ?? attachment.getFile)()
  } catch (failure) {
    const { filename: name } = attachment
    const missing = fillPlaceholders(currentTexts().mailAttachmentMissing, { name })
    throw new Error(`${missing}\n${errorText(failure)}`.trim())
  }
}

/** All that are ticked, or null: a mail never goes out without one of them. */
async function makeFiles(attachments: readonly MailAttachment[]) {
  const made: SentAttachment[] = []
  // One after the other, so a failure or a missing file stops before the next document is issued.
  for (const attachment of attachments.filter(({ isTicked }) => isTicked)) {
    const bytes = await makeFile(attachment)
    if (!bytes) return null
    // An issued file keeps the name it got on being issued; the others take the one from the
    // draft.
    const name = attachment.issue ? bytes.name : attachment.filename
    const file = new File([bytes], name, { type: bytes.type })
    const { historyLabel, ownerId, isRecorded, caseStamp } = attachment
    made.push({ historyLabel, ownerId, isRecorded, caseStamp, file })
  }
  // Two attachments may bear the same name. The new names match the files by index, so the order
  // must stay as it is.
  const names = numberEqualNames(made.map(({ file }) => file.name))
  return made.map(({ file, ...attachment }, index) => ({
    ...attachment,
    file: new File([file], names[index] ?? file.name, { type: file.type }),
  }))
}

/** False when the user called it off: nothing was sent. Throws what to tell him. */
export async function sendDraft(draft: MailDraft) {
  const mayLeave = warnBeforeLeaving()
  try {
    // Nothing is issued for a mail that can't go out.
    if (!chooseChannel(useSettings.getState()) && !(await askForAccount())) return false
    const attachments = await makeFiles(draft.attachments)
    if (!attachments) return false
    // Kept apart from making the files, so a second attempt sends the same ones and issues nothing
    // twice.
    const send = () => sendAndNote(draft, attachments)
    // When the first attempt finds no way to send, the user is asked for an account and it is
    // tried once more. Calling that off gives false.
    const isSent = (await send()) || ((await askForAccount()) && (await send()))
    // Not awaited, so the next mail doesn't hold up the answer for this one.
    if (isSent) void openNextMail(draft)
    return isSent
  } finally {
    mayLeave()
  }
}

const askForAccount = () => mailSetupQuestion.ask({ isMailWaiting: true })

/** What may be kept of a mail that has a key in it. */
const withoutSecrets = (mail: DeliveredMail): DeliveredMail => ({
  ...mail,
  body: '',
  attachments: mail.attachments.map(({ file, ...attachment }) => ({
    ...attachment,
    file: new File([], file.name, { type: file.type }),
  })),
})

/** False when there is no way to send before a mail account is set up. */
async function sendAndNote(
  { documents, isSecret, ...draft }: MailDraft,
  attachments: readonly SentAttachment[],
) {
  // Chosen anew on each attempt, because the set-up may have changed the settings since.
  const channel = chooseChannel(useSettings.getState())
  if (!channel) return false
  const { to, subject, body } = draft
  const sent = { channel, sentAt: new Date().toISOString(), to, subject, body, attachments }
  // Just the copy to be noted loses body and file contents; `sendMail` below still gets the full
  // draft.
  const mail = isSecret ? withoutSecrets(sent) : sent
  const files = attachments.map(({ file }) => file)
  const deliver = async () => {
    const delivery = await sendMail({ ...draft, files }, channel)
    if (!delivery) return false
    // Noted after the delivery, so a failed mail leaves no such note, and before the success
    // message.
    if (documents) await noteSentMail({ documents, mail })
    // Who did not get it has been named already.
    if (delivery.refused.length === 0) tellSent(to, channel)
    return true
  }
  return documents ? keepWhileSending({ documents, mail }, deliver) : deliver()
}

function tellSent(to: string, channel: MailChannel) {
  const { mailSentTo, gmailOutboxHint } = currentTexts()
  const text = channel === 'native' ? gmailOutboxHint : fillPlaceholders(mailSentTo, { to })
  showToast({ text, tone: 'success' })
}
