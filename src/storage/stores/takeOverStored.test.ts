/*
 * Checks how windows with separate settings in memory agree through one localStorage Map and one
 * database. Changes are stored by one window and the other is told by hand through hear, because
 * the stub fires no storage events. The last test also sets the local storage back in time between
 * two writes, so that only the database can bring the lost change back.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { AppSettings } from '../../records/types/settings'
import { db } from '../database'

const KEY = 'xqb_pdr_settings'
const stored = new Map<string, string>()

beforeEach(() => {
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  })
})
afterEach(async () => {
  stored.clear()
  vi.unstubAllGlobals()
  await db.appStorage.clear()
})

const readStored = (): AppSettings => JSON.parse(stored.get(KEY) ?? 'null')

/** Each has a memory of its own. */
async function openWindow() {
  // Without the reset both windows would import the same settings module and share its memory.
  vi.resetModules()
  const { editSettings, storeAllSettings, storeSettings, takeOverSettings, useSettings } =
    await import('./settings')
  const { takeOverStored } = await import('./takeOverStored')
  takeOverSettings()
  return {
    edit: (fields: AppSettings) => editSettings((now) => ({ ...now, ...fields })),
    store: (fields: AppSettings) => storeSettings((now) => ({ ...now, ...fields })),
    storeAll: storeAllSettings,
    // A null key is what browsers send when the whole storage was cleared.
    hear: (key: string | null = KEY) => takeOverStored({ key }),
    memory: useSettings.getState,
  }
}

test('of the settings, what another window has changed counts, and what is typed here stays', async () => {
  const [here, there] = [await openWindow(), await openWindow()]
  here.store({ company: 'Garage', phone: '1', reportCounters: { quittung: 4 } })
  there.hear()
  here.edit({ company: 'Garage Muster', smtpPass: 'secret' })
  there.store({ phone: '2', reportCounters: { quittung: 5 } })
  here.hear()
  // Company and password were only typed here and outlive the takeover; the phone comes from the
  // other window.
  expect(here.memory()).toMatchObject({ company: 'Garage Muster', phone: '2', smtpPass: 'secret' })
  here.store({ city: 'Zug' })
  // Storing a change writes that change alone: the city arrives, while the typed company stays in
  // memory and the stored one is still Garage.
  expect(readStored()).toMatchObject({
    company: 'Garage',
    city: 'Zug',
    reportCounters: { quittung: 5 },
  })
})

test('settings that were emptied or broken elsewhere take nothing from this window', async () => {
  const here = await openWindow()
  here.store({ company: 'Garage' })
  stored.set(KEY, '{broken')
  here.hear()
  stored.clear()
  here.hear()
  here.hear(null)
  expect(here.memory().company).toBe('Garage')
})

test.each(['store', 'storeAll'] as const)(
  'two windows that %s before they hear of each other keep both changes',
  async (way) => {
    const [one, other] = [await openWindow(), await openWindow()]
    one.store({ vatRate: 7, city: 'Zug' })
    other.hear()
    const before = new Map(stored)
    const save = (window: typeof one, fields: AppSettings) => {
      if (way === 'store') return window.store(fields)
      // storeAll takes no fields, so they have to be in memory before it runs.
      window.edit(fields)
      return window.storeAll()
    }
    save(one, { company: 'Garage' })
    // The local storage of one window is a moment behind that of the other one.
    for (const [key, value] of before) stored.set(key, value)
    save(other, { phone: '1' })
    save(other, { vatRate: 8.1 })

    const both = { company: 'Garage', phone: '1', vatRate: 8.1, city: 'Zug' }
    // The first write starts from the older local text and lacks the company; it comes back only
    // after a wait, hence the polling.
    await vi.waitFor(() => expect(readStored()).toMatchObject(both))
    await vi.waitFor(() => expect(other.memory()).toMatchObject(both))
    one.hear()
    expect(one.memory()).toMatchObject(both)
    const row = await db.appStorage.get(KEY)
    expect(JSON.parse(String(row?.value))).toMatchObject(both)
  },
)
