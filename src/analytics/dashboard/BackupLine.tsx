import { TriangleAlert } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { openSettings } from '../../settings/openSettings'
import { useWorkFolderPath } from '../../settings/storage/useWorkFolderPath'
import { useBackupStatus } from '../../state/backupStatus'
import { useSettings } from '../../storage/stores/settings'
import { Spinner } from '../../ui/Spinner'

const WEEK_MS = 7 * 24 * 60 * 60 * 1000

/** Says while the backup of the day is made, and warns when there was none for a week. */
export function BackupLine({ now }: { now: Date }) {
  const { t } = useI18n()
  const folder = useWorkFolderPath()
  const isRunning = useBackupStatus(({ underWay }) => underWay.includes('daily'))
  const isStale = useSettings(
    ({ autoBackupEnabled, lastAutoBackupAt }) =>
      autoBackupEnabled !== false && now.getTime() - Date.parse(lastAutoBackupAt ?? '') > WEEK_MS,
  )
  if (isRunning) {
    return (
      <p role="status" className="text-ink-soft flex items-center gap-2 px-4 sm:px-0">
        <Spinner />
        {t.autoBackupRunning}
      </p>
    )
  }
  if (!folder || !isStale) return null
  return (
    <button
      type="button"
      className="flex items-center gap-2 rounded-md border border-amber-200 bg-amber-50 px-3 py-2 text-left text-amber-900 hover:border-amber-400 max-sm:mx-4"
      onClick={() => openSettings('speicher', 'auto-backup')}
    >
      <TriangleAlert aria-hidden className="size-4 shrink-0" />
      {t.autoBackupBannerStale}
    </button>
  )
}
