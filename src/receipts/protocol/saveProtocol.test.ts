/*
 * Runs saveProtocol on a job in an in-memory IndexedDB, with the question to the user replaced by
 * a mock. Each test starts from the same finished job without a protocol and a user who says yes.
 * The tests settle what is frozen, what becomes of an earlier protocol and when a signature may be
 * missing. Where something must happen while the question is open, the mocked answer does it.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { freshBillingForEachTest } from '../../invoicing/testBilling'
import type { EstimateRecord } from '../../records/types/estimate'
import { auditService } from '../../storage/audit/auditService'
import { decodeDocumentVersionSnapshot } from '../../storage/audit/versionSnapshot'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { startHandover } from './handover'
import { saveProtocol } from './saveProtocol'

// Vitest lifts this call above the imports, so saveProtocol gets the mock as well.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

// The first test expects the signature without its outer spaces, and the company as the signer
// because no name is set for him.
freshBillingForEachTest({
  company: 'Huber',
  region: 'CH',
  receiptOperatorSignature: ' P. Huber ',
  receiptOperatorSignatureType: 'typed',
})

beforeEach(async () => {
  // The reset also drops single answers that an earlier test has left unused; the yes must
  // therefore be set after it.
  vi.mocked(showConfirm).mockReset().mockResolvedValue(true)
  // The vehicle has no plate of its own, so the one in the snapshot can only come from rego.
  const job: EstimateRecord = {
    id: 'a',
    reportNumber: 'ARB-1',
    status: 'Erledigt',
    rego: 'ZH 1',
    customerSnapshot: {
      salutation: 'mrs',
      firstName: 'Anna',
      surname: 'Müller',
      billingAddress: { street: 'Weg 1', postalCode: '8000', city: 'Zürich', country: 'CH' },
    },
    estimatePayload: { documentType: 'arbeitsrapport', vehicle: { make: 'Skoda' } },
  }
  await estimateRepo.save(job)
})

/**
 * An untouched handover has no reservations and all three points ticked, so a test only names what
 * differs.
 */
const SIGNED = {
  ...startHandover(undefined),
  place: 'Bern',
  signature: 'Anna Müller',
  signatureType: 'typed',
  signedBy: 'Anna Müller',
} as const
const UNSIGNED = { ...SIGNED, signature: '', signatureType: 'none' } as const

const readProtocol = async () => (await estimateRepo.get('a'))?.abnahmeProtokoll
const listSummaries = () =>
  vi.mocked(auditService.logActivity).mock.calls.map(([{ summary }]) => summary)

test('what the customer signs is frozen with the signature of the workshop beside his', async () => {
  await saveProtocol('a', { ...SIGNED, checklistVehicleClean: false })
  // A first protocol with a signature replaces nothing and lacks nothing, so there is nothing to
  // ask.
  expect(showConfirm).not.toHaveBeenCalled()
  // The unticked point is absent here and not false, and the empty kilometres, fuel level and
  // remarks are absent too. A stored false or '' would fail the comparison.
  expect(await readProtocol()).toEqual({
    signedAt: expect.any(String),
    place: 'Bern',
    signature: 'Anna Müller',
    signatureType: 'typed',
    signedBy: 'Anna Müller',
    acceptedWithReservations: false,
    checklistRepairComplete: true,
    checklistResidualDiscussed: true,
    operatorSignature: 'P. Huber',
    operatorSignatureType: 'typed',
    operatorSignedBy: 'Huber',
    snapshot: {
      reportNumber: 'ARB-1',
      customerName: 'Frau Anna Müller',
      customerAddress: 'Weg 1\n8000 Zürich',
      customerCountry: 'CH',
      make: 'Skoda',
      licensePlate: 'ZH 1',
      acceptanceText: expect.stringContaining('ordnungsgemässe Ausführung'),
      legalFooter: expect.stringContaining('Obligationenrecht'),
    },
  })
})

test('the protocol before a new signature stays as a version of the job', async () => {
  await saveProtocol('a', { ...SIGNED, acceptedWithReservations: true, remarks: 'Kratzer' })
  // Marks the protocol as sent, which the question about replacing it has to mention.
  await estimateRepo.change('a', (job) => ({
    ...job,
    abnahmeProtokoll: job.abnahmeProtokoll && { ...job.abnahmeProtokoll, emailedAt: 'sent' },
  }))
  // The note is stored while the question is open. It survives only if the protocol is added to
  // the job as it is after the answer, not as it was before.
  vi.mocked(showConfirm).mockImplementationOnce(async () => {
    await estimateRepo.change('a', (job) => ({ ...job, notiz: 'entered meanwhile' }))
    return true
  })
  expect(await saveProtocol('a', SIGNED)).toBe(true)

  expect(vi.mocked(showConfirm).mock.lastCall?.[0].message).toContain('bereits an den Kunden')
  const job = await estimateRepo.get('a')
  expect(job).toMatchObject({ notiz: 'entered meanwhile', status: 'Erledigt' })
  // The earlier state goes to the stored versions without a version number appearing on the job.
  expect(job?.currentVersion).toBeUndefined()
  // The new protocol starts afresh: neither the sent mark nor the old remarks may pass over to it.
  expect(job?.abnahmeProtokoll).not.toHaveProperty('emailedAt')
  expect(job?.abnahmeProtokoll).not.toHaveProperty('remarks')
  const [version] = await auditService.getVersionsForEntity('estimate', 'a')
  const kept = version && (await decodeDocumentVersionSnapshot(version))
  // The kept version holds what the new protocol lacks, the remarks as well as the mark that it
  // was sent.
  expect(kept).toMatchObject({ abnahmeProtokoll: { remarks: 'Kratzer', emailedAt: 'sent' } })
  expect(listSummaries()).toEqual([
    'ARB-1: Abnahmeprotokoll erfasst (mit Vorbehalt)',
    'ARB-1: Abnahmeprotokoll neu erfasst',
  ])
})

test('only a customer who has not signed yet can be done without', async () => {
  // The no applies to one call only. It gives false and stores nothing, while the next attempt
  // meets the usual yes.
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  expect(await saveProtocol('a', UNSIGNED)).toBe(false)
  expect(await readProtocol()).toBeUndefined()

  await saveProtocol('a', UNSIGNED)
  await saveProtocol('a', SIGNED)
  // The user would say yes here too, yet a signature that exists can't be replaced by none.
  await expect(saveProtocol('a', UNSIGNED)).rejects.toThrow('Bitte erneut unterschreiben')
  expect(await readProtocol()).toMatchObject({ signature: 'Anna Müller' })
})

test('a signature that another window got meanwhile is only replaced after a question about it', async () => {
  await saveProtocol('a', SIGNED)
  // The single answer is used up once this runs, so a question from the inner save gets the usual
  // yes and doesn't end up here again.
  vi.mocked(showConfirm).mockImplementationOnce(async () => {
    // Nobody signs twice within a millisecond, but a fast machine does.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 1000 })
    await saveProtocol('a', { ...SIGNED, signedBy: 'Beat Müller' })
    vi.useRealTimers()
    return true
  })
  // The yes was given for the first signature, which is gone by now. The outer save must fail and
  // leave the other window's signature in place.
  await expect(saveProtocol('a', SIGNED)).rejects.toThrow('inzwischen geändert')
  expect(await readProtocol()).toMatchObject({ signedBy: 'Beat Müller' })
})
