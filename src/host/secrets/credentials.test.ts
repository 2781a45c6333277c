import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { createCredentials } from '../../../server/desktop/credentials'
import { createSecretsPart } from '../../../server/desktop/secretsPart'
import { createPhoneStandIn } from '../testing/phoneStandIn'
import { createAndroidCredentialStore } from './androidSecrets'
import { createDesktopCredentialStore } from './credentials'

let folder: string

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'secrets-'))
  vi.spyOn(console, 'error').mockReturnValue()
})

afterEach(async () => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
  await rm(folder, { recursive: true })
})

describe('desktop', () => {
  function openHost(initialCredentials = {}) {
    const cred = createSecretsPart(createCredentials(join(folder, 'secrets.json')))
    vi.stubGlobal('window', { zelvanoHost: { cred, initialCredentials } })
    return cred
  }

  const open = () => createDesktopCredentialStore('xqb_')

  test('secrets survive a restart, and the last of quick writes counts', async () => {
    openHost()
    const store = open()
    await store.preload(['smtp_pass'])
    for (const value of ['a', 'b', '', 'c']) void store.set('smtp_pass', value)
    expect(store.get('smtp_pass')).toBe('c')
    await store.preload(['imap_pass'])
    const next = open()
    expect(next.get('smtp_pass')).toBe('')
    await vi.waitFor(() => expect(next.get('smtp_pass')).toBe('c'))
  })

  test('what the host hands over needs no question', () => {
    const cred = openHost({ xqb_smtp_pass: 'known' })
    const get = vi.spyOn(cred, 'get')
    expect(open().get('smtp_pass')).toBe('known')
    expect(get).not.toHaveBeenCalled()
  })

  test.each([
    ['refuses', async () => ({ status: 500, body: { error: 'locked' } })],
    ['breaks off', () => Promise.reject(new Error('gone'))],
  ])('a host that %s once does not cost the password', async (_how, fail) => {
    const cred = openHost()
    await cred.set('xqb_smtp_pass', 'secret')
    vi.spyOn(cred, 'get').mockImplementationOnce(fail)
    const store = open()
    await expect(store.preload(['smtp_pass'])).rejects.toThrow()
    void store.set('smtp_pass', '')
    await store.preload(['smtp_pass'])
    expect(store.get('smtp_pass')).toBe('secret')
    void store.set('smtp_pass', '')
    await store.preload(['imap_pass'])
    expect(await cred.get('xqb_smtp_pass')).toMatchObject({ body: { value: '' } })
  })

  test('a password that the host refuses does not pass for stored', async () => {
    const cred = openHost({ xqb_smtp_pass: 'old' })
    vi.spyOn(cred, 'set').mockResolvedValueOnce({ status: 500, body: { error: 'locked' } })
    const store = open()
    expect(await store.set('smtp_pass', 'new')).toBe(false)
    expect(store.get('smtp_pass')).toBe('old')
    expect(await store.set('smtp_pass', 'new')).toBe(true)
  })

  test('a secret that was removed while it was read stays away', async () => {
    const cred = openHost()
    await cred.set('xqb_smtp_pass', 'secret')
    const store = open()
    store.get('smtp_pass')
    store.clear()
    await store.preload(['imap_pass'])
    expect(store.get('smtp_pass')).toBe('')
    expect(await cred.get('xqb_smtp_pass')).toMatchObject({ body: { value: '' } })
  })
})

describe('Android', () => {
  function openPhone() {
    const secrets = new Map<string, string>()
    const secureStore = {
      get: async ({ key }: { key: string }) => ({ success: true, value: secrets.get(key) ?? null }),
      async set({ key, value }: { key: string; value: string }) {
        secrets.set(key, value)
        return { success: true }
      },
      remove: async ({ key }: { key: string }) => ({ success: secrets.delete(key) || true }),
      keys: async () => ({ keys: [...secrets.keys()] }),
    }
    const phone = createPhoneStandIn(folder)
    const Plugins = { ...phone.Plugins, ZelvanoSecureStore: secureStore }
    vi.stubGlobal('window', { Capacitor: { ...phone, Plugins } })
    return { secrets, secureStore, preferences: phone.Plugins.Preferences }
  }

  const open = () => createAndroidCredentialStore('xqb_')
  const old = { key: 'xqb_smtp_pass', value: 'old' }

  test('a secret of an older version moves into the secure store', async () => {
    const { secrets, preferences } = openPhone()
    await preferences.set(old)
    const store = open()
    await store.preload(['smtp_pass'])
    expect(store.get('smtp_pass')).toBe('old')
    expect(secrets.get(old.key)).toBe('old')
    expect(await preferences.get(old)).toEqual({ value: null })
  })

  test('while the secure store fails, an old secret stays where it is, and none counts as empty', async () => {
    const { secureStore, preferences, secrets } = openPhone()
    secrets.set('xqb_imap_pass', 'safe')
    await preferences.set(old)
    const broken = vi.spyOn(secureStore, 'get').mockResolvedValue({ success: false, value: null })
    const store = open()
    await store.preload(['smtp_pass'])
    expect(store.get('smtp_pass')).toBe('old')
    expect(await preferences.get(old)).toEqual({ value: 'old' })
    await expect(store.preload(['imap_pass'])).rejects.toThrow('SecureStore get fehlgeschlagen')
    void store.set('imap_pass', '')
    broken.mockRestore()
    await store.preload(['imap_pass'])
    expect(store.get('imap_pass')).toBe('safe')
  })

  test('clearing takes the secrets of the application out of both places', async () => {
    const { preferences, secrets } = openPhone()
    await preferences.set(old)
    await preferences.set({ key: 'theme', value: 'dark' })
    secrets.set('xqb_imap_pass', 'a').set('other', 'b')
    const store = open()
    store.clear()
    await vi.waitFor(() => expect([...secrets.keys()]).toEqual(['other']))
    expect(await preferences.keys()).toEqual({ keys: ['theme'] })
  })
})
