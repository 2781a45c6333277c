/*
 * Shows the question whether a mail went out whose window died while sending. It reads the open
 * request from leftMailQuestion, and each button gives one answer back to whoever asked. With
 * 'sent' the mail is noted, with 'unsent' it is only forgotten.
 */
import { MailQuestionMark } from 'lucide-react'
import { QuestionDialog } from '../../dialogs/QuestionDialog'
import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { leftMailQuestion } from './leftMailQuestion'

export function LeftMailDialog() {
  const { t } = useI18n()
  const request = leftMailQuestion.use()
  if (!request) return null
  const { question: mail, answer } = request
  const { subject, to, sentAt } = mail
  // Cancelling counts as 'later', the one answer that keeps the entry for the next start.
  return (
    <QuestionDialog
      icon={MailQuestionMark}
      badge="bg-amber-100 text-amber-800"
      title={t.leftMailTitle}
      message={fillPlaceholders(t.leftMailText, { subject, to, time: formatDateTime(sentAt) })}
      onCancel={() => answer('later')}
    >
      <Button data-first onClick={() => answer('later')}>
        {t.leftMailLater}
      </Button>
      <Button onClick={() => answer('unsent')}>{t.leftMailUnsent}</Button>
      <Button variant="primary" onClick={() => answer('sent')}>
        {t.leftMailSent}
      </Button>
    </QuestionDialog>
  )
}
