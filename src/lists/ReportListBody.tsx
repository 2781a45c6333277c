import { useLayoutEffect } from 'react'
import { ownEntry } from '../engine/values'
import { useI18n } from '../locales/LocaleProvider'
import { useNavigation } from '../state/navigation'
import { useSettings } from '../storage/stores/settings'
import { cx } from '../ui/cx'
import { useRegion } from '../ui/region'
import { useMediaQuery } from '../ui/useMediaQuery'
import { useIsHandheld } from './canSelect'
import { hasInsurers, type ListedRow, measureColumns } from './columns'
import { getGroupLabel, type StatusGroup } from './groupByStatus'
import { ListHeading } from './ListHeading'
import { useListChoices } from './listChoices'
import { RowBoundary } from './RowBoundary'
import { useRowMarks } from './RowMarks'
import { SavedDocumentRow } from './SavedDocumentRow'
import { showPage } from './selection'
import { NEUTRAL_BAND, STATUS_BADGE_CLASSES } from './statusColors'
import { useTabName } from './tabTexts'
import { useInsurerTotals } from './useInsurerTotals'
import { useLongPress } from './useLongPress'
import { useSubCompanies } from './useSubCompanies'

/** One page of jobs, in groups by status. */
export function ReportListBody({ groups }: { groups: readonly StatusGroup[] }) {
  const tabName = useTabName()
  const region = useRegion()
  const listMarks = useRowMarks()
  const nameSubCompany = useSubCompanies()
  const listed = groups.map((group) => ({
    ...group,
    rows: group.jobs.map((job) => ({
      job,
      marks: listMarks(job),
      subCompany: nameSubCompany(job),
    })),
  }))
  const rows = listed.flatMap((group) => group.rows)
  useLayoutEffect(() => showPage(groups.flatMap(({ jobs }) => jobs.map(({ id }) => id))), [groups])
  const longPress = useLongPress()
  const isHandheld = useIsHandheld()
  const hasLines = useMediaQuery('(min-width: 64rem)')
  const touched = isHandheld ? (hasLines ? 'line' : 'card') : undefined
  if (groups.length === 0) return null
  return (
    <table
      aria-label={tabName}
      style={measureColumns(rows, region, touched !== undefined)}
      className="block"
      {...longPress}
    >
      <ListHeading isTouched={touched === 'line'} hasInsurers={hasInsurers(rows)} />
      {listed.map((group) => (
        <Group key={group.status} {...group} touched={touched} />
      ))}
    </table>
  )
}

type GroupProps = StatusGroup & {
  rows: readonly ListedRow[]
  touched: 'card' | 'line' | undefined
}

function Group({ status, jobs, rows, count, touched }: GroupProps) {
  const { t } = useI18n()
  const showRowHighlight = useSettings((settings) => settings.panelRowHighlight !== false)
  const highlighted = useNavigation((place) => place.highlightDocumentId)
  const searchQuery = useListChoices((choices) => choices.filters.documentSearchQuery)
  const insurerTotals = useInsurerTotals(jobs)
  const label = getGroupLabel(status, t)
  const band = showRowHighlight ? ownEntry(STATUS_BADGE_CLASSES, status) : undefined
  return (
    <tbody aria-label={label} className="block">
      <tr className={cx(BAND, band ?? NEUTRAL_BAND)}>
        <th scope="rowgroup">
          {label} <span className="ml-1 font-normal opacity-80">{count}</span>
        </th>
      </tr>
      {rows.map(({ job, ...row }) => (
        <RowBoundary key={job.id} job={job}>
          <SavedDocumentRow
            job={job}
            {...row}
            touched={touched}
            isHighlighted={job.id === highlighted}
            showRowHighlight={showRowHighlight}
            searchQuery={searchQuery}
            versicherungTotal={insurerTotals?.get(job.id)}
          />
        </RowBoundary>
      ))}
    </tbody>
  )
}

const BAND = 'sticky top-0 z-10 flex h-7 items-center border-b px-4 font-semibold text-xs lg:pl-12'
