import { formatLocalDay } from '../utils/days'
import type { BackupTier } from './tiers'

/** Signs that some system refuses in a file name. */
// biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
const REFUSED_SIGNS = /[<>:"/\\|?*\u0000-\u001f]/g

const LONGEST_NAME = 80

export const sanitizeArchiveFileName = (text: string) =>
  text.replace(REFUSED_SIGNS, '_').slice(0, LONGEST_NAME)

const timeOf = (date: Date) =>
  [date.getHours(), date.getMinutes(), date.getSeconds()]
    .map((part) => String(part).padStart(2, '0'))
    .join('')

/** By its own day and time, so that the names stand in the order of their making. */
export const backupFileName = (start: Date, suffix: string) =>
  `${formatLocalDay(start)}--${timeOf(start)}--${suffix}.zip`

export const AUTO_BACKUP_SUFFIX = '--auto.zip'

/** One for each day, whichever device made it. */
export const dailyBackupFileName = (now: Date) => formatLocalDay(now) + AUTO_BACKUP_SUFFIX

/** Of the backup that the user takes along. That of a demo business must look like no other. */
export function exportFileName(now: Date, tier: BackupTier, isDemo: boolean) {
  const parts = ['Zelvano', isDemo && 'DEMO', tier !== 'vollstaendig' && tier]
  return `${formatLocalDay(now)}--BACKUP-${parts.filter(Boolean).join('-')}.zip`
}
