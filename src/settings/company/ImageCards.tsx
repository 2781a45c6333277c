/*
 * Two cards for the pictures of the business: its logo and a certificate image. Both leave upload,
 * replacement and removal to ImageSetting and differ in how the height is set. The logo has a
 * number field that is there from the start, the certificate a slider that appears with a sample
 * invoice button once there is an image.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { ImageSetting } from '../fields/ImageSetting'
import { SampleInvoiceButton } from '../fields/SampleInvoiceButton'
import { SettingNumber, setSettings } from '../fields/SettingFields'

/**
 * Both cards share this range. The usual height is only shown, as a placeholder or as the slider's
 * position, and is not stored until the user sets one.
 */
const HEIGHT = { min: 20, max: 200, usual: 100 }

/**
 * ImageSetting gets a fixed 64 here, whatever logoMaxHeight holds.
 */
export function LogoCard() {
  const { t } = useI18n()
  return (
    <div className="space-y-4">
      <ImageSetting
        field="logo"
        maxHeight={64}
        texts={{
          upload: t.uploadLogo,
          replace: t.logoErsetzen,
          remove: t.removeLogo,
          hint: t.logoFileHint,
        }}
      />
      <Fields>
        <SettingNumber
          field="logoMaxHeight"
          label={t.logoMaxHeightLabel}
          hint={t.logoMaxHeightHint}
          min={HEIGHT.min}
          max={HEIGHT.max}
          decimals={0}
          placeholder={String(HEIGHT.usual)}
        />
      </Fields>
    </div>
  )
}

export function CertificateCard() {
  const { t } = useI18n()
  // Only whether there is an image matters here, so the selector gives a boolean and not the
  // image.
  const hasImage = useSettings((settings) => Boolean(settings.invoiceCertImage))
  // One value feeds the image, the number and the slider, so they move together. With steps of 5
  // from 20, the usual 100 lies on a step.
  const maxHeight = useSettings((settings) => settings.invoiceCertImageMaxHeight ?? HEIGHT.usual)
  return (
    <div className="space-y-4">
      <ImageSetting
        field="invoiceCertImage"
        maxHeight={maxHeight}
        texts={{
          upload: t.certImageUpload,
          replace: t.certImageReplace,
          remove: t.certImageRemove,
          hint: t.certImageFileHint,
        }}
      />
      {hasImage && (
        <>
          <label className="block max-w-sm">
            <span className="flex justify-between">
              {t.certImageSizeLabel}
              <span className="tabular-nums">{maxHeight} px</span>
            </span>
            <input
              type="range"
              className="accent-accent w-full"
              min={HEIGHT.min}
              max={HEIGHT.max}
              step={5}
              value={maxHeight}
              onChange={({ target }) =>
                setSettings({ invoiceCertImageMaxHeight: Number(target.value) })
              }
            />
            <span className="text-ink-soft text-xs">{t.certImageSizeHint}</span>
          </label>
          <SampleInvoiceButton />
        </>
      )}
    </div>
  )
}
