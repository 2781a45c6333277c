/*
 * Turns a signed protocol into the HTML of a letter. Vehicle, recipient, statement and legal
 * sentence are read from the snapshot, while mileage, fuel level, remarks and checklist come from
 * the protocol itself and the labels from the text table. The small components each draw one
 * section, and `renderAcceptanceProtocolHtml` puts them in order and hands them to `renderLetter`.
 * Nothing is loaded here: the caller brings the texts and has put the report number into the
 * snapshot.
 */
import { formatDate } from '../../engine/format'
import type { TextTable, TranslationSet } from '../../locales/types'
import type { AbnahmeProtokoll, AcceptanceSnapshot } from '../../records/types/acceptanceProtocol'
import type { AppSettings } from '../../records/types/settings'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { ContactFooter } from '../page/CompanyFooter'
import { FactRows } from '../page/FactList'
import { renderLetter } from '../page/renderLetter'
import { getWorkshopSigner, Signatures } from '../page/Signatures'
import { getFuelLevelLabel } from './protocolTexts'

/**
 * `car` is the protocol's snapshot, passed separately because it may be missing there; the parts
 * then get an empty object and need no check of their own.
 */
type PartProps = { protocol: AbnahmeProtokoll; car: AcceptanceSnapshot; t: TextTable }

function Vehicle({ protocol, car, t }: PartProps) {
  const { make, model, year, color, licensePlate, chassisNr } = car
  // Parts that are missing leave no gap: VW, Golf, no year and Blau give "VW Golf · Blau".
  const name = joinSearchDetails([joinNameParts(make, model), year, color])
  return (
    <div className="facts kept-together">
      <h2>{t.abnahmePdfVehicleHeading}</h2>
      <FactRows
        facts={[
          { label: '', value: name },
          { label: t.kontrollschild, value: licensePlate },
          { label: t.chassisNr, value: chassisNr },
          { label: t.abnahmeKmLabel, value: protocol.kmStand },
          { label: t.abnahmeFuelLabel, value: getFuelLevelLabel(t, protocol.fuelLevel) },
        ]}
      />
    </div>
  )
}

/** Each line can stand on another page: some customers write a letter. */
const Remarks = ({ remarks, t }: { remarks: string; t: TextTable }) => (
  <section className="remarks">
    <h2>{t.abnahmePdfRemarksHeading}</h2>
    <p className="remarks-intro">{t.abnahmePdfRemarksIntro}</p>
    {remarks.split('\n').map((line, index) => (
      <p key={index}>{line || '\u00a0'}</p>
    ))}
  </section>
)

/** Also what was not confirmed stands there, with an empty box. */
function Checklist({ protocol, t }: Omit<PartProps, 'car'>) {
  // `as const` keeps each row a pair of flag and text. Without it both would have the same mixed
  // type, and the text could not serve as a key. The texts must differ from each other for the
  // same reason.
  const rows = [
    [protocol.checklistRepairComplete, t.abnahmePdfChecklistRepairComplete],
    [protocol.checklistResidualDiscussed, t.abnahmePdfChecklistResidualDiscussed],
    [protocol.checklistVehicleClean, t.abnahmePdfChecklistVehicleClean],
  ] as const
  // React draws nothing for `false` or `undefined`, so a point that was denied and one that was
  // never answered both show an empty box.
  return (
    <div className="checklist">
      <h2>{t.abnahmePdfChecklistHeading}</h2>
      <ul>
        {rows.map(([isConfirmed, text]) => (
          <li key={text}>
            <span className="box">{isConfirmed && '✓'}</span>
            {text}
          </li>
        ))}
      </ul>
    </div>
  )
}

/**
 * The complete page of a protocol. Car, customer, statement and legal sentence are those that were
 * signed; only the labels follow the language.
 */
export function renderAcceptanceProtocolHtml(
  protocol: AbnahmeProtokoll,
  settings: AppSettings,
  texts: TranslationSet,
) {
  const { t } = texts
  // A protocol without a snapshot still gives a page, though with an empty statement and no legal
  // sentence.
  const { snapshot = {}, remarks } = protocol
  const { reportNumber = '', customerCountry, acceptanceText, legalFooter } = snapshot
  // Heading and signatures share this one day. It comes from the time of signing, so a protocol
  // printed again weeks later shows the same date.
  const day = formatDate(protocol.signedAt)
  const workshop = { day, caption: t.abnahmeSignatureOperatorCaption }
  // Remarks stand outside the block that is kept together, since they may run over several pages.
  // They are trimmed before the test, so mere blanks give no section. For the customer's
  // signature, `day` and `caption` follow the spread protocol and win over fields of the same
  // name.
  return renderLetter({
    title: `${t.abnahmePdfTitle} ${reportNumber}`,
    settings,
    texts,
    recipient: snapshot,
    footer: <ContactFooter {...{ settings, texts, customerCountry }} />,
    children: (
      <section className="protocol">
        <header className="letter-heading">
          <p>{[settings.city, day].filter(Boolean).join(', ')}</p>
          <h1>{t.abnahmePdfHeading}</h1>
          <p>
            {t.rapportNr} {reportNumber}
          </p>
        </header>
        <Vehicle protocol={protocol} car={snapshot} t={t} />
        {remarks?.trim() && <Remarks remarks={remarks.trim()} t={t} />}
        {/* A signature never stands on another page than what was signed. */}
        <div className="signed-part kept-together">
          <p className="statement">{acceptanceText}</p>
          <Checklist protocol={protocol} t={t} />
          {legalFooter && <p className="footnote">{legalFooter}</p>}
          <Signatures
            signers={[
              { ...protocol, day, caption: t.abnahmeSignatureCustomerCaption },
              ...getWorkshopSigner(protocol, settings, workshop),
            ]}
          />
        </div>
      </section>
    ),
  })
}
