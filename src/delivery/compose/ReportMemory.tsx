/*
 * Compares which of two reports are ticked now with what was ticked at first, and offers to store
 * a different choice in the customer's row. The ticks come from the attachments of the mail; only
 * the known choice and a refusal are kept here.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { stampRow } from '../../records/contacts/changedRow'
import { storeMasterList } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { showToast } from '../../ui/toasts'
import type { MailDraft, ReportChoice } from '../mailDraft'

type Props = { choice: ReportChoice; mail: Pick<MailDraft, 'attachments'> }

/** Offers to send this customer the same reports from now on, once others are ticked than usual. */
export function ReportMemory({ choice, mail: { attachments } }: Props) {
  const { t } = useI18n()
  // An id without an attachment in this mail counts as not ticked.
  const isTicked = (wanted: string) =>
    attachments.some(({ id, isTicked: ticked }) => id === wanted && ticked)
  const kunde = isTicked(choice.kunde)
  const versicherung = isTicked(choice.versicherung)
  // Taken from the first render. If only kunde was ticked then, ticking versicherung too brings up
  // the question, and unticking it hides it again.
  const [known, setKnown] = useState({ kunde, versicherung })
  const [isDeclined, setDeclined] = useState(false)
  const isUsual = kunde === known.kunde && versicherung === known.versicherung
  // With neither ticked nothing is offered, so an override with both false is never stored from
  // here.
  if (isDeclined || isUsual || !(kunde || versicherung)) return null

  const remember = () => {
    const subAttachOverride = { kunde, versicherung }
    storeMasterList('auftraggeberCustomers', (rows) =>
      rows.map((row) =>
        row.id === choice.customerId ? stampRow({ ...row, subAttachOverride }, row) : row,
      ),
    )
    showToast({ text: t.subAttachRemembered, tone: 'success' })
    // What was stored is now the usual choice, which hides the question until the ticks change
    // again.
    setKnown(subAttachOverride)
  }
  return (
    <p className="flex flex-wrap items-center gap-2">
      {t.subAttachRememberPrompt}
      <Button size="sm" onClick={remember}>
        {t.ja}
      </Button>
      <Button size="sm" variant="ghost" onClick={() => setDeclined(true)}>
        {t.nein}
      </Button>
    </p>
  )
}
