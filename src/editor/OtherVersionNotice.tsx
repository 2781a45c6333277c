import { useOtherVersion } from '../jobs/useOtherVersion'
import { useI18n } from '../locales/LocaleProvider'
import { Notice } from '../ui/Notice'

export function OtherVersionNotice() {
  const { t } = useI18n()
  const hasOtherVersion = useOtherVersion()
  return hasOtherVersion && <Notice tone="warning">{t.peerChangedCurrentRecordBanner}</Notice>
}
