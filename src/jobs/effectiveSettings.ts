import { personFullName } from '../records/contacts/personFullName'
import { migrateSettingsPricingUnit, PRICING_UNIT_VERSION } from '../records/pricingUnit'
import type { AuftraggeberRecord, RateSnapshot } from '../records/types/auftraggeber'
import type { InvoiceRecord } from '../records/types/invoice'
import type { SubJobOrigin } from '../records/types/partnerWork'
import type { AppSettings } from '../records/types/settings'
import { resolveDocumentLanguage } from '../storage/documentLanguage'
import { findFirstInvoicedJob } from '../storage/invoices/invoiceDocumentLanguage'
import { regionForCurrency, splitPersonName } from './principalFields'

export type EffectiveSettings = AppSettings & { lastName?: string; vatExemptionType?: string }

const RATE_FIELDS = [
  'region',
  'vatRate',
  'mwstPflichtig',
  'vatExemptionType',
  'pricingUnitVersion',
  'hourlyRate',
  'vdRate',
  'defaultDivider',
  'bvatAwRate',
  'parkschadenAnsatz',
  'demontageAnsatz',
  'parkBvatSettings',
  'parkSmartSettings',
  'parkDentTableSettings',
  'parkModesEnabled',
  'vatMethod',
  'saldoRate',
] as const satisfies (keyof RateSnapshot)[]

/**
 * The settings under which a job is priced, printed and mailed. Work for a principal goes out in
 * the principal's name; every other job gets the very settings that were given.
 */
export function getEffectiveSettings(
  job: { subJobOrigin?: SubJobOrigin | null | undefined },
  settings: AppSettings,
  principals: readonly AuftraggeberRecord[],
): EffectiveSettings {
  const origin = job.subJobOrigin
  if (!origin) return settings
  const taxes = taxFields(origin, settings)
  const principal = principals.find(({ id }) => id && id === origin.auftraggeberId)
  if (principal) {
    const isOwnReport = origin.subOriginKind === 'sub_originated'
    return {
      ...settings,
      ...issuerFields(principal, settings, taxes.region),
      ...taxes,
      ...(isOwnReport && principal.rateSnapshot && rateFields(principal.rateSnapshot)),
    }
  }
  const issuer =
    origin.senderBranding && issuerFields(senderOfJobFile(origin), settings, taxes.region)
  return { ...settings, ...issuer, ...taxes }
}

/** Who issues an invoice: what is billed to a principal comes from this business. */
export async function getEffectiveSettingsForInvoice(
  invoice: InvoiceRecord,
  settings: AppSettings,
  principals: readonly AuftraggeberRecord[],
): Promise<EffectiveSettings> {
  if (invoice.invoiceSubType === 'sub_invoice') return settings
  const job = await findFirstInvoicedJob(invoice).catch(() => undefined)
  return job ? getEffectiveSettings(job, settings, principals) : settings
}

/** Papers for a principal go out in his name, but who did the work is still named on them. */
export function restoreSubTechnikerName(
  effective: EffectiveSettings,
  job: { subJobOrigin?: SubJobOrigin | null | undefined },
  own: EffectiveSettings,
): EffectiveSettings {
  if (!job.subJobOrigin || !personFullName(own)) return effective
  const { firstName = '', surname = '' } = own
  return { ...effective, firstName, surname, lastName: own.lastName || surname }
}

function taxFields(origin: SubJobOrigin, own: EffectiveSettings): EffectiveSettings {
  const sender = origin.senderTax
  if (!sender) return { region: regionForCurrency(origin.assignmentTerms?.currency) }
  return {
    region: sender.region || own.region,
    vatRate: typeof sender.vatRate === 'number' ? sender.vatRate : own.vatRate,
    mwstPflichtig: sender.mwstPflichtig !== false,
    vatLiableSince: '',
    vatExemptionType: sender.vatExemptionType ?? own.vatExemptionType,
  }
}

/** What the snapshot lacks is gone: an own rate must not show through. */
function rateFields(snapshot: RateSnapshot): EffectiveSettings {
  const rates: EffectiveSettings = Object.fromEntries(
    RATE_FIELDS.map((field) => [field, snapshot[field]]),
  )
  // Principals with an older version still name their rates per work unit.
  return rates.pricingUnitVersion === PRICING_UNIT_VERSION
    ? rates
    : migrateSettingsPricingUnit(rates)
}

const senderOfJobFile = (origin: SubJobOrigin): AuftraggeberRecord => ({
  ...origin.senderBranding,
  companyName: origin.senderCompany,
  contactPerson: origin.senderContact,
  email: origin.senderEmail,
  language: origin.senderBranding?.senderLanguage,
})

/** A principal without a phone number prints none, never that of this business. */
function issuerFields(
  principal: AuftraggeberRecord,
  own: AppSettings,
  region: string | undefined,
): EffectiveSettings {
  const { first, last } = splitPersonName(principal)
  return {
    ...NOT_OF_THIS_BUSINESS,
    language: resolveDocumentLanguage(own, { auftraggeberLanguage: principal.language }),
    company: principal.companyName ?? '',
    firstName: first,
    lastName: last,
    surname: last,
    email: principal.email ?? '',
    street: principal.street ?? '',
    postalCode: principal.postalCode ?? '',
    city: principal.city ?? '',
    state: principal.state ?? '',
    country: principal.country ?? '',
    phone: principal.phone ?? '',
    website: principal.website ?? '',
    // The only number of a business that travels.
    [region === 'AU' ? 'abnNumber' : 'vatNumber']: principal.vatNumber ?? '',
    inhaber: principal.ownerName ?? '',
    bankName: principal.bankName ?? '',
    iban: principal.iban ?? '',
    swift: principal.swift ?? '',
    logo: principal.logoDataUrl ?? '',
    logoMaxHeight: principal.logoMaxHeight || 100,
  }
}

/** Bank accounts, register numbers and money that would stand under the principal's name. */
const NOT_OF_THIS_BUSINESS: AppSettings = {
  swissHailBillingCurrency: '',
  qrIban: '',
  qrCreditorName: '',
  accountName: '',
  bsbNumber: '',
  accountNumber: '',
  steuernummer: '',
  uidNumber: '',
  abnNumber: '',
  vatNumber: '',
  acnNumber: '',
  companyRegisterNumber: '',
}
