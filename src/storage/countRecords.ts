/*
 * Counts the records a user would recognise as their own, by kind, and tells whether there are
 * any. Jobs and the like are counted in the database, contacts in the master lists in memory.
 */
import type { StampedTable } from '../records/merging/recordParts'
import { STAMPED_TABLES } from '../records/recordFacts'
import { db } from './database'
import { useMasterLists } from './stores/masterLists'

/** What the user would miss if it were gone. The others hang on these. */
const COUNTED = {
  estimates: 'jobs',
  invoices: 'invoices',
  receipts: 'receipts',
  rentalAgreements: 'rentals',
  assignments: undefined,
  insurance_workflows: undefined,
  sub_assignments: undefined,
  sub_billing_statements: undefined,
} as const satisfies Record<StampedTable, string | undefined>

/**
 * Follows from COUNTED: a table given a name there appears here by itself, one set to undefined
 * does not.
 */
export type RecordCounts = {
  [Name in NonNullable<(typeof COUNTED)[StampedTable]> | 'contacts']: number
}

export async function countRecords(): Promise<RecordCounts> {
  const counts = STAMPED_TABLES.flatMap((table) => {
    const name = COUNTED[table]
    // The promise is kept rather than awaited, so the counts run side by side until `Promise.all`
    // collects them. Tables without a name add nothing.
    return name ? db[table].count((count) => [name, count] as const) : []
  })
  const { customers, subcontractors, auftraggeber } = useMasterLists.getState()
  // Insurers come with the application.
  const contacts = customers.length + subcontractors.length + auftraggeber.length
  return { ...(Object.fromEntries(await Promise.all(counts)) as RecordCounts), contacts }
}

export const hasRecords = async () => Object.values(await countRecords()).some((count) => count > 0)
