/*
 * Turns a snapshot into the hints a user sees, each with the settings tab and card where it can be
 * mended, if there is one. findHints looks at tables, folder, photos and storage one after the
 * other and independently, so several hints can stand together, and a snapshot without trouble
 * gives an empty list.
 */
import { isAndroid } from '../../host/detect'
import type { TextTable } from '../../locales/types'
import { writeCount } from '../../locales/writeCount'
import type { SettingsTab } from '../../settings/settingsCard'
import { storageLevel } from '../../settings/storage/storageLevel'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { PUBLISHER } from '../../utils/publisher'
import type { DiagnosticsSnapshot } from './runDiagnostics'

/** What is wrong, said by what comes of it, and where it can be mended. */
export type DiagnosticHint = { text: string; place?: readonly [SettingsTab, string] | undefined }

const toSupport = () =>
  PUBLISHER.supportMail ? (['support', 'support-contact'] as const) : undefined

const toFolder = () => ['speicher', isAndroid() ? 'nas' : 'work-folder'] as const

/**
 * The order of the checks matters. Without a path the folder is unreachable as well, so the
 * missing path has to be asked for first, or the user would read that a folder is away which was
 * never chosen. A platform without a file system gets no hint.
 */
function describeFolder(
  { platformSupportsVault, vaultPath, reachable, error }: DiagnosticsSnapshot['vault'],
  t: TextTable,
) {
  if (!platformSupportsVault) return undefined
  if (!vaultPath) return t.diagnoseHintNoFolder
  return reachable && error === undefined ? undefined : t.diagnoseHintFolderAway
}

export function findHints(
  { tables, vault, orphanedPhotos, storage }: DiagnosticsSnapshot,
  t: TextTable,
): DiagnosticHint[] {
  const hints: DiagnosticHint[] = []
  if (tables.some(({ error }) => error !== undefined)) {
    hints.push({ text: t.diagnoseHintTables, place: toSupport() })
  }
  const folder = describeFolder(vault, t)
  if (folder) hints.push({ text: folder, place: toFolder() })
  const { orphanedCount, error } = orphanedPhotos
  if (error !== undefined) hints.push({ text: t.diagnoseHintPhotos, place: toSupport() })
  if (orphanedCount > 0) {
    hints.push({ text: writeCount(t, 'diagnoseHintOrphans', orphanedCount), place: toSupport() })
  }
  // Sizes the browser didn't tell count as 0 here. The hint depends on whether storageLevel gives
  // a tone, and names the rounded percentage.
  const { usageBytes = 0, quotaBytes = 0 } = storage
  const { percent, tone } = storageLevel(usageBytes, quotaBytes)
  if (tone) {
    const text = fillPlaceholders(t.diagnoseHintStorage, { n: Math.round(percent) })
    hints.push({ text, place: ['speicher', 'storage-usage'] })
  }
  return hints
}
