/*
 * Lists the customers handed over by principals who are not archived, one row for each open
 * delegation. Every row keeps the delegation together with its principal, because beginning a
 * report and dismissing both need the two. Reports are begun through reportDelegation as hail or
 * parking damage; dismissing asks first, then removes the delegation from the principal's record
 * and logs it.
 */
import { CloudHail, SquareParking, X } from 'lucide-react'
import { showConfirm } from '../../dialogs/confirm'
import { formatDate } from '../../engine/format'
import { findPrincipal } from '../../jobs/subWork/principalSeries'
import { logHistory } from '../../jobs/writeChange'
import { useHighlightedRow } from '../../lists/useHighlightedRow'
import { useI18n } from '../../locales/LocaleProvider'
import { describeSubDelegationTerms } from '../../records/subPayment/termsTexts'
import { listOpenDelegations } from '../../records/subWork/openDelegations'
import type { AuftraggeberRecord, ReceivedDelegation } from '../../records/types/auftraggeber'
import {
  patchAuftraggeberRecord,
  readStoredAuftraggeber,
} from '../../storage/contacts/partnerRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Card } from '../../ui/Card'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { reportDelegation } from './reportDelegation'

type Received = { principal: AuftraggeberRecord; delegation: ReceivedDelegation }

/**
 * Nothing is written or logged if the user declines or the principal can no longer be found.
 */
async function onDismissReceivedDelegation({ principal, delegation }: Received) {
  const t = currentTexts()
  const isSure = await showConfirm({
    title: t.subReceivedDelegationsTitle,
    message: t.subReceivedDelegationDismissConfirm,
    variant: 'warning',
  })
  const { id: auftraggeberId, companyName: auftraggeberCompany = '' } = principal
  const { delegationId = '' } = delegation
  // The principal is looked up after the question is answered, because the row's copy may be
  // outdated by then. Filtering that copy could drop a delegation that arrived while the dialog
  // was open.
  const stored = isSure && findPrincipal(auftraggeberId)
  if (!stored || auftraggeberId === undefined) return
  // Only the entry with this id is taken out; the principal's other delegations stay as they are.
  patchAuftraggeberRecord(readStoredAuftraggeber(), auftraggeberId, {
    pendingDelegations: stored.pendingDelegations?.filter(
      (one) => one.delegationId !== delegationId,
    ),
  })
  // Logged after the patch, with the company name in the entry itself, so that it stays readable
  // if the principal is removed later.
  logHistory({ entityType: 'sub_assignment' }, delegationId, (texts) => ({
    eventName: 'sub_delegation.dismissed',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${texts.subReceivedDelegationDismissAudit}: ${auftraggeberCompany}`,
    metadata: { delegationId, auftraggeberId, auftraggeberCompany },
  }))
}

/** Customers whom principals have handed over and who wait for their report. */
export function ReceivedDelegations() {
  const { t } = useI18n()
  const principals = useMasterLists((lists) => lists.auftraggeber)
  const highlighted = useHighlightedRow()
  // Archived principals are dropped before their delegations are listed. Two principals with two
  // and one open delegations give three rows in a single flat list, in the order of the master
  // list.
  const received = principals
    .filter(({ archivedAt }) => !archivedAt)
    .flatMap((principal) =>
      listOpenDelegations(principal).map((delegation) => ({ principal, delegation })),
    )
  // With nothing waiting there is no card at all, not even its title or hint.
  if (received.length === 0) return null
  return (
    <Card flush title={t.subReceivedDelegationsTitle}>
      <ul>
        {received.map((one) => (
          <li
            key={one.delegation.delegationId}
            data-key={one.delegation.delegationId}
            className={cx(
              'border-rule flex flex-wrap items-center justify-end gap-x-1 border-t px-4 py-2',
              one.delegation.delegationId === highlighted && 'bg-accent-soft',
            )}
          >
            <Delegation {...one} />
            <div className="flex gap-1">
              <IconButton
                icon={CloudHail}
                label={t.newHagelAuftrag}
                onClick={() => void reportDelegation(one, 'HAGEL')}
              />
              <IconButton
                icon={SquareParking}
                label={t.newParkschadenAuftrag}
                onClick={() => void reportDelegation(one, 'PARKSCHADEN')}
              />
              <IconButton
                icon={X}
                label={t.subReceivedDelegationDismiss}
                onClick={() => void onDismissReceivedDelegation(one)}
              />
            </div>
          </li>
        ))}
      </ul>
      <p className="text-ink-soft border-rule border-t px-4 py-2 text-xs">
        {t.subReceivedDelegationsHint}
      </p>
    </Card>
  )
}

/**
 * Shows one delegation in up to three lines: customer and principal, visit and notes, then date of
 * receipt and payment terms.
 */
function Delegation({ principal, delegation }: Received) {
  const { t } = useI18n()
  const { customerName, notes, appointmentDate, appointmentTime, receivedAt } = delegation
  const { companyName, rateSnapshot } = principal
  // The delegation's own payment models are described, in the currency of the principal's rates.
  // Without a rate snapshot the currency is passed as undefined.
  const terms = describeSubDelegationTerms(
    delegation.paymentModel,
    delegation.parkPaymentModel,
    t,
    rateSnapshot?.currency,
  )
  const visit = joinNameParts(formatDate(appointmentDate), appointmentTime)
  // The terms for parking damage are added under their own label, and only if the description has
  // a separate part for them.
  const facts = [
    `${t.subDelegationReceivedOn}: ${formatDate(receivedAt)}`,
    terms.main,
    terms.park && `${t.parkschadenLabel}: ${terms.park}`,
  ]
  // A missing customer name is shown as a dash, and the middle line is left out when there is
  // neither a visit nor a note.
  return (
    <div className="min-w-64 flex-1 wrap-anywhere">
      <p>
        <span className="font-semibold">{customerName || '—'}</span> ← {companyName}
      </p>
      {(visit || notes) && <p>{joinSearchDetails([visit, notes])}</p>}
      <p className="text-ink-soft text-xs">{joinSearchDetails(facts)}</p>
    </div>
  )
}
