import { type FocusEvent, type MouseEvent, memo, useEffect, useRef, useState } from 'react'
import { shallow } from 'zustand/shallow'
import { formatDate } from '../engine/format'
import type { JobMark } from '../jobs/jobMarks'
import { useI18n } from '../locales/LocaleProvider'
import { getListDisplayDate } from '../records/jobs/jobDates'
import type { EstimateRecord } from '../records/types/estimate'
import { cx } from '../ui/cx'
import { isOnRow } from '../ui/isOnRow'
import { offerFocus } from '../ui/offerFocus'
import { useRegion } from '../ui/region'
import { joinNameParts } from '../utils/joinTexts'
import { CardTools } from './CardTools'
import { canSelect, isSelectingByTap } from './canSelect'
import { COLUMNS, ROW_GRID } from './columns'
import { leaveRow, pointAt, useIsPointedAt } from './pointedRow'
import { type MarksOfRow, RowMarks } from './RowMarks'
import { useIsMenuOpen } from './RowMenu'
import { RowTools } from './RowTools'
import { pressAction, useIsRunning } from './rowActions'
import { useRowParts } from './rowParts'
import { getAmountText, getCustomerName, getMatchedVin, getVin, shortenVin } from './rowTexts'
import { JobBox } from './SelectBox'
import { StatusChoice } from './StatusChoice'
import { enterRow, selectUpTo, toggleSelected, useIsSelecting, useSelection } from './selection'
import { getRowTint, isPutAside } from './statusColors'

type Props = {
  job: EstimateRecord
  /** The workshop that the job is shared with, where that is asked for. */
  subCompany?: string | undefined
  marks: MarksOfRow
  isHighlighted: boolean
  /** Tints the row by its status. */
  showRowHighlight: boolean
  searchQuery: string
  /** What the insurer sees in place of the customer's total. */
  versicherungTotal: number | undefined
  /** A finger calls up no buttons, so that the row always has some: on a card or in the line of a tablet. */
  touched: 'card' | 'line' | undefined
}

/** Marks are told anew whenever the list is drawn, and are mostly the same. */
const areSame = (before: readonly JobMark[], after: readonly JobMark[]) =>
  before.length === after.length && before.every((mark, index) => shallow(mark, after[index]))

