import { useI18n } from '../locales/LocaleProvider'
import { ProgressBar } from '../ui/ProgressBar'

/** Some servers don't tell how much is to come. */
export function DownloadProgress({ percent }: { percent: number }) {
  const { t } = useI18n()
  return (
    <ProgressBar
      label={t.updaterDownloading}
      value={percent || undefined}
      detail={percent > 0 && `${percent} %`}
    />
  )
}
