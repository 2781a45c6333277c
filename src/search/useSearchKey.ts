import { useEffect } from 'react'
import { openGlobalSearch } from './globalSearch'

/** The search over everything by Ctrl+K, wherever the user is. */
export function useSearchKey() {
  useEffect(() => {
    function hear(event: KeyboardEvent) {
      if (!(event.ctrlKey || event.metaKey) || event.key.toLowerCase() !== 'k') return
      event.preventDefault()
      openGlobalSearch()
    }
    window.addEventListener('keydown', hear)
    return () => window.removeEventListener('keydown', hear)
  }, [])
}
