/*
 * Lists a technician's jobs as a table, with wide rows or stacked phone rows, and with a heading
 * row for each week if the rows are grouped. `JobsTable` picks the row component and builds one
 * `tbody` per group; `useCells` prepares the texts that both kinds of row share. The `view`
 * decides for all parts alike whether payout and paid marks appear, so heading and cells must ask
 * it the same questions. Nothing is stored here: hiding and copying go up through the callbacks,
 * while `ShareCell` and `PaidMark` save their own changes.
 */
import { Check, Copy, EyeOff } from 'lucide-react'
import { previewJobPDF } from '../../delivery/preview/previewJob'
import { formatDate } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { computeTechnicianPayout } from '../../records/statistics/technicianPayout'
import { Badge } from '../../ui/Badge'
import { ColumnHeading } from '../../ui/ColumnHeading'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { isOnRow } from '../../ui/isOnRow'
import { useIsPhone } from '../../ui/useMediaQuery'
import { joinNameParts } from '../../utils/joinTexts'
import { formatAnalyticsMoney } from '../chartFormat'
import { PaidMark } from './PaidMark'
import { sumPayouts } from './payoutReport'
import type { TechnicianPayoutRow, TechnicianWeekGroup } from './payoutRows'
import { nameWeek, writeAw, writeSums, writeWork } from './payoutTexts'
import { ShareCell } from './ShareCell'
import type { PayoutView } from './usePayoutView'

/**
 * Stands in for an empty text as well as a missing one, since the cells fall back on it with `||`.
 */
const NOTHING = '–'

type RowProps = {
  row: TechnicianPayoutRow
  view: PayoutView
  onHide: (row: TechnicianPayoutRow) => void
}

type Props = Omit<RowProps, 'row'> & {
  rows: readonly TechnicianPayoutRow[]
  /** Missing where the rows follow each other without a break. */
  weeks: readonly TechnicianWeekGroup[] | undefined
  /** By its name, for a moment. */
  copiedWeek: string | undefined
  /**
   * The name given here has to come back as `copiedWeek`, or the tick on the button won't appear.
   */
  onCopyWeek: (name: string, rows: readonly TechnicianPayoutRow[]) => void
}

export function JobsTable(props: Props) {
  const isPhone = useIsPhone()
  const { weeks, rows, ...others } = props
  // Without weeks, a single `undefined` group makes one body, and `week?.rows ?? rows` fills it
  // with the plain rows. An empty list of weeks is something else: it draws no body at all, even
  // if `rows` has entries.
  const groups = weeks ?? [undefined]
  // The two are different components, so crossing the phone width mounts the rows anew, and a
  // share that is just being typed is lost.
  const Row = isPhone ? PhoneRow : WideRow
  // A week without a valid start has `NaN` as its time, which is no use as a key and falls back to
  // `undated`. There may be only one such group, or two bodies would share a key.
  const body = groups.map((week, index) => (
    <tbody key={week ? week.weekStart.getTime() || 'undated' : index}>
      {week && <WeekRow week={week} {...others} />}
      {(week?.rows ?? rows).map((row) => (
        <Row key={row.id} row={row} view={props.view} onHide={props.onHide} />
      ))}
    </tbody>
  ))
  return (
    <table
      aria-label={props.view.name}
      className="w-full border-separate border-spacing-0 [&_td]:px-2 [&_td:first-child]:pl-4 [&_td:last-child]:pr-4"
    >
      {!isPhone && <Head {...props.view} />}
      {body}
    </table>
  )
}

function Head({ kind, payout, hasPaidMarks }: PayoutView) {
  const { t } = useI18n()
  const columns = [
    t.techJobsColDamage,
    t.techJobsColDate,
    t.techJobsColCompany,
    t.techJobsColMake,
    t.techJobsColModel,
    t.techJobsColPlate,
  ]
  // The first figure depends on the kind: money for `pdr`, work units for `rr`. The order of these
  // headings has to match the cells in `WideRow`: work, then payout, then the paid mark, then the
  // button to hide.
  const figures = [
    kind === 'pdr' ? t.techJobsColValue : t.analyticsRrAw,
    ...(payout ? [t.analyticsPayout] : []),
  ]
  return (
    <thead>
      <tr>
        {columns.map((name) => (
          <ColumnHeading key={name} className="sticky top-0 z-10 text-left">
            {name}
          </ColumnHeading>
        ))}
        {figures.map((name) => (
          <ColumnHeading key={name} className="sticky top-0 z-10 text-right">
            {name}
          </ColumnHeading>
        ))}
        {hasPaidMarks && (
          <ColumnHeading className="sticky top-0 z-10 text-center">
            {t.techJobsColPaid}
          </ColumnHeading>
        )}
        <ColumnHeading className="sticky top-0 z-10">
          <span className="sr-only">{t.techJobsHideRow}</span>
        </ColumnHeading>
      </tr>
    </thead>
  )
}

type WeekProps = Pick<Props, 'view' | 'copiedWeek' | 'onCopyWeek'> & { week: TechnicianWeekGroup }

