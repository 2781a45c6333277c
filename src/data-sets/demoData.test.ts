import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { addSwissInsurers } from '../addressbook/insurers/seedSwissInsurers'
import { DEFAULT_UNBILLED_THRESHOLD_DAYS, isWorkReport } from '../engine/documentTypes'
import { setDateLocale } from '../engine/format'
import { getRegionLocale } from '../engine/regions/regions'
import { buildJobLine } from '../invoicing/fromJobs/buildInvoiceDraft'
import { priceStoredJob } from '../jobs/pricing/priceStoredJob'
import { loadLanguage } from '../locales/loadLanguage'
import { balanceInvoices } from '../records/invoices/invoiceBalance'
import { isRestOverdue } from '../records/invoices/invoiceTerms'
import { sumUpLines } from '../records/invoices/sumUpLines'
import { isUnbilledStale, toUnbilledCheckInput } from '../records/jobs/jobState'
import {
  migrateReportCountersToNested,
  migrateReportPrefixesToNested,
} from '../records/numbering/reportNumbering'
import { isChainBroken } from '../storage/audit/auditChain'
import type { DemoDataSet } from './demoDataSet'
import { loadDemoDataModule } from './loadDemoDataModule'
import { shiftDemoDatesToToday } from './shiftDates'

/** What the start screen counts. Australian workshops have four jobs less. */
const DUE = {
  CH: { new: 5, inWork: 6, unbilled: 3, overdue: 2 },
  DE: { new: 5, inWork: 6, unbilled: 3, overdue: 2 },
  AT: { new: 5, inWork: 6, unbilled: 3, overdue: 2 },
  AU: { new: 4, inWork: 4, unbilled: 2, overdue: 2 },
}
const REGIONS = ['CH', 'DE', 'AT', 'AU'] as const

afterEach(() => {
  vi.useRealTimers()
  setDateLocale(undefined)
})

