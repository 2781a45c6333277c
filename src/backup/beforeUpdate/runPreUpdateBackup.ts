/*
 * Makes a backup before an update and decides whether the update may go on. runPreUpdateBackup
 * climbs a ladder of attempts, best first, logs what succeeded, and asks the user if the backup
 * landed elsewhere or none was made. A mark in localStorage names the attempt in progress, so that
 * one which took the application down with it is left out the next time. While the ladder runs,
 * preUpdateBackupRun holds its start and its cancel function for the dialog.
 */
import { showConfirm } from '../../dialogs/confirm'
import { isAndroid } from '../../host/detect'
import { logError, logWarn } from '../../host/hostLog'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { auditLog } from '../../locales/de/auditLog'
import {
  readLocalStorage,
  removeFromLocalStorage,
  setLocalStorageSafe,
} from '../../storage/safeLocalStorage'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { APP_BUILD_VERSION } from '../../utils/version'
import { backsUpByItself } from '../backsUpByItself'
import { classifyBackupError, pickBackupFailureMessage } from '../backupErrors'
import { logBackup } from '../logBackup'
import type { BackupRunResult, BackupTarget } from '../runBackup'
import { BACKUP_CEILING_FULL_MS, BACKUP_CEILING_STANDARD_MS } from '../runGuard'
import { startGuardedBackup } from '../startGuardedBackup'
import type { BackupTier } from '../tiers'
import { preUpdateBackupRun } from './preUpdateBackupRun'

const TAG = '[preUpdateBackup]'

/** Attempts that began and never ended: the application was killed meanwhile, perhaps by them. */
const ATTEMPTED_KEY = 'xqb_preupdate_backup_attempted'

/**
 * The key is what the mark stores. Keys are joined and split by commas, so none may contain one.
 */
type Attempt = { key: string; tier: BackupTier; target: BackupTarget; suffix: string }
type Success = Attempt & { result: BackupRunResult & { ok: true } }
type Failure = Attempt & { error: string }

/** The best one first; a phone takes only small files, but keeps two of them. */
async function listAttempts(): Promise<Attempt[]> {
  const suffix = `pre-update-v${APP_BUILD_VERSION}`
  const standard = (target: BackupTarget): Attempt => ({
    key: `standard-${target}`,
    tier: 'standard',
    target,
    suffix: `${suffix}--daten`,
  })
  const full: Attempt = { key: 'full-safe', tier: 'vollstaendig', target: 'safe', suffix }
  return [
    ...(isAndroid() ? [] : [full]),
    standard('safe'),
    ...((await getStoredDirectoryPath()) ? [standard('vault')] : []),
  ]
}

/**
 * join() without an argument puts commas between the keys, which is what runLadder splits by. An
 * empty list removes the entry.
 */
function writeAttempted(keys: readonly string[]) {
  if (keys.length > 0) setLocalStorageSafe(ATTEMPTED_KEY, keys.join())
  else removeFromLocalStorage(ATTEMPTED_KEY)
}

/**
 * Attempts run one after another. Failures are collected and not thrown, so that the next attempt
 * gets its turn and the caller can choose the most useful message.
 */
