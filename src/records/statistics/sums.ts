import { sum } from '../../engine/sum'

/** Amounts by currency: francs and euros make no sum. They stand in the order in which they are met. */
export type Sums = ReadonlyMap<string, number>

export function addAmount(sums: Map<string, number>, currency: string, amount: number) {
  sums.set(currency, (sums.get(currency) ?? 0) + amount)
}

/** Only for an order among many: who has the larger sum of whatever currencies comes first. */
export const rankOf = (sums: Sums) => sum([...sums.values()])
