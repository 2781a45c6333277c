/*
 * Lets the user credit an invoice in full or in part, for as long as creditNoteTarget holds one.
 * The outer component reads that shared target and mounts the form for it; the form keeps extent,
 * amount and reason as its own state. Submitting checks these, hands them to createCreditNote and
 * closes the target once that has resolved. If it throws, the target stays set and the typed
 * values are kept.
 */
import { useState } from 'react'
import { formatMoney } from '../../engine/format'
import { isEuEngineRegion, tellsCreditReason } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { NumberField } from '../../ui/NumberField'
import { RadioGroup } from '../../ui/RadioGroup'
import { useRegion } from '../../ui/region'
import { TextArea } from '../../ui/TextArea'
import { formatOfInvoice } from '../formatOfInvoice'
import { creditNoteTarget } from '../questions'
import { createCreditNote } from './createCreditNote'

export function CreditNoteModal() {
  const invoice = creditNoteTarget.use()
  // The key ties the form's state to one invoice: another target mounts a new form, so an amount
  // or reason typed for the first can't end up on the second.
  return invoice && <Credit key={invoice.id} invoice={invoice} />
}

type Props = { invoice: NonNullable<ReturnType<typeof creditNoteTarget.use>> }

function Credit({ invoice }: Props) {
  const { t } = useI18n()
  const region = useRegion()
  const isEU = isEuEngineRegion(region)
  const [extent, setExtent] = useState<'all' | 'part'>('all')
  const [amount, setAmount] = useState<number>()
  const [typedReason, setReason] = useState('')
  // Stays false until the first submit, so that no field shows an error before the user has tried.
  const [isChecked, setChecked] = useState(false)
  const { id, invoiceNumber = '', totals } = invoice
  const format = formatOfInvoice(invoice)
  // Credit documents may carry negative totals, hence the absolute value; missing totals count as
  // 0.
  const gross = Math.abs(totals?.gross ?? 0)
  const total = formatMoney(gross, format)
  const title = isEU ? t.stornorechnungErstellen : t.gutschriftErstellen
  const isPart = extent === 'part'
  const reason = typedReason.trim()

  // Only a partial amount can be wrong. With a gross of 100, an empty field or 0 is invalid,
  // 100.005 still passes and 100.02 exceeds the maximum.
  const findProblem = () => {
    if (!isPart) return undefined
    if (!amount || amount <= 0) return t.gutschriftBetragUngueltig
    return amount > gross + 0.01 ? t.gutschriftBetragMax.replace('{max}', total) : undefined
  }
  const problem = findProblem()
  const credit = async () => {
    setChecked(true)
    if (!reason || problem) return
    // An undefined partialGross credits the whole invoice, so an amount typed before switching
    // back to 'all' is ignored.
    await createCreditNote(id, { reason, partialGross: isPart ? amount : undefined })
    creditNoteTarget.close()
  }
  return (
    <Dialog
      size="sm"
      title={title}
      onClose={creditNoteTarget.close}
      closeOnBackdrop={!reason}
      onSubmit={credit}
      footer={
        <>
          <Button onClick={creditNoteTarget.close}>{t.abbrechen}</Button>
          <Button variant="primary" type="submit">
            {title}
          </Button>
        </>
      }
    >
      <p className="mb-3">{t.gutschriftFuer.replace('{nummer}', invoiceNumber)}</p>
      <RadioGroup
        hideLabel
        label={title}
        value={extent}
        onChange={setExtent}
        options={[
          { value: 'all', label: `${isEU ? t.stornoBetrag : t.gutschriftBetrag}: ${total}` },
          { value: 'part', label: t.teilgutschrift },
        ]}
      />
      {isPart && (
        <NumberField
          autoFocus
          fixed
          className="mt-2"
          label={`${t.betrag} (${t.gutschriftBetragMax2} ${total})`}
          unit={format.code}
          value={amount}
          onChange={setAmount}
          error={isChecked ? problem : undefined}
        />
      )}
      <TextArea
        autoFocus
        required
        rows={3}
        className="mt-3"
        label={t.gutschriftGrund}
        placeholder={t.creditReasonPlaceholder}
        hint={tellsCreditReason(region) && t.creditReasonTold}
        error={isChecked && !reason ? t.gutschriftGrundPflicht : undefined}
        value={typedReason}
        onChange={setReason}
      />
    </Dialog>
  )
}
