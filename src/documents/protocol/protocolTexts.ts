import { ownEntry } from '../../engine/values'
import type { TextTable } from '../../locales/types'

/** In the order in which they are offered. */
export const FUEL_LEVELS = ['full', 'threeQuarter', 'half', 'quarter', 'reserve', 'empty'] as const

export type FuelLevel = (typeof FUEL_LEVELS)[number]

/** The empty text for none, and for one that this release doesn't know. */
export function getFuelLevelLabel(t: TextTable, level: string | undefined): string {
  const labels: Record<FuelLevel, string> = {
    full: t.abnahmeFuelFull,
    threeQuarter: t.abnahmeFuelThreeQuarter,
    half: t.abnahmeFuelHalf,
    quarter: t.abnahmeFuelQuarter,
    reserve: t.abnahmeFuelReserve,
    empty: t.abnahmeFuelEmpty,
  }
  return ownEntry(labels, level) ?? ''
}

/** What the customer signs. */
export const getAcceptanceText = (t: TextTable, isWithReservations: boolean) =>
  isWithReservations ? t.abnahmeAcceptanceTextReservations : t.abnahmeAcceptanceText

/** The rights that he keeps all the same. */
export function acceptanceLegalFooter(t: TextTable, region: string | undefined): string {
  const sentences = {
    DE: t.abnahmeLegalFooterDE,
    AT: t.abnahmeLegalFooterAT,
    AU: t.abnahmeLegalFooterAU,
  }
  return ownEntry(sentences, region) ?? t.abnahmeLegalFooterCH
}
