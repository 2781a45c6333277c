import { readVaultFileWithEtagResult } from '../workFolder/vaultFiles'
import type { VaultDirEntry } from '../workFolder/vaultFs'
import { removeVaultPath, renameVaultPathWithRetry } from '../workFolder/vaultMoving'
import { baseNameOf } from '../workFolder/vaultPaths'

/** Put into every folder by file managers and network drives. */
const isSystemFile = (name: string) =>
  /^(thumbs\.db|desktop\.ini|\.ds_store|\._.*|@eadir)$/i.test(name)

/** False unless it is certain. Of an empty file nothing can be lost. */
async function isContainedIn(source: string, target: string) {
  const ours = await readVaultFileWithEtagResult(source)
  if (ours.kind !== 'ok') return ours.kind === 'absent'
  const theirs = await readVaultFileWithEtagResult(target)
  return (
    theirs.kind === 'ok' &&
    theirs.bytes.length === ours.bytes.length &&
    theirs.bytes.every((byte, index) => byte === ours.bytes[index])
  )
}

/** "Brief.pdf", "Brief (2).pdf" … */
function numberedName({ relativePath, isDir }: VaultDirEntry, number: number) {
  const name = baseNameOf(relativePath)
  if (number === 1) return name
  const dot = isDir ? -1 : name.lastIndexOf('.')
  const end = dot > 0 ? dot : name.length
  return `${name.slice(0, end)} (${number})${name.slice(end)}`
}

type Target = {
  folder: string
  /** What the folder held before; it may be incomplete. */
  listing: readonly VaultDirEntry[]
  /** Files whose name alone tells what is in them. */
  isKnownByName?: (name: string) => boolean
  /** How many names are tried. */
  maxNames?: number
  /** What becomes of a file that is there already. */
  letGo?: (path: string) => Promise<boolean>
}

async function isThereAlready(
  entry: VaultDirEntry,
  target: string,
  { listing, isKnownByName }: Target,
) {
  const name = baseNameOf(entry.relativePath)
  if (isSystemFile(name)) return true
  if (!entry.isFile) return false
  const size = listing.find(({ relativePath }) => relativePath === target)?.size
  if (size && isKnownByName?.(name)) return true
  // Sizes are 0 where the host does not know them.
  if (size && entry.size && size !== entry.size) return false
  return isContainedIn(entry.relativePath, target)
}

/** True when the file or folder is in the target, or was before. Nothing there is ever replaced. */
export async function moveIntoFolder(entry: VaultDirEntry, target: Target) {
  const path = entry.relativePath
  for (let number = 1; number <= (target.maxNames ?? 1); number++) {
    const newPath = `${target.folder}/${numberedName(entry, number)}`
    const { success, code } = await renameVaultPathWithRetry(path, newPath)
    if (success || code === 'OLD_MISSING') return true
    if (code !== 'NEW_EXISTS') {
      console.warn('[estimateRepo] merge file failed:', code ?? 'unknown', path)
      return false
    }
    if (await isThereAlready(entry, newPath, target)) {
      return (target.letGo ?? removeVaultPath)(path)
    }
  }
  console.warn(
    '[estimateRepo] merge: collision without a verified twin — keeping source file:',
    path,
  )
  return false
}
