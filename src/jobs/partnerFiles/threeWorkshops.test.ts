/*
 * Sends jobs to and fro between a principal P, a subcontractor S and a third workshop T, and
 * checks after the imports whose values a job then has. First P gives out an order, S reports and
 * P sends an update; then S reports a job of its own, P corrects it, and S passes it on to T.
 * Between the steps fillJob overwrites the job with another number, so older and newer values can
 * be told apart. Each step needs the file and the stored job that an earlier one returned, so they
 * can't be reordered.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { fillEntries, fillRecord } from './testing/fullJob'
import { findOwners } from './testing/owners'
import {
  TEST_KEY as KEY,
  openTestWorkshop,
  readSentFile,
  type Workshop,
} from './testing/testWorkshop'

// Answers yes to each question, so no import waits for a click. The mock also holds for modules
// that are loaded after a reset.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => true) }))

// Takes back the globals that the workshops put in place.
afterEach(() => vi.unstubAllGlobals())

/** Somebody there changes all that can be changed, and notes all that can be noted. */
async function fillJob({ estimateRepo }: Workshop, id: string, who: string, n: number) {
  const stored = await estimateRepo.get(id)
  // A stored job keeps its number, its origins and its import hash, by which partners find it
  // again; a job that isn't stored yet gets a number such as 'P-1'.
  const {
    reportNumber = `${who}-${n}`,
    subJobOrigin,
    originatedBySub,
    importPayloadHash,
  } = stored ?? {}
  const { documentType = 'arbeitsrapport' } = stored?.estimatePayload ?? {}
  // The stored type and number come last, or the filled ones would replace them.
  const entries = { ...fillEntries(who, n), documentType, reportNumber }
  return estimateRepo.save({
    ...fillRecord(who, n),
    id,
    documentType,
    reportNumber,
    ...(subJobOrigin && { subJobOrigin }),
    ...(originatedBySub && { originatedBySub }),
    ...(importPayloadHash && { importPayloadHash }),
    estimatePayload: { ...entries, ...(subJobOrigin && { subJobOrigin }) },
  })
}

/** The principal gives the job to his subcontractor, or tells him what is new. */
async function sendJob({ estimateRepo, exportSubJob }: Workshop) {
  // The second time the stored assignment is used, so the update belongs to the same order as the
  // first file.
  const assignment = (await estimateRepo.getSubAssignmentForEstimate('job')) ?? {
    id: 'assignment',
    estimateId: 'job',
    subcontractorId: 5,
    subcontractorSnapshot: { companyName: 'S AG' },
  }
  const order = { jobId: 'job', assignment, permissions: { canEditRapport: true }, subRecord: {} }
  const written = await exportSubJob({ ...order, encryptionKey: KEY })
  const { exportPayloadHash, exchangedEntries } = written ?? {}
  const jobExportSentAt = new Date().toISOString()
  // The order of the spread matters. Entries already noted in the assignment win over those just
  // written, while the hash and the time are replaced with each sending.
  const sent = { exchangedEntries, ...assignment, exportPayloadHash, jobExportSentAt }
  await estimateRepo.saveSubAssignment(sent)
  const { file } = written ?? {}
  // Read again after sending, so that later steps compare with what is stored.
  return { file, job: await estimateRepo.get('job') }
}

/** What a new job of this workshop never has from another one. */
const NOTHING_OF_OTHERS = {
  marks: 'gone',
  deviation: 'gone',
  final: 'gone',
  private: 'gone',
}

/** What this workshop has noted of its own job. */
const OWN_NOTES = {
  type: 'ours',
  customerName: 'ours',
  customer: 'ours',
  restored: 'ours',
  approval: 'ours',
  private: 'ours',
}

