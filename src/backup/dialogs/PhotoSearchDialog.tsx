import { useI18n } from '../../locales/LocaleProvider'
import { photoSearchTarget } from '../../state/restoreTarget'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { MissingPhotos } from './MissingPhotos'

/** For whoever sees in the list that a job lacks its photos. */
export function PhotoSearchDialog() {
  const { t } = useI18n()
  return (
    <Dialog
      size="sm"
      title={t.backupScanButton}
      onClose={photoSearchTarget.close}
      footer={<Button onClick={photoSearchTarget.close}>{t.schliessen}</Button>}
    >
      <MissingPhotos />
    </Dialog>
  )
}
