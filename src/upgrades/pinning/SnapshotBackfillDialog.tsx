/*
 * Shows which old jobs are about to get their rates written down and starts that work once the
 * user confirms. The dialog is open as long as snapshotBackfillTarget holds a list; the run
 * reports through setProgress, which feeds the progress bar. Closing calls only the target's
 * close, and nothing here stops a run that has begun. The list is drawn as a virtual table, whose
 * row heights are worked out from the data.
 */
import { useVirtualizer } from '@tanstack/react-virtual'
import { useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { ProgressBar } from '../../ui/ProgressBar'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { BackfillCandidate } from './listSnapshotBackfillCandidates'
import { confirmSnapshotBackfill } from './offerSnapshotBackfill'
import type { BackfillProgress } from './runSnapshotBackfill'
import { snapshotBackfillTarget } from './snapshotBackfillTarget'

/** After one look at the list, old jobs keep their totals whatever rates come. */
export function SnapshotBackfillDialog() {
  const { t } = useI18n()
  const candidates = snapshotBackfillTarget.use()
  const [isRunning, setRunning] = useState(false)
  const [progress, setProgress] = useState<BackfillProgress>()
  // Stands below the hooks, because React needs the same hooks in each render, with or without a
  // list.
  if (!candidates) return null
  const later = snapshotBackfillTarget.close
  // Counts the jobs that would already cost something else today. With 3 of them among 200 the
  // warning speaks of 3; with none it is left out.
  const changing = candidates.filter(({ totalToday }) => totalToday !== undefined).length

  async function confirm() {
    setRunning(true)
    // Clears the figures of an earlier attempt, so the bar does not start where that one stopped.
    setProgress(undefined)
    // The buttons are freed after a failure too, so the user can try again. The failure itself
    // still passes on to whoever called confirm.
    await confirmSnapshotBackfill(setProgress).finally(() => setRunning(false))
  }

  return (
    <Dialog
      size="lg"
      title={t.snapshotBackfillTitle}
      onClose={later}
      onSubmit={confirm}
      footer={
        <>
          <Button stopsWork={isRunning} onClick={later}>
            {isRunning ? t.workInBackground : t.snapshotBackfillLater}
          </Button>
          <Button autoFocus type="submit" variant="primary" busy={isRunning}>
            {isRunning ? t.snapshotBackfillBusy : t.snapshotBackfillConfirm}
          </Button>
        </>
      }
    >
      <div className="space-y-4">
        <p>{t.snapshotBackfillIntro}</p>
        {isRunning ? (
          <Running progress={progress} />
        ) : (
          changing > 0 && (
            <Notice tone="warning">{writeCount(t, 'snapshotBackfillChanging', changing)}</Notice>
          )
        )}
        <div className="space-y-2">
          <p className="font-semibold">
            {writeCount(t, 'snapshotBackfillCount', candidates.length)}
          </p>
          <Candidates rows={candidates} />
          <p className="text-ink-soft text-xs">{t.snapshotBackfillLaterHint}</p>
        </div>
      </div>
    </Dialog>
  )
}

function Running({ progress }: { progress: BackfillProgress | undefined }) {
  const { t } = useI18n()
  // Until the first report arrives there is no progress at all; total then counts as 0, and the
  // bar shows the busy text without a value.
  const { processed, total = 0, currentLabel } = progress ?? {}
  const count =
    total > 0
      ? fillPlaceholders(t.progressCountOf, { cur: processed, total })
      : t.snapshotBackfillBusy
  // Used only where total is above 0, since 0 / 0 gives NaN. 45 of 120 is 37.5 and shows as 38 %,
  // and the upper bound keeps the bar at 100 should processed run past total.
  const percent = Math.min(100, Math.round((100 * (processed ?? 0)) / total))
  return (
    <div className="space-y-2">
      <ProgressBar
        label={[count, currentLabel].filter(Boolean).join(' · ')}
        value={total > 0 ? percent : undefined}
        detail={total > 0 && `${percent} %`}
      />
      <p className="text-ink-soft text-xs">{t.photoMigrationDoNotClose}</p>
    </div>
  )
}

/**
 * Body rows are positioned absolutely inside the tbody; their top and height come from the
 * virtualizer.
 */
const ROW = 'absolute inset-x-0 flex items-center gap-3 border-rule border-b px-3'
/**
 * Head and body cells share these widths. The table is laid out with blocks and flex rows, so the
 * browser does not line up its columns by itself, and a width changed in one place only would
 * shift them.
 */
const REPORT = 'w-28 shrink-0 truncate'
const MODE = 'w-36 shrink-0 truncate text-ink-soft max-sm:hidden'
const TOTAL = 'shrink-0 text-right tabular-nums sm:w-40'

/** Only the rows in sight are drawn: there can be twenty thousand. */
function Candidates({ rows }: { rows: readonly BackfillCandidate[] }) {
  const { t } = useI18n()
  const place = useRef<HTMLDivElement>(null)
  const { getVirtualItems, getTotalSize } = useVirtualizer({
    count: rows.length,
    // A function, because the ref is still empty during the first render. It names the inner box,
    // which scrolls instead of the page.
    getScrollElement: () => place.current,
    // A row with today's total has a second line and needs 48 pixels, others 32. Rows are not
    // measured afterwards, so these must fit what Row draws: heights of 48, 32 and 32 put the
    // third row at 80 and make the body 112 high.
    estimateSize: (index) => (rows[index]?.totalToday ? 48 : 32),
    overscan: 5,
  })
  return (
    <div className="border-rule overflow-hidden rounded-md border">
      <div
        ref={place}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: a long list must be reached by the keyboard to be scrolled
        tabIndex={0}
        className="max-h-[42dvh] overflow-y-auto overscroll-contain"
      >
        <table
          aria-label={t.snapshotBackfillTitle}
          aria-rowcount={rows.length + 1}
          className="block"
        >
          <thead className="bg-quiet border-rule sticky top-0 z-10 block border-b">
            <tr className="text-ink-soft flex h-8 items-center gap-3 px-3 text-left text-xs">
              <th className={REPORT}>{t.snapshotBackfillColReport}</th>
              <th className="min-w-0 flex-1 truncate">{t.snapshotBackfillColCustomer}</th>
              <th className={MODE}>{t.snapshotBackfillColMode}</th>
              <th className={TOTAL}>{t.snapshotBackfillColTotal}</th>
            </tr>
          </thead>
          <tbody className="relative block" style={{ height: getTotalSize() }}>
            {getVirtualItems().map(({ index, start, size }) => {
              // The index counts through the whole list, not the drawn part. Two is added for
              // aria-rowindex, which starts at 1 and gives that to the header, so the first job is
              // row 2 and screen readers know its true place.
              const row = rows[index]
              return (
                row && (
                  <tr
                    key={row.id}
                    aria-rowindex={index + 2}
                    className={cx(ROW, row.totalToday && 'bg-amber-50')}
                    style={{ height: size, top: start }}
                  >
                    <Row {...row} />
                  </tr>
                )
              )
            })}
          </tbody>
        </table>
      </div>
    </div>
  )
}

/**
 * The titles hold the full text, because the report, customer and mode columns cut off what is too
 * long.
 */
function Row({ reportNumber, customerName, modeLabel, totalLabel, totalToday }: BackfillCandidate) {
  const { t } = useI18n()
  return (
    <>
      <td title={reportNumber} className={REPORT}>
        {reportNumber}
      </td>
      <td title={customerName} className="min-w-0 flex-1 truncate">
        {customerName}
      </td>
      <td title={modeLabel} className={MODE}>
        {modeLabel}
      </td>
      <td title={totalLabel} className={TOTAL}>
        {totalLabel}
        {totalToday && (
          <span className="text-ink-soft block text-xs">
            {fillPlaceholders(t.snapshotBackfillToday, { total: totalToday })}
          </span>
        )}
      </td>
    </>
  )
}
