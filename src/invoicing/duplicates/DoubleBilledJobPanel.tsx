/*
 * Draws one group of invoices for the same job as a panel with a line for each. The group arrives
 * with its keeper already picked, so nothing is decided or stored here, and each line leaves its
 * action to SurplusCopy.
 */
import { useI18n } from '../../locales/LocaleProvider'
import type { DoubleBilledGroup } from '../../records/invoices/duplicateInvoices'
import { DuplicateLine, DuplicatePanel } from './DuplicatePanel'
import { SurplusCopy } from './SurplusCopy'

export function DoubleBilledJobPanel({ group }: { group: DoubleBilledGroup }) {
  const { t } = useI18n()
  const { invoices, defaultKeeperId, jobLabel } = group
  const keeper = invoices.find(({ id }) => id === defaultKeeperId)
  // Uses || so that an empty label falls through too. The title takes it from a function, which
  // keeps a $ in it literal.
  const job = jobLabel || keeper?.invoiceNumber || ''
  return (
    <DuplicatePanel
      title={t.duplicateSameJobGroupTitle.replace('{job}', () => job)}
      hint={t.duplicateSameJobGroupHint}
    >
      {invoices.map((invoice) => (
        <DuplicateLine key={invoice.id} invoice={invoice} label={invoice.invoiceNumber}>
          <SurplusCopy invoice={invoice} isKept={invoice.id === defaultKeeperId} />
        </DuplicateLine>
      ))}
    </DuplicatePanel>
  )
}
