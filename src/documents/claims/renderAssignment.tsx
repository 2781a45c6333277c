/*
 * Prints the declaration by which a customer assigns his claim. Customer, car and insurer come
 * from the assignment record, not from the job. The declared text and the assignee are put
 * together from what the record kept and, for the gaps, from the present settings. `Declared`
 * prints them, and the place beside the signature is read from the same result, so both name the
 * same assignee.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatMoney } from '../../engine/format'
import { listAddressLines } from '../../engine/regions/regionTexts'
import type { TranslationSet } from '../../locales/types'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { AppSettings } from '../../records/types/settings'
import { joinNameParts } from '../../utils/joinTexts'
import { FactList, FactRows } from '../page/FactList'
import { type Declaration, getDeclaration } from './declaration'
import { listCarFacts, renderSignedPage, SignedHere } from './SignedPage'

/**
 * The dash keeps a visible gap where the document has no date. The day of signing goes through
 * `formatDate` directly instead, because its note is left out when empty.
 */
const writeDay = (day: string | undefined) => formatDate(day) || '—'

/**
 * Blank parts leave no empty line: a customer without a company gets just his own name, and one
 * with neither gets an empty text.
 */
const lines = (...texts: (string | undefined)[]) => texts.filter((text) => text?.trim()).join('\n')

/**
 * The region matters just for how the address of the assignee is split into lines.
 */
type DeclaredProps = { declaration: Declaration; region: string | undefined }

function Declared({ declaration, region }: DeclaredProps) {
  const { abtretungPara1, abtretungPara2, assignee } = declaration
  return (
    <section className="declared">
      <p>{abtretungPara1}</p>
      <div className="assignee">
        <b>{assignee.name}</b>
        {listAddressLines(assignee.address, region).map((line) => (
          <p key={line}>{line}</p>
        ))}
      </div>
      <p>{abtretungPara2}</p>
    </section>
  )
}

/**
 * The complete page. What the customer signed is printed as he read it; only the labels follow the
 * language. Of older records that didn't keep it, the declaration is that of today.
 */
export function renderAssignmentHtml(
  assignment: AbtretungRecord,
  settings: AppSettings,
  texts: TranslationSet,
) {
  const { t } = texts
  // The defaults let a record without snapshots print with empty facts instead of failing when its
  // fields are read.
  const { customerSnapshot = {}, vehicleSnapshot = {}, selbstbehalt = 0 } = assignment
  const { company, firstName, surname, billingAddress = {} } = customerSnapshot
  const person = joinNameParts(firstName, surname)
  // The order matters: what was kept overwrites the text of today, field by field. A record that
  // kept the first paragraph alone gets the second one and the assignee from the settings.
  const declaration = { ...getDeclaration(settings, t), ...keptDeclaration(assignment) }
  const currency = getCurrencyFormat(assignment.currency)
  const day = writeDay(assignment.documentDate)
  const signedOn = formatDate(assignment.signedAt)
  // A deductible of 0 or less is printed as an empty value, not as an amount of zero. The signer
  // is the name given at signing, else the person in the snapshot, else the company.
  return renderSignedPage({
    title: t.abtretungserklaerungTitle,
    number: assignment.assignmentNumber,
    ...{ day, settings, texts },
    customerCountry: customerSnapshot.country,
    children: (
      <>
        <div className="columns">
          <FactList
            title={t.versicherungsnehmer}
            facts={[
              { label: t.kunde, value: lines(company, person) },
              {
                label: t.address,
                value: lines(...listAddressLines(billingAddress, settings.region)),
              },
            ]}
          />
          <FactList title={t.fahrzeug} facts={listCarFacts(vehicleSnapshot, t)} />
        </div>
        <div className="columns">
          <FactList
            title={t.versicherung}
            facts={[
              { label: t.abtretungInsurerLabel, value: assignment.insuranceCompany },
              { label: t.address, value: assignment.insuranceAddress },
              { label: t.email, value: assignment.insuranceEmail },
            ]}
          />
          <div className="facts without-heading">
            <FactRows
              facts={[
                { label: t.schadenNr, value: assignment.claimNumber },
                { label: t.policenNr, value: assignment.policyNumber },
                {
                  label: t.selbstbehalt,
                  value: selbstbehalt > 0 ? formatMoney(selbstbehalt, currency) : '',
                },
                { label: t.schadensdatum, value: formatDate(assignment.damageDate) },
                { label: t.reparaturdatum, value: formatDate(assignment.repairDate) },
              ]}
            />
          </div>
        </div>
        <Declared declaration={declaration} region={settings.region} />
        <SignedHere
          placeAndDay={`${t.ortDatum}: ${declaration.assignee.address?.city ?? ''}, ${day}`}
          caption={t.unterschriftDesVersicherungsnehmers}
          signature={assignment.signatureData}
          signatureType={assignment.signatureType}
          signedBy={assignment.signerName?.trim() || person || company}
        >
          {signedOn && (
            <small>
              {t.abtretungSignedNote} {signedOn}
            </small>
          )}
        </SignedHere>
      </>
    ),
  })
}

/**
 * Empty fields are left out rather than set to undefined, since an undefined value would overwrite
 * the fallback when the two are spread together. The constant stands below its use, which works
 * because `renderAssignmentHtml` reads it when called, after the module has loaded.
 */
const keptDeclaration = ({ abtretungPara1, abtretungPara2, assignee }: AbtretungRecord) => ({
  ...(abtretungPara1 && { abtretungPara1 }),
  ...(abtretungPara2 && { abtretungPara2 }),
  ...(assignee && { assignee }),
})
