/*
 * Gathers what a work folder can be recognised by, and tries whether it can be written.
 * buildVaultProbeReport starts all readers and the write test at once and merges their answers
 * into one flat report. The counting functions return a count together with an optional problem
 * instead of throwing, so one unreadable part doesn't cost the rest. Without a chosen folder
 * nothing is read and the empty report comes back.
 */
import { isFiniteNumber, isRecord } from '../../engine/values'
import { getChosenFolder } from '../../host/workFolder/vaultAdapter'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import { INVOICES_DIR, vaultIndexPath, vaultLogoPath } from '../../host/workFolder/workFolderLayout'
import { errorText } from '../../utils/errorText'
import {
  listChosenFolder,
  listChosenOrNothing,
  readChosenJson,
  readChosenText,
} from '../choosing/readChosenFolder'
import { runVaultWriteTest, type WriteGuard } from './writeTest'

/** What somebody recognises his work folder by, and whether this device can write there. */
export type VaultProbeReport = {
  rapportYearFolders: number
  /** Null where the list is absent or can't be used. */
  customerCount: number | null
  /**
   * Covers the newest PROBE_YEAR_FOLDER_LIMIT year folders, while rapportYearFolders counts every
   * one.
   */
  invoiceCount: number
  primaryDeviceName: string | null
  /** Milliseconds since 1970. */
  settingsUpdatedAt: number | null
  hasLogo: boolean
  hasIban: boolean
  writeTestPassed: boolean
  /** Only once the write test has passed. */
  writeGuard: WriteGuard | null
  /**
   * Filled from the listing of the year folders and from the customer list. Trouble with the other
   * index files shows as an absent value.
   */
  readErrors: string[]
}

export const EMPTY_PROBE_REPORT: VaultProbeReport = {
  rapportYearFolders: 0,
  customerCount: null,
  invoiceCount: 0,
  primaryDeviceName: null,
  settingsUpdatedAt: null,
  hasLogo: false,
  hasIban: false,
  writeTestPassed: false,
  writeGuard: null,
  readErrors: [],
}

/** In so many years, the newest first, invoices are counted. */
export const PROBE_YEAR_FOLDER_LIMIT = 12

/**
 * A null count without a problem means absent; with one, it means there but unusable.
 */
type Counted<Count> = { count: Count; problem?: string }

export async function readVaultCustomerCount(): Promise<Counted<number | null>> {
  const text = await readChosenText(vaultIndexPath('customers'))
  if (text === null) return { count: null }
  try {
    const content: unknown = JSON.parse(text)
    // Both shapes are accepted: `{ records: [1, 2, 3] }` and `[1, 2, 3]` each give 3.
    const rows = isRecord(content) ? content.records : content
    if (Array.isArray(rows)) return { count: rows.length }
    return { count: null, problem: 'customers.json: unbekanntes Format' }
  } catch (failure) {
    return { count: null, problem: `customers.json: ${errorText(failure)}` }
  }
}

async function countInvoicesOf(yearFolder: string) {
  const entries = await listChosenOrNothing(`${yearFolder}/${INVOICES_DIR}/backup`)
  return entries.filter(({ isFile, relativePath }) => isFile && relativePath.endsWith('.json'))
    .length
}

/**
 * Years and invoices come back together because one listing of the top folder serves both.
 */
export async function countVaultInvoiceBackups(): Promise<Counted<[years: number, bills: number]>> {
  try {
    // Names of four digits sort as text in the order of their numbers, so reversing puts the
    // newest first.
    const years = (await listChosenFolder())
      .filter(({ isDir, relativePath }) => isDir && /^\d{4}$/.test(baseNameOf(relativePath)))
      .map(({ relativePath }) => relativePath)
      .sort()
      .reverse()
    // Of 16 years, 12 are listed, side by side, yet `years.length` still reports 16. A single
    // listing that rejects brings the whole count down to [0, 0] with its message.
    const counts = await Promise.all(years.slice(0, PROBE_YEAR_FOLDER_LIMIT).map(countInvoicesOf))
    return { count: [years.length, counts.reduce((sum, count) => sum + count, 0)] }
  } catch (failure) {
    return { count: [0, 0], problem: errorText(failure) }
  }
}

/**
 * Anything but an object becomes {}, so a missing or odd file leads to undefined fields, which the
 * report turns into null or false.
 */
const fieldsOf = async (name: string) => {
  const content = await readChosenJson(vaultIndexPath(name))
  return isRecord(content) ? content : {}
}

/**
 * Blank text doesn't count: '  ' is no IBAN.
 */
const isFilled = (value: unknown): value is string => typeof value === 'string' && /\S/.test(value)

/** Never fails: what can't be read counts as absent, and is named where that matters. */
export async function buildVaultProbeReport(): Promise<VaultProbeReport> {
  if (!getChosenFolder()) return { ...EMPTY_PROBE_REPORT }
  // Promise.all rejects with the first failure, so a reader added here has to turn its own
  // failures into a value, or the whole report is lost.
  const [customers, invoices, primary, settings, logo, test] = await Promise.all([
    readVaultCustomerCount(),
    countVaultInvoiceBackups(),
    fieldsOf('primary-device'),
    fieldsOf('settings'),
    readChosenText(vaultLogoPath),
    runVaultWriteTest(),
  ])
  const [rapportYearFolders, invoiceCount] = invoices.count
  return {
    rapportYearFolders,
    invoiceCount,
    customerCount: customers.count,
    primaryDeviceName: isFilled(primary.deviceName) ? primary.deviceName : null,
    settingsUpdatedAt: isFiniteNumber(settings.settingsUpdatedAt)
      ? settings.settingsUpdatedAt
      : null,
    hasLogo: Boolean(logo) || isFilled(settings.logo),
    hasIban: isFilled(settings.iban),
    writeTestPassed: test.passed,
    writeGuard: test.passed ? test.guard : null,
    readErrors: [invoices.problem, customers.problem].filter((problem) => problem !== undefined),
  }
}
