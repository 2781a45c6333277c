import { FileInput } from 'lucide-react'
import { useBackupEntries } from '../../backup/menu/useBackupEntries'
import { openJobTransferImport } from '../../jobFiles/opening/openJobTransferImport'
import { useI18n } from '../../locales/LocaleProvider'
import { IconButton } from '../../ui/IconButton'
import { Menu, type MenuItems } from '../../ui/Menu'
import { BACKUP_ICON } from './headerActionList'

export function useBackupMenu(): MenuItems {
  const { t } = useI18n()
  return [
    ...useBackupEntries(),
    { icon: FileInput, label: t.jobTransferImportMenu, onClick: openJobTransferImport },
  ]
}

/** Saves everything, and brings back what was saved. */
export function BackupMenu() {
  const { t } = useI18n()
  return (
    <Menu
      trigger={<IconButton icon={BACKUP_ICON} label={t.backupMenu} />}
      items={useBackupMenu()}
    />
  )
}
