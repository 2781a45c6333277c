import { useEffect } from 'react'
import { hasUnsavedEntries, useOpenJob, useWaitingJobs } from '../state/openJob'

/** The browser asks before it closes or reloads a window with entries that are stored nowhere. */
export function useUnsavedWarning() {
  useEffect(() => {
    const warn = (event: BeforeUnloadEvent) => {
      const { jobs } = useWaitingJobs.getState()
      if ([useOpenJob.getState(), ...jobs].some(hasUnsavedEntries)) event.preventDefault()
    }
    window.addEventListener('beforeunload', warn)
    return () => window.removeEventListener('beforeunload', warn)
  }, [])
}
