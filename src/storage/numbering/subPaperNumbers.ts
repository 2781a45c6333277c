import type { AppSettings } from '../../records/types/settings'
import { estimateRepo } from '../repository/estimateRepo'
import { storeSettings, useSettings } from '../stores/settings'
import { isCounter } from './highestNumbers'
import { formatInvoiceNumber } from './invoiceNumbers'
import { readSharedNumber, takeSharedNumber } from './sharedNumbers'

/** The papers for subcontractors that have a series of their own. */
const SERIES = {
  statement: {
    prefix: 'subBillingPrefix',
    next: 'subBillingNextNumber',
    usual: 'SUB-',
    listNumbers: async () =>
      (await estimateRepo.listSubBillingStatements()).map((row) => row.statementNumber),
  },
  workOrder: {
    prefix: 'workOrderPrefix',
    next: 'workOrderNextNumber',
    usual: 'AA-',
    listNumbers: async () =>
      (await estimateRepo.listSubAssignments()).map((row) => row.workOrderNumber),
  },
} as const

type SubPaperKind = keyof typeof SERIES

function readCounter(number: string | undefined, prefix: string) {
  const digits = number?.startsWith(prefix) ? number.slice(prefix.length) : ''
  return /^\d{1,9}$/.test(digits) ? Number(digits) : 0
}

function nextCounter(
  kind: SubPaperKind,
  settings: AppSettings,
  used: readonly (string | undefined)[],
) {
  const prefix = settings[SERIES[kind].prefix] || SERIES[kind].usual
  const stored = settings[SERIES[kind].next] || 1
  const counter = used.reduce(
    (next, number) => Math.max(next, readCounter(number, prefix) + 1),
    stored,
  )
  return { prefix, counter }
}

async function findNumber(
  kind: SubPaperKind,
  askOthers: (prefix: string, next: number) => Promise<number | undefined>,
) {
  const used = await SERIES[kind].listNumbers()
  const { prefix, counter } = nextCounter(kind, useSettings.getState(), used)
  const next = Math.max(counter, ...[await askOthers(prefix, counter)].filter(isCounter))
  return formatInvoiceNumber(prefix, next, 3)
}

/** Above every number that is known, so that none is given twice. It only reads. */
export const nextSubPaperNumber = (kind: SubPaperKind) =>
  findNumber(kind, (prefix) => readSharedNumber(prefix, useSettings.getState()))

/** Also on no other device that shares the work folder. Only for who stores the paper now. */
export const takeSubPaperNumber = (kind: SubPaperKind) => findNumber(kind, takeSharedNumber)

/** Once the number is stored with its paper. */
export const countSubPaper = (kind: SubPaperKind, number: string) =>
  storeSettings((now) => ({
    ...now,
    [SERIES[kind].next]: nextCounter(kind, now, [number]).counter,
  }))
