import { FileText, Plus, SearchX } from 'lucide-react'
import { DocumentsPagingBar } from '../../lists/DocumentsPagingBar'
import { DocumentsToolbar } from '../../lists/DocumentsToolbar'
import { HitsElsewhere } from '../../lists/HitsElsewhere'
import { useEmptyText } from '../../lists/tabTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { EmptyState } from '../../ui/EmptyState'
import { IconButton } from '../../ui/IconButton'
import { manualInvoiceTarget } from '../manual/manualTarget'
import { InvoiceFilterFields, InvoiceViewFields } from './InvoiceFilterFields'
import { InvoiceSelection } from './InvoiceSelection'
import { InvoiceSums } from './InvoiceSums'
import { InvoiceTable } from './InvoiceTable'
import type { InvoiceParts } from './invoiceParts'
import { useInvoicePage } from './useInvoicePage'

const startManualInvoice = () => manualInvoiceTarget.open({})

export function InvoiceListBody({ parts }: { parts: InvoiceParts }) {
  const { t } = useI18n()
  const { all, listed, counts, shown, rows, place } = useInvoicePage()
  const emptyText = useEmptyText()
  return (
    <>
      <DocumentsToolbar
        counts={counts}
        total={place.total}
        filters={<InvoiceFilterFields listed={listed} />}
        view={<InvoiceViewFields total={place.total} />}
      >
        <Button icon={Plus} className="mr-2 max-sm:hidden" onClick={startManualInvoice}>
          {t.manualInvoiceCreate}
        </Button>
        <IconButton
          icon={Plus}
          className="sm:hidden"
          label={t.manualInvoiceCreate}
          onClick={startManualInvoice}
        />
      </DocumentsToolbar>
      <InvoiceSums shown={shown} all={all} />
      {rows.length > 0 ? (
        <InvoiceTable rows={rows} parts={parts} />
      ) : (
        <HitsElsewhere>
          <EmptyState
            icon={all.length > 0 ? SearchX : FileText}
            title={all.length > 0 ? t.keinTreffer : emptyText}
          />
        </HitsElsewhere>
      )}
      <DocumentsPagingBar {...place} />
      <InvoiceSelection shown={shown} batch={parts.batch} />
    </>
  )
}
