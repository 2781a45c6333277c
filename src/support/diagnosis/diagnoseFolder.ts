/*
 * Probes the work folder and sums it up in one flat record. diagnoseFolder first settles whether
 * there is a host file system and a stored path. Then look checks the permission, lists the root
 * and reads the peers, in that order and under a time limit. Results are laid over OUT_OF_REACH,
 * so a step that gives up early leaves the pessimistic values standing.
 */
import { hasHostFileSystem } from '../../host/detect'
import { getStoredDirectoryPath, queryFsPermissionState } from '../../host/workFolder/baseDirectory'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { errorText } from '../../utils/errorText'
import { withinTime } from '../../utils/withinTime'
import type { PeerPresence } from '../../vault/presence/presenceBeacon'
import { readPeerPresence } from '../../vault/presence/readPeerPresence'
import { lastReadingOf } from '../../vault/running/readWorkFolder'

export type FolderDiagnosis = {
  /** No plain browser has one. */
  platformSupportsVault: boolean
  vaultPath?: string
  vaultPathTail?: string
  reachable: boolean
  lastScanAt?: string | undefined
  rootEntryCount?: number
  peers: readonly PeerPresence[]
  peerListing: 'ok' | 'unreachable' | 'skipped'
  error?: string
}

const MOST_ENTRIES = 1000

/** A network drive that was switched off may never answer. */
const PATIENCE_MS = 10_000

/** The last two folders: those before name the user. */
export function shortenVaultPath(path: string) {
  // Splits at both kinds of slash and drops the empty names that a leading or trailing one leaves.
  // Four names such as C:, Users, a, Vault become '…/a/Vault'; one or two are shown whole, without
  // the ellipsis.
  const names = path.split(/[\\/]+/).filter(Boolean)
  return names.length > 2 ? `…/${names.slice(-2).join('/')}` : names.join('/')
}

const OUT_OF_REACH = { reachable: false, peers: [], peerListing: 'skipped' } as const

async function look(): Promise<Partial<FolderDiagnosis>> {
  // A folder that is gone lists nothing, as an empty one does.
  if ((await queryFsPermissionState()) !== 'granted') return OUT_OF_REACH
  const { entries, failed } = await listVaultDirectoryDelta('', { maxEntries: MOST_ENTRIES })
  if (failed) return OUT_OF_REACH
  const { status, peers } = await readPeerPresence()
  return { reachable: true, rootEntryCount: entries.length, peers, peerListing: status }
}

export async function diagnoseFolder(): Promise<FolderDiagnosis> {
  const platformSupportsVault = hasHostFileSystem()
  // A path that can't be read counts as no path, and so does a platform without a file system:
  // both end at the next line.
  const vaultPath = platformSupportsVault && (await getStoredDirectoryPath().catch(() => null))
  if (!vaultPath) return { ...OUT_OF_REACH, platformSupportsVault }
  const found = await withinTime(look(), PATIENCE_MS, OUT_OF_REACH).catch((failure) => ({
    error: errorText(failure),
  }))
  // The order of the spreads matters: found comes last and wins over the defaults. A failure
  // brings nothing but its error, so reachable stays false and peers stays empty.
  return {
    ...OUT_OF_REACH,
    platformSupportsVault,
    vaultPath,
    vaultPathTail: shortenVaultPath(vaultPath),
    lastScanAt: lastReadingOf(vaultPath),
    ...found,
  }
}
