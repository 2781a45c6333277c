import { useState } from 'react'
import { ReasonDialog } from '../../jobs/lifecycle/ReasonDialog'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { invoiceCancellation } from '../questions'
import { cancelInvoice } from './cancelInvoice'

export function CancelInvoiceDialog() {
  const invoice = invoiceCancellation.use()
  return invoice && <Reason key={invoice.id} {...invoice} />
}

type Props = NonNullable<ReturnType<typeof invoiceCancellation.use>>

function Reason({ id, numbers, isCreditNote, isReplaceable, after }: Props) {
  const { t } = useI18n()
  const [isReplaced, setReplaced] = useState(after === 'replace')
  const question = isCreditNote ? t.stornoBestaetigungGutschrift : t.stornoBestaetigung
  const chosen = isReplaced ? 'replace' : 'nothing'
  return (
    <ReasonDialog
      title={isCreditNote ? t.gutschriftStornieren : t.rechnungStornieren}
      message={question.replace('{nummer}', numbers)}
      onClose={invoiceCancellation.close}
      onCancelDocument={(reason) => cancelInvoice(id, reason, after === 'edit' ? after : chosen)}
    >
      {isReplaceable && after !== 'edit' && (
        <Checkbox
          className="mt-3"
          label={t.ersatzrechnungErstellen}
          hint={t.replacementInvoiceHint}
          checked={isReplaced}
          onChange={setReplaced}
        />
      )}
    </ReasonDialog>
  )
}
