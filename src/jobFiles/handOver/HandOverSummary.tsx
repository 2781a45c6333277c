/*
 * Lists the customer, the vehicle and the number of photos of the job that is about to be handed
 * over.
 */
import { useI18n } from '../../locales/LocaleProvider'
import type { EstimateRecord } from '../../records/types/estimate'
import { FactList } from '../FactList'
import { nameCustomer } from './exportJobTransfer'

/** What the other workshop gets. */
export function HandOverSummary({ job, photoCount }: { job: EstimateRecord; photoCount: number }) {
  const { t } = useI18n()
  // A job without a payload or vehicle gives an empty vehicle text, and a missing part leaves no
  // double space.
  const { make, model, licensePlate } = job.estimatePayload?.vehicle ?? {}
  return (
    <FactList
      facts={[
        [t.kunde, nameCustomer(job)],
        [t.fahrzeug, [make, model, licensePlate].filter(Boolean).join(' ')],
        [t.fotos, String(photoCount)],
      ]}
    />
  )
}
