import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultFile, readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { stampRow } from '../../records/contacts/changedRow'
import type { CustomerRecord } from '../../records/types/customer'
import type { InsurerRecord } from '../../records/types/insurer'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import * as lists from './sharedLists'

/** What happens while a file is left alone because it can't be read. */
let meanwhile: () => unknown
vi.mock('../../utils/wait', () => ({
  async wait() {
    const happen = meanwhile
    meanwhile = () => undefined
    await happen()
  },
}))

let fs: VaultFs
beforeEach(() => {
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  meanwhile = () => undefined
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

const SUBS = '_index/subcontractors.json'
const CUSTOMERS = '_index/customers.json'
const put = (path: string, content: unknown) => writeVaultRelative(path, JSON.stringify(content))
const sub = (id: number, fields: SubcontractorRecord = {}): SubcontractorRecord => ({
  id,
  updatedAt: id,
  ...fields,
})

const readText = async (path: string) =>
  new TextDecoder().decode((await readVaultFile(path)) ?? undefined)

async function listIndex() {
  const { body } = await fs.listVaultDir({ relativePath: '_index' })
  return (body.entries ?? []).map(({ relativePath }) => relativePath).sort()
}

test('of devices that write one list at once each keeps its rows', async () => {
  const written = await Promise.all(
    [1, 2, 3, 4].map((id) => lists.mirrorSubcontractors([sub(id), sub(9)])),
  )
  expect(written).toEqual([true, true, true, true])
  const { records } = (await readVaultJson(SUBS)) as { records: SubcontractorRecord[] }
  expect(records.map(({ id }) => id).sort()).toEqual([1, 2, 3, 4, 9])
})

test('two devices that change different fields of one customer keep both changes', async () => {
  const before: CustomerRecord = { id: 'c', company: 'Garage', mobile: '1', email: 'a@x.ch' }
  await lists.mirrorCustomers([stampRow({ ...before, mobile: '2' }, before)])
  await lists.mirrorCustomers([stampRow({ ...before, email: 'b@x.ch' }, before)])
  expect(await readVaultJson(CUSTOMERS)).toMatchObject([{ mobile: '2', email: 'b@x.ch' }])
})

test('a list that holds everything already is not written', async () => {
  await put(SUBS, { records: [sub(2), sub(1)], schemaVersion: 1, note: 'by a later release' })
  const write = vi.spyOn(fs, 'writeVaultFile')
  expect(await lists.mirrorSubcontractors([sub(1)])).toBe(true)
  expect(write).not.toHaveBeenCalled()
  expect(await lists.mirrorSubcontractors([sub(3)])).toBe(true)
  expect(await readVaultJson(SUBS)).toMatchObject({ schemaVersion: 1, note: 'by a later release' })
})

test('half a list is read again, and nothing of it is lost', async () => {
  const whole = JSON.stringify([sub(1), sub(2)])
  await writeVaultRelative(SUBS, whole.slice(0, 20))
  meanwhile = () => writeVaultRelative(SUBS, whole)
  expect(await lists.mirrorSubcontractors([sub(3)])).toBe(true)
  expect(await readVaultJson(SUBS)).toMatchObject({ records: [{ id: 3 }, { id: 1 }, { id: 2 }] })
  expect(await listIndex()).toEqual(['_index/heartbeat.json', SUBS])
})

test.each(['[{"id":1', '{"subcontractors":[]}', 'null'])(
  'a list that stays unreadable is kept beside the new one: %s',
  async (text) => {
    await writeVaultRelative(SUBS, text)
    expect(await lists.mirrorSubcontractors([sub(3)])).toBe(true)
    expect(await readVaultJson(SUBS)).toMatchObject({ records: [{ id: 3 }] })
    const copy = (await listIndex()).find((path) => path.includes('_unreadable_')) ?? ''
    expect(await readText(copy)).toBe(text)
  },
)

test('where it cannot be kept, it stays where it is', async () => {
  await writeVaultRelative(SUBS, '[{"id":1')
  const { writeVaultFile } = fs
  fs.writeVaultFile = async (request) =>
    request.relativePath === SUBS ? writeVaultFile(request) : { status: 507, body: {} }
  expect(await lists.mirrorSubcontractors([sub(3)])).toBe(false)
  expect(await readText(SUBS)).toBe('[{"id":1')
})

test('a list that cannot be read is not replaced, and does not count as written', async () => {
  await put(SUBS, [sub(1)])
  vi.spyOn(fs, 'readVaultFile').mockResolvedValueOnce({ status: 500, body: {} })
  expect(await lists.mirrorSubcontractors([sub(3)])).toBe(false)
  expect(await readVaultJson(SUBS)).toEqual([sub(1)])
})

test('a built-in insurer leaves the folder once the business has one of its own by that name', async () => {
  const insurer = (id: number, fields: InsurerRecord): InsurerRecord => ({ id, ...fields })
  await put('_index/insurance-companies.json', [insurer(1, { companyName: 'AXA', _seed: true })])
  await lists.mirrorInsuranceCompanies([insurer(7, { companyName: 'Axa ' })])
  const file = await readVaultJson('_index/insurance-companies.json')
  expect(file).toEqual({ records: [{ id: 7, companyName: 'Axa ' }], schemaVersion: 1 })
})
