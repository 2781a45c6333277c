import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'

/** What stands there until the job has a number. */
export function useJobTitle() {
  const { t } = useI18n()
  const isParking = useOpenJob((job) => job.currentEstimate.jobType === 'PARKSCHADEN')
  return isParking ? t.newParkschadenAuftrag : t.newHagelAuftrag
}
