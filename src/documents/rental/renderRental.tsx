/*
 * Builds the HTML of a rental contract from the agreement, the settings of the workshop and the
 * texts of one language. renderRentalAgreementHtml hands these three to the sections and sets
 * their order, from the heading down to the signatures. The wording of period, price and terms
 * comes from the helpers in rentalTexts, while the components here decide which of it appears.
 * Missing parts are mostly filtered out before joining, so that no stray comma or dash is left
 * behind.
 */
import type { ReactNode } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate } from '../../engine/format'
import { getCountryLabel, isCustomerCountryForeign } from '../../engine/regions/countries'
import { isEuEngineRegion } from '../../engine/regions/regions'
import { listAddressLines } from '../../engine/regions/regionTexts'
import type { TranslationSet } from '../../locales/types'
import { rentalPaymentMethodLabel } from '../../records/rentalLabels'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { AppSettings } from '../../records/types/settings'
import { joinNameParts } from '../../utils/joinTexts'
import { tidyAddress } from '../page/AddressWindow'
import { ContactFooter } from '../page/CompanyFooter'
import { Logo } from '../page/Logo'
import { Page } from '../page/Page'
import { renderDocument } from '../page/renderDocument'
import { Signatures } from '../page/Signatures'
import { Totals } from '../page/Totals'
import { listTaxedTotals } from '../page/taxedTotals'
import RENTAL_CSS from './rental.css?inline'
import { fillRentalTerms, writeRentalPeriod, writeRentalPrice } from './rentalTexts'

type Props = { rental: RentalAgreementRecord; settings: AppSettings; texts: TranslationSet }

/**
 * An empty or missing signedAt falls back to the day of creation. Heading and signatures both use
 * this, so the contract shows the same day in each place.
 */
const signedDay = ({ signedAt, createdAt }: RentalAgreementRecord) =>
  formatDate(signedAt || createdAt)

/**
 * The logo height in the settings is overridden with 64 for this page. The label before the VAT
 * number depends on whether the region belongs to the EU group.
 */
function Heading({ rental, settings, texts: { t } }: Props) {
  const { vatNumber, region, city } = settings
  const isCancelled = rental.status === 'cancelled'
  // Prepared for any contract but shown only when its status is cancelled. Whichever of date and
  // reason is missing drops out together with the dash.
  const cancellation = [formatDate(rental.cancelledAt), rental.cancellationReason]
  return (
    <header>
      <div className="rental-top">
        <p>
          {vatNumber &&
            `${isEuEngineRegion(region) ? t['field.ustIdNr'] : t.mwstNrLabel} ${vatNumber}`}
        </p>
        <Logo settings={{ ...settings, logoMaxHeight: 64 }} />
      </div>
      <h1>{t.rentalPdfTitle}</h1>
      <div className="rental-number">
        <p>
          {t.quittungNrLabel} <b>{rental.rentalNumber}</b>{' '}
          {isCancelled && <span className="cancelled">{t.rentalStorniert}</span>}
        </p>
        <p>{[city, signedDay(rental)].filter(Boolean).join(', ')}</p>
      </div>
      {isCancelled && <p className="alarm">{cancellation.filter(Boolean).join(' — ')}</p>}
    </header>
  )
}

type SectionProps = { title: string; children: ReactNode }

const Section = ({ title, children }: SectionProps) => (
  <section>
    <h2>{title}</h2>
    {children}
  </section>
)

/**
 * The lines are joined with line breaks inside one paragraph, so the free-text style has to
 * preserve them; plain HTML would run them together. Empty lines go first and leave no gap.
 */
const Party = ({ title, name, lines }: { title: string; name?: string; lines: string[] }) => (
  <div>
    <h3>{title}</h3>
    <b>{name}</b>
    <p className="free-text">{lines.filter(Boolean).join('\n')}</p>
  </div>
)

/**
 * The bold place belongs to the company of the customer, and the person's name opens the lines
 * below it. For a private customer the bold element is simply empty.
 */
function Parties({ rental, settings, texts: { t, locale } }: Props) {
  const { customerCompany, customerName = '', customerAddress, customerCountry = '' } = rental
  const { company, region } = settings
  // The country is added to the address only when it is foreign to the region of the workshop.
  const isForeign = isCustomerCountryForeign(region, customerCountry)
  return (
    <div className="columns">
      <Party
        title={t.rentalMieterHeading}
        name={customerCompany}
        lines={[
          customerName,
          tidyAddress(customerAddress),
          isForeign ? getCountryLabel(customerCountry, locale) : '',
        ]}
      />
      <Party
        title={t.rentalSignatureOperator}
        name={company}
        lines={listAddressLines(settings, region)}
      />
    </div>
  )
}

