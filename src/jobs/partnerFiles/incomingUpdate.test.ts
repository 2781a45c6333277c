import { expect, test } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import { applyIncomingSubUpdate, isChangedByUpdate } from './incomingUpdate'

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
  expect(after).not.toHaveProperty('technicianShareDerived')
  expect(after.estimatePayload).toEqual({
    ...job.estimatePayload,
    panels: [
      { id: 'roof', manualAW: 20, techniker: 'Anna' },
      { id: 'hood', manualAW: 5 },
    ],
  })
  expect(isChangedByUpdate(after, incoming)).toBe(false)
})
