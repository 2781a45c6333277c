import { db } from '../../storage/database'
import { sanitizeSegmentWithFallback, segmentsOf } from './pathSegments'
import type { VaultFolderPath } from './vaultFs'

/** In a plain browser the user grants a folder, and the browser hands out the way into it. */

const HANDLE_KEY = 'autoSave_dirHandle'
const NAME_KEY = 'autoSave_dirPath'

const READ_WRITE = { mode: 'readwrite' } as const

type Permissions = {
  queryPermission: (options: typeof READ_WRITE) => Promise<PermissionState>
  requestPermission: (options: typeof READ_WRITE) => Promise<PermissionState>
}

export type BrowserFolder = FileSystemDirectoryHandle & Permissions

type Picker = (options: { mode: 'readwrite'; startIn: 'documents' }) => Promise<BrowserFolder>

const getPicker = () =>
  typeof window === 'undefined'
    ? undefined
    : (window as { showDirectoryPicker?: Picker }).showDirectoryPicker

export const hasDirectoryPicker = () => getPicker() !== undefined

const isCancelled = (error: unknown) => error instanceof DOMException && error.name === 'AbortError'

/** What lies in it, named as in the folder of a host. */
export async function listBrowserFolder(folder: FileSystemDirectoryHandle) {
  const found: { relativePath: string; isDir: boolean }[] = []
  for await (const [relativePath, { kind }] of folder.entries())
    found.push({ relativePath, isDir: kind === 'directory' })
  return found
}

/** Whether a folder may be used. Whoever says no tells the user why. */
export type AcceptsFolder = (folder: BrowserFolder) => Promise<boolean>

/** Lets the user choose one, which is not used yet. Nothing when he gave up. */
export async function chooseBrowserFolder(accepts: AcceptsFolder) {
  try {
    const folder = await getPicker()?.call(window, { ...READ_WRITE, startIn: 'documents' })
    return folder && (await accepts(folder)) ? folder : undefined
  } catch (error) {
    if (isCancelled(error)) return undefined
    throw error
  }
}

export const rememberBrowserFolder = (folder: BrowserFolder) =>
  db.appStorage.bulkPut([
    { key: HANDLE_KEY, value: folder },
    { key: NAME_KEY, value: folder.name },
  ])

/** The name of the folder; the empty text when the user chose none. */
export async function pickBrowserFolder(accepts: AcceptsFolder = async () => true) {
  const folder = await chooseBrowserFolder(accepts)
  if (folder) await rememberBrowserFolder(folder)
  return folder?.name ?? ''
}

export const forgetBrowserFolder = () => db.appStorage.bulkDelete([HANDLE_KEY, NAME_KEY])

export async function storedBrowserFolderName() {
  const row = await db.appStorage.get(NAME_KEY)
  return typeof row?.value === 'string' ? row.value : null
}

const storedFolder = async () =>
  ((await db.appStorage.get(HANDLE_KEY))?.value as BrowserFolder | undefined) ?? null

export async function browserFolderPermission() {
  return (await (await storedFolder())?.queryPermission(READ_WRITE)) ?? 'none'
}

/** Asks the user again when the browser has forgotten the permission. */
export async function openBrowserFolder() {
  const folder = await storedFolder()
  if (!folder) return null
  const isGranted =
    (await folder.queryPermission(READ_WRITE)) === 'granted' ||
    (await folder.requestPermission(READ_WRITE)) === 'granted'
  return isGranted ? folder : null
}

/** Throws when there is no folder, or no such folder in it and none is to be made. */
export async function openBrowserJobFolder(
  folderPath: VaultFolderPath,
  subfolder?: string,
  { create = false } = {},
) {
  let folder: FileSystemDirectoryHandle | null = await openBrowserFolder()
  if (!folder) throw new Error('Kein Ausgabeverzeichnis konfiguriert')
  for (const name of [...segmentsOf(folderPath), ...(subfolder ? [subfolder] : [])]) {
    folder = await folder.getDirectoryHandle(sanitizeSegmentWithFallback(name), { create })
  }
  return folder
}

export async function writeBrowserFile(
  folder: FileSystemDirectoryHandle,
  name: string,
  content: FileSystemWriteChunkType,
) {
  const file = await folder.getFileHandle(name, { create: true })
  const stream = await file.createWritable()
  await stream.write(content)
  await stream.close()
}

export async function listBrowserFiles(folder: FileSystemDirectoryHandle) {
  const names: string[] = []
  for await (const [name, entry] of folder.entries()) if (entry.kind === 'file') names.push(name)
  return names
}

/** What cannot be removed stays. */
export async function removeBrowserFiles(folder: FileSystemDirectoryHandle, names: string[]) {
  for (const name of names) await folder.removeEntry(name).catch(() => undefined)
}
