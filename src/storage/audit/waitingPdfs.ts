import { create } from 'zustand'
import { hasHostFileSystem } from '../../host/detect'
import { isVaultUnconfiguredLatched } from '../../host/workFolder/unconfiguredLatch'
import { jobFolders } from '../../host/workFolder/workFolderMirror'
import type { PdfSnapshot } from '../../records/types/audit'
import { withKeyedLock } from '../../utils/keyedLock'
import {
  deleteAppStorage,
  getAppStorage,
  listAppStorageKeys,
  setAppStorage,
} from '../repository/appStorage'
import { storePdfSnapshot } from './pdfSnapshots'

/** PDFs that the work folder has not taken yet: they wait in the database, as they were sent. */

export type KeptPdf = { row: PdfSnapshot; bytes: Uint8Array }

const PREFIX = 'waitingPdf:'
const RETRY_MS = 60_000

/** How many the work folder has refused so far. */
export const useWaitingPdfs = create(() => ({ count: 0 }))

/** The database can be full as well. These are lost with the window. */
const inMemory = new Map<string, KeptPdf>()

/** This window is writing them. */
const underWay = new Set<string>()

let retry: ReturnType<typeof setTimeout> | undefined

const listKeys = async () => new Set([...inMemory.keys(), ...(await listAppStorageKeys(PREFIX))])

const readWaiting = async (key: string) =>
  inMemory.get(key) ?? ((await getAppStorage(key)) as KeptPdf | null)

/** A work folder that was given up takes nothing more, and nobody misses it there. */
const isFolderMissed = () => hasHostFileSystem() && !isVaultUnconfiguredLatched()

async function countWaiting() {
  const refused = [...(await listKeys())].filter((key) => !underWay.has(key))
  const count = isFolderMissed() ? refused.length : 0
  useWaitingPdfs.setState({ count })
  clearTimeout(retry)
  if (count > 0) retry = setTimeout(() => void writeWaitingPdfs(), RETRY_MS)
}

/** The row comes last: it tells that the file is there. */
async function storePdf({ row, bytes }: KeptPdf) {
  const start = Date.now()
  const { writeVaultRelative } = await jobFolders()
  const isWritten = await writeVaultRelative(row.filePath, bytes, { atomic: true })
  const figures = `(${bytes.length} bytes, ${Date.now() - start} ms)`
  const outcome = isWritten ? 'written' : 'FAILED'
  console.log(`[AuditService] pdf snapshot ${outcome} ${figures}: ${row.filePath}`)
  if (isWritten) await storePdfSnapshot(row)
  return isWritten
}

async function forget(key: string) {
  inMemory.delete(key)
  await deleteAppStorage(key)
}

/** Sent again meanwhile, a PDF still waits once. */
const keyOf = ({ entityType, entityId, state, hash }: PdfSnapshot) =>
  `${PREFIX}${entityType}/${entityId}/${state ?? hash}`

async function letPdfWait(key: string, { row, bytes }: KeptPdf) {
  const versionId = row.versionId ?? (await readWaiting(key))?.row.versionId
  const pdf = { row: { ...row, ...(versionId && { versionId }) }, bytes }
  await setAppStorage(key, pdf).catch(() => inMemory.set(key, pdf))
  return pdf
}

/**
 * A folder that is far away takes its time, and whoever has sent his mail closes the application. So each
 * PDF waits from the start. Tells whether it lies in the folder.
 */
export async function keepPdf(made: KeptPdf) {
  if (!isFolderMissed()) return storePdf(made)
  const key = keyOf(made.row)
  underWay.add(key)
  try {
    const isStored = await storePdf(await letPdfWait(key, made))
    // The folder may have said that there is none.
    if (isStored || !isFolderMissed()) await forget(key)
    return isStored
  } finally {
    underWay.delete(key)
    await countWaiting()
  }
}

/** Ends with the first one that is refused: with the work folder gone, so would be all others. */
export const writeWaitingPdfs = () =>
  withKeyedLock('waiting PDFs', async () => {
    for (const key of await listKeys()) {
      if (underWay.has(key)) continue
      const pdf = await readWaiting(key)
      if (pdf && !(await storePdf(pdf))) break
      await forget(key)
    }
  })
    .catch((failure) => console.warn('[AuditService] the waiting PDFs were not written', failure))
    .then(countWaiting)