async function runLadder() {
  const attempted = (readLocalStorage(ATTEMPTED_KEY) ?? '').split(',').filter(Boolean)
  const successes: Success[] = []
  const failures: Failure[] = []
  let isSkipped = false
  let isCancelled = false
  let cancelAttempt = () => {}
  // The flag is set before the attempt is stopped, because make reads it when the result arrives
  // to tell a skip from a failure. cancelAttempt points to the attempt in progress and does
  // nothing before the first one.
  const cancel = () => {
    isCancelled = true
    cancelAttempt()
  }
  preUpdateBackupRun.open({ startedAt: Date.now(), cancel })

  async function make(attempt: Attempt) {
    const { key, suffix, tier, target } = attempt
    // Written before the backup starts: if the application dies now, the key stays behind. Only
    // marks of earlier runs are carried along, so after 'full-safe' has failed normally, the next
    // attempt writes 'standard-safe' alone.
    writeAttempted([...attempted, key])
    const { result: run, cancel: stop } = startGuardedBackup(
      { suffix, tier, target },
      {
        ceilingMs: tier === 'standard' ? BACKUP_CEILING_STANDARD_MS : BACKUP_CEILING_FULL_MS,
        onAbort: (reason) => logWarn(TAG, 'attempt', key, `timed out (${reason})`),
      },
    )
    cancelAttempt = stop
    const result = await run
    if (result.ok) {
      successes.push({ ...attempt, result })
    } else if (isCancelled) {
      logWarn(TAG, 'attempt', key, 'skipped by user')
    } else {
      const { error } = result
      failures.push({ ...attempt, error })
      logWarn(TAG, 'attempt', key, `failed (${classifyBackupError(error)})`, error)
    }
  }

  try {
    for (const attempt of await listAttempts()) {
      // Off Android the first success ends the ladder; on Android the remaining attempts still
      // run, for a second copy.
      if (isCancelled || (successes.length > 0 && !isAndroid())) break
      if (attempted.includes(attempt.key)) isSkipped = true
      else await make(attempt)
    }
    // A ladder that came to its end clears the mark, so what was left out this time is tried again
    // at the next update. After a cancel the earlier marks are put back, since those attempts
    // never got another chance.
    writeAttempted(isCancelled ? attempted : [])
  } finally {
    preUpdateBackupRun.close()
  }
  return { successes, failures, isSkipped, isCancelled }
}

function logSuccess({ tier, target, result }: Success) {
  const run = {
    entityId: 'pre-update-backup',
    eventName: 'backup.pre_update_run',
    actorId: 'user:pre-update-backup',
    actorName: auditLog.actorBackupBeforeUpdate,
    actorType: 'user',
    ...writeForAll(() => `${currentTexts().preUpdateBackupCreated}: ${result.filename}`),
    facts: { tier, target, fromVersion: APP_BUILD_VERSION },
  } as const
  logBackup(run, result)
}

/** Whether the update may go on: by itself with a backup where it belongs, else as the user says. */
export async function runPreUpdateBackup() {
  // There is nothing to lose, and an empty backup would push out a good one.
  if (!(await backsUpByItself())) return true
  const { successes, failures, isSkipped, isCancelled } = await runLadder()
  const t = currentTexts()
  const question = {
    title: t.preUpdateBackupTitle,
    variant: 'warning',
    cancelLabel: t.abbrechen,
  } as const

  for (const success of successes) logSuccess(success)
  // Only a result that names both a folder and a fallback other than 'none' counts as elsewhere;
  // the folder is needed for the text of the question.
  const elsewhere = successes.find(
    ({ result }) => result.effectiveDir && (result.fallbackTier ?? 'none') !== 'none',
  )
  if (elsewhere) {
    const { fallbackTier, effectiveDir: folder } = elsewhere.result
    logWarn(TAG, `safe folder not writable, ZIP landed in '${fallbackTier}' tier:`, folder)
    const message = fillPlaceholders(t.preUpdateBackupFallbackNotice, { folder })
    return showConfirm({ ...question, message, confirmLabel: t.weiter })
  }
  // A success counts even if the user cancelled afterwards, as can happen on Android between the
  // two files.
  if (successes.length > 0) return true

  logError(TAG, 'no backup was made')
  const reason = pickBackupFailureMessage(failures, t)
  // A reason drawn from the failures wins over the note on skipped attempts. A cancel without any
  // failure or left-out attempt gives just the one line about the user's wish.
  const lines = [
    (failures.length > 0 || isSkipped) && t.preUpdateBackupFailed,
    reason || (isSkipped && t.preUpdateBackupAndroidSkipped),
    isCancelled && t.preUpdateBackupUserSkipped,
  ].filter(Boolean)
  return showConfirm({
    ...question,
    message: lines.join('\n\n') || t.preUpdateBackupFailed,
    confirmLabel: t.trotzdemAktualisieren,
  })
}
