import { useMemo } from 'react'
import type { RrEntry } from '../../../engine/parking/dentTableDefaults'
import {
  MAX_RR_CATALOGUE_ITEMS,
  resolveEffectiveParkDentTableSettings,
  resolveParkDentTableSettings,
} from '../../../engine/parking/dentTableSettings'
import { getJobSettings, useJobSettings } from '../../../jobs/jobSettings'
import { changeEstimate, useOpenJob } from '../../../state/openJob'
import { storeSettings } from '../../../storage/stores/settings'
import { addRrItem } from './dentTableChanges'

/** The table by which the open job is priced, the same one as long as only damage is entered. */
export function useDentSettings() {
  const settings = useJobSettings()
  const pinned = useOpenJob((job) => job.currentEstimate.parkDentTableSettings)
  const isStored = useOpenJob((job) => job.currentEstimateId !== null)
  return useMemo(
    () => resolveEffectiveParkDentTableSettings(pinned, settings, isStored),
    [pinned, settings, isStored],
  )
}

function getDentSettings() {
  const { currentEstimate, currentEstimateId } = useOpenJob.getState()
  return resolveEffectiveParkDentTableSettings(
    currentEstimate.parkDentTableSettings,
    getJobSettings(),
    currentEstimateId !== null,
  )
}

/** Keeps a new position for all jobs to come and takes it for this panel. */
export function addCustomRrItem(panelName: string, position: RrEntry) {
  storeSettings((now) => {
    const { rrCatalogue } = resolveParkDentTableSettings(now)
    if (rrCatalogue.length >= MAX_RR_CATALOGUE_ITEMS) return now
    const table = { ...now.parkDentTableSettings, rrCatalogue: [...rrCatalogue, position] }
    return { ...now, parkDentTableSettings: table }
  })
  const table = getDentSettings()
  const isKnown = table.rrCatalogue.some(({ id }) => id === position.id)
  changeEstimate((job) => ({
    ...addRrItem(job, panelName, { itemId: position.id, hours: position.defaultHours }),
    // A job with a table of its own would not know the name.
    ...(!isKnown && {
      parkDentTableSettings: { ...table, rrCatalogue: [...table.rrCatalogue, position] },
    }),
  }))
}
