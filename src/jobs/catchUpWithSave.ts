import { findChangedParts } from '../records/merging/fieldRules'
import { RECORD_PARTS } from '../records/merging/recordParts'
import type { JobPayload } from '../records/types/estimate'
import type { OpenJob } from '../state/openJob'
import { layOver } from '../storage/repository/attachedRows'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { canonicalJson } from '../utils/json'
import { getEditorFields } from './openRecord'

/**
 * Entries as their window left them. When the browser died right after a save, they are stored
 * though the window never learnt so: they then have nothing left to save.
 */
export async function catchUpWithSave(job: OpenJob): Promise<OpenJob> {
  const isNew = job.currentEstimateId === null
  const stored = await estimateRepo.get(job.currentEstimateId ?? job.newId)
  if (!stored) return job
  const files = await catchUpWithFiles(job, stored.id)
  const fields = getEditorFields(stored)
  // Only its own save knew the id of a new job, and took up the last key too.
  if (!isNew && !isStoredIn(fields, job)) return { ...job, ...files }
  return { ...job, ...fields, untouchedEstimate: fields.currentEstimate, ...files }
}

function isStoredIn(stored: Pick<OpenJob, 'currentEstimate' | 'selbstbehalt'>, job: OpenJob) {
  const { currentEstimate: now, untouchedEstimate: before } = job
  const names = Object.keys({ ...before, ...now }) as (keyof JobPayload)[]
  const isStored = (name: keyof JobPayload) =>
    now[name] === before[name] ||
    canonicalJson(now[name]) === canonicalJson(stored.currentEstimate[name])
  return stored.selbstbehalt === job.selbstbehalt && names.every(isStored)
}

/** They are stored after the job, and photos take a while. */
async function catchUpWithFiles(job: OpenJob, id: string) {
  const { photos, documents } = await estimateRepo.readAttachments(id)
  return {
    attachedPhotos: layOnStored('photos', photos, job.untouchedPhotos, job.attachedPhotos),
    attachedDocuments: layOnStored(
      'documents',
      documents,
      job.untouchedDocuments,
      job.attachedDocuments,
    ),
    untouchedPhotos: photos,
    untouchedDocuments: documents,
  }
}

/** The rows as they are stored by now, with what was entered and isn't stored yet. */
function layOnStored<Row extends { id: string }>(
  list: 'photos' | 'documents',
  stored: Row[],
  before: readonly Row[] = [],
  now: readonly Row[] = [],
) {
  const findIn = (rows: readonly Row[], { id }: Row) => rows.find((row) => row.id === id)
  const rows = now.flatMap((row) => {
    const newest = findIn(stored, row)
    if (before.includes(row)) return newest ?? []
    const isStored =
      newest &&
      findChangedParts(RECORD_PARTS.estimates, { [list]: [newest] }, { [list]: [row] }).size === 0
    return isStored ? newest : layOver(newest, row, findIn(before, row))
  })
  const isOther = (row: Row) => !findIn(before, row) && !findIn(now, row)
  return [...rows, ...stored.filter(isOther)]
}
