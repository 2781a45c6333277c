import { useI18n } from '../../locales/LocaleProvider'
import { hasGoneOut, hasPayments } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { Badge } from '../../ui/Badge'
import { DuplicateButton } from './DuplicateButton'

/** What has gone out is cancelled instead. */
const removeCopy = async (id: string) =>
  (await import('../takingBack/deleteInvoices')).deleteInvoices([id])

/** Of two invoices for one job, one goes: nobody should pay twice. Whoever has paid one is not told to. */
export function SurplusCopy({ invoice, isKept }: { invoice: InvoiceRecord; isKept: boolean }) {
  const { t } = useI18n()
  const isOut = hasGoneOut(invoice)
  const title = isOut ? undefined : t.duplicateDeleteCopyTooltip
  const remove = () => removeCopy(invoice.id)
  return isKept || hasPayments(invoice) ? (
    <>
      <DuplicateButton variant="ghost" title={title} onPress={remove}>
        {isOut ? t.stornieren : t.duplicateDeleteInsteadLink}
      </DuplicateButton>
      {isKept && <Badge tone="green">{t.duplicateKeepsBadge}</Badge>}
    </>
  ) : (
    <>
      <Badge>{t.duplicateRecommendedTag}</Badge>
      <DuplicateButton title={title} onPress={remove}>
        {isOut ? t.stornieren : t.duplicateDeleteCopy}
      </DuplicateButton>
    </>
  )
}
