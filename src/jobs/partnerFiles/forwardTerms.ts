import type { AssignmentTerms } from '../../records/types/partnerWork'

/** For what a report is done that another subcontractor has passed on. */
export type ForwardTerms = Omit<AssignmentTerms, 'agreedAmount'> & {
  /** Those that hold for the principal anyway, or entered for this report. */
  source: 'standing' | 'entered'
}