describe.each(REGIONS)('the demo business of %s', (region) => {
  let set: DemoDataSet
  beforeEach(async () => {
    set = await loadDemoDataModule(region)
    setDateLocale(getRegionLocale(region))
  })

  const getContext = async () => ({
    customers: set.customers,
    userSettings: set.settings,
    t: (await loadLanguage(set.settings.language)).t,
  })

  test('costs what this release makes of its entries', async () => {
    const context = await getContext()
    const { estimates, invoices, receipts } = set
    const jobs = new Map(estimates.map((job) => [job.id, job]))
    for (const job of estimates) {
      const { total } = priceStoredJob(job, job.estimatePayload ?? {}, context)
      expect([job.reportNumber, job.totalCHF]).toEqual([job.reportNumber, total])
      expect(total).toBeGreaterThan(0)
    }
    for (const { lines = [], invoiceNumber, totals = {}, currency = '' } of invoices) {
      const rebuilt = lines.map(({ jobId = '' }) => {
        const job = jobs.get(jobId)
        return job && buildJobLine(job, set.settings.vatRate ?? 0, context)
      })
      expect([invoiceNumber, lines]).toEqual([invoiceNumber, rebuilt])
      const { vatRate = 0 } = totals
      const rules = { vatRate, chargesVat: vatRate > 0, currency, region }
      expect(totals).toEqual(sumUpLines(lines, rules))
    }
    for (const { rapportId = '', grossTotal } of receipts)
      expect(grossTotal).toBe(jobs.get(rapportId)?.totalCHF)
  })

  test('has happened before it was written down, in one unbroken history', () => {
    const { activityLogs, exportedAt } = set
    const broken = activityLogs.filter((event, index) => {
      const before = activityLogs[index - 1]
      return before && isChainBroken(event, before)
    })
    expect(broken).toEqual([])
    const times = JSON.stringify(set).match(/\d{4}-\d\d-\d\dT[\d:.]+Z/g) ?? []
    expect(times.length).toBeGreaterThan(100)
    expect(times.filter((time) => time > exportedAt)).toEqual([])
  })

  test('goes on with numbers above all that were given', () => {
    const { settings, estimates, invoices, receipts } = set
    const numbers = [
      ...estimates.map((job) => job.reportNumber),
      ...invoices.map((invoice) => invoice.invoiceNumber),
      ...receipts.map((receipt) => receipt.receiptNumber),
    ]
    const nextAfter = (prefix = '') => {
      const given = numbers.filter((number) => number?.startsWith(prefix))
      return Math.max(0, ...given.map((number) => Number(number?.match(/\d+$/)))) + 1
    }
    const prefixes = migrateReportPrefixesToNested(settings.reportPrefixes, region)
    expect(migrateReportCountersToNested(settings.reportCounters)).toMatchObject({
      kostenvoranschlag: { HAGEL: nextAfter(`${prefixes.kostenvoranschlag.HAGEL}-`) },
      arbeitsrapport: {
        HAGEL: nextAfter(`${prefixes.arbeitsrapport.HAGEL}-`),
        PARKSCHADEN: nextAfter(`${prefixes.arbeitsrapport.PARKSCHADEN}-`),
      },
      quittung: nextAfter(`${prefixes.quittung}-`),
    })
    expect(settings.invoiceNextNumber).toBe(nextAfter(settings.invoicePrefix))
    expect(invoices.filter(({ issueIncomplete }) => issueIncomplete)).toEqual([])
  })

  test('holds every record that another one names, and every picture', () => {
    const { estimates, invoices, receipts, subAssignments, subBillingStatements } = set
    const there = new Set(
      [
        ...[estimates, invoices, receipts, subAssignments, subBillingStatements],
        ...[set.customers, set.subcontractors, set.assignments],
      ].flatMap((rows) => rows.map(({ id }) => id)),
    )
    const named = [
      ...estimates.flatMap(({ estimatePayload, invoiceId, quittungId, ...job }) => [
        estimatePayload?.customerId,
        ...[invoiceId, quittungId, job.subcontractorAssignmentId],
      ]),
      ...invoices.flatMap(({ customerId, jobIds = [] }) => [customerId, ...jobIds]),
      ...set.photos.map(({ estimateId }) => estimateId),
      ...[...set.activityLogs, ...set.emailLogs, ...set.documentVersions].map(
        ({ entityId }) => entityId,
      ),
      ...subAssignments.flatMap((row) => [row.subcontractorId, row.subBillingStatementId]),
    ]
    expect(named.filter((id) => id && !there.has(id))).toEqual([])
    const text = JSON.stringify(set)
    expect(text).not.toContain('picture:')
    expect(text).not.toContain('undefined')
    expect(text).not.toMatch(/encryptionKey|senderId/i)
  })

  test.each(['2026-12-31T08:00', '2028-02-29T17:00', '2027-07-01T00:30'])(
    'asks for the same to be done when it is loaded at %s',
    (time) => {
      vi.useFakeTimers({ now: new Date(time), toFake: ['Date'] })
      shiftDemoDatesToToday(set)
      const { estimates, invoices, settings } = set
      const reports = estimates.filter(({ estimatePayload }) =>
        isWorkReport(estimatePayload?.documentType),
      )
      const count = (status: string) => reports.filter((job) => job.status === status).length
      const balances = balanceInvoices(invoices, region)
      const overdue = invoices.filter((invoice) => {
        const balance = balances.get(invoice.id)
        return balance && isRestOverdue(invoice, balance, settings.paymentTermsDays)
      })
      const unbilled = reports.filter((job) =>
        isUnbilledStale(toUnbilledCheckInput(job, new Set()), DEFAULT_UNBILLED_THRESHOLD_DAYS),
      )
      expect({
        new: count('Neu'),
        inWork: count('In Arbeit'),
        unbilled: unbilled.length,
        overdue: overdue.length,
      }).toEqual(DUE[region])
      expect(set.exportedAt <= new Date().toISOString()).toBe(true)
    },
  )
})

test('Swiss insurers of the demo are not joined by those of a new installation', async () => {
  const { insuranceCompanies } = await loadDemoDataModule('CH')
  expect(addSwissInsurers(insuranceCompanies)).toEqual(insuranceCompanies)
})

test.each([
  ['NL', 'DE'],
  [undefined, 'CH'],
])('%s shows the business of %s, and nobody changes it for others', async (region, shown) => {
  const set = await loadDemoDataModule(region)
  expect(set.settings.region).toBe(shown)
  set.settings = {}
  expect((await loadDemoDataModule(region)).settings.region).toBe(shown)
})
