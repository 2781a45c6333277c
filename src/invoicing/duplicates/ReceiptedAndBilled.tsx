/*
 * Shows jobs that have both a receipt and an invoice, with a panel for each job. Receipt lines
 * come first, marked as kept and with a button to open them. The invoices below go to SurplusCopy
 * with isKept false, which recommends removing them unless they have payments. No state is held
 * here, so a panel lasts as long as useReceiptedTwice returns its group.
 */
import { useReceiptedTwice } from '../../lists/doublePapers'
import { showReceipt } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { DuplicateLine, DuplicatePanel, describePaper } from './DuplicatePanel'
import { SurplusCopy } from './SurplusCopy'

/** Of receipt and invoice the invoice goes: the customer holds the receipt. */
export function ReceiptedAndBilled() {
  const { t } = useI18n()
  // A group without invoices has nothing to remove, so it gets no panel.
  return useReceiptedTwice()
    .filter(({ invoices }) => invoices.length > 0)
    .map(({ jobId, jobLabel, receipts, invoices }) => (
      <DuplicatePanel
        key={jobId}
        title={t.duplicateReceiptedTitle.replace('{job}', () => jobLabel)}
        hint={t.duplicateReceiptedHint}
      >
        {receipts.map((receipt) => (
          <DuplicateLine
            key={receipt.id}
            invoice={describePaper(receipt)}
            label={receipt.receiptNumber}
          >
            <Button size="sm" variant="ghost" onClick={() => showReceipt(receipt)}>
              {t.rentalOpenReceipt}
            </Button>
            <Badge tone="green">{t.duplicateKeepsBadge}</Badge>
          </DuplicateLine>
        ))}
        {invoices.map((invoice) => (
          <DuplicateLine key={invoice.id} invoice={invoice} label={invoice.invoiceNumber}>
            <SurplusCopy invoice={invoice} isKept={false} />
          </DuplicateLine>
        ))}
      </DuplicatePanel>
    ))
}
