/*
 * Merges a job sent by a partner into the one stored in this workshop and checks whose entries
 * win. The two records below describe the same work as two workshops hold it, and the tests vary
 * them. Applying an update and asking whether it changes anything use the same merge, so two tests
 * feed the merged job back in and expect no further change.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import { applyIncomingSubUpdate, isChangedByUpdate } from './incomingUpdate'

/**
 * Has an invoice but no date of sending, so a real change must set the mark for the bill and not
 * the one for the mail.
 */
const job: EstimateRecord = {
  id: 'a',
  reportNumber: 'SUB-ABC-001',
  status: 'In Arbeit',
  invoiceId: 'i',
  totalCHF: 395,
  completionSentFinal: true,
  technicianShareDerived: { anna: 1 },
  estimatePayload: {
    documentType: 'sub_arbeitsrapport',
    reportNumber: 'SUB-ABC-001',
    status: 'In Arbeit',
    customerId: 7,
    techniker: 'Anna',
    panels: [{ id: 'roof', manualAW: 10, techniker: 'Anna' }],
  },
}
/**
 * Panel work and total equal those of the job above; the rest differs merely in what the merge
 * keeps from here or leaves out.
 */
const sentAgain: EstimateRecord = {
  id: 'theirs',
  reportNumber: 'ARB-9',
  totalCHF: 395,
  estimatePayload: {
    documentType: 'arbeitsrapport',
    reportNumber: 'ARB-9',
    customerId: 'their customer',
    techniker: 'Urs',
    fremdleistungen: [{ label: 'Lack', price: 5 }],
    panels: [{ id: 'roof', manualAW: 10, techniker: 'Urs' }],
  },
}

test('a file that brings nothing new changes nothing that anybody sees', () => {
  expect(isChangedByUpdate(job, sentAgain)).toBe(false)
  const { estimatePayload, completionSentFinal, changedAfterInvoice } = applyIncomingSubUpdate(
    job,
    sentAgain,
  )
  expect(estimatePayload).toEqual(job.estimatePayload)
  expect([completionSentFinal, changedAfterInvoice]).toEqual([true, undefined])
})

test('more dents replace the work, and what this workshop entered beside it stays', () => {
  const panels = [
    { id: 'roof', manualAW: 20 },
    { id: 'hood', manualAW: 5, techniker: 'Urs' },
  ]
  const incoming = {
    ...sentAgain,
    totalCHF: 500,
    estimatePayload: { ...sentAgain.estimatePayload, panels },
  }
  const after = applyIncomingSubUpdate(job, incoming)
  expect(after).toMatchObject({
    id: 'a',
    reportNumber: 'SUB-ABC-001',
    status: 'In Arbeit',
    totalCHF: 500,
    completionSentFinal: false,
    changedAfterInvoice: true,
  })
  expect(after).not.toHaveProperty('changedAfterSend')
  // The share is cleared by patching it with undefined. toHaveProperty would still find a key that
  // holds undefined, so the key itself must be gone.
  expect(after).not.toHaveProperty('technicianShareDerived')
  // The roof exists here, so it gets Anna back. The hood has no counterpart, so Urs is stripped
  // and nobody takes his place.
  expect(after.estimatePayload).toEqual({
    ...job.estimatePayload,
    panels: [
      { id: 'roof', manualAW: 20, techniker: 'Anna' },
      { id: 'hood', manualAW: 5 },
    ],
  })
  expect(isChangedByUpdate(after, incoming)).toBe(false)
})

// Before work begins the incoming day comes first, afterwards the local one, and an empty or
// missing first choice falls back to the other. So '' for a new job leaves 2026-07-01, and a
// finished job without a day takes 2026-07-08.
test.each([
  { status: 'Neu', here: '2026-07-01', there: '2026-07-08', after: '2026-07-08' },
  { status: 'Neu', here: '2026-07-01', there: '', after: '2026-07-01' },
  { status: 'In Arbeit', here: '2026-07-01', there: '2026-07-08', after: '2026-07-01' },
  { status: 'Erledigt', here: '2026-07-01', there: undefined, after: '2026-07-01' },
  { status: 'Erledigt', here: undefined, there: '2026-07-08', after: '2026-07-08' },
] as const)(
  'a job that is $status keeps the day of its work, and before that follows the planned one: $here, $there',
  ({ status, here, there, after }) => {
    const dated = { ...job, status, estimatePayload: { ...job.estimatePayload, repairDate: here } }
    const incoming = { estimatePayload: { ...sentAgain.estimatePayload, repairDate: there } }
    expect(applyIncomingSubUpdate(dated, incoming).estimatePayload?.repairDate).toBe(after)
  },
)

test('what was entered here of the car stays where the update says nothing, and is no change of it', () => {
  const vehicle = { licensePlate: 'ZH 1', chassisNr: 'WVW1', kmStand: '25000' }
  const entered = { vehicle, notiz: 'Schlüssel im Büro', auftragsNr: 'K-5' }
  const here = { ...job, estimatePayload: { ...job.estimatePayload, ...entered } }
  // An empty string says as little as a missing key: chassisNr, notiz, kmStand and auftragsNr
  // survive, while the filled licence plate replaces the old one.
  const sent = { vehicle: { licensePlate: 'ZH 12', chassisNr: '' }, notiz: '' }
  const incoming = { estimatePayload: { ...sentAgain.estimatePayload, ...sent } }
  const after = applyIncomingSubUpdate(here, incoming)
  expect(after.estimatePayload).toMatchObject({
    ...entered,
    vehicle: { ...vehicle, licensePlate: 'ZH 12' },
  })
  expect(isChangedByUpdate(after, incoming)).toBe(false)
})

test('a change that was explained needs no explanation once an update has replaced it', () => {
  const explained = { ...job, completionChangeNote: 'Dach getauscht' }
  expect(applyIncomingSubUpdate(explained, sentAgain).completionChangeNote).toBe('Dach getauscht')
  // The price alone makes this a change: 500 against 395, with the same panels.
  const after = applyIncomingSubUpdate(explained, { ...sentAgain, totalCHF: 500 })
  expect(after).not.toHaveProperty('completionChangeNote')
})
