import { isSuccess } from '../../host/hostReply'
import { getChosenFolder } from '../../host/workFolder/vaultAdapter'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { generateUUID } from '../../utils/uuid'

/** What a folder does when two devices write the same file. */
export type WriteGuard =
  /** The second one is told and can write again, on what the first one wrote. */
  | 'guarded'
  /** The second one silently wins. */
  | 'unguarded'

type WriteTest = { passed: false } | { passed: true; guard: WriteGuard }

type Request = Parameters<VaultFs['writeVaultFile']>[0]

const CONFLICT = 412

async function tryWriting(folder: VaultFs, relativePath: string): Promise<WriteTest> {
  const write = (content: string, conditions: Partial<Request> = {}) =>
    folder.writeVaultFile({ relativePath, content, encoding: 'text', atomic: false, ...conditions })
  const first = await write('probe')
  if (!isSuccess(first) || !first.body.success) return { passed: false }
  const outdated = first.body.etag
  await write('probe of another device')
  const answers = [await write('probe', { ifNoneMatch: '*' })]
  if (outdated) answers.push(await write('probe', { ifMatch: outdated }))
  const isGuarded = Boolean(outdated) && answers.every(({ status }) => status === CONFLICT)
  return { passed: true, guard: isGuarded ? 'guarded' : 'unguarded' }
}

/**
 * Writes a file in a folder of its own, then as a second device would: over a file that it takes for
 * new, and over one that has changed since it read it.
 */
export async function runVaultWriteTest(): Promise<WriteTest> {
  const folder = getChosenFolder()
  if (!folder) return { passed: false }
  const probeFolder = `_probe-${generateUUID()}`
  try {
    return await tryWriting(folder, `${probeFolder}/marker.txt`)
  } catch {
    return { passed: false }
  } finally {
    await folder.removeVaultPath({ relativePath: probeFolder }).catch(() => undefined)
  }
}
