import type { TextTable } from './types'

/** "1 Tag", "30 Tage". */
export const writeDays = (t: Pick<TextTable, 'rentalDay' | 'rentalDays'>, days: number) =>
  `${days} ${days === 1 ? t.rentalDay : t.rentalDays}`
