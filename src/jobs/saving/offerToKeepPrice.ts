import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { ownEntry } from '../../engine/values'
import { JOB_FIELDS, listJobFields } from '../../records/jobs/jobFields'
import type { FieldRule } from '../../records/merging/fieldRules'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'
import { isFinancialChange } from '../classifyChange'
import { getEditorPayload } from '../openRecord'
import { layOnNewest } from './layOnNewest'
import { prepareJob, type SaveContext } from './saveContext'

/** As the editor names what was changed; for a panel there is no one name. */
function nameLocked({ change, pricing: { texts: t } }: SaveContext) {
  const names = change?.complianceFields.filter((name) => name !== 'totalCHF') ?? []
  return [...new Set(names.map((name) => t[ownEntry(JOB_FIELDS, name)?.label ?? 'damageInput']))]
}

/** What makes the price as it is stored, and all else as it was typed. */
function keepPrice({ id, job, stored, fromOthers, change }: SaveContext) {
  if (!stored) return undefined
  const partOf = ({ part = 'entries' }: { part?: FieldRule } = {}) => part
  const changed = change?.complianceFields.map((name) => partOf(ownEntry(JOB_FIELDS, name)))
  const names = listJobFields((field) => changed?.includes(partOf(field)))
  const { job: newest } = layOnNewest(job, stored, fromOthers)
  const locked = pickFields(getEditorPayload(stored), names)
  const currentEstimate = patchFields(newest.currentEstimate, locked)
  const prepared = prepareJob(id, { ...newest, currentEstimate }, stored)
  return isFinancialChange(prepared.change) ? undefined : prepared
}

/** Whoever has typed for minutes can't put back by hand what is locked by now. */
export async function offerToKeepPrice(save: SaveContext, number: string) {
  const { texts: t } = save.pricing
  const message = t.lockedFinancialChangeBlocked.replace('{nummer}', number)
  const kept = keepPrice(save)
  if (!kept) {
    showAlert(message)
    return 'stop'
  }
  const isWanted = await showConfirm({
    title: t.lockBannerTitle.replace('{nummer}', number),
    message: [message, nameLocked(save).join(', ')].filter(Boolean).join('\n\n'),
    confirmLabel: t.saveWithoutLocked,
    variant: 'warning',
  })
  if (!isWanted) return 'stop'
  Object.assign(save, kept)
  return undefined
}
