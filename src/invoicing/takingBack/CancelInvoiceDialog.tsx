/*
 * Asks for the reason before an invoice or credit note is cancelled, and whether a replacement
 * should follow. Whoever wants to cancel fills `invoiceCancellation`; the dialog stands as long as
 * it holds something, and closing empties it.
 */
import { useState } from 'react'
import { ReasonDialog } from '../../jobs/lifecycle/ReasonDialog'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { invoiceCancellation } from '../questions'
import { cancelInvoice } from './cancelInvoice'

export function CancelInvoiceDialog() {
  const invoice = invoiceCancellation.use()
  // The key starts the dialog afresh for another invoice. Without it the checkbox would keep the
  // choice made for the one before.
  return invoice && <Reason key={invoice.id} {...invoice} />
}

type Props = NonNullable<ReturnType<typeof invoiceCancellation.use>>

function Reason({ id, numbers, credited, isCreditNote, isReplaceable, after }: Props) {
  const { t } = useI18n()
  // Only the first value comes from `after`; from then on the checkbox decides.
  const [isReplaced, setReplaced] = useState(after === 'replace')
  const question = isCreditNote ? t.stornoBestaetigungGutschrift : t.stornoBestaetigung
  // "edit" goes past this choice: it is passed on as it is and hides the checkbox. With "replace"
  // the box starts ticked, and unticking it sends "nothing".
  const chosen = isReplaced ? 'replace' : 'nothing'
  return (
    <ReasonDialog
      title={isCreditNote ? t.gutschriftStornieren : t.rechnungStornieren}
      message={question.replace('{nummer}', numbers)}
      onClose={invoiceCancellation.close}
      onCancelDocument={(reason) => cancelInvoice(id, reason, after === 'edit' ? after : chosen)}
    >
      {credited && (
        <Notice tone="warning" className="mt-3">
          {fillPlaceholders(t.stornoMitGutschrift, { betrag: credited })}
        </Notice>
      )}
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
