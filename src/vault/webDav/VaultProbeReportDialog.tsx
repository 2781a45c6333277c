import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { FolderReport } from './FolderReport'

type Props = { baseUrl: string; onClose: () => void }

/** What lies in the folder in use, and whether this device may still write there. */
export function VaultProbeReportDialog({ baseUrl, onClose }: Props) {
  const { t } = useI18n()
  return (
    <Dialog
      title={t.webdavProbeResultTitle}
      onClose={onClose}
      footer={<Button onClick={onClose}>{t.schliessen}</Button>}
    >
      <FolderReport baseUrl={baseUrl} />
    </Dialog>
  )
}
