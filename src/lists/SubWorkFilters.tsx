import { useMemo } from 'react'
import { useSubAssignments } from '../jobs/subWork/subAssignmentList'
import { useI18n } from '../locales/LocaleProvider'
import type { TextKey } from '../locales/types'
import { getSubBookedMarkerLabel, isSubBookedMarkerEnabled } from '../records/subWork/subJobMarks'
import { subCompanyNameForJob } from '../records/subWork/subJobs'
import type { SubFilter } from '../records/subWork/subState'
import type { EstimateRecord } from '../records/types/estimate'
import { useSettings } from '../storage/stores/settings'
import { Select } from '../ui/Select'
import { chooseFilter, useListChoices } from './listChoices'
import { compareNames } from './sortJobs'

export const SUB_STATE_FILTERS: readonly { value: SubFilter; label: TextKey }[] = [
  { value: 'all', label: 'alle' },
  { value: 'verrechnet', label: 'subStateFilterVerrechnet' },
  { value: 'inArbeit', label: 'subStateFilterInArbeit' },
  { value: 'offen', label: 'subStateFilterOffen' },
  { value: 'bezahlt', label: 'subStateFilterBezahlt' },
  { value: 'verbucht', label: 'subBookedDefaultLabel' },
  { value: 'weitergegeben', label: 'subStateFilterWeitergegeben' },
]

/** With whom the work is shared, and how far it has come there. */
export function SubWorkFilters({ listed }: { listed: readonly EstimateRecord[] }) {
  const { t } = useI18n()
  const settings = useSettings()
  const { filterSubCompany, filterSubState } = useListChoices((choices) => choices.filters)
  const liveAssignments = useSubAssignments((list) => list.liveAssignments)
  const companies = useMemo(() => {
    const names = listed.map((job) => subCompanyNameForJob(job, liveAssignments))
    return [...new Set(names.filter((name) => name !== undefined))].sort(compareNames)
  }, [listed, liveAssignments])
  const labelOf = (value: SubFilter, label: TextKey) =>
    value === 'verbucht' ? getSubBookedMarkerLabel(settings, t) : t[label]
  return (
    <>
      <Select
        label={t.subFirma}
        value={filterSubCompany}
        options={[
          { value: 'all', label: t.alle },
          ...companies.map((value) => ({ value, label: value })),
        ]}
        onChange={(choice) => chooseFilter({ filterSubCompany: choice })}
      />
      <Select
        label={t.subStateFilterLabel}
        value={filterSubState}
        options={SUB_STATE_FILTERS.filter(
          ({ value }) => value !== 'verbucht' || isSubBookedMarkerEnabled(settings),
        ).map(({ value, label }) => ({ value, label: labelOf(value, label) }))}
        onChange={(choice) => chooseFilter({ filterSubState: choice })}
      />
    </>
  )
}
