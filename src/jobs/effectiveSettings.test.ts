/*
 * Checks whose name, taxes and rates a job carries when it is done for a principal. The fixtures
 * give the business and the principal different values for the same fields, so each expectation
 * shows which side a value came from. The cases run from no principal at all, through a received
 * job and a self-written report, to a principal who is not in the list.
 */
import { expect, test } from 'vitest'
import type { AuftraggeberRecord } from '../records/types/auftraggeber'
import type { SubJobOrigin } from '../records/types/partnerWork'
import type { AppSettings } from '../records/types/settings'
import { getEffectiveSettings, restoreSubTechnikerName } from './effectiveSettings'

const own: AppSettings = {
  company: 'Eigene Werkstatt',
  phone: '044 111 11 11',
  region: 'CH',
  vatRate: 8.1,
  hourlyRate: 145,
  saldoRate: 5,
  qrIban: 'CH44 3199 9123 0008 8901 2',
  accountNumber: '123456789',
  swissHailBillingCurrency: 'CHF',
  language: 'de',
}

/**
 * The stray spaces must vanish when the name is split into 'Anna' and 'Maria Keller', and a logo
 * height of 0 must turn into 100.
 */
const principal: AuftraggeberRecord = {
  id: 7,
  companyName: 'Hagelzentrum',
  contactPerson: '  Anna  Maria Keller ',
  logoMaxHeight: 0,
  language: 'fr',
  rateSnapshot: { region: 'AT', vatRate: 20, hourlyRate: 170, pricingUnitVersion: 2 },
}

const settingsFor = (subJobOrigin: SubJobOrigin, principals = [principal]) =>
  getEffectiveSettings({ subJobOrigin }, own, principals)

test('an own job keeps the very settings', () => {
  // `toBe` asks for the same object, not an equal copy.
  expect(getEffectiveSettings({}, own, [principal])).toBe(own)
})

test('a received job goes out in the name of its principal, at the own rates', () => {
  // The snapshot with 170 and AT is ignored here, because the job is not marked `sub_originated`;
  // taxes come from `senderTax`.
  const settings = settingsFor({ auftraggeberId: 7, senderTax: { region: 'DE', vatRate: 19 } })
  expect(settings).toMatchObject({
    company: 'Hagelzentrum',
    firstName: 'Anna',
    lastName: 'Maria Keller',
    phone: '',
    qrIban: '',
    accountNumber: '',
    swissHailBillingCurrency: '',
    logoMaxHeight: 100,
    language: 'fr',
    region: 'DE',
    vatRate: 19,
    mwstPflichtig: true,
    hourlyRate: 145,
  })
})

test('a report written for a principal takes all its rates, and none of the own ones', () => {
  const origin: SubJobOrigin = {
    subOriginKind: 'sub_originated',
    auftraggeberId: 7,
    senderTax: { region: 'DE' },
  }
  // `senderTax` says DE, but the snapshot is spread last and its AT wins.
  const settings = settingsFor(origin)
  expect(settings).toMatchObject({ region: 'AT', vatRate: 20, hourlyRate: 170 })
  // The own rate of 5 is overwritten with `undefined`, as the snapshot has none.
  expect(settings.saldoRate).toBeUndefined()

  // Version 1 names the price per work unit, so 14.5 is migrated to 145 an hour.
  const older = { hourlyRate: 14.5, pricingUnitVersion: 1 }
  expect(settingsFor(origin, [{ ...principal, rateSnapshot: older }]).hourlyRate).toBe(145)
})

test('without the principal the letterhead of the job file counts, and without that the currency', () => {
  const origin: SubJobOrigin = {
    auftraggeberId: 7,
    senderCompany: 'Dellen Nord',
    senderBranding: { phone: '040 1' },
    assignmentTerms: { currency: 'EUR' },
  }
  // Without `senderTax` only the region is derived, EUR giving DE, so the own VAT rate of 8.1
  // remains.
  const branded = settingsFor(origin, [])
  expect(branded).toMatchObject({ company: 'Dellen Nord', phone: '040 1', region: 'DE' })
  expect(branded).toMatchObject({ qrIban: '', hourlyRate: 145, vatRate: 8.1 })

  expect(settingsFor({ assignmentTerms: { currency: 'AUD' } })).toEqual({ ...own, region: 'AU' })
})

test('papers for a principal name who did the work', () => {
  const received = { subJobOrigin: { auftraggeberId: 7 } }
  const effective = getEffectiveSettings(received, own, [principal])
  const worker = { ...own, firstName: 'Urs', surname: 'Meier' }
  const named = { company: 'Hagelzentrum', firstName: 'Urs', surname: 'Meier', lastName: 'Meier' }
  expect(restoreSubTechnikerName(effective, received, worker)).toMatchObject(named)
  // `own` names no person, so there is nobody to put on the paper and the settings come back
  // untouched.
  expect(restoreSubTechnikerName(effective, received, own)).toBe(effective)
  expect(restoreSubTechnikerName(worker, {}, own)).toBe(worker)
})
