/*
 * Draws the icon button that asks for the global search. Its tooltip adds the shortcut in
 * brackets, except on Android, where the title stands alone.
 */
import { Search } from 'lucide-react'
import { isAndroid } from '../host/detect'
import { useI18n } from '../locales/LocaleProvider'
import { IconButton } from '../ui/IconButton'
import { openGlobalSearch } from './globalSearch'

export function SearchButton() {
  const { t } = useI18n()
  return (
    <IconButton
      className="ml-auto"
      icon={Search}
      label={t.globalSearchButtonTitle}
      title={
        isAndroid()
          ? t.globalSearchButtonTitle
          : `${t.globalSearchButtonTitle} (${t.globalSearchKeys})`
      }
      onClick={openGlobalSearch}
    />
  )
}
