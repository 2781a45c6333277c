/*
 * Draws a hint and a button; a click opens the export center through exportCenterTarget, so this
 * section keeps no state of its own.
 */
import { FileSpreadsheet } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { exportCenterTarget } from '../exportCenter/exportCenterTarget'

export function ExportCenterSection() {
  const { t } = useI18n()
  return (
    <div className="flex flex-wrap items-center justify-between gap-3">
      <p className="text-ink-soft text-sm">{t.exportPanelDesc}</p>
      <Button icon={FileSpreadsheet} onClick={() => exportCenterTarget.open(true)}>
        {t.exportCenter}
      </Button>
    </div>
  )
}
