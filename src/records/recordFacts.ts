import type { StampedTable } from './merging/recordParts'
import type { TombstoneType } from './types/tombstone'

/**
 * What everybody has to know of a kind of record who stores, counts, sends or deletes it. A kind without
 * an answer says `undefined`: a default that doesn't fit would lose data and say nothing.
 */
type RecordFacts = {
  /** What the marker of a deleted one calls it. */
  marker: TombstoneType | undefined
  /** The field with the number by which people know it. */
  numberField: string | undefined
  /**
   * How the highest number is found when the next document gets one: kept with every write, or looked
   * up in the index. Devices have stored what was kept, so no further kind can join those: its numbers
   * would be given out twice. Other kinds count by themselves.
   */
  highestNumber: 'kept' | 'inIndex' | undefined
  /** In the work folder; else it is a row in the file of its table. */
  hasOwnFile: boolean
  /** The entry of a backup in which it stands. */
  backupEntry: string
  isOneForJob: boolean
  /** Whoever deletes the job deletes it too. */
  goesWithJob: boolean
  /** Other records name it. */
  isLinked: boolean
}

/** By the name of their table, in the order in which a backup has them. */
export const RECORD_FACTS = {
  estimates: {
    marker: 'estimate',
    numberField: 'reportNumber',
    highestNumber: 'kept',
    hasOwnFile: true,
    backupEntry: 'backup.json',
    isOneForJob: false,
    goesWithJob: false,
    isLinked: true,
  },
  invoices: {
    marker: 'invoice',
    numberField: 'invoiceNumber',
    highestNumber: 'kept',
    hasOwnFile: true,
    backupEntry: 'backup.json',
    isOneForJob: false,
    goesWithJob: false,
    isLinked: true,
  },
  receipts: {
    marker: 'receipt',
    numberField: 'receiptNumber',
    highestNumber: 'kept',
    hasOwnFile: true,
    backupEntry: 'backup.json',
    isOneForJob: false,
    goesWithJob: false,
    isLinked: true,
  },
  rentalAgreements: {
    marker: 'rental',
    numberField: 'rentalNumber',
    highestNumber: 'inIndex',
    hasOwnFile: true,
    backupEntry: 'backup.json',
    isOneForJob: false,
    goesWithJob: false,
    isLinked: true,
  },
  assignments: {
    marker: 'assignment',
    numberField: 'assignmentNumber',
    highestNumber: undefined,
    hasOwnFile: false,
    backupEntry: 'assignments.json',
    isOneForJob: true,
    goesWithJob: true,
    isLinked: false,
  },
  insurance_workflows: {
    marker: 'insurance_workflow',
    numberField: undefined,
    highestNumber: undefined,
    hasOwnFile: false,
    backupEntry: 'insurance_workflows.json',
    isOneForJob: true,
    goesWithJob: true,
    isLinked: false,
  },
  sub_assignments: {
    marker: 'sub_assignment',
    numberField: undefined,
    highestNumber: undefined,
    hasOwnFile: false,
    backupEntry: 'audit/sub_assignments.json',
    isOneForJob: false,
    goesWithJob: true,
    isLinked: false,
  },
  sub_billing_statements: {
    // Nobody deletes what a subcontractor holds.
    marker: undefined,
    numberField: 'statementNumber',
    highestNumber: undefined,
    hasOwnFile: false,
    backupEntry: 'audit/sub_billing_statements.json',
    isOneForJob: false,
    goesWithJob: false,
    isLinked: false,
  },
} as const satisfies Record<StampedTable, RecordFacts>

export const STAMPED_TABLES = Object.keys(RECORD_FACTS) as StampedTable[]

/** The empty text where it has none. */
export function numberOfRecord(table: StampedTable, row: object) {
  const { numberField } = RECORD_FACTS[table]
  const number: unknown = numberField && Reflect.get(row, numberField)
  return typeof number === 'string' ? number.trim() : ''
}

export type TablesWith<Facts extends Partial<RecordFacts>> = {
  [Table in StampedTable]: (typeof RECORD_FACTS)[Table] extends Facts ? Table : never
}[StampedTable]

/** The tables of all kinds of record for which these facts hold. */
export const tablesWith = <const Facts extends Partial<RecordFacts>>(facts: Facts) =>
  STAMPED_TABLES.filter((table) =>
    Object.entries(facts).every(
      ([name, value]) => RECORD_FACTS[table][name as keyof RecordFacts] === value,
    ),
  ) as TablesWith<Facts>[]

/** Each record has a file of its own in the work folder. */
export type FiledTable = TablesWith<{ hasOwnFile: true }>

/** One file of the work folder has the rows of all devices. */
export type SideTable = TablesWith<{ hasOwnFile: false }>
