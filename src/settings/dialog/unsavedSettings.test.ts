/*
 * Checks what findUnsavedFields reports and when saveSettings may say true. Edits count in the
 * store at once but reach the storage with a save, while storeSettings writes right away.
 * localStorage is a Map that can be declared full, and IndexedDB is a fake in memory, so each
 * place of storage can be made to fail by itself.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { credentialStore } from '../../host/secrets/credentials'
import { db } from '../../storage/database'
import { invoiceCounterFields } from '../../storage/numbering/invoiceNumbers'
import {
  editSettings,
  readStoredSettings,
  storeSettings,
  useSettings,
} from '../../storage/stores/settings'
import { findUnsavedFields, saveSettings } from './unsavedSettings'

const stored = new Map<string, string>()
let isFull = false

beforeEach(() => {
  stored.clear()
  isFull = false
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem(key: string, value: string) {
      if (isFull) throw new DOMException('Full', 'QuotaExceededError')
      stored.set(key, value)
    },
  })
  vi.spyOn(console, 'warn').mockReturnValue()
  // The true replaces the whole state instead of merging, so no field of an earlier test is left.
  useSettings.setState(useSettings.getInitialState(), true)
})

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

const unsaved = () => findUnsavedFields(useSettings.getState())

test('another next number is told from and to, one that goes on by itself is not', async () => {
  const told = async () => (await db.activity_logs.toArray()).flatMap(({ summary }) => summary)
  storeSettings((now) => ({ ...now, ...invoiceCounterFields(41, 4) }))
  editSettings((now) => ({ ...now, company: 'Garage M' }))
  await saveSettings()
  editSettings((now) => ({ ...now, invoicePrefix: 'R26-', ...invoiceCounterFields(50, 3) }))
  // Stored directly, as a counter that goes on by itself, so it must not appear in the log.
  storeSettings((now) => ({ ...now, creditNoteNextNumber: 7 }))
  await saveSettings()
  // The second argument is the number of digits: 41 with 4 gives 0041, 50 with 3 gives 050. The
  // prefix typed in the same edit is told too.
  const summary = 'Nächste Nummern geändert: RE-0041 → R26-050'
  await vi.waitFor(async () => expect(await told()).toEqual([summary]))
})

test('what is half typed stays out of the storage until it is saved', async () => {
  editSettings((now) => ({ ...now, company: 'Garage M', hourlyRate: 1 }))
  storeSettings((now) => ({ ...now, technicians: ['Anna'] }))
  expect(readStoredSettings()).toMatchObject({
    company: '',
    hourlyRate: 145,
    technicians: ['Anna'],
  })
  expect(unsaved()).toEqual(['company', 'hourlyRate'])
  expect(await saveSettings()).toBe(true)
  expect(readStoredSettings()).toMatchObject({
    company: 'Garage M',
    // What jobs make of it.
    hourlyRate: 100,
    technicians: ['Anna'],
  })
  expect(unsaved()).toEqual([])
})

test('a save says so when the storage is full or the keyring refuses', async () => {
  editSettings((now) => ({ ...now, company: 'Garage' }))
  isFull = true
  expect(await saveSettings()).toBe(false)
  // There is room again, so the second false can come from the keyring alone.
  isFull = false
  editSettings((now) => ({ ...now, smtpPass: 'secret' }))
  const set = vi.spyOn(credentialStore, 'set').mockResolvedValue(false)
  expect(await saveSettings()).toBe(false)
  expect(set.mock.calls).toEqual([['smtp_pass', 'secret']])
})

test('a save says so when only a crash would take the settings', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const put = vi.spyOn(db.appStorage, 'bulkPut')
  // Just the first write to the database fails, while localStorage takes everything. The second
  // save must therefore write again although nothing was edited in between.
  put.mockRejectedValueOnce(new DOMException('Full', 'QuotaExceededError'))
  expect(await saveSettings()).toBe(false)
  expect(await saveSettings()).toBe(true)
})
