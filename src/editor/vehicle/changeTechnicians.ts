import { changeEstimate, useOpenJob } from '../../app/state/openJob'
import { personFullName } from '../../data/contacts/personFullName'
import type { JobPayload } from '../../data/records/estimate'
import { useSettings } from '../../data/state/settings'
import { demontageItemsAwSum } from '../../engine/extras'
import { sum } from '../../engine/sum'
import { pickDemontageTechnicianDefault } from '../../engine/technicians/technicians'
import { numberOrZero } from '../../engine/values'
import { getSubFlags } from '../../jobs/subFlags'
import {
  rememberDemontageTechnicians,
  rememberTechnicians,
} from '../../settings/rememberTechnicians'

/** Names on the job of another workshop are not this one's team. */
const isOwnTeam = () => !getSubFlags(useOpenJob.getState()).isAuftraggeberSub

/** Whoever repairs the car also removes its parts, unless somebody else was named for that. */
export function changeTechnicians(techniker: string) {
  const isOwn = isOwnTeam()
  if (isOwn) rememberTechnicians(techniker, useOpenJob.getState().currentEstimate.techniker)
  const owner = personFullName(useSettings.getState())
  changeEstimate((job) => {
    const demontageTechniker = pickDemontageTechnicianDefault(
      job.demontageTechniker,
      job.techniker?.trim() || owner,
      techniker.trim() || owner,
      isOwn && hasDemontageWork(job),
    )
    return { ...job, techniker, ...(demontageTechniker !== undefined && { demontageTechniker }) }
  })
}

export function changeDemontageTechnicians(demontageTechniker: string) {
  const { currentEstimate } = useOpenJob.getState()
  if (isOwnTeam())
    rememberDemontageTechnicians(demontageTechniker, currentEstimate.demontageTechniker)
  changeEstimate((job) => ({ ...job, demontageTechniker }))
}

function hasDemontageWork(job: JobPayload) {
  const panels = [...(job.panels ?? []), ...(job.customPanels ?? [])]
  const units = panels.map(({ demontageAW }) => numberOrZero(demontageAW))
  return sum(units) + demontageItemsAwSum(job) > 0
}
