/*
 * Checks how the raw text of a failed backup becomes a reason, then a German message, and which of
 * several failures is told.
 */
import { expect, it } from 'vitest'
import { germanTexts } from '../locales/de'
import { backupErrorMessage, classifyBackupError, pickBackupFailureMessage } from './backupErrors'

// The second text has the signs of two reasons, and the earlier one in the list wins. The timeout
// code counts only in capitals, so its lower-case twin is unknown.
it.each([
  ['write failed: ENOSPC: no space left on device', 'disk-full'],
  ['EACCES: permission denied (EPERM)', 'permission'],
  ['EPERM: operation not permitted', 'locked-or-permission'],
  ['EBUSY: resource busy or locked', 'locked'],
  ['Kein Vault-Ordner konfiguriert', 'no-vault'],
  ['Schreiben in den Arbeitsordner fehlgeschlagen', 'vault-write'],
  ['Sicherung zu gross für dieses Gerät (Bridge-Grenze überschritten).', 'too-large'],
  [
    'Fotos im Arbeitsordner nicht erreichbar — vollständiges Backup nicht möglich',
    'photos-unreachable',
  ],
  ['BACKUP_TIMEOUT: write (vault PUT)', 'timeout'],
  ['backup_timeout: idle', 'unknown'],
  ['  ', 'none'],
  [undefined, 'none'],
])('tells what is behind %j', (text, reason) => {
  expect(classifyBackupError(text)).toBe(reason)
})

it('says what the user can do, first of the folder that he can change', () => {
  // The text is trimmed, and neither {reason} nor $& in it may be replaced a second time.
  expect(backupErrorMessage(' odd {reason} $& ', germanTexts)).toBe(
    'Technische Details: odd {reason} $&',
  )
  expect(backupErrorMessage('', germanTexts)).toBe('')
  const failures = [
    { error: 'BACKUP_TIMEOUT: idle', target: 'vault' },
    { error: 'first odd thing', target: 'vault' },
    { error: 'second odd thing', target: 'safe' },
  ]
  // Ranks are 9, 19 and 18, the lowest wins. Without the timeout the safe folder decides between
  // two unknown reasons.
  expect(pickBackupFailureMessage(failures, germanTexts)).toBe(germanTexts.backupErrorTimeout)
  expect(pickBackupFailureMessage(failures.slice(1), germanTexts)).toContain('second')
  expect(pickBackupFailureMessage([], germanTexts)).toBe('')
})
