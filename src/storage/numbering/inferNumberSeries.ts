import { isCounter } from './highestNumbers'

type FoundSeries = {
  /** What stands before the last hyphen. */
  stem: string
  /** The next number to issue. */
  counter: number
  padWidth: number
  /** 0 when the year has just changed. */
  observedMax: number
  yearRolledOver: boolean
  /** A stored number that led to the result. */
  sampleObserved: string
}

type Numbered = { number: string; stem: string; digits: string }

/** The two digits of a year at the end of a stem. */
const YEAR_TAIL = /-(\d{2})$/

export const stemWithoutYear = (stem: string) => stem.replace(YEAR_TAIL, '')

const yearOf = (stem: string) => Number(YEAR_TAIL.exec(stem)?.[1] ?? -1)

function splitNumber(number: unknown): Numbered[] {
  const parts = typeof number === 'string' ? /^(.*)-(\d+)$/.exec(number) : null
  const [text = '', stem = '', digits = ''] = parts ?? []
  return parts && isCounter(Number(digits)) ? [{ number: text, stem, digits }] : []
}

/** The first met wins a tie. */
function mostFrequent(texts: readonly string[]) {
  const counts = new Map<string, number>()
  for (const text of texts) counts.set(text, (counts.get(text) ?? 0) + 1)
  return [...counts].reduce((most, entry) => (entry[1] > most[1] ? entry : most), ['', 0])[0]
}

const padWidthOf = (numbers: readonly Numbered[]) =>
  numbers.reduce((width, { digits }) => Math.max(width, digits.length), 3)

function runningSeries(stem: string, numbers: readonly Numbered[]): FoundSeries {
  const counters = numbers.map(({ digits }) => Number(digits))
  const observedMax = counters.reduce((max, counter) => Math.max(max, counter), 0)
  return {
    stem,
    counter: observedMax + 1,
    padWidth: padWidthOf(numbers),
    observedMax,
    yearRolledOver: false,
    sampleObserved: numbers[counters.indexOf(observedMax)]?.number ?? '',
  }
}

/** The first number of the new year is still to come; it is written like those of the last one. */
function seriesOfNewYear(stem: string, numbers: readonly Numbered[]): FoundSeries {
  const lastYear = numbers.reduce((latest, { stem: other }) => Math.max(latest, yearOf(other)), -1)
  const ofLastYear = numbers.filter((number) => yearOf(number.stem) === lastYear)
  return {
    stem,
    counter: 1,
    padWidth: padWidthOf(ofLastYear),
    observedMax: 0,
    yearRolledOver: true,
    sampleObserved: ofLastYear.at(-1)?.number ?? '',
  }
}

/** How a list of given numbers goes on; null when none of them ends in a counter. */
export function inferNumberSeries(
  numbers: readonly unknown[],
  currentYear: number,
): FoundSeries | null {
  const numbered = numbers.flatMap(splitNumber)
  if (numbered.length === 0) return null

  const withYear = numbered.filter(({ stem }) => YEAR_TAIL.test(stem))
  if (withYear.length === 0) {
    const stem = mostFrequent(numbered.map((number) => number.stem))
    return runningSeries(
      stem,
      numbered.filter((number) => number.stem === stem),
    )
  }
  const base = mostFrequent(withYear.map(({ stem }) => stemWithoutYear(stem)))
  const stem = `${base}-${String(currentYear % 100).padStart(2, '0')}`
  const ofThisYear = withYear.filter((number) => number.stem === stem)
  if (ofThisYear.length > 0) return runningSeries(stem, ofThisYear)
  return seriesOfNewYear(
    stem,
    withYear.filter((number) => stemWithoutYear(number.stem) === base),
  )
}
