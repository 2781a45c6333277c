/*
 * Gives up all or part of what is still open on an invoice, either by a credit note or as an
 * expense. The dialog starts with the whole rest and checks the amount against the balance it was
 * opened with. The amount, reason, treatment and note then go to writeOffRest together, and the
 * target is closed once that has succeeded.
 */
import { useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { tellsCreditReason } from '../../engine/regions/regions'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { WRITE_OFF_REASON_LABEL_KEYS } from '../../records/invoices/writeOffReasons'
import type { WriteOffReason } from '../../records/types/invoice'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { NumberField } from '../../ui/NumberField'
import { RadioGroup } from '../../ui/RadioGroup'
import { useRegion } from '../../ui/region'
import { Select } from '../../ui/Select'
import { TextField } from '../../ui/TextField'
import { OwedFigures } from './OwedFigures'
import { type OwedInvoice, writeOffTarget } from './paymentTargets'
import { exceedsRest, type WriteOff, writeOffRest } from './writeOff'

/**
 * Object.entries types its keys as plain strings; the cast gives the reasons their type back, so
 * that Select can hand one to setReason. The record also sets the order of the options.
 */
const REASONS = Object.entries(WRITE_OFF_REASON_LABEL_KEYS) as [
  WriteOffReason,
  (typeof WRITE_OFF_REASON_LABEL_KEYS)[WriteOffReason],
][]

/**
 * Another invoice gets a new Rest by its key, so amount and treatment start from that invoice.
 */
export function WriteOffModal() {
  const owed = writeOffTarget.use()
  return owed && <Rest key={owed.id} owed={owed} />
}

function Rest({ owed }: { owed: OwedInvoice }) {
  const { t } = useI18n()
  const region = useRegion()
  const tax = getVatLabel(t, region)
  const { id, invoice, balance } = owed
  // An invoice takes one credit note.
  const canCredit = !invoice.creditedByInvoiceId
  const [amount, setAmount] = useState<number | undefined>(balance.outstanding)
  const [reason, setReason] = useState<WriteOffReason>('assessment_kuerzung')
  const [note, setNote] = useState('')
  // Where a credit note exists already, that option is disabled below, so the choice has to start
  // on expense.
  const [treatment, setTreatment] = useState<WriteOff['treatment']>(
    canCredit ? 'credit_note' : 'expense',
  )
  // An empty field counts as 0 here, so it is not reported as too much; isValid turns it down
  // instead.
  const isTooMuch = exceedsRest(amount ?? 0, balance)
  // Zero is refused as well. With 50 open, 30 passes and leaves 20 for a later write-off.
  const isValid = amount !== undefined && amount > 0 && !isTooMuch
  const save = async () => {
    // Guards the submit itself, not just the button, and narrows amount to a number for the call.
    if (!isValid) return
    await writeOffRest(id, { amount, reason, treatment, note: note.trim() || undefined })
    writeOffTarget.close()
  }
  return (
    <Dialog
      size="sm"
      title={t.writeOffTitle}
      onClose={writeOffTarget.close}
      onSubmit={save}
      footer={
        <>
          <Button onClick={writeOffTarget.close}>{t.cancel}</Button>
          <Button variant="primary" type="submit" disabled={!isValid}>
            {t.save}
          </Button>
        </>
      }
    >
      <div className="grid gap-3">
        <p>{t.writeOffIntro}</p>
        <OwedFigures owed={owed} />
        <NumberField
          autoFocus
          fixed
          min={0}
          label={t.writeOffAmountLabel}
          unit={getCurrencyFormat(balance.currency).symbol}
          value={amount}
          onChange={setAmount}
          error={isTooMuch && t.writeOffAmountExceedsHint}
        />
        <Select
          label={t.writeOffReasonLabel}
          value={reason}
          options={REASONS.map(([value, key]) => ({ value, label: t[key] }))}
          onChange={setReason}
        />
        <TextField
          label={t.paymentNoteLabel}
          hint={treatment === 'credit_note' && tellsCreditReason(region) && t.creditReasonTold}
          value={note}
          onChange={setNote}
        />
        <RadioGroup
          label={t.writeOffTreatmentLabel}
          value={treatment}
          onChange={setTreatment}
          options={[
            {
              value: 'credit_note',
              label: t.writeOffTreatmentCredit,
              hint: t.writeOffVatNoteCredit.replace('{tax}', tax),
              disabled: !canCredit,
            },
            {
              value: 'expense',
              label: t.writeOffTreatmentExpense,
              hint: t.writeOffVatNoteExpense.replace('{tax}', tax),
            },
          ]}
        />
      </div>
    </Dialog>
  )
}
