import { BookUser, Globe, type LucideIcon, Menu as MenuIcon, Settings } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { languageTarget } from '../../settings/language/languageTargets'
import { openSettings } from '../../settings/openSettings'
import { IconButton } from '../../ui/IconButton'
import { Menu } from '../../ui/Menu'
import { useIsPhone } from '../../ui/useMediaQuery'
import { addressBookTarget } from '../state/addressBookTarget'

type HeaderAction = { icon: LucideIcon; label: TextKey; onClick: () => void }

/** What can be opened from every view. One line a feature. */
const HEADER_ACTIONS: readonly HeaderAction[] = [
  { icon: BookUser, label: 'addressBook', onClick: () => addressBookTarget.open({}) },
  { icon: Globe, label: 'languageQuickTitle', onClick: () => languageTarget.open(true) },
  { icon: Settings, label: 'settings', onClick: () => openSettings() },
]

export function HeaderActions() {
  const { t } = useI18n()
  if (useIsPhone()) {
    return (
      <Menu
        trigger={<IconButton icon={MenuIcon} label={t.menu} />}
        items={HEADER_ACTIONS.map((action) => ({ ...action, label: t[action.label] }))}
      />
    )
  }
  return HEADER_ACTIONS.map(({ icon, label, onClick }) => (
    <IconButton key={label} icon={icon} label={t[label]} onClick={onClick} />
  ))
}