/** What the week brought, and the way to hand it on. */
function WeekRow({ week, view, copiedWeek, onCopyWeek }: WeekProps) {
  const { t } = useI18n()
  const name = nameWeek(week, t)
  // Summed from the rows of this week alone, so a hidden row that is missing from the group is
  // missing from the sum too. It is shown only if the view has payout terms.
  const payouts = sumPayouts(week.rows, view, view.hourlyCurrency)
  // Ten columns are the most a wide row can have: six that describe the job, its work, payout,
  // paid mark and the button to hide. `rowgroup` ties the heading to the rows of its own `tbody`,
  // which is why each week needs a body to itself.
  return (
    <tr className="bg-quiet">
      <th
        scope="rowgroup"
        colSpan={10}
        className="border-rule border-b pr-3 pl-4 text-left font-normal"
      >
        <span className="flex min-h-9 flex-wrap items-center gap-x-4 tabular-nums max-sm:py-1">
          <span className="font-semibold">{name}</span>
          <span className="flex flex-wrap gap-x-4 max-sm:order-1 max-sm:basis-full sm:ml-auto">
            <span className="text-ink-soft">{writeWork(week.rows, view, t)}</span>
            {view.payout && (
              <span>
                {t.analyticsPayout}: <b className="font-semibold">{writeSums(payouts, view)}</b>
              </span>
            )}
          </span>
          <IconButton
            size="sm"
            icon={copiedWeek === name ? Check : Copy}
            label={t.techJobsCopyWeek}
            onClick={() => onCopyWeek(name, week.rows)}
            className="max-sm:ml-auto"
          />
        </span>
      </th>
    </tr>
  )
}

const openPreview = (id: string) => void previewJobPDF(id)

function useCells({ row, view }: Pick<RowProps, 'row' | 'view'>) {
  // Stays `undefined` without payout terms, and the `typeof` check below then yields `false`,
  // which React draws as nothing. A payout of 0 passes that check and is written.
  const payout = view.payout && computeTechnicianPayout(row, view.kind, view.payout)
  // Dent work is paid in the currency of its job, removal work in the hourly currency of the view.
  // The wrong choice would put a false currency on a correct number.
  return {
    date: formatDate(row.date) || NOTHING,
    company: row.customerCompany || NOTHING,
    work:
      view.kind === 'pdr' ? (
        <ShareCell row={row} technician={view.name} />
      ) : (
        writeAw(row.demontageAW)
      ),
    payout:
      typeof payout === 'number' &&
      formatAnalyticsMoney(payout, view.kind === 'pdr' ? row.currencyCode : view.hourlyCurrency),
  }
}

const CELL = 'h-control border-b border-rule'

function WideRow({ row, view, onHide }: RowProps) {
  const { t } = useI18n()
  const cells = useCells({ row, view })
  const isParking = row.damage === 'P'
  // The buttons lie inside the clickable row, so their clicks reach it as well. `isOnRow` has to
  // turn those down, or the company button would open the preview twice and hiding a row would
  // open it too. The company is a button because a table row can't be reached by keyboard.
  return (
    <tr
      title={t.vorschau}
      onClick={(event) => isOnRow(event) && openPreview(row.id)}
      className="group/row hover:bg-quiet cursor-pointer"
    >
      <td className={CELL}>
        <Badge title={isParking ? t.analyticsDamagePark : t.analyticsDamageHagel}>
          {row.damage}
        </Badge>
      </td>
      <td className={cx(CELL, 'tabular-nums')}>{cells.date}</td>
      <td className={CELL}>
        <button
          type="button"
          title={cells.company}
          onClick={() => openPreview(row.id)}
          className="block max-w-44 truncate text-left font-semibold xl:max-w-64"
        >
          {cells.company}
        </button>
      </td>
      <td className={CELL}>{row.make || NOTHING}</td>
      <td className={CELL}>{row.model || NOTHING}</td>
      <td className={cx(CELL, 'whitespace-nowrap')}>{row.plateOrVin || NOTHING}</td>
      <td className={cx(CELL, 'whitespace-nowrap text-right tabular-nums')}>{cells.work}</td>
      {view.payout && (
        <td className={cx(CELL, 'whitespace-nowrap text-right tabular-nums')}>{cells.payout}</td>
      )}
      {view.hasPaidMarks && (
        <td className={cx(CELL, 'text-center align-middle')}>
          <PaidMark row={row} view={view} />
        </td>
      )}
      <td className={cx(CELL, 'w-8')}>
        <HideButton row={row} onHide={onHide} />
      </td>
    </tr>
  )
}

/** Only in the row in use: else a hundred of them would catch the eye. */
const HideButton = ({ row, onHide }: Pick<RowProps, 'row' | 'onHide'>) => {
  const { t } = useI18n()
  // Made transparent rather than left out, so the keyboard can still reach it, and the focus then
  // makes it visible. The `group-…/row` classes work only while the surrounding `tr` carries
  // `group/row`, as both kinds of row do.
  return (
    <IconButton
      size="sm"
      icon={EyeOff}
      label={t.techJobsHideRow}
      onClick={() => onHide(row)}
      className="not-coarse:opacity-0 group-focus-within/row:opacity-100 group-hover/row:opacity-100"
    />
  )
}

function PhoneRow({ row, view, onHide }: RowProps) {
  const cells = useCells({ row, view })
  const car = joinNameParts(row.make, row.model)
  // Only the company opens the preview here, not the row. `w-full` with `max-w-0` gives the first
  // cell the width that is left and lets long names be cut; without it they would widen the table.
  // The second line names the plate, else make and model, else the dash.
  return (
    <tr className="group/row">
      <td className="border-rule w-full max-w-0 border-b py-2 align-top">
        <button
          type="button"
          onClick={() => openPreview(row.id)}
          className="block max-w-full truncate text-left font-semibold"
        >
          {cells.company}
        </button>
        <span className="text-ink-soft block truncate">
          {cells.date} · {row.plateOrVin || car || NOTHING}
        </span>
      </td>
      <td className="border-rule border-b py-2 text-right align-top whitespace-nowrap tabular-nums">
        {cells.work}
        <span className="text-ink-soft block">{cells.payout}</span>
      </td>
      {view.hasPaidMarks && (
        <td className="border-rule border-b">
          <PaidMark row={row} view={view} />
        </td>
      )}
      <td className="border-rule border-b">
        <HideButton row={row} onHide={onHide} />
      </td>
    </tr>
  )
}
