import { isRecord } from '../engine/values'
import { base64ToByteArray, bytesToBase64 } from '../utils/base64'
import { safeJsonParse } from '../utils/json'
import { logWarn } from './hostLog'
import { jobFileBlob, type OpenedJobFile } from './jobFileMagic'

const PENDING_SUB_JOB_KEY = 'xqb_pdr_pending_subjob_v1'

/** The session storage takes about five million characters. */
const MAX_BYTES = 3_500_000

let newest: readonly OpenedJobFile[] = []

/** The first ones, as many as there is room for. */
function listStorable(files: readonly OpenedJobFile[]) {
  let size = 0
  return files.filter(({ blob }) => {
    size += blob.size
    return size <= MAX_BYTES
  })
}

const writeFile = async ({ blob, filename, sourcePath }: OpenedJobFile) => ({
  base64: bytesToBase64(new Uint8Array(await blob.arrayBuffer())),
  filename,
  sourcePath,
})

/** Lets files that nobody has taken survive a reload of the page. */
export async function persistPendingJobFiles(files: readonly OpenedJobFile[]) {
  newest = files
  try {
    sessionStorage.removeItem(PENDING_SUB_JOB_KEY)
    const storable = listStorable(files)
    if (storable.length === 0) return
    const written = await Promise.all(storable.map(writeFile))
    // Taken meanwhile, they would be imported a second time.
    if (newest !== files) return
    sessionStorage.setItem(PENDING_SUB_JOB_KEY, JSON.stringify(written))
  } catch (failure) {
    logWarn('[jobFiles]', 'the opened files will not survive a reload', failure)
  }
}

function readFile(stored: unknown): OpenedJobFile[] {
  if (!isRecord(stored)) return []
  const { base64, filename, sourcePath } = stored
  if (typeof base64 !== 'string' || typeof filename !== 'string' || !base64) return []
  const file = { blob: jobFileBlob(base64ToByteArray(base64)), filename }
  return [typeof sourcePath === 'string' ? { ...file, sourcePath } : file]
}

export function restorePendingJobFiles(): OpenedJobFile[] {
  try {
    const stored = safeJsonParse(sessionStorage.getItem(PENDING_SUB_JOB_KEY) ?? '[]')
    return [stored].flat().flatMap(readFile)
  } catch {
    return []
  }
}
