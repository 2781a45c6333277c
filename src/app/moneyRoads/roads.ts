import { expect, test, vi } from 'vitest'
import { generateInvoicesByPeriodSheet } from '../../accounting/sheets/generateInvoicesByPeriodSheet'
import { buildBills, contextOf } from '../../accounting/testBills'
import { listOpenInvoices } from '../../analytics/dashboard/openInvoices'
import { figuresOf } from '../../analytics/testing/figuresOf'
import { findOutstanding } from '../../documents/invoicePdf/outstanding'
import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import { createInvoiceFromJobs } from '../../invoicing/fromJobs/createInvoice'
import { recordPayment } from '../../invoicing/payments/recordPayment'
import { splitAsShown, splitJob } from '../../invoicing/split/testSplit'
import { cancelInvoice } from '../../invoicing/takingBack/cancelInvoice'
import { createCreditNote } from '../../invoicing/takingBack/createCreditNote'
import { deleteInvoices } from '../../invoicing/takingBack/deleteInvoices'
import { freshBillingForEachTest } from '../../invoicing/testBilling'
import { computeCurrencyTotals } from '../../records/invoices/currencyTotals'
import { balanceInvoices, computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { getPayer } from '../../records/invoices/paymentPlaces'
import { addPayments } from '../../records/invoices/payments'
import { sameContent } from '../../records/merging/fieldRules'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../../storage/database'
import { listAuditOutbox } from '../../storage/repository/auditOutbox'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { takeOverCopy } from '../../storage/repository/takeOverCopy'
import { todayIso } from '../../utils/days'
import { followTakenCopies } from '../../vault/scan/followTakenCopies'

vi.mock('../../dialogs/confirm', () => ({ showConfirm: async () => true }))
vi.mock('../../dialogs/notice', () => ({ showAlert: () => undefined }))
vi.mock('../../ui/toasts', () => ({ showToast: () => undefined }))
freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })

const COMPANY = { vatMode: 'company_full_deduction', selbstbehalt: 200 } as const

const receivedJob: EstimateRecord = {
  ...splitJob(1081),
  subJobOrigin: {
    ...{ auftraggeberId: 4, senderCompany: 'Beulen AG', senderTax: { region: 'CH' } },
    assignmentTerms: { currency: 'CHF', paymentModel: { type: 'fixed', fixedAmount: 425 } },
  },
}

const billWhole = async () => (await createInvoiceFromJobs(['job'])) ?? { id: '' }
const splitWith = async (choices: Parameters<typeof splitAsShown>[0], half: number) =>
  (await splitAsShown(choices))[half] ?? { id: '' }

/** Who pays, and how he was billed. */
const PAYERS = {
  customer: [splitJob(1081), billWhole],
  insurer: [splitJob(1081), () => splitWith({ selbstbehalt: 200 }, 0)],
  company: [splitJob(1081), () => splitWith(COMPANY, 1)],
  principal: [receivedJob, billWhole],
} satisfies Record<string, [EstimateRecord, () => Promise<{ id: string }>]>

const CANCELLATION = 'Falscher Betrag'

/** What becomes of the bill. */
const ROADS: Readonly<Record<string, (id: string) => Promise<unknown>>> = {
  cancelled: (id) => cancelInvoice(id, CANCELLATION, 'nothing'),
  'cancelled and replaced': (id) => cancelInvoice(id, CANCELLATION, 'replace'),
  async 'split anew'(id) {
    await cancelInvoice(id, CANCELLATION, 'nothing')
    await splitAsShown({ selbstbehalt: 300 }).catch(() => undefined)
  },
  async 'billed as a whole'(id) {
    await cancelInvoice(id, CANCELLATION, 'nothing')
    await billWhole()
  },
  async 'billed to somebody else'(id) {
    await cancelInvoice(id, CANCELLATION, 'nothing')
    await db.estimates.update('job', { customerSnapshot: { company: 'Hofer' } })
    await billWhole()
  },
  credited: (id) => createCreditNote(id, { reason: CANCELLATION }),
  // Refused once money came in.
  deleted: (id) => deleteInvoices([id]).catch(() => undefined),
}

const PAID: Readonly<Record<string, (owed: number) => number>> = {
  nothing: () => 0,
  part: () => 112.55,
  all: (owed: number) => owed,
  more: (owed: number) => owed + 50,
}

async function payHere(invoice: InvoiceRecord, amount: number) {
  const balance = computeInvoiceBalance(invoice, await estimateRepo.listInvoices())
  await recordPayment({ id: invoice.id, invoice, balance }, { amount, day: todayIso() })
}

/** Another device has the bill as it was, and its file arrives later. */
async function payElsewhere(invoice: InvoiceRecord, amount: number) {
  const version = (invoice.version ?? 0) + 1
  const { seen = {}, changes = {} } = invoice.stamps ?? {}
  const payment = { id: 'there', amount, day: todayIso(), recordedAt: new Date().toISOString() }
  const file = {
    ...addPayments(invoice, [payment]),
    version,
    stamps: {
      ...{ version, form: 1, seen: { ...seen, hall: version } },
      changes: { ...changes, payments: [version, 'hall'] as [number, string] },
    },
  }
  const outbox = await listAuditOutbox(100)
  const markers = outbox.flatMap((row) => (row.kind === 'tombstone' ? row.event : []))
  const taken = await takeOverCopy('invoices', invoice.id, file, markers)
  await followTakenCopies([{ table: 'invoices', taken, file }], markers)
}

