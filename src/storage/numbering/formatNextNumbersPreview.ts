import type { NumberingChange } from './numberingChange'

const MOST = 3

/** The next numbers of the series that have changed, as many as a short message holds. */
export function formatNextNumbersPreview(
  changes: readonly Pick<NumberingChange, 'nextNumber'>[],
  most = MOST,
) {
  const shown = changes.slice(0, most).map(({ nextNumber }) => nextNumber)
  const others = changes.length - shown.length
  return [...shown, ...(others > 0 ? [`+${others}`] : [])].join(', ')
}
