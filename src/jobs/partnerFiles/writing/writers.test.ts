/*
 * Writes each kind of partner file from a job in a fake database and opens it again, so that the
 * checks look at what a recipient would get. The helpers share one job id, one key and one set of
 * entries: a test stores the job, exports it and reads manifest, photos or record from the result.
 * Settings are filled before each test and reset after it. The yes to missing photos is the
 * exception, since it is remembered in a module for the whole run.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest'
import { showConfirm } from '../../../dialogs/confirm'
import { isEncryptedZelvano, openSubJobBuffer } from '../../../records/jobFiles/container'
import { readPartnerManifest } from '../../../records/jobFiles/partnerManifest'
import {
  computeAssignmentBlindPayloadHash,
  computePayloadHash,
} from '../../../records/jobFiles/payloadHash'
import { codeOf } from '../../../records/jobFiles/subImportError'
import { normalizeEstimateOnRead } from '../../../records/sanitizing/normalizeEstimateOnRead'
import type { AuftraggeberRecord } from '../../../records/types/auftraggeber'
import type { EstimateRecord, JobPayload } from '../../../records/types/estimate'
import type { SubJobOrigin } from '../../../records/types/partnerWork'
import type { SubAssignment } from '../../../records/types/subAssignment'
import { readPackage } from '../../../storage/jobFiles/readPackage'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../../storage/repository/testDatabase'
import { useMasterLists } from '../../../storage/stores/masterLists'
import { useSettings } from '../../../storage/stores/settings'
import { exportAuftraggeberCorrection } from './exportAuftraggeberCorrection'
import { exportCompletionReport } from './exportCompletionReport'
import { exportSubDelegation, exportSubTermsUpdate } from './exportSubDelegation'
import { exportSubForward } from './exportSubForward'
import { exportSubJob } from './exportSubJob'
import { writeCompletionFile } from './writeCompletionFile'

// The bare mock answers undefined, which counts as a refusal. A test that reaches the question has
// to queue its answer first.
vi.mock('../../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

freshDatabaseForEachTest()
// These values come back in the assertions below: 'me' as senderId, 190 as hourlyRate and the
// company as sender.
beforeEach(() =>
  useSettings.setState({
    region: 'CH',
    company: 'Beulen AG',
    subSenderId: 'me',
    hourlyRate: 190,
    smtpFrom: 'buero@beulen.example',
  }),
)
// The true replaces the whole state instead of merging, so a field that a test changed, like the
// emptied company, does not reach the next one.
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

const KEY = 'PDR-AAECAwQFBgcICQoLDA0ODw'

/**
 * Reads a file back to its manifest and contents, locked or not. It throws when there is no
 * readable manifest, so a test cannot go on with an empty result.
 */
async function open(file: File | undefined) {
  const bytes = new Uint8Array((await file?.arrayBuffer()) ?? [])
  // The key is offered for every file. An adoptedKey therefore tells that the key came along
  // inside the file, not merely that the file could be opened.
  const { zip = new Uint8Array(), adoptedKey } = await openSubJobBuffer(bytes, [KEY])
  const content = await readPackage(zip)
  const manifest = readPartnerManifest(content.manifest)
  if (!manifest) throw new Error('no manifest')
  // The text is decoded from the opened zip, not from the locked bytes, so one search covers the
  // names and contents of the entries as far as they are stored uncompressed.
  return { ...content, manifest, adoptedKey, bytes, text: new TextDecoder().decode(zip) }
}

/**
 * The slash in the model tests the cleaning of file names, and the techniker in the panel is a
 * private value one level deeper than the payload itself.
 */
const ENTRIES: JobPayload = {
  documentType: 'arbeitsrapport',
  profileId: 'vffs-2025',
  vehicle: { make: 'VW', model: 'Golf 7/8', licensePlate: 'ZH 1' },
  panels: [{ id: 'roof', manualAW: 10, techniker: 'SECRET' }],
}

/**
 * The given fields come last and win over the basic ones, even when they are undefined. Tests use
 * this to take a field away.
 */
const storeJob = (fields: Partial<EstimateRecord> = {}) =>
  estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-7',
    status: 'In Arbeit',
    estimatePayload: ENTRIES,
    ...fields,
  })

/**
 * The 80 percent belong to the subcontractor's record and not to the assignment, so a test can
 * tell which of the two terms reached the manifest.
 */
const order = (assignment: Partial<SubAssignment> = {}) => ({
  jobId: 'a',
  assignment: { id: 'row', ...assignment },
  permissions: { canEditRapport: true },
  subRecord: { assignedRapportPrefix: 'SUB-ABC-', parkPaymentModel: { percentage: 80 } },
})

