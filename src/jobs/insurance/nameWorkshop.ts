import { trimmedText } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'

/** Who gives something away. */
export const nameWorkshop = ({ company }: Pick<AppSettings, 'company'>, t: TextTable) =>
  trimmedText(company) || t.werkstatt
