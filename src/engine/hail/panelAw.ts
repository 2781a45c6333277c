import { round2 } from '../money'
import type { Maybe, PanelInput, SettingsInput, Texts } from '../types'
import { numberOrZero, ownEntry, readNumber } from '../values'
import {
  type SwissSurcharge,
  type SwissTariffProfile,
  type SwissTariffRules,
  type SwissTariffs,
  VFFS_PROFILE_ID,
  ZURICH_PROFILE_ID,
} from './swissTariffs'
import type { AwTable } from './swissTariffTables'

export type DentCounts = { small: number; medium: number; large: number }

export const DENT_SIZES = ['small', 'medium', 'large'] as const

export type OutOfTariffReason = 'small_over_699' | 'medium_over_199'

export type OutOfTariffInfo = {
  isOutOfTariff: boolean
  outOfTariffReasons: OutOfTariffReason[]
  flags: { small: boolean; medium: boolean; large: boolean }
}

export type AppliedSurcharge = { name: string; factor: number }

export type PanelAwResult = {
  finalAW: number
  /** Before surcharges. */
  baseAW: number
  calculatedAW: number
  surcharges: AppliedSurcharge[]
  /** A Zürich panel with large dents, which only the VFFS tables can price. */
  zurichOutOfScope: boolean
  /** Absent on a panel without dents. */
  outOfTariff?: OutOfTariffInfo
}

export const DEFAULT_VORDRUCKEN_PERCENT = 20

/** Half a dent is none: the tables have no row for it. */
export function getDentCounts(panel: PanelInput): DentCounts {
  const count = (value: unknown) => Math.max(Math.trunc(numberOrZero(value)), 0)
  const { small, medium, large } = panel.dentSizes ?? {}
  return { small: count(small), medium: count(medium), large: count(large) }
}

export function countDents({ small, medium, large }: DentCounts): number {
  return small + medium + large
}

const lastRows = new WeakMap<AwTable, number>()

/** Remembered, since listing the rows would take most of a job's calculation. */
function getLastRow(table: AwTable): number {
  const known = lastRows.get(table)
  if (known !== undefined) return known
  const lastRow = Math.max(...Object.keys(table).map(Number))
  lastRows.set(table, lastRow)
  return lastRow
}

/** The work units of a dent count. Counts beyond the table cost what its last cell says. */
export function lookupSwissAw(
  count: number,
  size: 'small' | 'medium',
  tariff: SwissTariffProfile,
): number {
  if (count === 0) return 0
  const table = tariff.awTable[size]
  const row = Math.floor(count / 10) * 10
  const cell = table[row]?.[count - row]
  if (cell !== undefined) return cell

  const lastRow = getLastRow(table)
  return count > lastRow + 9 ? (table[lastRow]?.at(-1) ?? 0) : 0
}

export function getOutOfTariffFlags(panel: PanelInput): OutOfTariffInfo {
  const dents = getDentCounts(panel)
  const small = dents.small > 699
  const medium = dents.medium > 199
  const outOfTariffReasons: OutOfTariffReason[] = []
  if (small) outOfTariffReasons.push('small_over_699')
  if (medium) outOfTariffReasons.push('medium_over_199')
  return {
    isOutOfTariff: small || medium,
    outOfTariffReasons,
    flags: { small, medium, large: false },
  }
}

/** Zürich prices all dents together, between its two tables by the share of medium ones. */
function interpolateBase({ small, medium }: DentCounts, tariff: SwissTariffProfile): number {
  const dents = small + medium
  const asSmall = lookupSwissAw(dents, 'small', tariff)
  const asMedium = lookupSwissAw(dents, 'medium', tariff)
  const base = asSmall + ((asMedium - asSmall) * medium) / dents
  return Math.round(base * 10) / 10
}

