/*
 * Drives the dialog for received files from a written package to the handlers, with a fake
 * IndexedDB beneath and mocks only for the handlers, the confirmation and the console. A test
 * saves what this business already has, calls open() to pack, render and receive a file, then
 * reads the German texts and presses buttons. The open job, the contacts and the shown file live
 * in modules outside React, so they are put back after each test. What is saved must be in the job
 * list before the file is judged.
 */
import 'fake-indexeddb/auto'
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { JobFileDialog } from '../../jobFiles/opening/JobFileDialog'
import { receiveJobFile, shownFile } from '../../jobFiles/opening/receivedFiles'
import { openRecordInEditor } from '../../jobs/openRecord'
import { loadEstimatesList, useLiveJobList } from '../../lists/loadEstimatesList'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { computeAssignmentBlindPayloadHash } from '../../records/jobFiles/payloadHash'
import { subImportError } from '../../records/jobFiles/subImportError'
import { percentagePaymentModel } from '../../records/subPayment/agreedPercent'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { writePackage } from '../../storage/jobFiles/writePackage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { createPartnerFiles } from './createPartnerFiles'

// Vitest hoists this above the imports, so the dialog gets the mock too. Without an answer set by
// the test it returns undefined, which is no consent.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

const KEY = 'PDR-AAECAwQFBgcICQoLDA0ODw'
/**
 * A second key, for a file locked by someone other than the partner it names.
 */
const OTHER_KEY = 'PDR-DwAECAwQFBgcICQoLDA0OD'
const HANDLERS = {
  onImport: vi.fn(),
  onImportCompletion: vi.fn(),
  onStoreEncryptionKey: vi.fn(),
  onKeyConfirmed: vi.fn(),
  assessCorrectionInvoice: vi.fn(),
}
const { onImport } = HANDLERS
/**
 * One mock serves six kinds and a completion has its own, so a test can tell which way a file
 * went.
 */
const onImportKinds = {
  ...{ job: onImport, delegation: onImport, terms: onImport, forward: onImport },
  ...{ correction: onImport, sub_originated: onImport, completion: HANDLERS.onImportCompletion },
}
/**
 * Built once for all tests. That works because resetting clears the mocks in place and the
 * handlers stay the same functions.
 */
const KINDS = [createPartnerFiles({ ...HANDLERS, onImport: onImportKinds })]

/**
 * The live list is mounted with the dialog, so that a job written while the file is open, such as
 * a restored one, shows up in what the dialog says.
 */
function Application() {
  useLiveJobList()
  return <JobFileDialog kinds={KINDS} />
}

freshDatabaseForEachTest()
beforeEach(async () => {
  // Comes before the console spies below, since a later reset would undo their silence. It also
  // drops answers that an earlier test queued but never used.
  vi.resetAllMocks()
  // The list of the test before would make other files risky.
  await loadEstimatesList('all')
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.spyOn(console, 'error').mockReturnValue()
  // With true the state is replaced, not merged, so no setting of an earlier test survives. The
  // sender id 'here' is what makes a file count as this workshop's own.
  useSettings.setState({ region: 'CH', company: 'Dellen GmbH', subSenderId: 'here' }, true)
})
// Unmounting comes first, so that resetting the stores doesn't render a dialog that is still on
// the screen.
afterEach(() => {
  cleanup()
  shownFile.close()
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  useOpenJob.setState(useOpenJob.getInitialState(), true)
})

/**
 * The sender differs from 'here', and ARB-7 is the number that received() keeps as its origin. The
 * share of 80 percent turns the work for 1000 into the CHF 800.00 expected below.
 */
const MANIFEST: PartnerManifest = {
  formatVersion: 1,
  sender: { company: 'Beulen AG', senderId: 'there', appVersion: '4.26.63' },
  assignment: {
    paymentModel: { type: 'percentage', percentage: 80 },
    currency: 'CHF',
    paymentTermsDays: 10,
  },
  job: { reportNumber: 'ARB-7', customerName: 'Anna', vehicle: { make: 'VW', model: 'Golf' } },
}

