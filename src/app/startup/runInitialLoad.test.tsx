import 'fake-indexeddb/auto'
import { beforeEach, expect, it, vi } from 'vitest'
import { noticeTarget } from '../../dialogs/notice'
import { credentialStore } from '../../host/secrets/credentials'
import { db } from '../../storage/database'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { runInitialLoad } from './runInitialLoad'

const SETTINGS = 'xqb_pdr_settings'

const readStored = (key: string) => JSON.parse(localStorage.getItem(key) ?? 'null')

async function startWith(settings: object) {
  localStorage.setItem(SETTINGS, JSON.stringify(settings))
  await runInitialLoad()
  return useSettings.getState()
}

beforeEach(async () => {
  await db.appStorage.clear()
  localStorage.clear()
  sessionStorage.clear()
  noticeTarget.close()
})

it.each([
  ['DE', 8.1, 19],
  ['CH', 8.1, 8.1],
  ['DE', 7, 7],
  ['CH', 0, 0],
])(
  'a business in %s with a stored VAT rate of %d starts with %d',
  async (region, vatRate, expected) => {
    expect((await startWith({ region, vatRate })).vatRate).toBe(expected)
  },
)

it('keeps the digits of the next invoice number and what it does not know', async () => {
  const settings = await startWith({
    region: 'CH',
    invoiceNextNumberStr: 'RE-2024-0042',
    later: [1],
  })
  expect(settings).toMatchObject({ invoiceNextNumberStr: '0042', later: [1], invoicePrefix: 'RE-' })
})

it.each(['smtpPass', 'imapPass', 'docScanApiKey'])(
  'a %s from an older version leaves the settings in storage and stays known',
  async (field) => {
    // Up to date but for the secret, so that nothing else is a reason to write.
    await startWith({ region: 'CH' })
    await startWith(readStored(SETTINGS))
    expect(await startWith({ ...readStored(SETTINGS), [field]: 'secret' })).toMatchObject({
      [field]: 'secret',
    })
    expect(localStorage.getItem(SETTINGS)).not.toContain('secret')
  },
)

it('says so when the password store refuses one from an older version', async () => {
  vi.spyOn(credentialStore, 'set').mockResolvedValue(false)
  await startWith({ region: 'CH', smtpPass: 'secret' })
  expect(noticeTarget.get()?.text).toContain('Passwort')
})

it('sets aside what it cannot read, says so and loads the rest', async () => {
  localStorage.setItem('xqb_pdr_customers', '[{"id":1')
  await startWith({ region: 'CH', company: 'Garage Seeblick' })
  expect(useSettings.getState().company).toBe('Garage Seeblick')
  expect(useMasterLists.getState().customers).toEqual([])
  expect(Object.values({ ...localStorage })).toContain('[{"id":1')
  expect(noticeTarget.get()).not.toBeNull()
})

it('begins with the name under which the business was added to this computer', async () => {
  vi.stubGlobal('zelvanoHost', { companyName: 'Garage B' })
  await runInitialLoad()
  expect(readStored(SETTINGS).company).toBe('Garage B')
  vi.stubGlobal('zelvanoHost', { companyName: 'Garage C' })
  await runInitialLoad()
  expect(useSettings.getState().company).toBe('Garage B')
  vi.unstubAllGlobals()
})
