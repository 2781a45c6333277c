import { sum } from '../sum'

/** A share that ends on a whole cent must not lose it to a rounding error. */
const TOLERANCE = 1e-6

/**
 * Whole cents that together make the amount. Those that are left over go where most was cut off, so
 * whoever has a round share keeps it.
 */
export function splitByShares(amount: number, shares: readonly number[]): number[] {
  const total = Math.round(amount * 100)
  const exact = shares.map((share) => total * share)
  const cents = exact.map((part) => Math.floor(part + TOLERANCE))
  const cutOff = (index: number) => (exact[index] ?? 0) - (cents[index] ?? 0)
  const byRest = shares.map((_, index) => index).sort((a, b) => cutOff(b) - cutOff(a))
  const favoured = new Set(byRest.slice(0, total - sum(cents)))
  return cents.map((part, index) => (favoured.has(index) ? part + 1 : part) / 100)
}
