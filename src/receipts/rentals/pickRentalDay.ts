/** Which end of the period the next tap sets. */
export type RentalDayField = 'start' | 'end'

export type PickedPeriod = {
  startDate: string | undefined
  endDate: string | undefined
  field: RentalDayField
}

/** A tap on a day. One before the start begins anew. */
export function pickRentalDay(day: string, { startDate, endDate, field }: PickedPeriod) {
  const isStart = field === 'start' || !startDate || day < startDate
  if (!isStart) return { startDate, endDate: day, field }
  const end = field === 'start' && endDate && endDate >= day ? endDate : undefined
  return { startDate: day, endDate: end, field: end ? 'start' : 'end' } satisfies PickedPeriod
}
