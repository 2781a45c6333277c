import { FolderSearch } from 'lucide-react'
import { useState } from 'react'
import { isFileSystemAccessSupported } from '../../host/workFolder/baseDirectory'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { PhotoFolderScanResult } from '../photoFolders/scanPhotoFolderTree'
import { findPhotos, useRestoreFlow } from './restoreFlow'

/** Looks into the job folders for the photos that the backup lacks. */
export function PhotoSearch() {
  const { t } = useI18n()
  const found = useRestoreFlow((flow) => flow.found)
  const [isSearching, setSearching] = useState(false)
  if (found) return <Found {...found} />
  if (!isFileSystemAccessSupported()) return null
  async function search() {
    setSearching(true)
    await findPhotos().finally(() => setSearching(false))
  }
  return (
    <div className="flex flex-wrap items-center justify-between gap-2">
      <p>{t.backupScanFolder}</p>
      <Button icon={FolderSearch} busy={isSearching} onClick={search}>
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
