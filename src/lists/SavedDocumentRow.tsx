import { type FocusEvent, memo, useEffect, useRef, useState } from 'react'
import { shallow } from 'zustand/shallow'
import { getListDisplayDate } from '../data/jobs/jobDates'
import { getShownStatus } from '../data/jobs/jobState'
import type { EstimateRecord } from '../data/records/estimate'
import { formatDate } from '../engine/format'
import type { JobMark } from '../jobs/jobMarks'
import { useI18n } from '../locales/LocaleProvider'
import { cx } from '../ui/cx'
import { isOnRow } from '../ui/isOnRow'
import { useRegion } from '../ui/region'
import { showToast } from '../ui/toasts'
import { joinNameParts } from '../utils/joinTexts'
import { COLUMNS, ROW_GRID } from './columns'
import { type MarksOfRow, RowMarks } from './RowMarks'
import { useIsMenuOpen } from './RowMenu'
import { RowTools } from './RowTools'
import { startAction, useIsRunning } from './rowActions'
import { useRowParts } from './rowParts'
import { getAmountText, getCustomerName, getMatchedVin, getVin, shortenVin } from './rowTexts'
import { StatusSign } from './StatusSign'
import { getRowTint, isPutAside } from './statusColors'

type Props = {
  job: EstimateRecord
  marks: MarksOfRow
  isHighlighted: boolean
  /** Tints the row by its status. */
  showRowHighlight: boolean
  searchQuery: string
  /** What the insurer sees in place of the customer's total. */
  versicherungTotal: number | undefined
}

/** Marks are told anew whenever the list is drawn, and are mostly the same. */
const areSame = (before: readonly JobMark[], after: readonly JobMark[]) =>
  before.length === after.length && before.every((mark, index) => shallow(mark, after[index]))

/** One line in the office, a card on the phone. Drawn again only when something of it changed. */
export const SavedDocumentRow = memo(
  function SavedDocumentRow({ job, marks, searchQuery, versicherungTotal, ...look }: Props) {
    const row = useScrollIntoView(look.isHighlighted)
    const main = useMainAction(job)
    const { isInUse, ...use } = useRowInUse(job.id)
    return (
      <tr
        ref={row}
        onClick={(event) => isOnRow(event) && !isMarkingText() && main.onClick()}
        {...use}
        className={cx(
          LAZY,
          ROW_GRID,
          ROW,
          look.showRowHighlight && getRowTint(job),
          isPutAside(job) && 'doc-row-muted',
          look.isHighlighted && 'ring-[2.5px] ring-amber-400 ring-inset',
        )}
      >
        <Customer job={job} searchQuery={searchQuery} {...main} />
        <td className={COLUMNS.status}>
          <StatusSign status={getShownStatus(job)} />
        </td>
        <Vehicle job={job} />
        <td className={cx(COLUMNS.marks, 'flex min-w-0 items-center gap-1.5 lg:justify-end')}>
          <RowMarks jobId={job.id} marks={marks} />
        </td>
        <Amount job={job} insurerTotal={versicherungTotal} />
        <td className={cx(COLUMNS.number, 'text-ink-soft tabular-nums')}>{job.reportNumber}</td>
        <td className={cx(COLUMNS.date, 'text-ink-soft tabular-nums')}>
          <span className={isInUse ? 'lg:hidden' : undefined}>
            <ListDate job={job} />
          </span>
          {isInUse && (
            <span className="flex justify-end max-lg:hidden">
              <RowTools job={job} />
            </span>
          )}
        </td>
      </tr>
    )
  },
  ({ marks: before, ...one }, { marks: after, ...other }) =>
    shallow(one, other) && areSame(before.signs, after.signs) && areSame(before.words, after.words),
)

/** Somebody copies a number or a name. */
const isMarkingText = () => getSelection()?.isCollapsed === false

type Main = { hint: string | undefined; onClick: () => void }

/** A reason against it is told when it is asked for: a finger sees no title. */
function useMainAction(job: EstimateRecord): Main {
  const { t } = useI18n()
  const { main } = useRowParts()
  const { label = '', disabled } = main.describe(job, t) ?? {}
  return {
    hint: disabled ? label : undefined,
    onClick: () => (disabled ? showToast({ text: label }) : void startAction(job.id, main, label)),
  }
}

