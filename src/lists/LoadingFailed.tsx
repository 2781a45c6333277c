import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Notice } from '../ui/Notice'
import { loadEstimatesList } from './loadEstimatesList'

export function LoadingFailed() {
  const { t } = useI18n()
  const retry = <Button onClick={() => void loadEstimatesList()}>{t.retry}</Button>
  return (
    <Notice tone="error" action={retry} className="m-4">
      {t.errorLoadingEstimate}
    </Notice>
  )
}