/** A photo whose bytes lie on another device, and one that is here. */
async function storePhotos() {
  // Four bytes are enough for a photo that can be packed; btoa gives them the base64 form that the
  // data URL needs.
  const picture = btoa(String.fromCharCode(255, 216, 255, 224))
  const compressedDataUrl = `data:image/jpeg;base64,${picture}`
  await estimateRepo.savePhoto({ id: 'p', estimateId: 'a', compressedDataUrl })
  // Without compressedDataUrl this one counts as missing, which makes it one of two and raises the
  // question.
  await estimateRepo.savePhoto({ id: 'q', estimateId: 'a' })
}

describe('a job for a subcontractor', () => {
  it('carries the work and nothing that is only the business of this workshop', async () => {
    // One word marks what has to stay here, at the top of the record, in its payload and in nested
    // objects, so that a single search finds a leak from any of them.
    const secret = { reportNumber: 'SECRET', senderCompany: 'SECRET' }
    await storeJob({
      cancellationReason: 'SECRET',
      quittungId: 'SECRET',
      customerApprovedBy: 'SECRET',
      technicianPaid: { SECRET: '2026' },
      customerSnapshot: { company: 'Garage Seefeld', notiz: 'SECRET' },
      subJobOrigin: secret,
      originatedBySub: { subCompany: 'SECRET' },
      transferredTo: { encryptionKey: 'SECRET' },
      estimatePayload: {
        ...ENTRIES,
        techniker: 'SECRET',
        demontageTechniker: 'SECRET',
        subJobOrigin: secret,
        customerSnapshot: { company: 'Garage Seefeld', notiz: 'SECRET' },
        fremdleistungen: [{ label: 'SECRET', price: 300 }],
        demontageItems: [{ label: 'Himmel', aw: 4, amount: 777_123 }],
      },
    })
    const sent = await exportSubJob(order())
    const { text, manifest, readRecord } = await open(sent?.file)
    expect(text).not.toContain('SECRET')
    // The amount is a number and cannot hold the marker word, so it is searched for by its digits.
    expect(text).not.toContain('777123')
    expect(manifest.job).toMatchObject({ customerName: 'Garage Seefeld', reportNumber: 'ARB-7' })
    expect(manifest.sender).toMatchObject({ senderId: 'me', rateSnapshot: { hourlyRate: 190 } })
    // Parts are cleaned between blanks: 'Golf 7/8' keeps its blank and the slash becomes an
    // underscore, giving 'Golf 7_8'.
    expect(sent?.file.name).toBe('ARB-7 VW Golf 7_8.zvx')
    const copy = (await readRecord('estimate.json')) as EstimateRecord
    // The returned hash must be that of the payload as it lies in the file, after private fields
    // are gone. A hash of the stored entries would not match what the subcontractor can compute.
    expect(computePayloadHash(copy.estimatePayload)).toBe(sent?.exportPayloadHash)
    // Jobs of older releases have none, and would be priced anew there.
    expect(copy.estimatePayload?.hourlyRateUsed).toBe(190)
  })

  // Columns are the name, the terms, the entries and the expected formatVersion. The rows with 2
  // have one special thing each, so each of these alone must raise the version.
  it.each<[string, Partial<SubAssignment>, JobPayload, number]>([
    ['all of the job', {}, {}, 1],
    ['no consumables', { paymentModel: { subGetsConsumables: false } }, {}, 2],
    ['a part of them', { paymentModel: { type: 'aw_rate', consumablesSharePct: 50 } }, {}, 2],
    [
      'parking work without preparation',
      { parkPaymentModel: { subGetsVorbereitung: false } },
      {},
      2,
    ],
    ['preparation by hand', {}, { preparationManual: true }, 2],
  ])('that pays %s is only for releases that know it', async (_, assignment, entries, version) => {
    await storeJob({ estimatePayload: { ...ENTRIES, ...entries } })
    const { manifest } = await open((await exportSubJob(order(assignment)))?.file)
    expect(manifest.formatVersion).toBe(version)
  })

  // The assignment says 70 percent and the subcontractor's record 80. An ordinary job keeps the 80
  // for parking work; once the job itself is of type PARKSCHADEN, the 70 agreed for it take that
  // place.
  it('pays parking damage by terms of its own, or by those of the job', async () => {
    const paymentModel = { type: 'percentage', percentage: 70 } as const
    await storeJob()
    const hail = await open((await exportSubJob(order({ paymentModel })))?.file)
    expect(hail.manifest.assignment?.parkPaymentModel).toEqual({ percentage: 80 })
    await storeJob({ estimatePayload: { ...ENTRIES, jobType: 'PARKSCHADEN' } })
    const parking = await open((await exportSubJob(order({ paymentModel })))?.file)
    expect(parking.manifest.assignment?.parkPaymentModel).toEqual(paymentModel)
  })

  it('is locked with a key, which goes along only when asked for', async () => {
    await storeJob()
    const write = async (key: object) => open((await exportSubJob({ ...order(), ...key }))?.file)
    // 80 and 75 are the letters PK with which a zip begins: asking to embed a key where none is
    // given leaves the file unlocked.
    expect((await write({ embedKey: true })).bytes.subarray(0, 2)).toEqual(Uint8Array.of(80, 75))
    const locked = await write({ encryptionKey: KEY })
    // The file opens because the helper offers the key, yet nothing is adopted, since the key did
    // not travel with it.
    expect([isEncryptedZelvano(locked.bytes), locked.adoptedKey]).toEqual([true, undefined])
    expect((await write({ encryptionKey: KEY, embedKey: true })).adoptedKey).toBe(KEY)
  })

  it('takes the work order along', async () => {
    await storeJob()
    const workOrder = new Blob(['%PDF'])
    const { has } = await open((await exportSubJob({ ...order(), workOrder }))?.file)
    expect(has('work-order.pdf')).toBe(true)
  })

  it('waits for photos that are not here, unless the user sends it without them', async () => {
    await storeJob()
    await storePhotos()
    // The refusal has to come first. A yes is remembered for this job for 120 seconds, and after
    // it the question would not be asked again.
    vi.mocked(showConfirm).mockResolvedValueOnce(false)
    expect(await exportSubJob(order())).toBeUndefined()
    vi.mocked(showConfirm).mockResolvedValueOnce(true)
    const { readPhotos } = await open((await exportSubJob(order()))?.file)
    // Two photos are stored and one has its bytes, so one arrives.
    expect((await readPhotos()).photos).toHaveLength(1)
  })
})

