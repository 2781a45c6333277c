import { useEffect } from 'react'
import { findUnsavedFields } from '../../settings/dialog/unsavedSettings'
import { hasUnsavedEntries, useOpenJob, useWaitingJobs } from '../../state/openJob'
import { areMasterListsStored } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'

/** The browser asks before it closes or reloads a window with entries that are stored nowhere. */
export function useUnsavedWarning() {
  useEffect(() => {
    const warn = (event: BeforeUnloadEvent) => {
      const { jobs } = useWaitingJobs.getState()
      const hasEntries = [useOpenJob.getState(), ...jobs].some(hasUnsavedEntries)
      const hasSettings = findUnsavedFields(useSettings.getState()).length > 0
      if (hasEntries || hasSettings || !areMasterListsStored()) event.preventDefault()
    }
    window.addEventListener('beforeunload', warn)
    return () => window.removeEventListener('beforeunload', warn)
  }, [])
}
