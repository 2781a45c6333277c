import { hasHostFileSystem } from '../../host/detect'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { vaultIndexPath } from '../../host/workFolder/workFolderLayout'
import { parseJsonOrNull } from '../../utils/json'
import { shortSha256Hex } from '../../utils/sha256'
import { wait } from '../../utils/wait'
import { withinTime } from '../../utils/withinTime'
import { readModifyWriteWithEtag } from '../readModifyWriteWithEtag'

export type SharedFile<Content> = {
  /** Without its ending. */
  name: string
  /** Where it lies, unless among the shared lists. */
  path?: string
  /** In the log. */
  operation: string
  /** Nothing for what is no such file. */
  accept: (content: unknown) => Content | undefined
}

/** Gives the new content, or null when there is nothing to write. */
type Change<Content> = (stored: Content | undefined) => object | null | Promise<object | null>

type Outcome = 'written' | 'unchanged' | 'failed'

/** While a folder is being synchronised, it shows half a file for a moment. */
const READ_AGAIN_MS = 2000

/** A call to a network drive that was switched off may never return. */
export const LONGEST_CHANGE_MS = 60_000

/** `rescued`: the text that may be written over although nobody can read it. */
async function tryChange<Content>(
  { name, path = vaultIndexPath(name), operation, accept }: SharedFile<Content>,
  change: Change<Content>,
  rescued?: string,
): Promise<{ outcome: Outcome; unreadable?: string }> {
  let unreadable: string | undefined
  const result = await readModifyWriteWithEtag(path, async (text) => {
    const stored = text === null ? undefined : accept(parseJsonOrNull(text))
    unreadable = text !== null && stored === undefined && text !== rescued ? text : undefined
    const next = unreadable === undefined ? await change(stored) : null
    const written = next && JSON.stringify(next, null, 2)
    return written === text ? null : written
  })
  if (unreadable !== undefined) return { outcome: 'failed', unreadable }
  if (result.kind === 'no-op') return { outcome: 'unchanged' }
  if (result.kind === 'written') {
    console.log(`[vault:mirror] ${name}`, { attempts: result.attempts })
    return { outcome: 'written' }
  }
  if (result.kind === 'error') console.warn(`[vault ${operation}] write error:`, result.error)
  else console.warn(`[vault ${operation}] gave up after`, result.attempts, 'retries')
  return { outcome: 'failed' }
}

/** Beside the file, once for each content. */
const setAside = (
  { name, path = vaultIndexPath(name) }: { name: string; path?: string },
  text: string,
) => writeVaultRelative(path.replace(/\.json$/, `_unreadable_${shortSha256Hex(text)}.json`), text)

async function changeReadable<Content>(file: SharedFile<Content>, change: Change<Content>) {
  const first = await tryChange(file, change)
  if (first.unreadable === undefined) return first.outcome
  await wait(READ_AGAIN_MS)
  const { outcome, unreadable } = await tryChange(file, change)
  if (unreadable === undefined) return outcome
  // It changes still, so it will be whole soon.
  if (unreadable !== first.unreadable) return 'failed'
  if (!(await setAside(file, unreadable))) return 'failed'
  return (await tryChange(file, change, unreadable)).outcome
}

/**
 * Changes one of the files that the devices of a business share, on what the others have written by
 * now. What nobody can read may still be rescued by hand, so it is set aside before it is replaced.
 * Never throws.
 */
export async function changeSharedFile<Content>(
  file: SharedFile<Content>,
  change: Change<Content>,
): Promise<Outcome> {
  if (!hasHostFileSystem()) return 'failed'
  try {
    return await withinTime<Outcome>(changeReadable(file, change), LONGEST_CHANGE_MS, 'failed')
  } catch (failure) {
    console.warn(`[vault ${file.operation}] failed:`, failure)
    return 'failed'
  }
}
