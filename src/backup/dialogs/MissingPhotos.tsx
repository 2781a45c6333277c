/*
 * Counts the stored jobs without their photos and offers the search for them; it renders nothing
 * if there are none.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { useRead } from '../../utils/useRead'
import { countIncomplete } from '../photoFolders/scanForPhotos'
import { PhotoSearch, useStoredPhotoSearch } from './PhotoSearch'

/** How many stored jobs lack their photos, and the search for these. */
export function MissingPhotos() {
  // The count is 0 until the read has delivered, so no warning flashes up before it.
  const [count = 0] = useRead(countIncomplete)
  const search = useStoredPhotoSearch()
  if (count === 0) return null
  // Once a search has a result, its report replaces the warning.
  return (
    <div className="space-y-4">
      {!search.found && <LackingPhotos count={count} />}
      <PhotoSearch {...search} />
    </div>
  )
}

export function LackingPhotos({ count }: { count: number }) {
  const { t } = useI18n()
  const label = count === 1 ? t.backupMissingPhotosLabelOne : t.backupMissingPhotosLabelMany
  return <Notice tone="warning">{fillPlaceholders(t.backupMissingPhotos, { count, label })}</Notice>
}
