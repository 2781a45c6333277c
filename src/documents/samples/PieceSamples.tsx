/*
 * Renders a sample document from the shared page pieces, with made-up content and as many table
 * rows as asked for. It goes through the same renderDocument as the job report, so page breaks,
 * footer, watermark, totals and photo pages can be looked at without a real job. The kind switches
 * between the layout of a report and that of a letter.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import type { TranslationSet } from '../../locales/types'
import { CompanyFooter } from '../page/CompanyFooter'
import { FactList } from '../page/FactList'
import { Logo } from '../page/Logo'
import { Money } from '../page/Money'
import { Page } from '../page/Page'
import { renderDocument } from '../page/renderDocument'
import { Totals } from '../page/Totals'
import { Watermark } from '../page/Watermark'
import { PhotoPages } from '../report/PhotoPages'
import { SAMPLE_SETTINGS, samplePhotos } from './sampleRecords'

/**
 * Covers two special cases of a fact list: an address that runs over two lines and an entry with a
 * blank value.
 */
const CUSTOMER = [
  { label: 'Firma', value: 'Garage Seefeld GmbH' },
  { label: 'Adresse', value: 'Seestrasse 140\n8008 Zürich' },
  { label: 'Schaden-Nr.', value: '' },
  { label: 'Versicherung', value: 'Muster Versicherungen' },
]
const VEHICLE = [
  { label: 'Marke', value: 'Škoda' },
  { label: 'Typ', value: 'Octavia Combi 2.0 TDI' },
  { label: 'Kennzeichen', value: 'ZH 123 456' },
  { label: 'Chassis-Nr.', value: 'TMBJJ7NE8L0123456' },
]

/**
 * The number of rows decides how long the table gets, and with it how many pages are needed.
 * Without photos the count is 0.
 */
type Sample = { kind: 'report' | 'letter'; rows: number; currency: string; photos?: number }

/** The pieces of every document, on as many pages as the rows need. */
export function renderPieces(texts: TranslationSet, { kind, rows, currency, photos = 0 }: Sample) {
  const settings = SAMPLE_SETTINGS
  const format = getCurrencyFormat(currency)
  // The amounts rise by 31.15 from row to row, so no two are equal. The table rows below use them
  // as React keys and rely on that.
  const amounts = Array.from({ length: rows }, (_, index) => 87.5 + index * 31.15)
  const net = sum(amounts)
  // Rounded once and used for both the discount line and the grand total, so the two agree. Five
  // rows come to 749.00, the discount is 74.90 and the total 674.10. With no rows all three are 0,
  // and the table keeps only its closing row.
  const discount = round2(net / 10)
  // Decides four things together: the text of the watermark, its draft style, the class of the
  // heading, and whether the logo stands in the opening of the page or inside the header. Changing
  // one alone would mix the two layouts.
  const isLetter = kind === 'letter'
  return renderDocument({
    title: 'Musterseite',
    language: texts.locale,
    kind,
    footer: <CompanyFooter settings={settings} texts={texts} />,
    pages: (
      <>
        <Watermark
          text={isLetter ? texts.t.draftPdfLabel : texts.t.pdfKopieWatermark}
          isDraft={isLetter}
        />
        <Page opening={isLetter && <Logo settings={settings} />}>
          <header className={isLetter ? 'letter-heading' : 'report-header'}>
            {!isLetter && <Logo settings={settings} />}
            <h1>Musterseite</h1>
          </header>
          <div className="columns">
            <FactList title={texts.t.kunde} facts={CUSTOMER} />
            <FactList title={texts.t.vehicleDetails} facts={VEHICLE} />
          </div>
          <table className="rows">
            <thead>
              <tr>
                <th>{texts.t.panel}</th>
                <th className="figure">{texts.t.betrag}</th>
              </tr>
            </thead>
            <tbody>
              {amounts.map((amount, index) => (
                <tr key={amount}>
                  <td>Bauteil {index + 1}</td>
                  <td className="figure">
                    <Money amount={amount} currency={format} />
                  </td>
                </tr>
              ))}
              <tr>
                <td className="closing" colSpan={2}>
                  <div className="columns">
                    <p>Was es zum Auftrag zu sagen gibt, steht links neben den Beträgen.</p>
                    <Totals
                      currency={format}
                      rows={[
                        { label: 'Zwischentotal', amount: net, tone: 'subtotal' },
                        { label: 'Rabatt 10%', amount: -discount, tone: 'discount' },
                        { label: 'MwSt', text: texts.t.mwstKein },
                        { label: 'Gesamttotal', amount: net - discount, tone: 'grand' },
                        { label: 'davon Selbstbehalt', amount: 200, tone: 'detail' },
                      ]}
                    />
                  </div>
                </td>
              </tr>
            </tbody>
          </table>
        </Page>
        <PhotoPages
          photos={samplePhotos(photos)}
          title={texts.t.photoTitle}
          reportNumber="RA-1042"
          company={settings.company}
          vehicle="Škoda Octavia"
        />
      </>
    ),
  })
}
