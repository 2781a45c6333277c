import { useI18n } from '../locales/LocaleProvider'
import type { TextKey, TextTable } from '../locales/types'
import { cx } from '../ui/cx'
import { showInStrip } from '../ui/showInStrip'
import { UNBILLED } from './filterJobs'
import { getGroupLabel } from './groupByStatus'
import { DELIVERED, OPEN, OVERDUE } from './invoiceList'
import { chooseFilter, useListChoices } from './listChoices'
import type { StatusCounts } from './useDocumentList'

/** What no document has as its status. */
const OTHERS: { readonly [choice: string]: TextKey } = {
  all: 'alle',
  [UNBILLED]: 'unbilledRowBadge',
  [OPEN]: 'invoiceTableOutstanding',
  [DELIVERED]: 'dashRechnungenZugestellt',
  [OVERDUE]: 'dashOverdue',
  planned: 'rentalStatusPlanned',
  running: 'rentalStatusRunning',
  returned: 'rentalStatusReturned',
}

export function getStatusChoiceLabel(status: string, t: TextTable) {
  const key = OTHERS[status]
  const label = key ? t[key] : getGroupLabel(status, t)
  // Invoices and their credit notes stand in one list, and are both "created" or "paid".
  return status.startsWith('Gutschrift ') ? `${t.gutschrift}: ${label}` : label
}

/** The statuses that there are. */
export function StatusFilter({ counts }: { counts: StatusCounts }) {
  const { t } = useI18n()
  const chosen = useListChoices((choices) => choices.filters.filterStatus)
  // What leaves jobs out stays in sight.
  const offered = new Set([...counts.keys(), chosen])
  return (
    <fieldset
      aria-label={t.status}
      className="-mx-2 flex min-w-0 [scrollbar-width:none] gap-1 overflow-x-auto max-lg:order-2 max-lg:flex-1 max-lg:basis-1/2"
    >
      {[...offered].map((status) => (
        <button
          key={status}
          ref={status === chosen ? showInStrip : undefined}
          type="button"
          aria-pressed={status === chosen}
          onClick={() => chooseFilter({ filterStatus: status })}
          className={cx(STATUS, status === chosen ? 'bg-accent-soft text-accent' : 'hover:bg-desk')}
        >
          {getStatusChoiceLabel(status, t)}
          <span className={cx('font-normal', status !== chosen && 'text-ink-soft')}>
            {counts.get(status) ?? 0}
          </span>
        </button>
      ))}
    </fieldset>
  )
}

const STATUS =
  'flex h-control shrink-0 items-center gap-1.5 rounded-md px-2.5 font-medium tabular-nums -outline-offset-2'
