import type { Named } from '../../records/contacts/customerMatchNames'
import { resolveStandingPaymentModel } from '../../records/subPayment/paymentModel'
import { pickDelegation } from '../../records/subWork/openDelegations'
import { DEFAULT_SUB_PERMISSIONS } from '../../records/subWork/subPermissions'
import type { AuftraggeberRecord, ReceivedDelegation } from '../../records/types/auftraggeber'
import type { JobPayload } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { currentTexts } from '../../storage/stores/currentTexts'
import { joinNameParts } from '../../utils/joinTexts'
import { patchFields } from '../../utils/patchFields'
import { brandingOf } from '../partnerFiles/subJobOrigin'

const USUAL_DAYS = 30

function describeTerms(principal: AuftraggeberRecord, delegation: ReceivedDelegation = {}) {
  const { lastPaymentModel, lastParkPaymentModel, lastPaymentTermsDays } = principal
  const { paymentModel, parkPaymentModel, paymentTermsDays } = delegation
  return patchFields<NonNullable<SubJobOrigin['assignmentTerms']>>(
    {},
    {
      paymentModel: resolveStandingPaymentModel(paymentModel, lastPaymentModel),
      parkPaymentModel: resolveStandingPaymentModel(parkPaymentModel, lastParkPaymentModel),
      agreedAmount: 0,
      currency: principal.rateSnapshot?.currency,
      paymentTermsDays: paymentTermsDays ?? lastPaymentTermsDays ?? USUAL_DAYS,
    },
  )
}

/** For whom the report is and how it is paid, as things stand with its principal. */
function describeOrigin(
  principal: AuftraggeberRecord,
  delegation: ReceivedDelegation | undefined,
  reportNumber: string,
): SubJobOrigin {
  const { region, vatRate, mwstPflichtig, vatExemptionType } = principal.rateSnapshot ?? {}
  const { contactPerson, firstName, lastName } = principal
  return patchFields<SubJobOrigin>(
    {},
    {
      subOriginKind: 'sub_originated',
      senderCompany: principal.companyName ?? '',
      senderContact: contactPerson || joinNameParts(firstName, lastName),
      senderEmail: principal.email ?? '',
      originalReportNumber: reportNumber,
      assignmentTerms: describeTerms(principal, delegation),
      senderTax: patchFields({}, { region, vatRate, mwstPflichtig, vatExemptionType }),
      permissions: principal.permissions ?? DEFAULT_SUB_PERMISSIONS,
      auftraggeberId: principal.id,
      senderBranding: brandingOf(principal),
      importedAt: new Date().toISOString(),
      formatVersion: 1,
      delegationId: delegation?.delegationId,
    },
  )
}

function writeNote({ customerName, notes }: ReceivedDelegation) {
  const customer = customerName && `${currentTexts().kunde}: ${customerName}`
  return [customer, notes].filter(Boolean).join(' — ')
}

/** What was noted of another delegation goes with it; what the user wrote himself stays. */
function replaceNote(
  { notiz = '', subJobOrigin }: JobPayload,
  { pendingDelegations = [] }: AuftraggeberRecord,
  delegation: ReceivedDelegation | undefined,
) {
  const id = subJobOrigin?.delegationId
  const before = id && pendingDelegations.find(({ delegationId }) => delegationId === id)
  const isWritten = notiz.trim() !== '' && !(before && notiz === writeNote(before))
  return isWritten ? notiz : delegation ? writeNote(delegation) : ''
}

/** The entries without what was written for a principal. */
export const withoutPrincipal = (job: JobPayload, principal: AuftraggeberRecord | undefined) =>
  patchFields(job, {
    notiz: replaceNote(job, principal ?? {}, undefined),
    subJobOrigin: undefined,
  })

/**
 * The entries of a report for a principal as he and its customer ask for. Nothing of it is settled before
 * the first save, so it is made again with another customer, and by that save.
 */
export function settleOwnReport(
  job: JobPayload,
  principal: AuftraggeberRecord,
  customer: Named | undefined,
): JobPayload {
  const delegation = pickDelegation(principal, customer)
  return {
    ...job,
    notiz: replaceNote(job, principal, delegation),
    subJobOrigin: describeOrigin(principal, delegation, job.reportNumber ?? ''),
  }
}
