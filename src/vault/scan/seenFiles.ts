import type { VaultDirEntry } from '../../host/workFolder/vaultFs'

/** How a file was listed when it was read, and since when it was listed so. */
export type SeenFile = Pick<VaultDirEntry, 'mtimeMs' | 'size'> & {
  since: number
  isSettled: boolean
}

/**
 * Servers tell the second of a change. Another change within it that leaves the length as it was is
 * seen only by who reads the file once more.
 */
const SETTLES_AFTER_MS = 2000

const isExact = ({ mtimeMs }: Pick<VaultDirEntry, 'mtimeMs'>) => mtimeMs % 1000 !== 0

/** What to remember once the file was read; nothing when it is known what stands in it. */
export function lookAt(
  { mtimeMs, size }: VaultDirEntry,
  seen: SeenFile | undefined,
  now = Date.now(),
): SeenFile | undefined {
  const isSame = seen?.mtimeMs === mtimeMs && seen.size === size
  if (isSame && seen.isSettled) return undefined
  // A clock that was put back has not waited.
  const since = isSame ? Math.min(seen.since, now) : now
  return {
    mtimeMs,
    size,
    since,
    isSettled: isExact({ mtimeMs }) || now - since >= SETTLES_AFTER_MS,
  }
}
