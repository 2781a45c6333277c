import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'

/** When a backup was last made; the text stands as it is where it is no time. */
export function LastRun({ label, at }: { label: string; at: string | undefined }) {
  const { t } = useI18n()
  return (
    <span className="text-ink-soft text-sm">
      {at ? `${label}: ${formatDateTime(at) || at}` : t.autoBackupNever}
    </span>
  )
}
