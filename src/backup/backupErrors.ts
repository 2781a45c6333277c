import type { TextKey, TextTable } from '../locales/types'
import { fillPlaceholders } from '../utils/fillPlaceholders'

export const BACKUP_TIMEOUT_CODE = 'BACKUP_TIMEOUT'

export const backupTimeoutError = (stage: string, detail?: string) =>
  new Error(`${BACKUP_TIMEOUT_CODE}: ${stage}${detail ? ` (${detail})` : ''}`)

/** In their order: a text can hold the signs of several reasons. */
const SIGNS = [
  ['disk-full', /enospc|disk full|not enough space/],
  ['permission', /eacces|erofs/],
  ['locked-or-permission', /eperm/],
  ['locked', /ebusy|resource busy or locked/],
  ['no-vault', /kein vault-ordner konfiguriert|kein arbeitsordner/],
  ['vault-write', /schreiben in den arbeitsordner/],
  ['too-large', /bridge-grenze|zu gross für dieses gerät/],
  ['photos-unreachable', /fotos im arbeitsordner nicht erreichbar/],
] as const

export type BackupErrorReason = (typeof SIGNS)[number][0] | 'none' | 'timeout' | 'unknown'

export function classifyBackupError(text: string | null | undefined): BackupErrorReason {
  const trimmed = (text ?? '').trim()
  if (!trimmed) return 'none'
  if (trimmed.includes(BACKUP_TIMEOUT_CODE)) return 'timeout'
  const lowered = trimmed.toLowerCase()
  return SIGNS.find(([, sign]) => sign.test(lowered))?.[0] ?? 'unknown'
}

const MESSAGES: { [Reason in Exclude<BackupErrorReason, 'none'>]: TextKey } = {
  timeout: 'backupErrorTimeout',
  'disk-full': 'backupErrorDiskFull',
  permission: 'backupErrorPermission',
  'locked-or-permission': 'backupErrorLockedOrPermission',
  locked: 'backupErrorFileLocked',
  'no-vault': 'backupErrorNoVault',
  'vault-write': 'backupErrorVaultWrite',
  'too-large': 'backupErrorTooLarge',
  'photos-unreachable': 'backupErrorPhotosUnreachable',
  unknown: 'preUpdateBackupFailedReason',
}

/** What a user can do something about. Empty when nothing failed. */
export function backupErrorMessage(text: string | null | undefined, t: TextTable) {
  const reason = classifyBackupError(text)
  if (reason === 'none') return ''
  return fillPlaceholders(t[MESSAGES[reason]], { reason: text?.trim() })
}

/** Only a phone has too little room on the way to its files: there another device helps. */
export const explainBackupFailure = (text: string, t: TextTable) =>
  classifyBackupError(text) === 'too-large' ? t.backupTooLargeForPhone : backupErrorMessage(text, t)

/** The reason that helps most comes first. */
export const BACKUP_FAILURE_PRIORITY: readonly BackupErrorReason[] = [
  'disk-full',
  'permission',
  'locked-or-permission',
  'locked',
  'timeout',
  'too-large',
  'photos-unreachable',
  'vault-write',
  'no-vault',
  'unknown',
  'none',
]

type BackupFailure = { error: string; target: string }

/** Of several attempts that failed; the safe folder is the one that the user can change. */
export function pickBackupFailureMessage(failures: readonly BackupFailure[], t: TextTable) {
  const rank = ({ error, target }: BackupFailure) =>
    2 * BACKUP_FAILURE_PRIORITY.indexOf(classifyBackupError(error)) + Number(target !== 'safe')
  const [first] = [...failures].sort((a, b) => rank(a) - rank(b))
  return backupErrorMessage(first?.error, t)
}

/** The operation goes on unwatched when it takes longer. */
export async function withWriteTimeout<Result>(
  operation: Promise<Result>,
  limitMs: number,
  detail: string,
) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLong = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(backupTimeoutError('write', detail)), limitMs)
  })
  try {
    return await Promise.race([operation, tooLong])
  } finally {
    clearTimeout(timer)
  }
}
