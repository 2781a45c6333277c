/*
 * Writes photos, documents and printed papers into a folder chosen in the browser. Saves of jobs
 * and invoices are noted as waiting papers, and the paper queue calls the writers for them one by
 * one. For a job, the attachments that differ from what this window last wrote are saved. How a
 * round ended goes to the work folder state and, if the folder was away, to a toast.
 */
import { type JobFile, saveJobFiles } from '../../host/jobFolders/jobFolderFiles'
import { jobFolderOf } from '../../host/jobFolders/jobFolderOf'
import { dataUrlToBlobLocal } from '../../host/photos/imageBytes'
import {
  type BrowserFolder,
  openBrowserFolder,
  storedBrowserFolderName,
} from '../../host/workFolder/browserFolder'
import { baseNameOf, parentOf } from '../../host/workFolder/vaultPaths'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { documentPathInJob, photoPathInJob } from '../../storage/repository/leftFiles'
import { currentTexts } from '../../storage/stores/currentTexts'
import { listenToWrites, type WrittenIds } from '../../storage/writtenRows'
import { showToast } from '../../ui/toasts'
import { inTurn } from '../inTurn'
import { useWorkFolder } from '../useWorkFolder'
import type { FileOutcome } from '../waitingQueue'
import { startPaperQueue } from './paperQueue'
import { paperWriters } from './paperWriters'
import { noteWaitingPaper } from './waitingPapers'

/** By their paths, what this window has written of each photo and document. */
const written = new Map<string, string>()

/**
 * The folder that the entries of `written` hold for.
 */
let writtenTo: BrowserFolder | null = null

/** Another one has nothing yet, also when another window has chosen it. */
async function lookAtFolder() {
  const folder = await openBrowserFolder()
  // With no folder before, the comparison gives undefined and the map is cleared as well. So a
  // folder that was out of reach for a while gets its attachments anew.
  if (folder && !(await writtenTo?.isSameEntry(folder))) written.clear()
  writtenTo = folder
}

async function writeAttachments(jobId: string): Promise<FileOutcome> {
  const job = await estimateRepo.get(jobId)
  // Nothing is written for a job without a number, and 'done' takes it off the waiting list.
  if (!job?.reportNumber) return 'done'
  const { photos, documents } = await estimateRepo.readAttachments(jobId)
  const attached = [
    ...photos.map((photo) => ({
      path: photoPathInJob(photo),
      state: photo.contentHash ?? '',
      content: dataUrlToBlobLocal(photo.compressedDataUrl ?? ''),
    })),
    ...documents.map((document) => ({
      path: documentPathInJob(document),
      state: `${document.id} ${document.sizeBytes}`,
      content: document.blob,
    })),
  ]
  try {
    await lookAtFolder()
    // The path holds within one job, so the job's id goes in front to keep two jobs apart. A
    // document 'd' of 2048 bytes has the state 'd 2048' and is due again once its size changes.
    const due = attached.filter(({ path, state }) => written.get(`${jobId} ${path}`) !== state)
    const files = due.flatMap(({ path, content }): JobFile[] =>
      content ? [{ filename: baseNameOf(path), subfolder: parentOf(path), content }] : [],
    )
    await saveJobFiles(jobFolderOf(job), files)
    // Noted after the save, so files of a failed one are still due at the next try.
    for (const { path, state } of due) written.set(`${jobId} ${path}`, state)
  } catch (failure) {
    console.warn('[browser folder] not written', failure)
    return 'away'
  }
  return 'done'
}

async function noteAll(table: 'estimates' | 'invoices', ids: WrittenIds) {
  // 'all' names no ids to go through, and without a chosen folder nothing should pile up.
  if (ids === 'all' || !(await storedBrowserFolderName())) return
  for (const id of ids) await noteWaitingPaper(table, id)
}

/** Somebody may have saved while the first screen kept everything else waiting. */
async function noteFirstSaves(table: 'estimates' | 'invoices') {
  // The time this page began to load, in the same form as `updatedAt`, so that comparing the texts
  // compares the times.
  const began = new Date(performance.timeOrigin).toISOString()
  const ids = await db.table(table).where('updatedAt').above(began).primaryKeys()
  await noteAll(table, new Set(ids.map(String)))
}

function tellRest({ isReached, failed }: { isReached: boolean; failed: number }) {
  // Set after good rounds too, which clears an earlier failure.
  useWorkFolder.setState({ isReached, failed })
  if (!isReached) showToast({ text: currentTexts().autoSavePermissionDenied, tone: 'error' })
}

/**
 * Answering 'done' settles the paper, so it doesn't come back in later rounds.
 */
const leaveOut = async (): Promise<FileOutcome> => 'done'

/**
 * A plain browser has no records in its folder, only what people look for there. Gives how to stop.
 */
export function startBrowserFiles() {
  const writers = {
    ...paperWriters,
    estimates: inTurn(writeAttachments, paperWriters.estimates),
    // They lie beside their records, which only a host writes.
    receipts: leaveOut,
    rentalAgreements: leaveOut,
  }
  // The queue listens before the first saves are noted below, so it hears of them at once.
  const stops = [
    startPaperQueue(writers, tellRest),
    listenToWrites('estimates', (ids) => void noteAll('estimates', ids)),
    listenToWrites('invoices', (ids) => void noteAll('invoices', ids)),
  ]
  void noteFirstSaves('estimates').then(() => noteFirstSaves('invoices'))
  return () => {
    for (const stop of stops) stop()
  }
}
