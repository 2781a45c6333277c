import { useMemo } from 'react'
import { useNavigation } from '../app/state/navigation'
import type { EstimateRecord } from '../data/records/estimate'
import { DOCUMENT_TYPE_DEFS, getStatusLabel } from '../engine/documentTypes'
import { useI18n } from '../locales/LocaleProvider'
import { Select, type SelectOption } from '../ui/Select'
import { CustomerFilter } from './CustomerFilter'
import { UNBILLED } from './filterJobs'
import { chooseFilter, chooseShowArchived, type ListFilters, useListChoices } from './listChoices'
import { compareNames } from './sortJobs'

type Jobs = readonly EstimateRecord[]

const uniqueNames = (names: readonly (string | undefined)[]) =>
  [...new Set(names.filter((name) => name !== undefined))].filter(Boolean).sort(compareNames)

/** The choices that leave jobs out. Names are offered as the jobs of the tab hold them. */
export function FilterFields({ listed }: { listed: Jobs }) {
  const { t } = useI18n()
  const tab = useNavigation((place) => place.activeDocumentTab)
  const insurers = useMemo(() => uniqueNames(listed.map((job) => job.insurance)), [listed])
  const customers = useMemo(() => uniqueNames(listed.map((job) => job.customerName)), [listed])
  const statuses = DOCUMENT_TYPE_DEFS[tab]?.allowedStatuses ?? []
  const isReportTab = tab === 'arbeitsrapport'
  return (
    <>
      <FilterSelect
        name="filterStatus"
        label={t.status}
        all={t.allStatuses}
        options={[
          ...statuses.map((value) => ({ value, label: getStatusLabel(value, t) })),
          ...(isReportTab ? [{ value: UNBILLED, label: t.unbilledRowBadge }] : []),
        ]}
        onChoose={(status) => status === 'Storniert' && chooseShowArchived(tab, true)}
      />
      {isReportTab && (
        <FilterSelect
          name="filterDocSubType"
          label={t.typ}
          all={t.alle}
          options={[
            { value: 'hagel', label: t.hagelschaden },
            { value: 'park', label: t.parkBadge },
          ]}
        />
      )}
      <FilterSelect
        name="filterInsurance"
        label={t.versicherung}
        all={t.alle}
        options={insurers.map((value) => ({ value, label: value }))}
      />
      <CustomerFilter names={customers} />
    </>
  )
}

type SelectProps = {
  name: keyof ListFilters
  label: string
  all: string
  options: readonly SelectOption<string>[]
  onChoose?: (choice: string) => void
}

function FilterSelect({ name, label, all, options, onChoose }: SelectProps) {
  const value = useListChoices((choices) => choices.filters[name])
  return (
    <Select
      label={label}
      value={value}
      options={[{ value: 'all', label: all }, ...options]}
      onChange={(choice) => {
        chooseFilter({ [name]: choice })
        onChoose?.(choice)
      }}
      className="sm:max-w-40 sm:min-w-24"
    />
  )
}
