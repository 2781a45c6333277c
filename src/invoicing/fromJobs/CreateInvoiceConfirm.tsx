import { useState } from 'react'
import { rememberSkipInvoiceConfirm } from '../../data/invoices/skipInvoiceConfirm'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { StepList } from '../../ui/StepList'
import { createInvoiceQuestion } from '../questions'

export function CreateInvoiceConfirm() {
  const request = createInvoiceQuestion.use()
  return request && <Question {...request} />
}

type Props = NonNullable<ReturnType<typeof createInvoiceQuestion.use>>

function Question({ question: missing, answer }: Props) {
  const { t } = useI18n()
  const [isLast, setLast] = useState(false)
  const isComplete = missing.length === 0
  const cancel = () => answer(false)
  const create = () => {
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
          <Button variant={isComplete ? 'primary' : undefined} type="submit" autoFocus={isComplete}>
            {t.invoiceCreateConfirmConfirm}
          </Button>
        </>
      }
    >
      <p className="mb-2">{isComplete ? t.invoiceCreateConfirmBody : t.invoiceMissingData}</p>
      {isComplete ? (
        <Checkbox label={t.invoiceCreateConfirmDontAskAgain} checked={isLast} onChange={setLast} />
      ) : (
        <StepList
          steps={missing.map(({ label, onClick }) => ({
            label,
            onClick() {
              cancel()
              onClick()
            },
          }))}
        />
      )}
    </Dialog>
  )
}
