import { hasPricedDemontageItems } from '../../engine/extras'
import { pickDemontageTechnicianDefault } from '../../engine/technicians/technicians'
import type { DemontageItem } from '../../engine/types'
import { getSubFlags } from '../../jobs/subFlags'
import { personFullName } from '../../records/contacts/personFullName'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'
import { patchFields } from '../../utils/patchFields'

type DemontageTechnician = Pick<JobPayload, 'demontageTechniker'>

/** Who removes the parts when nobody was named: the technicians of the job, else the owner. */
function defaultTechnician({ techniker, demontageTechniker }: JobPayload): DemontageTechnician {
  const { isAuftraggeberSub } = getSubFlags(useOpenJob.getState())
  const candidate = techniker?.trim() || personFullName(useSettings.getState())
  const name = pickDemontageTechnicianDefault(
    demontageTechniker,
    undefined,
    candidate,
    !isAuftraggeberSub,
  )
  return name === undefined ? {} : { demontageTechniker: name }
}

/** What the job takes over with a change of a panel that holds removal work. */
export function demontageTechnicianPatch(
  job: JobPayload,
  patch: Partial<JobPanel>,
): DemontageTechnician {
  return (patch.demontageAW ?? 0) > 0 ? defaultTechnician(job) : {}
}

/** Takes the list of removal work into the job; an emptied list is no list. */
export function commitDemontageItems(demontageItems: DemontageItem[] | undefined) {
  const isPriced = hasPricedDemontageItems({ demontageItems })
  changeEstimate((job) =>
    patchFields(job, { demontageItems, ...(isPriced && defaultTechnician(job)) }),
  )
}
