/*
 * Runs payment, other terms, VAT and corrections of a subcontractor's report against a fake
 * IndexedDB. Each test starts from the same stored REPORT, changes it through the real functions
 * or straight through estimateRepo, and reads it back with read(), which derives statement and due
 * amount anew. Only the confirm dialog and the proposal of a mail are mocked, so a mail's way ends
 * at the draft, and recordSentDocuments stands for its sending.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { recordSentDocuments } from '../../delivery/mailedDocuments'
import { proposeMail } from '../../delivery/proposeMail'
import { showConfirm } from '../../dialogs/confirm'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { getVonSubClaim, getVonSubDue } from '../../jobs/pricing/vonSubAmount'
import { de } from '../../locales/de'
import { isSubCorrectionPending } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { sendCorrectionToSub } from './sendCorrection'
import { markVonSubPayment, refreshVonSubExtras, setVonSubTermsOverride } from './settleReport'
import { buildVonSubAbrechnungStatement } from './subReportStatement'

// The user agrees by default; a test that needs a refusal overrides this for one call.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => true) }))
vi.mock('../../delivery/proposeMail', () => ({ proposeMail: vi.fn() }))

freshDatabaseForEachTest()

const IMPORTED = '2026-05-01T08:00:00.000Z'

/**
 * The figures that the tests count on: 80 percent of 1000 net is 800, VAT of 8.1 percent on it is
 * 64.80, and the gross is 864.80.
 */
const REPORT: EstimateRecord = {
  id: 'job',
  reportNumber: 'SUB-ABC-001',
  region: 'CH',
  totalCHF: 1081,
  estimatePayload: { documentType: 'arbeitsrapport', mwstRateUsed: 8.1 },
  updatedAt: IMPORTED,
  originatedBySub: {
    subCompany: 'Dellen Meier',
    subRapportNumber: 'SUB-ABC-001',
    importedAt: IMPORTED,
    workWrittenAt: IMPORTED,
    assignmentTerms: { paymentModel: { type: 'percentage', percentage: 80 }, currency: 'CHF' },
    jobExtras: { totalAW: 40, netAfterDiscount: 1000 },
    subBranding: { email: 'meier@office.example' },
  },
}

beforeEach(async () => {
  // Calls of earlier tests must be gone, since lastCall and not.toHaveBeenCalled are read below.
  vi.clearAllMocks()
  useSettings.setState({ region: 'CH', company: 'P AG', vatRate: 8.1 })
  await estimateRepo.save(REPORT)
})