test('a delegation and new terms have no job', async () => {
  const terms = { permissions: {}, subRecord: { assignedRapportPrefix: 'SUB-ABC-' } }
  const place = { postalCode: '4000', city: 'Brisbane', state: 'QLD' }
  // The name has a slash for the file name, and the notiz is a remark about the customer that must
  // not travel.
  const customer = { company: 'Garage/Seefeld', ...place, notiz: 'zahlt spät' }
  const delegation = await exportSubDelegation({
    ...terms,
    delegationId: 'd',
    customer,
    notes: 'n',
  })
  expect(delegation.name).toBe('Delegation Garage_Seefeld.zvx')
  const sent = await open(delegation)
  expect(sent.text).not.toContain('zahlt spät')
  // The manifest keeps the slash that the file name lost. Empty permissions come out as an
  // explicit false, and a missing amount as 0.
  expect(sent.manifest).toMatchObject({
    formatVersion: 2,
    isDelegation: true,
    delegationId: 'd',
    delegationCustomer: { company: 'Garage/Seefeld', ...place },
    assignment: { agreedAmount: 0, notes: 'n', permissions: { canEditRapport: false } },
    job: { documentType: 'delegation', customerName: 'Garage/Seefeld' },
    senderTax: { region: 'CH', vatRate: 8.1, mwstPflichtig: true },
  })
  // An empty company leaves nothing to name the file after, so a fixed word takes its place.
  useSettings.setState({ company: '' })
  const update = await exportSubTermsUpdate(terms)
  expect(update.name).toBe('Konditionen Zelvano.zvx')
  // New terms count as a delegation too; readers have to look at isTermsUpdate to tell them apart.
  expect((await open(update)).manifest).toMatchObject({ isDelegation: true, isTermsUpdate: true })
})

