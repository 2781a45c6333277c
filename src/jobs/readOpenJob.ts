import { findJob } from '../state/openJob'
import { PHOTOS } from './attachments/attachments'
import { takeOverFiles } from './attachments/takeOverFiles'
import { composeRecord } from './saving/composeRecord'
import { beginSave } from './saving/saveContext'

/** The job in the editor as a save would store it now. */
export async function readOpenJob() {
  const save = await beginSave({})
  const { session } = save.job
  await takeOverFiles(PHOTOS, session)
  return {
    job: composeRecord(save.stored, save),
    photos: findJob(session)?.attachedPhotos ?? [],
  }
}
