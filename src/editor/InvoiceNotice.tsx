import { isSplitOrSubTypeInvoice } from '../engine/invoiceTotals'
import { useI18n } from '../locales/LocaleProvider'
import { keepsAmounts, keptBillText } from '../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../records/types/invoice'
import { useOpenJob } from '../state/openJob'
import { pendingReplacementInvoice } from '../state/pendingReplacement'
import { Button } from '../ui/Button'
import { Notice } from '../ui/Notice'
import { useIsPriceLocked, useLinkedInvoice } from './shared/useLinkedInvoice'

/** What the invoice of the open job means for its entries. */
export function InvoiceNotice() {
  const { t } = useI18n()
  const invoice = useLinkedInvoice()
  const isLocked = useIsPriceLocked()
  const jobId = useOpenJob((job) => job.currentEstimateId)
  const pending = pendingReplacementInvoice.use()
  if (invoice && isLocked) return <LockNotice invoice={invoice} />
  if (invoice) {
    const number = invoice.invoiceNumber || t.draftBadge
    return (
      <Notice>
        {keepsAmounts(invoice)
          ? t[keptBillText(invoice)].replace('{nummer}', number)
          : `${number}: ${t.linkedInvoiceEditWarning}`}
      </Notice>
    )
  }
  if (!pending || !jobId || !pending.jobIds.includes(jobId)) return null
  const hint = t.pendingReInvoiceHint.replace('{nummer}', pending.replacedNumber)
  return <Notice tone="warning">{hint}</Notice>
}

function LockNotice({ invoice }: { invoice: InvoiceRecord }) {
  const { t } = useI18n()
  const cancel = async (after: 'edit' | 'nothing') => {
    const { askToCancelInvoice } = await import('../invoicing/takingBack/cancelInvoice')
    await askToCancelInvoice(invoice.id, after)
  }
  return (
    <Notice
      tone="warning"
      title={t.lockBannerTitle.replace('{nummer}', invoice.invoiceNumber ?? '')}
    >
      <p>{t.lockBannerEditableHint}</p>
      <div className="mt-2 flex flex-wrap items-center gap-2">
        <span>{t.lockBannerChangeAmounts}</span>
        {!isSplitOrSubTypeInvoice(invoice) && (
          <Button size="sm" title={t.stornierenUndBearbeitenHint} onClick={() => cancel('edit')}>
            {t.stornierenUndBearbeiten}
          </Button>
        )}
        <Button size="sm" title={t.rechnungStornierenHint} onClick={() => cancel('nothing')}>
          {t.cancelInvoiceAction}
        </Button>
      </div>
    </Notice>
  )
}
