/*
 * Builds the printable pages that a customer signs. `renderSignedPage` puts the logo, title,
 * number and day above the content it is given and the company footer below, and passes all of it
 * to `renderDocument`. `listCarFacts` and `SignedHere` supply parts for that content: the rows
 * about the car and the block with place, day and signature.
 */
import type { ReactNode } from 'react'
import type { TextTable, TranslationSet } from '../../locales/types'
import type { ApprovalSnapshot } from '../../records/types/customerApproval'
import type { AppSettings } from '../../records/types/settings'
import type { SignatureType } from '../../records/types/stamp'
import { joinNameParts } from '../../utils/joinTexts'
import { CompanyFooter } from '../page/CompanyFooter'
import type { Fact } from '../page/FactList'
import { Logo } from '../page/Logo'
import { Page } from '../page/Page'
import { renderDocument } from '../page/renderDocument'
import { Signatures } from '../page/Signatures'
import CLAIMS_CSS from './claims.css?inline'

/**
 * The title is used twice, for the document and as its heading. Without a number its line is left
 * out, while the day has its line in every case.
 */
type PageInput = {
  title: string
  number: string | undefined
  day: string
  /** Below the day. */
  note?: ReactNode
  settings: AppSettings
  texts: TranslationSet
  customerCountry: string | undefined
  children: ReactNode
}

/** A page that the customer signs beside his car. Logo and footer are those of today. */
export function renderSignedPage({ title, settings, texts, customerCountry, ...page }: PageInput) {
  // The language of the document comes from `texts`, so the labels and the declared language can't
  // differ. The styles go inside the page as text, because the `?inline` import gives a string and
  // doesn't add them to the application.
  return renderDocument({
    title,
    language: texts.locale,
    kind: 'report',
    footer: <CompanyFooter {...{ settings, texts, customerCountry }} />,
    pages: (
      <Page>
        <style>{CLAIMS_CSS}</style>
        <div className="claim">
          <header className="report-header">
            <Logo settings={settings} />
            <div className="report-title">
              <h1>{title}</h1>
              {page.number && <p className="report-number">{page.number}</p>}
              <p>{page.day}</p>
              {page.note}
            </div>
          </header>
          {page.children}
        </div>
      </Page>
    ),
  })
}

/**
 * Only the fields that the rows need, so any object that has these six will do, not just a whole
 * snapshot.
 */
type Car = Pick<
  ApprovalSnapshot,
  'make' | 'model' | 'year' | 'color' | 'licensePlate' | 'chassisNr'
>

/** The plate has its row also where it is missing: the insurer looks for it. */
export const listCarFacts = (car: Car, t: TextTable): Fact[] => [
  {
    label: `${t.make} / ${t.model}`,
    value: joinNameParts(joinNameParts(car.make, car.model), car.year),
  },
  { label: t.color, value: car.color },
  { label: t.kennzeichen, value: car.licensePlate || '—' },
  { label: t.fahrgestellNr, value: car.chassisNr },
]

type SignedProps = {
  placeAndDay: string
  caption: string
  signature: string | undefined
  signatureType: SignatureType | undefined
  /** In print. A typed signature stands for it. */
  signedBy: string | undefined
  children?: ReactNode
}

/**
 * `day` is empty because `placeAndDay` already stands above the signature. The name in print is
 * dropped for a typed signature, as it would be there twice; for any other type, or none, it is
 * passed on. `children` come below the signature.
 */
export const SignedHere = ({ placeAndDay, children, ...signer }: SignedProps) => (
  <div className="signed-here">
    <p>{placeAndDay}</p>
    <Signatures
      signers={[
        {
          ...signer,
          day: '',
          signedBy: signer.signatureType === 'typed' ? undefined : signer.signedBy,
        },
      ]}
    />
    {children}
  </div>
)
