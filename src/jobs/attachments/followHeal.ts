/*
 * Spreads the outcome of a photo path repair: first to the jobs in the editor and the header, then
 * to the history, and on opening to the user as a toast.
 */
import { useOpenJob, useWaitingJobs } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { logHistory } from '../writeChange'
import { followPaths } from './followPaths'
import type { HealedPhotos } from './healRecordPhotoPaths'

export const writeRelinked = (changed: number) =>
  currentTexts().photoPathHealToast.replace('{n}', `${changed}`)

type Job = { id: string; reportNumber?: string }

/** Photos that were linked again show at once, and the history tells of them. */
export function followHeal(
  { id, reportNumber }: Job,
  { photos, changed, missing, total }: HealedPhotos,
  trigger: 'open' | 'manual',
) {
  if (changed === 0) return
  // The same job may be open or waiting in the header, and its rows there still hold the old
  // paths.
  for (const job of [useOpenJob.getState(), ...useWaitingJobs.getState().jobs]) {
    if (job.currentEstimateId === id) followPaths(job, photos)
  }
  // The number of missing photos goes along for a manual run alone; without an audit it is 0 and
  // says nothing.
  logHistory({ entityType: 'estimate' }, id, (t) => ({
    eventName: 'document.photos_relinked',
    eventCategory: 'document',
    severity: 'info',
    summary: `${reportNumber || t.auditDocument} — ${writeRelinked(changed)}`,
    metadata: {
      ...{ reportNumber, relinked: changed, total, trigger },
      ...(trigger === 'manual' && { missing }),
    },
  }))
  if (trigger === 'open') showToast({ text: writeRelinked(changed), tone: 'success' })
}
