/*
 * Puts into words what payment terms withhold from a subcontractor. Components that are left out
 * entirely become text keys, a partial share of the consumables becomes a note, and the suffix
 * joins both in one pair of brackets. Given the figures of a job, it mentions only what occurs
 * there.
 */
import type { TextKey } from '../../locales/types'
import type { SubCalcInput } from '../types/paymentModel'
import type { MaybeModel } from './paymentModel'
import { resolveConsumablesShare } from './subAmount'

/** Gives the text of a key, or the key itself. */
export type TextLookup = (key: string) => string

const isThere = (amount: number | undefined) => (amount ?? 0) > 0

/** What the terms leave out. With figures only what the job has. */
export function getExcludedComponentKeys(model: MaybeModel, input?: SubCalcInput): TextKey[] {
  // A flat sum is agreed as a whole, so nothing is listed as left out of it.
  if (!model || model.type === 'fixed') return []
  const isByUnits = model.type === 'aw_rate'
  // Terms by rate look at the consumables and preparation units, a percentage at their net
  // amounts.
  const consumables = isByUnits ? input?.consumables : input?.consumablesNet
  const preparation = isByUnits ? input?.preparationAW : input?.preparationCost
  const getsNoConsumables =
    model.subGetsConsumables === false || resolveConsumablesShare(model) === 0

  const keys: TextKey[] = []
  if (getsNoConsumables && (!input || isThere(consumables))) keys.push('subExclConsumablesShort')
  if (model.subGetsVorbereitung === false && (!input || isThere(preparation))) {
    keys.push('subExclVorbereitungShort')
  }
  return keys
}

/**
 * Strictly between: 50 gives 0.5 and counts, while 0 is a full exclusion and 100 none. Terms other
 * than a rate resolve to 1 and so are not partial.
 */
export function hasPartialConsumablesShare(model: MaybeModel) {
  const share = resolveConsumablesShare(model)
  return share > 0 && share < 1
}

export function getConsumablesShareNote(
  model: MaybeModel,
  lookup: TextLookup,
  input?: SubCalcInput,
): string {
  const isNoted = hasPartialConsumablesShare(model) && model?.subGetsConsumables !== false
  if (!isNoted || (input && !isThere(input.consumables))) return ''
  const key = 'subConsumablesShareNote'
  const text = lookup(key)
  // A lookup that returns the key has no text for it; then "Verbrauchsmaterial 50%" comes from the
  // German pattern.
  const note = text && text !== key ? text : 'Verbrauchsmaterial {pct}%'
  return note.replace('{pct}', String(model?.consumablesSharePct))
}

/** Such as " (exkl. Verbrauchsmaterial, exkl. Vorbereitung)". */
export function getExclusionSuffix(
  model: MaybeModel,
  lookup: TextLookup,
  input?: SubCalcInput,
  { shareNote = true }: { shareNote?: boolean } = {},
): string {
  const parts: string[] = getExcludedComponentKeys(model, input).map(lookup)
  const note = shareNote && getConsumablesShareNote(model, lookup, input)
  if (note) parts.push(note)
  return parts.length > 0 ? ` (${parts.join(', ')})` : ''
}
