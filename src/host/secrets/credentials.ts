import { isRecord } from '../../engine/values'
import { getHostBridge, isAndroid, isDesktopHost } from '../detect'
import { type HostReply, isSuccess } from '../hostReply'
import { createAndroidCredentialStore } from './androidSecrets'
import { type CredentialStore, createCachedSecrets } from './cachedSecrets'

const CREDENTIAL_KEY_PREFIX = 'xqb_'

/** The secrets of the business. They are never stored with the settings. */
export const CREDENTIAL_KEYS = ['smtp_pass', 'imap_pass', 'doc_scan_key'] as const

type CredentialName = (typeof CREDENTIAL_KEYS)[number]

const getCredentialBridge = () => getHostBridge()?.cred

async function succeeded<Body extends object>(call: Promise<HostReply<Body>> | undefined) {
  const reply = await call
  if (reply && !isSuccess(reply)) throw new Error(reply.body.error || `status ${reply.status}`)
  return reply?.body
}

export function createDesktopCredentialStore(prefix: string) {
  const known = getHostBridge()?.initialCredentials
  const vault = {
    async read(key: string) {
      const answer = await succeeded(getCredentialBridge()?.get(key))
      if (!answer) throw new Error('This host keeps no secrets')
      return answer.value ?? ''
    },
    write: (key: string, value: string) => succeeded(getCredentialBridge()?.set(key, value)),
    remove: (key: string) => succeeded(getCredentialBridge()?.remove(key)),
    removeAll: () => succeeded(getCredentialBridge()?.clearPrefix(prefix)),
  }
  return createCachedSecrets(prefix, vault, '[credentials]', isRecord(known) ? known : {})
}

/** Browsers can refuse the storage; the secrets then last as long as the page. */
function attempt<Result>(work: () => Result, otherwise: Result) {
  try {
    return work()
  } catch {
    return otherwise
  }
}

/** For a plain browser: the secrets last as long as the tab. */
export function createSessionCredentialStore(prefix: string): CredentialStore {
  const remove = (key: string) => attempt(() => sessionStorage.removeItem(key), undefined)
  return {
    get: (name) => attempt(() => sessionStorage.getItem(prefix + name), null) ?? '',
    async set(name, value) {
      const key = prefix + name
      if (value) attempt(() => sessionStorage.setItem(key, value), undefined)
      else remove(key)
      return true
    },
    async remove(name) {
      remove(prefix + name)
      return true
    },
    clear() {
      const keys = attempt(() => Object.keys(sessionStorage), [])
      keys.filter((key) => key.startsWith(prefix)).forEach(remove)
    },
    preload: async () => {},
  }
}

function createCredentialStore() {
  if (isAndroid()) return createAndroidCredentialStore(CREDENTIAL_KEY_PREFIX)
  if (isDesktopHost()) return createDesktopCredentialStore(CREDENTIAL_KEY_PREFIX)
  return createSessionCredentialStore(CREDENTIAL_KEY_PREFIX)
}

export const credentialStore = createCredentialStore()

const accessTo = (name: CredentialName) => ({
  get: () => credentialStore.get(name),
  set: (value: string) => credentialStore.set(name, value),
})

export const { get: getSmtpPassword, set: setSmtpPassword } = accessTo('smtp_pass')
export const { get: getImapPassword, set: setImapPassword } = accessTo('imap_pass')
export const { get: getDocScanApiKey, set: setDocScanApiKey } = accessTo('doc_scan_key')

/** False when one of them is left. */
export async function clearStoredCredentials() {
  const answers = await Promise.all(CREDENTIAL_KEYS.map((name) => credentialStore.remove(name)))
  return answers.every(Boolean)
}

/** Before them the first reading of a secret answers nothing. Each does nothing on other hosts. */
export async function preloadDesktopCredentials(names: readonly CredentialName[]) {
  if (isDesktopHost()) await credentialStore.preload(names)
}

export async function preloadAndroidCredentials(names: readonly CredentialName[]) {
  if (isAndroid()) await credentialStore.preload(names)
}
