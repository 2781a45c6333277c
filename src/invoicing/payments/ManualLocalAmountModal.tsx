/*
 * Asks how much came in, in the currency of the region, for an invoice written in another one, and
 * stores that amount with a note. The invoice comes from homeAmountTarget, and closing that target
 * takes the dialog away. Saving and clearing share one path, which differs in the amount alone.
 */
import { useState } from 'react'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { NumberField } from '../../ui/NumberField'
import { useRegion } from '../../ui/region'
import { TextField } from '../../ui/TextField'
import { OwedFigures } from './OwedFigures'
import { homeAmountTarget, type OwedInvoice } from './paymentTargets'
import { recordHomeAmount } from './recordHomeAmount'

/**
 * Shows nothing while no invoice is targeted. The key gives another invoice fresh fields instead
 * of the amount typed for the last one.
 */
export function ManualLocalAmountModal() {
  const owed = homeAmountTarget.use()
  return owed && <HomeAmount key={owed.id} owed={owed} />
}

function HomeAmount({ owed }: { owed: OwedInvoice }) {
  const { t } = useI18n()
  const home = getDefaultCurrencyCode(useRegion())
  const write = (text: string) => text.replaceAll('{currency}', home)
  const { id, invoice } = owed
  const [amount, setAmount] = useState(invoice.manualChfAmount)
  const [note, setNote] = useState(invoice.manualChfNote ?? '')
  // An undefined amount is how the clear button removes the stored one. A note of mere spaces is
  // handed over as undefined.
  const save = async (received: number | undefined) => {
    await recordHomeAmount(id, received, note.trim() || undefined)
    // Comes after the await, so the dialog stays open with what was typed if storing fails.
    homeAmountTarget.close()
  }
  return (
    <Dialog
      size="sm"
      title={write(t.manualLocalAmountTitle)}
      onClose={homeAmountTarget.close}
      onSubmit={() => save(amount)}
      footer={
        <>
          {invoice.manualChfAmount !== undefined && (
            <Button variant="ghost" className="mr-auto" onClick={() => save(undefined)}>
              {t.manualChfClear}
            </Button>
          )}
          <Button onClick={homeAmountTarget.close}>{t.cancel}</Button>
          <Button variant="primary" type="submit">
            {t.save}
          </Button>
        </>
      }
    >
      <div className="grid gap-3">
        <p>{write(t.manualLocalAmountIntro)}</p>
        <OwedFigures owed={owed} />
        <NumberField
          autoFocus
          fixed
          min={0}
          label={write(t.manualLocalAmountLabel)}
          unit={home}
          value={amount}
          onChange={setAmount}
        />
        <TextField
          label={t.manualChfNoteLabel}
          placeholder={t.manualChfNotePlaceholder}
          value={note}
          onChange={setNote}
        />
      </div>
    </Dialog>
  )
}
