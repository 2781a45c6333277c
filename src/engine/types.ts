import type { DocumentType } from './documentTypes'

/**
 * The narrow records that the calculations read. Stored records build on them and may carry more;
 * everything is optional, because old and imported jobs lack what later releases added.
 */

export type Maybe<T> = T | null | undefined

export type RegionCode = 'CH' | 'DE' | 'AT' | 'AU' | 'BE' | 'NL' | 'IT'
export type UiLanguage = 'de' | 'fr' | 'it' | 'en' | 'nl' | 'pt' | 'es'

/** A table of screen texts by key. */
export type Texts = { readonly [key: string]: string | undefined }

/** Puts an amount on the grid of its currency. */
export type RoundFn = (amount: number) => number

/** How amounts of a currency are written. */
export type CurrencyFormat = {
  code: string
  symbol: string
  position: 'prefix' | 'suffix'
  thousandSep: string
  decimalSep: string
}

export type PauschalMode = 'AW' | 'CHF'

export type DentSizes = {
  small?: number
  medium?: number
  large?: number
}

/** One car body panel of a hail job. */
export type PanelInput = {
  id?: string
  nameKey?: string
  /** Name of a panel that the user added. */
  customLabel?: string
  dentSizes?: DentSizes
  aluminium?: boolean
  hfSteel?: boolean
  glueTech?: boolean
  vordrucken?: boolean
  /** Work units set by hand; they win over the tariff. */
  manualAW?: number | null
  /** The panel is replaced by a new part. */
  neuTeil?: boolean
  /** Removal and refitting of jobs from before the removal items. */
  demontageAW?: number | null
  manualPrice?: number | null
  manualHours?: number | null
}

/** An outside service or an incidental cost. */
export type ExtraRow = {
  label?: string
  price?: number | string | null
}

/** Removal and refitting of a part, billed by work units or as a flat amount. */
export type DemontageItem = {
  label?: string
  aw?: number | string | null
  amount?: number | string | null
}

/** What a job received from another workshop says about its sender's taxes. */
export type SubJobOriginInput = {
  senderTax?: { region?: string | null } | null
}

/** The payload of a job, as far as all calculations share it. */
export type JobInput = {
  documentType?: DocumentType
  jobType?: string
  profileId?: string
  customerId?: string | number | null
  calcRuleVersion?: number

  hourlyRateUsed?: number | null
  mwstRateUsed?: number | null
  discountUsed?: number | null
  vdRateUsed?: number | null
  /** Null keeps removal at the hourly rate; absent means that nothing was pinned yet. */
  demontageRateUsed?: number | null

  panels?: PanelInput[]
  customPanels?: PanelInput[]

  pauschalMode?: PauschalMode | '' | null
  pauschalAW?: number | string | null
  pauschalCHF?: number | string | null
  hailPricingMode?: string | null

  beschaedigteTeile?: string
  teilePreiseEnabled?: boolean
  beschaedigteTeilePreise?: { [line: string]: number | string | null | undefined }
  teileRabattApplies?: boolean
  fremdleistungen?: ExtraRow[]
  fremdleistungenRabattApplies?: boolean
  nebenkosten?: ExtraRow[]
  nebenkostenRabattApplies?: boolean
  demontageItems?: DemontageItem[]

  subJobOrigin?: SubJobOriginInput | null
  originatedBySub?: unknown
}

export type CustomerInput = {
  id?: string | number
  hourlyRate?: number | null
  hourlyRateByProfile?: { [profileId: string]: number | null | undefined } | null
  parkschadenAnsatz?: number | null
  demontageAnsatz?: number | null
  /** Discount in percent that this customer always gets. */
  standardrabatt?: number | null
  country?: string
  kundeUstIdNr?: string
}

export type SettingsInput = {
  region?: string
  hourlyRate?: number | null
  /** Percentage, not a fraction. */
  vatRate?: number | null
  /** Only an explicit false means that the business charges no VAT. */
  mwstPflichtig?: boolean
  vdRate?: number | null
  demontageAnsatz?: number | null
  parkschadenAnsatz?: number | null
  bvatAwRate?: number | null
  swissHailBillingCurrency?: string
  zugferdEnabled?: boolean
  zugferdProfile?: string
  pricingUnitVersion?: number
  enabledHailMatrices?: string[]
}

/** A stored job, as far as the calculations look beside its payload. */
export type RecordInput = {
  region?: string
  /** Stored gross in the job's currency, whatever that is. */
  totalCHF?: number | null
  /** Set where the job's currency is not that of its region. */
  currencyOverride?: CurrencyFormat | null
  customerSnapshot?: CustomerInput | null
  estimatePayload?: JobInput | null
  subJobOrigin?: SubJobOriginInput | null
  originatedBySub?: unknown
}
