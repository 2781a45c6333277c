/*
 * Turns an impact into a notice: an informative one where the bill can be replaced automatically,
 * a warning with both amounts and the reason where the user has to settle it himself. It renders
 * nothing without an impact or where the payout stays the same.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { CorrectionInvoiceImpact } from '../files/partnerHandlers'

/** What a changed report does to the bill that its principal has already got. */
export function CorrectionInvoice({ impact }: { impact: CorrectionInvoiceImpact | undefined }) {
  const { t } = useI18n()
  if (!impact?.payoutChanged) return null
  const { invoiceNumber, autoEligible, currency, reportNumbers, reasonKey } = impact
  const money = (amount: number) => formatMoney(amount, getCurrencyFormat(currency))
  // The report numbers stand in the order of the bill's job ids, and a report without a number
  // already arrives as a dash.
  const values = {
    number: invoiceNumber,
    old: money(impact.oldGross),
    new: money(impact.newGross),
    numbers: reportNumbers.join(', '),
  }
  return (
    <Notice tone={autoEligible ? 'info' : 'warning'} title={t.subCorrectionInvoiceTitle}>
      {autoEligible ? (
        <>
          <p>{fillPlaceholders(t.subCorrectionInvoiceAutoBody, values)}</p>
          {reportNumbers.length > 1 && (
            <p>{fillPlaceholders(t.subCorrectionInvoiceMultiJob, values)}</p>
          )}
        </>
      ) : (
        <>
          <p>{t.subCorrectionInvoiceManualBody}</p>
          <p>{fillPlaceholders(t.subCorrectionInvoiceDelta, values)}</p>
          {reasonKey && <p>{t[reasonKey]}</p>}
        </>
      )}
    </Notice>
  )
}
