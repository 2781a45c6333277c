/*
 * Shows the mail at hand for checking and editing, then sends, skips or drops it. The open mail
 * comes from shownMail; the dialog edits a version of its draft in local state and hands that to
 * sendOpenMail on submit. The draft itself stays untouched as the measure of whether anything was
 * typed, which decides if leaving needs a question.
 */
import { Send } from 'lucide-react'
import { type KeyboardEvent, useEffect, useState } from 'react'
import { showConfirm } from '../../dialogs/confirm'
import { usesMailApp } from '../../host/mail/mailMode'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { warnBeforeLeaving } from '../../utils/warnBeforeLeaving'
import type { MailDraft } from '../mailDraft'
import { openNextMail } from '../openNextMail'
import { AttachmentList } from './AttachmentList'
import { LetterChoice } from './LetterChoice'
import { LongSendingNotice } from './LongSendingNotice'
import { MailText } from './MailText'
import { closeMail, type OpenMail, shownMail } from './openMails'
import { RecipientFields } from './RecipientFields'
import { ReportMemory } from './ReportMemory'
import { sendOpenMail } from './sendOpenMail'
import { useIsSending } from './useIsSending'
import { writeLetter } from './writeLetter'

export function EmailPreviewModal() {
  const mail = shownMail.use()
  // The key gives each mail a dialog of its own. Without it the next mail would show the text of
  // the one before, since useState takes the draft only on the first render.
  return mail && <ComposeDialog key={mail.id} {...mail} />
}

function ComposeDialog({ id, draft, failure }: OpenMail) {
  const { t } = useI18n()
  const opensMailApp = useSettings(usesMailApp)
  const [mail, setMail] = useState(draft)
  // Merges into the latest state, so that two patches in quick succession both hold.
  const change = (patch: Partial<MailDraft>) => setMail((old) => ({ ...old, ...patch }))
  // A mail that comes with a failure counts as edited even if its text is unchanged, so it is not
  // dropped without a question.
  const isEdited = failure !== undefined || isTextEdited(mail, draft)
  // What warnBeforeLeaving returns serves as the cleanup of the effect, run when isEdited changes
  // or the dialog goes.
  useEffect(() => (isEdited ? warnBeforeLeaving() : undefined), [isEdited])
  const cancel = async () => {
    const question = { title: t.mailDiscardTitle, message: t.mailDiscardText }
    const options = { ...question, confirmLabel: t.mailDiscard, variant: 'warning' } as const
    if (isEdited && !(await showConfirm(options))) return
    closeMail(id)
    mail.onCancelled?.()
  }
  // The next mail is opened from the state as edited here, not from the draft. Unlike cancel, this
  // does not call onCancelled.
  const skip = () => {
    closeMail(id)
    void openNextMail(mail)
  }
  const isReady = mail.to.trim() !== ''
  return (
    <Dialog
      size="lg"
      title={
        <span className="flex items-center gap-2">
          {t.emailPreviewTitle}
          {mail.badge && <Badge tone="amber">{mail.badge}</Badge>}
        </span>
      }
      onClose={cancel}
      onSubmit={() => sendOpenMail(id, mail)}
      footer={
        <>
          {!opensMailApp && <SendingSign />}
          {mail.next?.skipLabel && (
            <Button variant="ghost" title={t.emailSkipHint} onClick={skip}>
              {mail.next.skipLabel}
            </Button>
          )}
          <Button onClick={cancel}>{t.cancel}</Button>
          <Button type="submit" variant="primary" icon={Send} disabled={!isReady}>
            {opensMailApp ? t.androidEmailOpenInApp : t.emailPreviewSend}
          </Button>
        </>
      }
    >
      {failure && (
        <Notice tone="error" className="mb-3 whitespace-pre-line">
          {failure}
        </Notice>
      )}
      {mail.warning && (
        <Notice tone="warning" className="mb-3">
          {mail.warning}
        </Notice>
      )}
      <LongSendingNotice onLeave={() => closeMail(id)} />
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the keys belong to the fields inside */}
      <div
        onKeyDown={keepFromSending}
        className="grid gap-x-6 gap-y-4 sm:grid-cols-[minmax(0,1fr)_17rem]"
      >
        <div className="grid content-start gap-3">
          <RecipientFields mail={mail} onChange={change} />
          {mail.letters && <LetterChoice letters={mail.letters} mail={mail} onChange={change} />}
          {!opensMailApp && <MailText mail={mail} onChange={change} />}
        </div>
        <div className="grid content-start gap-4">
          <AttachmentList mail={mail} onChange={change} />
          {mail.reportChoice && <ReportMemory choice={mail.reportChoice} mail={mail} />}
        </div>
      </div>
    </Dialog>
  )
}

function SendingSign() {
  const { t } = useI18n()
  const isSending = useIsSending()
  return (
    <span role="status" className="text-ink-soft mr-auto max-sm:hidden">
      {isSending && t.smtpSendingEmail}
    </span>
  )
}

/** Enter ends an entry. It must not send a mail that is still being written, as Ctrl+Enter does. */
function keepFromSending(event: KeyboardEvent) {
  const isInField = event.target instanceof HTMLInputElement
  // Stops the browser from submitting the form out of a single-line field. Text areas and buttons
  // are not touched: Enter still breaks a line or presses the button there.
  if (event.key === 'Enter' && isInField && !event.ctrlKey && !event.metaKey) event.preventDefault()
}

/** Whoever only looked at other letters, or at both tones, has typed nothing. */
function isTextEdited(mail: MailDraft, draft: MailDraft) {
  // The draft's own text counts along with the other letters, each in three tones: two further
  // letters make nine texts, and matching one of them in subject and body is enough.
  const isProposed = [draft, ...(draft.letters ?? [])].some((letter) =>
    TONES.some((tone) => {
      const { subject, body } = writeLetter(letter, tone)
      return subject === mail.subject && body === mail.body
    }),
  )
  // A missing cc equals an empty one, so a field that was filled and cleared again is no edit.
  // Ticks of attachments are not compared.
  return !isProposed || mail.to !== draft.to || (mail.cc ?? '') !== (draft.cc ?? '')
}

const TONES = [undefined, 'formal', 'informal'] as const