/** Work for 1000, whatever it says of its total. */
const JOB: Partial<EstimateRecord> = {
  totalCHF: 1,
  estimatePayload: {
    documentType: 'arbeitsrapport',
    jobType: 'PARKSCHADEN',
    parkPricingMode: 'FLAT',
    parkFlatPriceCHF: 1000,
    mwstRateUsed: 8.1,
  },
}

/**
 * The manifest is merged at its top level only: a test that gives a sender or an assignment
 * replaces the whole object, including the fields it leaves out.
 */
async function open(manifest: Partial<PartnerManifest> = {}, key?: string) {
  // These two kinds keep their record under payload/, the others at the root of the package.
  const isAlone = manifest.isSubForward || manifest.isAuftraggeberCorrection
  const blob = await writePackage({
    manifest: { ...MANIFEST, ...manifest },
    record: { path: isAlone ? 'payload/estimate.json' : 'estimate.json', content: JOB },
    key,
    isKeyEmbedded: true,
  })
  render(<Application />)
  receiveJobFile({ blob, filename: 'a.zvx' })
}

const findButton = (name: string) => screen.findByRole('button', { name })
/**
 * Waiting for the dialog to go also lets the import run to its end, so the handlers can be checked
 * right afterwards.
 */
const isClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())

/**
 * A job taken over earlier, under a number of this business but tied to ARB-7 by its origin.
 * Fields replace whole values here too, so a test with another subJobOrigin must spread the old
 * one to stay linked.
 */
const received = (fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id: 'a',
  reportNumber: 'SUB-ABC-001',
  customerName: 'Anna',
  subJobOrigin: { originalReportNumber: 'ARB-7', senderCompany: 'Beulen AG' },
  estimatePayload: { documentType: 'sub_arbeitsrapport', pauschalAW: 5 },
  ...fields,
})

test('a job is understood before it is taken over, and its key is kept only then', async () => {
  await open({}, KEY)
  await screen.findByText('VW Golf')
  expect(screen.getByText('CHF 800.00')).toBeTruthy()
  // The key has already opened the file, as the vehicle is readable, yet nothing is stored before
  // the user agrees.
  expect(HANDLERS.onStoreEncryptionKey).not.toHaveBeenCalled()
  fireEvent.click(await findButton('Importieren'))
  await isClosed()
  const [file, terms] = HANDLERS.onImport.mock.calls[0] ?? []
  expect(file).toMatchObject({ kind: 'job', manifest: MANIFEST })
  expect(terms).toBeUndefined()
  const sender = expect.objectContaining({ company: 'Beulen AG' })
  expect(HANDLERS.onStoreEncryptionKey).toHaveBeenCalledWith(sender, KEY, 'principal')
  expect(HANDLERS.onKeyConfirmed).toHaveBeenCalledWith(sender, KEY)
})

// A share of 800 percent is dropped together with the amount of 8000 that goes with it, while the
// consumables rule and the payment term are kept.
test('more than the whole is no share: it is asked for later, and all else is taken over', async () => {
  const paymentModel = { type: 'percentage', percentage: 800, subGetsConsumables: false } as const
  await open({ assignment: { paymentModel, agreedAmount: 8000, paymentTermsDays: 10 } })
  await screen.findByText(/keinen gültigen Anteil/)
  fireEvent.click(await findButton('Importieren'))
  await isClosed()
  // toEqual rather than toMatchObject, because an amount or percentage left behind has to fail the
  // test.
  expect(HANDLERS.onImport.mock.calls[0]?.[0].manifest.assignment).toEqual({
    paymentModel: { type: 'percentage', subGetsConsumables: false },
    paymentTermsDays: 10,
  })
})

// The prices include 8.1 percent tax: 1000 becomes 1081.00, and the stored 1297.20 equals 1200
// with tax. The stored hash matches no real payload, so the job counts as edited here, and its
// invoiceId brings the warning about the bill.
test('a job that comes again names what it changes, and what gets lost by that', async () => {
  const own = { importPayloadHash: 'another state', invoiceId: 'i', totalCHF: 1297.2 }
  await estimateRepo.save(received(own))
  await open()
  await screen.findByText('Aktualisiert Rapport SUB-ABC-001')
  // Whatever the file says of its total.
  screen.getByText("Der Auftrag kostet hier danach CHF 1'081.00 statt CHF 1'297.20.")
  screen.getByText(/ersetzt Ihre lokalen Änderungen/)
  screen.getByText(/Rechnung betroffen/)
})

