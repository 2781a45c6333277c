import { base64ToByteArray } from '../../utils/base64'
import { errorText } from '../../utils/errorText'
import {
  listBrowserFiles,
  openBrowserJobFolder,
  removeBrowserFiles,
  writeBrowserFile,
} from '../workFolder/browserFolder'
import { noteVaultWrite } from '../workFolder/heartbeat'
import { getVaultAdapter } from '../workFolder/vaultAdapter'
import { encodeVaultContent, isDone, type VaultContent } from '../workFolder/vaultFiles'
import type { VaultFolderPath, VaultFs } from '../workFolder/vaultFs'
import { listFolder } from '../workFolder/vaultListing'
import { removeVaultPath } from '../workFolder/vaultMoving'
import { baseNameOf, fileNamesIn, namesToRemove, parentOf } from '../workFolder/vaultPaths'
import { formatDisplayPath, jobFolderRelative } from './jobFolderPath'

/** The files of one job. A plain browser has them too, in the folder that the user granted. */

export type JobFile = {
  filename: string
  content: VaultContent
  subfolder?: string
  mimeType?: string
}

/** One by one: neither a phone nor the way to the desktop host has room for all of them at once. */
async function saveOnHost(vault: VaultFs, folderPath: VaultFolderPath, files: JobFile[]) {
  for (const { filename, subfolder, content } of files) {
    const file = { filename, subfolder, ...(await encodeVaultContent(content)) }
    const reply = await vault.saveFiles({ folderPath, files: [file] })
    if (!isDone(reply)) throw new Error(reply.body.error || `Speichern fehlgeschlagen: ${filename}`)
    noteVaultWrite(jobFolderRelative(folderPath))
  }
}

async function saveInBrowser(folderPath: VaultFolderPath, files: JobFile[]) {
  for (const { filename, subfolder, content } of files) {
    const folder = await openBrowserJobFolder(folderPath, subfolder, { create: true })
    await writeBrowserFile(folder, filename, content as FileSystemWriteChunkType)
  }
}

/** The place of the files, as the user knows it. Throws when one was not saved. */
export async function saveJobFiles(folderPath: VaultFolderPath, files: JobFile[]) {
  const vault = getVaultAdapter()
  await (vault ? saveOnHost(vault, folderPath, files) : saveInBrowser(folderPath, files))
  return formatDisplayPath(folderPath)
}

const MIME_TYPES: { [extension: string]: string } = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  json: 'application/json',
  html: 'text/html',
}

function mimeTypeOf(filename: string) {
  const extension = filename.slice(filename.lastIndexOf('.') + 1).toLowerCase()
  return (
    (Object.hasOwn(MIME_TYPES, extension) && MIME_TYPES[extension]) || 'application/octet-stream'
  )
}

async function readInBrowser(folderPath: VaultFolderPath, subfolder: string, filename: string) {
  try {
    const folder = await openBrowserJobFolder(folderPath, subfolder)
    return await (await folder.getFileHandle(filename)).getFile()
  } catch {
    return null
  }
}

export async function readFileFromJobFolder(
  folderPath: VaultFolderPath,
  subfolder: string,
  filename: string,
) {
  const vault = getVaultAdapter()
  if (!vault) return readInBrowser(folderPath, subfolder, filename)
  const {
    exists,
    base64,
    name = filename,
  } = (await vault.readFile({ folderPath, subfolder, filename })).body
  if (!exists || !base64) return null
  return new File([base64ToByteArray(base64)], name, { type: mimeTypeOf(name) })
}

export async function checkExistingFiles(folderPath: VaultFolderPath, filenames: string[]) {
  const vault = getVaultAdapter()
  if (vault) return (await vault.checkExisting({ folderPath, filenames })).body.existing ?? []
  try {
    const present = await listBrowserFiles(await openBrowserJobFolder(folderPath))
    return filenames.filter((name) => present.includes(name))
  } catch {
    return []
  }
}

/** The files in the folder itself. Nothing unless surely all of them are named. */
export async function listJobFileNames(folderPath: VaultFolderPath) {
  if (getVaultAdapter()) {
    const listing = await listFolder(jobFolderRelative(folderPath))
    return listing && fileNamesIn(listing).map((name) => name.normalize())
  }
  try {
    return await listBrowserFiles(
      await openBrowserJobFolder(folderPath, undefined, { create: true }),
    )
  } catch {
    return null
  }
}

/** By their paths below the folder. True when surely none of them is there any more. */
export async function removeJobFiles(folderPath: VaultFolderPath, paths: readonly string[]) {
  let isGone = true
  for (const path of paths) {
    if (getVaultAdapter()) {
      isGone = (await removeVaultPath(`${jobFolderRelative(folderPath)}/${path}`)) && isGone
      continue
    }
    const subfolder = parentOf(path) || undefined
    const folder = await openBrowserJobFolder(folderPath, subfolder).catch(() => null)
    if (folder) await removeBrowserFiles(folder, [baseNameOf(path)])
  }
  return isGone
}

/** Shows the folder in the file manager. */
export async function revealJobFolder(
  folderPath: VaultFolderPath,
): Promise<{ success: boolean; error?: string; code?: 'NOT_FOUND' }> {
  const vault = getVaultAdapter()
  if (!vault) return { success: false, error: 'NOT_AVAILABLE' }
  try {
    const reply = await vault.revealJobFolder({ folderPath })
    if (isDone(reply)) return { success: true }
    const { error = 'reveal failed', code } = reply.body
    return { success: false, error, ...(code === 'NOT_FOUND' && { code }) }
  } catch (error) {
    return { success: false, error: errorText(error) }
  }
}

/** Removes the files that are not to be kept; folders stay. */
export async function cleanupJobSubfolder(
  folderPath: VaultFolderPath,
  subfolder: string,
  keepFilenames: string[],
) {
  const vault = getVaultAdapter()
  try {
    if (vault) {
      const reply = await vault.cleanupSubfolder({ folderPath, subfolder, keepFilenames })
      if (!isDone(reply)) throw new Error(reply.body.error)
      return
    }
    // Without it the job's own documents would go.
    if (!subfolder) throw new Error('folderPath / subfolder fehlt')
    const folder = await openBrowserJobFolder(folderPath, subfolder)
    const names = await listBrowserFiles(folder)
    await removeBrowserFiles(folder, namesToRemove(names, keepFilenames))
  } catch (error) {
    console.warn('[fs] cleanupSubfolder failed:', error)
  }
}