/** The dearest size band counts in full, the others in part. */
function combineBands(dents: DentCounts, tariff: SwissTariffProfile, ruleVersion: number): number {
  const { largeDentFactor, mixedSizeSecondaryFactor } = tariff.rules
  const largeSecondaryFactor = ruleVersion >= 2 ? 1 : mixedSizeSecondaryFactor
  const bands = [
    {
      count: dents.small,
      aw: lookupSwissAw(dents.small, 'small', tariff),
      secondaryFactor: mixedSizeSecondaryFactor,
    },
    {
      count: dents.medium,
      aw: lookupSwissAw(dents.medium, 'medium', tariff),
      secondaryFactor: mixedSizeSecondaryFactor,
    },
    {
      count: dents.large,
      aw: lookupSwissAw(dents.large, 'medium', tariff) * largeDentFactor,
      secondaryFactor: largeSecondaryFactor,
    },
  ]
  return bands
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.aw - a.aw)
    .reduce((sum, band, i) => sum + (i === 0 ? band.aw : band.aw * band.secondaryFactor), 0)
}

function getVordruckenPercent(pinned: unknown, settings: Maybe<SettingsInput>): number {
  const percent = readNumber(pinned ?? settings?.vdRate) ?? DEFAULT_VORDRUCKEN_PERCENT
  return Math.min(Math.max(percent, 0), 100)
}

/** What each surcharge adds to the work units; none where the tariff doesn't know it. */
const SURCHARGE_FACTORS: Readonly<
  Record<SwissSurcharge, (rules: SwissTariffRules, vordruckenPercent: number) => number | undefined>
> = {
  aluminium: (rules) => (rules.aluminiumEnabled ? rules.aluminiumSurcharge : undefined),
  hfSteel: (rules) => (rules.hfSteelEnabled ? rules.hfSteelSurcharge : undefined),
  glueTech: (rules) => (rules.glueTechEnabled ? rules.glueTechSurcharge : undefined),
  vordrucken: (rules, percent) => (rules.vordruckenEnabled ? -percent / 100 : undefined),
}

function listSurcharges(
  panel: PanelInput,
  rules: SwissTariffRules,
  vordruckenPercent: number,
  texts: Maybe<Texts>,
): AppliedSurcharge[] {
  const applied: AppliedSurcharge[] = []
  for (const surcharge of rules.surchargeOrder) {
    if (!panel[surcharge]) continue
    const factor = SURCHARGE_FACTORS[surcharge](rules, vordruckenPercent)
    if (factor !== undefined) applied.push({ name: texts?.[surcharge] || surcharge, factor })
  }
  return applied
}

/** The work units of one panel, before and after its surcharges. */
export function calculatePanelAw(
  panel: PanelInput,
  tariff: SwissTariffProfile,
  tariffs: SwissTariffs,
  settings: Maybe<SettingsInput>,
  texts: Maybe<Texts>,
  vdRateUsed?: Maybe<number>,
  ruleVersion?: Maybe<number>,
): PanelAwResult {
  const dents = getDentCounts(panel)
  if (countDents(dents) === 0) {
    return { finalAW: 0, baseAW: 0, calculatedAW: 0, surcharges: [], zurichOutOfScope: false }
  }

  const isZurich = tariff.id === ZURICH_PROFILE_ID
  const zurichOutOfScope = isZurich && dents.large > 0
  const table = zurichOutOfScope ? (ownEntry(tariffs, VFFS_PROFILE_ID) ?? tariff) : tariff
  const base =
    isZurich && !zurichOutOfScope
      ? interpolateBase(dents, table)
      : combineBands(dents, table, ruleVersion ?? 1)

  const vordruckenPercent = getVordruckenPercent(vdRateUsed, settings)
  const surcharges = listSurcharges(panel, tariff.rules, vordruckenPercent, texts)
  const final = surcharges.reduce((aw, { factor }) => aw * (1 + factor), base)
  return {
    finalAW: round2(final),
    baseAW: round2(base),
    calculatedAW: round2(base),
    surcharges,
    zurichOutOfScope,
    outOfTariff: getOutOfTariffFlags(panel),
  }
}
