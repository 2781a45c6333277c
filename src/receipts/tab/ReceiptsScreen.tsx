/*
 * Shows the receipts by filling the shared PapersScreen with their list, rules and table, and with
 * the warnings about double ones on top. While there are none, a hint leads to the finished work
 * reports.
 */
import { ReceiptText } from 'lucide-react'
import { loadReceiptList, useReceiptList } from '../../lists/receiptList'
import { showReports } from '../../lists/switchDocumentTab'
import { useEmptyText } from '../../lists/tabTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { EmptyState } from '../../ui/EmptyState'
import { DoubleReceipts } from './DoublePapers'
import { PapersScreen } from './PapersScreen'
import { ReceiptTable } from './ReceiptTable'
import { RECEIPT_RULES } from './receiptRules'

/** All receipts: what was paid on the spot, and the papers for it. */
export function ReceiptsScreen() {
  // receipts is undefined until the first were read, which PapersScreen takes as still loading or
  // failed, not as empty.
  const { receipts, isIncomplete, hasFailed } = useReceiptList()
  return (
    <PapersScreen
      papers={receipts}
      isIncomplete={isIncomplete}
      hasFailed={hasFailed}
      load={loadReceiptList}
      rules={RECEIPT_RULES}
      Table={ReceiptTable}
      notice={<DoubleReceipts />}
    >
      <FirstReceiptHint />
    </PapersScreen>
  )
}

/** Receipts begin with a job that is done. */
function FirstReceiptHint() {
  const { t } = useI18n()
  // 'Erledigt' is a filter value and not a text to show, so it is not translated, unlike the
  // label.
  const showFinished = (
    <Button onClick={() => showReports({ filterStatus: 'Erledigt' })}>{t.arbeitsrapporte}</Button>
  )
  return (
    <EmptyState icon={ReceiptText} title={useEmptyText()} action={showFinished}>
      {t.receiptsFirstHint}
    </EmptyState>
  )
}
