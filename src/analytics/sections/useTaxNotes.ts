import { getVatLabel } from '../../engine/regions/regionTexts'
import { useReceiptList } from '../../lists/receiptList'
import { useI18n } from '../../locales/LocaleProvider'
import { useRegion } from '../../ui/region'

/** Customers pay the tax, technicians have no part in it: two amounts for one job are both right. */
export function useTaxNotes() {
  const { t } = useI18n()
  const tax = getVatLabel(t, useRegion())
  const write = (text: string) => text.replace('{tax}', tax)
  const included = write(t.analyticsInclTax)
  const hasReceipts = useReceiptList(({ receipts }) => Boolean(receipts?.length))
  const ofInvoices = hasReceipts ? t.analyticsWithoutReceipts : undefined
  return {
    included,
    /** What was paid at the counter is no invoice. */
    ofInvoices,
    billed: [included, ofInvoices].filter(Boolean).join(', '),
    excluded: write(t.analyticsExclTax),
    ofInsurers: write(t.analyticsInsurerTax),
  }
}
