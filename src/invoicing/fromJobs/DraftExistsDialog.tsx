/*
 * Asks what to do when there is a draft already, and answers draftQuestion with 'issue', 'another'
 * or 'abort'. Cancelling the dialog counts as 'abort', like its first button.
 */
import { ReceiptText } from 'lucide-react'
import { QuestionDialog } from '../../dialogs/QuestionDialog'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { draftQuestion } from '../questions'

export function DraftExistsDialog() {
  const { t } = useI18n()
  const request = draftQuestion.use()
  // Stands below the hooks, which must run in the same order with or without a question.
  if (!request) return null
  const { answer } = request
  return (
    <QuestionDialog
      icon={ReceiptText}
      badge="bg-amber-100 text-amber-800"
      title={t.invoiceDraftExistsTitle}
      message={t.invoiceDraftExistsMessage.replace('{number}', t.draftBadge)}
      onCancel={() => answer('abort')}
    >
      <Button onClick={() => answer('abort')}>{t.abbrechen}</Button>
      <Button onClick={() => answer('another')}>{t.invoiceAnother}</Button>
      <Button variant="primary" data-first onClick={() => answer('issue')}>
        {t.issueInvoiceButton}
      </Button>
    </QuestionDialog>
  )
}
