/*
 * Shows the values that were read beside the picture they came from, so that the user can compare
 * and correct them. Nothing is stored here: the values come in as `fields`, and each edit leaves
 * through `onChange` with a single field for the parent to merge. The scan mode decides the layout
 * and the list of fields, and helpers from confirmedFields decide which of them deserve a warning
 * or a hint.
 */
import type { VehicleScanResult } from '../../host/scan/scanVehicleDocument'
import type { VehicleScanField } from '../../host/scan/vehicleScanResult'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { TextField } from '../../ui/TextField'
import { decodeVin } from '../../utils/decodeVin'
import { CONFIRMED_FIELDS, isGuessed, isReplacing, needsCare } from './confirmedFields'
import type { ScannedFields } from './documentScanTarget'
import { ScanPicture } from './ScanPicture'
import type { DocumentScanState } from './useDocumentScan'

type Props = {
  scan: DocumentScanState
  result: VehicleScanResult
  picture: string
  /**
   * The values that were there before the scan. They are not edited here, only compared, and shown
   * in the warning of a field that would replace them.
   */
  current: ScannedFields
  fields: ScannedFields
  /** Only with the field that the user has changed. */
  onChange: (change: ScannedFields) => void
}

/** No check finds a letter that was misread as another one: the eye has to, so both stand together. */
export function ConfirmStep({ scan, result, picture, current, fields, onChange }: Props) {
  const { t } = useI18n()
  const isVin = scan.mode === 'vin'
  // One of the two is enough to do without the notice that leads back to the crop; it appears only
  // when both are missing.
  const isNameless = !result.make && !result.model
  return (
    <div className={cx('grid content-start gap-4', !isVin && 'lg:grid-cols-[3fr_2fr]')}>
      <div className="grid min-w-0 content-start gap-2">
        <ScanPicture picture={picture} isVin={isVin} />
        <GroupedVin vin={fields.chassisNr} />
      </div>
      <div className="grid min-w-0 content-start gap-3">
        {needsCare(scan.mode, fields, result) && (
          <Notice tone="warning">{t.scanConfidenceLow}</Notice>
        )}
        {scan.showToggle && isNameless && (
          <Notice
            tone="warning"
            action={
              <Button size="sm" onClick={scan.backToCrop}>
                {t.scanBackToCropButton}
              </Button>
            }
          >
            {t.scanMakeModelMissingHint}
          </Notice>
        )}
        <Fields>
          {CONFIRMED_FIELDS[scan.mode].map((field) => (
            <ReadField
              key={field}
              {...{ field, result, scan }}
              value={fields[field] ?? ''}
              current={current[field]}
              onChange={(value) => onChange({ [field]: value })}
            />
          ))}
        </Fields>
      </div>
    </div>
  )
}

/** In the size of the picture above it, and in the groups in which such a number is made. */
function GroupedVin({ vin = '' }: { vin: string | undefined }) {
  // Spaces go first, so that the groups count letters. A full number of 17 splits into 3, 6 and 8;
  // an unfinished one of 5 splits into 3 and 2, and its empty last group is dropped.
  const letters = vin.replace(/\s/g, '')
  if (!letters) return null
  const groups = [letters.slice(0, 3), letters.slice(3, 9), letters.slice(9)]
  return (
    <p
      aria-hidden
      className="flex flex-wrap justify-center gap-x-[0.75em] font-mono text-[clamp(1.125rem,5vw,1.75rem)] leading-tight font-semibold tracking-wider"
    >
      {groups.filter(Boolean).map((group, index) => (
        <span key={index}>{group}</span>
      ))}
    </p>
  )
}

type FieldProps = Pick<Props, 'scan' | 'result'> & {
  field: VehicleScanField
  value: string
  current: string | undefined
  onChange: (value: string) => void
}

/**
 * These fields ask the keyboard for capitals and also convert what was typed, since the keyboard
 * setting is only a suggestion and does not affect pasted text.
 */
const IN_CAPITALS: readonly VehicleScanField[] = ['licensePlate', 'chassisNr']
const WIDE: readonly VehicleScanField[] = ['chassisNr', 'insurance']

function ReadField({ scan: { mode }, result, field, value, current, onChange }: FieldProps) {
  const { t } = useI18n()
  // Texts for values that were guessed, not read. A guessed field without an entry here shows no
  // hint, and chassisNr has a hint of its own.
  const hints: { [Field in VehicleScanField]?: string } = {
    make: t.scanVinDecodedMakeHint,
    erstzulassung: t.scanVinModelYearHint,
  }
  // The doubt belongs to the value as it was read: it goes when the user types something else, and
  // comes back if the text is changed back to it.
  const isDoubtful = result.doubtful.includes(field) && value === result[field]
  // A field has room for one warning, and replacing comes first: if the value is doubtful too, the
  // field shows just the current value that would be lost.
  const warning = isReplacing(value, current)
    ? `${t.docImportColCurrent}: ${current}`
    : isDoubtful && t.scanValueDoubtful
  return (
    <TextField
      label={t[field]}
      value={value}
      warning={warning}
      hint={
        field === 'chassisNr'
          ? describeVin(t.scanVinFormDecodeHint, value)
          : isGuessed(mode, field, value, result) && hints[field]
      }
      autoCapitalize={IN_CAPITALS.includes(field) ? 'characters' : 'words'}
      spellCheck={false}
      className={WIDE.includes(field) ? 'col-span-full' : undefined}
      onChange={(text) => onChange(IN_CAPITALS.includes(field) ? text.toUpperCase() : text)}
    />
  )
}

/**
 * Worked out again from the text at each edit, so the hint follows corrections. Without a known
 * make there is no hint at all; without a model year the make stands alone, and with one it ends
 * like "· ≈ 2019".
 */
function describeVin(label: string, vin: string) {
  const { make, modelYear } = decodeVin(vin)
  return make && `${label}: ${make}${modelYear ? ` · ≈ ${modelYear}` : ''}`
}