afterEach(() => {
  // With true the initial state replaces the whole store; a merge would leave behind fields that a
  // test had added.
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

/**
 * Builds everything from the stored job on each call, so a result read before a change says
 * nothing about the state after it.
 */
async function read() {
  const job = (await estimateRepo.get('job')) ?? REPORT
  const statement = buildVonSubAbrechnungStatement(job, { ...getSubPricing(), t: de.t }, undefined)
  const [line] = statement?.lines ?? []
  return { job, totals: statement?.totals, line, due: getVonSubDue(job, 'CH') }
}

/**
 * Mimics new figures coming in: once the report is paid they go to postPaymentJobExtras and leave
 * jobExtras alone, otherwise they replace jobExtras.
 */
const changeFigures = (netAfterDiscount: number) =>
  estimateRepo.change('job', (job) => ({
    ...job,
    originatedBySub: {
      ...job.originatedBySub,
      ...(job.originatedBySub?.paidAt
        ? { postPaymentJobExtras: { netAfterDiscount } }
        : { jobExtras: { netAfterDiscount } }),
    },
  }))

test('a payment stays on its statement, and once it is taken back the new figures count', async () => {
  expect(await read()).toMatchObject({ totals: { netTotal: 800, vatAmount: 64.8, gross: 864.8 } })
  await markVonSubPayment('job', true, 800)
  // 80 percent of 1200 would be 960, but the paid 800 has to stay until the payment is taken back;
  // the 960 shows up at the end of the test.
  await changeFigures(1200)
  expect(await read()).toMatchObject({ totals: { netTotal: 800 }, due: { amount: 800 } })
  await expect(setVonSubTermsOverride('job', {})).rejects.toThrow(de.t.vonSubOverridePaidBlocked)
  await expect(refreshVonSubExtras('job')).rejects.toThrow(de.t.vonSubRefreshPaidBlocked)
  await markVonSubPayment('job', false, 0)
  expect(await read()).toMatchObject({ totals: { netTotal: 960 }, due: { amount: 960 } })
})

test('one report can be paid by other terms, of which its subcontractor is told on paper alone', async () => {
  const paymentModel = { type: 'fixed', fixedAmount: 700 } as const
  await setVonSubTermsOverride('job', { paymentModel, note: 'Nacharbeit' })
  const { job, line } = await read()
  expect(line?.subAmount).toBe(700)
  // Formatted money contains no-break spaces, which are evened out so that the expected text can
  // be typed with plain ones.
  expect(line?.paymentModelDetail?.replaceAll('\u00a0', ' ')).toBe(
    'Pauschale: CHF 700.00\nVom Auftraggeber angepasst — Sub berechnet CHF 800.00',
  )
  // The claim still follows his own 80 percent, and the fixed 700 doesn't make a correction
  // pending.
  expect(getVonSubClaim(job, 'CH')).toBe(800)
  expect(isSubCorrectionPending(job)).toBe(false)
  await setVonSubTermsOverride('job', null)
  expect((await read()).due).toMatchObject({ amount: 800 })
})

test('a subcontractor who owes no VAT is paid none', async () => {
  // The entry bears the same name as the report's subCompany. The net stays at 800, so without VAT
  // the gross equals it.
  const rateSnapshot = { mwstPflichtig: false }
  useMasterLists.setState({ auftraggeber: [{ id: 1, companyName: 'Dellen Meier', rateSnapshot }] })
  expect((await read()).totals).toMatchObject({ netTotal: 800, vatAmount: 0, gross: 800 })
})

test('a correction counts as told once the mail is out, but not what was changed since', async () => {
  const change = (figuresChangedAt: string) =>
    estimateRepo.change('job', (job) => ({
      ...job,
      originatedBySub: {
        ...job.originatedBySub,
        figuresChangedAt,
        billedJobExtras: { netAfterDiscount: 900 },
      },
    }))
  /** Gives what happens once the user has sent the mail. */
  const tell = async () => {
    await sendCorrectionToSub('job', 'email')
    // The draft is caught now and recorded only when the returned function runs, which leaves room
    // for a change between writing the mail and sending it.
    const [draft] = vi.mocked(proposeMail).mock.lastCall ?? []
    const documents = draft?.documents ?? { kind: 'partnerFiles', ids: [] }
    const mail = { channel: 'smtp', to: '', subject: '', body: '', attachments: [] } as const
    return () => recordSentDocuments(documents, { ...mail, sentAt: new Date().toISOString() })
  }
  await change('2026-05-02T08:00:00.000Z')
  const send = await tell()
  expect(isSubCorrectionPending((await read()).job)).toBe(true)
  await send()
  const { job } = await read()
  expect(isSubCorrectionPending(job)).toBe(false)
  expect(getVonSubClaim(job, 'CH')).toBe(800)

  const sendAgain = await tell()
  // Puts the next figuresChangedAt clearly after the moment the draft was made; within the same
  // millisecond the two could not be told apart.
  await new Promise((done) => setTimeout(done, 2))
  await change(new Date().toISOString())
  // This sends the older draft, which knows nothing of the latest change, so the correction must
  // remain pending.
  await sendAgain()
  expect(isSubCorrectionPending((await read()).job)).toBe(true)
})

test.each([
  [{ fremdleistungen: [{ label: 'Lack', price: 200 }] }, de.t.subCorrectionFremdBlocked],
  [{ nebenkosten: [{ label: 'Fahrt', price: 20 }] }, de.t.nebenkostenSubDelegationBlocked],
])('a correction with %j is refused with what to do', async (entries, reason) => {
  await estimateRepo.change('job', (job) => ({
    ...job,
    estimatePayload: { ...job.estimatePayload, ...entries },
  }))
  // The reason must reach the caller as an error, and no draft may have been proposed by then.
  await expect(sendCorrectionToSub('job', 'email')).rejects.toThrow(reason)
  expect(proposeMail).not.toHaveBeenCalled()
})

test('whoever has paid is asked before the figures are corrected', async () => {
  await markVonSubPayment('job', true, 800)
  // Holds for the next question only; later calls fall back to the default yes.
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  await sendCorrectionToSub('job', 'email')
  expect(proposeMail).not.toHaveBeenCalled()
})
