/*
 * Opens a technician's jobs in a dialog, with the table in the middle and the totals in the
 * footer. `usePayoutView` supplies all `rows` and the `shown` ones, without those hidden; `listed`
 * and `weeks` then cut `shown` down to what is drawn at first. Totals, remarks and the copy of
 * everything work on `shown`, so they also cover rows not drawn yet, but no hidden ones. Changes
 * to a share or a paid mark are made within the table and come back through the rows.
 */
import { Check, Copy } from 'lucide-react'
import { useMemo, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { EmptyStateLabel } from '../../ui/EmptyStateLabel'
import { Figure } from '../../ui/Figure'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { formatAnalyticsMoney } from '../chartFormat'
import type { TechnicianTarget } from '../sections/sectionProps'
import { JobsTable } from './JobsTable'
import { sumPayouts } from './payoutReport'
import { groupTechnicianRowsByWeek, type TechnicianPayoutRow } from './payoutRows'
import { nameWeek, writeSums, writeUnpaid, writeWork } from './payoutTexts'
import { getShareMark, type ShareMark } from './ShareCell'
import { useCopyReport } from './useCopyReport'
import { type PayoutView, usePayoutView } from './usePayoutView'

/** More at once would keep the window busy; most people want the last weeks. */
const FIRST_ROWS = 300

type Props = TechnicianTarget & { onClose: () => void }

/** What a technician did and gets for it, by the week: to be looked through, ticked and handed on. */
export function TechnicianJobsDialog({ onClose, ...target }: Props) {
  const { t } = useI18n()
  const { view, rows, shown, hide, showHidden } = usePayoutView(target)
  const [byWeek, setByWeek] = useState(true)
  // Set by the button below the table and not taken back while the dialog is open.
  const [isWhole, setWhole] = useState(false)
  const { copied, copy } = useCopyReport(view)
  const listed = useMemo(() => (isWhole ? shown : shown.slice(0, FIRST_ROWS)), [shown, isWhole])
  // A week is never cut in two: its sum would be wrong.
  const weeks = useMemo(() => {
    if (!byWeek) return undefined
    const last = listed.at(-1)
    const all = groupTechnicianRowsByWeek(shown)
    const end = last ? all.findIndex((week) => week.rows.includes(last)) : -1
    return all.slice(0, end + 1)
  }, [byWeek, listed, shown])
  // With weeks this can exceed the 300 rows of `listed`, so the button to show all has to go by
  // this count. Otherwise it might offer more where the last week has already brought everything.
  const listedCount = weeks?.reduce((count, week) => count + week.count, 0) ?? listed.length
  const isCopied = copied === ''
  // Copies `shown` instead of `listed`, so the report is complete even while the table is cut
  // short. The weeks are grouped again for the same reason: `weeks` may lack the later ones.
  const copyAll = () =>
    void copy(
      '',
      shown,
      byWeek
        ? groupTechnicianRowsByWeek(shown).map((week) => ({
            label: nameWeek(week, t),
            rows: week.rows,
          }))
        : [],
    )
  // With 12 of 80 rows hidden it reads `68 / 80`; with none hidden, just `80`. The noun after it
  // follows the full number in both cases.
  const count = shown.length < rows.length ? `${shown.length} / ${rows.length}` : rows.length
  return (
    <Dialog
      title={view.name}
      size="xl"
      flush
      closeOnBackdrop
      onClose={onClose}
      footer={<Totals rows={shown} view={view} onClose={onClose} />}
    >
      <div className="flex flex-wrap items-center gap-x-4 gap-y-1 px-4 pb-3">
        <p className="text-ink-soft mr-auto">
          {view.kind === 'pdr' ? t.techJobsKindPdr : t.techJobsKindRr} · {count}{' '}
          {writeCount(t, 'techJobsCount', rows.length)}
        </p>
        <Checkbox label={t.techJobsGroupByWeek} checked={byWeek} onChange={setByWeek} />
        <Button
          className="max-sm:ml-auto"
          icon={isCopied ? Check : Copy}
          disabled={shown.length === 0}
          onClick={copyAll}
        >
          {isCopied ? t.techJobsCopied : t.copy}
        </Button>
      </div>
      {rows.length === 0 ? (
        <EmptyStateLabel label={t.techJobsEmpty} />
      ) : (
        <JobsTable
          view={view}
          rows={listed}
          weeks={weeks}
          onHide={hide}
          copiedWeek={copied}
          onCopyWeek={(name, ofWeek) => void copy(name, ofWeek)}
        />
      )}
      {listedCount < shown.length && (
        <div className="border-rule border-b p-3 text-center">
          <Button onClick={() => setWhole(true)}>
            {t.showAll} ({shown.length})
          </Button>
        </div>
      )}
      <Remarks
        rows={shown}
        view={view}
        hiddenCount={rows.length - shown.length}
        onShowHidden={showHidden}
      />
    </Dialog>
  )
}

type RemarkProps = {
  rows: readonly TechnicianPayoutRow[]
  view: PayoutView
  hiddenCount: number
  onShowHidden: () => void
}

/** How the amounts came about. */
function Remarks({ rows, view, hiddenCount, onShowHidden }: RemarkProps) {
  const { t } = useI18n()
  // One entry per kind of mark, however many rows carry it. It works because `getShareMark`
  // returns the same object for the same mark.
  const marks = new Set(
    rows.flatMap((row): ShareMark[] => {
      const mark = getShareMark(row)
      return mark ? [mark] : []
    }),
  )
  return (
    <div className="text-ink-soft grid gap-1 px-4 py-3 text-xs">
      {hiddenCount > 0 && (
        <Button variant="ghost" size="sm" className="-ml-2 w-max" onClick={onShowHidden}>
          {t.techJobsHiddenReset.replace('{n}', String(hiddenCount))}
        </Button>
      )}
      {[...marks].map(({ sign, legend }) => (
        <p key={sign}>
          {sign} = {t[legend]}
        </p>
      ))}
      {view.kind === 'pdr' && <p>{t.techJobsShareHint}</p>}
      <PayoutRule {...view} />
    </div>
  )
}

function PayoutRule({ kind, payout, hourlyCurrency }: PayoutView) {
  const { t } = useI18n()
  const write = useWriteNumber()
  // Without payout terms there is no rule to explain, and `payout.percent` below couldn't be read.
  if (!payout) return null
  const rule = kind === 'pdr' ? t.techJobsPayoutHint : t.techJobsPayoutHintRr
  // The amount is put in by a function because `$` can have a special meaning in a replacement
  // string, and a currency sign might be swallowed. The function runs only if the text contains
  // `{rate}`, so the fallback to 0 doesn't matter for a rule without a rate.
  return (
    <p>
      {rule
        .replace('{pct}', write(payout.percent))
        .replace('{rate}', () => formatAnalyticsMoney(payout.rate ?? 0, hourlyCurrency))}
    </p>
  )
}

type TotalProps = {
  rows: readonly TechnicianPayoutRow[]
  view: PayoutView
  onClose: () => void
}

/** What he has earned and what of it is still to be paid, always in sight. */
function Totals({ rows, view, onClose }: TotalProps) {
  const { t } = useI18n()
  // The unpaid sum appears only once a shown row is paid or has an earlier payment, and only in a
  // view with paid marks.
  const hasUnpaidTotal =
    view.hasPaidMarks && rows.some(({ paid, paidBefore }) => paid || paidBefore)
  // The payout is the large figure; without payout terms the work takes its place. Both go through
  // the same helpers as the week headings, so the two are worked out alike. If every row is
  // hidden, only the button to close is left.
  return (
    <>
      {rows.length > 0 && (
        <div className="mr-auto flex flex-wrap gap-x-8 gap-y-1">
          {view.payout && (
            <Figure large label={t.techJobsPayoutTotal}>
              {writeSums(sumPayouts(rows, view, view.hourlyCurrency), view)}
            </Figure>
          )}
          <Figure large={!view.payout} label={t.techJobsGrandTotal}>
            {writeWork(rows, view, t)}
          </Figure>
          {hasUnpaidTotal && (
            <Figure label={t.techJobsUnpaidTotal}>{writeUnpaid(rows, view, t)}</Figure>
          )}
        </div>
      )}
      <Button className="max-sm:hidden" onClick={onClose}>
        {t.schliessen}
      </Button>
    </>
  )
}
