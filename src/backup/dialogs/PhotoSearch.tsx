/*
 * Offers a button that searches the job folders for photos and, once there is a result, shows a
 * summary in its place. PhotoSearch itself doesn't know where results go: the caller passes in one
 * of two hooks' values, one tied to a running restore, the other to stored jobs.
 */
import { FolderSearch } from 'lucide-react'
import { useState } from 'react'
import { isFileSystemAccessSupported } from '../../host/workFolder/baseDirectory'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { attachFolderPhotos } from '../photoFolders/attachFolderPhotos'
import { scanForPhotos } from '../photoFolders/scanForPhotos'
import type { PhotoFolderScanResult } from '../photoFolders/scanPhotoFolderTree'
import { findPhotos, useRestoreFlow } from './restoreFlow'

/**
 * found stays undefined until a search has delivered, and that alone decides between button and
 * summary.
 */
type Search = {
  found: PhotoFolderScanResult | undefined
  search: () => Promise<void>
}

/** For jobs that a restore will bring: they get what was found together with it. */
export function usePhotoSearch(): Search {
  return { found: useRestoreFlow((flow) => flow.found), search: findPhotos }
}

/** For jobs that are here: they get it at once. */
export function useStoredPhotoSearch(): Search {
  // The result lives in the component that calls this hook, not in the restore flow, so it is gone
  // when that component unmounts.
  const [found, setFound] = useState<PhotoFolderScanResult>()
  async function search() {
    const result = await scanForPhotos()
    // A scan without a result leaves the button in place for another try. The photos are attached
    // before the result is shown, so the summary doesn't appear if attaching fails.
    if (!result) return
    await attachFolderPhotos(result.matches)
    setFound(result)
  }
  return { found, search }
}

/** Looks into the job folders for the photos that jobs lack. */
export function PhotoSearch({ found, search }: Search) {
  const { t } = useI18n()
  const [isSearching, setSearching] = useState(false)
  if (found) return <Found {...found} />
  if (!isFileSystemAccessSupported()) return null
  const run = () => {
    setSearching(true)
    return search().finally(() => setSearching(false))
  }
  return (
    <div className="flex flex-wrap items-center justify-between gap-2">
      <p>{t.backupScanFolder}</p>
      <Button icon={FolderSearch} busy={isSearching} onClick={run}>
        {t.backupScanButton}
      </Button>
    </div>
  )
}

function Found({ foldersScanned, photosFound, matches, alreadyPresent }: PhotoFolderScanResult) {
  const { t } = useI18n()
  const certain = matches.filter(({ autoLink }) => autoLink).length
  const lines = [
    [certain, t.backupPhotosFound],
    [matches.length - certain, t.backupPhotosReview],
    [alreadyPresent, t.backupPhotosExisting],
  ] as const
  const title = fillPlaceholders(t.backupScanResult, {
    folders: foldersScanned,
    folderLabel: t.backupScanFolderLabel,
    photos: photosFound,
    photoLabel: photosFound === 1 ? t.backupScanPhotoSingular : t.backupScanPhotoPlural,
  })
  return (
    <Notice tone={certain > 0 ? 'success' : 'info'} title={title}>
      {lines.map(([count, text]) => count > 0 && <p key={text}>{`${count} ${text}`}</p>)}
      {matches.length === 0 && (
        <p>{photosFound === 0 ? t.backupNoPhotosFound : t.backupNoNewPhotos}</p>
      )}
    </Notice>
  )
}