/** Only then a row carries its buttons: a page holds up to a thousand. */
function useRowInUse(jobId: string) {
  const [isPointedAt, setPointedAt] = useState(false)
  const [hasFocus, setFocus] = useState(false)
  const isMenuOpen = useIsMenuOpen(jobId)
  const isRunning = useIsRunning(jobId)
  return {
    isInUse: isPointedAt || hasFocus || isMenuOpen || isRunning,
    onMouseEnter: () => setPointedAt(true),
    onMouseLeave: () => setPointedAt(false),
    onFocus: () => setFocus(true),
    onBlur: ({ currentTarget, relatedTarget }: FocusEvent) =>
      setFocus(currentTarget.contains(relatedTarget)),
  }
}

function useScrollIntoView(isHighlighted: boolean) {
  const row = useRef<HTMLTableRowElement>(null)
  useEffect(() => {
    if (isHighlighted) row.current?.scrollIntoView({ behavior: 'smooth', block: 'center' })
  }, [isHighlighted])
  return row
}

type CustomerProps = Pick<Props, 'job' | 'searchQuery'> & Main

function Customer({ job, searchQuery, hint, onClick }: CustomerProps) {
  const { t } = useI18n()
  const vin = getMatchedVin(job, searchQuery)
  const name = getCustomerName(job)
  return (
    <td className={cx(COLUMNS.customer, 'flex min-w-0 items-center gap-1.5')}>
      <button
        type="button"
        data-row={job.id}
        title={hint ?? name}
        aria-disabled={hint !== undefined}
        onClick={onClick}
        className={cx('truncate text-left', name ? 'font-semibold' : 'text-ink-soft')}
      >
        {name || t.noCustomer}
      </button>
      {vin && (
        <span title={vin} className="text-ink-soft shrink-0">
          VIN {shortenVin(vin)}
        </span>
      )}
    </td>
  )
}

function Vehicle({ job }: { job: EstimateRecord }) {
  const { make, model } = job.estimatePayload?.vehicle ?? {}
  const plate = job.rego?.trim()
  const car = joinNameParts(make, model)
  return (
    <>
      <td
        title={plate || getVin(job)}
        className={cx(COLUMNS.plate, 'whitespace-nowrap tabular-nums max-lg:empty:hidden')}
      >
        {plate || shortenVin(getVin(job))}
      </td>
      <td title={car} className={cx(COLUMNS.vehicle, 'max-lg:text-ink-soft truncate')}>
        {car}
      </td>
      <td title={job.insurance} className={cx(COLUMNS.insurer, 'text-ink-soft truncate')}>
        {job.insurance}
      </td>
    </>
  )
}

type AmountProps = { job: EstimateRecord; insurerTotal: number | undefined }

function Amount({ job, insurerTotal }: AmountProps) {
  const region = useRegion()
  return (
    <td
      className={cx(
        COLUMNS.amount,
        'whitespace-nowrap font-semibold tabular-nums',
        insurerTotal !== undefined && 'text-blue-700',
      )}
    >
      {getAmountText(job, insurerTotal ?? job.totalCHF, region)}
    </td>
  )
}

/** The phone has no room for the year. */
function ListDate({ job }: { job: EstimateRecord }) {
  const date = formatDate(getListDisplayDate(job)) || formatDate(job.createdAt)
  const year = /[-/]?\d{4}$/.exec(date)?.[0] ?? ''
  return (
    <>
      {date.slice(0, date.length - year.length)}
      <span className="max-lg:hidden">{year}</span>
    </>
  )
}

/** Rows out of sight are neither laid out nor painted. */
const LAZY =
  '[content-visibility:auto] [contain-intrinsic-size:auto_3.75rem] lg:[contain-intrinsic-size:auto_2rem]'

const ROW =
  'relative cursor-pointer border-rule border-b py-2.5 transition-shadow duration-700 hover:bg-quiet has-[[data-row]:focus-visible]:bg-accent-soft lg:h-control lg:py-0'