describe('a report for the principal', () => {
  // What the principal sent along: his own report number and hash have to come back to him
  // unchanged.
  const origin: SubJobOrigin = {
    originalReportNumber: 'ARB-7',
    exportPayloadHash: 'theirs',
    assignmentTerms: { agreedAmount: 200 },
    delegationId: 'd',
  }
  // Older entries are converted with each reading.
  const { estimatePayload: asRead } = normalizeEstimateOnRead({ id: 'a', estimatePayload: ENTRIES })
  // Taken from the entries as they are read, not as written above. If the reading converts them, a
  // hash of the raw entries would make an untouched job look changed.
  const importPayloadHash = computeAssignmentBlindPayloadHash(asRead)
  const received = { reportNumber: 'SUB-ABC-001', subJobOrigin: origin, importPayloadHash }

  // A report counts as unchanged when the import hash still matches and there is no note. A note
  // alone, other entries (pauschalAW 3) or a missing import hash each lead to 'Abweichung'.
  it.each<[string, Partial<EstimateRecord>, string, string]>([
    ['left as it was', {}, '', 'Fertigmeldung'],
    ['with a note', {}, 'Dach getauscht', 'Abweichung'],
    ['changed', { estimatePayload: { ...ENTRIES, pauschalAW: 3 } }, '', 'Abweichung'],
    [
      'of which nobody knows how it came',
      {
        importPayloadHash: undefined,
        estimatePayload: { ...ENTRIES, documentType: 'sub_arbeitsrapport' },
      },
      '',
      'Abweichung',
    ],
  ])('of a job %s says so', async (_, fields, changeNote, title) => {
    await storeJob({ ...received, ...fields })
    const sent = await exportCompletionReport({ jobId: 'a', changeNote })
    // The name bears ARB-7, the number that the principal knows, although the job is stored here
    // as SUB-ABC-001.
    expect(sent?.file.name).toBe(`${title} ARB-7 VW Golf 7_8.zvx`)
    const { manifest } = await open(sent?.file)
    expect(sent?.rapportModified).toBe(title === 'Abweichung')
    expect(manifest).toMatchObject({
      isCompletionReport: true,
      isSubOriginated: false,
      rapportModified: title === 'Abweichung',
      originalExportHash: 'theirs',
      originalReportNumber: 'ARB-7',
      assignment: { agreedAmount: 200 },
      sender: { company: 'Beulen AG', phone: '' },
    })
    // The principal gets the reporter's address block, in which empty fields such as phone stay as
    // texts but senderId has no place.
    expect(manifest.sender).not.toHaveProperty('senderId')
    // An empty note is left out of the manifest instead of going along as an empty text.
    expect(manifest.changeNote).toBe(changeNote || undefined)
  })

  // With nothing to compare against, the job is not called modified even though a note is given;
  // the note is dropped, and the job's own number stands where the principal's would.
  it('that was started here knows no earlier state, and tells that photos are missing', async () => {
    await storeJob({ ...received, subJobOrigin: { ...origin, subOriginKind: 'sub_originated' } })
    await storePhotos()
    // Needed when this test runs alone. Shortly after the earlier yes for the same job id the
    // question is skipped.
    vi.mocked(showConfirm).mockResolvedValueOnce(true)
    const report = {
      jobId: 'a',
      kind: 'sub_originated',
      changeNote: 'n',
      withInvoice: true,
    } as const
    const sent = await exportCompletionReport(report)
    const { manifest } = await open(sent?.file)
    expect(manifest).toMatchObject({
      isSubOriginated: true,
      rapportModified: false,
      withInvoice: true,
      originalReportNumber: 'SUB-ABC-001',
      delegationId: 'd',
      arePhotosMissing: true,
    })
    expect(manifest).not.toHaveProperty('changeNote')
    expect(manifest).not.toHaveProperty('originalExportHash')
  })

  // The subcontractor entry holds the key in all three rows. In the first it is unconfirmed, so
  // the lock comes from the principal's own entry; in the last neither counts and the file stays
  // open.
  it.each([
    ['of the principal', true, { encryptionKey: KEY }, {}],
    ['that he has confirmed as subcontractor', true, {}, { keyConfirmedAt: '2026-05-01' }],
    ['that nobody has confirmed not', false, {}, {}],
  ])('is locked with the key %s', async (_, isLocked, principal, sub) => {
    // Both lists describe the same company by name and email, which lets the key be found in the
    // subcontractor's entry when the principal has none.
    const company = { id: 4, companyName: 'Dellen Meier', email: 'meier@dellen.example' }
    useMasterLists.setState({
      auftraggeber: [{ ...company, ...principal }],
      subcontractors: [{ ...company, encryptionKey: KEY, ...sub }],
    })
    await storeJob({ ...received, subJobOrigin: { ...origin, auftraggeberId: 4 } })
    const { bytes } = await open(await writeCompletionFile('a'))
    expect(isEncryptedZelvano(bytes)).toBe(isLocked)
  })

  // Job 'a' exists but was not received from anybody, while 'b' was never stored; the two failures
  // have different messages.
  it('is none for a job of this workshop', async () => {
    await storeJob()
    await expect(exportCompletionReport({ jobId: 'a' })).rejects.toThrow('Not a sub_arbeitsrapport')
    await expect(exportCompletionReport({ jobId: 'b' })).rejects.toThrow('Estimate not found')
  })
})

/**
 * A writing that succeeds gives 'written', so a refusal that fails to happen shows up as a wrong
 * code.
 */
