import { isRecord } from '../engine/values'
import { isValidDate } from '../utils/days'

const ISO_DATE_PATTERN = /^\d{4}-\d{2}-\d{2}(T.*)?$/

/** Of sets that don't tell when they were made. */
const DEFAULT_DEMO_EXPORTED_AT = '2026-05-07T10:00:00.000Z'

const DAY_MS = 86_400_000

/** As `formatDate` writes a day, on the lines of an invoice or amid the text of a mail. */
const WRITTEN_DAY = /\b(\d{2})([./])(\d{2})\2(\d{4})\b/g

/** At the beginning of a file's name. */
const ISO_DAY = /\b\d{4}-\d{2}-\d{2}\b/g

/** The moved day or time; null for any other text. */
export function shiftIsoDateString(text: string, days: number) {
  const [isDate, time] = ISO_DATE_PATTERN.exec(text) ?? []
  const moved = new Date(Date.parse(text) + days * DAY_MS)
  if (isDate === undefined || !isValidDate(moved)) return null
  return time ? moved.toISOString() : moved.toISOString().slice(0, 10)
}

const shiftWrittenDays = (text: string, days: number) =>
  text
    .replace(WRITTEN_DAY, (written, day, separator, month, year) => {
      const moved = shiftIsoDateString(`${year}-${month}-${day}`, days)
      return moved ? moved.split('-').reverse().join(separator) : written
    })
    .replace(ISO_DAY, (day) => shiftIsoDateString(day, days) ?? day)

/** Pictures are long and hold no dates. */
const shiftText = (text: string, days: number) =>
  text.startsWith('data:') ? text : (shiftIsoDateString(text, days) ?? shiftWrittenDays(text, days))

/** Moves every date within the object or list, in place. */
export function shiftIsoDatesDeep(value: unknown, days: number) {
  if (!isRecord(value) && !Array.isArray(value)) return
  const container = value as { [key: string]: unknown }
  for (const [key, inner] of Object.entries(container)) {
    if (typeof inner === 'string') container[key] = shiftText(inner, days)
    else shiftIsoDatesDeep(inner, days)
  }
}

/** The set then looks as if it had been made today: all distances between its dates stay. */
export function shiftDemoDatesToToday(set: unknown, now: Date | number = Date.now()) {
  if (!isRecord(set)) return
  const { exportedAt } = set
  const reference = Date.parse(
    typeof exportedAt === 'string' ? exportedAt : DEFAULT_DEMO_EXPORTED_AT,
  )
  const days = Math.floor((Number(now) - reference) / DAY_MS)
  if (!days) return
  shiftIsoDatesDeep(set, days)
  set.exportedAt = new Date(reference + days * DAY_MS).toISOString()
}
