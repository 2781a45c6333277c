/*
 * Prices one hail-damaged car with each hail engine, and a small parking job with the parking
 * engine, beside a plain loop over the same dent counts. Every engine is wrapped as a function
 * that returns its gross price, so all go through the same check and the same clock. The fastest
 * round of the engine and of the loop are reported together, and the limit is a ratio of the two,
 * which depends less on the machine than a time would.
 */
import { calculateAustrianEstimate } from '../src/engine/hail/austrianEngine'
import { calculateBvatEstimate } from '../src/engine/hail/bvatEngine'
import { calculateEstimate } from '../src/engine/hail/calculateEstimate'
import { HAIL_PANELS } from '../src/engine/hail/hailPanels'
import { HAIL_PROFILES } from '../src/engine/hail/swissTariffs'
import { calculateUpexEstimate } from '../src/engine/hail/upexEngine'
import { calculateParkDamageForRecord } from '../src/engine/parking/parkDamage'
import { report } from './shared/report'

// The editor prices the open job at every key.

/** Times as long as a plain loop takes for the same dents. */
const ALLOWED = 1.5
/**
 * With batches of 200, each engine prices its job 8,000 times while the clock runs.
 */
const ROUNDS = 40
/**
 * One pricing may be too short for the clock, so a batch is timed as a whole and divided.
 */
const BATCH = 200

/** A car after a hailstorm: dents on all panels, some aluminium, extras and a discount. */
const job = {
  calcRuleVersion: 6,
  discountUsed: 10,
  panels: HAIL_PANELS.map(({ id, nameKey, defaultGlue }, index) => ({
    id,
    nameKey,
    glueTech: defaultGlue,
    aluminium: id === 'hood',
    dentSizes: { small: 20 + 7 * index, medium: 3 + index, large: index % 4 },
    bvatDentCounts: { s10: 10 + 3 * index, s20: 5 + index, s30: index % 4 },
    upexBands: { c10: 2, c20: 4 + index, c30: 3, cOver30: index % 3 },
  })),
  teilePreiseEnabled: true,
  beschaedigteTeile: 'Zierleiste\nAntenne',
  beschaedigteTeilePreise: { Zierleiste: 84.5, Antenne: 39.9 },
  fremdleistungen: [{ label: 'Lackierarbeiten', price: 420 }],
  nebenkosten: [{ label: 'Anfahrt', price: 60 }],
  demontageItems: [
    { label: 'Dachverkleidung', aw: 25 },
    { label: 'Rückleuchten', amount: 80 },
  ],
}

/**
 * Parking damage has a record of its own: three panels with two dents each, and none of the fields
 * of the hail job.
 */
const parkingJob = {
  parkPricingMode: 'SMART',
  parkAnsatz: 145,
  parkDiscountPercent: 10,
  parkDamageItems: ['Tür VL', 'Tür HL', 'Seitenwand L'].map((panelName) => ({
    panelName,
    dentCount: 2,
    bvatSize: 30,
  })),
}

/**
 * These engines take the VAT in percent, 8.1, while those for BVAT and UPEX below take a fraction,
 * 0.19 or 0.21. Mixing them up would still give a price above zero, which the check further down
 * lets pass.
 */
const swiss = { region: 'CH', hourlyRate: 145, vatRate: 8.1 }
const austrian = { region: 'AT', hourlyRate: 160, vatRate: 20 }
/**
 * Only the profile differs between the two Swiss entries; car, hourly rate and VAT are the same.
 */
const priceSwissJob = (profileId: string) =>
  calculateEstimate({ ...job, profileId }, [], swiss, HAIL_PROFILES, {}).grandTotalRounded

/**
 * The keys appear in the report and in the error. Each function builds its input anew, so this
 * small cost is part of the time.
 */
const grossByEngine: Record<string, () => number> = {
  'VFFS 2025': () => priceSwissJob('vffs-2025'),
  'Zürich 2024': () => priceSwissJob('zurich-2024'),
  'BVAT 2025': () =>
    calculateBvatEstimate({
      estimate: { ...job, profileId: 'bvat_2025' },
      divider: 10,
      moneyDivider: 10,
      awRate: 145,
      vatFraction: 0.19,
      discountPercent: 10,
    }).grossAfterDiscount,
  'Austria 2025': () =>
    calculateAustrianEstimate({ ...job, profileId: 'austrian_2025' }, austrian).gross,
  UPEX: () =>
    calculateUpexEstimate({
      estimate: { ...job, profileId: 'upex_2026' },
      awRate: 145,
      vatFraction: 0.21,
      discountPercent: 10,
    }).grossAfterDiscount,
  Parking: () => calculateParkDamageForRecord(parkingJob, { region: 'CH', vatLiable: true }).gross,
}

/** A line for each count, with its price, and their sum. */
function addUpPlainly() {
  // The three groups of counts share no key, so spreading them together loses none: ten lines for
  // each panel. A count of 3 costs 3 × 12.55 = 37.65, rounded to steps of 0.05.
  const lines = job.panels.flatMap(({ id, dentSizes, bvatDentCounts, upexBands }) =>
    Object.entries({ ...dentSizes, ...bvatDentCounts, ...upexBands }).map(([size, count]) => ({
      text: `${id} ${size}`,
      price: Math.round(count * 12.55 * 20) / 20,
    })),
  )
  return lines.reduce((sum, { price }) => sum + price, 0)
}

/**
 * Gives the milliseconds for one call. The prices themselves are dropped.
 */
function timeOf(price: () => number) {
  const start = performance.now()
  for (let index = 0; index < BATCH; index += 1) price()
  return (performance.now() - start) / BATCH
}

for (const [engine, price] of Object.entries(grossByEngine)) {
  // One call before the clock shows that the engine really prices the job.
  const gross = price()
  // Written as a negation so that NaN is caught as well as zero and less. An engine that gives up
  // early would otherwise look fast.
  if (!(gross > 0)) throw new Error(`${engine}: the job costs ${gross}`)
  // In turns, so that what slows the machine down meets both. The first ones warm up.
  const rounds = Array.from(
    { length: ROUNDS },
    () => [timeOf(price), timeOf(addUpPlainly)] as const,
  )
  // Place 0 of each pair is the engine, place 1 the loop. The minimum drops the slow first rounds
  // and those that were interrupted.
  const [ours, plain] = [0, 1].map((at) => Math.min(...rounds.map((times) => times[at] ?? 0)))
  report(`a job by ${engine}`, ours ?? Number.NaN, { plain, atMost: ALLOWED })
}
