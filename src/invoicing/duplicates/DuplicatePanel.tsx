/*
 * Common frame and line for the warnings about duplicate documents. DuplicatePanel draws an error
 * notice around a list, and DuplicateLine fills that list. The line reads only the invoice shape,
 * so receipts and rental agreements go through describePaper first.
 */
import type { ReactNode } from 'react'
import { formatMoney, formatShortDateTime } from '../../engine/format'
import { nameOfDevice } from '../../host/sharedFiles/deviceNames'
import { useI18n } from '../../locales/LocaleProvider'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { getDeviceId } from '../../storage/deviceIdentity'
import { Notice } from '../../ui/Notice'
import { useRead } from '../../utils/useRead'
import { formatOfInvoice } from '../formatOfInvoice'

type PanelProps = { title: string; hint: string; action?: ReactNode; children: ReactNode }

/**
 * The children stand in a ul, so they must be li elements, as DuplicateLine returns. A falsy
 * action drops the whole button row, which lets callers pass the result of a condition.
 */
export const DuplicatePanel = ({ title, hint, action, children }: PanelProps) => (
  <Notice tone="error" title={title} className="mb-3 max-sm:mx-4 max-sm:mt-3">
    <p>{hint}</p>
    <ul className="mt-2 divide-y divide-red-200">{children}</ul>
    {action && <div className="mt-2 flex flex-wrap justify-end gap-2">{action}</div>}
  </Notice>
)

type CounterPaper = ReceiptRecord | RentalAgreementRecord

/** What is signed at the counter stands in such a line like an invoice. */
export const describePaper = (paper: CounterPaper): InvoiceRecord => ({
  id: paper.id,
  customerName: paper.customerCompany || paper.customerName,
  totals: { gross: paper.grossTotal },
  currency: paper.currency,
  issuedAt: paper.createdAt,
  issuedByDeviceId: paper.lastEditedByDeviceId,
})

type LineProps = { invoice: InvoiceRecord; label: string | undefined; children: ReactNode }

/** What tells one invoice from the other, and what becomes of it. */
export function DuplicateLine({ invoice, label, children }: LineProps) {
  const { t } = useI18n()
  const { customerName, totals, issuedAt, issuedByDeviceId: device } = invoice
  const [deviceName] = useRead(() => nameOfDevice(device))
  // Checked against undefined below, not for truth, so that a total of 0 is still printed and only
  // a missing one is left out.
  const gross = totals?.gross
  // Missing facts are filtered out before the join, so no separator stands alone. Another device
  // goes by its name, or by the first eight characters of its id while no name is there:
  // "a1b2c3d4-e5f6" shows as "a1b2c3d4".
  const facts = [
    customerName,
    gross === undefined ? undefined : formatMoney(gross, formatOfInvoice(invoice)),
    formatShortDateTime(issuedAt),
    device && (device === getDeviceId() ? t.deviceThisDevice : (deviceName ?? device.slice(0, 8))),
  ]
  return (
    <li className="min-h-control flex flex-wrap items-center justify-end gap-x-3 py-1">
      <span className="min-w-0 flex-1 max-sm:basis-full">
        <strong className="font-semibold">{label || '—'}</strong>{' '}
        {facts.filter(Boolean).join(' · ')}
      </span>
      {children}
    </li>
  )
}
