/*
 * Finds the prefix of a report and joins it with the counter.
 */
import type { AppSettings } from '../types/settings'
import { defaultNestedPrefixes } from './reportNumberDefaults'
import { getReportPrefix } from './reportNumbering'

/** The prefix that the settings give, else that of the region. */
export const reportPrefixFor = (settings: AppSettings, documentType: string, jobType?: string) =>
  getReportPrefix(settings.reportPrefixes, documentType, jobType) ||
  getReportPrefix(defaultNestedPrefixes(settings.region), documentType, jobType)

/**
 * Counter 7 with KOST gives "KOST-007". Padding never shortens, so 1234 becomes "KOST-1234".
 */
export const formatReportNumber = (prefix: string, counter: number, padWidth = 3) =>
  `${prefix}-${String(counter).padStart(padWidth, '0')}`
