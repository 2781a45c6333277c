import { Menu as MenuIcon } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { IconButton } from '../../ui/IconButton'
import { Menu } from '../../ui/Menu'
import { useBackupMenu } from './BackupMenu'
import { useHeaderActions } from './headerActionList'

/** Phones and upright tablets need the room of the bar for what can be started. */
export function HeaderMenu() {
  const { t } = useI18n()
  const entries = { backup: useBackupMenu() }
  const items = useHeaderActions().map((action) =>
    'entries' in action ? { ...action, items: entries[action.entries] } : action,
  )
  return <Menu trigger={<IconButton icon={MenuIcon} label={t.menu} />} items={items} />
}
