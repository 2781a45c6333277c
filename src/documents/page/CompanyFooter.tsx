/*
 * Renders the issuer's details at the foot of a paper, in a short form for contact and a full one
 * that adds bank and legal columns. Helpers gather candidate lines for a column and leave gaps
 * where a value is missing; writeLines then drops the gaps and joins the rest. The region in the
 * settings decides which numbers and labels appear, and Australia takes its own branch for bank,
 * tax and headings.
 */
import {
  countryCodeOrEmpty,
  getCountryLabel,
  isForeignCustomer,
} from '../../engine/regions/countries'
import { isEuEngineRegion, isNumberedWithoutVat } from '../../engine/regions/regions'
import {
  getSmallBusinessNotice,
  getVatLabel,
  listAddressLines,
} from '../../engine/regions/regionTexts'
import type { Maybe } from '../../engine/types'
import type { TextTable, TranslationSet } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import { formatAbn, formatBsb } from '../../utils/australianNumbers'
import { writeIban } from '../qrBill/account'

type FooterProps = {
  /** The issuer's. */
  settings: AppSettings
  texts: TranslationSet
  customerCountry?: Maybe<string>
  /** Where a document calls the VAT number otherwise than the region does. */
  vatLabel?: string
}

/** Nothing for an empty value, so that no label stands alone. */
const line = (label: string, value: Maybe<string>) => value?.trim() && `${label} ${value.trim()}`

/** Many businesses type the word into the field of the number. */
const vatNumberLine = (number: Maybe<string>, label: string) =>
  /\b(MWST|TVA|IVA)\s*$/i.test(number ?? '')
    ? number
    : number?.trim() && `${number.trim()} ${label}`

function countryLine({ settings, texts, customerCountry }: FooterProps) {
  const { country, region } = settings
  if (!isForeignCustomer(country, region, customerCountry)) return ''
  // The country of the settings goes before the region: with region CH and country DE, a customer
  // in CH reads "Deutschland". CH is the last resort when both are empty.
  return getCountryLabel(countryCodeOrEmpty(country) || region || 'CH', texts.locale)
}

function taxLines({ settings, texts: { t }, vatLabel }: FooterProps) {
  const { region, vatNumber, uidNumber } = settings
  const label = vatLabel ?? getVatLabel(t, region)
  // Only an explicit false counts as exempt; a setting that was never made is treated as liable,
  // and the number gets its VAT label.
  if (settings.mwstPflichtig === false) {
    const notice = isEuEngineRegion(region)
      ? getSmallBusinessNotice(t, region)
      : t.pdfKeineMwstPflicht
    const ownNumber = isNumberedWithoutVat(region) && vatNumberLine(vatNumber, label)
    // The `|| ''` matters: for other regions ownNumber is false, and writeLines would fail on
    // calling trim on it.
    return [notice, ownNumber || '', line('UID:', uidNumber)]
  }
  if (region === 'NL') return [line('Btw-id:', vatNumber)]
  return [vatNumberLine(vatNumber, label)]
}

function bankLines(settings: AppSettings, t: TextTable) {
  const { region, company, bankName, iban, swift, accountName } = settings
  // Its groups stay on one line, and the column grows with them.
  const unbroken = line(t.iban, writeIban(iban))?.replaceAll(' ', '\u00a0')
  // Outside Australia the columns of BSB and account number are ignored, even when filled in.
  if (region !== 'AU') return [bankName, unbroken, line(t.swift, swift)]
  // A principal's account doesn't travel with his jobs.
  if (!settings.bsbNumber && !settings.accountNumber) return []
  // Case and outer spaces don't count: " DENT co " equals "Dent Co", so the account name is left
  // out where it would only repeat the company.
  const isCompany = accountName?.trim().toLowerCase() === company?.trim().toLowerCase()
  return [
    bankName,
    isCompany ? '' : line(t.accountNamePdf, accountName),
    line('BSB:', formatBsb(settings.bsbNumber)),
    line('Acc. no.:', settings.accountNumber),
  ]
}

/**
 * Australia doesn't go through taxLines, so neither a VAT number nor a UID is printed there. The
 * tax number and the owner follow in any region that has them filled in.
 */
function legalLines(props: FooterProps) {
  const { settings, texts } = props
  const { region, abnNumber, acnNumber, steuernummer, companyRegisterNumber, inhaber } = settings
  return [
    ...(region === 'AU'
      ? [
          line('ABN:', formatAbn(abnNumber)),
          line('ACN:', acnNumber),
          settings.mwstPflichtig === false ? texts.t.pdfNoGst : '',
        ]
      : taxLines(props)),
    line('St.-Nr.', steuernummer),
    region === 'NL' ? line('KvK:', companyRegisterNumber) : '',
    line(texts.t.inhaber, inhaber),
  ]
}

/**
 * Blank text counts as missing, but what is kept isn't trimmed. With nothing left it gives '',
 * which CompanyFooter relies on to drop a heading.
 */
const writeLines = (lines: Maybe<string>[]) => lines.filter((text) => text?.trim()).join('\n')

/**
 * A heading may be false or empty, so that callers can write it as a condition.
 */
type ColumnProps = { heading?: Maybe<string> | false; text: string; className?: string }

const Column = ({ heading, text, className }: ColumnProps) => (
  <div className={className}>
    {heading && <b>{heading}</b>}
    {text}
  </div>
)

const addressLines = (props: FooterProps) => [
  ...listAddressLines(props.settings, props.settings.region),
  countryLine(props),
]

/** Of a paper that nobody pays by: who issued it and how to reach him. */
export function ContactFooter(props: FooterProps) {
  const { company, phone, email, website, inhaber } = props.settings
  const owner = line(props.texts.t.inhaber, inhaber)
  return (
    <footer className="footer footer-contact">
      <Column heading={company} text={writeLines(addressLines(props))} />
      <Column text={writeLines([phone, email, website, owner])} />
    </footer>
  )
}

/** Who issued the document, how to reach and to pay him, and what the law wants to be told. */
export function CompanyFooter(props: FooterProps) {
  const { settings, texts } = props
  const { company, region, phone, email, website } = settings
  const isAu = region === 'AU'
  // Both texts are made before the markup, because a heading is shown only where its column has
  // text.
  const bank = writeLines(bankLines(settings, texts.t))
  const legal = writeLines(legalLines(props))
  return (
    <footer className={isAu ? 'footer footer-au' : 'footer'}>
      <Column
        heading={!isAu && company}
        text={writeLines([isAu ? company : '', ...addressLines(props)])}
      />
      <Column text={writeLines([phone, email, website])} />
      <Column className="footer-bank" heading={!isAu && bank && texts.t.bankDetails} text={bank} />
      <Column heading={!isAu && legal && texts.t.pdfRechtliches} text={legal} />
    </footer>
  )
}
