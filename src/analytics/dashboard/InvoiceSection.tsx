import { Send } from 'lucide-react'
import { showInvoice } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import { DashboardCard } from './DashboardCard'
import { DashboardSection } from './DashboardSection'
import type { OpenInvoice } from './openInvoices'
import { InvoiceNumber, plateOf, useInvoiceColumns, useInvoiceTexts } from './useInvoiceColumns'

type Props = { invoices: readonly OpenInvoice[] | undefined }

/** Invoices that wait for their money. */
export function InvoiceSection({ invoices }: Props) {
  const { t } = useI18n()
  const { customerOf, vehicleOf } = useInvoiceTexts()
  return (
    <DashboardSection
      icon={Send}
      title={t.dashRechnungenZugestellt}
      emptyMessage={t.dashNoRechnungenZugestellt}
      className="delay-600"
      columns={useInvoiceColumns()}
      rows={invoices}
      rowKey={({ invoice }) => invoice.id}
      onRowClick={open}
      renderCard={(row) => (
        <DashboardCard
          customer={customerOf(row)}
          plate={plateOf(row)}
          vehicle={vehicleOf(row)}
          onOpen={() => open(row)}
        >
          <div className="grid shrink-0 justify-items-end">
            <InvoiceNumber {...row} />
          </div>
        </DashboardCard>
      )}
    />
  )
}

const open = ({ invoice }: OpenInvoice) => showInvoice(invoice.id)
