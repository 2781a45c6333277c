import type { SubAssignment } from '../types/subAssignment'

/** The steps that the screens draw, as keys of their texts. */
export const SUB_WORK_STEPS = [
  'subWorkZugewiesen',
  'subWorkInArbeit',
  'subWorkErledigt',
  'subPayBezahlt',
] as const

/** Those of a report that the subcontractor wrote himself. */
export const SUB_PAYMENT_STEPS = ['subStateOffen', 'subStateBezahlt'] as const

/** Which step a delegation has reached, counted from 1; -1 once it is cancelled. */
export function subWorkStepRank(
  workStatus: SubAssignment['workStatus'],
  paymentStatus: SubAssignment['paymentStatus'],
) {
  if (workStatus === 'Storniert') return -1
  if (paymentStatus === 'Bezahlt') return 4
  if (workStatus === 'Erledigt') return 3
  return workStatus === 'In Arbeit' ? 2 : 1
}

const FIRST_HOUR = 6
const LAST_HOUR = 20

const writeTime = (quarters: number) => {
  const hour = String(Math.floor(quarters / 4)).padStart(2, '0')
  return `${hour}:${String((quarters % 4) * 15).padStart(2, '0')}`
}

export const APPOINTMENT_TIMES: readonly string[] = Array.from(
  { length: (LAST_HOUR - FIRST_HOUR) * 4 + 1 },
  (_, index) => writeTime(FIRST_HOUR * 4 + index),
)
