/*
 * Lists payment model, payment term and permissions of a received job, with the first two repeated
 * in the section's detail line. If the job has a customer snapshot and contact is not ruled out,
 * SentReports appears as well, and its changes are saved to the customer record found for this
 * job.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { writeDays } from '../../locales/writeDays'
import { findAuftraggeberCustomerForJob } from '../../records/contacts/auftraggeberCustomers'
import { describeSubDelegationTerms } from '../../records/subPayment/termsTexts'
import type { AuftraggeberCustomerRecord } from '../../records/types/auftraggeber'
import { onSaveAuftraggeberCustomer } from '../../storage/contacts/saveRecords'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Section } from '../../ui/Section'
import { showToast } from '../../ui/toasts'
import { Permission } from '../terms/Permission'
import { SentReports } from '../terms/SentReports'
import type { ReceivedJob } from './describeReceivedJob'

/** How the work is paid, and what this business may do with it. */
export function AgreedTerms({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const { job, origin, model, currency } = received
  const { paymentTermsDays } = origin.assignmentTerms ?? {}
  // Missing permissions leave all three undefined. For noCustomerContact that means contact is
  // allowed, so SentReports can still appear.
  const { canEditRapport, canCreateRapports, noCustomerContact } = origin.permissions ?? {}
  const customer = useMasterLists((lists) =>
    findAuftraggeberCustomerForJob(lists.auftraggeberCustomers, job),
  )
  const { main = '—' } = describeSubDelegationTerms(model, undefined, t, currency)
  // Both 0 and a missing number leave the payment term out of the list and the detail line.
  const days = paymentTermsDays ? writeDays(t, paymentTermsDays) : undefined
  function remember(changes: AuftraggeberCustomerRecord) {
    // With no matching record there is nothing to save to, so the change ends here and no toast
    // says it was remembered.
    if (!customer) return
    // Lays the changes over the found record, so fields they don't name keep their values; the
    // earlier record is passed along too.
    onSaveAuftraggeberCustomer({ ...customer, ...changes }, customer)
    showToast({ text: t.subAttachRemembered, tone: 'success' })
  }
  return (
    <Section title={t.subAgreedTerms} detail={[main, days].filter(Boolean).join(' · ')}>
      <div className="grid gap-4">
        <ul className="grid gap-1">
          <li>
            {t.subPaymentModel}: {main}
          </li>
          {days && (
            <li>
              {t.zahlungsfrist}: {days}
            </li>
          )}
          <Permission label={t.subCanEditRapport} isGiven={canEditRapport} />
          <Permission label={t.subCanCreateRapports} isGiven={canCreateRapports} />
          {noCustomerContact && (
            <li title={t.subPermNoCustomerContactSub}>{t.subPermNoCustomerContactSubShort}</li>
          )}
        </ul>
        {job.customerSnapshot && !noCustomerContact && (
          <SentReports row={customer} snapshot={job.customerSnapshot} onChange={remember} />
        )}
      </div>
    </Section>
  )
}
