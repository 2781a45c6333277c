/*
 * Checks the company profile calls without a bridge, with one that throws and with one that
 * refuses. Listing falls back to an empty list, while launching and removing reject with an error
 * that carries a code.
 */
import { afterEach, expect, test, vi } from 'vitest'
import {
  isMultiCompanyAvailable,
  launchCompanyProfile,
  listCompanyProfiles,
  removeCompanyProfile,
} from './companyProfiles'

afterEach(() => void vi.unstubAllGlobals())

const useBridge = (profiles: object) => vi.stubGlobal('window', { zelvanoHost: { profiles } })

test('a browser has one business and opens no other', async () => {
  vi.stubGlobal('window', {})
  expect([isMultiCompanyAvailable(), await listCompanyProfiles()]).toEqual([false, []])
  await expect(launchCompanyProfile('a')).rejects.toMatchObject({
    name: 'CompanyError',
    code: 'UNSUPPORTED_PLATFORM',
    message: 'UNSUPPORTED_PLATFORM',
  })
})

const broken = async () => {
  throw new Error('gone')
}
/**
 * A refusal is an ordinary reply, not an exception; its code and text end up in the error.
 */
const refused = async () => ({ status: 409, body: { code: 'OPEN', error: 'Noch offen' } })

test('a failure has the code of the host, or says which call broke', async () => {
  useBridge({ list: broken, launch: broken, remove: refused })
  expect(await listCompanyProfiles()).toEqual([])
  // A thrown error has no code of the host, so the call supplies its own and keeps the message.
  const launchFailure = { code: 'LAUNCH_FAILED', message: 'gone' }
  await expect(launchCompanyProfile('a')).rejects.toMatchObject(launchFailure)
  const refusal = { code: 'OPEN', message: 'Noch offen' }
  await expect(removeCompanyProfile('a')).rejects.toMatchObject(refusal)
  // A failed reply without a code yields UNKNOWN.
  useBridge({ remove: async () => ({ status: 500, body: {} }) })
  await expect(removeCompanyProfile('a')).rejects.toMatchObject({ code: 'UNKNOWN' })
})
