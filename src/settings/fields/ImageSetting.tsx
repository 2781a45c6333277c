/*
 * Shows the stored picture with buttons to replace or remove it, or just an upload button while
 * there is none. A chosen file goes through `compressBrandingImage`, and the data URL it yields is
 * stored under `field`. The picture shown is read from the settings again, so storing it is what
 * updates the view; only the failure notice is state of its own.
 */
import { ImageUp, Trash2 } from 'lucide-react'
import { useState } from 'react'
import { isAndroid } from '../../host/detect'
import { compressBrandingImage } from '../../host/photos/imageTools'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { FileButton } from '../../ui/FileButton'
import { Notice } from '../../ui/Notice'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'
import { setSettings } from './SettingFields'

/** Phones offer no pictures by their endings alone. */
const ACCEPTED = `${isAndroid() ? 'application/octet-stream,' : ''}.jpg,.jpeg,.png`

type Props = {
  field: 'logo' | 'invoiceCertImage'
  maxHeight: number
  texts: { upload: string; replace: string; remove: string; hint: string }
}

/** A picture for the documents. A file that is none changes nothing. */
export function ImageSetting({ field, maxHeight, texts }: Props) {
  const { t } = useI18n()
  const image = useSettings((settings) => sanitizeImageUrl(settings[field]))
  const [hasFailed, setFailed] = useState(false)

  function take([file]: File[]) {
    // Just the first file counts, and an empty list does nothing.
    if (!file) return
    // The old picture is replaced only once compressing has succeeded. A failure leaves the
    // settings untouched and just raises the notice, which the next success or removal takes away.
    compressBrandingImage(file).then(
      (dataUrl) => {
        setSettings({ [field]: dataUrl })
        setFailed(false)
      },
      () => setFailed(true),
    )
  }

  return (
    <div className="space-y-2">
      {image && (
        <img
          src={image}
          alt=""
          className="border-rule max-w-3/5 rounded-md border bg-white p-1"
          style={{ maxHeight }}
        />
      )}
      <div className="flex flex-wrap gap-2">
        <FileButton icon={ImageUp} accept={ACCEPTED} onFiles={take}>
          {image ? texts.replace : texts.upload}
        </FileButton>
        {image && (
          <Button
            variant="ghost"
            icon={Trash2}
            onClick={() => {
              setSettings({ [field]: '' })
              setFailed(false)
            }}
          >
            {texts.remove}
          </Button>
        )}
      </div>
      <p className="text-ink-soft text-xs">{texts.hint}</p>
      {hasFailed && <Notice tone="error">{t.certImageUploadError}</Notice>}
    </div>
  )
}
