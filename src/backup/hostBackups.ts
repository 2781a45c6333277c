/*
 * Asks the host's backup bridge to show a backup, or to read, pick or reset the backup folder. The
 * folder requests share one function that turns a reply into a folder or an error. On a host
 * without the bridge they give nothing, while a reveal tells the user that it failed.
 */
import { getHostBridge } from '../host/detect'
import { isSuccess } from '../host/hostReply'
import { currentTexts } from '../storage/stores/currentTexts'
import { showToast } from '../ui/toasts'

const getBridge = () => getHostBridge()?.backup

export type SafeFolder = {
  safeDir: string
  defaultDir: string
  isCustom: boolean
  /** The usual folder lies in a cloud or on the network. */
  defaultDirRedirect?: string | undefined
}

/** Shows the folder of a backup; a folder itself may be named too. */
export async function revealBackupFile(filePath: string) {
  // A rejected call becomes a reply with status 500, so one check below covers both kinds of
  // failure.
  const reply = await getBridge()
    ?.revealFile({ filePath })
    .catch((failure) => ({ status: 500, body: { error: String(failure) } }))
  if (reply && isSuccess(reply)) return
  console.warn('[backup] reveal failed:', filePath, reply?.body.error)
  showToast({ text: currentTexts().backupRevealFailed, tone: 'error' })
}

/**
 * An empty or missing defaultDir falls back to safeDir, and isCustom holds just for an exact true.
 */
const describe = ({ safeDir = '', defaultDir, ...rest }: Partial<SafeFolder>): SafeFolder => ({
  safeDir,
  defaultDir: defaultDir || safeDir,
  isCustom: rest.isCustom === true,
  defaultDirRedirect: rest.defaultDirRedirect,
})

type Answer = { folder?: SafeFolder; error?: string }

async function ask(
  operation: 'safeDir' | 'pickSafeDir' | 'setSafeDir',
): Promise<Answer & { canceled?: boolean }> {
  const bridge = getBridge()
  const reply = await (operation === 'setSafeDir'
    ? bridge?.setSafeDir?.({})
    : bridge?.[operation]?.())
  // No bridge, or one without this method: neither folder nor error, which callers can tell from a
  // failure.
  if (!reply) return {}
  if (!isSuccess(reply)) return { error: reply.body.error || 'invalid' }
  return { folder: describe(reply.body), canceled: reply.body.canceled ?? false }
}

/** Nothing on hosts without such a folder. */
export const getHostSafeDir = async () => (await ask('safeDir').catch(() => null))?.folder

/** Nothing when the user cancelled. */
export async function pickHostSafeDir(): Promise<Answer> {
  // A rejection isn't caught here, unlike when reading or resetting the folder, so the caller has
  // to handle it.
  const { canceled, ...answer } = await ask('pickSafeDir')
  return canceled ? {} : answer
}

export const resetHostSafeDir = async () => (await ask('setSafeDir').catch(() => null))?.folder
