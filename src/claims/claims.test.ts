/*
 * Runs approvals and assignments through the real save functions and a faked IndexedDB, then
 * checks the stored records and the papers rendered from them. Most cases follow one path: a job
 * is stored, the customer signs, something changes, and the paper or record must still say what
 * was signed. The others cover signing with stale data, signing again, and how the form fills
 * itself in. The tests share the stored job 'a', the settings store and the approval target, so
 * they depend on the setup that runs before each of them.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test } from 'vitest'
import { renderApprovalForRecord } from '../documents/claims/approvalPdf'
import { renderAssignmentForRecord } from '../documents/claims/assignmentPdf'
import { getDeclaration } from '../documents/claims/declaration'
import { freshBillingForEachTest } from '../invoicing/testBilling'
import { changeStoredJob } from '../jobs/changeStoredJob'
import { isChangedAfterApproval } from '../records/jobs/isChangedAfterApproval'
import type { EstimateRecord } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'
import { auditService } from '../storage/audit/auditService'
import { decodeDocumentVersionSnapshot } from '../storage/audit/versionSnapshot'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import { todayIso } from '../utils/days'
import { approvalTarget } from './approval/approvalTarget'
import { saveApproval } from './approval/saveApproval'
import { type AssignmentForm, nameInsurer, startAssignment } from './assignment/assignmentForm'
import { saveAssignment } from './assignment/saveAssignment'

freshBillingForEachTest({ company: 'Dellen Huber', city: 'Chur', region: 'CH' })

/**
 * The copy that tests pass as what the customer saw. It is never changed itself, so once the
 * stored job differs from it, it serves as the stale view.
 */
const JOB: EstimateRecord = {
  id: 'a',
  reportNumber: 'KOST-007',
  region: 'CH',
  totalCHF: 1243.4,
  selbstbehalt: 500,
  customerSnapshot: {
    firstName: 'Anna',
    surname: 'Müller',
    deliveryAddress: { street: 'Weg 1', postalCode: '8000', city: 'Zürich' },
  },
  estimatePayload: {
    documentType: 'kostenvoranschlag',
    documentDate: '2026-07-01',
    vehicle: { make: 'Skoda', licensePlate: 'ZH 1', insurance: 'Alpina alt' },
  },
}
/**
 * The job names its insurer by the former name, so a form started from it has to come out with
 * 'Alpina' and the address and email listed here.
 */
const INSURERS = [
  { companyName: 'Alpina', formerNames: ['Alpina alt'], city: 'Bern', email: 'a@b.ch' },
]
const SIGNING = {
  signedBy: 'Anna Müller',
  signature: 'Anna Müller',
  signatureType: 'typed',
} as const

beforeEach(async () => {
  // The target lives in a module and not in the database, so one that an earlier test left open
  // would otherwise still be there.
  approvalTarget.close()
  await estimateRepo.save(JOB)
})

/**
 * Reads the job afresh, since saving an approval or an assignment changes the stored job and not
 * the object a test holds. It throws on a missing job, so that no test goes on with undefined.
 */
async function readJob() {
  const job = await estimateRepo.get('a')
  if (!job) throw new Error('gone')
  return job
}

/**
 * Signs as the page would: a form started from the stored job, overlaid with the given fields,
 * goes to saveAssignment with the declaration in the current texts. The form starts without an
 * earlier assignment, so even a second signing takes nothing over from the first unless the test
 * passes it.
 */
const assign = async (fields: Partial<AssignmentForm> = {}) => {
  const form = { ...startAssignment(await readJob(), undefined, INSURERS), ...fields }
  const declaration = getDeclaration(useSettings.getState(), currentTexts())
  const signed = { job: await readJob(), form, declaration, signing: SIGNING }
  // The second argument is the assignment that the signer knows of. Read right before saving it
  // matches the stored one, so undefined here would mean a conflict that the test didn't intend,
  // and throws.
  const stored = await saveAssignment(signed, await estimateRepo.readAssignmentOfJob('a'))
  if (!stored) throw new Error('signed elsewhere')
  return stored
}

