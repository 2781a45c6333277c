/*
 * Turns the conflicts found in a backup into one warning box per conflict type. The title comes
 * from describe, the body lists the first labels, and the resolution is taken from the first
 * conflict of the group.
 */
import { groupBy } from '../../engine/groupBy'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { BackupConflict } from '../restoring/types'

const SHOWN = 3

/**
 * Only repeated report numbers get a counted title; for other types the description of the first
 * conflict speaks for the group.
 */
function describe(conflicts: readonly BackupConflict[], t: TextTable) {
  const [first] = conflicts
  if (first?.type !== 'same_report_number') return first?.description
  if (conflicts.length === 1) return t.backupDuplicateOne
  return `${conflicts.length} ${t.backupDuplicateMulti}`
}

/** What to know before: one box for each kind, with the first documents that it is about. */
export function ConflictNotices({ conflicts }: { conflicts: readonly BackupConflict[] }) {
  const { t } = useI18n()
  return [...groupBy(conflicts, ({ type }) => type)].map(([type, alike]) => {
    // Five alike show three labels and "2 more"; with three or fewer the value is zero or negative
    // and nothing is added.
    const remaining = alike.length - SHOWN
    return (
      <Notice key={type} tone="warning" title={describe(alike, t)}>
        <p>
          {alike
            .slice(0, SHOWN)
            .map(({ label }) => label)
            .join(' · ')}
          {remaining > 0 && ` · ${fillPlaceholders(t.backupAndMore, { remaining })}`}
        </p>
        <p>{alike[0]?.resolution}</p>
      </Notice>
    )
  })
}