const codeThrown = (writing: Promise<unknown>) => writing.then(() => 'written', codeOf)

test('a report is passed on with its principal, once, and never open to everybody', async () => {
  const auftraggeber: AuftraggeberRecord = { companyName: 'Muster AG', rateSnapshot: { vdRate: 1 } }
  const own: SubJobOrigin = {
    subOriginKind: 'sub_originated',
    assignmentTerms: { agreedAmount: 5, paymentTermsDays: 10 },
    senderTax: { region: 'DE' },
  }
  // Stores the job anew before each export, and the changes override principal or key to provoke
  // one refusal after the other.
  const forward = (subJobOrigin: SubJobOrigin, changes = {}) =>
    storeJob({ subJobOrigin, customerSnapshot: { id: 9, company: 'Garage' } }).then(() =>
      exportSubForward({ estimateId: 'a', auftraggeber, encryptionKey: KEY, ...changes }),
    )
  expect(await codeThrown(forward({}))).toBe('SUB_FORWARD_NOT_SUB_ORIGINATED')
  // This job is chained and lacks rates as well, which fixes the order: the chain is reported
  // before the rates.
  const chained = { ...own, forwardedFrom: {} }
  expect(await codeThrown(forward(chained, { auftraggeber: {} }))).toBe('SUB_FORWARD_CHAIN_BLOCKED')
  // Rates and key are both missing here, and the rates are named first. The key is complained
  // about once the rates are there.
  const unpriced = { auftraggeber: {}, encryptionKey: '' }
  expect(await codeThrown(forward(own, unpriced))).toBe('SUB_FORWARD_NO_RATE_SNAPSHOT')
  expect(await codeThrown(forward(own, { encryptionKey: '' }))).toBe('SUB_FORWARD_NO_KEY')

  const { manifest, readRecord } = await open(await forward(own))
  expect(manifest).toMatchObject({
    isSubForward: true,
    forwardOrigin: { companyName: 'Muster AG', senderTax: { region: 'DE' } },
    forwardReference: { paymentTermsDays: 10 },
  })
  // The payment days go along for reference, but the 5 that were agreed with the principal are
  // withheld.
  expect(manifest.forwardReference).not.toHaveProperty('agreedAmount')
  expect(manifest.sender).not.toHaveProperty('rateSnapshot')
  const copy = await readRecord('payload/estimate.json')
  expect(copy).toMatchObject({ customerSnapshot: { company: 'Garage' } })
  // The customer keeps the name but loses the id 9, and the origin of the job is left out of the
  // copy.
  expect(copy).not.toHaveProperty('customerSnapshot.id')
  expect(copy).not.toHaveProperty('subJobOrigin')
})

test('a report is corrected under the number of its subcontractor, without prices that he may not see', async () => {
  // The version and the changed entries are laid over the common ones; the record fields come
  // last, so a test can also remove originatedBySub.
  const correct = (entries: JobPayload, fields: Partial<EstimateRecord> = {}) =>
    storeJob({
      originatedBySub: { subRapportNumber: 'SUB-ABC-001' },
      estimatePayload: { ...ENTRIES, calcRuleVersion: 6, ...entries },
      ...fields,
    }).then(() => exportAuftraggeberCorrection({ estimateId: 'a' }))
  const row = [{ label: 'x', price: 1 }]
  // Has both part prices and outside services, so it also shows that part prices are reported
  // first.
  const priced = { teilePreiseEnabled: true, fremdleistungen: row }
  expect(await codeThrown(correct(priced))).toBe('SUB_CORRECTION_TEILE_BLOCKED')
  expect(await codeThrown(correct({ fremdleistungen: row }))).toBe('SUB_CORRECTION_FREMD_BLOCKED')
  expect(await codeThrown(correct({ nebenkosten: row }))).toBe('SUB_CORRECTION_NEBENKOSTEN_BLOCKED')
  expect(await codeThrown(correct({}, { originatedBySub: undefined }))).toBe(
    'SUB_CORRECTION_NOT_VON_SUB',
  )
  const file = await correct({})
  // Named after the subcontractor's number and not after ARB-7, under which the job is stored
  // here.
  expect(file.name).toBe('Korrektur SUB-ABC-001 VW Golf 7_8.zvx')
  const { manifest } = await open(file)
  // Unlike a forwarded report, a correction carries the rates of this workshop.
  expect(manifest).toMatchObject({
    isAuftraggeberCorrection: true,
    originalReportNumber: 'SUB-ABC-001',
    sender: { rateSnapshot: { hourlyRate: 190 } },
  })
})
