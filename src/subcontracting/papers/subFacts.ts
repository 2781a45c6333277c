import type { SubcontractorSnapshot } from '../../records/types/subAssignment'

/** What papers say of a subcontractor beside his name. */
export const SUB_FACTS = [
  'contactPerson',
  'email',
  'phone',
  'street',
  'postalCode',
  'city',
  'state',
  'country',
  'vatNumber',
] as const satisfies readonly (keyof SubcontractorSnapshot)[]
