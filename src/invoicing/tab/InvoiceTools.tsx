/*
 * Hands a row to the shared step tools, together with the steps and the menu that the features
 * registered.
 */
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { StepTools } from '../../lists/StepTools'
import type { InvoiceParts } from './invoiceParts'

type Props = { row: InvoiceRow; parts: InvoiceParts }

export const InvoiceTools = ({ row, parts }: Props) => (
  <StepTools shown={row} steps={parts.steps} menu={parts.menu} />
)
