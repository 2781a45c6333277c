/*
 * Shows and changes the paid mark of one job without waiting for the store. A click is kept in
 * `entered` and passed to `toggleTechnicianPaid`; the entry covers `row.paid` until the row itself
 * changes or storing fails.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import type { TechnicianPayoutRow } from './payoutRows'
import { writeUnpaid } from './payoutTexts'
import { toggleTechnicianPaid } from './technicianActions'
import type { PayoutView } from './usePayoutView'

type Props = { row: TechnicianPayoutRow; view: PayoutView }

/** Whether he has got his money for the job. The mark is there at once, and goes if it wasn't stored. */
export function PaidMark({ row, view }: Props) {
  const { t } = useI18n()
  // `before` is what the row said at the click. On an unpaid row the entry is `paid: true, before:
  // false`; when `row.paid` turns true, it differs from `before` and the entry is dropped. Without
  // that, later changes to the row would stay covered.
  const [entered, setEntered] = useState<{ paid: boolean; before: boolean }>()
  // Once it is stored, the row tells it.
  if (entered && entered.before !== row.paid) setEntered(undefined)
  const paid = entered?.paid ?? row.paid
  // A job with an earlier payment that isn't marked as paid gets the half-set box and its open
  // rest beside it.
  const hasRest = !paid && row.paidBefore !== undefined
  const label = paid ? t.techJobsMarkUnpaid : t[hasRest ? 'techJobsMarkRest' : 'techJobsMarkPaid']
  async function mark(next: boolean) {
    setEntered({ paid: next, before: row.paid })
    try {
      await toggleTechnicianPaid(row, view.kind, view.name, next)
    } catch (failure) {
      console.error('Technician PAID toggle failed:', failure)
      setEntered(undefined)
      showToast({ text: errorText(failure), tone: 'error' })
    }
  }
  return (
    <span className="inline-flex items-center gap-x-2 whitespace-nowrap tabular-nums max-sm:flex-col max-sm:items-end">
      {hasRest && (
        <span title={t.techJobsRestTitle}>
          {t.techJobsRest} {writeUnpaid([row], view, t)}
        </span>
      )}
      <Checkbox
        checked={paid}
        indeterminate={hasRest}
        title={label}
        aria-label={`${t.techJobsColPaid}: ${row.customerCompany} ${row.plateOrVin}`}
        onChange={(next) => void mark(next)}
        className="coarse:-my-2 align-middle"
      />
    </span>
  )
}
