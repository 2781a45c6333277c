/*
 * Looks through the yearly logs below the audit folder, decodes garbled lines and drops doubled
 * ones. Conflict copies are joined first; then each log that isn't known to be sound is read,
 * copied to a backup and replaced, provided that nobody changed it in between. Logs found sound
 * are remembered with their time and size, separately for each work folder, so later runs skip
 * them unread. Each repair is told to the history and returned to the caller.
 */
import { isRecord } from '../../engine/values'
import { isAndroid } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import {
  readVaultFileWithEtagResult,
  writeVaultRelative,
  writeVaultRelativeWithEtag,
} from '../../host/workFolder/vaultFiles'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { VAULT_AUDIT_DIR } from '../../host/workFolder/workFolderLayout'
import { auditLog } from '../../locales/de/auditLog'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { readStoredSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { parseShardFileName } from '../jsonLines'
import { healJsonlText } from './healJsonlText'
import { joinLogCopies } from './joinLogCopies'
import { logSeal } from './sealImports'

const AUDIT_HEAL_MAX_BYTES = 256 * 1024 * 1024
const AUDIT_HEAL_ATTEMPTS = 3

/**
 * Counts and sizes of the attempt that was written. A line can count twice: two equal garbled
 * lines give 2 changed and 1 doubled.
 */
export type HealRecord = {
  relativePath: string
  bytesBefore: number
  bytesAfter: number
  changedLines: number
  dedupedLines: number
}

/** Not those of the archive, nor the single files of earlier releases. */
export function isAuditShardPath(path: string) {
  // `_audit/email_logs/2024.jsonl` has exactly three parts; `_audit/email_logs.jsonl` has no name
  // part, and a deeper path leaves something in `deeper`. Files of the archive have the same
  // depth, so their names have to be refused by the parser.
  const [root, folder, name = '', ...deeper] = path.split('/')
  const isInStream = root === VAULT_AUDIT_DIR && Boolean(folder) && deeper.length === 0
  return isInStream && parseShardFileName(name) !== undefined
}

/**
 * `isSound` without `healed` means that nothing had to be done. When it is false, the log is not
 * remembered and gets looked at again in a later run.
 */
type Outcome = { healed?: HealRecord; isSound: boolean }

/**
 * Each attempt starts from a fresh read, because a conflict means that the bytes and the tag in
 * hand are out of date.
 */
async function healShard(path: string): Promise<Outcome> {
  const backup = `${path}.pre-heal.bak`
  for (let attempt = 1; attempt <= AUDIT_HEAL_ATTEMPTS; attempt += 1) {
    // The limit is given again here, since the file may have grown after it was listed.
    const read = await readVaultFileWithEtagResult(path, { maxResponseBytes: AUDIT_HEAL_MAX_BYTES })
    if (read.kind !== 'ok') return { isSound: false }
    const { bytes, etag } = read
    const { healed, changedLines, dedupedLines } = healJsonlText(new TextDecoder().decode(bytes))
    // Only changed or doubled lines justify a rewrite; blank lines or a missing last line break
    // don't.
    if (changedLines + dedupedLines === 0) {
      // A second attempt means that the first one left a backup. With nothing to heal any more, it
      // is of no use.
      if (attempt > 1) await removeVaultPath(backup)
      return { isSound: true }
    }
    // Without a tag, what another device adds meanwhile would be lost.
    if (!etag) return { isSound: false }
    // Must come before the rewrite: the raw bytes are the only way back. Each attempt overwrites
    // the backup, so it holds what the rewrite replaces.
    if (!(await writeVaultRelative(backup, bytes))) {
      console.warn(`[audit-heal] archive failed for ${path} — shard left as-is.`)
      return { isSound: false }
    }
    const written = await writeVaultRelativeWithEtag(path, healed, { ifMatch: etag })
    if (written.ok) {
      // Counted in UTF-8 bytes like the size before; "ü" is one letter but two bytes.
      const bytesAfter = new TextEncoder().encode(healed).length
      const sizes = { bytesBefore: bytes.length, bytesAfter }
      return { isSound: true, healed: { relativePath: path, ...sizes, changedLines, dedupedLines } }
    }
    // Only a conflict is worth another attempt; other failures end here.
    if (!written.conflict) {
      console.warn(`[audit-heal] rewrite failed for ${path} — original still in place.`)
      return { isSound: false }
    }
    const next =
      attempt < AUDIT_HEAL_ATTEMPTS
        ? `re-reading (attempt ${attempt}/${AUDIT_HEAL_ATTEMPTS}).`
        : `giving up after ${attempt} attempts; shard left as-is (heals next session).`
    console.warn(`[audit-heal] ${path} changed under the heal (concurrent append) — ${next}`)
  }
  return { isSound: false }
}

async function tellHistory(record: HealRecord) {
  const { relativePath, bytesBefore, bytesAfter, changedLines, dedupedLines } = record
  const sizes = `${(bytesBefore / 1024 / 1024).toFixed(1)} MB → ${(bytesAfter / 1024).toFixed(0)} KB`
  await logSeal(
    'audit-shard-heal',
    readStoredSettings().region,
    fillPlaceholders(auditLog.logFileMended, {
      lines: changedLines,
      doubles: dedupedLines,
      path: relativePath,
      sizes,
    }),
    { cause: 'mojibake_heal', ...record },
  )
}

/**
 * Changes as soon as the time or the size does, which makes a remembered log count as unknown
 * again.
 */
const listingOf = ({ mtimeMs, size }: VaultDirEntry) => `${mtimeMs}:${size}`

async function healAll() {
  const { entries, failed } = await listVaultDirectoryDelta(VAULT_AUDIT_DIR, { recursive: true })
  if (failed) return []
  // Comes before the loop, so that the logs are read with the lines of their copies in them.
  await joinLogCopies(entries)
  const key = `vaultSoundLogs:${await getStoredDirectoryPath()}`
  const stored = await getAppStorage(key)
  /** How each was listed when nothing was wrong with it: most of them never change again. */
  const sound: { [path: string]: unknown } = isRecord(stored) ? stored : {}
  const records: HealRecord[] = []
  for (const entry of entries) {
    const path = entry.relativePath
    if (!entry.isFile || !isAuditShardPath(path) || sound[path] === listingOf(entry)) continue
    if (entry.size > AUDIT_HEAL_MAX_BYTES) {
      const size = `${(entry.size / 1024 / 1024).toFixed(0)} MB (> 256 MB)`
      const what = 'skipping in-app heal, needs manual recovery.'
      console.error(`[audit-heal] ${path} is ${size} — ${what}`)
      continue
    }
    const { healed, isSound } = await healShard(path)
    // A healed log is not remembered yet: `entry` describes it as it was before the rewrite. The
    // next run reads it once more and notes it then.
    if (healed) {
      console.log('[audit-heal] shard healed', healed)
      await tellHistory(healed)
      records.push(healed)
    } else if (isSound) {
      sound[path] = listingOf(entry)
      // Stored after each log, so that a run that is cut short keeps what it has checked.
      await setAppStorage(key, sound)
    }
  }
  return records
}

let hasRun = false

/**
 * Repairs the logs of the work folder that earlier releases have garbled, once in a run of the
 * application. A phone has no memory for it.
 */
export async function healAuditShards(): Promise<HealRecord[]> {
  if (hasRun || isAndroid()) return []
  // Set before the first await, so that a second call meanwhile doesn't start too. It stays set
  // after a failure.
  hasRun = true
  try {
    // The `await` is needed: without it a rejection would pass by this catch.
    return await healAll()
  } catch (failure) {
    console.warn('[audit-heal] failed:', failure)
    return []
  }
}
