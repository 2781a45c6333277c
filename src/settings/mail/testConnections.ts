/*
 * Tests the outgoing server or the mailbox with the stored settings and returns the text to show
 * on success. A failure is thrown as an error with its message. When the server answered on
 * another port, the user is asked before port and encryption are changed.
 */
import { showConfirm } from '../../dialogs/confirm'
import type { MailReply } from '../../host/mail/callMailService'
import { imapHostOf } from '../../host/mail/mailPasswords'
import { testMailServer } from '../../host/mail/testMailServer'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { setSettings } from '../fields/SettingFields'

/** A server can answer on another port than the one that was entered. */
async function adoptCorrection(
  kind: 'smtp' | 'imap',
  { correctedPort, correctedSecure }: MailReply,
) {
  // No corrected port means that the entered one worked, so there is nothing to ask.
  if (correctedPort === undefined) return
  const texts = currentTexts()
  const { imapPort } = useSettings.getState()
  const isSmtp = kind === 'smtp'
  const isWanted = await showConfirm({
    title: texts.smtpTestSuccess,
    message: fillPlaceholders(
      isSmtp ? texts.smtpPortCorrectedConfirm : texts.imapPortCorrectedConfirm,
      {
        port: correctedPort,
        oldPort: imapPort || 993,
        secure: correctedSecure ? texts.switchedOn : texts.switchedOff,
      },
    ),
    confirmLabel: texts.ja,
    cancelLabel: texts.nein,
  })
  // A refusal leaves the settings as they are, and the test still counts as passed.
  if (!isWanted) return
  // Ports are kept as strings in the settings, so 993 becomes "993".
  const port = String(correctedPort)
  setSettings(
    isSmtp
      ? { smtpPort: port, smtpSecure: correctedSecure }
      : { imapPort: port, imapSecure: correctedSecure },
  )
}

/** Throws what is wrong. */
async function testServer(kind: 'smtp' | 'imap') {
  const test = await testMailServer(kind, useSettings.getState(), currentTexts())
  // Thrown before any correction is taken over, so a failed test changes no settings.
  if (!test.isPassed) throw new Error(test.message)
  await adoptCorrection(kind, test.reply)
  return test.reply
}

export async function testSmtpConnection() {
  await testServer('smtp')
  return currentTexts().smtpTestSuccess
}

/** A mailbox that was guessed from the outgoing server is kept once it has answered. */
export async function testImapConnection() {
  const texts = currentTexts()
  // Taken before the test, as this is the host that is stored below once the mailbox has answered.
  const imapHost = imapHostOf(useSettings.getState())
  if (!imapHost) throw new Error(texts.imapHostMissing)
  const { sentFolder = '' } = await testServer('imap')
  // The store is read afresh, as the user may have typed a host while the test or the question was
  // open. A host of blanks alone counts as missing.
  if (!useSettings.getState().imapHost?.trim()) setSettings({ imapHost })
  return fillPlaceholders(texts.imapTestSuccess, { folder: sentFolder })
}
