/*
 * Offers the chips that describe a damage: words from the catalogue by group, and the expected
 * result of a repair that stays incomplete. The chips keep no state; their pressed look is read
 * from the item, and a click sends a patch for that item through patchItem. ChipLine is the shared
 * layout, which the dent lines use too.
 */
import type { ReactNode } from 'react'
import { PARK_DESCRIPTOR_GROUPS } from '../../engine/parking/parkCatalogue'
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import { clampNumber } from '../../engine/values'
import { getFullLabel } from '../../locales/getFullLabel'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { cx } from '../../ui/cx'
import { ToggleChip } from '../../ui/ToggleChip'
import { TypedNumberField } from '../shared/TypedNumberField'
import { patchItem } from './changeParkJob'
import { toggleWord } from './parkItemChanges'

/**
 * The keys must match the group labels of the catalogue. A group that has no entry here is shown
 * under its own catalogue label.
 */
const GROUP_LABELS: { readonly [group: string]: TextKey } = {
  Dellengrösse: 'descriptorGruppeDellengroesse',
  Material: 'descriptorGruppeMaterial',
  Lage: 'descriptorGruppeLage',
  Zustand: 'descriptorGruppeZustand',
  Schwierigkeit: 'descriptorGruppeSchwierigkeit',
  Methode: 'descriptorGruppeMethode',
}

type LineProps = {
  label: string
  /** Chips without a frame line up by their text. */
  isBare?: boolean
  children: ReactNode
}

/** A few chips with a quiet word before them. */
export function ChipLine({ label, isBare = false, children }: LineProps) {
  // From the sm width on, labels share a column of 6rem, so that the chips of successive lines
  // start at the same place.
  return (
    <div className="grid items-baseline gap-x-3 gap-y-1 sm:grid-cols-[6rem_1fr]">
      <span className="text-ink-soft text-xs font-medium">{label}</span>
      <div
        className={cx('coarse:gap-2 flex flex-wrap items-center gap-1.5', isBare && 'sm:-ml-[7px]')}
      >
        {children}
      </div>
    </div>
  )
}

type WordsProps = {
  item: ParkDamageItem
  groups: readonly string[]
  /** Words that the mode asks for elsewhere. */
  hidden?: readonly string[]
}

/**
 * The order comes from the catalogue, not from the groups argument. Groups left without words are
 * dropped, so no label stands alone: a group with words a and b disappears when hidden holds both,
 * and keeps b when it holds just a.
 */
export const listWords = (groups: readonly string[], hidden: readonly string[] = []) =>
  PARK_DESCRIPTOR_GROUPS.filter(({ groupLabel }) => groups.includes(groupLabel))
    .map(({ groupLabel, descriptors }) => ({
      groupLabel,
      words: descriptors.filter((word) => !hidden.includes(word)),
    }))
    .filter(({ words }) => words.length > 0)

/** What describes a damage without a price of its own. */
export function DamageWords({ item, groups, hidden }: WordsProps) {
  const { t, pdfFullLabels } = useI18n()
  return listWords(groups, hidden).map(({ groupLabel, words }) => {
    const key = GROUP_LABELS[groupLabel]
    return (
      <ChipLine key={groupLabel} label={key ? t[key] : groupLabel}>
        {words.map((word) => (
          <ToggleChip
            key={word}
            pressed={item.descriptors?.includes(word) ?? false}
            onChange={() => patchItem(item, { descriptors: toggleWord(item.descriptors, word) })}
          >
            {getFullLabel(pdfFullLabels, word)}
          </ToggleChip>
        ))}
      </ChipLine>
    )
  })
}

/**
 * These strings are saved in the item and also serve as text keys. Renaming one would cut off the
 * jobs that already store it.
 */
const REASONS = ['reasonZugangErschwert', 'reasonKeinZugang', 'reasonLackschadenInDelle'] as const
/**
 * Set when the chip is switched on, and also handed to clampNumber as its last argument when a
 * typed result is stored. Clearing the field stores nothing, so the former result stays.
 */
const USUAL_RESULT = 80

type ResultProps = {
  item: ParkDamageItem
  /** Reasons come back with the result, where it is only described. */
  keepsReasons: boolean
}

/** For a damage that can't be repaired completely. */
export function RepairResult({ item, keepsReasons }: ResultProps) {
  const { t } = useI18n()
  const { repairResult, repairResultReasons: reasons } = item
  // The type decides, not the truth of the value, so a stored 0 would still count as a result.
  const hasResult = typeof repairResult === 'number'
  const toggle = () => {
    if (!hasResult) return patchItem(item, { repairResult: USUAL_RESULT })
    // With keepsReasons the reasons stay in the item while they are out of sight, and are pressed
    // again once the result is switched back on. Otherwise result and reasons go in the same
    // patch, so that no reasons remain without a result.
    const gone = { repairResult: undefined }
    return patchItem(item, keepsReasons ? gone : { ...gone, repairResultReasons: undefined })
  }
  return (
    <ChipLine label={t.ergebnis}>
      <ToggleChip pressed={hasResult} onChange={toggle}>
        {t.reparaturergebnis}
      </ToggleChip>
      {hasResult && (
        <>
          <span className="text-ink-soft">{t.approx}</span>
          <TypedNumberField
            className="w-20"
            aria-label={t.reparaturergebnis}
            unit="%"
            decimals={0}
            value={repairResult}
            onChange={(typed) =>
              typed !== undefined &&
              patchItem(item, { repairResult: clampNumber(typed, 5, 100, USUAL_RESULT) })
            }
          />
          {REASONS.map((reason) => (
            <ToggleChip
              key={reason}
              pressed={reasons?.includes(reason) ?? false}
              onChange={() => {
                const next = toggleWord(reasons, reason)
                // Taking away the last reason stores undefined instead of an empty list, the same
                // state as an item that had none.
                patchItem(item, { repairResultReasons: next.length > 0 ? next : undefined })
              }}
            >
              {t[reason]}
            </ToggleChip>
          ))}
        </>
      )}
    </ChipLine>
  )
}