// The job was written between the two exports. The first file is a day newer and the import button
// has the focus; the second is a day older, so the focus moves to cancelling.
test('a file that is older than the job is told from one that brings news', async () => {
  const subJobOrigin = { ...received().subJobOrigin, workWrittenAt: '2026-07-08T00:00:00.000Z' }
  await estimateRepo.save(received({ subJobOrigin }))
  await open({ exportedAt: '2026-07-09T00:00:00.000Z' })
  await screen.findByText(/auf den neuesten Stand/)
  expect(document.activeElement).toBe(await findButton('Importieren'))
  // The hook after each test comes too late for the second file: without this, two dialogs would
  // be on the screen.
  cleanup()
  shownFile.close()
  await open({ exportedAt: '2026-07-07T00:00:00.000Z' })
  await screen.findByText(/auf den früheren Stand zurück/)
  expect(screen.queryByText(/auf den neuesten Stand/)).toBeNull()
  expect(document.activeElement).toBe(await findButton('Abbrechen'))
})

// With equal times nothing is later than the export, so the time alone doesn't make the file
// outdated. What does is that the job took its work from this very export and was edited since, as
// the foreign hash shows.
test('the same file once more brings no news to a job that was changed since', async () => {
  const exportedAt = '2026-07-08T00:00:00.000Z'
  const subJobOrigin = { ...received().subJobOrigin, workWrittenAt: exportedAt }
  await estimateRepo.save(received({ subJobOrigin, importPayloadHash: 'another state' }))
  await open({ exportedAt })
  await screen.findByText(/auf den früheren Stand zurück/)
  expect(screen.queryByText(/auf den neuesten Stand/)).toBeNull()
})

// Typed but unsaved changes count as a loss only if they touch the work: the technician is outside
// the work hash, while pauschalAW going from 5 to 7 changes it.
test.each<[string, JobPayload, boolean]>([
  ['that nobody has changed', {}, false],
  ['in which a technician is typed', { techniker: 'Reto' }, false],
  ['in which more work is typed, though not saved', { pauschalAW: 7 }, true],
])('what gets lost of a job %s', async (_, typed, isLost) => {
  await estimateRepo.save(received())
  const stored = await estimateRepo.get('a')
  // The baseline is taken from the payload as the store returns it, so the saved state equals it
  // and just the typing can make a difference.
  const importPayloadHash = computeAssignmentBlindPayloadHash(stored?.estimatePayload)
  await estimateRepo.save(received({ importPayloadHash }))
  await openRecordInEditor('a')
  // Changes the open job without saving it, which is the case that isWorkTyped finds by comparing
  // the current estimate with the untouched one.
  changeEstimate((now) => ({ ...now, ...typed }))
  await open()
  await screen.findByText('Aktualisiert Rapport SUB-ABC-001')
  expect(screen.queryByText(/ersetzt Ihre lokalen Änderungen/) !== null).toBe(isLost)
})

// The archived job is an obstacle at first. Once restored, it becomes the target of the same open
// file, which isn't received a second time.
test('a job in the archive is restored from the file, which then goes on', async () => {
  await estimateRepo.save(received({ isArchived: true }))
  await open()
  fireEvent.click(await findButton('Wiederherstellen'))
  await screen.findByText('Aktualisiert Rapport SUB-ABC-001')
})

