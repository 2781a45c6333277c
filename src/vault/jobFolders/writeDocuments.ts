/*
 * Writes the documents of a job whose bytes are still in the database into its folder, one after
 * another. A name already taken by other content is freed by renaming that file, never by
 * overwriting it knowingly. The bytes leave the database only after the file is written and the
 * folder has proved to be still ours; the first failure ends the run.
 */
import { findFreeName } from '../../host/jobFolders/freeFileName'
import { jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { isFolderStillOurs } from '../../host/workFolder/unsettledFolder'
import {
  readVaultFileWithEtagResult,
  writeVaultRelative,
  writeVaultRelativeWithEtag,
} from '../../host/workFolder/vaultFiles'
import { listWholeFolder } from '../../host/workFolder/vaultListing'
import { renameVaultPathWithRetry } from '../../host/workFolder/vaultMoving'
import { baseNameOf, fileNamesIn, parentOf } from '../../host/workFolder/vaultPaths'
import type { DocumentRecord } from '../../records/types/document'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { documentPathInJob } from '../../storage/repository/leftFiles'
import { dropDocumentBytes } from '../../storage/repository/writtenFiles'
import { explainFailure } from '../explainFailure'
import type { FileOutcome } from '../waitingQueue'
import { inJobFolder } from './inJobFolder'

/**
 * The lengths come first because `every` looks only at the bytes of `a`: without them, 2 bytes
 * would equal a file of 3 that begins with the same 2.
 */
const sameBytes = (a: Uint8Array, b: Uint8Array) =>
  a.length === b.length && a.every((byte, index) => byte === b[index])

/** What somebody put there under the same name stays, as "Gutachten (2).pdf". */
async function makeWay(path: string) {
  const folder = parentOf(path)
  const listing = await listWholeFolder(folder)
  // Without a listing no name is known to be free, so nothing is moved and the document is not
  // written.
  if (!listing) return false
  const name = findFreeName(baseNameOf(path), fileNamesIn(listing))
  return (await renameVaultPathWithRetry(path, `${folder}/${name}`)).success
}

/** True when the file surely holds the document. */
async function writeDocument(path: string, blob: Blob) {
  const bytes = new Uint8Array(await blob.arrayBuffer())
  const written = await writeVaultRelativeWithEtag(path, bytes, { createOnly: true })
  // Only a conflict goes on from here. Any other failure is returned as false.
  if (written.ok || !written.conflict) return written.ok
  const there = await readVaultFileWithEtagResult(path)
  if (there.kind === 'error') return false
  // Neither an error nor a file means that it has gone since the conflict, and the name can be
  // used as it is.
  if (there.kind === 'ok') {
    // Happens when an earlier run wrote the file but ended before the bytes were dropped.
    if (sameBytes(there.bytes, bytes)) return true
    if (!(await makeWay(path))) return false
  }
  return writeVaultRelative(path, bytes)
}

type FreshDocument = DocumentRecord & { blob: Blob }

const isFresh = (document: DocumentRecord): document is FreshDocument => document.blob !== undefined

/** Brings what was attached to a job, or got another name, into its folder. */
export const writeDocuments = (jobId: string): Promise<FileOutcome> =>
  inJobFolder(jobId, async (job) => {
    const { documents } = await estimateRepo.readAttachments(job.id)
    for (const document of documents.filter(isFresh)) {
      const path = `${jobFolderPathOf(job)}/${documentPathInJob(document)}`
      const isWritten = await writeDocument(path, document.blob)
      // Stopping here leaves the bytes of this document and of those after it in the database, for
      // another run.
      if (!isWritten || !(await isFolderStillOurs())) return explainFailure()
      await dropDocumentBytes(document)
    }
    return 'done'
  })
