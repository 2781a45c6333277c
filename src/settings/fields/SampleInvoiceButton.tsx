import { Eye } from 'lucide-react'
import { previewSampleInvoice } from '../../delivery/preview/previewSampleInvoice'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'

/** What the settings beside it do is best seen on an invoice. */
export function SampleInvoiceButton() {
  const { t } = useI18n()
  return (
    <Button icon={Eye} onClick={previewSampleInvoice}>
      {t.invoicePreview}
    </Button>
  )
}
