import { createQuestion } from '../../app/state/createQuestion'
import type { AuftraggeberRecord, RateSnapshot } from '../../data/records/auftraggeber'

export type CapturedRates = { rateSnapshot: RateSnapshot; prefix: string }

/** The rates of a principal who has sent none. Nothing when the user gave up. */
export const rateQuestion = createQuestion<
  { principal: AuftraggeberRecord },
  CapturedRates | undefined
>(undefined)
