/*
 * Shows how many PDF snapshots are stored and how much space they take, and lets the user limit
 * how long their files stay. The statistics are read once on mount; nothing is rendered until they
 * are there. With a work folder, a second part offers the retention and a sweep by hand. After a
 * sweep it calls back to the parent, which reads the statistics again and passes them to the
 * table.
 */
import { Trash2 } from 'lucide-react'
import { useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { formatDate } from '../../../engine/format'
import { useI18n } from '../../../locales/LocaleProvider'
import { writeCount } from '../../../locales/writeCount'
import { auditService } from '../../../storage/audit/auditService'
import type { PdfSnapshotStats } from '../../../storage/audit/pdfSnapshotRetention'
import { useSettings } from '../../../storage/stores/settings'
import { Button } from '../../../ui/Button'
import { Select } from '../../../ui/Select'
import { showToast } from '../../../ui/toasts'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { formatFileSize } from '../../../utils/formatFileSize'
import { useRead } from '../../../utils/useRead'
import { getSnapshotRetentionMonths, monthsAgoIso } from '../../../vault/upkeep/retentionMonths'
import { sweepSnapshotFiles } from '../../../vault/upkeep/snapshotRetention'
import { setSettings } from '../../fields/SettingFields'
import { useWorkFolderPath } from '../useWorkFolderPath'

/** The time for which the law wants them. */
const LONGEST_MONTHS = 120

/**
 * Takes the settings from the store directly, as it also runs after a sweep, outside of rendering.
 * With a retention set, its months become a cutoff date for the statistics.
 */
function readStats() {
  const months = getSnapshotRetentionMonths(useSettings.getState())
  return auditService.getPdfSnapshotStats(months ? monthsAgoIso(months) : '')
}

/** The PDFs as the customers have them, and for how long their files stay. */
export function PdfArchiveSection() {
  const folder = useWorkFolderPath()
  const [stats, setStats] = useRead(readStats)
  if (!stats) return null
  return (
    <div className="space-y-4">
      <Contents stats={stats} />
      {folder && <Retention onSwept={async () => setStats(await readStats())} />}
    </div>
  )
}

/**
 * Turns the statistics into rows of label and value. The label is also the React key, so no two
 * rows may carry the same text.
 */
function Contents({ stats }: { stats: PdfSnapshotStats }) {
  const { t } = useI18n()
  const { totalCount, totalSizeBytes, deletedBytes, oldestTimestamp, newestTimestamp } = stats
  if (totalCount === 0) return <p className="text-ink-soft">{t.keineSnapshots}</p>
  // The total still includes files that were deleted, so these are taken off: 10 MB in total with
  // 4 MB deleted show as 6 MB. The floor of 0 keeps a negative size off the screen.
  const size = Math.max(0, totalSizeBytes - deletedBytes)
  const facts = [
    [t.pdfSnapshotCount, totalCount],
    [t.archivGroesse, formatFileSize(size, 1)],
    ...(deletedBytes > 0 ? [[t.pdfArchivFreedLine, formatFileSize(deletedBytes, 1)]] : []),
    [t.pdfArchivOldest, formatDate(oldestTimestamp) || '–'],
    [t.pdfArchivNewest, formatDate(newestTimestamp) || '–'],
  ]
  return (
    <div>
      <dl className="grid grid-cols-[auto_1fr] gap-x-6 gap-y-1">
        {facts.map(([label, value]) => (
          <div key={label} className="contents">
            <dt className="text-ink-soft">{label}</dt>
            <dd className="tabular-nums">{value}</dd>
          </div>
        ))}
      </dl>
      <p className="text-ink-soft mt-2 text-xs">{t.aufbewahrungsfristInfo}</p>
    </div>
  )
}

function Retention({ onSwept }: { onSwept: () => Promise<unknown> }) {
  const { t } = useI18n()
  const months = useSettings(getSnapshotRetentionMonths)
  const [isSweeping, setSweeping] = useState(false)

  async function choose(next: number) {
    // Only a shorter time needs a warning. From 60 to 24 it asks, from 24 to 60 it doesn't.
    // Without a retention the old value counts as Infinity, so any limit is shorter; 0 switches
    // the limit off and doesn't ask.
    const isShorter = next > 0 && next < (months ?? Infinity)
    const isWanted =
      !isShorter ||
      (await showConfirm({
        variant: 'warning',
        title: t.snapshotRetentionLabel,
        message: t.snapshotRetentionWarn,
        confirmLabel: t.snapshotRetentionActivate,
      }))
    // After a refusal nothing is written, and the select keeps its old value, because that comes
    // from the settings.
    if (isWanted) setSettings({ snapshotFileRetentionMonths: next })
  }

  async function sweep() {
    // With the retention off, a sweep by hand still works and takes the longest time, 120 months.
    // The dialog names the same number that the sweep then uses.
    const age = months ?? LONGEST_MONTHS
    const isWanted = await showConfirm({
      variant: 'warning',
      title: t.snapshotSweepButton,
      message: fillPlaceholders(t.snapshotSweepConfirm, { months: age }),
      confirmLabel: t.delete,
    })
    if (!isWanted) return
    setSweeping(true)
    const { blocked, filesDeleted, bytesFreed } = await sweepSnapshotFiles(monthsAgoIso(age))
    // Awaited before the button is released and before any toast, so the table already shows the
    // new numbers when the result is announced.
    await onSwept()
    setSweeping(false)
    // Checked before the count, so that a blocked sweep is reported as an error and not as one
    // that found nothing to delete.
    if (blocked) return showToast({ text: t.snapshotSweepFailed, tone: 'error' })
    if (filesDeleted === 0) return showToast({ text: t.snapshotSweepNothing })
    // Bytes are turned into megabytes with one decimal: 1572864 bytes read 1.5.
    const values = { count: filesDeleted, mb: (bytesFreed / 1024 / 1024).toFixed(1) }
    const text = writeCount(t, 'snapshotSweepSuccess', filesDeleted, values)
    showToast({ text, tone: 'success' })
  }

  return (
    <div className="flex flex-wrap items-end gap-3">
      <Select
        label={t.snapshotRetentionLabel}
        className="w-64 max-sm:w-full"
        value={months ?? 0}
        onChange={choose}
        options={[
          { value: 0, label: t.snapshotRetentionOff },
          { value: 12, label: t.auditRetention12 },
          { value: 24, label: t.auditRetention24 },
          { value: 60, label: t.auditRetention60 },
          { value: LONGEST_MONTHS, label: t.auditRetention120 },
        ]}
      />
      <Button icon={Trash2} busy={isSweeping} onClick={sweep}>
        {t.snapshotSweepButton}
      </Button>
    </div>
  )
}
