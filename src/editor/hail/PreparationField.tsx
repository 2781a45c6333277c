import { memo, useRef } from 'react'
import { round2 } from '../../engine/money'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import { useI18n } from '../../locales/LocaleProvider'
import type { JobPayload } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { patchEstimate } from '../shared/patchEstimate'
import { TypedNumberField } from '../shared/TypedNumberField'
import { resolvePreparationOverride } from './preparationOverride'

/** What the typed text is compared with: each key already changes the job. */
function describeStart({ preparationManual, preparationAWOverride }: JobPayload, aw: number) {
  return {
    currentDefault: preparationManual ? undefined : aw,
    storedOverride: preparationAWOverride,
  }
}

export const PreparationField = memo(function PreparationField({
  preparationAW,
}: {
  preparationAW: number
}) {
  const { t } = useI18n()
  const start = useRef<ReturnType<typeof describeStart>>(undefined)
  const getJob = () => useOpenJob.getState().currentEstimate

  function change(aw: number | undefined) {
    const job = getJob()
    const suppressRuleBased = isPauschalRecord(job) || job.vorbereitungBelongsToCustomer === true
    const context = start.current ?? describeStart(job, preparationAW)
    patchEstimate(resolvePreparationOverride(aw, { suppressRuleBased, ...context }))
  }

  return (
    <TypedNumberField
      label={t.preparation}
      unit={t.aw}
      value={round2(preparationAW)}
      onEnter={() => {
        start.current = describeStart(getJob(), preparationAW)
      }}
      onChange={change}
    />
  )
})
