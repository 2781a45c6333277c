import { Pencil } from 'lucide-react'
import { memo, useEffect, useRef } from 'react'
import { getJobCurrencyFormat } from '../data/jobs/jobCurrency'
import { getListDisplayDate } from '../data/jobs/jobDates'
import { getShownStatus } from '../data/jobs/jobState'
import type { EstimateRecord } from '../data/records/estimate'
import { getStatusLabel } from '../engine/documentTypes'
import { formatDate, formatMoneyParts } from '../engine/format'
import { useI18n } from '../locales/LocaleProvider'
import { Badge } from '../ui/Badge'
import { cx } from '../ui/cx'
import { IconButton } from '../ui/IconButton'
import { joinNameParts } from '../utils/joinTexts'
import { DOCUMENT_MARKS } from './documentMarks'
import { JobMarks } from './JobMarks'
import { getCustomerName, getMatchedVin, getVin, shortenVin } from './rowTexts'
import { STATE_MARKS } from './stateMarks'
import { getRowTint, getStatusTone, isPutAside } from './statusColors'
import { useEditJob } from './useEditJob'

type Props = {
  job: EstimateRecord
  isHighlighted: boolean
  /** Tints the row by its status. */
  showRowHighlight: boolean
  searchQuery: string
  /** What the insurer sees in place of the customer's total. */
  versicherungTotal: number | undefined
}

/** One line in the office, a card on the phone. Drawn again only when something of it changed. */
export const SavedDocumentRow = memo(function SavedDocumentRow({
  job,
  isHighlighted,
  showRowHighlight,
  searchQuery,
  versicherungTotal,
}: Props) {
  const { label, edit } = useEditJob(job)
  const row = useScrollIntoView(isHighlighted)
  return (
    <li
      ref={row}
      className={cx(
        LAZY,
        ROW,
        showRowHighlight && getRowTint(job),
        isPutAside(job) && 'doc-row-muted',
        isHighlighted && 'ring-[2.5px] ring-amber-400 ring-inset',
      )}
    >
      <span className="text-ink-soft row-start-3 flex gap-2 tabular-nums lg:contents">
        <span>{formatDate(getListDisplayDate(job)) || formatDate(job.createdAt)}</span>
        <span className="lg:text-ink truncate">{job.reportNumber}</span>
      </span>
      <Customer job={job} searchQuery={searchQuery} edit={edit} />
      <Vehicle job={job} />
      <State job={job} />
      <Amount job={job} insurerTotal={versicherungTotal} />
      <IconButton
        size="sm"
        icon={Pencil}
        label={label}
        disabled={!edit}
        onClick={edit}
        className="max-lg:hidden"
      />
    </li>
  )
})

function useScrollIntoView(isHighlighted: boolean) {
  const row = useRef<HTMLLIElement>(null)
  useEffect(() => {
    if (isHighlighted) row.current?.scrollIntoView({ behavior: 'smooth', block: 'center' })
  }, [isHighlighted])
  return row
}

type CustomerProps = Pick<Props, 'job' | 'searchQuery'> & { edit: (() => void) | undefined }

function Customer({ job, searchQuery, edit }: CustomerProps) {
  const { t } = useI18n()
  const vin = getMatchedVin(job, searchQuery)
  const name = getCustomerName(job) || t.noCustomer
  return (
    <span className="col-start-1 row-start-1 flex min-w-0 items-center gap-1.5 lg:col-auto lg:row-auto">
      <button type="button" data-row title={name} disabled={!edit} onClick={edit} className={NAME}>
        {name}
      </button>
      {vin && (
        <span title={vin} className="text-ink-soft shrink-0">
          VIN {shortenVin(vin)}
        </span>
      )}
      <JobMarks job={job} marks={DOCUMENT_MARKS} />
    </span>
  )
}

function Vehicle({ job }: { job: EstimateRecord }) {
  const { make, model } = job.estimatePayload?.vehicle ?? {}
  const plate = job.rego?.trim()
  const car = joinNameParts(make, model)
  return (
    <span className="row-start-2 flex min-w-0 flex-wrap gap-x-2 lg:contents">
      <span title={car} className="max-lg:empty:hidden lg:truncate">
        {car}
      </span>
      <span title={plate || getVin(job)} className="truncate tabular-nums max-lg:shrink-0">
        {plate || shortenVin(getVin(job))}
      </span>
      <span title={job.insurance} className="text-ink-soft truncate max-xl:hidden">
        {job.insurance}
      </span>
    </span>
  )
}

function State({ job }: { job: EstimateRecord }) {
  const { t } = useI18n()
  const status = getShownStatus(job)
  return (
    <span className="flex items-center justify-end gap-1 overflow-hidden">
      <JobMarks job={job} marks={STATE_MARKS} />
      <Badge tone={getStatusTone(status, job.estimatePayload?.documentType)}>
        {getStatusLabel(status ?? '', t)}
      </Badge>
    </span>
  )
}

type AmountProps = { job: EstimateRecord; insurerTotal: number | undefined }

function Amount({ job, insurerTotal }: AmountProps) {
  const total = insurerTotal ?? job.totalCHF ?? 0
  const { prefix, number } = formatMoneyParts(total, getJobCurrencyFormat(job))
  return (
    <span
      className={cx(
        'col-start-2 row-start-1 flex items-baseline justify-between gap-1 font-semibold tabular-nums lg:col-auto lg:row-auto lg:pl-2',
        insurerTotal !== undefined && 'text-blue-700',
      )}
    >
      <span className="text-xs font-normal">{prefix}</span>
      {number}
    </span>
  )
}

/** Rows out of sight are neither laid out nor painted: a page can hold a thousand. */
const LAZY =
  '[content-visibility:auto] [contain-intrinsic-size:auto_5rem] lg:[contain-intrinsic-size:auto_2rem]'

const ROW =
  'relative grid grid-cols-[minmax(0,1fr)_auto] gap-x-3 gap-y-1 border-rule border-b px-4 py-2.5 has-[[data-row]:focus-visible]:bg-accent-soft lg:h-control lg:grid-cols-[5.25rem_6.5rem_minmax(0,3fr)_minmax(0,2fr)_6rem_9.5rem_7.5rem_1.75rem] lg:items-center lg:py-0 xl:grid-cols-[5.25rem_6.5rem_minmax(0,5fr)_minmax(0,4fr)_6rem_minmax(0,3fr)_9.5rem_7.5rem_1.75rem]'

/** On the phone the whole card is the button. */
const NAME =
  'truncate text-left font-medium enabled:hover:text-accent enabled:hover:underline disabled:cursor-not-allowed max-lg:after:absolute max-lg:after:inset-0'
