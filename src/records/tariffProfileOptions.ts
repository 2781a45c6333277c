/*
 * Turns calculation profiles into pairs of id and label for a choice, in the order of
 * `CALCULATION_PROFILES`.
 */
import { CALCULATION_PROFILES, tariffProfileLabel } from '../engine/profiles'
import type { Texts } from '../engine/types'

/** The calculation profiles that some region offers. */
export function listTariffProfileOptions(texts: Texts) {
  return CALCULATION_PROFILES.filter(({ regions }) => regions.length > 0).map(({ id }) => ({
    id,
    label: tariffProfileLabel(id, texts),
  }))
}
