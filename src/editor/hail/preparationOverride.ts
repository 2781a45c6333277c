import type { JobPayload } from '../../records/types/estimate'

type PreparationFields = Pick<JobPayload, 'preparationAWOverride' | 'preparationManual'>

type Context = {
  /** No rule gives a preparation: a flat rate, or the customer prepares the car. */
  suppressRuleBased: boolean
  /** What the rule gives now; unknown while the user's own value is in force. */
  currentDefault: number | undefined
  storedOverride: JobPayload['preparationAWOverride']
}

/** How a typed preparation is kept. Typing what the rule gives returns the job to the rule. */
export function resolvePreparationOverride(
  value: number | undefined,
  { suppressRuleBased, currentDefault, storedOverride }: Context,
): PreparationFields {
  const cleared = { preparationAWOverride: undefined, preparationManual: undefined }
  if (value === undefined) return cleared
  const aw = Math.max(value === storedOverride ? value : Math.round(value), 0)
  if (!suppressRuleBased && aw === currentDefault) return cleared
  return { preparationAWOverride: aw, preparationManual: suppressRuleBased ? undefined : true }
}
