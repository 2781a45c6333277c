/*
 * Asks before an invoice is created and shows what speaks against it. The question arrives through
 * createInvoiceQuestion, and the dialog answers it with true or false. Missing data, insurers with
 * a share and a shared job count as doubts, and each brings its own hint.
 */
import { useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { rememberSkipInvoiceConfirm } from '../../storage/invoices/skipInvoiceConfirm'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { StepList } from '../../ui/StepList'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { createInvoiceQuestion, type Doubts } from '../questions'

export function CreateInvoiceConfirm() {
  const request = createInvoiceQuestion.use()
  return request && <Question {...request} />
}

type Props = NonNullable<ReturnType<typeof createInvoiceQuestion.use>>

function Question({ question: { missing, insurers, isShared }, answer }: Props) {
  const { t } = useI18n()
  const [isLast, setLast] = useState(false)
  const isComplete = missing.length === 0
  // Doubts don't block. With a shared job and nothing else, the confirm button still works, but it
  // loses its emphasis and focus, and the checkbox against further questions is left out.
  const hasDoubts = !isComplete || insurers.length > 0 || isShared
  const cancel = () => answer(false)
  const create = () => {
    // Stored only on a yes, so cancelling leaves the remembered choice as it was.
    rememberSkipInvoiceConfirm(isLast)
    answer(true)
  }
  return (
    <Dialog
      size="sm"
      closeOnBackdrop
      title={t.invoiceCreateConfirmTitle}
      onClose={cancel}
      onSubmit={create}
      footer={
        <>
          <Button onClick={cancel}>{t.invoiceCreateConfirmCancel}</Button>
          <Button variant={hasDoubts ? undefined : 'primary'} type="submit" autoFocus={!hasDoubts}>
            {t.invoiceCreateConfirmConfirm}
          </Button>
        </>
      }
    >
      <p className="mb-2">{isComplete ? t.invoiceCreateConfirmBody : t.invoiceMissingData}</p>
      {!isComplete && (
        <StepList
          steps={missing.map(({ label, onClick }) => ({
            label,
            onClick() {
              // The question is answered with false first, so that the waiting caller creates no
              // invoice while the user goes off to fill the gap.
              cancel()
              onClick()
            },
          }))}
        />
      )}
      {insurers.length > 0 && <InsurersHint insurers={insurers} />}
      {isShared && (
        <Notice tone="warning" className="mt-3">
          {t.jobTransferSharedNote}
        </Notice>
      )}
      {!hasDoubts && (
        <Checkbox label={t.invoiceCreateConfirmDontAskAgain} checked={isLast} onChange={setLast} />
      )}
    </Dialog>
  )
}

/** Else the customer would be asked for what his insurer was to pay. */
function InsurersHint({ insurers }: Pick<Doubts, 'insurers'>) {
  const { t } = useI18n()
  // Each insurer has a text of its own, with the amount in that insurer's currency. The line
  // breaks between them show only because of whitespace-pre-line.
  const texts = insurers.map(({ name, amount, currency }) =>
    fillPlaceholders(t.invoiceInsuranceHint, {
      versicherung: name,
      betrag: formatMoney(amount, getCurrencyFormat(currency)),
    }),
  )
  return (
    <Notice tone="warning" className="mt-3 whitespace-pre-line">
      {texts.join('\n')}
    </Notice>
  )
}
