import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { shortSha256Hex } from '../../utils/sha256'

/** Half a file is whole soon where a folder is still being synchronised. */
export const BROKEN_FOR_MS = 10 * 60_000

const seen = new Map<string, { text: string; since: number }>()

/**
 * Whether a file that nobody can read may be replaced: not before it has stayed the same for long, and
 * with its content beside it, since somebody may still rescue it by hand.
 */
export async function isToBeReplaced(path: string, text: string) {
  const before = seen.get(path)
  if (before?.text !== text) {
    seen.set(path, { text, since: Date.now() })
    return false
  }
  if (Date.now() - before.since < BROKEN_FOR_MS) return false
  const name = path.replace(/\.json$/, '')
  const isKept = await writeVaultRelative(`${name}_unreadable_${shortSha256Hex(text)}.json`, text)
  if (isKept) seen.delete(path)
  return isKept
}
