/*
 * Pins down how a file from a partner finds the job it belongs to. Three searches are covered: a
 * completion report looks for its delegation, an order sent again for the job already received,
 * and a correction for the report it corrects. The tables share small fixtures, and each row
 * changes just the fields that decide its case.
 */
import { expect, test } from 'vitest'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { codeOf } from '../../records/jobFiles/subImportError'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { findDelegation } from './findDelegation'
import { findCorrectionTarget, findDelegatedResendTarget, subIdOf } from './findTargets'

/**
 * The spread is shallow: a row that passes `job` or `sender` replaces that whole object, so it has
 * to repeat the number or company it still needs.
 */
const manifest = (fields: Partial<PartnerManifest>): PartnerManifest => ({
  formatVersion: 1,
  sender: {},
  job: {},
  ...fields,
})

test('a subcontractor without an id is known by his company, on every device by the same number', () => {
  // The literal number is the point of the test: another way of deriving it would give the same
  // company a new id and part it from records stored under the old one. A senderId goes before the
  // company.
  expect(subIdOf({ company: 'Muster AG' })).toBe(1_583_266_832)
  expect(subIdOf({ company: 'Muster AG', senderId: 'me' })).toBe('me')
})

/**
 * The last two differ in their series. 'SUB-A-1' and 'SUB-A-2' share 'SUB-A-', so a report under
 * the older number still finds 'anew'. 'SUB-A-3' and 'SUB-B-1' do not, so the older number of 'of
 * B' finds nothing.
 */
const JOBS: EstimateRecord[] = [
  { id: 'job', reportNumber: 'ARB-7' },
  { id: 'other', reportNumber: 'ARB-8' },
  { id: 'anew', reportNumber: 'SUB-A-2', previousDocumentNumber: 'SUB-A-1' },
  { id: 'of B', reportNumber: 'SUB-B-1', previousDocumentNumber: 'SUB-A-3' },
]

const delegation = (
  id: string,
  subcontractorId: number,
  companyName: string,
  fields: Partial<SubAssignment> = {},
): SubAssignment => ({
  id,
  estimateId: 'job',
  subcontractorId,
  subcontractorSnapshot: { companyName, email: `${companyName}@mail.example` },
  exportPayloadHash: 'sent',
  ...fields,
})

/**
 * Same job and same hash, as when one job is given to two. Neither the hash nor the number can
 * tell them apart, so the sender has to.
 */
const BOTH = [delegation('to A', 1, 'A'), delegation('to B', 2, 'B')]

// The last column is the id of the delegation found or the code of the error thrown. In the first
// row the mail address leads to B although the company says A, as the address is tried first. In
// the row with hash 'sent' the number ARB-8 would lead to 'elsewhere', but the hash is looked up
// before it. In the row with 'newer' both delegations are of one subcontractor and one job, so
// this is not ambiguous and the winner is picked among the two.
test.each<[string, Partial<PartnerManifest>, SubAssignment[], string]>([
  [
    'the mail address of its sender',
    { sender: { email: 'b@MAIL.example', company: 'A' } },
    BOTH,
    'to B',
  ],
  ['his company', { sender: { company: ' b ' } }, BOTH, 'to B'],
  [
    'nothing, where two have the job',
    { sender: { company: 'C' } },
    BOTH,
    'SUB_COMPLETION_AMBIGUOUS',
  ],
  ['the number, where one has it', { sender: { company: 'C' } }, BOTH.slice(1), 'to B'],
  [
    'what was sent, whatever number it names',
    { sender: { company: 'A' }, originalReportNumber: 'ARB-8', originalExportHash: 'sent' },
    [delegation('elsewhere', 1, 'A', { estimateId: 'other', exportPayloadHash: 'x' }), ...BOTH],
    'to A',
  ],
  [
    'the number, where what was sent is unknown',
    { sender: { company: 'A' }, originalExportHash: 'older' },
    BOTH,
    'to A',
  ],
  [
    'the delegation that counts of two to one subcontractor',
    { sender: { company: 'A' } },
    [BOTH[0] as SubAssignment, delegation('newer', 1, 'A', { workStatus: 'In Arbeit' })],
    'newer',
  ],
  [
    'the number under which he was paid, before he got it anew',
    { sender: { company: 'A' }, originalReportNumber: 'SUB-A-1' },
    [delegation('anew', 1, 'A', { estimateId: 'anew' })],
    'anew',
  ],
  [
    'no number that it had at somebody else',
    { sender: { company: 'C' }, originalReportNumber: 'SUB-A-3' },
    [delegation('to B', 2, 'B', { estimateId: 'of B' })],
    'SUB_COMPLETION_NO_MATCH',
  ],
  [
    'no cancelled delegation',
    { sender: { company: 'A' } },
    [delegation('gone', 1, 'A', { workStatus: 'Storniert' })],
    'SUB_COMPLETION_NO_MATCH',
  ],
  [
    'no delegation of somebody else, where its sender is known',
    { sender: { company: 'Known' } },
    BOTH.slice(1),
    'SUB_COMPLETION_NO_MATCH',
  ],
])('a finished job is found by %s', (_, fields, assignments, found) => {
  // Id 3 belongs to none of the delegations. A report from 'Known' thus fails even with one
  // candidate left, while the unknown 'C' is given that single candidate.
  const subcontractors = [{ id: 3, companyName: 'Known' }]
  const report = manifest({ originalReportNumber: 'ARB-7', ...fields })
  const find = () =>
    findDelegation(report, { assignments, jobs: JOBS, subcontractors }).assignment.id
  // findDelegation throws where it finds none or several, so the code of the error is put in place
  // of the id and one assertion serves both outcomes.
  let result: string | undefined
  try {
    result = find()
  } catch (failure) {
    result = codeOf(failure)
  }
  expect(result).toBe(found)
})

