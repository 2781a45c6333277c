import { blobBytesToBase64 } from '../../../utils/base64'
import { errorText } from '../../../utils/errorText'
import { phoneFiles, toWebViewUrl } from '../../android/phoneBridge'
import { isAndroid } from '../../detect'
import { encodePath } from '../vaultPaths'

/** Folder in the private data of the application. */
export const ANDROID_VAULT_DIR = 'vault'

export const inVault = (relativePath: string) => ({
  path: relativePath ? `${ANDROID_VAULT_DIR}/${relativePath}` : ANDROID_VAULT_DIR,
  directory: 'DATA' as const,
})

/** Also when it is there already, which the phone reports as a failure. */
export async function ensureAndroidDir(relativePath: string) {
  try {
    await phoneFiles.mkdir({ ...inVault(relativePath), recursive: true })
  } catch (error) {
    if (!/exist/i.test(errorText(error))) throw error
  }
}

/** Throws unless the entry surely is there or surely is not: on absence, others delete. */
export async function existsInVault(relativePath: string) {
  try {
    await phoneFiles.stat(inVault(relativePath))
    return true
  } catch (error) {
    if (/exist|not found|no such/i.test(errorText(error))) return false
    throw error
  }
}

/** Null for a file that is not there; every other failure is passed on. */
export async function readBase64(relativePath: string) {
  try {
    const { data } = await phoneFiles.readFile(inVault(relativePath))
    return typeof data === 'string' ? data : await blobBytesToBase64(data)
  } catch (error) {
    if (await existsInVault(relativePath)) throw error
    return null
  }
}

let urlBase = ''

/** Makes photos show without their bytes passing through the page. */
export async function resolveAndroidVaultUrlBase() {
  try {
    await ensureAndroidDir('')
    const { uri } = await phoneFiles.getUri(inVault(''))
    urlBase = toWebViewUrl(uri)
  } catch {
    urlBase = ''
  }
  return urlBase
}

/** At start-up. Until it is done, photos are shown through their bytes. */
export async function primeAndroidVaultPhotoUrl() {
  if (isAndroid()) await resolveAndroidVaultUrlBase()
}

/** The empty text until the base is known. */
export function androidVaultFileUrl(relativePath: string | undefined) {
  if (!urlBase || !relativePath) return ''
  return `${urlBase}/${encodePath(relativePath)}`
}
