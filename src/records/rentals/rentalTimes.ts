/** Times of day, in minutes since midnight. */
const DAY = 24 * 60
const FIRST_PICK_UP = 7 * 60 + 30
const LAST_PICK_UP = 20 * 60
const LAST_RETURN = 22 * 60
const STEP = 30
/**
 * Least time between pick-up and the first return on offer, unless the last return of the day
 * comes sooner.
 */
const SHORTEST = 60

/** Null for what is no time of day. */
export function parseTimeOfDay(text: string | null | undefined) {
  // A text that fails the pattern leaves an empty list here, so both parts are undefined.
  const [, hour, minute] = /^(\d{1,2}):(\d{2})$/.exec(text?.trim() ?? '') ?? []
  if (hour === undefined || minute === undefined) return null
  return Number(hour) < 24 && Number(minute) < 60 ? Number(hour) * 60 + Number(minute) : null
}

export function formatMinutesOfDay(minutes: number) {
  // The remainder of a negative number is negative in JavaScript, hence the second round: -30
  // becomes 1410, which is 23:30.
  const ofDay = ((Math.round(minutes) % DAY) + DAY) % DAY
  const [hour, minute] = [Math.floor(ofDay / 60), ofDay % 60]
  return `${String(hour).padStart(2, '0')}:${String(minute).padStart(2, '0')}`
}

export function buildTimeSlots(from = FIRST_PICK_UP, to = LAST_PICK_UP, step = STEP): string[] {
  // The start itself is a slot, hence the + 1: from 450 to 1200 in steps of 30 gives 25 + 1 = 26.
  const count = step > 0 ? Math.max(0, Math.floor((to - from) / step) + 1) : 0
  return Array.from({ length: count }, (_, slot) => formatMinutesOfDay(from + slot * step))
}

export const rentalStartTimeSlots = () => buildTimeSlots()

const earliestReturn = (start: number) => Math.min(start + SHORTEST, LAST_RETURN)

/** On the day of the pick-up only after it. */
export function rentalEndTimeSlots(startTime: string | undefined, sameDay: boolean) {
  // A start time that can't be read counts like a return on another day and gives the full list.
  const start = sameDay ? parseTimeOfDay(startTime) : null
  return buildTimeSlots(start === null ? FIRST_PICK_UP : earliestReturn(start), LAST_RETURN)
}

export function defaultRentalEndTime(startTime: string | undefined) {
  const start = parseTimeOfDay(startTime)
  return start === null ? undefined : formatMinutesOfDay(earliestReturn(start))
}

/** In hours; null for what is no full half hour. */
export function formatHalfHourDuration(minutes: number) {
  // Written as a negation so that NaN ends here, too.
  if (!(minutes > 0) || minutes % 30 !== 0) return null
  const hours = Math.floor(minutes / 60)
  return `${hours || ''}${minutes % 60 === 0 ? '' : '½'}`
}
