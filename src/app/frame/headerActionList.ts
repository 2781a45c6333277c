import { BookUser, FileInput, Globe, type LucideIcon, Settings } from 'lucide-react'
import { useShallow } from 'zustand/react/shallow'
import type { AppSettings } from '../../data/records/settings'
import { useSettings } from '../../data/state/settings'
import { openJobTransferImport } from '../../jobFiles/opening/openJobTransferImport'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { languageTarget } from '../../settings/language/languageTargets'
import { openSettings } from '../../settings/openSettings'
import { addressBookTarget } from '../state/addressBookTarget'

type HeaderAction = {
  icon: LucideIcon
  label: TextKey | ((settings: AppSettings) => TextKey)
  onClick: () => void
}

/** What can be opened from every view. One line a feature. */
const HEADER_ACTIONS: readonly HeaderAction[] = [
  {
    icon: FileInput,
    label: ({ subcontractorEnabled }) =>
      subcontractorEnabled ? 'subJobImportShort' : 'jobTransferImportMenu',
    onClick: openJobTransferImport,
  },
  { icon: BookUser, label: 'addressBook', onClick: () => addressBookTarget.open({}) },
  { icon: Globe, label: 'languageQuickTitle', onClick: () => languageTarget.open(true) },
  { icon: Settings, label: 'settings', onClick: () => openSettings() },
]

const listLabels = (settings: AppSettings) =>
  HEADER_ACTIONS.map(({ label }) => (typeof label === 'string' ? label : label(settings)))

export function useHeaderActions() {
  const { t } = useI18n()
  const labels = useSettings(useShallow(listLabels))
  return HEADER_ACTIONS.map((action, index) => ({ ...action, label: t[labels[index] ?? 'menu'] }))
}
