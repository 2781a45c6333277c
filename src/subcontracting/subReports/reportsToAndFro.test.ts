/*
 * Sends generated reports back and forth between a subcontractor S and a principal P and checks
 * that both name the same amount. In each round S writes a report, P takes it over, changes it and
 * returns a correction, and S imports that and sends the report again. The two workshops stay open
 * for all eight rounds of a case, so later rounds run beside the jobs of earlier ones. The random
 * numbers are seeded by the case, which makes a failure repeatable.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import {
  TEST_KEY as KEY,
  openTestWorkshop,
  readSentFile,
} from '../../jobs/partnerFiles/testing/testWorkshop'
import {
  createHail,
  createModel,
  createParking,
  createRandom,
  pick,
  type Random,
  REGIONS,
} from '../../jobs/pricing/testing/randomWork'
import type { JobPayload } from '../../records/types/estimate'

// No one is there to answer during the rounds, so a question counts as agreed to.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => true) }))

afterEach(() => vi.unstubAllGlobals())

/**
 * Handed over as a function, so the imports run when `openTestWorkshop` calls it, separately for
 * each workshop.
 */
const loadReports = async () => ({
  ...(await import('../../jobs/startNewJob')),
  ...(await import('../../state/openJob')),
  ...(await import('../../jobs/pricing/subAmountOfJob')),
  ...(await import('../../jobs/pricing/vonSubAmount')),
  ...(await import('../../invoicing/principals/buildSubInvoiceDraft')),
  ...(await import('../../jobs/partnerFiles/writing/writeCompletionFile')),
  ...(await import('../ownReports/selectJobAuftraggeber')),
})

/** What a subcontractor has no share of. */
const createOtherWork = (random: Random): JobPayload => ({
  fremdleistungen: random(4) ? [] : [{ label: 'Lack', price: random(40000) / 100 }],
  fremdleistungenRabattApplies: random(2) === 0,
  nebenkosten: random(4) ? [] : [{ label: 'Transport', price: random(20000) / 100 }],
  nebenkostenRabattApplies: random(2) === 0,
})

/**
 * Changes a report as a principal might. A `random(2)` of 0 spreads nothing and leaves its group
 * of fields as it was, while the parking price is replaced each time. At most two panels survive
 * and a `doorRL` with values entered by hand joins them, so panels can both vanish and appear.
 */
const correct = (job: JobPayload, random: Random): JobPayload => ({
  ...job,
  ...(random(2) && { discountUsed: random(20), parkDiscountPercent: random(20) }),
  ...(random(2) && { hourlyRateUsed: 100 + random(99), parkAnsatz: 100 + random(99) }),
  ...(random(2) && { demontageRateUsed: 100 + random(99), vdRateUsed: random(40) }),
  parkFlatPriceCHF: random(90000) / 100,
  panels: [
    ...(job.panels ?? []).slice(0, 2),
    { id: 'doorRL', nameKey: 'doorRL', manualAW: random(300) / 10, manualHours: random(90) / 10 },
  ],
})

/**
 * One case for each tariff of a region, with the region's taxes copied to it: a region with three
 * tariffs gives three cases.
 */
const TARIFFS = REGIONS.flatMap(({ tariffs, ...taxes }) =>
  tariffs.map((tariff) => ({ tariff, ...taxes })),
)

test.each(TARIFFS)(
  'reports by $tariff in $region go to a principal and back, and both always name the same amount',
  async ({ tariff, region, vatRate }) => {
    // Depends on the case alone. A rate of 8.1 and a tariff of five characters give the seed 81 +
    // 5 = 86.
    const random = createRandom(vatRate * 10 + tariff.length)
    const rates = { hourlyRate: 152, demontageAnsatz: 131, bvatAwRate: 148, vdRate: 17 }
    const inP = await openTestWorkshop('P', { region, vatRate, ...rates }, loadReports)
    // S gets rates of its own and often another region, so a report priced by these instead of P's
    // snapshot can show up as a difference.
    const other = { region: pick(random, ['CH', 'DE', 'AT']), hourlyRate: 88, defaultDivider: 12 }
    const inS = await openTestWorkshop('S', other, loadReports)
    const rateSnapshot = await inP(async (p) =>
      p.buildRateSnapshotFromSettings(p.useSettings.getState(), '2026-07-01T00:00:00.000Z'),
    )

    const sendReport = (id: string) =>
      inS(async (s) => {
        const job = await s.estimateRepo.get(id)
        // The amount is taken from the invoice draft, which is what S would charge. A missing line
        // becomes NaN rather than 0, so it can't pass for a real amount of zero.
        const { lines } = s.buildSubInvoiceDraft(job ? [job] : [], s.getSubPricing())
        const file = (await s.writeCompletionFile(id)) ?? undefined
        return { file, billed: lines?.[0]?.amount ?? Number.NaN }
      })
    const takeReport = (sent: { file: Blob | undefined }) =>
      inP(async (p) => {
        const imported = await p.importSubOriginatedReport(await readSentFile(p, sent))
        // Read back from storage, so `owed` rests on what the import saved.
        const job = await p.estimateRepo.get(imported?.estimateId ?? '')
        return { id: job?.id ?? '', owed: job && p.getVonSubDue(job, region).amount }
      })

    for (let round = 0; round < 8; round++) {
      // About one round in four is parking damage. Outside services and extra costs are added to
      // hail work alone.
      const isParking = random(4) === 0
      const work = isParking
        ? createParking(random)
        : { ...createHail(random, tariff), ...createOtherWork(random) }
      const id = await inS(async (s) => {
        const terms = {
          lastPaymentModel: createModel(random),
          lastParkPaymentModel: createModel(random),
        }
        const principal = { id: 1, companyName: 'P AG', senderId: 'P', encryptionKey: KEY }
        // Replaces the principal in every round, so each job starts from newly drawn terms, and
        // lets the counter rise with the round instead of restarting at 0.
        s.useMasterLists.setState({
          auftraggeber: [{ ...principal, ...terms, rateSnapshot, subRapportCounter: round }],
        })
        s.startNewJob(isParking ? 'PARKSCHADEN' : 'HAGEL')
        await s.selectJobAuftraggeber(1)
        s.changeEstimate((job) => ({ ...job, ...work, vehicle: { licensePlate: `ZH ${round}` } }))
        return (await s.saveCurrentEstimate({ suppressNavigation: true })) ?? ''
      })
      const first = await sendReport(id)
      const report = await takeReport(first)
      expect(report.owed).toBe(first.billed)

      // P edits its own copy in the editor. `owed` is reckoned after saving, because that
      // corrected amount is what S has to arrive at.
      const correction = await inP(async (p) => {
        await p.openRecordInEditor(report.id)
        p.changeEstimate((job) => correct(job, random))
        await p.saveCurrentEstimate({ suppressNavigation: true })
        const job = await p.estimateRepo.get(report.id)
        const order = { estimateId: report.id, encryptionKey: KEY }
        const file = await p.exportAuftraggeberCorrection(order)
        return { file, owed: job && p.getVonSubDue(job, region).amount }
      })
      // The correction must be imported before S sends again. The new bill then has to match what
      // P owed after its change, and P must still owe it once the second report has come in over
      // the first.
      await inS(async (s) => s.importAuftraggeberCorrection(await readSentFile(s, correction)))
      const second = await sendReport(id)
      expect(second.billed).toBe(correction.owed)
      expect((await takeReport(second)).owed).toBe(second.billed)
    }
  },
)
