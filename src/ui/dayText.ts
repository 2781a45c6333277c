const DAY_MONTH_YEAR = /^(\d{1,2})[./-](\d{1,2})[./-](\d{4}|\d{2})$/

/** An ISO day with the sign of the region; anything else is shown as it stands. */
export function writeDayText(day: string | undefined, sign: string): string {
  const [, year, month, date] = /^(\d{4})-(\d{2})-(\d{2})/.exec(day ?? '') ?? []
  return year ? [date, month, year].join(sign) : (day ?? '')
}

/** Nobody means an earlier one: it is a year with a digit too few. */
const FIRST_YEAR = 1900

/** The ISO day of a typed date; `undefined` for a day that doesn't exist. */
export function readDayText(text: string): string | undefined {
  const [, date = '', month = '', year = ''] =
    DAY_MONTH_YEAR.exec(text.replace(/\s/g, '').replace(/\.$/, '')) ?? []
  const day = [fullYear(year), month.padStart(2, '0'), date.padStart(2, '0')].join('-')
  return isExistingDay(day) && Number(fullYear(year)) >= FIRST_YEAR ? day : undefined
}

const fullYear = (year: string) =>
  year.length === 2 ? `${Number(year) >= 70 ? '19' : '20'}${year}` : year

/** JavaScript takes 31 February for 3 March, so the day must come back as it went in. */
function isExistingDay(day: string): boolean {
  const date = new Date(`${day}T00:00:00Z`)
  return !Number.isNaN(date.getTime()) && date.toISOString().startsWith(day)
}
