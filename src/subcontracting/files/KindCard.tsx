/*
 * Adds a card for the three kinds of file that need an explanation of their own: updated terms, a
 * delegated job and a forwarded report. The kind picks the component, which reads what it shows
 * from the manifest and keeps no state. Other kinds give null, so PartnerFileImport can place the
 * card without asking about the kind.
 */
import { formatDate } from '../../engine/format'
import { listAddressLines } from '../../engine/regions/regionTexts'
import { FactList } from '../../jobFiles/FactList'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { useI18n } from '../../locales/LocaleProvider'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { Notice } from '../../ui/Notice'
import { useRegion } from '../../ui/region'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinNameParts } from '../../utils/joinTexts'

type Props = { file: PartnerFile }

/** What only this kind of file is about. */
export function KindCard({ file }: Props) {
  switch (file.kind) {
    case 'terms':
      return <TermsUpdate file={file} />
    case 'delegation':
      return <Delegation file={file} />
    case 'forward':
      return <ForwardPrincipal file={file} />
    default:
      return null
  }
}

function TermsUpdate({ file }: Props) {
  const { t } = useI18n()
  const company = file.manifest.sender.company || '—'
  return (
    <Notice title={t.subTermsUpdateCardTitle}>
      {fillPlaceholders(t.subTermsUpdateCardBody, { company })}
    </Notice>
  )
}

/**
 * The rows build on each other's absence: an address, an appointment or notes that are missing
 * leave no empty row, while the customer's row always stays and falls back to the name in the job.
 */
function Delegation({ file: { manifest } }: Props) {
  const { t } = useI18n()
  const { delegationCustomer: customer = {}, assignment = {}, job } = manifest
  // The date decides about the appointment row, so a time without a date is not shown.
  const { appointmentDate, appointmentTime, notes } = assignment
  // The lines follow the region set here. useRegion is a hook, so this call must be reached on
  // every render and can't move behind a condition.
  const address = listAddressLines(customer, useRegion()).join(', ')
  return (
    <Notice title={t.subDelegationCardTitle}>
      <div className="my-2">
        <FactList
          facts={[
            [t.subCustomer, customerDisplayName(customer, false) || job.customerName],
            ...(address ? ([[t.address, address]] as const) : []),
            ...(appointmentDate
              ? ([
                  [
                    t.subAppointmentLabel,
                    joinNameParts(formatDate(appointmentDate), appointmentTime),
                  ],
                ] as const)
              : []),
            ...(notes ? ([[t.notiz, notes]] as const) : []),
          ]}
        />
      </div>
      <p>{t.subDelegationImportHint}</p>
    </Notice>
  )
}

function ForwardPrincipal({ file: { manifest } }: Props) {
  const { t } = useI18n()
  // createPartnerFiles refuses a forward without a rate snapshot, and with it one without
  // forwardOrigin, before this card is reached. An absent name or email merely leaves its line
  // empty.
  const { forwardOrigin: principal = {} } = manifest
  return (
    <Notice title={t.subForwardAuftraggeberCard}>
      <p className="font-semibold">{principal.companyName}</p>
      <p>{listAddressLines(principal, useRegion()).join(', ')}</p>
      <p>{principal.email}</p>
      <p className="mt-1">{t.subForwardAuftraggeberHint}</p>
    </Notice>
  )
}
