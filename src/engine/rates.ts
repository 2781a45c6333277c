import { CURRENCY_FORMAT_CHF } from './currencies'
import { getDispatchModel } from './profiles'
import { getCustomerHourlyRate } from './regions/regionDefaults'
import {
  getDefaultCurrencyCode,
  getDefaultHourlyRate,
  getRegionCapabilities,
  getRegionCurrency,
} from './regions/regions'
import type {
  CurrencyFormat,
  CustomerInput,
  JobInput,
  Maybe,
  RecordInput,
  SettingsInput,
} from './types'
import { positiveRate } from './values'

type Origin = Pick<RecordInput, 'subJobOrigin' | 'originatedBySub'>

function passedBetweenWorkshops(job: Maybe<Origin>): boolean {
  return Boolean(job?.subJobOrigin || job?.originatedBySub)
}

/** Whose rates apply. Work for another workshop is never priced with a customer's own rates. */
export function getRateCustomer<C extends CustomerInput>(
  record: Maybe<Origin>,
  payload: Maybe<JobInput>,
  customers: Maybe<readonly C[]>,
  /** As the job itself knows him, where the list doesn't. */
  unlisted?: C,
): C | undefined {
  const isSubJob = payload?.documentType === 'sub_arbeitsrapport'
  if (isSubJob || passedBetweenWorkshops(record) || passedBetweenWorkshops(payload)) return
  const id = payload?.customerId
  return (id && customers?.find((customer) => customer.id === id)) || unlisted
}

export function getEffectiveHourlyRate(
  payload: Maybe<JobInput>,
  rateCustomer: Maybe<CustomerInput>,
  settings: SettingsInput,
): number {
  const isBvat = getDispatchModel(payload?.profileId) === 'bvat'
  return (
    positiveRate(payload?.hourlyRateUsed) ??
    getCustomerHourlyRate(rateCustomer, payload?.profileId) ??
    (isBvat ? positiveRate(settings.bvatAwRate) : undefined) ??
    positiveRate(settings.hourlyRate) ??
    getDefaultHourlyRate(settings.region)
  )
}

/** A business in a euro region may bill the Swiss tariffs in francs. */
export function usesChfForSwissHail(profileId: Maybe<string>, settings: SettingsInput): boolean {
  return (
    settings.swissHailBillingCurrency === 'CHF' &&
    getDispatchModel(profileId) === 'swiss' &&
    getDefaultCurrencyCode(settings.region) === 'EUR' &&
    getRegionCapabilities(settings.region).allowForeignCurrency
  )
}

export function getHailCurrencyFormat(
  profileId: Maybe<string>,
  settings: SettingsInput,
): CurrencyFormat {
  if (usesChfForSwissHail(profileId, settings)) return CURRENCY_FORMAT_CHF
  return getRegionCurrency(settings.region)
}
