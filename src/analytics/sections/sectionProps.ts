import type { TechnicianKind } from '../../records/statistics/technicianPayout'
import type { AnalyticsResult } from '../figures/computeFigures'

/** A technician whose jobs somebody wants to see. */
export type TechnicianTarget = { name: string; kind: TechnicianKind }

export type SectionProps = {
  figures: AnalyticsResult
  onOpenTechnician: (technician: TechnicianTarget) => void
}
