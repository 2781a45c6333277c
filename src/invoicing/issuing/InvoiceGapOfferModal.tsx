/*
 * Asks whether a new invoice takes a freed number or the next one of the series. The open request
 * comes from gapOffer, and each button settles it through answer, on which offerInvoiceNumberGap
 * waits.
 */
import { useState } from 'react'
import { formatDate } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { gapOffer } from '../questions'

export function InvoiceGapOfferModal() {
  const request = gapOffer.use()
  // Offer is mounted only while a request stands, so the checkbox starts unticked after a closed
  // one.
  return request && <Offer {...request} />
}

type Props = NonNullable<ReturnType<typeof gapOffer.use>>

function Offer({ question, answer }: Props) {
  const { t } = useI18n()
  // Counts only for the button of the next number, where it turns 'next' into 'next-never'. A
  // structural gap shows no checkbox, so there the answer stays 'next'.
  const [isLast, setLast] = useState(false)
  const { freedNumber: freed, nextNumber, deletedAt, structural } = question
  // Closing the dialog is an answer too; without it the asker would go on waiting.
  const abort = () => answer('abort')
  return (
    <Dialog
      size="sm"
      closeOnBackdrop
      title={t.gapFillTitle}
      onClose={abort}
      footer={<Button onClick={abort}>{t.abbrechen}</Button>}
    >
      {structural ? (
        <Notice tone="warning">{fillPlaceholders(t.gapFillBodyStructural, { freed })}</Notice>
      ) : (
        <p>{fillPlaceholders(t.gapFillBody, { freed, date: formatDate(deletedAt) })}</p>
      )}
      <Button autoFocus variant="primary" className="mt-4 w-full" onClick={() => answer('reuse')}>
        {fillPlaceholders(t.gapFillUseFreed, { number: freed })}
      </Button>
      {!structural && <p className="text-ink-soft mt-1">{t.gapFillUseFreedHint}</p>}
      <Button className="mt-4 w-full" onClick={() => answer(isLast ? 'next-never' : 'next')}>
        {fillPlaceholders(t.gapFillUseNext, { number: nextNumber })}
      </Button>
      <p className="text-ink-soft mt-1">{fillPlaceholders(t.gapFillUseNextHint, { freed })}</p>
      {!structural && <Checkbox label={t.gapFillNeverAgain} checked={isLast} onChange={setLast} />}
    </Dialog>
  )
}
