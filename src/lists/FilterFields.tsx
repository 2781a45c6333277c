import { useMemo } from 'react'
import { DOCUMENT_TYPES } from '../engine/documentTypes'
import { useI18n } from '../locales/LocaleProvider'
import type { EstimateRecord } from '../records/types/estimate'
import { useNavigation } from '../state/navigation'
import { Select } from '../ui/Select'
import { CustomerFilter } from './CustomerFilter'
import { chooseFilter, useListChoices } from './listChoices'
import { SubWorkFilters } from './SubWorkFilters'
import { compareNames } from './sortJobs'

export const uniqueNames = (names: readonly (string | undefined)[]) =>
  [...new Set(names.filter((name) => name !== undefined))].filter(Boolean).sort(compareNames)

/** The choices that leave jobs out. Names are offered as the jobs of the tab hold them. */
export function FilterFields({ listed }: { listed: readonly EstimateRecord[] }) {
  const { t } = useI18n()
  const tab = useNavigation((place) => place.activeDocumentTab)
  const { filterDocSubType, filterInsurance } = useListChoices((choices) => choices.filters)
  const insurers = useMemo(() => uniqueNames(listed.map((job) => job.insurance)), [listed])
  const customers = useMemo(() => uniqueNames(listed.map((job) => job.customerName)), [listed])
  const all = { value: 'all', label: t.alle }
  return (
    <>
      {tab === 'arbeitsrapport' && (
        <Select
          label={t.typ}
          value={filterDocSubType}
          options={[
            all,
            { value: 'hagel', label: t.hagelschaden },
            { value: 'park', label: t.parkBadge },
          ]}
          onChange={(choice) => chooseFilter({ filterDocSubType: choice })}
        />
      )}
      {tab === DOCUMENT_TYPES.SUB_WORK && <SubWorkFilters listed={listed} />}
      <Select
        label={t.versicherung}
        value={filterInsurance}
        options={[all, ...insurers.map((value) => ({ value, label: value }))]}
        onChange={(choice) => chooseFilter({ filterInsurance: choice })}
      />
      <CustomerFilter names={customers} />
    </>
  )
}
