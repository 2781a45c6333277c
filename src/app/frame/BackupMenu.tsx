import { FileInput } from 'lucide-react'
import { useBackupEntries } from '../../backup/menu/useBackupEntries'
import { useDemoEntries } from '../../demo/useDemoEntries'
import { openJobTransferImport } from '../../jobFiles/opening/openJobTransferImport'
import { useI18n } from '../../locales/LocaleProvider'
import { BACKUP_ICON } from '../../ui/backupIcon'
import { IconButton } from '../../ui/IconButton'
import { Menu, type MenuItems } from '../../ui/Menu'

export function useBackupMenu(): MenuItems {
  const { t } = useI18n()
  return [
    ...useBackupEntries(),
    { icon: FileInput, label: t.jobTransferImportMenu, onClick: openJobTransferImport },
    'separator',
    ...useDemoEntries(),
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
