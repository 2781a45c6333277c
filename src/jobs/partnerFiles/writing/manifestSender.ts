/*
 * Turns the settings of the workshop into what a partner file says about its sender. The widest
 * form puts name, logo and identity on top of the reporter's address block and adds a rate
 * snapshot on request. That snapshot rests on the tax description, so VAT rate, currency and
 * profile follow one region. Nothing here writes to the settings; results are new objects.
 */
import { getDefaultProfileId } from '../../../engine/regions/regionDefaults'
import { getDefaultCurrencyCode, getDefaultVatRate } from '../../../engine/regions/regions'
import { personFullName } from '../../../records/contacts/personFullName'
import type { ManifestSender } from '../../../records/jobFiles/partnerManifest'
import type { RateSnapshot } from '../../../records/types/auftraggeber'
import type { SenderTax } from '../../../records/types/partnerWork'
import type { AppSettings } from '../../../records/types/settings'
import { pickFields } from '../../../utils/pickFields'
import { APP_BUILD_VERSION } from '../../../utils/version'

/**
 * Defaults stand in for what is unset, not for what is zero: a vatRate of 0 stays 0, while an
 * unset one becomes the default of the region. Liability is lost by an explicit false alone, so an
 * unset mwstPflichtig gives true.
 */
export function describeTaxes(settings: AppSettings): SenderTax {
  const { region = 'CH', vatRate, mwstPflichtig } = settings
  return {
    region,
    vatRate: vatRate ?? getDefaultVatRate(region),
    mwstPflichtig: mwstPflichtig !== false,
  }
}

/** The rates by which a partner prices papers in the name of this workshop. */
export function buildRateSnapshotFromSettings(
  settings: AppSettings,
  exportedAt: string,
): RateSnapshot {
  // The region is taken out because currency and profile are looked up by it below; describeTaxes
  // has already replaced an unset one.
  const { region = 'CH', ...taxes } = describeTaxes(settings)
  return {
    ...pickFields(settings, [
      'defaultDivider',
      'parkBvatSettings',
      'parkSmartSettings',
      'parkDentTableSettings',
      'parkModesEnabled',
      'vatMethod',
      'saldoRate',
    ]),
    // A rate that was cleared is none.
    hourlyRate: settings.hourlyRate ?? undefined,
    vdRate: settings.vdRate ?? undefined,
    bvatAwRate: settings.bvatAwRate ?? undefined,
    parkschadenAnsatz: settings.parkschadenAnsatz ?? undefined,
    demontageAnsatz: settings.demontageAnsatz ?? undefined,
    ...taxes,
    region,
    currency: getDefaultCurrencyCode(region),
    defaultProfileId: getDefaultProfileId(region),
    pricingUnitVersion: settings.pricingUnitVersion ?? 1,
    capturedAt: exportedAt,
    capturedFromExportedAt: exportedAt,
    formatVersion: 1,
  }
}

/** What a principal gets to know of his subcontractor: each field a text, empty where there is none. */
export function describeReporter(settings: AppSettings): ManifestSender {
  const { company = '', phone = '', street = '', postalCode = '', city = '' } = settings
  // No default for state: an empty one is left out of the result, unlike the other address fields,
  // which stay as empty texts.
  const { state, country = '', smtpFrom, email } = settings
  // In AU the abnNumber counts alone. If it is unset the result is empty, even where a vatNumber
  // is stored.
  const vatNumber = (settings.region === 'AU' ? settings.abnNumber : settings.vatNumber) ?? ''
  return {
    appVersion: APP_BUILD_VERSION,
    company,
    contact: personFullName(settings),
    email: smtpFrom || email || '',
    phone,
    street,
    postalCode,
    city,
    ...(state && { state }),
    country,
    vatNumber,
  }
}

/** All that papers in the name of this workshop need. */
export function buildManifestSender(
  settings: AppSettings,
  exportedAt: string,
  hasRates: boolean,
): ManifestSender {
  // Without rates the rateSnapshot key is absent, not undefined.
  const { firstName = '', surname: lastName = '', logo, logoDataUrl } = settings
  return {
    ...pickFields(settings, ['language', 'website', 'bankName', 'iban', 'swift', 'logoMaxHeight']),
    ...describeReporter(settings),
    senderId: settings.subSenderId,
    firstName,
    lastName,
    ownerName: settings.inhaber,
    logoDataUrl: logo || logoDataUrl,
    ...(hasRates && { rateSnapshot: buildRateSnapshotFromSettings(settings, exportedAt) }),
  }
}
