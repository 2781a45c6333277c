import type { AppSettings } from '../types/settings'

/** The papers for subcontractors that have a series of their own. */
const SERIES = {
  statement: { prefix: 'subBillingPrefix', next: 'subBillingNextNumber', usual: 'SUB-' },
  workOrder: { prefix: 'workOrderPrefix', next: 'workOrderNextNumber', usual: 'AA-' },
} as const

export type SubPaperKind = keyof typeof SERIES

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

/** Above every stored one: another device may have given out more than the settings know. */
export function nextPaperNumber(
  kind: SubPaperKind,
  settings: AppSettings,
  used: readonly (string | undefined)[],
) {
  const { prefix, counter } = nextCounter(kind, settings, used)
  return `${prefix}${String(counter).padStart(3, '0')}`
}

/** The settings once a number was given out. */
export const countPaper = (kind: SubPaperKind, settings: AppSettings, number: string) => ({
  ...settings,
  [SERIES[kind].next]: nextCounter(kind, settings, [number]).counter,
})
