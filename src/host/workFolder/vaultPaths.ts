import type { VaultDirEntry } from './vaultFs'

/** Paths of the work folder, with "/" between their segments. */
const normalized = (path: string) => path.replaceAll('\\', '/').replace(/\/+$/, '').toLowerCase()

/** Letter case does not count, as on most disks. */
export function isUnderVaultPath(path: string, folder: string) {
  const parent = normalized(folder)
  return parent !== '' && normalized(path).startsWith(`${parent}/`)
}

/** Neither does it count whether accents are signs of their own, as some disks give them back. */
export const comparable = (path: string) => normalized(path).normalize()

export const sameVaultPath = (a: string, b: string) =>
  comparable(a) !== '' && comparable(a) === comparable(b)

/** Of the names in a folder those that are not to be kept. */
export function namesToRemove(names: readonly string[], keep: readonly string[]) {
  const kept = new Set(keep.map(comparable))
  return names.filter((name) => !kept.has(comparable(name)))
}

export const baseNameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1)

/** The empty text for what lies in the work folder itself. */
export const parentOf = (path: string) => path.slice(0, Math.max(0, path.lastIndexOf('/')))

/** As a part of an address. */
export const encodePath = (path: string) => path.split('/').map(encodeURIComponent).join('/')

export const fileNamesIn = (entries: readonly VaultDirEntry[]) =>
  entries.filter((entry) => entry.isFile).map((entry) => baseNameOf(entry.relativePath))

/** A photo keeps this name wherever its job moves. */
export const photoFileNameFromId = ({ id }: { id?: string }) =>
  `${id?.replace(/[^\w.-]/g, '-') || 'foto'}.jpg`

export type FileState = 'present' | 'absent' | 'unknown'

/** An empty file is what a crash leaves: it proves nothing. */
export function fileStateInListing(
  listing: readonly VaultDirEntry[] | 'failed',
  path: string | undefined,
): FileState {
  if (listing === 'failed') return 'unknown'
  const file = listing.find((entry) => entry.isFile && entry.relativePath === path)
  return file && file.size > 0 ? 'present' : 'absent'
}