test('jobs go to and fro between three workshops, and each keeps what is its own', async () => {
  // Each has another region, hourly rate and VAT, so a rate that is taken from the wrong workshop
  // shows.
  const inP = await openTestWorkshop('P', { region: 'CH', hourlyRate: 190, vatRate: 8.1 })
  const inS = await openTestWorkshop('S', { region: 'DE', hourlyRate: 90, vatRate: 19 })
  const inT = await openTestWorkshop('T', { region: 'AT', hourlyRate: 120, vatRate: 20 })

  const order = await inP(async (p) => {
    await fillJob(p, 'job', 'P', 1)
    return sendJob(p)
  })

  const report = await inS(async (s) => {
    const given = { reportNumber: 'SUB-1', auftraggeberId: 1 }
    const { estimateId: id = '' } =
      (await s.importSubJob(await readSentFile(s, order), given)) ?? {}
    const received = await s.estimateRepo.get(id)
    // S had no job before, so 'ours' can't occur. 'new' is a value that differs from the
    // principal's too, such as the number 'SUB-1' given above.
    expect(findOwners(undefined, order.job, received)).toEqual({
      entries: {
        work: 'theirs',
        exchanged: 'theirs',
        panels: 'new',
        removal: 'new',
        rates: 'theirs',
        prices: 'gone',
        technicians: 'gone',
        customer: 'new',
        driver: 'theirs',
        number: 'new',
        references: 'theirs',
        status: 'new',
        listDate: 'theirs',
        type: 'new',
        partner: 'new',
      },
      record: {
        ...NOTHING_OF_OTHERS,
        copied: 'theirs',
        type: 'new',
        number: 'new',
        status: 'new',
        customerName: 'theirs',
        customer: 'new',
        currency: 'theirs',
        total: 'new',
        restored: 'theirs',
        notified: 'gone',
        approval: 'gone',
        principal: 'new',
        hashes: 'new',
        shares: 'gone',
      },
    })
    // An even number after P's 1, so the switches differ as well.
    await fillJob(s, id, 'S', 2)
    const changeNote = 'Dach getauscht'
    const sent = await s.exportCompletionReport({ jobId: id, changeNote, encryptionKey: KEY })
    return { id, file: sent?.file, job: await s.estimateRepo.get(id) }
  })

  const update = await inP(async (p) => {
    // P changes the job while the report is under way. The model was sent as 'Golf 1' and is now
    // 'Golf 2' at S and 'Golf 3' here: both changed it, and P's stays. The note is 'note of P' for
    // 1 and 3 alike, so only S has changed it, and his is taken.
    const before = await fillJob(p, 'job', 'P', 3)
    await p.importCompletionReport(await readSentFile(p, report))
    // The total isn't the 3 that fillJob put in: it was counted anew from his work and P's own
    // rates and prices.
    expect(findOwners(before, report.job, await p.estimateRepo.get('job'))).toEqual({
      entries: {
        work: 'theirs',
        // Of these the principal has changed all but the note.
        exchanged: 'ours theirs',
        panels: 'theirs',
        removal: 'new',
        rates: 'ours',
        prices: 'ours',
        technicians: 'theirs',
        customer: 'ours',
        driver: 'ours',
        number: 'ours',
        references: 'ours',
        status: 'new',
        listDate: 'new',
        type: 'ours',
        partner: 'gone',
      },
      record: {
        ...OWN_NOTES,
        copied: 'ours',
        number: 'ours',
        status: 'new',
        total: 'new',
        notified: 'ours',
        marks: 'new',
        principal: 'gone',
        hashes: 'gone',
        deviation: 'new',
        shares: 'gone',
      },
    })
    expect(await p.estimateRepo.getSubAssignmentForEstimate('job')).toMatchObject({
      workStatus: 'Erledigt',
      completionReportEstimateId: 'job',
      rapportModified: true,
    })
    // Changed once more after the report, so the update has something new to tell.
    await fillJob(p, 'job', 'P', 4)
    return sendJob(p)
  })

  await inS(async (s) => {
    const before = await s.estimateRepo.get(report.id)
    // Another number is offered, but the job is already here: the result must name the same id and
    // keep 'SUB-1'.
    const given = { reportNumber: 'SUB-9', auftraggeberId: 1 }
    expect(await s.importSubJob(await readSentFile(s, update), given)).toEqual({
      estimateId: report.id,
      reportNumber: 'SUB-1',
      updated: true,
      changed: true,
    })
    // toEqual refuses missing and additional groups. The status isn't listed, so it has to be the
    // same in all three jobs.
    expect(findOwners(before, update.job, await s.estimateRepo.get(report.id))).toEqual({
      entries: {
        // The day on which this workshop has worked stays.
        work: 'ours theirs',
        exchanged: 'theirs',
        panels: 'new',
        removal: 'new',
        rates: 'theirs',
        prices: 'gone',
        technicians: 'ours',
        customer: 'ours',
        driver: 'ours',
        number: 'ours',
        references: 'theirs',
        listDate: 'ours',
        type: 'ours',
        partner: 'new',
      },
      record: {
        ...OWN_NOTES,
        // What the new state replaces needs no explanation.
        private: 'ours gone',
        copied: 'theirs',
        number: 'ours',
        total: 'new',
        notified: 'ours',
        marks: 'new',
        principal: 'new',
        hashes: 'new',
        deviation: 'ours',
        shares: 'gone',
        final: 'new',
      },
    })
  })

  const rateSnapshot = await inP(async ({ buildRateSnapshotFromSettings, useSettings }) =>
    buildRateSnapshotFromSettings(useSettings.getState(), '2026-07-01T00:00:00.000Z'),
  )
  // What S knows of P: the rates come from P's own settings, and the id is the one that the job
  // below refers to.
  const principal: AuftraggeberRecord = { id: 1, companyName: 'P AG', senderId: 'P', rateSnapshot }

  const ownReport = await inS(async (s) => {
    s.useMasterLists.setState({ auftraggeber: [principal] })
    const subJobOrigin: SubJobOrigin = {
      subOriginKind: 'sub_originated',
      auftraggeberId: 1,
      senderCompany: 'P AG',
      assignmentTerms: { agreedAmount: 5 },
    }
    const estimatePayload = { documentType: 'sub_arbeitsrapport' } as const
    // Saved bare first, so that fillJob finds the origin, type and number and keeps them.
    await s.estimateRepo.save({ id: 'own', reportNumber: 'SUB-2', subJobOrigin, estimatePayload })
    await fillJob(s, 'own', 'S', 5)
    const kind = 'sub_originated'
    const sent = await s.exportCompletionReport({ jobId: 'own', kind, encryptionKey: KEY })
    return { file: sent?.file, job: await s.estimateRepo.get('own') }
  })

  const correction = await inP(async (p) => {
    // Read once and imported three times: as a new job, again unchanged, and after P has edited
    // the job.
    const file = await readSentFile(p, ownReport)
    const { estimateId: id = '' } = (await p.importSubOriginatedReport(file)) ?? {}
    const imported = await p.estimateRepo.get(id)
    expect(findOwners(undefined, ownReport.job, imported)).toEqual({
      entries: {
        work: 'theirs',
        exchanged: 'theirs',
        panels: 'theirs',
        removal: 'new',
        // His, but for the VAT
        rates: 'theirs new',
        prices: 'gone',
        technicians: 'theirs',
        customer: 'gone new',
        driver: 'theirs',
        number: 'theirs',
        references: 'theirs',
        status: 'theirs',
        listDate: 'theirs',
        type: 'new',
        partner: 'gone',
      },
      record: {
        ...NOTHING_OF_OTHERS,
        // That the customer agreed to an older state is known to both.
        marks: 'gone theirs',
        copied: 'theirs',
        type: 'new',
        number: 'theirs',
        status: 'theirs',
        customerName: 'theirs',
        customer: 'new',
        currency: 'gone',
        total: 'new',
        restored: 'theirs',
        notified: 'theirs',
        approval: 'theirs',
        principal: 'gone',
        subcontractor: 'new',
        shares: 'gone',
      },
    })
    // The same once more is nothing new.
    expect(await p.importSubOriginatedReport(file)).toMatchObject({ overwritten: true })
    // No older version was kept, as the second import replaced nothing.
    expect(await p.auditService.getVersionsForEntity('estimate', id)).toEqual([])
    expect((await p.estimateRepo.get(id))?.estimatePayload).toEqual(imported?.estimatePayload)

    const before = await fillJob(p, id, 'P', 6)
    await p.importSubOriginatedReport(file)
    // Here the note is ours too. The first import had left 'note of S', and the filling made it
    // 'note of P', so P is the only one who changed it since.
    expect(findOwners(before, ownReport.job, await p.estimateRepo.get(id))).toEqual({
      entries: {
        work: 'theirs',
        exchanged: 'ours',
        panels: 'theirs',
        removal: 'new',
        rates: 'ours',
        prices: 'ours',
        technicians: 'theirs',
        customer: 'ours',
        driver: 'ours',
        references: 'ours',
        listDate: 'ours',
        type: 'ours',
        partner: 'gone',
      },
      record: {
        ...OWN_NOTES,
        copied: 'ours',
        currency: 'gone',
        total: 'new',
        notified: 'theirs',
        marks: 'new',
        principal: 'gone',
        subcontractor: 'new',
        deviation: 'ours',
        shares: 'gone',
      },
    })
    const changed = await fillJob(p, id, 'P', 7)
    // The lamp with its amount is gone from the removal list. While it was in there the list came
    // out as 'new'; without amounts S can get it just as it was sent, as 'theirs'.
    const unpriced = {
      teilePreiseEnabled: false,
      fremdleistungen: [],
      nebenkosten: [],
      demontageItems: [{ label: 'Himmel', aw: 3 }],
    }
    const estimatePayload = { ...changed.estimatePayload, ...unpriced }
    await p.estimateRepo.save({ ...changed, estimatePayload })
    // This export returns the file itself, not an object that holds it.
    const sent = await p.exportAuftraggeberCorrection({ estimateId: id, encryptionKey: KEY })
    return { file: sent, job: await p.estimateRepo.get(id) }
  })

  const forward = await inS(async (s) => {
    const before = await s.estimateRepo.get('own')
    const file = await readSentFile(s, correction)
    // The bill is the one that fillRecord noted at S; the result names it because the job it was
    // written for has changed.
    expect(await s.importAuftraggeberCorrection(file)).toMatchObject({
      estimateId: 'own',
      changed: true,
      invoiceId: 'bill of S',
    })
    expect(findOwners(before, correction.job, await s.estimateRepo.get('own'))).toEqual({
      entries: {
        work: 'ours theirs',
        exchanged: 'theirs',
        panels: 'new',
        removal: 'theirs',
        rates: 'theirs',
        prices: 'gone',
        technicians: 'ours',
        customer: 'ours',
        driver: 'ours',
        references: 'theirs',
        listDate: 'ours',
        type: 'ours',
        partner: 'new',
      },
      record: {
        ...OWN_NOTES,
        private: 'ours gone',
        copied: 'theirs',
        total: 'new',
        notified: 'ours',
        marks: 'new',
        principal: 'new',
        subcontractor: 'gone',
        hashes: 'new',
        deviation: 'ours',
        shares: 'gone',
        final: 'new',
      },
    })
    // S passes on the job but names P as the principal, so T works for P and not for S.
    const passedOn = { estimateId: 'own', auftraggeber: principal, encryptionKey: KEY }
    return { file: await s.exportSubForward(passedOn), job: await s.estimateRepo.get('own') }
  })

  await inT(async (t) => {
    const terms = { source: 'entered', paymentTermsDays: 30 } as const
    const file = await readSentFile(t, forward)
    // 9 is the number that P has at T; the 1 used at S means nothing here.
    const imported = await t.importSubForward(file, { auftraggeberId: 9, terms })
    const job = await t.estimateRepo.get(imported?.estimateId ?? '')
    // Prices aren't listed, as the correction had already removed them at S: there are none to
    // send and none to receive.
    expect(findOwners(undefined, forward.job, job)).toEqual({
      entries: {
        work: 'theirs',
        exchanged: 'theirs',
        panels: 'new',
        removal: 'theirs',
        rates: 'theirs',
        technicians: 'gone',
        customer: 'new',
        driver: 'theirs',
        number: 'theirs',
        references: 'theirs',
        status: 'new',
        listDate: 'theirs',
        type: 'theirs',
        partner: 'new',
      },
      record: {
        ...NOTHING_OF_OTHERS,
        copied: 'theirs',
        type: 'theirs',
        number: 'theirs',
        status: 'new',
        customerName: 'theirs',
        customer: 'new',
        currency: 'theirs',
        // It costs the principal the same, whoever bills it.
        total: 'theirs',
        restored: 'theirs',
        notified: 'gone',
        approval: 'gone',
        principal: 'new',
        hashes: 'new',
      },
    })
    // The agreed amount is 0 and not the 5 with which the job began at S, and the 30 days are
    // those entered at T. Region and VAT are P's, from the rate snapshot taken above.
    expect(job?.subJobOrigin).toMatchObject({
      senderCompany: 'P AG',
      auftraggeberId: 9,
      assignmentTerms: { agreedAmount: 0, paymentTermsDays: 30 },
      senderTax: { region: 'CH', vatRate: 8.1 },
      forwardedFrom: { subCompany: 'S AG' },
    })
    // The same file again must find the job it made the first time, not add a second one.
    expect(await t.importSubForward(file, { auftraggeberId: 9, terms })).toMatchObject({
      estimateId: job?.id,
      updated: true,
    })
  })
})
