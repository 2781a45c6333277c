/*
 * Lists the amounts of one kind in three blocks: rows that are kept, rows that are replaced and
 * rows that are new. MoneyGroup sorts them by state and hands each block to Rows, which writes one
 * line per amount and leaves out an empty block. Money writes the figures, here and in other lists
 * of the dialog. The total below covers the new rows alone.
 */
import { Children, type ReactNode } from 'react'
import { sum } from '../../../engine/sum'
import { useI18n } from '../../../locales/LocaleProvider'
import { Badge } from '../../../ui/Badge'
import { cx } from '../../../ui/cx'
import type { ImportJob } from '../describeJob'
import type { MoneyRow } from '../plan/importPlan'

type Props = {
  title: string
  rows: readonly MoneyRow[]
  /**
   * These are shown among the replaced rows, whatever their own state says.
   */
  legacyRows?: readonly MoneyRow[]
  job: ImportJob
  /** What there is to choose and to know. */
  children?: ReactNode
}

/** One list of the job: what stays, what goes and what is new. */
export function MoneyGroup({ title, rows, legacyRows = [], job, children }: Props) {
  const { t } = useI18n()
  const of = (state: MoneyRow['state']) => rows.filter((row) => row.state === state)
  const [kept, replaced, added] = [of('kept'), [...of('replaced'), ...legacyRows], of('new')]
  // Children.toArray leaves out null, undefined and booleans, so a child written as a condition
  // that turned out false doesn't count. A group without rows still appears if there is something
  // to choose in it.
  const isEmpty = rows.length + legacyRows.length + Children.toArray(children).length === 0
  if (isEmpty) return null
  // The new rows get a caption only if other rows stand above them from which they must be told
  // apart. With one kept row of 80 and new ones of 40 and 25, the total shows 65.
  return (
    <div className="grid gap-1">
      <h4 className="flex flex-wrap items-baseline gap-x-2">
        <span className="font-semibold">{title}</span>
        <span className="text-ink-soft text-xs">{t.docImportOrderAsDocument}</span>
      </h4>
      <Rows caption={t.docImportFremdKept} rows={kept} job={job} />
      <Rows caption={t.docImportFremdReplaced} rows={replaced} job={job} isGone />
      <Rows
        caption={kept.length + replaced.length > 0 ? t.docImportFremdNew : undefined}
        rows={added}
        job={job}
      />
      {added.length > 0 && (
        <p className="border-rule flex justify-between border-t pt-1 font-semibold">
          {t.total}
          <Money amount={sum(added.map(({ price }) => price))} job={job} />
        </p>
      )}
      {children}
    </div>
  )
}

type RowsProps = {
  caption: string | undefined
  rows: readonly MoneyRow[]
  job: ImportJob
  isGone?: boolean
}

function Rows({ caption, rows, job, isGone }: RowsProps) {
  const { t } = useI18n()
  if (rows.length === 0) return null
  // Hours take precedence over ze, and 1.5 hours are written as 1.50. Both tests are against
  // undefined, so that a zero is still shown. The index serves as key because nothing here ensures
  // that labels differ.
  return (
    <div>
      {caption && <p className="text-ink-soft text-xs font-medium">{caption}</p>}
      <ul>
        {rows.map(({ label, sourceLabel, price, ze, std, fromPreviousImport }, index) => (
          <li
            key={index}
            title={sourceLabel}
            className={cx(
              'flex items-baseline gap-3 py-0.5',
              isGone && 'text-ink-soft line-through',
            )}
          >
            <span className="min-w-0 flex-1 wrap-anywhere">{label}</span>
            {fromPreviousImport && <Badge>{t.docImportFremdFromPrevious}</Badge>}
            <span className="text-ink-soft text-xs whitespace-nowrap tabular-nums">
              {std !== undefined
                ? `${std.toFixed(2)} ${t.docImportUnitStd}`
                : ze !== undefined && `${ze} ${t.docImportUnitZe}`}
            </span>
            <Money amount={price} job={job} />
          </li>
        ))}
      </ul>
    </div>
  )
}

/** The figures stand in one column, whatever the currency is called. */
export function Money({ amount, job }: { amount: number; job: ImportJob }) {
  const { prefix, number } = job.splitMoney(amount)
  // The number is aligned to the right within a minimum width, so that shorter amounts take up the
  // same room and the prefixes stay in line too.
  return (
    <span className="inline-flex shrink-0 gap-1.5 whitespace-nowrap tabular-nums">
      <span className="text-ink-soft font-normal">{prefix}</span>
      <span className="min-w-18 text-right">{number}</span>
    </span>
  )
}
