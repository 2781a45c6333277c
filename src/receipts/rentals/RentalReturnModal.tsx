/*
 * Asks for the day on which a car came back and records it. The dialog is open as long as
 * rentalReturnTarget holds an agreement, and closing it clears that target.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { Button } from '../../ui/Button'
import { DateField } from '../../ui/DateField'
import { Dialog } from '../../ui/Dialog'
import { NumberedTitle } from '../../ui/NumberedTitle'
import { todayIso } from '../../utils/days'
import { recordReturn } from './recordReturn'
import { rentalReturnTarget } from './rentalTarget'

export function RentalReturnModal() {
  const rental = rentalReturnTarget.use()
  // The key starts the dialog afresh for another agreement, so a day picked for the one before
  // isn't carried over.
  return rental && <Return key={rental.id} rental={rental} />
}

function Return({ rental: { id, rentalNumber } }: { rental: RentalAgreementRecord }) {
  const { t } = useI18n()
  // Undefined once the field is emptied, which disables the confirm button.
  const [day, setDay] = useState<string | undefined>(todayIso())
  const { close } = rentalReturnTarget
  const record = async () => {
    if (!day) return
    // Awaited before closing: if recording fails, close isn't reached and the dialog keeps the
    // chosen day.
    await recordReturn(id, day)
    close()
  }
  return (
    <Dialog
      size="sm"
      title={<NumberedTitle number={rentalNumber}>{t.rentalRecordReturn}</NumberedTitle>}
      closeOnBackdrop
      onClose={close}
      onSubmit={record}
      footer={
        <>
          <Button onClick={close}>{t.cancel}</Button>
          <Button variant="primary" type="submit" disabled={!day}>
            {t.rentalRecordReturnConfirm}
          </Button>
        </>
      }
    >
      <DateField
        autoFocus
        label={t.rentalReturnDateLabel}
        hint={t.rentalReturnDateHint}
        value={day}
        onChange={setDay}
      />
    </Dialog>
  )
}
