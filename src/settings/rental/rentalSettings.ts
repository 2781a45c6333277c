import type { RentalCarSettings } from '../../data/records/rentalSettings'
import { editSettings, useSettings } from '../../data/state/settings'
import { patchFields } from '../../utils/patchFields'

export const useRentalSettings = (): RentalCarSettings =>
  useSettings((settings) => settings.mietfahrzeug) ?? {}

/** Only what was typed is stored: the usual texts follow the language. */
export const setRentalSettings = (changes: Partial<RentalCarSettings>) =>
  editSettings((now) => ({ ...now, mietfahrzeug: patchFields(now.mietfahrzeug ?? {}, changes) }))
