import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { findPrincipal } from '../../jobs/subWork/principalSeries'
import { mayReportFor } from '../../records/subWork/openDelegations'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { PartyId } from '../../records/types/stamp'
import { changeOpenJob, findJob, useOpenJob } from '../../state/openJob'
import {
  patchAuftraggeberRecord,
  readStoredAuftraggeber,
} from '../../storage/contacts/partnerRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { rateQuestion } from './rateQuestion'
import { dropPrincipal, takePrincipal } from './takePrincipal'

/** For these the user has said, since the application was started, that another region is right. */
const confirmedRegionMismatchIds = new Set<PartyId>()

/** His rates are asked for once. Nothing when the user gave up. */
async function withRates(principal: AuftraggeberRecord, id: PartyId) {
  if (principal.rateSnapshot) return principal
  const captured = await rateQuestion.ask({ principal })
  if (!captured) return undefined
  const { rateSnapshot, prefix: actualRapportPrefix } = captured
  patchAuftraggeberRecord(readStoredAuftraggeber(), id, { rateSnapshot, actualRapportPrefix })
  return findPrincipal(id)
}

async function isRegionRight(
  { companyName = '', rateSnapshot = {} }: AuftraggeberRecord,
  id: PartyId,
) {
  const userRegion = useSettings.getState().region ?? 'CH'
  const { region = userRegion, currency = '', vatRate } = rateSnapshot
  if (region === userRegion || confirmedRegionMismatchIds.has(id)) return true
  const t = currentTexts()
  const facts = { company: companyName, region, currency, vatRate: vatRate ?? '–', userRegion }
  const isRight = await showConfirm({
    title: t.aufRegionMismatchTitle,
    message: fillPlaceholders(t.aufRegionMismatchBody, facts),
    variant: 'warning',
    confirmLabel: t.fortfahren,
  })
  if (isRight) confirmedRegionMismatchIds.add(id)
  return isRight
}

/** Makes the open job a report for a principal, in his name and at his rates. */
export async function startSubOriginatedRapport(id: PartyId) {
  const { session } = useOpenJob.getState()
  const found = findPrincipal(id)
  if (!found) return
  if (!mayReportFor(found)) {
    showAlert(currentTexts().subCreateRapportBlocked)
    return
  }
  const principal = await withRates(found, id)
  if (!principal || !(await isRegionRight(principal, id))) return
  // While the user was asked, more may have been entered.
  const open = findJob(session)
  if (open) changeOpenJob(session, { currentEstimate: takePrincipal(open, principal) })
}

/** Without a principal the job is one of this business again. */
export async function selectJobAuftraggeber(id: PartyId | undefined) {
  if (id !== undefined) {
    await startSubOriginatedRapport(id)
    return
  }
  const open = useOpenJob.getState()
  changeOpenJob(open.session, { currentEstimate: dropPrincipal(open) })
}
