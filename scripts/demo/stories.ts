/*
 * Lists what happens in the demo business and when, as events that each hold a moment and the step
 * to run. Tables give the days on which jobs were written, repaired or planned, and helpers turn
 * them into events per job; notes, mails, bills and payments are listed by hand with fixed story
 * numbers. Nothing runs while the list is made. The list is not in order of time, so the player
 * has to sort it, and the times must put a job's writing before its other steps and its bill
 * before anything done with the invoice.
 */
import type { Business } from './business'
import * as step from './steps'

/** So many days before the business is loaded, by the clock of the workshop. */
type Moment = readonly [day: number, time: string]

/**
 * The step is a function and not a promise, so it starts only once the clock has been set to its
 * moment.
 */
export type Event = { at: Moment; run: () => Promise<unknown> }

const at = (day: number, time: string, run: () => Promise<unknown>): Event => ({
  at: [day, time],
  run,
})

/** Jobs of which a photo shows the damage from near. */
const WITH_DETAIL = [14, 15, 16, 17, 19, 20, 21, 22, 24, 25, 26, 27, 29, 30]

/**
 * '08:00' and 55 give 480 + 55 = 535 minutes, so '08:55'. There is no turn to the next day: the
 * result must stay below 24:00.
 */
const addMinutes = (time: string, minutes: number) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number)
  const sum = hour * 60 + minute + minutes
  return `${String(Math.floor(sum / 60)).padStart(2, '0')}:${String(sum % 60).padStart(2, '0')}`
}

/** When each job was written down. */
const WRITTEN: { readonly [story: number]: Moment } = {
  1: [30, '08:00'],
  2: [29, '08:00'],
  3: [27, '08:00'],
  4: [26, '08:00'],
  5: [24, '08:00'],
  6: [23, '09:00'],
  7: [21, '09:00'],
  8: [20, '09:00'],
  9: [18, '09:00'],
  10: [17, '09:00'],
  11: [15, '09:00'],
  12: [14, '09:00'],
  13: [12, '09:00'],
  14: [11, '09:00'],
  15: [9, '09:00'],
  16: [80, '11:00'],
  17: [75, '11:00'],
  18: [72, '11:00'],
  19: [69, '11:00'],
  20: [66, '11:00'],
  21: [63, '11:00'],
  22: [60, '11:00'],
  23: [84, '09:00'],
  24: [73, '10:00'],
  25: [70, '10:00'],
  26: [15, '10:00'],
  27: [11, '10:00'],
  28: [7, '09:00'],
  29: [3, '09:00'],
  30: [48, '09:00'],
}

/** When the repair began and when it was done. After hail, cars wait for weeks. */
const REPAIRED: { readonly [story: number]: readonly [begun: number, done?: number] } = {
  9: [18],
  11: [15],
  12: [14],
  13: [12, 9],
  14: [11, 7],
  15: [9, 7],
  16: [39, 34],
  17: [33, 29],
  18: [8, 4],
  19: [6, 2],
  20: [12, 8],
  21: [3, 2],
  22: [7, 6],
  23: [74, 70],
  24: [50, 46],
  25: [47, 43],
  26: [13, 10],
  27: [10],
  28: [6],
  30: [27, 24],
}

/** So many days after the business is loaded, some cars are expected that nobody has begun yet. */
const PLANNED: { readonly [story: number]: number } = { 5: 1, 7: 2, 6: 4 }

/** In Australia the partner has done his work and was paid. */
const delegatedStory = ({ region }: Business) => (region === 'AU' ? 16 : 10)

/**
 * Three events per job: written, photos ten minutes later, and later entries the next day, 55
 * minutes after the hour of writing. A job must be written at least two days before loading, or
 * that last event would fall on the loading day, which the player refuses.
 */
function listJobEvents(business: Business, story: number): Event[] {
  const [day, time] = WRITTEN[story] ?? [0, '']
  const planned = PLANNED[story]
  // The delegated job is written and assigned in one go, so it gets no planned repair day.
  const write = () =>
    story === delegatedStory(business)
      ? step.writeForPartner(business, story)
      : step.writeJob(business, story, planned && day + planned)
  const hasDetail = WITH_DETAIL.includes(story)
  return [
    at(day, time, write),
    at(day, addMinutes(time, 10), () => step.addPhotos(business, story, { hasDetail })),
    at(day - 1, addMinutes(time, 55), () => step.editLater(business, story)),
  ]
}

/**
 * A job without a row in REPAIRED gives no events, and one without a second day stays in work.
 */
