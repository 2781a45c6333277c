/*
 * Lets two devices share one in-memory folder and checks that a job's claim ends up the same on
 * both. Before each test, device a saves the job with its claim and both devices scan the folder.
 * The tests then change one side, let the devices meet and compare the assignment rows of the two
 * databases.
 */
import 'fake-indexeddb/auto'
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { createTestDevice, type TestDevice } from '../testing/testDevices'

let a: TestDevice
let b: TestDevice

// Pauses end at once, so the tests don't sit through them.
vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))

beforeAll(async () => {
  a = await createTestDevice('pdr-office')
  b = await createTestDevice('pdr-hall')
}, 60_000)

/**
 * Two rounds, since a scans before b: what b's first scan brings into the folder reaches a only in
 * the second.
 */
const meet = async () => {
  for (const device of [a, b, a, b]) await device.scan({ isForced: true })
}

const CLAIM = { id: 'claim', estimateId: 'job', assignmentNumber: 'ABT-1' }

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  // The devices live through all tests, the folder only through one.
  const fs = createMemoryVaultFs()
  await fs.pickDirectory()
  for (const device of [a, b]) await device.begin(fs)
  await a.run(async ({ estimateRepo }) => {
    await estimateRepo.save({
      id: 'job',
      reportNumber: 'ARB-7',
      estimatePayload: { documentDate: '2026-06-01', documentType: 'arbeitsrapport' },
    })
    await estimateRepo.saveAssignment(CLAIM)
  })
  await a.write()
  await meet()
})

/**
 * Reads the table itself, so a row that outlived its job would show up.
 */
const claimsOn = (device: TestDevice) =>
  device.run(async ({ db }) => (await db.assignments.toArray()).map((row) => row.assignmentNumber))

const onBoth = async () => [await claimsOn(a), await claimsOn(b)]

test('a claim is on all devices, and gone from all once one has deleted it', async () => {
  expect(await onBoth()).toEqual([['ABT-1'], ['ABT-1']])
  await b.run(({ estimateRepo }) => estimateRepo.deleteAssignment('claim'))
  await b.write()
  await meet()
  expect(await onBoth()).toEqual([[], []])
})

test('the claim of a deleted job goes with it', async () => {
  await a.run(({ estimateRepo }) => estimateRepo.remove('job'))
  await a.write()
  await meet()
  expect(await onBoth()).toEqual([[], []])
})

test('a job that somebody went on with comes back with its claim', async () => {
  await a.run(({ estimateRepo }) => estimateRepo.remove('job'))
  await a.write()
  // b has not scanned since the removal, and its change gets no explicit write: meet alone has to
  // carry it to a.
  await b.run(({ estimateRepo }) =>
    estimateRepo.change('job', (job) => ({ ...job, notiz: 'Abholung Freitag' })),
  )
  await meet()
  expect(await a.run(({ estimateRepo }) => estimateRepo.get('job'))).toMatchObject({ id: 'job' })
  expect(await onBoth()).toEqual([['ABT-1'], ['ABT-1']])
})
