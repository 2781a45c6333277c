import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Notice } from '../ui/Notice'
import { loadInvoiceList, useInvoiceList } from './invoiceList'
import { loadEstimatesList } from './loadEstimatesList'

/** Of jobs, or of the invoices that belong to them. */
export function LoadingFailed() {
  const { t } = useI18n()
  const loadAgain = () => {
    void loadEstimatesList()
    if (useInvoiceList.getState().hasFailed) void loadInvoiceList()
  }
  const retry = <Button onClick={loadAgain}>{t.retry}</Button>
  return (
    <Notice tone="error" action={retry} className="m-4">
      {t.errorLoadingEstimate}
    </Notice>
  )
}