type Receive = (pay: typeof payHere, part: number) => Promise<void>

/** The payment comes before its bill changes, while that happens, or from a device that doesn't know. */
const MEETINGS: Readonly<
  Record<string, (receive: Receive, act: () => Promise<unknown>) => Promise<unknown>>
> = {
  async 'one window'(receive, act) {
    await receive(payHere, 1)
    await act()
  },
  'two windows': (receive, act) => Promise.all([receive(payHere, 1), act()]),
  async 'two devices'(receive, act) {
    await act()
    await receive(payElsewhere, 1)
  },
  async 'two devices that both got a part'(receive, act) {
    await receive(payHere, 0.4)
    await act()
    await receive(payElsewhere, 0.6)
  },
}

/** What each screen and paper says, in whole cents. */
async function readMoney() {
  const invoices = await estimateRepo.listInvoices()
  const balances = balanceInvoices(invoices, 'CH')
  const listed = invoices.flatMap((invoice) => {
    const balance = balances.get(invoice.id)
    return balance ? [{ invoice, balance }] : []
  })
  const { CHF } = computeCurrencyTotals(listed, new Set(invoices.map(({ id }) => id)))
  const { kpis } = await figuresOf({ invoices })
  const { sheets } = generateInvoicesByPeriodSheet(buildBills(invoices), {}, contextOf('CH'))
  const journal = sheets.flatMap(({ rows }) =>
    rows.map((row) => Number(row.actualPaymentAmount ?? 0)),
  )
  const living = listed.filter(({ invoice }) => !isInvoiceCancelled(invoice))
  const reminders = living.map(async ({ invoice, balance }) => {
    const gesamttotal = balance.invoiced
    const rest = await findOutstanding(invoice, { gesamttotal } as never)
    return invoice.invoiceType === 'credit_note' ? 0 : (rest ?? gesamttotal)
  })
  const sent = invoices.map((invoice) =>
    invoice.invoiceStatus === 'Rechnung erstellt'
      ? { ...invoice, invoiceStatus: 'Rechnung zugestellt' as const }
      : invoice,
  )
  const onStartScreen = listOpenInvoices([], sent, { region: 'CH' })
  return {
    received: {
      lists: round2(CHF.received + CHF.waiting),
      analytics: round2(kpis.receivedByCurrency.get('CHF') ?? 0),
      accounting: round2(sum(journal)),
    },
    open: {
      openInAnalytics: round2(kpis.outstandingByCurrency.get('CHF') ?? 0),
      reminders: round2(sum(await Promise.all(reminders))),
      startScreen: round2(
        sum(onStartScreen.map(({ invoice }) => balances.get(invoice.id)?.outstanding ?? 0)),
      ),
    },
    owed: round2(sum(living.map(({ balance }) => Math.max(0, balance.outstanding)))),
    ofPayer: (payer: string) =>
      round2(
        sum(
          listed.map(({ invoice, balance }) =>
            getPayer(invoice) === payer ? balance.received : 0,
          ),
        ),
      ),
  }
}

async function walk(payer: keyof typeof PAYERS, road: string, share: string, meeting: string) {
  const [job, bill] = PAYERS[payer]
  await Promise.all([db.invoices, db.estimates, db.insurance_workflows].map((one) => one.clear()))
  await db.estimates.add(structuredClone(job))
  const { id = '' } = await bill()
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice) throw new Error('nothing was billed')
  const amount = round2(PAID[share]?.(invoice.totals?.gross ?? 0) ?? 0)
  let came = 0
  const receive: Receive = async (pay, part) => {
    if (amount === 0) return
    try {
      await pay(invoice, round2(amount * part))
      came = round2(came + round2(amount * part))
    } catch {
      // Whoever is refused learns that the invoice was cancelled or deleted.
    }
  }
  await MEETINGS[meeting]?.(receive, async () => ROADS[road]?.(id))
  const { received, open, owed, ofPayer } = await readMoney()
  const told = { ...received, ...open, share: ofPayer(getPayer(invoice)) }
  const expected = {
    ...{ lists: came, analytics: came, accounting: came, share: came },
    ...{ openInAnalytics: owed, reminders: owed, startScreen: owed },
  }
  return { told, expected }
}

/** One file for each payer: together they would keep one process busy long after all others are done. */
export const testMoneyRoadsOf = (payer: keyof typeof PAYERS) =>
  test('what he has paid is never lost, doubled or taken for that of another', async () => {
    const wrong: string[] = []
    for (const road of Object.keys(ROADS)) {
      for (const share of Object.keys(PAID)) {
        for (const meeting of Object.keys(MEETINGS)) {
          const { told, expected } = await walk(payer, road, share, meeting)
          if (sameContent(told, expected)) continue
          wrong.push(
            `${road}, ${share}, ${meeting}: ${JSON.stringify(told)}, not ${JSON.stringify(expected)}`,
          )
        }
      }
    }
    expect(wrong).toEqual([])
  }, 120_000)