// In the first row the partner has a key but the file came without one. In the second the file
// bears the partner's name, yet its sender id and key belong to another contact. Neither proves
// the sender.
test.each([
  ['that is not locked', MANIFEST.sender, undefined],
  ['locked by another partner', { company: 'Beulen AG', senderId: 'thief' }, OTHER_KEY],
])('a file %s changes a job only after a question', async (_, sender, key) => {
  const thief = { id: 2, companyName: 'Dieb AG', senderId: 'thief', encryptionKey: OTHER_KEY }
  const partner = { id: 1, companyName: 'Beulen AG', encryptionKey: KEY }
  useMasterLists.setState({ auftraggeber: [partner, thief] })
  await estimateRepo.save(received())
  await open({ sender }, key)
  await screen.findByText('Absender nicht gesichert')
  // Refusing must leave the file open with nothing imported, so that the same button can be
  // pressed again and agreed to.
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  fireEvent.click(await findButton('Importieren'))
  await waitFor(() =>
    expect(showConfirm).toHaveBeenCalledWith(expect.objectContaining({ variant: 'danger' })),
  )
  expect(HANDLERS.onImport).not.toHaveBeenCalled()
  vi.mocked(showConfirm).mockResolvedValueOnce(true)
  fireEvent.click(await findButton('Importieren'))
  await isClosed()
  expect(HANDLERS.onImport).toHaveBeenCalledOnce()
})

// The company in the file is a stranger's. The job is found by its number and the assignment row,
// and the differing name shows up as a warning, not as a failed match.
test('a report finds the job that its subcontractor got, whoever it says that it is from', async () => {
  const sub = { id: 5, companyName: 'Sub AG', email: 'sub@x.example' }
  useMasterLists.setState({ subcontractors: [{ ...sub, encryptionKey: KEY, keyConfirmedAt: '1' }] })
  await estimateRepo.save({ id: 'a', reportNumber: 'ARB-7', estimatePayload: {} })
  await estimateRepo.saveSubAssignment({
    id: 'row',
    estimateId: 'a',
    subcontractorId: 5,
    subcontractorSnapshot: sub,
  })
  // Nobody listens yet for what is written.
  await loadEstimatesList('all')
  await open({
    isCompletionReport: true,
    rapportModified: true,
    changeNote: 'Dach getauscht',
    sender: { company: 'Fremde GmbH', email: 'sub@x.example' },
  })
  await screen.findByText('Aktualisiert Rapport ARB-7')
  screen.getByText('Absender nicht gesichert')
  screen.getByText(/Dach getauscht/)
  // Consent is needed because the file is unlocked although the subcontractor has a key; without
  // it the handler below wouldn't be reached.
  vi.mocked(showConfirm).mockResolvedValueOnce(true)
  // The error's own message differs from the text expected below: the user is told the wording
  // that belongs to the code.
  HANDLERS.onImportCompletion.mockRejectedValueOnce(
    subImportError('SUB_COMPLETION_NO_MATCH', 'Keine Zuweisung (ARB-7)'),
  )
  fireEvent.click(await findButton('Abweichung annehmen'))
  // What stops it is told, and the file stays open.
  await screen.findByText(/Keine passende Sub-Zuweisung/)
  expect(HANDLERS.onImport).not.toHaveBeenCalled()
})

// The report answers the export 'first' while the assignment now holds 'newest', hence the notice.
// The price falls from 1200 to 1000 before tax, which is 1297.20 to 1081.00 with it. As
// rapportModified is missing, nothing is said of changes by the subcontractor.
test('a report for an older order says so, and what the job costs with it', async () => {
  await estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-7',
    totalCHF: 1297.2,
    estimatePayload: { ...JOB.estimatePayload, parkFlatPriceCHF: 1200 },
  })
  const delegation = { id: 'row', estimateId: 'a', exportPayloadHash: 'newest' }
  await estimateRepo.saveSubAssignment(delegation)
  await loadEstimatesList('all')
  await open({ isCompletionReport: true, originalExportHash: 'first' })
  await screen.findByText("Der Auftrag kostet hier danach CHF 1'081.00 statt CHF 1'297.20.")
  screen.getByText(/beantwortet einen früheren Auftrag/)
  expect(screen.queryByText(/Sub hat den Rapport geändert/)).toBeNull()
  expect(document.activeElement).toBe(await findButton('Abbrechen'))
})

