import type { ReactNode } from 'react'
import { NOTHING } from '../../records/jobs/dashboardLabels'

type Props = {
  customer: string
  plate: string
  vehicle: string
  onOpen: () => void
  /** Stands at the right. */
  children: ReactNode
}

/** The phone shows a row as the lists do: who, then which car. Without cells, nobody needs a dash. */
export const DashboardCard = ({ customer, plate, vehicle, onOpen, children }: Props) => (
  <div className="flex items-center gap-3">
    <div className="min-w-0 flex-1">
      <button
        type="button"
        className="block max-w-full truncate text-left font-semibold"
        onClick={onOpen}
      >
        {customer}
      </button>
      <p className="text-ink-soft truncate">
        {plate !== NOTHING && <span className="text-ink mr-2">{plate}</span>}
        {vehicle !== NOTHING && vehicle}
      </p>
    </div>
    {children}
  </div>
)
