/*
 * Finds the name to show for a surcharge: first its own label, else the translation of its stored
 * type. The old spelling is mended before the lookup, so 'De/Montage' is found under
 * 'De-/Montage'.
 */
import { ownEntry } from '../../engine/values'
import type { TextKey, TextTable } from '../../locales/types'
import type { ParkSurcharge } from '../types/parkingPayload'

/** Jobs store the German name of a surcharge as its type. */
const NAMES: { readonly [type: string]: TextKey } = {
  Anfahrt: 'surchargAnfahrt',
  Material: 'surchargeMaterial',
  Vorbereitung: 'surchargeVorbereitung',
  'De-/Montage': 'surchargeDeMontage',
  'Schleif-/Polierarbeiten': 'surchargeSchleifPolier',
  Ersatzteil: 'surchargeErsatzteil',
  Ersatzwagen: 'surchargeErsatzwagen',
  Benutzerdefiniert: 'surchargeBenutzerdefiniert',
}

/** Older jobs write it without its hyphen. */
export const surchargeType = ({ type }: ParkSurcharge) =>
  type === 'De/Montage' ? 'De-/Montage' : type

export function translateSurchargeType(type: string, t: TextTable): string {
  // A type that isn't in the table is shown as it is stored.
  const key = ownEntry(NAMES, type)
  return key ? t[key] : type
}

/**
 * A custom label wins even where the type has a translation.
 */
export const getSurchargeName = (surcharge: ParkSurcharge, t: TextTable) =>
  surcharge.customLabel || translateSurchargeType(surchargeType(surcharge) ?? '', t)
