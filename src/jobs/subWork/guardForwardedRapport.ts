import { showConfirm } from '../../dialogs/confirm'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'

/** Asks before its principal hears of, or pays for, a report that another workshop has taken over. */
export async function guardForwardedRapport({ subJobOrigin }: EstimateRecord) {
  const { forwardedTo } = subJobOrigin ?? {}
  if (!forwardedTo) return true
  const t = currentTexts()
  const { subCompany = '' } = forwardedTo
  return showConfirm({
    title: t.subForwardSoftBlockTitle,
    message: t.subForwardSoftBlockMessage.replace('{sub}', () => subCompany),
    confirmLabel: t.subForwardSoftBlockConfirm,
    variant: 'danger',
  })
}
