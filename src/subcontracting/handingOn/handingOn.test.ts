/*
 * Plays one report through two test workshops: S takes a job from a principal and hands it on as a
 * file, T opens and imports that file, and S then takes the job back. The mocked download collects
 * the file in a shared array, and that array is how it gets from S to T. The blocks must run in
 * this order, because the later ones use the job id, key and net amount that the first one
 * returns.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { openTestWorkshop, type Workshop } from '../../jobs/partnerFiles/testing/testWorkshop'
import { percentagePaymentModel } from '../../records/subPayment/agreedPercent'

/**
 * vi.mock is moved above the imports, so the array its factory refers to is made with vi.hoisted
 * to exist by then.
 */
const downloads = vi.hoisted(() => [] as Blob[])

vi.mock('../../host/downloads', () => ({
  downloadBlob: vi.fn(async (file: Blob) => void downloads.push(file)),
}))

// Globals stubbed during a test would otherwise last into the next one.
afterEach(() => vi.unstubAllGlobals())

/**
 * The modules are imported when this function is called, not when the test file loads. Their
 * exports are merged into one object, so of two exports with the same name the later one would
 * win.
 */
const loadHandingOn = async () => ({
  ...(await import('../../jobs/startNewJob')),
  ...(await import('../../state/openJob')),
  ...(await import('../../jobs/subWork/markForwarded')),
  ...(await import('../../jobs/pricing/subAmountOfJob')),
  ...(await import('../../records/jobFiles/container')),
  ...(await import('../ownReports/selectJobAuftraggeber')),
  ...(await import('../receiving/importForwarded')),
  ...(await import('./forwardReceivedJobToSub')),
})

/**
 * His 80 percent and his key differ on purpose from what S and T agree on, so a mix-up of the two
 * relations shows in the checks below.
 */
const PRINCIPAL = {
  id: 1,
  companyName: 'Beulen AG',
  email: 'office@beulen.example',
  encryptionKey: 'PDR-EBESExQVFhcYGRobHB0eHw',
  actualRapportPrefix: 'SUB-KLM-',
  lastPaymentModel: percentagePaymentModel(80),
  rateSnapshot: {
    region: 'CH',
    currency: 'CHF',
    vatRate: 8.1,
    hourlyRate: 190,
    pricingUnitVersion: 2,
  },
}

/**
 * Sorted oldest first, so a slice from the end gives the latest events.
 */
const listEvents = async ({ db }: Workshop) =>
  (await db.activity_logs.orderBy('timestamp').toArray()).map(({ eventName }) => eventName)

test('a report is handed on with its file, billed by the other workshop, and can be taken back', async () => {
  const inS = await openTestWorkshop('S', { region: 'CH', hourlyRate: 100 }, loadHandingOn)
  const inT = await openTestWorkshop('T', { region: 'CH', hourlyRate: 90 }, loadHandingOn)

  // The net amount returned is the flat price of 500 set in this block; change both together.
  const { id, key, net } = await inS(async (s) => {
    s.useMasterLists.setState({ auftraggeber: [PRINCIPAL] })
    s.startNewJob('PARKSCHADEN')
    await s.selectJobAuftraggeber(1)
    s.changeEstimate((job) => ({ ...job, parkPricingMode: 'FLAT', parkFlatPriceCHF: 500 }))
    const jobId = (await s.saveCurrentEstimate({ suppressNavigation: true })) ?? ''
    await s.downloadForward(jobId, { company: 'T AG', email: '', saveAsContact: true })
    // The forwarding mark is expected in two places, on the stored job and inside its
    // estimatePayload.
    expect(await s.estimateRepo.get(jobId)).toMatchObject({
      isArchived: true,
      subJobOrigin: { forwardedTo: { subCompany: 'T AG' } },
      estimatePayload: { subJobOrigin: { forwardedTo: { subCompany: 'T AG' } } },
    })
    // The events are polled for, so the test doesn't depend on their being stored by the time the
    // download is done.
    const told = ['document.sub_forwarded', 'document.archived']
    await vi.waitFor(async () => expect((await listEvents(s)).slice(-2)).toEqual(told))
    const [contact] = s.useMasterLists.getState().subcontractors
    expect(contact).toMatchObject({ companyName: 'T AG', hasZelvano: true })
    return { id: jobId, key: contact?.encryptionKey ?? '', net: 500 }
  })
  // The contact saved for T must have a key of its own, not the one shared with the principal.
  expect(key).not.toBe(PRINCIPAL.encryptionKey)
  const sent = new Uint8Array((await downloads[0]?.arrayBuffer()) ?? [])

  await inT(async (t) => {
    const { zip = new Uint8Array() } = await t.openSubJobBuffer(sent, [key])
    const file = await t.readPartnerFile(await t.readPackage(zip))
    // The file tells T who the principal is, but the principal's key must not travel with it.
    expect(JSON.stringify(file)).not.toContain(PRINCIPAL.encryptionKey)
    // Before the first import only the currency is known; the standing terms appear in the same
    // call after it.
    expect(t.resolveForwardTermsContext(file.manifest)).toEqual({ currency: 'CHF' })
    const paymentModel = percentagePaymentModel(95)
    const terms = { source: 'entered', paymentModel, parkPaymentModel: paymentModel } as const
    await t.importForwarded(file, { ...terms, paymentTermsDays: 20, currency: 'CHF' })
    const [report] = await t.estimateRepo.list()
    expect(report).toMatchObject({
      reportNumber: 'SUB-KLM-001',
      subJobOrigin: { senderCompany: 'Beulen AG', forwardedFrom: { subCompany: 'S AG' } },
    })
    const job = report ?? { id: '' }
    // T is paid by its own terms: 95 percent of 500 is 475, not the 400 that the principal's 80
    // percent would give.
    expect(t.computeSubAmountFromTerms(job, t.getSubPricing()).subAmount).toBe(net * 0.95)
    expect(t.useMasterLists.getState().auftraggeber).toMatchObject([
      { companyName: 'Beulen AG', lastPaymentTermsDays: 20, rateSnapshot: { hourlyRate: 190 } },
    ])
    expect(t.resolveForwardTermsContext(file.manifest).standingTerms).toMatchObject({
      paymentModel,
    })
    // It can't go further.
    const further = t.downloadForward(job.id, { company: 'S AG', email: '' })
    // T holds a job that was already handed on to it, so a second handing on has to be refused.
    await expect(further).rejects.toThrow('erneute Weitergabe ist nicht möglich')
  })

  await inS(async (s) => {
    // The second call is deliberate: taking back a job that is no longer forwarded must not fail,
    // and the count of one event below shows that it logs nothing.
    await s.revokeSubForward(id)
    await s.revokeSubForward(id)
    const job = await s.estimateRepo.get(id)
    // Taking back also undoes the archiving, and the mark must be gone from the whole job, the
    // payload included.
    expect(job?.isArchived).toBeUndefined()
    expect(JSON.stringify(job)).not.toContain('forwardedTo')
    const isRevoked = (name: string) => name === 'sub_job.forward_revoked'
    await vi.waitFor(async () => expect((await listEvents(s)).filter(isRevoked)).toHaveLength(1))
  })
})