test('a report that is passed on waits for the terms with its principal', async () => {
  const forwardOrigin = { companyName: 'Muster AG', rateSnapshot: { currency: 'EUR' } }
  await open({ isSubForward: true, forwardOrigin }, KEY)
  const button = await findButton('Auftrag übernehmen')
  const share = await screen.findByLabelText(/Anteil/)
  // Empty, zero and more than the whole are no shares, so the import stays barred. The same field
  // takes a decimal comma and a percent sign further down.
  for (const text of ['', '0', '101']) {
    fireEvent.change(share, { target: { value: text } })
    expect(button).toHaveProperty('disabled', true)
  }
  fireEvent.change(share, { target: { value: '95,5 %' } })
  screen.getByText('95.5% vom Nettobetrag · Zahlungsfrist 30 Tage')
  fireEvent.click(button)
  await isClosed()
  // The one share typed fills both payment models. The term is 30 days, not the 10 in the file's
  // assignment, and the currency comes from the rate snapshot of the forward origin.
  expect(HANDLERS.onImport.mock.calls[0]?.[1]).toMatchObject({
    source: 'entered',
    paymentModel: { percentage: 95.5 },
    parkPaymentModel: { percentage: 95.5 },
    paymentTermsDays: 30,
    currency: 'EUR',
  })
  // Even after the import, the key that came with a forwarded report isn't kept.
  expect(HANDLERS.onStoreEncryptionKey).not.toHaveBeenCalled()
})

// The 70 percent stored with the job wins over the 80 in the file: 1000 gives CHF 700.00. No share
// has to be typed again.
test('a report that is passed on again is still paid as agreed with its principal', async () => {
  const subJobOrigin: SubJobOrigin = {
    subOriginKind: 'sub_originated',
    forwardedFrom: { subCompany: 'Beulen AG' },
    assignmentTerms: { paymentModel: percentagePaymentModel(70), currency: 'CHF' },
  }
  await estimateRepo.save(received({ reportNumber: 'ARB-7', subJobOrigin }))
  await open({ isSubForward: true, forwardOrigin: { rateSnapshot: { region: 'CH' } } })
  await screen.findByText('Aktualisiert Rapport ARB-7')
  screen.getByText('CHF 700.00')
})

// The sender id equals subSenderId in the settings, which findAffected tests before it looks at
// the kind.
test('a file of this workshop can only be closed', async () => {
  await open({ sender: { senderId: 'here' } })
  await screen.findByText(/eigenen Installation/)
  expect(screen.queryByRole('button', { name: 'Importieren' })).toBeNull()
})

test('a correction tells what becomes of the bill that its principal has', async () => {
  const subJobOrigin = { subOriginKind: 'sub_originated', senderCompany: 'Beulen AG' } as const
  await estimateRepo.save(received({ subJobOrigin, invoiceId: 'i' }))
  // The impact is given, not calculated: the test covers how it is told. A changed payout that can
  // be settled without a question gives the longer button label, and with one report number there
  // is no line about several.
  HANDLERS.assessCorrectionInvoice.mockResolvedValue({
    invoiceNumber: 'R-12',
    payoutChanged: true,
    autoEligible: true,
    oldGross: 400,
    newGross: 520.5,
    currency: 'CHF',
    reportNumbers: ['SUB-ABC-001'],
  })
  await open({ isAuftraggeberCorrection: true, originalReportNumber: 'SUB-ABC-001' })
  await findButton('Importieren & Rechnung aktualisieren')
  screen.getByText('Rechnung R-12: CHF 400.00 → CHF 520.50 (Storno + Ersatzrechnung)')
  expect(screen.queryByText(/Ersatzrechnung berechnet alle/)).toBeNull()
})

test.each<[string, string, RegExp | undefined]>([
  ['99.0', 'a later release', /neueren Programmversion/],
  ['4.26.56', 'one that bills all consumables', /volle Verbrauchsmaterial/],
  ['4.26.57', 'one that knows the share', undefined],
])('release %s is %s', async (appVersion, _, warning) => {
  const paymentModel = { type: 'aw_rate', awRate: 100, consumablesSharePct: 50 } as const
  const sender = { company: 'Sub AG', appVersion }
  await open({ isSubOriginated: true, sender, assignment: { paymentModel } })
  await findButton('Importieren')
  // Collects every line that mentions a release, so a second, unexpected warning fails the test as
  // well.
  const warnings = screen.queryAllByText(/Programmversion/).map(({ textContent }) => textContent)
  expect(warnings).toEqual(warning ? [expect.stringMatching(warning)] : [])
})
