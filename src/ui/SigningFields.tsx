import { useI18n } from '../locales/LocaleProvider'
import type { TextTable } from '../locales/types'
import { Fields } from './Fields'
import { SignaturePad } from './SignaturePad'
import { TextField } from './TextField'

/** What is entered where somebody signs a paper. */
export type Signing = {
  mode: 'canvas' | 'typed'
  /** A PNG image as a data URL, or the typed name. */
  signature: string
  hasConsent: boolean
  /** The name in print. */
  signedBy: string
  /** Left out where the paper doesn't ask for it, or asks elsewhere. */
  place?: string
  /** The paper prints a typed signature alone, so nobody types his name twice. */
  hasOneName?: boolean
}

/** Nobody has signed yet. */
export const startSigning = (
  proposed: Pick<Signing, 'signedBy' | 'place' | 'hasOneName'>,
): Signing => ({
  mode: 'canvas',
  signature: '',
  hasConsent: false,
  ...proposed,
})

const isSigned = ({ signature }: Signing) => signature.trim() !== ''

const isNameTyped = ({ mode, hasOneName }: Signing) => mode === 'typed' && hasOneName === true

/** What the paper keeps. Throws what is missing; whether one must sign is up to the paper. */
export function readSigning(
  signing: Signing,
  t: TextTable,
  { isRequired = false }: { isRequired?: boolean } = {},
) {
  const { mode, hasConsent, place } = signing
  const signature = signing.signature.trim()
  const signedBy = signing.signedBy.trim()
  const kept = { signedBy, ...(place !== undefined && { place: place.trim() }) }
  if (!isSigned(signing)) {
    if (isRequired) throw new Error(t.signatureRequired)
    return { ...kept, signature: '', signatureType: 'none' as const }
  }
  if (mode === 'canvas' && !signedBy) throw new Error(t.printedNameRequired)
  if (mode === 'typed' && !hasConsent) throw new Error(t.abtretungTypedNameConsent)
  const isNamed = signedBy && !isNameTyped(signing)
  return { ...kept, signature, signatureType: mode, signedBy: isNamed ? signedBy : signature }
}

type Props = {
  /** Whose signature it is. */
  label: string
  value: Signing
  /** `setState` fits. */
  onChange: (change: (before: Signing) => Signing) => void
  isRequired?: boolean
  disabled?: boolean
}

/** Where somebody signs: name and place, and below them the signature over the whole width. */
export function SigningFields({ label, value, onChange, isRequired, disabled = false }: Props) {
  const { t } = useI18n()
  const { mode, signature, hasConsent, signedBy, place } = value
  const change = (changes: Partial<Signing>) => onChange((before) => ({ ...before, ...changes }))
  const isNameAsked = !isNameTyped(value)
  return (
    <div className="grid content-start gap-3">
      {(isNameAsked || place !== undefined) && (
        <Fields columns={place === undefined ? 1 : 2}>
          {isNameAsked && (
            <TextField
              label={t.printedNameLabel}
              placeholder={t.printedNamePlaceholder}
              autoComplete="off"
              required={mode === 'canvas' && isSigned(value)}
              disabled={disabled}
              value={signedBy}
              onChange={(signedBy) => change({ signedBy })}
            />
          )}
          {place !== undefined && (
            <TextField
              label={t.placeLabel}
              disabled={disabled}
              value={place}
              onChange={(place) => change({ place })}
            />
          )}
        </Fields>
      )}
      <fieldset className="min-w-0">
        <legend className="text-ink-soft mb-1 text-xs font-medium">
          {label} {isRequired ? <span aria-hidden>*</span> : `(${t.quittungSignatureOptional})`}
        </legend>
        <SignaturePad
          mode={mode}
          signatureData={signature}
          typedConsent={hasConsent}
          disabled={disabled}
          onModeChange={(mode) => change({ mode })}
          onSignatureChange={(signature) => change({ signature })}
          onTypedConsentChange={(hasConsent) => change({ hasConsent })}
        />
      </fieldset>
    </div>
  )
}