/** All that could reach a paper, and doesn't reach one that was signed. */
async function changeEverything() {
  await changeStoredJob('a', {
    right: 'always',
    // Each value differs from the one in JOB, so a paper that reads the live job instead of what
    // was signed gives itself away.
    change: (job) => ({
      ...job,
      reportNumber: 'ARB-001',
      totalCHF: 1352.75,
      selbstbehalt: 900,
      customerSnapshot: { firstName: 'Beat', surname: 'Keller' },
      estimatePayload: { ...job.estimatePayload, vehicle: { licensePlate: 'BE 2' } },
    }),
    event: () => undefined,
  })
  const elsewhere = { company: 'Neu AG', city: 'Bern', abtretungPara1: 'Anders' }
  // With true the state is replaced and not merged, so settings that aren't named here are gone
  // too, and nothing of the signed state can be read back from the store.
  useSettings.setState({ ...elsewhere, region: 'AT', language: 'fr' }, true)
}

/**
 * Finds the values of changeEverything. '352' is matched without its thousands, as a separator may
 * stand before it. 'Bern' counts only with a comma after it, because it is also the rightful
 * address of the insurer.
 */
const NOT_SIGNED = /ARB-001|352|900|Keller|BE 2|Neu AG, |Anders|Bern, /

test('what the customer approved stays as he signed it', async () => {
  await saveApproval(JOB, { ...SIGNING, place: 'Zürich', day: todayIso() })
  const approved = await readJob()
  // Both version numbers are 2: the approval is bound to the version that it makes itself, so
  // signing doesn't already count as a change after the approval.
  expect(approved).toMatchObject({
    currentVersion: 2,
    customerApprovalVersion: 2,
    changedAfterApproval: false,
    customerApprovalSnapshot: { total: 1243.4, currency: 'CHF', reportNumber: 'KOST-007' },
  })
  expect(isChangedAfterApproval(approved)).toBe(false)
  // As by a device that doesn't know of the approval: nothing is marked.
  await changeEverything()
  // The stored flag was left at false by the change, so true can only come from comparing the job
  // with what was approved.
  expect(isChangedAfterApproval(await readJob())).toBe(true)
  const html = await renderApprovalForRecord(await readJob(), useSettings.getState())
  for (const text of [
    '1&#x27;243.40',
    'KOST-007',
    'Anna Müller',
    'ZH 1',
    'Hiermit bestätige ich',
  ]) {
    expect(html).toContain(text)
  }
  // The styles are cut out first, since a number in them, such as a font weight of 900, would
  // match the pattern as well.
  expect(html.replace(/<style>.*?<\/style>/gs, '')).not.toMatch(NOT_SIGNED)
})

test.each<[AppSettings, string]>([
  [{ region: 'CH' }, 'Genehmigter Betrag (inkl. MwSt.)<'],
  [{ region: 'AT' }, 'Genehmigter Betrag (inkl. USt.)<'],
  [{ region: 'DE', mwstPflichtig: false }, 'Genehmigter Betrag<'],
])('with %j the customer signs for: %s', async (settings, label) => {
  useSettings.setState({ ...settings, language: 'de' })
  await saveApproval(JOB, { ...SIGNING, day: todayIso() })
  const html = await renderApprovalForRecord(await readJob(), useSettings.getState())
  // The '<' at the end of each label proves that nothing follows it. Without it 'Genehmigter
  // Betrag' would also be found in the labels that go on with a tax, and the case without one
  // would prove nothing.
  expect(html).toContain(label)
})

test('the sentence that a customer signs is in the language of his papers', async () => {
  useSettings.setState({ language: 'de', documentLanguage: 'en' })
  await saveApproval(JOB, { ...SIGNING, day: todayIso() })
  // The app is in German and the papers are in English, so the sentence shows which of the two
  // settings was followed.
  expect((await readJob()).customerApprovalSnapshot?.consentText).toMatch(/^I hereby/)
})

