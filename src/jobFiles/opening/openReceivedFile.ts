/*
 * Turns a received file into what the screen shows: its content, a request for a key, or a reason
 * for the failure. The bytes are read first, then the container is opened with a typed key or the
 * stored ones, then the package is read and given to the first kind that accepts its manifest. The
 * steps report trouble by throwing errors whose message is a known constant. Only openReceivedFile
 * turns these into words, so its callers get a state and no exception.
 */
import type { ReactNode } from 'react'
import { ownEntry } from '../../engine/values'
import {
  DAMAGED,
  INVALID_KEY,
  isEncryptedZelvano,
  type OpenedContainer,
  openSubJobBuffer,
  readEmbeddedKey,
  UNKNOWN_VERSION,
  WRONG_KEY,
} from '../../records/jobFiles/container'
import { readPackage, TOO_LARGE } from '../../storage/jobFiles/readPackage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { JobFileKind } from './jobFileKind'
import type { ReceivedFile } from './receivedFiles'

export type FileState =
  | { name: 'shown'; content: ReactNode }
  | { name: 'locked'; isKeyWrong: boolean }
  | { name: 'failed'; reason: string }

/** Of all workshops with which job files are exchanged, and of the jobs that were handed over. */
async function listStoredKeys() {
  // Keys lie in three places: with principals, with subcontractors and in the jobs that were
  // handed over. Entries without a key drop out in the flatMap.
  const { auftraggeber, subcontractors } = useMasterLists.getState()
  const sent = (await estimateRepo.list()).map(({ transferredTo }) => transferredTo ?? {})
  return [...auftraggeber, ...subcontractors, ...sent].flatMap(
    ({ encryptionKey }) => encryptionKey || [],
  )
}

const says = (failure: unknown, message: string) =>
  failure instanceof Error && failure.message === message

const UNREADABLE = 'UNREADABLE'

/** Of the hosts, which look at a file before. */
const REFUSALS = { too_large: TOO_LARGE, damaged: DAMAGED }

/** What only a developer understands stands behind words for everybody. */
function describeFailure(failure: unknown, filename: string) {
  const t = currentTexts()
  const { subJobFileTooLarge, jobFileDamaged, jobFileUnreadable, jobTransferBlockVersionBody } = t
  const words = {
    [TOO_LARGE]: subJobFileTooLarge,
    [DAMAGED]: jobFileDamaged,
    [UNREADABLE]: jobFileUnreadable,
  }
  const detail = errorText(failure)
  // Compared by its beginning only, so the message may go on after the constant.
  if (detail.startsWith(UNKNOWN_VERSION)) return jobTransferBlockVersionBody
  // A failure without words of its own, such as 'Invalid manifest format', is shown in brackets
  // below the general sentence.
  const text = ownEntry(words, detail) ?? `${jobFileDamaged}\n(${detail})`
  return fillPlaceholders(text, { filename })
}

/** Nothing where the user has to enter the key. A wrong one can only have been typed. */
async function openContainer(
  bytes: Uint8Array<ArrayBuffer>,
  typedKey: string | undefined,
): Promise<OpenedContainer | undefined> {
  // The database is asked for keys only if the file is encrypted and none was typed.
  const listKeys = () => (isEncryptedZelvano(bytes) ? listStoredKeys() : [])
  try {
    return await openSubJobBuffer(bytes, typedKey ? [typedKey] : await listKeys())
  } catch (failure) {
    if (!says(failure, WRONG_KEY) && !says(failure, INVALID_KEY)) throw failure
    // A file that brings its own key and still does not open is damaged. Asking the user for a key
    // would lead nowhere.
    if (readEmbeddedKey(bytes)) throw new Error(DAMAGED)
    return undefined
  }
}

async function readAll(file: ReceivedFile) {
  if ('reason' in file) throw new Error(ownEntry(REFUSALS, file.reason) ?? UNREADABLE)
  // No reason and no content: receiveJobFile leaves the content out in this case only for a file
  // above the size limit.
  if (!file.content) throw new Error(TOO_LARGE)
  try {
    return new Uint8Array(await file.content)
  } catch {
    throw new Error(UNREADABLE)
  }
}

export async function openReceivedFile(
  file: ReceivedFile,
  kinds: readonly JobFileKind[],
  typedKey?: string,
): Promise<FileState> {
  try {
    // The empty object lets a locked container, which comes as undefined, be taken apart like an
    // opened one. Whatever stands beside the zip goes on to the kind.
    const { zip, ...keys } = (await openContainer(await readAll(file), typedKey)) ?? {}
    // The first attempt has no typed key and merely asks for one. Only a later attempt can call
    // the key wrong.
    if (!zip) return { name: 'locked', isKeyWrong: typedKey !== undefined }
    const content = await readPackage(zip)
    // The first match wins, so the order of the kinds counts where two would accept the same
    // manifest.
    const kind = kinds.find(({ isMeant }) => isMeant(content.manifest))
    if (!kind) throw new Error('Invalid manifest format')
    return { name: 'shown', content: await kind.open({ ...content, ...keys }) }
  } catch (failure) {
    console.warn('[jobFiles] not opened; length of its name:', file.filename.length, failure)
    return { name: 'failed', reason: describeFailure(failure, file.filename) }
  }
}
