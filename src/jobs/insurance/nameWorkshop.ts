import type { AppSettings } from '../../data/records/settings'
import { trimmedText } from '../../engine/values'
import type { TextTable } from '../../locales/types'

/** Who gives something away. */
export const nameWorkshop = ({ company }: Pick<AppSettings, 'company'>, t: TextTable) =>
  trimmedText(company) || t.werkstatt
