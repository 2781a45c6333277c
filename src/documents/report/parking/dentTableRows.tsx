/*
 * Builds the table rows of a job priced by the dent table: panel, description and amount. Dents
 * and removal work are gathered by trimmed panel name, each is priced by the engine with the table
 * and rounding that the caller passes in, and the panel name is put before the first row of its
 * group. Billed services follow after all panels. The row writers return two cells, without the
 * panel, so they depend on the grouping step to complete a row.
 */
import { formatMoney } from '../../../engine/format'
import {
  type AppliedDentSurcharge,
  calculateDentTableDent,
  calculateDentTablePanelRr,
  type DentPanelRr,
  dentTableServiceLines,
} from '../../../engine/parking/dentTable'
import {
  type DentTableSettings,
  localizeDentTableLabel,
} from '../../../engine/parking/dentTableSettings'
import type { CurrencyFormat, RoundFn } from '../../../engine/types'
import { asList, numberOrZero, sanitizeObjectArray, trimmedText } from '../../../engine/values'
import type { TranslationSet } from '../../../locales/types'
import type { ParkingPayload } from '../../../records/types/parkingPayload'
import { Money } from '../../page/Money'
import type { ReportCell } from '../jobReportModel'
import { PanelName } from './damageTexts'

type Dent = NonNullable<ParkingPayload['parkDentItems']>[number]

type Terms = {
  table: DentTableSettings
  round: RoundFn
  currency: CurrencyFormat
  texts: TranslationSet
}

/** The dents of each panel with its removal work, then what is billed beside them. */
export function listDentTableRows(job: ParkingPayload, terms: Terms): ReportCell[][] {
  const dents = sanitizeObjectArray<Dent>(job.parkDentItems, [])
  // A removal entry without items is dropped before the names are collected, so it can't open a
  // panel of its own.
  const removals = sanitizeObjectArray<DentPanelRr>(job.parkDentPanelRR, []).filter(
    ({ items }) => asList(items).length > 0,
  )
  // Removal work without a dent is billed too.
  const names = new Set([...dents, ...removals].map(({ panelName }) => trimmedText(panelName)))
  // The set keeps the order of first appearance: panels with dents come first, in the order of the
  // dents, then those that have removal work alone.
  const panels = [...names].flatMap((name) => {
    const isHere = (one: { panelName?: string }) => trimmedText(one.panelName) === name
    const own = dents.filter(isHere)
    const isCustom = own.some(({ isCustomPanel }) => isCustomPanel)
    const rows = [
      ...own.map((dent) => writeDent(dent, terms)),
      ...removals.filter(isHere).map((removal) => writeRemoval(removal, terms)),
    ]
    const head = <PanelName key="panel" name={name} isCustom={isCustom} texts={terms.texts} />
    // Later rows keep false as their first cell. It prints nothing but holds the place: a shorter
    // row would let its first cell spread over the panel column. Two dents and one removal give
    // three rows with the name on the first.
    return rows.map((cells, index) => [index === 0 && head, ...cells])
  })
  return [...panels, ...listServices(job, terms)]
}

function writeDent(dent: Dent, { table, round, currency, texts }: Terms): ReportCell[] {
  const { t } = texts
  const priced = calculateDentTableDent(dent, table, round)
  // The depth is among the applied surcharges and is told apart by its id, so that it can be
  // printed with the word for depth before it.
  const nameOf = ({ id, label }: AppliedDentSurcharge) => {
    const name = localizeDentTableLabel(id, label, t)
    return id === dent.depthId ? `${t.parkDentTableDepth}: ${name}` : name
  }
  // With an override the computed price stands struck through above the price that counts;
  // otherwise the plain amount goes out as a figure cell. A surcharge of zero keeps its name but
  // shows no money.
  return [
    <>
      <b>
        {t.parkDentTableSizeLabel}: {priced.sizeCm} cm
      </b>
      {priced.appliedSurcharges.map((surcharge) => (
        <div key={surcharge.id} className="breakdown">
          <span>{nameOf(surcharge)}</span>
          <span>{surcharge.mode === 'PERCENT' && `+${surcharge.value}%`}</span>
          <span>{surcharge.amount !== 0 && formatMoney(round(surcharge.amount), currency)}</span>
        </div>
      ))}
      {dent.note?.trim() && <div className="remark">{dent.note.trim()}</div>}
    </>,
    priced.isOverride ? (
      <>
        <s>{formatMoney(round(priced.computed), currency)}</s>
        <br />
        <Money amount={priced.subtotal} currency={currency} />
      </>
    ) : (
      { amount: priced.subtotal }
    ),
  ]
}

function writeRemoval(removal: DentPanelRr, { table, round, texts: { t } }: Terms): ReportCell[] {
  // An id that the catalogue doesn't hold is printed as it is, so the work stays visible on the
  // report.
  const nameOf = (id = '') => {
    const entry = table.rrCatalogue.find((one) => one.id === id)
    return entry ? localizeDentTableLabel(id, entry.label, t) : id
  }
  const parts = asList(removal.items).map(
    ({ itemId, hours }) => `${nameOf(itemId)} — ${numberOrZero(hours)} h`,
  )
  return [
    `${t.parkDentTableRrTotal}: ${parts.join(' · ')}`,
    { amount: calculateDentTablePanelRr(removal, table, round).cost },
  ]
}

/**
 * The heading stands in the panel column of the first service; the others leave that cell blank,
 * as panels do.
 */
const listServices = (job: ParkingPayload, { table, round, texts: { t } }: Terms) =>
  dentTableServiceLines(job.parkDentServices, table).map(
    ({ id, label, value }, index): ReportCell[] => [
      index === 0 && <b>{t.parkDentTableServicesHeading}</b>,
      localizeDentTableLabel(id, label, t),
      { amount: round(value) },
    ],
  )
