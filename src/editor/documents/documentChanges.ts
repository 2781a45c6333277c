/*
 * Adds, opens, renames, removes and sorts the documents attached to the open job. Changes to the
 * list go through the shared attachment helpers. Functions that wait for something note the
 * session first, so that their result reaches the job they were started for. Opening and renaming
 * both get their bytes from `readBytes`, which looks in memory or in the stored job.
 */
import { showFile } from '../../delivery/preview/showFile'
import { addAlert, showAlert } from '../../dialogs/notice'
import { findFreeName } from '../../host/jobFolders/freeFileName'
import { changeRow, changeRows, DOCUMENTS } from '../../jobs/attachments/attachments'
import { readStoredDocument } from '../../jobs/attachments/readStoredDocument'
import { takeOverFiles } from '../../jobs/attachments/takeOverFiles'
import { DOCUMENT_CATEGORIES } from '../../records/jobs/documentCategories'
import type { DocumentRecord } from '../../records/types/document'
import { type Attached, findJob, useOpenJob } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'
import { generateUUID } from '../../utils/uuid'
import { removeAttached } from '../shared/removeAttached'
import { withEnding } from './documentNames'

const MAX_BYTES = 25 * 1024 * 1024

const namesOf = (documents: readonly DocumentRecord[]) =>
  documents.map(({ filename }) => filename ?? '')

/**
 * `filename` may carry a number to keep it apart from others, while `originalFilename` stays as
 * chosen. The type falls back to PDF because browsers leave `file.type` empty when they can't tell
 * it.
 */
const createDocument = (file: File, filename: string): Attached<DocumentRecord> => ({
  id: generateUUID(),
  filename,
  originalFilename: file.name,
  category: 'other',
  mimeType: file.type || 'application/pdf',
  sizeBytes: file.size,
  addedAt: new Date().toISOString(),
  file,
})

export async function ingestDocumentFiles(files: readonly File[]) {
  const { session } = useOpenJob.getState()
  for (const file of files) {
    // A file of exactly 26,214,400 bytes still passes. A larger one is named in a notice, and the
    // loop goes on with the rest.
    if (file.size > MAX_BYTES) {
      addAlert(`${currentTexts().documentsFileTooLarge}: ${file.name}`)
      continue
    }
    // The callback gets the list with the files added before in this loop, so two of the same name
    // in one choice become 'Gutachten.pdf' and 'Gutachten (2).pdf'.
    changeRows(DOCUMENTS, session, (documents) => [
      ...documents,
      createDocument(file, findFreeName(file.name, namesOf(documents))),
    ])
  }
  await takeOverFiles(DOCUMENTS, session)
}

/**
 * Gives `undefined` when the job or the document is no longer there; a failing read rejects and is
 * left to the caller.
 */
async function readBytes(session: number, id: string) {
  const { attachedDocuments, openRecord } = findJob(session) ?? {}
  const document = attachedDocuments?.find((one) => one.id === id)
  if (!document) return undefined
  const { file, blob } = document
  // A file just added is read from memory, and a job without a stored record has no other source.
  // Otherwise the bytes come from where the job is stored.
  if (file || !openRecord) return file ?? blob
  // Its folder may have moved since it was opened.
  const stored = await estimateRepo.get(openRecord.id)
  return readStoredDocument(stored ?? openRecord, document)
}

export async function openDocument({ id, filename = 'document' }: DocumentRecord) {
  try {
    const bytes = await readBytes(useOpenJob.getState().session, id)
    if (bytes) await showFile(bytes, filename)
    else showAlert(`${currentTexts().attachmentMissing}: ${filename}`)
  } catch (failure) {
    showAlert(errorText(failure))
  }
}

/** With its bytes, so that the next save can write the file under the new name. */
export async function renameDocument(id: string, typed: string) {
  const { session } = useOpenJob.getState()
  // A failed read and a missing document end alike: the user is told, and the name stays as it
  // was.
  const blob = await readBytes(session, id).catch(() => undefined)
  if (!blob) {
    showAlert(currentTexts().documentsRenameFailed)
    return
  }
  changeRows(DOCUMENTS, session, (documents) =>
    documents.map((document) => {
      if (document.id !== id) return document
      // The document's own name must not count as taken, or 'Gutachten' typed for 'Gutachten.pdf'
      // would give 'Gutachten (2).pdf'.
      const others = documents.filter((other) => other !== document)
      const filename = findFreeName(withEnding(typed, document.filename ?? ''), namesOf(others))
      // Keeps the same object when the name comes out unchanged.
      return filename === document.filename ? document : { ...document, filename, blob }
    }),
  )
}

export const removeDocument = (id: string) => removeAttached(DOCUMENTS, id)

/** To the next one, and from an unknown one to the first. */
export const stepDocumentCategory = (id: string) =>
  changeRow(DOCUMENTS, useOpenJob.getState().session, id, (document) => {
    // 'other' is last at index 3, so index 4 finds nothing and the fallback starts over. An
    // unknown category gives -1, and -1 + 1 is the first entry.
    const index = DOCUMENT_CATEGORIES.indexOf(document.category ?? 'other')
    return { ...document, category: DOCUMENT_CATEGORIES[index + 1] ?? 'insurance' }
  })
