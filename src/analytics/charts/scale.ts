const FACTORS = [1, 2, 5, 10]

/**
 * Round steps from 0, up to the next one above all bars. Those that hang below need none of their own:
 * a small credit note would push everything up.
 */
export function listTicks(lowest: number, highest: number, wanted = 5): number[] {
  const span = Math.max(0, highest) - Math.min(0, lowest)
  if (!(span > 0)) return [0]
  const size = 10 ** Math.floor(Math.log10(span / wanted))
  const step = size * (FACTORS.find((factor) => (size * factor * wanted) / span >= 1) ?? 10)
  const first = Math.ceil(Math.min(0, lowest) / step)
  const last = Math.ceil(Math.max(0, highest) / step)
  return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step)
}

/** From one label to the next, in months that people count in. */
const LABEL_STEPS = [1, 2, 3, 6, 12, 24, 60, 120]

/** As many months between two labels as leave each its room. */
export const getLabelStep = (monthWidth: number, labelWidth: number) =>
  LABEL_STEPS.find((step) => step * monthWidth >= labelWidth) ?? 120
