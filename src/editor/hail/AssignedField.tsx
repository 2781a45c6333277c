import type { ReactNode } from 'react'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import { useOpenJob } from '../../state/openJob'
import { patchEstimate } from '../shared/patchEstimate'
import { TechnicianBadge } from './TechnicianBadge'

type Props = {
  subject: string
  /** The field of the job that names who does this work. */
  assignee: 'vorbereitungTechniker' | 'materialTechniker'
  /** There is something to assign. */
  isBilled: boolean
  children: ReactNode
}

/** A figure of the price with its technician beside it. A flat rate isn't shared out. */
export function AssignedField({ subject, assignee, isBilled, children }: Props) {
  const name = useOpenJob((job) => job.currentEstimate[assignee])
  const isFlatRate = useOpenJob((job) => isPauschalRecord(job.currentEstimate))
  return (
    <div className="relative">
      {children}
      {isBilled && !isFlatRate && (
        <span className="h-control absolute top-0 right-(--field-width) mr-2 flex items-center">
          <TechnicianBadge
            look="bare"
            subject={subject}
            value={name}
            onChange={(next) => patchEstimate({ [assignee]: next })}
          />
        </span>
      )}
    </div>
  )
}
