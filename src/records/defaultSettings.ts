/*
 * Supplies a complete set of settings for use before stored ones are read. Country, region and
 * report prefixes all start out as Swiss, and the pricing unit is marked with the current version.
 */
import { defaultNestedCounters, defaultNestedPrefixes } from './numbering/reportNumberDefaults'
import { PRICING_UNIT_VERSION } from './pricingUnit'
import type { AppSettings } from './types/settings'

/** A new installation, until the stored settings are read. */
export function defaultSettings(): AppSettings {
  // The object and its technician list are built anew on each call, so changing one result leaves
  // the next untouched.
  return {
    firstName: '',
    surname: '',
    company: '',
    street: '',
    postalCode: '',
    city: '',
    country: 'CH',
    region: 'CH',
    defaultDivider: 10,
    hourlyRate: 145,
    parkschadenAnsatz: 145,
    pricingUnitVersion: PRICING_UNIT_VERSION,
    vatRate: 8.1,
    vdRate: 20,
    vatNumber: '',
    mwstPflichtig: true,
    uidNumber: '',
    phone: '',
    email: '',
    website: '',
    bankName: '',
    iban: '',
    swift: '',
    inhaber: '',
    logo: '',
    logoMaxHeight: 100,
    reportPrefixes: defaultNestedPrefixes('CH'),
    reportCounters: defaultNestedCounters(),
    photoQuality: 'standard',
    panelRowHighlight: true,
    demontageTechnicians: ['Kunde'],
    defaultDemontageTechniker: 'Kunde',
    invoiceRowDetailEnabled: true,
  }
}
