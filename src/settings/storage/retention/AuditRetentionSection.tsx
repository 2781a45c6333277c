/*
 * Lets the user choose how many months of history are kept, and archive older history by hand. The
 * choice goes straight into the settings, and the effective number of months derived from them
 * decides whether the button for a run is there. A run asks first, archives, stores its time, and
 * then rereads the warning about degraded upkeep. At the end it raises a counter, which makes the
 * list of archive files below load again.
 */
import { Archive } from 'lucide-react'
import { useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { formatDateTime } from '../../../engine/format'
import { useI18n } from '../../../locales/LocaleProvider'
import { writeCount } from '../../../locales/writeCount'
import { storeSettings, useSettings } from '../../../storage/stores/settings'
import { Button } from '../../../ui/Button'
import { Notice } from '../../../ui/Notice'
import { Select } from '../../../ui/Select'
import { showToast } from '../../../ui/toasts'
import { errorText } from '../../../utils/errorText'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { useRead } from '../../../utils/useRead'
import { archiveHistory, readAuditRetentionDegraded } from '../../../vault/upkeep/auditRetention'
import { getAuditRetentionMonths } from '../../../vault/upkeep/retentionMonths'
import { setSettings } from '../../fields/SettingFields'
import { ArchiveFiles } from './ArchiveFiles'

const LENGTHS = [12, 24, 60, 120] as const
/**
 * Stands in the select when nothing is stored or the stored number isn't offered: 36 isn't among
 * the lengths, so the select shows 24.
 */
const USUAL_MONTHS = 24
const UNLIMITED = 'unlimited'

/** How long the history stays on this device before it moves to the archive of the work folder. */
export function AuditRetentionSection() {
  const { t } = useI18n()
  // The raw setting, where null means unlimited and undefined means that nobody has chosen. The
  // months further down are the effective value, and a run uses those.
  const chosen = useSettings((settings) => settings.auditRetentionMonths)
  const lastRun = useSettings((settings) => settings.lastAuditArchiveAt)
  const months = useSettings(getAuditRetentionMonths)
  const [degraded, setDegraded] = useRead(readAuditRetentionDegraded)
  const [isRunning, setRunning] = useState(false)
  const [runs, setRuns] = useState(0)

  async function archive(age: number) {
    const { error, archived } = await archiveHistory(age)
    const lastAuditArchiveAt = new Date().toISOString()
    // The time is stored before the error is thrown, so a run that reports an error also counts as
    // the last one.
    storeSettings((now) => ({ ...now, lastAuditArchiveAt }))
    // archiveHistory can hand its error back as a value. Throwing it here sends it the same way as
    // a real exception, to the catch in run, and skips the success toast.
    if (error) throw error
    // Adds up the rows of all entries: 3 and 2 give 5, and no entries give 0.
    const count = Object.values(archived).reduce((sum, rows) => sum + rows, 0)
    showToast({
      text: writeCount(t, 'auditRetentionRunSuccess', count, { count }),
      tone: 'success',
    })
  }

  async function run(age: number) {
    const isWanted = await showConfirm({
      title: t.auditRetentionRunTitle,
      message: t.auditRetentionRunConfirm,
      confirmLabel: t.auditRetentionRunButton,
    })
    if (!isWanted) return
    setRunning(true)
    try {
      await archive(age)
    } catch (failure) {
      console.error('[auditRetention manual] failed:', failure)
      showToast({ text: errorText(failure), tone: 'error' })
    }
    // Read after failures too, since a run can change whether the warning applies.
    setDegraded(await readAuditRetentionDegraded())
    setRuns(runs + 1)
    setRunning(false)
  }

  return (
    <div className="space-y-4">
      <p>{t.auditRetentionDescription}</p>
      {degraded && (
        <Notice tone="warning" title={t.auditRetentionDegradedTitle}>
          <p>
            {fillPlaceholders(t.auditRetentionDegradedSince, {
              since: formatDateTime(degraded.since) || degraded.since,
            })}
          </p>
          <p className="mt-1">{degraded.lastError}</p>
        </Notice>
      )}
      <div className="flex flex-wrap items-end gap-3">
        <Select
          label={t.auditRetentionLengthLabel}
          className="w-48 max-sm:w-full"
          value={
            chosen === null ? UNLIMITED : (LENGTHS.find((age) => age === chosen) ?? USUAL_MONTHS)
          }
          onChange={(age) => setSettings({ auditRetentionMonths: age === UNLIMITED ? null : age })}
          options={[
            ...LENGTHS.map((age) => ({ value: age, label: t[`auditRetention${age}`] })),
            { value: UNLIMITED, label: t.auditRetentionUnlimited },
          ]}
        />
        {months && (
          <Button icon={Archive} busy={isRunning} onClick={() => run(months)}>
            {t.auditRetentionRunButton}
          </Button>
        )}
        <span className="text-ink-soft h-control flex items-center text-sm">
          {lastRun
            ? `${t.auditRetentionLastLabel}: ${formatDateTime(lastRun) || lastRun}`
            : t.auditRetentionNever}
        </span>
      </div>
      <ArchiveFiles runs={runs} />
    </div>
  )
}
