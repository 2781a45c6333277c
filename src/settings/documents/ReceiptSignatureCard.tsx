/*
 * Sets the name and the signature that the operator puts on receipts. The pad hands each change to
 * store, which writes to the settings, and the signature comes back from there into the pad. Mode
 * and consent live in this component alone.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { SignaturePad } from '../../ui/SignaturePad'
import { SettingText, setSettings } from '../fields/SettingFields'

export function ReceiptSignatureCard() {
  const { t } = useI18n()
  const company = useSettings((settings) => settings.company)
  const signature = useSettings((settings) => settings.receiptOperatorSignature ?? '')
  const type = useSettings((settings) => settings.receiptOperatorSignatureType)
  // The stored type counts just for the first render; 'none' or a missing one opens the canvas.
  const [mode, setMode] = useState<'canvas' | 'typed'>(type === 'typed' ? 'typed' : 'canvas')
  const [hasConsent, setConsent] = useState(true)
  // Signature and type are written together, so an empty signature has the type 'none'. A change
  // of mode alone stores nothing.
  const store = (next: string) =>
    setSettings({
      receiptOperatorSignature: next,
      receiptOperatorSignatureType: next ? mode : 'none',
    })
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.receiptOperatorSignatureHint}</p>
      <SettingText
        field="receiptOperatorSignedBy"
        label={t.receiptOperatorSignatureNameLabel}
        placeholder={company}
      />
      <SignaturePad
        mode={mode}
        signatureData={signature}
        typedConsent={hasConsent}
        onModeChange={setMode}
        onSignatureChange={store}
        onTypedConsentChange={setConsent}
      />
      {signature && (
        <Button size="sm" variant="ghost" onClick={() => store('')}>
          {t.receiptOperatorSignatureClear}
        </Button>
      )}
    </div>
  )
}
