import { withKeyedLock } from '../../utils/keyedLock'
import { logError } from '../hostLog'

/** Secrets by name. Reading answers at once, because settings are put together in one go. */
export type CredentialStore = {
  /** The empty text when there is none, or none known yet. */
  get: (name: string) => string
  /** Readable at once. False when the host does not take it: then the one before counts again. */
  set: (name: string, value: string) => Promise<boolean>
  /** False when the host keeps it. */
  remove: (name: string) => Promise<boolean>
  clear: () => void
  /** Done when the names are known; fails when one could not be read. */
  preload: (names: readonly string[]) => Promise<void>
}

/** Where a host keeps its secrets. Every failure rejects: an unread secret is not an empty one. */
export type SecretVault = {
  read: (key: string) => Promise<string>
  write: (key: string, value: string) => Promise<unknown>
  remove: (key: string) => Promise<unknown>
  removeAll: (prefix: string) => Promise<unknown>
}

/** Answers from memory; the vault is read and written behind it, one step after the other. */
export function createCachedSecrets(
  prefix: string,
  vault: SecretVault,
  logTag: string,
  known: { [key: string]: string } = {},
): CredentialStore {
  const cache = new Map(Object.entries(known))
  const loading = new Map<string, Promise<void>>()

  const inTurn = <Result>(work: () => Promise<Result>) => withKeyedLock('credentials', work)

  async function change(name: string, work: () => Promise<unknown>) {
    try {
      await inTurn(work)
      return true
    } catch (failure) {
      logError(logTag, `${name} failed:`, failure)
      return false
    }
  }

  async function read(key: string) {
    try {
      const value = await inTurn(() => vault.read(key))
      if (!cache.has(key)) cache.set(key, value)
    } finally {
      loading.delete(key)
    }
  }

  function restore(key: string, value: string | undefined) {
    if (value === undefined) cache.delete(key)
    else cache.set(key, value)
  }

  async function load(key: string) {
    if (cache.has(key)) return
    const reading = loading.get(key) ?? read(key)
    loading.set(key, reading)
    await reading
  }

  return {
    get(name) {
      const key = prefix + name
      load(key).catch(() => {})
      return cache.get(key) ?? ''
    },
    async set(name, value) {
      const key = prefix + name
      // The settings are saved with empty secrets while these are still unread.
      if (!value && !cache.has(key)) return true
      const before = cache.get(key)
      cache.set(key, value)
      const isKept = await change('set', () => vault.write(key, value))
      // Else it would pass for stored at the next try.
      if (!isKept && cache.get(key) === value) restore(key, before)
      return isKept
    },
    remove(name) {
      const key = prefix + name
      cache.set(key, '')
      return change('remove', () => vault.remove(key))
    },
    clear() {
      for (const key of [...cache.keys(), ...loading.keys()]) cache.set(key, '')
      void change('clear', () => vault.removeAll(prefix))
    },
    async preload(names) {
      await Promise.all(names.map((name) => load(prefix + name)))
    },
  }
}
