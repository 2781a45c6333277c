import { BookUser, FileInput, Globe, type LucideIcon, Settings } from 'lucide-react'
import { openJobTransferImport } from '../../jobFiles/opening/openJobTransferImport'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { languageTarget } from '../../settings/language/languageTargets'
import { openSettings } from '../../settings/openSettings'
import { addressBookTarget } from '../../state/addressBookTarget'
import { useSettings } from '../../storage/stores/settings'
import { BACKUP_ICON } from '../../ui/backupIcon'

type HeaderAction = {
  icon: LucideIcon
  label: TextKey
  /** Only for who shares work with other businesses. */
  isOfSharedWork?: boolean
} & (
  | { onClick: () => void }
  /** Unfolds a menu of this name instead. */
  | { entries: 'backup' }
)

/** What can be opened from every view. One line a feature. */
const HEADER_ACTIONS: readonly HeaderAction[] = [
  {
    icon: FileInput,
    label: 'subJobImportShort',
    isOfSharedWork: true,
    onClick: openJobTransferImport,
  },
  { icon: BookUser, label: 'addressBook', onClick: () => addressBookTarget.open({}) },
  { icon: BACKUP_ICON, label: 'backupMenu', entries: 'backup' },
  { icon: Globe, label: 'languageQuickTitle', onClick: () => languageTarget.open(true) },
  { icon: Settings, label: 'settings', onClick: () => openSettings() },
]

export function useHeaderActions() {
  const { t } = useI18n()
  const sharesWork = useSettings((settings) => Boolean(settings.subcontractorEnabled))
  return HEADER_ACTIONS.filter(({ isOfSharedWork }) => sharesWork || !isOfSharedWork).map(
    (action) => ({ ...action, label: t[action.label] }),
  )
}
