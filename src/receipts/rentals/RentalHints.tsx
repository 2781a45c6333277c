/*
 * Gathers the notices above the form of an agreement: which one it replaces, whether the change
 * calls for a new signature, and whether a bill stands in the way. The last one offers a button
 * that leaves the form and opens the bill.
 */
import { showRentalBill } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import type { RentalTarget } from './rentalTarget'

type Props = {
  target: RentalTarget
  /** What was signed is changed. */
  isReissue: boolean
  /**
   * Resolves to false when the user is to stay in the form; the bill is then not opened.
   */
  onLeave: () => Promise<boolean>
}

/** What to know before an agreement is corrected or replaced. */
export function RentalHints({ target, isReissue, onLeave }: Props) {
  const { existing, reissueOf, bill } = target
  const { t } = useI18n()
  // Judged by the stored agreement, not by what is being typed. Needs a signature of some kind and
  // no end date, and gives way to the reissue notice.
  const isOpenEnded = existing && !existing.endDate && existing.signatureType !== 'none'
  const goToBill = async () => {
    if (bill && (await onLeave())) showRentalBill(bill)
  }
  // The numbers are put in by a function, because replace would read a dollar sign in a plain
  // string as a pattern.
  return (
    <div className="grid gap-2 empty:hidden">
      {reissueOf && (
        <p className="text-ink-soft">
          {t.rentalReissueOf.replace('{nummer}', () => reissueOf.rentalNumber ?? '')}
        </p>
      )}
      {isReissue && <Notice tone="warning">{t.rentalReissueNeeded}</Notice>}
      {isOpenEnded && !isReissue && <Notice>{t.rentalEditOpenEndedHint}</Notice>}
      {bill && (
        <Notice
          tone="warning"
          action={
            <Button size="sm" onClick={() => void goToBill()}>
              {bill.kind === 'invoice' ? t.rentalOpenInvoice : t.rentalOpenReceipt}
            </Button>
          }
        >
          {bill.kind === 'invoice'
            ? t.rentalInvoicedFieldsLockedHint
            : t.rentalEditBlockedReceipted.replace('{nummer}', () => bill.number)}
        </Notice>
      )}
    </div>
  )
}