test('a new approval keeps the one before, and is told as such', async () => {
  await saveApproval(JOB, { ...SIGNING, place: '', day: '2026-07-02' })
  await changeStoredJob('a', {
    right: 'always',
    change: (job) => ({ ...job, totalCHF: 1352.75, changedAfterApproval: true }),
    event: () => undefined,
  })
  await saveApproval(await readJob(), { ...SIGNING, signedBy: 'Beat', day: todayIso() })
  expect(await readJob()).toMatchObject({ customerApprovedBy: 'Beat', changedAfterApproval: false })
  // The version written at the second approval holds the job as it was before it: the version says
  // Anna, the job says Beat.
  const newest = (await auditService.getVersionsForEntity('estimate', 'a')).at(-1)
  const kept = newest && (await decodeDocumentVersionSnapshot(newest))
  expect(newest?.trigger).toBe('customer_approval')
  expect(kept).toMatchObject({ customerApprovedBy: 'Anna Müller' })
})

test('nobody approves an amount that he did not see', async () => {
  await changeStoredJob('a', {
    right: 'always',
    change: (job) => ({ ...job, totalCHF: 1352.75 }),
    event: () => undefined,
  })
  // JOB still says 1243.40 while 1352.75 is stored. Nothing is saved, undefined tells the caller
  // so, and the target is opened with the stored job for the customer to look at again.
  expect(await saveApproval(JOB, { ...SIGNING, day: todayIso() })).toBeUndefined()
  expect((await readJob()).customerApprovedAt).toBeUndefined()
  expect(approvalTarget.get()).toMatchObject({ job: { totalCHF: 1352.75 }, isChanged: true })

  await estimateRepo.remove('a')
  // A job that is gone is an error and not a changed amount, so this rejects instead of giving
  // undefined.
  await expect(saveApproval(JOB, { ...SIGNING, day: todayIso() })).rejects.toThrow('nicht gefunden')
})

test('what the customer declared to his insurer stays as he signed it', async () => {
  const stored = await assign({ claimNumber: 'S-1' })
  expect(stored).toMatchObject({
    assignmentNumber: 'ABT-001',
    insuranceCompany: 'Alpina',
    insuranceAddress: 'Bern',
    insuranceEmail: 'a@b.ch',
    repairDate: '2026-07-01',
    documentDate: todayIso(),
  })
  // The job had no claim number, so the one from the form is written back to it.
  expect((await readJob()).estimatePayload?.vehicle?.schadenNr).toBe('S-1')

  await changeEverything()
  const record = await estimateRepo.readAssignmentOfJob('a')
  const settings = useSettings.getState()
  // Rendered from the record read back after the change, together with the changed job and
  // settings: the deductible must still be 500.00 and not 900, and the sentence German although
  // the language is now French.
  const html = await renderAssignmentForRecord(record ?? stored, await readJob(), settings)
  for (const text of ['CHF 500.00', 'Dellen Huber', 'Alpina', 'Hiermit trete ich', 'Chur, ']) {
    expect(html.replaceAll('\u00a0', ' ')).toContain(text)
  }
  expect(html.replace(/<style>.*?<\/style>/gs, '')).not.toMatch(NOT_SIGNED)
})

test('who names no country is at home, so that the footer need not name it either', async () => {
  useSettings.setState({ region: 'AT', country: 'AT' })
  await estimateRepo.save({ ...JOB, region: 'AT' })
  const html = await renderAssignmentForRecord(
    await assign(),
    await readJob(),
    useSettings.getState(),
  )
  expect(html).not.toContain('Österreich')
})

test('signed again it keeps its number, and never replaces the claim number of the job', async () => {
  const first = await assign({ claimNumber: 'S-1' })
  const second = await assign({ claimNumber: 'S-2' })
  expect(second).toMatchObject({ id: first.id, assignmentNumber: 'ABT-001', claimNumber: 'S-2' })
  // The number goes back to the job only while it has none: the assignment now says S-2, the job
  // keeps S-1.
  expect((await readJob()).estimatePayload?.vehicle?.schadenNr).toBe('S-1')

  await estimateRepo.changeAssignment(first.id, (row) => ({ ...row, status: 'Versendet' }))
  // For the same insurer an assignment that was sent is final, so signing again rejects.
  await expect(assign()).rejects.toThrow('bereits versendet')
})

