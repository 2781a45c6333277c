import type { PhotoRecord } from '../../records/types/photo'
import { wait } from '../../utils/wait'
import { logWarn } from '../hostLog'
import { PHOTOS_DIR, planPhotoByteSource } from '../jobFolders/attachmentFiles'
import { type JobFile, saveJobFiles } from '../jobFolders/jobFolderFiles'
import { buildVaultRelativePath, jobFolderRelative } from '../jobFolders/jobFolderPath'
import { readVaultFileAsBlob } from '../workFolder/vaultFiles'
import type { VaultFolderPath } from '../workFolder/vaultFs'
import { listFolder } from '../workFolder/vaultListing'
import { type FileState, fileStateInListing, photoFileNameFromId } from '../workFolder/vaultPaths'
import { dataUrlToBlobLocal } from './imageBytes'

/** 01.jpg, 02.jpg …: photos were numbered before they were named by their ids. */
export const photoFilenameOnDisk = (index: number) => `${String(index + 1).padStart(2, '0')}.jpg`

/** A job without photos has no such folder. */
export const listFotosListing = async (folder: string) => (await listFolder(folder)) ?? 'failed'

/** Tells whether a photo's file is there. The folder is listed once, with the first question. */
export function createStablePhotoTargetProbe(folderPath: VaultFolderPath) {
  let listing: ReturnType<typeof listFotosListing> | undefined
  return async (path: string): Promise<FileState> => {
    listing ??= listFotosListing(`${jobFolderRelative(folderPath)}/${PHOTOS_DIR}`)
    return fileStateInListing(await listing, path)
  }
}

type Probe = ReturnType<typeof createStablePhotoTargetProbe>

/** The bytes to write; without any, whether the photo is surely there. */
async function findPhotoBytes(photo: PhotoRecord, target: string, probe: Probe) {
  const source = planPhotoByteSource(photo, target)
  if (source.kind === 'inline-bytes') return dataUrlToBlobLocal(source.dataUrl) ?? false
  if (source.kind !== 'read-from-disk') return source.kind === 'skip-in-place'
  const bytes = await readVaultFileAsBlob(source.sourcePath, 'image/jpeg')
  return bytes ?? (await probe(target)) === 'present'
}

export const PHOTO_WRITE_RETRY_DELAYS_MS = [250, 1000]

async function savePhotoFilesWithRetry(folderPath: VaultFolderPath, files: JobFile[]) {
  const attempts = PHOTO_WRITE_RETRY_DELAYS_MS.length + 1
  for (let attempt = 1; ; attempt++) {
    try {
      return await saveJobFiles(folderPath, files)
    } catch (error) {
      logWarn('[photos]', `vault photo write attempt ${attempt}/${attempts} failed`, error)
      if (attempt === attempts) throw error
      await wait(PHOTO_WRITE_RETRY_DELAYS_MS[attempt - 1] ?? 0)
    }
  }
}

export type PhotoWriteOutcome = {
  /** Photos whose files are surely in the folder. */
  confirmedIds: Set<string>
  unconfirmedIds: Set<string>
}

/** Puts a job's photos into its folder. Throws when the folder takes none. */
export async function writePhotoBytesToVault(
  folderPath: VaultFolderPath,
  photos: readonly PhotoRecord[],
): Promise<PhotoWriteOutcome> {
  const outcome: PhotoWriteOutcome = { confirmedIds: new Set(), unconfirmedIds: new Set() }
  const probe = createStablePhotoTargetProbe(folderPath)
  const files: JobFile[] = []
  for (const photo of photos.filter(({ id }) => id)) {
    const filename = photoFileNameFromId(photo)
    const target = buildVaultRelativePath(folderPath, PHOTOS_DIR, filename)
    const found = await findPhotoBytes(photo, target, probe)
    if (found instanceof Blob) {
      files.push({ filename, content: found, mimeType: 'image/jpeg', subfolder: PHOTOS_DIR })
    }
    outcome[found ? 'confirmedIds' : 'unconfirmedIds'].add(photo.id)
  }
  if (files.length > 0) await savePhotoFilesWithRetry(folderPath, files)
  return outcome
}
