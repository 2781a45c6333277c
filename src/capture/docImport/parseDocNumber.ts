import { isFiniteNumber } from '../../engine/values'
import { parseDecimal } from '../../utils/parseDecimal'

/** Signs that programs print behind a figure, such as the star of a time that was typed by hand. */
const MARKERS = /[*#+!)»dTA✓>\s]+$/

const LONGEST_FIGURE = 40

/** A printed figure. It begins and ends with a digit, so that a lone dash or "(3)" is none. */
export function parseDocNumber(value: unknown): number | undefined {
  if (typeof value === 'number') return isFiniteNumber(value) ? value : undefined
  if (typeof value !== 'string') return undefined
  const printed = value.trim()
  // Most texts are none, which their first letter tells at once.
  if (printed.length > LONGEST_FIGURE || !/^[-−\d]/.test(printed)) return undefined
  const figure = printed.replace(MARKERS, '')
  return /^[-−]?\d(?:.*\d)?$/.test(figure) ? parseDecimal(figure) : undefined
}
