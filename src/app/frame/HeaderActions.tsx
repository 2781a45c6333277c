import { Suspense } from 'react'
import { IconButton } from '../../ui/IconButton'
import { LazyPart, lazyPart } from '../../ui/LazyPart'
import { useIsPhone } from '../../ui/useMediaQuery'
import { useHeaderActions } from './headerActionList'

const MENU = lazyPart(async () => (await import('./HeaderMenu')).HeaderMenu)

export function HeaderActions() {
  const actions = useHeaderActions()
  if (useIsPhone()) {
    return (
      <Suspense>
        <LazyPart part={MENU} />
      </Suspense>
    )
  }
  return actions.map(({ icon, label, onClick }) => (
    <IconButton key={label} icon={icon} label={label} onClick={onClick} />
  ))
}
