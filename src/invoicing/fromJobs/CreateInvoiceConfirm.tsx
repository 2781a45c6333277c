import { useState } from 'react'
import { rememberSkipInvoiceConfirm } from '../../data/invoices/skipInvoiceConfirm'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { createInvoiceQuestion } from '../questions'

export function CreateInvoiceConfirm() {
  const request = createInvoiceQuestion.use()
  return request && <Question answer={request.answer} />
}

function Question({ answer }: { answer: (isWanted: boolean) => void }) {
  const { t } = useI18n()
  const [isLast, setLast] = useState(false)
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
          <Button variant="primary" type="submit" autoFocus>
            {t.invoiceCreateConfirmConfirm}
          </Button>
        </>
      }
    >
      <p className="mb-2">{t.invoiceCreateConfirmBody}</p>
      <Checkbox label={t.invoiceCreateConfirmDontAskAgain} checked={isLast} onChange={setLast} />
    </Dialog>
  )
}
