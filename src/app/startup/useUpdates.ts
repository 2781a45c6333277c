import { useEffect } from 'react'

export function useUpdates() {
  useEffect(() => {
    import('./startUpdates')
      .then(({ startUpdates }) => startUpdates())
      .catch((failure) => console.warn('[updater] not started', failure))
  }, [])
}
