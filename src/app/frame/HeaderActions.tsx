import { Suspense } from 'react'
import { IconButton } from '../../ui/IconButton'
import { LazyPart, lazyPart } from '../../ui/LazyPart'
import { useMediaQuery } from '../../ui/useMediaQuery'
import { useHeaderActions } from './headerActionList'

const MENU = lazyPart(async () => (await import('./HeaderMenu')).HeaderMenu)

const MENUS = {
  backup: lazyPart(async () => (await import('./BackupMenu')).BackupMenu),
}

export function HeaderActions() {
  const actions = useHeaderActions()
  if (!useMediaQuery('(width >= 64rem)')) {
    return (
      <Suspense>
        <LazyPart part={MENU} />
      </Suspense>
    )
  }
  return actions.map((action) => {
    const { icon, label } = action
    if ('onClick' in action) {
      return <IconButton key={label} icon={icon} label={label} onClick={action.onClick} />
    }
    return (
      <Suspense key={label} fallback={<IconButton icon={icon} label={label} />}>
        <LazyPart part={MENUS[action.entries]} />
      </Suspense>
    )
  })
}
