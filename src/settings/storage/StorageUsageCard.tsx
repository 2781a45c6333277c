/*
 * Shows how full the storage is and how much of it the photos take. One reading from
 * useStorageUsage feeds both parts: Level draws the bar from used and quota, PhotoUsage the line
 * below it from the number and size of the photos. The same measure function hangs on the refresh
 * button and on the button of the photo line. Until there is a reading, a spinner stands in place
 * of the card.
 */
import { RotateCw } from 'lucide-react'
import { isDesktopHost } from '../../host/detect'
import { isPhotoFolderModeActive } from '../../host/photos/photoDisplay'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { ProgressBar } from '../../ui/ProgressBar'
import { Spinner } from '../../ui/Spinner'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { openSettings } from '../openSettings'
import { megabytes, storageLevel } from './storageLevel'
import { type StorageUsage, useStorageUsage } from './useStorageUsage'
import { useWorkFolderPath } from './useWorkFolderPath'

export function StorageUsageCard() {
  const { t } = useI18n()
  const { usage, measure } = useStorageUsage()
  if (!usage) {
    return (
      <p role="status" className="text-ink-soft flex items-center gap-2">
        <Spinner />
        {t.storageUsageLoading}
      </p>
    )
  }
  // With a quota of 0 there is nothing to take a share of, so a sentence stands in for the bar.
  // The photo line and the buttons do not depend on the quota and stay.
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.storageUsageDescription}</p>
      {usage.quota > 0 ? (
        <Level usage={usage} />
      ) : (
        <p className="text-ink-soft">{t.storageUsageUnavailable}</p>
      )}
      <PhotoUsage usage={usage} onMeasure={measure} />
      <div className="flex flex-wrap justify-between gap-2">
        <Button
          variant="ghost"
          className="-ml-3"
          onClick={() => openSettings('anwendung', 'photo-quality')}
        >
          {t.storageManagePhotoQualityLink}
        </Button>
        <Button icon={RotateCw} onClick={measure}>
          {t.storageUsageRefresh}
        </Button>
      </div>
    </div>
  )
}

function Level({ usage: { used, quota } }: { usage: StorageUsage }) {
  const { t } = useI18n()
  const folder = useWorkFolderPath()
  const { percent, tone } = storageLevel(used, quota)
  const sizes = { used: megabytes(used), quota: megabytes(quota) }
  // Read further down under the tone 'error' alone. On a desktop without a work folder the advice
  // is to set one up; with a folder, or outside the desktop, it is to archive. Without a tone no
  // notice is drawn.
  const wayOut = isDesktopHost() && !folder ? t.photoQuotaSuggestFolder : t.photoQuotaSuggestArchive
  return (
    <>
      <ProgressBar
        label={fillPlaceholders(t.storageUsageUsedOfQuota, sizes)}
        value={percent}
        detail={`${percent.toFixed(0)} %`}
        tone={tone}
      />
      {tone && <Notice tone={tone}>{tone === 'error' ? wayOut : t.storageUsageWarnHint}</Notice>}
    </>
  )
}

type PhotoProps = { usage: StorageUsage; onMeasure: () => void }

function PhotoUsage({ usage: { photoCount, photoBytes }, onMeasure }: PhotoProps) {
  const { t } = useI18n()
  const folder = useWorkFolderPath()
  const areInFolder = useSettings((settings) => isPhotoFolderModeActive(settings, folder))
  // An undefined size passes here, as it means not measured yet: the line then offers the button
  // that measures. A size of 0 has been measured, and like a count of 0 it leaves nothing to tell.
  if (photoCount === 0 || photoBytes === 0) return null
  return (
    <>
      <p className="flex min-h-7 items-center justify-between gap-3">
        <span>{t.storageUsagePhotosInDatabase}</span>
        {photoBytes === undefined ? (
          <Button size="sm" onClick={onMeasure}>
            {t.storageUsageMeasurePhotos}
          </Button>
        ) : (
          <span className="tabular-nums">{megabytes(photoBytes)} MB</span>
        )}
      </p>
      {isDesktopHost() && areInFolder && <Notice>{t.storageUsageFolderActiveHint}</Notice>}
    </>
  )
}
