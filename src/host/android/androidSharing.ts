import { blobBytesToBase64 } from '../../utils/base64'
import { errorText } from '../../utils/errorText'
import { numberEqualNames } from '../jobFolders/freeFileName'
import { phoneFiles, sharePhoneFiles } from './phoneBridge'

export type NamedBlob = { blob: Blob; filename: string }

/** A name that every file system takes. */
export const sanitizeShareFileName = (name: string) =>
  name.replace(/[\\/:*?"<>|]+/g, '_').replace(/^\.+/, '_')

/** Writes a file where other apps may read it and answers its address. */
async function cacheSharedFile(blob: Blob, name: string) {
  const place = { path: name, directory: 'CACHE' as const }
  await phoneFiles.writeFile({ ...place, data: await blobBytesToBase64(blob), recursive: true })
  return (await phoneFiles.getUri(place)).uri
}

/** Each under a name of its own that every file system takes. */
export async function cacheSharedFiles(shared: readonly NamedBlob[]) {
  const names = numberEqualNames(shared.map(({ filename }) => sanitizeShareFileName(filename)))
  const cached: { name: string; uri: string; blob: Blob }[] = []
  for (const [index, { blob }] of shared.entries()) {
    const name = names[index] ?? ''
    cached.push({ name, uri: await cacheSharedFile(blob, name), blob })
  }
  return cached
}

/** The path of a file address; nothing for an address of another kind. */
export function fileUriToPath(uri: string) {
  if (!uri.startsWith('file://')) return undefined
  const path = uri.slice('file://'.length)
  try {
    return path.startsWith('/') ? decodeURIComponent(path) : path
  } catch {
    return path
  }
}

export const isShareCancelled = (failure: unknown) =>
  /share cancell?ed|cancell?ed by user/i.test(errorText(failure))

/** Ends quietly when the user closes the sheet. */
async function openShareSheet(request: Parameters<typeof sharePhoneFiles>[0]) {
  try {
    await sharePhoneFiles(request)
  } catch (failure) {
    if (!isShareCancelled(failure)) throw failure
  }
}

export async function shareFileAndroid(blob: Blob, filename: string) {
  const name = sanitizeShareFileName(filename)
  const url = await cacheSharedFile(blob, name)
  await openShareSheet({ title: name, url, dialogTitle: name })
}

export async function shareFilesAndroid(shared: NamedBlob[]) {
  const [first] = shared
  if (!first) return
  if (shared.length === 1) return shareFileAndroid(first.blob, first.filename)
  const cached = await cacheSharedFiles(shared)
  await openShareSheet({
    title: cached.map(({ name }) => name).join(', '),
    files: cached.map(({ uri }) => uri),
    dialogTitle: `${cached.length} Dateien`,
  })
}