/**
 * Linked to its principal both by company name and by auftraggeberId 1, the id of the one
 * principal that the test below passes in.
 */
const RECEIVED: EstimateRecord = {
  id: 'received',
  rego: 'ZH 1',
  customerName: 'Garage',
  subJobOrigin: { senderCompany: 'Muster AG', originalReportNumber: 'ARB-7', auftraggeberId: 1 },
  estimatePayload: { documentType: 'sub_arbeitsrapport' },
}

test.each<[string, Partial<PartnerManifest>, boolean]>([
  ['the same principal', { sender: { company: 'muster  ag' } }, true],
  ['him under a new name', { sender: { company: 'Neu AG', vatNumber: 'CHE-1' } }, true],
  ['another principal with the same number', { sender: { company: 'Andere AG' } }, false],
  [
    'him, with another car of the same customer',
    { job: { reportNumber: 'ARB-7', vehicle: { plate: 'BE 9' }, customerName: 'garage' } },
    true,
  ],
  [
    'him, who has given the number to another job',
    { job: { reportNumber: 'ARB-7', vehicle: { plate: 'BE 9' }, customerName: 'Meier' } },
    false,
  ],
  ['him, without a number', { job: {} }, false],
])('a job that is here is found again in a file of %s: %s', (_, fields, isFound) => {
  const sender = { company: 'Muster AG' }
  const order = manifest({ sender, job: { reportNumber: 'ARB-7' }, ...fields })
  // The VAT number is what ties 'Neu AG' to this principal, as the name in that row no longer
  // matches.
  const principals = [{ id: 1, companyName: 'Muster AG', vatNumber: 'CHE-1' }]
  const { target } = findDelegatedResendTarget(order, [RECEIVED], principals)
  expect(target?.id).toBe(isFound ? 'received' : undefined)
})

test('a correction finds the live one of two reports with its number', () => {
  const report: EstimateRecord = {
    id: 'old',
    reportNumber: 'SUB-1',
    isArchived: true,
    subJobOrigin: { subOriginKind: 'sub_originated', senderCompany: 'Muster AG' },
  }
  const correction = manifest({ sender: { company: 'Muster AG' }, originalReportNumber: 'SUB-1' })
  const find = (...jobs: EstimateRecord[]) => findCorrectionTarget(correction, jobs, [])
  // The archived report stands first in the list, so taking the first hit would fail here.
  expect(find(report, { ...report, id: 'live', isArchived: false }).target?.id).toBe('live')
  // With no live report left, the archived one is handed back under its own key and not as a
  // target. A job received from a principal is neither.
  expect(find(report)).toEqual({ archived: report })
  expect(find(RECEIVED)).toEqual({})
})
