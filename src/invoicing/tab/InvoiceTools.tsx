import { Ellipsis } from 'lucide-react'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { openRowMenu } from '../../lists/RowMenu'
import { useOfferAction } from '../../lists/rowActions'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import type { InvoiceParts } from './invoiceParts'

type Props = { row: InvoiceRow; parts: InvoiceParts }

/** The next step of the invoice by name, and a menu with all others. */
export function InvoiceTools({ row, parts }: Props) {
  const { t } = useI18n()
  const offer = useOfferAction(row)
  const [step, ...steps] = parts.steps.map(offer).filter((action) => action !== undefined)
  const menu = parts.menu.map((entry) => (entry === 'separator' ? entry : offer(entry)))
  const label = t.invoiceTableActions
  return (
    <span className="inline-flex items-center gap-1">
      {step && (
        <Button
          // Another step is another button, also for a double click.
          key={step.label}
          size="sm"
          variant="ghost"
          busy={step.busy}
          disabled={step.disabled}
          title={step.note}
          onClick={step.onClick}
        >
          {step.short ?? step.label}
        </Button>
      )}
      <IconButton
        size="sm"
        icon={Ellipsis}
        label={label}
        aria-haspopup="menu"
        onClick={({ currentTarget: anchor }) =>
          openRowMenu({ jobId: row.id, anchor, label, items: [...steps, 'separator', ...menu] })
        }
      />
    </span>
  )
}
