/*
 * Runs the real preparation and computation on a handful of given records, with German texts.
 * Whatever a caller leaves out is filled with empty lists, a Swiss region and a filter that lets
 * everything through.
 */
import { de } from '../../locales/de'
import type { StatsFilter } from '../../records/statistics/statsFilter'
import { type Business, computeFigures, prepareBusiness } from '../figures/computeFigures'

/**
 * Single fields can be overridden: with { currency: 'CHF' } the other three stay 'all'.
 */
export const ALL: StatsFilter = {
  dateRange: 'all',
  currency: 'all',
  region: 'all',
  damageType: 'all',
}

/** Only what is given exists. */
const businessOf = (records: Partial<Business>): Business => ({
  jobs: [],
  invoices: [],
  liveAssignments: new Map(),
  cancelledAssignmentIds: new Set(),
  statements: new Map(),
  subcontractors: [],
  principals: [],
  settings: { region: 'CH' },
  ...records,
})

/** As the analytics show them. */
export const figuresOf = async (records: Partial<Business>, filter: Partial<StatsFilter> = {}) =>
  computeFigures(await prepareBusiness(businessOf(records)), { ...ALL, ...filter }, de.t)
