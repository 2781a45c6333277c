import type { ChosenValue } from '../../dialogs/valueQuestion'
import { groupBy } from '../../engine/groupBy'
import { trimmedText } from '../../engine/values'
import { nameOfDevice } from '../../host/sharedFiles/deviceNames'
import { priceMixedJob } from '../../jobs/pricing/priceMixedJob'
import { describeClash } from '../../jobs/saving/describeClash'
import { renewCopies } from '../../jobs/saving/renewCopies'
import type { TextTable } from '../../locales/types'
import { layPart } from '../../records/merging/layPart'
import type { PartValue, StampedRow } from '../../records/merging/mergeCopies'
import type { OpenQuestion } from '../../records/merging/questions'
import {
  RECORD_PARTS,
  type RecordParts,
  type StampedTable,
} from '../../records/merging/recordParts'
import { RECORD_FACTS, STAMPED_TABLES } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { describeAttached, isAboutAttached } from './attachedQuestion'
import { describeDetail, describeFields, type ToldDifference } from './describeFields'

/** A value that was entered on this device, and one that somebody else entered in the same place. */
export type VaultConflict = ToldDifference & {
  key: string
  /** What is decided with one answer. */
  questions: readonly OpenQuestion[]
  table: StampedTable
  id: string
  /** The number of the document. */
  number: string
  customerName: string
  /** Nothing when the folder doesn't tell. */
  otherDevice: string | undefined
  ownAt: string | undefined
  otherAt: string | undefined
  /** The one that stands until somebody decides. */
  defaultChoice: ChosenValue
}

/** Any of the records that devices share, as far as a question names it. */
type Row = StampedRow & {
  customerName?: string
  customerCompany?: string
  currency?: string
  estimateId?: string
  rapportId?: string
}

/** The first one that a record has: what a customer assigned goes by the number of the job. */
const NUMBERS = [
  ...STAMPED_TABLES.flatMap((table) => RECORD_FACTS[table].numberField ?? []),
  'rapportNumber',
]

const numberOf = (row: Row) =>
  NUMBERS.map((name) => trimmedText((row as { [name: string]: unknown })[name])).find(Boolean)

const READ: { readonly [Table in StampedTable]: (id: string) => Promise<Row | undefined> } = {
  estimates: estimateRepo.get,
  invoices: estimateRepo.getInvoice,
  receipts: estimateRepo.getReceipt,
  rentalAgreements: estimateRepo.getRental,
  assignments: async (id) => (await estimateRepo.listAssignments()).find((row) => row.id === id),
  insurance_workflows: estimateRepo.getInsuranceWorkflow,
  sub_assignments: estimateRepo.getSubAssignment,
  sub_billing_statements: estimateRepo.getSubBillingStatement,
}

/** A job with what was entered elsewhere, as it would be stored. */
export function layOnJob(job: EstimateRecord, value: PartValue, t: TextTable) {
  const context = {
    customers: useMasterLists.getState().customers,
    userSettings: useSettings.getState(),
    t,
  }
  return priceMixedJob(renewCopies(layPart('estimates', job, value)), [job], context)
}

const joinValues = (questions: readonly OpenQuestion[], side: 'kept' | 'lost'): PartValue =>
  Object.assign({}, ...questions.map((question) => question[side]))

export const lostValue = (questions: readonly OpenQuestion[]) => joinValues(questions, 'lost')

function describeInWords(
  questions: readonly OpenQuestion[],
  table: StampedTable,
  row: Row,
  isKeptOwn: boolean,
  t: TextTable,
): ToldDifference {
  const [kept, lost] = [joinValues(questions, 'kept'), lostValue(questions)]
  const [own, other] = isKeptOwn ? [kept, lost] : [lost, kept]
  const attached = questions.find(isAboutAttached)
  if (attached) return describeAttached(attached, own, other, t)
  const told = describeFields(own, other, row.currency, t)
  if (told.label || table !== 'estimates') return told
  const withLost = layOnJob(row, lost, t)
  const outcomes = isKeptOwn ? { own: row, other: withLost } : { own: withLost, other: row }
  return describeClash({ parts: questions.map(({ part }) => part), own, other }, outcomes, t)
}

/** Parts that depend on each other are decided together. */
function groupOf({ table, id, part }: OpenQuestion) {
  const { together = [] }: RecordParts = RECORD_PARTS[table]
  return `${table}:${id}:${together.includes(part) ? together.join('+') : part}`
}

/** Of several values that gave way in one place the first comes first, with all from the same copy. */
const firstToAsk = (group: readonly OpenQuestion[]) =>
  group.filter(
    ({ part, askedAt }, index) =>
      askedAt === group[0]?.askedAt && group.findIndex((other) => other.part === part) === index,
  )

/** Both sides read the same only where there is nothing to decide. */
function describe(...[questions, table, row, isKeptOwn, t]: Parameters<typeof describeInWords>) {
  const told = describeInWords(questions, table, row, isKeptOwn, t)
  if (told.own !== told.other) return told
  const [kept, lost] = [joinValues(questions, 'kept'), lostValue(questions)]
  const detail = isKeptOwn ? describeDetail(kept, lost, t) : describeDetail(lost, kept, t)
  return detail ? { ...detail, label: told.label || detail.label } : told
}

async function build(
  key: string,
  questions: readonly OpenQuestion[],
  t: TextTable,
): Promise<VaultConflict | undefined> {
  const [first] = questions
  const row = first && (await READ[first.table](first.id))
  if (!row) return undefined
  const { table, id, isKeptOwn, keptAt, lostAt } = first
  const jobId = row.estimateId ?? row.rapportId
  const job = jobId ? await estimateRepo.get(jobId) : undefined
  const told = describe(questions, table, row, isKeptOwn, t)
  return {
    ...told,
    key,
    questions,
    table,
    id,
    number: numberOf(row) ?? (job && numberOf(job)) ?? '',
    customerName: row.customerCompany || row.customerName || job?.customerName || '',
    otherDevice: await nameOfDevice(first.otherDeviceId),
    ownAt: isKeptOwn ? keptAt : lostAt,
    otherAt: isKeptOwn ? lostAt : keptAt,
    defaultChoice: isKeptOwn ? 'own' : 'other',
  }
}

/** In the order in which they came up. Where both values read the same there is nothing to decide. */
export async function buildConflicts(questions: readonly OpenQuestion[], t: TextTable) {
  const groups = [...groupBy(questions, groupOf)]
  const conflicts = await Promise.all(
    groups.map(([key, group]) => build(key, firstToAsk(group), t)),
  )
  return conflicts.filter((conflict) => conflict !== undefined)
}
