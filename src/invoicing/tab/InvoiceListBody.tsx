/*
 * Lays out the invoice tab: toolbar, sums, table or empty state, paging, and the bar for selected
 * invoices. useInvoicePage supplies the invoices at several stages, and each part takes the one it
 * needs: the filter fields get `listed`, the sums and the selection `shown`, the table just
 * `rows`. The actions come from outside in `parts`; the table gets them whole, the selection just
 * the batch.
 */
import { FileText, Plus, SearchX } from 'lucide-react'
import { DocumentsPagingBar } from '../../lists/DocumentsPagingBar'
import { DocumentsToolbar } from '../../lists/DocumentsToolbar'
import { HitsElsewhere } from '../../lists/HitsElsewhere'
import { showReports } from '../../lists/switchDocumentTab'
import { useEmptyText } from '../../lists/tabTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { EmptyState } from '../../ui/EmptyState'
import { IconButton } from '../../ui/IconButton'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { manualInvoiceTarget } from '../manual/manualTarget'
import { InvoiceFilterFields, InvoiceViewFields } from './InvoiceFilterFields'
import { InvoiceSelection } from './InvoiceSelection'
import { InvoiceSums } from './InvoiceSums'
import { InvoiceTable } from './InvoiceTable'
import type { InvoiceParts } from './invoiceParts'
import { useInvoicePage } from './useInvoicePage'

/**
 * Shared by both create buttons, of which CSS shows one at a time: the one with text from the `sm`
 * width up, the icon below it.
 */
const startManualInvoice = () => manualInvoiceTarget.open({})

export function InvoiceListBody({ parts }: { parts: InvoiceParts }) {
  const { t } = useI18n()
  // When `rows` is empty, `all` decides what is said: with 12 invoices in `all` the search found
  // nothing, with 0 the hint for the first invoice appears. `place` holds the paging data, and its
  // total also goes to the toolbar and the view fields.
  const { all, listed, counts, shown, rows, place } = useInvoicePage()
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
          {all.length > 0 ? (
            <EmptyState icon={SearchX} title={t.keinTreffer} />
          ) : (
            <FirstInvoiceHint />
          )}
        </HitsElsewhere>
      )}
      <DocumentsPagingBar {...place} />
      <InvoiceSelection shown={shown} batch={parts.batch} />
    </>
  )
}

/** Invoices begin with jobs that are done. */
function FirstInvoiceHint() {
  const { t } = useI18n()
  // Switches to the reports with the status 'Erledigt'. The button bears the same word that is
  // filled into the hint as `reports`, so the reader finds what the text speaks of.
  const showFinished = (
    <Button onClick={() => showReports({ filterStatus: 'Erledigt' })}>{t.arbeitsrapporte}</Button>
  )
  return (
    <EmptyState icon={FileText} title={useEmptyText()} action={showFinished}>
      {fillPlaceholders(t.invoicesFirstHint, {
        reports: t.arbeitsrapporte,
        manual: t.manualInvoiceCreate,
      })}
    </EmptyState>
  )
}
