import { Eye } from 'lucide-react'
import { useState } from 'react'
import { previewOpenJob } from '../../delivery/preview/previewOpenJob'
import { useI18n } from '../../locales/LocaleProvider'
import { IconButton } from '../../ui/IconButton'
import { showToast } from '../../ui/toasts'

export function PreviewButton() {
  const { t } = useI18n()
  const [isBusy, setBusy] = useState(false)
  async function preview() {
    setBusy(true)
    try {
      await previewOpenJob()
    } catch (error) {
      console.error('[preview]', error)
      showToast({ text: t.errorCreatePreview, tone: 'error' })
    } finally {
      setBusy(false)
    }
  }
  return <IconButton icon={Eye} label={t.vorschau} busy={isBusy} onClick={() => void preview()} />
}
