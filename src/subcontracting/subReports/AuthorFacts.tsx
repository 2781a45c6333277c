/*
 * Shows the origin of an imported report as a list of facts, and lets the user fetch its extras
 * anew. The facts come from the report's origin and terms, the invoice number from the list of
 * invoices. The button is there only while there are terms and no payment is noted.
 */
import { formatDate } from '../../engine/format'
import { FactList } from '../../jobFiles/FactList'
import { useInvoiceList } from '../../lists/invoiceList'
import { useI18n } from '../../locales/LocaleProvider'
import { writeDays } from '../../locales/writeDays'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { Section } from '../../ui/Section'
import { useAction } from '../../ui/useAction'
import { refreshVonSubExtras } from './settleReport'
import type { SubReport } from './useSubReport'

/** Who wrote the report, how it is paid, and who pays for it here. */
export function AuthorFacts({ report: { job, origin, terms } }: { report: SubReport }) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  // Stays undefined while the list has no invoices yet or none with this id; its row is then left
  // out.
  const invoice = useInvoiceList(({ invoices }) => invoices?.find(({ id }) => id === job.invoiceId))
  const { subRapportNumber, importedAt, delegationId, subBranding = {}, paidAt } = origin
  const { contactPerson, phone, email } = subBranding
  // Compared with undefined further down, so that a term of 0 days is still written out.
  const days = terms?.paymentTermsDays
  // Pairs of label and value; those with an empty or false value are dropped before they are
  // shown.
  const facts = [
    [t.vonSubRapportNumber, subRapportNumber],
    [t.vonSubImportedAt, formatDate(importedAt)],
    [t.contactPerson, [contactPerson, phone, email].filter(Boolean).join(' · ')],
    [t.vonSubPaymentTerms, days !== undefined && writeDays(t, days)],
    [t.vonSubLinkedInvoice, invoice?.invoiceNumber],
  ] as const
  return (
    <Section
      title={t.subcontractors}
      detail={[subRapportNumber, phone, email].filter(Boolean).join(' · ')}
    >
      <FactList facts={facts.filter(([, value]) => value)} />
      {delegationId && <p className="mt-1">{t.vonSubDelegationOrigin}</p>}
      {terms && !paidAt && (
        <Button
          size="sm"
          className="mt-3"
          title={t.vonSubRefreshExtrasHint}
          busy={isBusy}
          onClick={() => void run(() => refreshVonSubExtras(job.id))}
        >
          {t.vonSubRefreshExtras}
        </Button>
      )}
      {problem && <Notice tone="error">{problem}</Notice>}
    </Section>
  )
}
