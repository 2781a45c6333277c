/*
 * Asks whether an invoice keeps its earlier VAT status or takes today's, and answers
 * vatStatusQuestion with 'as before' or 'as today'. The texts for message and buttons follow from
 * wasLiable.
 */
import { Percent } from 'lucide-react'
import { QuestionDialog } from '../../dialogs/QuestionDialog'
import { nameVat } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { vatStatusQuestion } from '../questions'

/** An old invoice is cancelled by then, so there is no third answer. */
export function VatStatusDialog() {
  const { t } = useI18n()
  const region = useSettings((settings) => settings.region)
  const request = vatStatusQuestion.use()
  if (!request) return null
  const { question, answer } = request
  const { number: nummer = '', amount: betrag, wasLiable } = question
  // Applied to the message before its placeholders are filled, so the invoice number and amount
  // never pass through nameVat.
  const write = (text: string) => nameVat(text, t, region)
  const message = fillPlaceholders(
    write(wasLiable ? t.vatStatusPastMessage : t.vatStatusNowMessage),
    { nummer, betrag },
  )
  // Today's status is taken to be the opposite of the earlier one. With wasLiable true, "as
  // before" reads with VAT and "as today" without.
  const [asBefore, asToday] = wasLiable
    ? [t.vatStatusWith, t.vatStatusWithout]
    : [t.vatStatusWithout, t.vatStatusWith]
  return (
    <QuestionDialog
      icon={Percent}
      badge="bg-amber-100 text-amber-800"
      title={write(t.vatStatusTitle)}
      message={message}
    >
      <Button onClick={() => answer('as today')}>{write(asToday)}</Button>
      <Button variant="primary" data-first onClick={() => answer('as before')}>
        {write(asBefore)}
      </Button>
    </QuestionDialog>
  )
}
