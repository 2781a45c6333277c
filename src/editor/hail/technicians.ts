import { useMemo } from 'react'
import { buildTechnicianInitials } from '../../engine/technicians/technicianInitials'
import { findTechnicianIndex, parseTechnicianList } from '../../engine/technicians/technicians'
import type { Maybe } from '../../engine/types'
import { useSubFlags } from '../../jobs/subFlags'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { patchPanel } from './panelChanges'

/** The technicians among whom the work can be shared out; none where there is nothing to share. */
export function useAssignableTechnicians() {
  const techniker = useOpenJob((job) => job.currentEstimate.techniker)
  const { isAuftraggeberSub } = useSubFlags()
  return useMemo(() => {
    const names = parseTechnicianList(techniker)
    const isAssignable = names.length >= 2 && !isAuftraggeberSub
    return isAssignable ? { names, initials: buildTechnicianInitials(names) } : undefined
  }, [techniker, isAuftraggeberSub])
}

/** Unassigned, first, second, ..., last, unassigned; a name that left the job counts as none. */
export function nextTechnician(value: Maybe<string>, names: readonly string[]): string | undefined {
  const index = findTechnicianIndex(value, names)
  return index === null ? names[0] : names[index + 1]
}

/** Gives one technician all panels that none of the others has. Nobody repairs a new part. */
export function assignRest(job: JobPayload, name: string, names: readonly string[]): JobPayload {
  const isLeft = ({ neuTeil, techniker }: JobPanel) =>
    !neuTeil && findTechnicianIndex(techniker, names) === null
  return assignPanels(job, isLeft, name)
}

export const shareAllPanels = (job: JobPayload) => assignPanels(job, () => true, undefined)

function assignPanels(
  job: JobPayload,
  isMeant: (panel: JobPanel) => boolean,
  techniker: string | undefined,
) {
  return [...(job.panels ?? []), ...(job.customPanels ?? [])]
    .filter(isMeant)
    .reduce((changed, { id = '' }) => patchPanel(changed, id, { techniker }), job)
}