function Period({ rental, texts: { t } }: Props) {
  // The end has three states that must stay apart: undefined prints a dash and the words for an
  // open end, an empty string prints neither, and any other text follows the dash. A plain truth
  // test would mix up the first two.
  const { start, end } = writeRentalPeriod(rental, t)
  return (
    <p>
      {start}
      {end !== '' && ' – '}
      {end ?? <i>{t.rentalOpenEnded}</i>}
    </p>
  )
}

function Price({ rental, settings, texts: { t } }: Props) {
  const { kostenlos, days, grossTotal, vatRate = 0, currency } = rental
  // Compared with undefined, so a total of 0 counts as known and still prints the table. The
  // remark and the totals exclude each other, and a free car gets neither, even if amounts are
  // stored.
  const isOpen = days === undefined || grossTotal === undefined
  return (
    <>
      <p>{writeRentalPrice(rental, t, settings.region)}</p>
      {!kostenlos && isOpen && <p className="remark">{t.rentalOpenTotalNote}</p>}
      {!kostenlos && !isOpen && (
        <div className="rental-totals">
          <Totals
            rows={listTaxedTotals({ ...rental, vatRate }, settings, t)}
            currency={getCurrencyFormat(currency)}
          />
        </div>
      )}
    </>
  )
}

/** Without a signature of the workshop its line stays free for a pen. */
function BothSignatures({ rental, settings, texts: { t } }: Props) {
  // The fields of the customer already have the names Signatures expects and are spread; those of
  // the workshop carry a prefix and are mapped one by one. Its entry is in the list even when it
  // has not signed, with the company as the name if no signer is stored.
  const { operatorSignature, operatorSignatureType, operatorSignedBy } = rental
  const day = signedDay(rental)
  return (
    <Signatures
      signers={[
        { ...rental, day, caption: t.rentalSignatureMieterBox },
        {
          day,
          place: settings.city,
          signature: operatorSignature,
          signatureType: operatorSignatureType,
          signedBy: operatorSignedBy || settings.company,
          caption: t.rentalSignatureVermieterBox,
        },
      ]}
    />
  )
}

/**
 * Gives for example VW Polo, Silber / ZH 1. A missing part takes its separator with it: without a
 * colour this reads VW Polo / ZH 1, and without a plate the slash is gone.
 */
const describeCar = ({ vehicleSnapshot = {} }: RentalAgreementRecord) => {
  const { make, model, colour, plate } = vehicleSnapshot
  return [[joinNameParts(make, model), colour].filter(Boolean).join(', '), plate]
    .filter(Boolean)
    .join(' / ')
}

/** The complete contract on a replacement car: what was signed, in the words of a language. */
export function renderRentalAgreementHtml(
  rental: RentalAgreementRecord,
  settings: AppSettings,
  texts: TranslationSet,
) {
  const { t } = texts
  const props = { rental, settings, texts }
  const { customerCountry, paymentMethod, paymentMethodOther } = rental
  // Filled before the layout, because an empty result has to drop the whole section with its
  // heading. Each line of the terms becomes a paragraph, keyed by its index since two lines may
  // read the same. The heading comes from the present settings, whereas the terms come from the
  // agreement; a blank heading falls back to the standard one.
  const terms = fillRentalTerms(rental, settings, t)
  return renderDocument({
    title: `${t.rentalPdfTitle} ${rental.rentalNumber ?? ''}`,
    language: texts.locale,
    kind: 'letter',
    footer: <ContactFooter {...{ settings, texts, customerCountry }} />,
    pages: (
      <>
        <style>{RENTAL_CSS}</style>
        <Page>
          <section className="rental">
            <Heading {...props} />
            <Section title={t.rentalContractParties}>
              <Parties {...props} />
            </Section>
            <div className="columns">
              <Section title={t.rentalGegenstandHeading}>
                <p>
                  {t.rentalVehicleLabel} {describeCar(rental)}
                </p>
              </Section>
              <Section title={t.rentalPeriodSectionHeading}>
                <Period {...props} />
              </Section>
            </div>
            <Section title={t.rentalPriceHeading}>
              <Price {...props} />
            </Section>
            {terms && (
              <Section title={settings.mietfahrzeug?.termsTitle?.trim() || t.rentalTermsHeading}>
                <section className="rental-terms">
                  {terms.split('\n').map((line, index) => (
                    <p key={index}>{line}</p>
                  ))}
                </section>
              </Section>
            )}
            <p>
              <b>{t.quittungPaymentMethodLabel}:</b>{' '}
              {rentalPaymentMethodLabel(paymentMethod, paymentMethodOther, t)}
            </p>
            <BothSignatures {...props} />
          </section>
        </Page>
      </>
    ),
  })
}
