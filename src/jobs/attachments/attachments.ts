/*
 * Gives photos and documents one common shape, so that the same code can change, take over and
 * store both. PHOTOS and DOCUMENTS tell where their rows stand in an open job and how a chosen
 * file turns into fields of a row. Changes go by session: changeRows looks up the job, reads its
 * present rows and writes the new list back, and changeRow does so for a single id.
 */
import { compressImage } from '../../host/photos/imageTools'
import type { DocumentRecord } from '../../records/types/document'
import type { PhotoRecord } from '../../records/types/photo'
import { type Attached, changeOpenJob, findJob, type OpenJob } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { storePhotos } from './storePhotos'

type Row = { id: string }

/** What the photos and the documents of a job differ in. */
export type Attachments<Kind extends Row> = {
  /**
   * The rows as the editor has them, and as they were last stored. Either may be missing.
   */
  read: (job: OpenJob) => { now?: Attached<Kind>[] | undefined; before?: Kind[] | undefined }
  change: (rows: Attached<Kind>[]) => Partial<OpenJob>
  /** Tells that these rows are stored. */
  settle: (rows: Kind[]) => Partial<OpenJob>
  store: (jobId: string, before: Kind[], now: Kind[]) => PromiseLike<unknown>
  takeOver: (file: File) => Promise<Partial<Kind>>
  nameOf: (row: Kind) => string | undefined
}

export const PHOTOS: Attachments<PhotoRecord> = {
  read: ({ attachedPhotos: now, untouchedPhotos: before }) => ({ now, before }),
  change: (attachedPhotos) => ({ attachedPhotos }),
  settle: (untouchedPhotos) => ({ untouchedPhotos }),
  store: storePhotos,
  async takeOver(file) {
    // Read anew for each file, so a changed quality counts from the next photo on.
    const { photoQuality } = useSettings.getState()
    const { dataUrl, contentHash } = await compressImage(file, photoQuality)
    return { compressedDataUrl: dataUrl, contentHash }
  },
  nameOf: (photo) => photo.originalFilename,
}

export const DOCUMENTS: Attachments<DocumentRecord> = {
  read: ({ attachedDocuments: now, untouchedDocuments: before }) => ({ now, before }),
  change: (attachedDocuments) => ({ attachedDocuments }),
  settle: (untouchedDocuments) => ({ untouchedDocuments }),
  store: estimateRepo.changeDocumentsOfEstimate,
  // The file itself may be moved or deleted before the job is saved.
  takeOver: async (file) => ({
    blob: new Blob([await file.arrayBuffer()], { type: file.type || 'application/pdf' }),
  }),
  nameOf: (document) => document.filename,
}

/** Also while the job waits in the header; no other job is ever changed. */
export function changeRows<Kind extends Row>(
  kind: Attachments<Kind>,
  session: number,
  change: (rows: Attached<Kind>[]) => Attached<Kind>[],
) {
  // Looked up at each call, so a change that comes after an await builds on the rows of that
  // moment. Without the job or its rows nothing is written; an empty list does count as rows.
  const job = findJob(session)
  const rows = job && kind.read(job).now
  if (rows) changeOpenJob(session, kind.change(change(rows)))
}

/**
 * An id that is gone matches nothing, so a late result does not bring back a removed row.
 */
export const changeRow = <Kind extends Row>(
  kind: Attachments<Kind>,
  session: number,
  id: string,
  change: (row: Attached<Kind>) => Attached<Kind>,
) => changeRows(kind, session, (rows) => rows.map((row) => (row.id === id ? change(row) : row)))
