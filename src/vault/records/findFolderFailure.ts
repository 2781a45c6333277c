import { guardFolder } from '../../host/workFolder/unsettledFolder'
import { getVaultAdapter } from '../../host/workFolder/vaultAdapter'
import { isDone } from '../../host/workFolder/vaultFiles'
import { shortRandomId } from '../../utils/shortRandomId'
import { withinTime } from '../../utils/withinTime'
import { type FolderFailure, useWorkFolder } from '../useWorkFolder'

const LONGEST_ANSWER_MS = 5000

/** A full disk still takes a file of a few bytes. */
const PROBE = 'probe'.repeat(20_000)

const FULL = /ENOSPC|EDQUOT|no space|disk quota/i
const READ_ONLY = /EACCES|EPERM|EROFS|permission denied|read-only/i

function readFailure(status: number, error = ''): FolderFailure {
  if (status === 507 || FULL.test(error)) return 'full'
  if (status === 401 || status === 403 || READ_ONLY.test(error)) return 'readOnly'
  return 'unreachable'
}

async function writeProbe(): Promise<FolderFailure | undefined> {
  if ((await guardFolder()) === 'changed') return useWorkFolder.getState().change ?? 'unreachable'
  const vault = getVaultAdapter()
  if (!vault) return 'unreachable'
  const relativePath = `_probe-${shortRandomId()}`
  const marker = `${relativePath}/marker.txt`
  const reply = await vault.writeVaultFile({
    relativePath: marker,
    content: PROBE,
    encoding: 'text',
  })
  // Also after a failure: half of it may be there.
  await vault.removeVaultPath({ relativePath })
  return isDone(reply) ? undefined : readFailure(reply.status, reply.body.error)
}

let trial: Promise<FolderFailure | undefined> | undefined

/**
 * Why the folder takes nothing; nothing when it does, and only one record has a problem. One trial
 * answers all who ask meanwhile.
 */
export function findFolderFailure() {
  trial ??= withinTime<FolderFailure | undefined>(
    writeProbe().catch(() => 'unreachable'),
    LONGEST_ANSWER_MS,
    'unreachable',
  ).finally(() => {
    trial = undefined
  })
  return trial
}
