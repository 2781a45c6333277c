import { askWhichValues } from '../../app/dialogs/valueQuestion'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { composeRecord } from './composeRecord'
import { describeClash } from './describeClash'
import { layOnNewest } from './layOnNewest'
import { prepareJob, type SaveContext } from './saveContext'

/**
 * Somebody else has changed the job since it was opened. That stands unasked, unless the user has
 * changed the same: then he decides about just that.
 */
export async function askAboutOtherVersion(save: SaveContext) {
  const { id, job, stored, clashes, pricing } = save
  if (clashes.length === 0) return undefined
  const { job: withOthers } = layOnNewest(job, stored, clashes)
  const outcomes = {
    own: composeRecord(stored, save),
    other: composeRecord(stored, prepareJob(id, withOthers, stored)),
  }
  const choices = clashes.map((clash) => ({
    ...describeClash(clash, outcomes, pricing.texts),
    who: pricing.texts.whichValueOtherWindow,
  }))
  const chosen = await askWhichValues(choices)
  if (!chosen) return 'stop'
  const fromOthers = clashes.filter((_, index) => chosen[index] === 'other')
  const { job: decided } = layOnNewest(job, stored, fromOthers)
  const decisions = choices.map(({ label, own, other }, index) => {
    const [kept, lost] = chosen[index] === 'own' ? [own, other] : [other, own]
    return fillPlaceholders(pricing.texts.whichValueDecided, { label, kept, lost })
  })
  Object.assign(save, prepareJob(id, decided, stored), { fromOthers, decisions })
  return undefined
}
