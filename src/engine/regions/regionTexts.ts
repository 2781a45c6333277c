import type { Maybe, RegionCode, Texts } from '../types'
import { ownEntry } from '../values'
import { getRegionConfig, REGIONS } from './regions'

export const SMALL_BUSINESS_LAW_BY_REGION: { readonly [region in RegionCode]?: string } = {
  DE: '§ 19 UStG',
  AT: '§ 6 Abs 1 Z 27 UStG',
  NL: 'artikel 25 Wet OB 1968',
}

export function getVatLabel(texts: Texts, region: Maybe<string>): string {
  const { labelKey } = (getRegionConfig(region) ?? REGIONS.CH).vat
  return texts[labelKey] || texts.mwst || 'VAT'
}

/** Where VAT has another name, the texts about it call it so. "Btw" at their start is no other one. */
export function nameVat(text: string, texts: Texts, region: Maybe<string>) {
  const { mwst } = texts
  const label = getVatLabel(texts, region)
  if (!mwst || label.toLowerCase() === mwst.toLowerCase()) return text
  return text.replaceAll(mwst, label)
}

export function getInvoiceTitle(
  region: Maybe<string>,
  language: Maybe<string>,
  isTaxInvoice: boolean,
  fallback: string,
): string {
  const titles = getRegionConfig(region)?.pdfLabels
  if (!titles) return fallback
  const taxTitle = isTaxInvoice && ownEntry(titles.taxInvoiceTitle, language || 'de')
  return taxTitle || ownEntry(titles.invoiceTitle, language || 'de') || fallback
}

export function getSmallBusinessNotice(texts: Texts, region: Maybe<string>): string {
  const law = ownEntry(SMALL_BUSINESS_LAW_BY_REGION, region || 'DE')
  if (!law) {
    return (
      texts.pdfKleinunternehmerHinweisGeneric ||
      'Kein Ausweis von Umsatzsteuer (Kleinunternehmerregelung).'
    )
  }
  const notice =
    texts.pdfKleinunternehmerHinweis ||
    'Kein Ausweis von Umsatzsteuer, da Kleinunternehmer gemäß {law}.'
  return notice.replace('{law}', law)
}

export function getOutOfScopeExportNotice(texts: Texts, region: Maybe<string>): string {
  const ownNotice = texts.pdfOutOfScopeExportNotice
  if (region === 'DE') return ownNotice || ''
  return texts.pdfOutOfScopeExportNoticeGeneric || ownNotice || ''
}

export function getCityLabel(region: Maybe<string>, label: string): string {
  return region === 'AU' ? 'Suburb' : label
}

type Address = {
  street?: Maybe<string>
  postalCode?: Maybe<string>
  city?: Maybe<string>
  state?: Maybe<string>
}

/** Street and place as they stand on a letter of the region, a line each. */
export const listAddressLines = (address: Maybe<Address>, region: Maybe<string>) => {
  const { street, postalCode, city, state } = address ?? {}
  const place = formatCityLine(city, postalCode, state, region)
  return [street?.trim() ?? '', place].filter(Boolean)
}

export function formatCityLine(
  city: Maybe<string>,
  postalCode: Maybe<string>,
  state: Maybe<string>,
  region: Maybe<string>,
): string {
  const parts = region === 'AU' ? [city, state, postalCode] : [postalCode, city]
  return parts
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(' ')
}
