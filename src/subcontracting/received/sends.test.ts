/*
 * Runs a stored job through describeReceivedJob and listSends and compares the offered sends as
 * short strings, so that order, done state and blocking are checked in one go. A case names only
 * the facts in which it departs from a plain job with a fixed amount of 425. The helper list
 * builds job, origin and bill from these facts, and the table at the end gives the sends expected
 * for each.
 */
import { expect, test } from 'vitest'
import type { DocumentStatus } from '../../engine/documentTypes'
import { de } from '../../locales/de'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { describeReceivedJob } from './describeReceivedJob'
import { listSends } from './sends'

const PRICING = { customers: [], userSettings: { region: 'CH' }, principals: [], t: de.t }

type Case = {
  job?: Partial<EstimateRecord>
  origin?: SubJobOrigin
  note?: string
  invoiceStatus?: DocumentStatus
  /** Of the job on its bill. */
  billed?: number
}

/**
 * The bill is in the list in each case, but the job points to it only where a case sets invoiceId.
 */
function list({
  job,
  origin,
  note = '',
  invoiceStatus = 'Rechnung zugestellt',
  billed = 425,
}: Case) {
  // The origin is spread last and not merged deeply, so assignmentTerms: {} removes the fixed
  // amount altogether; the amount is then 0 and the invoice is blocked.
  const subJobOrigin: SubJobOrigin = {
    senderEmail: 'office@beulen.example',
    assignmentTerms: { paymentModel: { type: 'fixed', fixedAmount: 425 } },
    ...origin,
  }
  const received = describeReceivedJob(
    { id: 'a', status: 'Neu', customerSnapshot: { company: 'Huber' }, subJobOrigin, ...job },
    [{ id: 'i', invoiceStatus, lines: [{ jobId: 'a', amount: billed }] }],
    PRICING,
  )
  if (!received) throw new Error('There is no principal')
  const write = ({ id, isDone, isBlocked }: ReturnType<typeof listSends>[number]) =>
    `${id}${isDone ? ' ✓' : ''}${isBlocked ? ' ✗' : ''}`
  // An outdated bill counts as replaceable here. With 380 billed against 425 the invoice therefore
  // loses its ✓ and is offered first again.
  return listSends(received, note, de.t, received.isBillOutdated).map(write)
}

const OWN = { subOriginKind: 'sub_originated' } as const
const CHANGED = { completionChangeNote: 'More dents' }
const TOLD = { completionReportSentAt: '2026-07-01T10:00:00.000Z' }

// An own report with status Neu that is neither told nor billed is not billable yet, so only
// principal and customer remain; In Arbeit adds the invoice in front. Done sends move to the end,
// the others keep their order.
test.each<[string, Case, string[]]>([
  ['a job as it came', {}, ['invoice', 'customer']],
  ['a changed one needs a note', { job: CHANGED }, ['invoice ✗', 'customer']],
  ['with its note', { job: CHANGED, note: 'More dents' }, ['invoice', 'customer']],
  ['once the principal knows', { job: { ...CHANGED, ...TOLD } }, ['invoice', 'customer']],
  [
    'what was changed after that has a note too',
    { job: { ...CHANGED, ...TOLD, completionSentFinal: false } },
    ['invoice ✗', 'customer'],
  ],
  ['without an amount', { origin: { assignmentTerms: {} } }, ['invoice ✗', 'customer']],
  [
    'a bill goes out again without one',
    { job: { ...TOLD, invoiceId: 'i' }, origin: { assignmentTerms: {} } },
    ['customer', 'invoice ✓'],
  ],
  [
    'a bill whose mail failed',
    { job: { invoiceId: 'i' }, invoiceStatus: 'Rechnung erstellt' },
    ['invoice', 'customer'],
  ],
  [
    'a bill that lacks a later change is replaced, with a new note',
    { job: { ...CHANGED, ...TOLD, invoiceId: 'i', changedAfterInvoice: true }, billed: 380 },
    ['invoice ✗', 'customer'],
  ],
  [
    'a change that costs nothing leaves it as it is',
    { job: { ...CHANGED, ...TOLD, invoiceId: 'i', changedAfterInvoice: true } },
    ['customer', 'invoice ✓'],
  ],
  [
    'no contact with the customer',
    { origin: { permissions: { noCustomerContact: true } } },
    ['invoice'],
  ],
  ['no address of the principal', { origin: { senderEmail: '' } }, ['customer']],
  ['an own report is first told', { origin: OWN }, ['principal', 'customer']],
  [
    'and billed once it is begun',
    { job: { status: 'In Arbeit' }, origin: OWN },
    ['invoice', 'principal', 'customer'],
  ],
])('%s', (_, facts, sends) => expect(list(facts)).toEqual(sends))
