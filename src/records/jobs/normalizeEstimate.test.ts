/*
 * Pins down how old job records are brought up to date, and how jobs get their invoice facts and
 * their short summaries. The first test runs a table of statuses through normalizeLegacyEstimate;
 * the others build small records by hand.
 */
import { expect, test } from 'vitest'
import type { DocumentType } from '../../engine/documentTypes'
import type { EstimateRecord } from '../types/estimate'
import { attachInvoiceFieldsToJobs, buildJobSummaryMap } from './jobListFacts'
import { normalizeLegacyEstimate } from './normalizeEstimate'

/** A status of earlier days is any word. */
type OldFields = Partial<Omit<EstimateRecord, 'status'>> & { status?: string }

/**
 * The document type goes into the payload only, where normalizeLegacyEstimate looks for it. The
 * cast lets through status words that the type no longer knows.
 */
const job = (documentType: DocumentType | undefined, fields: OldFields) =>
  ({ id: 'job', estimatePayload: { documentType }, ...fields }) as EstimateRecord

// Each row holds document type, stored fields and expected status. An estimate keeps 'Akzeptiert'
// even with an invoice, while an invoice or receipt finishes a work report unless it was
// cancelled. The last row shows that a 'sub_arbeitsrapport' isn't translated like a work report.
test.each<[DocumentType | undefined, OldFields, string]>([
  ['kostenvoranschlag', { status: 'Draft' }, 'Entwurf'],
  ['kostenvoranschlag', { status: 'Akzeptiert', invoiceId: 'i' }, 'Akzeptiert'],
  [undefined, {}, 'Entwurf'],
  ['arbeitsrapport', {}, 'Neu'],
  ['arbeitsrapport', { status: 'Akzeptiert' }, 'In Arbeit'],
  ['parkschadenrapport', { status: 'Abgeschlossen' }, 'Erledigt'],
  ['arbeitsrapport', { status: 'Neu', invoiceId: 'i' }, 'Erledigt'],
  ['arbeitsrapport', { status: 'Neu', quittungId: 'q' }, 'Erledigt'],
  ['arbeitsrapport', { status: 'Storniert', invoiceId: 'i' }, 'Storniert'],
  ['sub_arbeitsrapport', { status: 'Akzeptiert' }, 'Akzeptiert'],
])('a job of type %s with %j has the status %s', (documentType, fields, status) => {
  expect(normalizeLegacyEstimate(job(documentType, fields)).status).toBe(status)
})

test('profile, document type and company are brought up to date on a copy', () => {
  const old = {
    id: 'job',
    customerName: 'Alt',
    customerSnapshot: { company: 'Neu AG' },
    estimatePayload: { profileId: 'bvat-2025', notiz: 'x' },
  }
  // A deep copy, so that a write into the nested payload or snapshot would also show in the last
  // check.
  const before = structuredClone(old)
  expect(normalizeLegacyEstimate(old)).toMatchObject({
    customerName: 'Neu AG',
    estimatePayload: { profileId: 'bvat_2025', documentType: 'kostenvoranschlag', notiz: 'x' },
  })
  expect(old).toEqual(before)
})

test('jobs carry the facts of their invoice', () => {
  const [billed, other] = attachInvoiceFieldsToJobs(
    [
      { id: 'a', invoiceId: 'i' },
      { id: 'b', invoiceId: 'gone' },
    ],
    [{ id: 'i', invoiceNumber: 'RE-1', invoiceStatus: 'Rechnung erstellt', paymentTermsDays: 0 }],
  )
  // Payment terms of 0 days are a real value and must arrive; a mere truth check would lose them.
  expect(billed).toMatchObject({ _invoiceNumber: 'RE-1', _paymentTermsDays: 0 })
  // An invoiceId that no invoice in the list answers to adds no facts to the job.
  expect(other).toEqual({ id: 'b', invoiceId: 'gone' })
})

test('a summary names the job as lists do', () => {
  const snapshot = { company: 'Neu AG', firstName: 'Anna', email: 'a@b.ch' }
  const summaries = buildJobSummaryMap([
    null,
    job('arbeitsrapport', { customerSnapshot: snapshot }),
  ])
  // The null entry is skipped, the company serves as the name although the job has no
  // customerName, and the e-mail address stays out of the summary.
  expect([...summaries]).toEqual([
    ['job', { customerName: 'Neu AG', customerSnapshot: { company: 'Neu AG', firstName: 'Anna' } }],
  ])
})
