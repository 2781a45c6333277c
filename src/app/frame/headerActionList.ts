import { BookUser, Globe, type LucideIcon, Settings } from 'lucide-react'
import type { TextKey } from '../../locales/types'
import { languageTarget } from '../../settings/language/languageTargets'
import { openSettings } from '../../settings/openSettings'
import { addressBookTarget } from '../state/addressBookTarget'

type HeaderAction = { icon: LucideIcon; label: TextKey; onClick: () => void }

/** What can be opened from every view. One line a feature. */
export const HEADER_ACTIONS: readonly HeaderAction[] = [
  { icon: BookUser, label: 'addressBook', onClick: () => addressBookTarget.open({}) },
  { icon: Globe, label: 'languageQuickTitle', onClick: () => languageTarget.open(true) },
  { icon: Settings, label: 'settings', onClick: () => openSettings() },
]
