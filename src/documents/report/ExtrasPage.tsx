/*
 * Prints the extra sections of a job on a page of their own, under a reference line with the
 * report number and the vehicle. The sections arrive with their rows and totals made up, so
 * nothing is added up here; the currency from the context only passes through to the amounts.
 */
import type { CurrencyFormat } from '../../engine/types'
import { joinNameParts } from '../../utils/joinTexts'
import { Money } from '../page/Money'
import { Page } from '../page/Page'
import type { ExtraSection } from './extraSections'
import type { JobReportContext } from './jobReportModel'

type SectionProps = { section: ExtraSection; currency: CurrencyFormat }

/**
 * A row prints its units if they are set, even as 0 or empty text, and its amount otherwise. An
 * amount of 0 leaves the cell blank, while a total prints even at 0.
 */
const Section = ({ section: { title, rows, total }, currency }: SectionProps) => (
  <section className="extras">
    <h2>{title}</h2>
    <table className="rows">
      <tbody>
        {rows.map(({ label, units, amount }, index) => (
          <tr key={index}>
            <td>{label}</td>
            <td className="figure">
              {units ?? (amount ? <Money amount={amount} currency={currency} /> : null)}
            </td>
          </tr>
        ))}
        {total && (
          <tr className="total">
            <td>{total.label}</td>
            <td className="figure">
              <Money amount={total.amount} currency={currency} />
            </td>
          </tr>
        )}
      </tbody>
    </table>
  </section>
)

type ExtrasPageProps = { context: JobReportContext; sections: readonly ExtraSection[] }

/**
 * Titles serve as React keys, so the sections of one page need different titles.
 */
export function ExtrasPage({ context, sections }: ExtrasPageProps) {
  const { payload, currency, texts } = context
  const { reportNumber, vehicle } = payload
  const car = joinNameParts(vehicle?.make, vehicle?.model)
  // Stays falsy without a report number, so that the join below leaves no stray dash.
  const number = reportNumber && `${texts.t.rapportNr} ${reportNumber}`
  return (
    <Page>
      <p className="reference">{[number, car].filter(Boolean).join(' — ')}</p>
      {sections.map((section) => (
        <Section key={section.title} section={section} currency={currency} />
      ))}
    </Page>
  )
}
