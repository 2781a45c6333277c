/*
 * Shows for which principal the open job is written and hands a new choice to
 * selectJobAuftraggeber, which does the actual change. Whether the field appears depends on the
 * settings, the open delegations and whether the job is itself given to a subcontractor; a
 * principal already chosen keeps it visible in any case. Once isFixed holds, the field can be read
 * but not changed.
 */
import { useShallow } from 'zustand/react/shallow'
import { isStoredForPrincipal, isUnsettled } from '../../jobs/ownReports/followCustomer'
import { getSubFlags } from '../../jobs/subFlags'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { isReceipted } from '../../lists/receiptList'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import { describeSubPaymentModelShort } from '../../records/subPayment/termsTexts'
import { listOpenDelegations, mayReportFor } from '../../records/subWork/openDelegations'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { PartyId } from '../../records/types/stamp'
import { type OpenJob, useOpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { Select } from '../../ui/Select'
import { isOffered, nameWithCity } from '../panel/offeredSubs'
import { selectJobAuftraggeber } from './selectJobAuftraggeber'

const NONE = ''

/** For whom a job is, stands once it is stored as his or billed. */
const isFixed = ({ openRecord }: OpenJob) =>
  openRecord !== null &&
  (isStoredForPrincipal(openRecord) || Boolean(openRecord.invoiceId) || isReceipted(openRecord))

/** How the next save will have the report paid. */
function describeTerms(job: OpenJob, t: TextTable) {
  // The terms come from the job's own origin, which may be missing. Once the job is no longer
  // unsettled, no hint is shown.
  const { currentEstimate: payload } = job
  const { paymentModel, parkPaymentModel, currency } = payload.subJobOrigin?.assignmentTerms ?? {}
  const model = pickPaymentModel({ estimatePayload: payload }, paymentModel, parkPaymentModel)
  return isUnsettled(job) ? describeSubPaymentModelShort(model, t, currency) : undefined
}

function listOptions(
  principals: readonly AuftraggeberRecord[],
  chosen: { id: PartyId; name: string } | undefined,
  t: TextTable,
) {
  // The chosen principal stays in the list even if he is no longer offered, so that the current
  // value has an option.
  const offered = principals.filter(
    (principal) => isOffered(principal) || principal.id === chosen?.id,
  )
  const options = offered.map((principal) => {
    // Being blocked bars a new choice but not the existing one, which would otherwise appear
    // disabled in its own field.
    const isBlocked = principal.id !== chosen?.id && !mayReportFor(principal)
    const name = nameWithCity(principal)
    return {
      value: String(principal.id),
      label: isBlocked ? `${name} — ${t.subCreateRapportBlockedShort}` : name,
      disabled: isBlocked,
    }
  })
  // A principal missing from the master list is added from the name kept in the job. With 7 chosen
  // and only 3 in the list, the options are none, 3 and 7.
  const isGone = chosen && !offered.some(({ id }) => id === chosen.id)
  return [
    { value: NONE, label: `— ${t.keinAuftraggeber}` },
    ...options,
    ...(isGone ? [{ value: String(chosen.id), label: chosen.name }] : []),
  ]
}

/** In whose name the report is written. Nothing where the business works for nobody else. */
export function PrincipalSelect(look: { className?: string; hideLabel?: boolean }) {
  const { t } = useI18n()
  const isSwitchedOn = useSettings((settings) => settings.subcontractorEnabled === true)
  const principals = useMasterLists((lists) => lists.auftraggeber)
  // Whoever was handed a customer has to get at him.
  const isOn = isSwitchedOn || principals.some((row) => listOpenDelegations(row).length > 0)
  const liveAssignments = useSubAssignments((list) => list.liveAssignments)
  // The selector builds a new object each time; the shallow comparison keeps that from counting as
  // a change.
  const { id, name, isLocked, terms, isSubs, jobId } = useOpenJob(
    useShallow((job) => ({
      id: job.currentEstimate.subJobOrigin?.auftraggeberId,
      name: job.currentEstimate.subJobOrigin?.senderCompany ?? '',
      isLocked: isFixed(job),
      terms: describeTerms(job, t),
      isSubs: getSubFlags(job).isAuftraggeberSub,
      jobId: job.currentEstimateId ?? '',
    })),
  )
  // A job handed on to a subcontractor is not offered for a principal as well.
  const isGivenAway = isSubs || liveAssignments.has(jobId)
  const chosen = id === undefined ? undefined : { id, name }
  if (!chosen && (!isOn || isGivenAway || !principals.some(isOffered))) return null
  // Options carry ids as strings, so the rows are compared that way. The entry for no principal
  // matches no row and passes undefined, which takes the choice back.
  const choose = (value: string) =>
    selectJobAuftraggeber(principals.find((row) => String(row.id) === value)?.id)
  return (
    <Select
      label={t.auftraggeber}
      {...look}
      wraps
      disabled={isLocked}
      hint={terms}
      value={chosen ? String(chosen.id) : NONE}
      options={listOptions(principals, chosen, t)}
      onChange={(value) => void choose(value)}
    />
  )
}