function listRepair(story: number): Event[] {
  const [begun, done] = REPAIRED[story] ?? []
  const [writtenOn, time = ''] = WRITTEN[story] ?? []
  if (begun === undefined) return []
  // On the day of writing, work starts an hour after it, as 07:30 would come before the job
  // exists. Job 9, written at 09:00, starts at 10:00; job 18, begun weeks later, at 07:30.
  const start = begun === writtenOn ? addMinutes(time, 60) : '07:30'
  return [
    at(begun, start, () => step.setStatus(story, 'In Arbeit')),
    ...(done === undefined ? [] : [at(done, '16:40', () => step.setStatus(story, 'Erledigt'))]),
  ]
}

/** From the first call to the last payment, the days are the same in all regions. */
export function listStories(business: Business): Event[] {
  const { texts, region, jobs } = business
  // The keys are text and the tables and steps use numbers. The events below name fixed stories,
  // so jobs must contain them or their steps throw.
  const stories = Object.keys(jobs).map(Number)
  const isAustralian = region === 'AU'
  // Keep the gaps within a story when moving a line: 16 is approved, billed, sent and then paid.
  // Jobs 24 and 25 share one invoice, which is sent once, through 24. Job 14 is settled five
  // minutes before it is handed over.
  return [
    ...stories.flatMap((story) => listJobEvents(business, story)),
    // A delegated job follows the work of the subcontractor.
    ...(isAustralian ? [at(17, '10:00', () => step.setStatus(10, 'In Arbeit'))] : []),
    ...stories.filter((story) => story !== delegatedStory(business)).flatMap(listRepair),

    at(30, '17:45', () => step.writeNote(1, texts.appointmentMoved)),
    at(29, '16:10', () => step.sendJob(2)),
    at(26, '16:20', () => step.sendJob(4)),
    at(23, '08:20', () => step.writeNote(5, texts.carEmptied)),
    at(18, '17:30', () => step.writeNote(9, texts.unsureAboutGlue)),
    at(11, '07:50', () => step.writeNote(13, texts.acceptedByMail)),
    ...(region === 'CH' ? listInsuranceCase(business) : []),
    ...(isAustralian ? listPaidPartner() : [at(17, '09:30', () => step.orderWork(10))]),

    at(2, '09:00', () => step.settle(business, 15, 'cash')),
    at(2, '09:40', () => step.settle(business, 14, 'transfer')),
    at(2, '09:45', () => step.handOver(business, 14)),

    at(78, '11:00', () => step.approve(business, 16)),
    at(31, '09:00', () => step.bill([16])),
    at(31, '10:30', () => step.sendInvoice(16)),
    at(10, '13:00', () => step.receivePayment(16)),

    at(26, '09:00', () => step.bill([17])),
    at(26, '10:30', () => step.sendInvoice(17)),
    at(22, '14:00', () => step.callOff(17, texts.wrongVehicle)),

    at(66, '09:00', () => step.bill([23])),
    at(66, '10:30', () => step.sendInvoice(23)),
    at(21, '09:00', () => step.remind(23, '1. Mahnung')),
    at(6, '09:00', () => step.remind(23, '2. Mahnung')),

    at(41, '09:00', () => step.bill([24, 25])),
    at(41, '10:30', () => step.sendInvoice(24)),

    at(22, '09:00', () => step.bill([30])),
    at(22, '10:30', () => step.sendInvoice(30)),
    at(1, '13:00', () => step.receivePayment(30)),

    at(6, '09:20', () => step.bill([20])),
    at(6, '10:30', () => step.sendInvoice(20)),
    at(5, '09:00', () => step.bill([22])),
    at(5, '10:30', () => step.sendInvoice(22)),
    at(2, '11:00', () => step.bill([18])),
    at(1, '09:00', () => step.bill([21])),
    at(1, '10:30', () => step.sendInvoice(21)),
    at(1, '11:00', () => step.bill([19])),
  ]
}

/**
 * Used for Switzerland only. The case is opened half an hour after job 6 is written, and the
 * assignment is signed two hours before the claim goes out, because the claim mail attaches it.
 */
const listInsuranceCase = (business: Business): Event[] => [
  at(23, '09:30', () => step.openCase(6)),
  at(21, '09:00', () => step.assignClaim(business, 6, 4)),
  at(21, '11:00', () => step.sendClaim(6)),
]

/** Done and paid before the customer gets his bill. */
const listPaidPartner = (): Event[] => [
  at(80, '11:40', () => step.orderWork(16)),
  at(77, '16:00', () => step.finishPartnerWork(16)),
  at(77, '16:30', () => step.stateToPartner(16)),
  at(63, '09:00', () => step.payPartner(16)),
]