/** One line in the office, a card on the phone. Drawn again only when something of it changed. */
export const SavedDocumentRow = memo(
  function SavedDocumentRow({
    job,
    marks,
    searchQuery,
    versicherungTotal,
    touched,
    ...look
  }: Props) {
    const row = useHighlight(look.isHighlighted)
    const main = useMainAction(job)
    const tabIndex = useTabIndex(job.id)
    const { isInUse, ...use } = useRowInUse(job.id)
    return (
      <tr
        ref={row}
        data-key={job.id}
        onClick={(event) => isOnRow(event) && !isMarkingText() && main.onClick(event)}
        // Else the browser marks all text up to here.
        onMouseDown={(event) => event.shiftKey && event.preventDefault()}
        {...use}
        className={cx(
          LAZY,
          ROW_GRID,
          ROW,
          touched === 'line' && 'pr-14',
          look.showRowHighlight && getRowTint(job),
          isPutAside(job) && 'doc-row-muted',
          look.isHighlighted && 'ring-[2.5px] ring-amber-400 ring-inset',
        )}
      >
        <Customer
          job={job}
          subCompany={look.subCompany}
          searchQuery={searchQuery}
          tabIndex={tabIndex}
          {...main}
        />
        <Status job={job} isInUse={isInUse} tabIndex={tabIndex} />
        <Vehicle job={job} />
        <td
          className={cx(
            COLUMNS.marks,
            'flex min-w-0 items-center gap-1.5 max-lg:flex-wrap lg:justify-end',
          )}
        >
          <Insurer name={job.insurance} />
          <RowMarks jobId={job.id} marks={marks} tabIndex={tabIndex} />
          {touched === 'card' && (
            <span className="order-last -my-1.5 -mr-2 ml-auto">
              <CardTools job={job} hasRoom />
            </span>
          )}
        </td>
        <Amount job={job} insurerTotal={versicherungTotal} />
        <td
          title={job.reportNumber}
          className={cx(COLUMNS.number, 'keep-end text-ink-soft tabular-nums')}
        >
          <bdi dir="ltr">{job.reportNumber}</bdi>
        </td>
        <td className={cx(COLUMNS.date, 'text-ink-soft tabular-nums')}>
          <span className={isInUse && !touched ? 'hidden' : undefined}>
            <ListDate job={job} />
          </span>
          {isInUse && !touched && (
            <span className="flex justify-end">
              <RowTools job={job} />
            </span>
          )}
          {touched === 'line' && (
            <span className="absolute inset-y-0 right-2 flex items-center">
              <CardTools job={job} hasRoom={false} />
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

type Main = { hint: string | undefined; onClick: (event: MouseEvent) => void }

function useMainAction(job: EstimateRecord): Main {
  const { t } = useI18n()
  const parts = useRowParts()
  const { main } = parts
  const { label, disabled } = main.describe(job, t) ?? {}
  return {
    hint: disabled ? label : undefined,
    onClick({ shiftKey }) {
      if (shiftKey && canSelect(parts)) selectUpTo(job.id)
      else if (isSelectingByTap()) toggleSelected(job.id)
      else pressAction(job, main)
    },
  }
}

/** Only then a row carries its buttons: a page holds up to a thousand. */
function useRowInUse(jobId: string) {
  const isPointedAt = useIsPointedAt(jobId)
  const [hasFocus, setFocus] = useState(false)
  const isMenuOpen = useIsMenuOpen(jobId)
  const isRunning = useIsRunning(jobId)
  const row = useRef<Element>(null)
  // A button that goes with its own click takes the focus along, and no event tells it.
  useEffect(() => {
    if (hasFocus && !row.current?.contains(document.activeElement)) setFocus(false)
  })
  return {
    isInUse: isPointedAt || hasFocus || isMenuOpen || isRunning,
    // A row that came under the pointer by itself is never entered, in the words of React.
    onMouseOver: () => pointAt(jobId),
    onMouseLeave: leaveRow,
    onFocus: ({ currentTarget }: FocusEvent) => {
      row.current = currentTarget
      setFocus(true)
      enterRow(jobId)
    },
    onBlur: ({ currentTarget, relatedTarget }: FocusEvent) =>
      setFocus(currentTarget.contains(relatedTarget)),
  }
}

/** Tab goes through the buttons of one row, not through those of all. */
const useTabIndex = (jobId: string) => useSelection(({ tabStop }) => (tabStop === jobId ? 0 : -1))

/** The keyboard goes on at the job that somebody was led to. */
function useHighlight(isHighlighted: boolean) {
  const row = useRef<HTMLTableRowElement>(null)
  useEffect(() => {
    if (!isHighlighted) return
    row.current?.scrollIntoView({ behavior: 'smooth', block: 'center' })
    offerFocus(row.current?.querySelector<HTMLElement>('[data-row]'))
  }, [isHighlighted])
  return row
}

type StatusProps = { job: EstimateRecord; isInUse: boolean; tabIndex: number }

/** Selecting, the phone has the box in place of the sign. */
function Status({ job, isInUse, tabIndex }: StatusProps) {
  const isSelecting = useIsSelecting()
  const hasBatch = useRowParts().batch.length > 0
  return (
    <td className={cx(COLUMNS.status, isSelecting && 'max-lg:[&>:not(label)]:hidden')}>
      {(isSelecting || (hasBatch && isInUse)) && (
        <JobBox job={job} className={isSelecting ? undefined : 'max-lg:hidden'} />
      )}
      <StatusChoice job={job} tabIndex={tabIndex} />
    </td>
  )
}

type CustomerProps = Pick<Props, 'job' | 'searchQuery' | 'subCompany'> & Main & { tabIndex: number }

function Customer({ job, searchQuery, subCompany, hint, tabIndex, onClick }: CustomerProps) {
  const { t } = useI18n()
  const vin = getMatchedVin(job, searchQuery)
  const name = getCustomerName(job)
  return (
    <td className={cx(COLUMNS.customer, 'flex min-w-0 items-center gap-1.5')}>
      <button
        type="button"
        data-row={job.id}
        tabIndex={tabIndex}
        title={hint ?? name}
        aria-disabled={hint !== undefined}
        onClick={onClick}
        className={cx('-mx-1 truncate px-1 text-left', name ? 'font-semibold' : 'text-ink-soft')}
      >
        {name || t.noCustomer}
      </button>
      {subCompany && (
        <span title={subCompany} className="text-ink-soft shrink-9999 truncate">
          · {subCompany}
        </span>
      )}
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
        className={cx(COLUMNS.plate, 'tabular-nums max-lg:empty:hidden')}
      >
        {plate || shortenVin(getVin(job))}
      </td>
      <td title={car} className={cx(COLUMNS.vehicle, 'max-lg:text-ink-soft truncate')}>
        {car}
      </td>
    </>
  )
}

/** Has the room that the marks of the row leave. */
const Insurer = ({ name }: { name: string | undefined }) => (
  <span title={name} className="text-ink-soft min-w-12 flex-1 truncate empty:hidden max-xl:hidden">
    {name}
  </span>
)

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

/** The phone has little room for a year, and none for the one that it is. */
function ListDate({ job }: { job: EstimateRecord }) {
  const date = formatDate(getListDisplayDate(job)) || formatDate(job.createdAt)
  const isThisYear = date.endsWith(String(new Date().getFullYear()))
  const [day, left, rest] = date.split(isThisYear ? /([-/]?\d{4})$/ : /(\d\d)(?=\d\d$)/)
  return (
    <>
      {day}
      <span className="max-lg:hidden">{left}</span>
      {rest}
    </>
  )
}

/** Rows out of sight are neither laid out nor painted. */
const LAZY =
  '[content-visibility:auto] [contain-intrinsic-size:auto_5.5rem] lg:[contain-intrinsic-size:auto_2rem]'

const ROW =
  'relative cursor-pointer border-rule border-b py-2.5 transition-shadow duration-700 coarse:select-none hover:bg-quiet has-[[type=checkbox]:checked]:bg-accent-soft has-[[data-row]:focus-visible]:bg-accent-soft lg:h-control lg:py-0'
