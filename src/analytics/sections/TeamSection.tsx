/*
 * Draws two tables of technicians, one for dent work and one for removal work, where a click on a
 * row hands name and kind to `onOpenTechnician`. The rows come ready from `figures`; what is
 * worked out here is the wording around them: by which rule a payout came about, which jobs are
 * left out and in what currency to write. `useDescribePayout` and `useNotes` serve both tables,
 * and the kind, `pdr` or `rr`, keeps their payout terms apart. The name is the row key as well, so
 * it has to be unique within a table.
 */
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import type { DemontageStats } from '../../records/statistics/demontageStats'
import { findPayoutSettings, type TechnicianKind } from '../../records/statistics/technicianPayout'
import { useSettings } from '../../storage/stores/settings'
import { EmptyStateLabel } from '../../ui/EmptyStateLabel'
import { type Column, Table } from '../../ui/Table'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { Amounts } from '../Amounts'
import { formatAnalyticsMoney } from '../chartFormat'
import type { TechnicianStats } from '../figures/technicianFigures'
import { Part } from './Part'
import type { SectionProps } from './sectionProps'
import { useTaxNotes } from './useTaxNotes'

export const TeamSection = (props: SectionProps) => (
  <>
    <DentTechnicians {...props} />
    <RemovalTechnicians {...props} />
  </>
)

/** By which rule he is paid, for the pointer on his payout. */
function useDescribePayout() {
  // Gives back a function instead of a text, because the hooks may run only once per render of the
  // table while the cells ask for each name. Without terms the text says that the rule is unknown.
  // A percent of 80 alone gives `80 %`; with a rate of 50 it becomes 50 per hour `× 80 %`. Only
  // `undefined` counts as no rate, so a rate of 0 is still written.
  const { t } = useI18n()
  const settings = useSettings()
  const write = useWriteNumber()
  return (kind: TechnicianKind, name: string) => {
    const terms = findPayoutSettings(settings, kind, name)
    if (!terms) return t.analyticsPayoutUnknown
    const percent = `${write(terms.percent)} %`
    return terms.rate === undefined
      ? percent
      : `${write(terms.rate)}/${t.perHourShort} × ${percent}`
  }
}

function DentTechnicians({ figures, onOpenTechnician }: SectionProps) {
  const { t } = useI18n()
  const tax = useTaxNotes()
  const describePayout = useDescribePayout()
  // Revenue and payout may be in several currencies here, so they stay split. A missing payout
  // gives a dash, and the pointer text over it still tells why.
  const columns: Column<TechnicianStats>[] = [
    { id: 'name', header: t.analyticsTech, cell: ({ name }) => name },
    figure('jobs', t.analyticsJobs, ({ jobCount }) => jobCount),
    figure('dents', t.analyticsDents, ({ totalAW }) => Math.round(totalAW)),
    figure('revenue', t.analyticsRevenue, ({ revenueByCurrency }) => (
      <Amounts sums={revenueByCurrency} />
    )),
    figure('payout', t.analyticsPayout, ({ name, payoutByCurrency }) => (
      <span title={describePayout('pdr', name)}>
        {payoutByCurrency ? <Amounts sums={payoutByCurrency} /> : '—'}
      </span>
    )),
  ]
  const notes = useNotes(figures)
  return (
    <Part title={t.analyticsTechWorkload} note={tax.excluded}>
      <Table
        label={t.analyticsTechWorkload}
        columns={columns}
        rows={figures.technicians}
        rowKey={({ name }) => name}
        onRowClick={({ name }) => onOpenTechnician({ name, kind: 'pdr' })}
        empty={<Empty note={notes.all[0]} label={t.analyticsNoTech} />}
      />
      {figures.technicians.length > 0 && <Notes notes={notes.all} />}
    </Part>
  )
}

function RemovalTechnicians({ figures, onOpenTechnician }: SectionProps) {
  const { t } = useI18n()
  // The removal payout is a bare number without a currency of its own, so it is written in the
  // default one of the region in the settings. A payout of 0 is written as money; only `undefined`
  // gives the dash.
  const currency = useSettings((settings) => getDefaultCurrencyCode(settings.region))
  const describePayout = useDescribePayout()
  const columns: Column<DemontageStats>[] = [
    { id: 'name', header: t.analyticsTech, cell: ({ name }) => name },
    figure('jobs', t.analyticsJobs, ({ jobCount }) => jobCount),
    figure('aw', t.analyticsRrAw, ({ totalDemontageAW }) => Math.round(totalDemontageAW)),
    figure('payout', t.analyticsPayout, ({ name, payout }) => (
      <span title={describePayout('rr', name)}>
        {payout === undefined ? '—' : formatAnalyticsMoney(payout, currency)}
      </span>
    )),
  ]
  const notes = useNotes(figures)
  return (
    <Part title={t.analyticsRrWorkload}>
      <Table
        label={t.analyticsRrWorkload}
        columns={columns}
        rows={figures.demontageTechnicians}
        rowKey={({ name }) => name}
        onRowClick={({ name }) => onOpenTechnician({ name, kind: 'rr' })}
        empty={<Empty note={notes.ofUnfinished[0]} label={t.analyticsNoRrTech} />}
      />
      {figures.demontageTechnicians.length > 0 && <Notes notes={notes.ofUnfinished} />}
    </Part>
  )
}

/**
 * The comma in `<Row,>` is needed in a TSX file, where `<Row>` alone would be read as the start of
 * an element.
 */
const figure = <Row,>(id: string, header: string, cell: Column<Row>['cell']): Column<Row> => ({
  id,
  header,
  cell,
  align: 'right',
})

/** Which jobs the tables leave out. */
function useNotes({ excludesSubWork, excludesUnfinished }: SectionProps['figures']) {
  const { t } = useI18n()
  // The removal table uses this shorter list, the dent table uses `all`. With both flags set,
  // `all` holds the note on subcontractors first and the one on unfinished jobs second, and an
  // empty dent table shows just the first.
  const ofUnfinished = excludesUnfinished ? [t.analyticsTeamOnlyFinished] : []
  return {
    ofUnfinished,
    all: [...(excludesSubWork ? [t.analyticsTeamExcludesSub] : []), ...ofUnfinished],
  }
}

const Notes = ({ notes }: { notes: readonly string[] }) =>
  notes.map((note) => (
    <p key={note} className="text-ink-soft px-4 py-2 text-xs">
      {note}
    </p>
  ))

/**
 * A note on jobs left out goes before the plain label, as it may explain why the table is empty.
 * The sections draw `Notes` only below a table with rows, so the same note isn't shown twice.
 */
const Empty = ({ note, label }: { note: string | undefined; label: string }) =>
  note ? (
    <EmptyStateLabel label={note} className="mx-auto max-w-lg px-4 not-italic" />
  ) : (
    <EmptyStateLabel label={label} />
  )