test('an assignment that was signed in another window meanwhile stands, and tells what it lacked', async () => {
  const first = await assign({ claimNumber: '' })
  const job = await readJob()
  const form = startAssignment(job, first, INSURERS)
  const declaration = getDeclaration(useSettings.getState(), currentTexts())
  const signed = { job, form, declaration, signing: { ...SIGNING, signature: 'Beat' } }
  // The signer knows of no assignment, yet one is stored. The next call knows of one, but with
  // another signing time. Both count as a conflict and leave the stored record untouched.
  expect(await saveAssignment(signed, undefined)).toBeUndefined()
  expect(await saveAssignment(signed, { ...first, signedAt: '2026-01-01' })).toBeUndefined()
  expect(await estimateRepo.listAssignments()).toEqual([first])

  const { vehicle } = job.estimatePayload ?? {}
  const numbered = { ...job, estimatePayload: { vehicle: { ...vehicle, schadenNr: 'S-9' } } }
  // The signed record has an empty claim number, so the one that the job got since fills the gap,
  // while the rest of the form stays as signed.
  expect(startAssignment(numbered, first, INSURERS)).toMatchObject({ ...form, claimNumber: 'S-9' })
})

test('for another insurer the customer signs anew, also what was sent to the one before', async () => {
  const first = await assign({ claimNumber: 'S-1', policyNumber: 'P-1', damageDate: '2026-06-01' })
  await estimateRepo.changeAssignment(first.id, (row) => ({ ...row, status: 'Versendet' }))
  await estimateRepo.change('a', (job) => ({
    ...job,
    estimatePayload: { ...job.estimatePayload, vehicle: { insurance: 'Helvia', schadenNr: 'H-1' } },
  }))
  // The dates belong to the damage and are kept. The policy number P-1 belonged to the former
  // insurer and is dropped, the claim number comes from the job, and address and email are empty
  // because Helvia isn't in the list.
  const form = {
    ...{ insuranceCompany: 'Helvia', insuranceAddress: '', insuranceEmail: '' },
    ...{ claimNumber: 'H-1', policyNumber: '', damageDate: '2026-06-01', repairDate: '2026-07-01' },
  }
  expect(startAssignment(await readJob(), first, INSURERS)).toEqual(form)
  // The same record is signed anew, and its status goes from sent back to signed.
  expect(await assign(form)).toMatchObject({ ...form, id: first.id, status: 'Unterschrieben' })
})

test('the address follows the name of an insurer that is typed, unless it was typed too', () => {
  const insurers = [...INSURERS, { companyName: 'Helvia', city: 'Chur', email: 'h@b.ch' }]
  const start = startAssignment(JOB, undefined, insurers)
  // Types a name key by key: 'H', 'He' and so on up to 'Helvia', each call working on the form
  // that the one before returned. Half a name must not spoil what the full name fills in later.
  const type = (form: AssignmentForm, name: string) =>
    [...name].reduce(
      (before, _, index) =>
        nameInsurer(before, name.slice(0, index + 1), { start, insurers, region: 'CH' }),
      form,
    )
  const there = type(start, 'Helvia')
  expect(there).toMatchObject({ insuranceAddress: 'Chur', insuranceEmail: 'h@b.ch' })
  // Back at the first name the form equals its start, so the typing in between has left nothing
  // behind.
  expect(type(there, 'Alpina')).toEqual(start)
  const byHand = { ...start, insuranceAddress: 'Postfach 1' }
  // Address and email are judged one by one: the typed address stays, while the untouched email
  // still follows the name.
  expect(type(byHand, 'Helvia')).toMatchObject({
    insuranceAddress: 'Postfach 1',
    insuranceEmail: 'h@b.ch',
  })
})
