import { Suspense } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { IconButton } from '../../ui/IconButton'
import { LazyPart, lazyPart } from '../../ui/LazyPart'
import { useIsPhone } from '../../ui/useMediaQuery'
import { HEADER_ACTIONS } from './headerActionList'

const MENU = lazyPart(async () => (await import('./HeaderMenu')).HeaderMenu)

export function HeaderActions() {
  const { t } = useI18n()
  if (useIsPhone()) {
    return (
      <Suspense>
        <LazyPart part={MENU} />
      </Suspense>
    )
  }
  return HEADER_ACTIONS.map(({ icon, label, onClick }) => (
    <IconButton key={label} icon={icon} label={t[label]} onClick={onClick} />
  ))
}
