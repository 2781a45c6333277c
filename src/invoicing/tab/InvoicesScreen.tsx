/*
 * Shows the list of invoices once it has been read, and until then either a spinner or the
 * failure. It also starts the check of the work folder, whose answer decides later whether an
 * incomplete number counts as unverified.
 */
import { useInvoiceList } from '../../lists/invoiceList'
import { ListAwaited } from '../../lists/ListSpinner'
import { LoadingFailed } from '../../lists/LoadingFailed'
import { RowMenu } from '../../lists/RowMenu'
import { useKeptFocus } from '../../lists/useKeptFocus'
import { useI18n } from '../../locales/LocaleProvider'
import { Card } from '../../ui/Card'
import { DuplicateInvoices } from '../duplicates/DuplicateInvoices'
import { InvoiceListBody } from './InvoiceListBody'
import type { InvoiceParts } from './invoiceParts'
import { useWorkFolderCheck } from './workFolderInUse'

/** All invoices and credit notes: who still owes what, and what to do about it. */
export function InvoicesScreen({ parts }: { parts: InvoiceParts }) {
  const { t } = useI18n()
  // An empty list counts as read. This is asked before the failure, so a list that is there stays
  // on screen even when `hasFailed` is set.
  const isRead = useInvoiceList(({ invoices }) => invoices !== undefined)
  const hasFailed = useInvoiceList((list) => list.hasFailed)
  const missing = hasFailed ? <LoadingFailed /> : <ListAwaited />
  useWorkFolderCheck()
  return (
    <>
      <main {...useKeptFocus()} className="mx-auto max-w-7xl sm:p-4">
        <h1 className="sr-only">{t.rechnungen}</h1>
        <DuplicateInvoices />
        <Card flush>{isRead ? <InvoiceListBody parts={parts} /> : missing}</Card>
      </main>
      <RowMenu />
    </>
  )
}
