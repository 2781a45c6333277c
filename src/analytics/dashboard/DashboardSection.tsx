import type { LucideIcon } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { writeEntryCount } from '../../locales/writeEntryCount'
import { Card } from '../../ui/Card'
import { cx } from '../../ui/cx'
import { Table, type TableProps } from '../../ui/Table'

/** The figure above leads to all of them. */
const SHOWN_ROWS = 5

type Props<Row> = Omit<TableProps<Row>, 'label' | 'rows' | 'empty'> & {
  icon: LucideIcon
  title: string
  emptyMessage: string
  /** Missing until they are known. */
  rows: readonly Row[] | undefined
  /** For the time before it appears. */
  className: string
}

/** The first few of those that wait for the same thing. */
export function DashboardSection<Row>({
  icon: Icon,
  title,
  emptyMessage,
  rows,
  className,
  ...table
}: Props<Row>) {
  const { t } = useI18n()
  const all = rows ?? []
  const shown = all.slice(0, SHOWN_ROWS)
  const look = cx('transition-opacity duration-400 starting:opacity-0', className)
  if (shown.length === 0) {
    return (
      <Card flush className={look}>
        <p className="text-ink-soft flex min-h-11 items-center gap-2 px-4">
          <Icon aria-hidden strokeWidth={1.5} className="animate-bob size-4" />
          {rows ? emptyMessage : title}
        </p>
      </Card>
    )
  }
  return (
    <Card
      flush
      title={title}
      action={
        <span className="text-ink-soft tabular-nums">
          {countShown(shown.length, all.length, t)}
        </span>
      }
      className={cx(look, '[&_table]:table-fixed')}
    >
      <Table {...table} isWide label={title} rows={shown} />
    </Card>
  )
}

/** The figure above says how many there are; the same word for less would contradict it. */
const countShown = (shown: number, all: number, t: TextTable) =>
  shown < all
    ? t.progressCountOf.replace('{cur}', `${shown}`).replace('{total}', `${all}`)
    : writeEntryCount(shown, t)
