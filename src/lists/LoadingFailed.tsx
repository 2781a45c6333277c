import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Notice } from '../ui/Notice'
import { loadInvoiceList, useInvoiceList } from './invoiceList'
import { loadEstimatesList } from './loadEstimatesList'

function loadJobsAgain() {
  void loadEstimatesList()
  if (useInvoiceList.getState().hasFailed) void loadInvoiceList()
}

/** Of jobs, or of the invoices that belong to them, unless other papers are to be read. */
export function LoadingFailed({ load = loadJobsAgain }: { load?: () => unknown }) {
  const { t } = useI18n()
  const retry = <Button onClick={() => void load()}>{t.retry}</Button>
  return (
    <Notice tone="error" action={retry} className="m-4">
      {t.errorLoadingEstimate}
    </Notice>
  )
}
