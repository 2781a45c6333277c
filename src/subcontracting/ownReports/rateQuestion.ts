import type { AuftraggeberRecord, RateSnapshot } from '../../records/types/auftraggeber'
import { createQuestion } from '../../state/createQuestion'

export type CapturedRates = { rateSnapshot: RateSnapshot; prefix: string }

/** The rates of a principal who has sent none. Nothing when the user gave up. */
export const rateQuestion = createQuestion<
  { principal: AuftraggeberRecord },
  CapturedRates | undefined
>(undefined)
