import { Menu as MenuIcon } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { IconButton } from '../../ui/IconButton'
import { Menu } from '../../ui/Menu'
import { useHeaderActions } from './headerActionList'

/** The phone's bar needs its room for what can be started. */
export function HeaderMenu() {
  const { t } = useI18n()
  return <Menu trigger={<IconButton icon={MenuIcon} label={t.menu} />} items={useHeaderActions()} />
}
