import { round2 } from '../../engine/money'
import { isInvoiceCancelled } from '../invoices/invoiceFacts'
import type { InsuranceWorkflow, SplitSnapshot } from '../types/insuranceWorkflow'
import type { InvoiceRecord } from '../types/invoice'

type SplitIds = Pick<InsuranceWorkflow, 'insuranceInvoiceId' | 'customerInvoiceId'>

/** The bills of a case, as it names them. */
export const listCaseInvoiceIds = ({ insuranceInvoiceId, customerInvoiceId }: SplitIds) =>
  [insuranceInvoiceId, customerInvoiceId].flatMap((id) => id || [])

/**
 * What has become of a case:
 * - `open`: nothing is billed, or nothing of it counts any more
 * - `drafts`: a split that was broken off before it had numbers
 * - `billed`
 */
export type CaseState = 'open' | 'drafts' | 'billed'

export type CaseBilling = {
  state: CaseState
  /** Those that still count. */
  insuranceInvoice?: InvoiceRecord
  customerInvoice?: InvoiceRecord
}

/**
 * The one answer to whether a case is billed. Its invoices decide, not what the case says: they can be
 * cancelled, deleted, or never have come here with it.
 */
export function getCaseBilling(
  insuranceCase: SplitIds | undefined,
  invoices: readonly (InvoiceRecord | undefined)[],
): CaseBilling {
  const findLive = (id: string | undefined) =>
    invoices.find((invoice) => id && invoice?.id === id && !isInvoiceCancelled(invoice))
  const insuranceInvoice = findLive(insuranceCase?.insuranceInvoiceId)
  const customerInvoice = findLive(insuranceCase?.customerInvoiceId)
  const live = [insuranceInvoice, customerInvoice].filter((invoice) => invoice !== undefined)
  const isIssued = live.some(({ invoiceNumber }) => invoiceNumber)
  return {
    state: isIssued ? 'billed' : live.length > 0 ? 'drafts' : 'open',
    ...(insuranceInvoice && { insuranceInvoice }),
    ...(customerInvoice && { customerInvoice }),
  }
}

/**
 * What the bills of a case ask for, as its figures were frozen. `missing` was billed too, by one that no
 * longer counts.
 */
export function readBilledAmounts(
  { insuranceInvoice, customerInvoice }: CaseBilling,
  snapshot: SplitSnapshot = {},
) {
  const insuranceAmount = insuranceInvoice?.totals?.gross ?? 0
  const effectiveCustomerAmount = customerInvoice?.totals?.gross ?? 0
  const { insuranceAmount: asked = 0, effectiveCustomerAmount: share, customerAmount } = snapshot
  const lost = asked + (share ?? customerAmount ?? 0) - insuranceAmount - effectiveCustomerAmount
  return {
    snapshot: { ...snapshot, insuranceAmount, effectiveCustomerAmount },
    missing: Math.max(0, round2(lost)),
  }
}
