import { Fragment, type ReactNode } from 'react'
import type { ParkDamageItem } from '../../../engine/parking/parkItems'
import { asList } from '../../../engine/values'
import { getFullLabel } from '../../../locales/getFullLabel'
import { translateKey } from '../../../locales/translateKey'
import type { TranslationSet } from '../../../locales/types'

/** The words for the size of a dent, in the spelling of today and of old jobs. */
const SIZES = ['klein', 'mittel', 'gross', 'extra gross', 'Klein', 'Mittel', 'Gross', 'Extra Gross']
const PUSHED_ONLY = ['VD', 'Vordrücken']

export const writeDentCount = (count: number, { t }: TranslationSet) =>
  `${count} ${count === 1 ? t.dentSingular : t.parkDentCount}`

/** The size first, then what else is said of the damage. */
export function listWords(item: ParkDamageItem, { pdfFullLabels }: TranslationSet): ReactNode[] {
  const words = asList(item.descriptors)
  const translate = (word: string) => getFullLabel(pdfFullLabels, word)
  const sizes = SIZES.filter((size) => words.includes(size)).map(translate)
  const others = words.filter((word) => !SIZES.includes(word))
  return [
    sizes.join('/'),
    ...others.map((word) =>
      PUSHED_ONLY.includes(word) ? (
        <span key={word} className="alarm">
          {translate(word)}
        </span>
      ) : (
        translate(word)
      ),
    ),
  ]
}

/** Only where the damage will not be gone completely. */
export function writeRepairResult(item: ParkDamageItem, { t }: TranslationSet): ReactNode {
  const result = item.repairResult ?? 0
  if (!(result > 0 && result < 100)) return ''
  const reasons = asList(item.repairResultReasons).map((key) => translateKey(t, key, key))
  const text = `${t.reparaturergebnis} ${t.approx} ${result}%`
  return <span className="caution">{[text, reasons.join(', ')].filter(Boolean).join(' — ')}</span>
}

type DamageProps = { parts: readonly ReactNode[]; note: string | undefined }

export const Damage = ({ parts, note }: DamageProps) => (
  <>
    {parts.filter(Boolean).map((part, index) => (
      <Fragment key={index}>
        {index > 0 && '\u00a0· '}
        {part}
      </Fragment>
    ))}
    {note?.trim() && <div className="remark">{note.trim()}</div>}
  </>
)

type PanelNameProps = { name: string; isCustom: boolean | undefined; texts: TranslationSet }

/** A part that the car drawing doesn't know carries a mark. */
export const PanelName = ({ name, isCustom, texts }: PanelNameProps) => (
  <>
    {getFullLabel(texts.pdfFullLabels, name)}
    {isCustom && <b className="mark">*</b>}
  </>
)
