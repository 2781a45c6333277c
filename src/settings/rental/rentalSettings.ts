import type { RentalCarSettings } from '../../records/types/rentalSettings'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { patchFields } from '../../utils/patchFields'

export const useRentalSettings = (): RentalCarSettings =>
  useSettings((settings) => settings.mietfahrzeug) ?? {}

/** Only what was typed is stored: the usual texts follow the language. */
export const setRentalSettings = (changes: Partial<RentalCarSettings>) =>
  editSettings((now) => ({ ...now, mietfahrzeug: patchFields(now.mietfahrzeug ?? {}, changes) }))
