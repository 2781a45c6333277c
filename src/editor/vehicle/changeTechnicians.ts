import { demontageItemsAwSum } from '../../engine/extras'
import { sum } from '../../engine/sum'
import { pickDemontageTechnicianDefault } from '../../engine/technicians/technicians'
import { numberOrZero } from '../../engine/values'
import { getSubFlags } from '../../jobs/subFlags'
import { personFullName } from '../../records/contacts/personFullName'
import type { JobPayload } from '../../records/types/estimate'
import {
  rememberDemontageTechnicians,
  rememberTechnicians,
} from '../../settings/rememberTechnicians'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'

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
