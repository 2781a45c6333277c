/*
 * Shows the search dialog while `globalSearch` is open and listens for its shortcut even while it
 * is closed. The dialog's code is loaded when it is first rendered.
 */
import { lazy, useEffect } from 'react'
import type { SearchGroup } from '../data/search/searchGroup'
import { LazyModalBoundary } from '../ui/LazyModalBoundary'
import { globalSearch, openGlobalSearch } from './globalSearch'

/**
 * `lazy` expects a default export, so the named one is passed on as that.
 */
const GlobalSearchModal = lazy(() =>
  import('./GlobalSearchModal').then(({ GlobalSearchModal }) => ({ default: GlobalSearchModal })),
)

/** The search over everything, also by Ctrl+K wherever the user is. */
export function GlobalSearch({ groups }: { groups: readonly SearchGroup[] }) {
  useSearchKey()
  return (
    globalSearch.use() && (
      <LazyModalBoundary>
        <GlobalSearchModal groups={groups} />
      </LazyModalBoundary>
    )
  )
}

function useSearchKey() {
  useEffect(() => {
    function hear(event: KeyboardEvent) {
      // Lower case, because Shift or Caps Lock turns the key into 'K'.
      if (!(event.ctrlKey || event.metaKey) || event.key.toLowerCase() !== 'k') return
      event.preventDefault()
      openGlobalSearch()
    }
    window.addEventListener('keydown', hear)
    return () => window.removeEventListener('keydown', hear)
  }, [])
}
