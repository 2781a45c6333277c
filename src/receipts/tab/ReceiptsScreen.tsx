import { ReceiptText } from 'lucide-react'
import { useEffect } from 'react'
import { DocumentsPagingBar } from '../../lists/DocumentsPagingBar'
import { DocumentsToolbar } from '../../lists/DocumentsToolbar'
import { ListSpinner } from '../../lists/ListSpinner'
import { chooseShowArchived } from '../../lists/listChoices'
import { NothingFound } from '../../lists/NothingFound'
import { RowMenu } from '../../lists/RowMenu'
import { loadReceiptList, useReceiptList } from '../../lists/receiptList'
import { showReports } from '../../lists/switchDocumentTab'
import { useEmptyText } from '../../lists/tabTexts'
import { useShowArchived } from '../../lists/useDocumentList'
import { useKeptFocus } from '../../lists/useKeptFocus'
import { RowsPerPage } from '../../lists/ViewFields'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Card } from '../../ui/Card'
import { Checkbox } from '../../ui/Checkbox'
import { EmptyState } from '../../ui/EmptyState'
import { ReceiptSums } from './ReceiptSums'
import { ReceiptTable } from './ReceiptTable'
import { useReceiptPage } from './useReceiptPage'

/** All receipts: what was paid on the spot, and the papers for it. */
export function ReceiptsScreen() {
  const { t } = useI18n()
  const isRead = useReceiptList(({ receipts }) => receipts !== undefined)
  useEffect(() => void loadReceiptList(), [])
  return (
    <>
      <main {...useKeptFocus()} className="mx-auto max-w-7xl sm:p-4">
        <h1 className="sr-only">{t.tabQuittungen}</h1>
        <Card flush>{isRead ? <Receipts /> : <ListSpinner />}</Card>
      </main>
      <RowMenu />
    </>
  )
}

function Receipts() {
  const { receipts = [], isIncomplete } = useReceiptList()
  const { counts, shown, rows, place, sort, onSort } = useReceiptPage(receipts)
  if (receipts.length === 0) return <FirstReceiptHint />
  return (
    <>
      <DocumentsToolbar
        counts={counts}
        total={place.total}
        view={<ViewFields total={place.total} />}
      />
      {!isIncomplete && <ReceiptSums shown={shown} />}
      {rows.length > 0 && <ReceiptTable rows={rows} sort={sort} onSort={onSort} />}
      {isIncomplete && <ListSpinner />}
      {rows.length === 0 && !isIncomplete && <NothingFound isTabEmpty={false} />}
      <DocumentsPagingBar {...place} />
    </>
  )
}

function ViewFields({ total }: { total: number }) {
  const { t } = useI18n()
  return (
    <>
      <RowsPerPage total={total} />
      <Checkbox
        label={t.archiviertAnzeigen}
        checked={useShowArchived()}
        onChange={(isShown) => chooseShowArchived('quittung', isShown)}
      />
    </>
  )
}

/** Receipts begin with a job that is done. */
function FirstReceiptHint() {
  const { t } = useI18n()
  const showFinished = (
    <Button onClick={() => showReports({ filterStatus: 'Erledigt' })}>{t.arbeitsrapporte}</Button>
  )
  return (
    <EmptyState icon={ReceiptText} title={useEmptyText()} action={showFinished}>
      {t.receiptsFirstHint}
    </EmptyState>
  )
}
