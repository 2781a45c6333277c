/*
 * Builds the names that folders and files bear inside a job package, from the job, invoice and
 * photo records. Free text passes through sanitizePackageSegment before it joins a name, while the
 * numbered prefixes and German kinds are fixed here. The labels of job and customer come back
 * uncleaned, since the readme prints them as they are.
 */
import { isParkingPayload } from '../../engine/documentTypes'
import { isEuEngineRegion } from '../../engine/regions/regions'
import { ownEntry } from '../../engine/values'
import { withoutForbiddenSigns } from '../../host/workFolder/pathSegments'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { PhotoRecord } from '../../records/types/photo'

/**
 * Applied last and to one segment alone, so prefix, photo number and extension come on top of the
 * 60.
 */
const MAX_LENGTH = 60

/** A part of a path that every system takes. */
export const sanitizePackageSegment = (text: string) =>
  withoutForbiddenSigns(text, '_')
    .replace(/\p{Cc}/gu, '_')
    .trim()
    .replace(/\s+/g, '_')
    .slice(0, MAX_LENGTH)

/**
 * An empty report number falls through as well: the id "a1b2c3d4-77" then gives "JOB-a1b2c3d4".
 */
export const labelJob = ({ reportNumber, id }: EstimateRecord) =>
  reportNumber || `JOB-${id.slice(0, 8)}`

export const labelCustomer = ({ customerName, customerSnapshot }: EstimateRecord) =>
  customerName || customerDisplayName(customerSnapshot) || 'Kunde'

export const nameRootFolder = (job: EstimateRecord) =>
  [labelJob(job), labelCustomer(job)].map(sanitizePackageSegment).join('-')

const REPORT_KINDS = { bvat_2025: 'AW-Rapport', upex_2026: 'UPEX-Rapport' }

export function nameReport({ estimatePayload: payload = {}, ...job }: EstimateRecord) {
  // A profile without an entry gets the general hail name; parking damage overrides both.
  const hailKind = ownEntry(REPORT_KINDS, payload.profileId) ?? 'Hagelschadenrapport'
  const kind = isParkingPayload(payload) ? 'Parkschadenrapport' : hailKind
  return `01_${kind}_${sanitizePackageSegment(labelJob(job))}`
}

export function nameInvoice(invoice: InvoiceRecord, region: string | undefined) {
  const creditNote = isEuEngineRegion(region) ? 'Stornorechnung' : 'Gutschrift'
  const kind = isCreditNote(invoice) ? creditNote : 'Rechnung'
  return `02_${kind}_${sanitizePackageSegment(invoice.invoiceNumber ?? '')}`
}

/** The number keeps the order of the job, and apart what bears the same name. */
export function namePhoto({ originalFilename = '' }: PhotoRecord, index: number) {
  const number = index + 1
  // At index 4, "Front left.JPEG" becomes "005_Front_left.jpeg" and a missing name
  // "005_foto_5.jpg". An ending outside two to five letters or digits counts as jpg, yet is still
  // cut from the name.
  const extension = /\.([a-z\d]{2,5})$/i.exec(originalFilename)?.[1]?.toLowerCase() ?? 'jpg'
  const name = originalFilename.replace(/\.[^.]*$/, '') || `foto_${number}`
  return `${String(number).padStart(3, '0')}_${sanitizePackageSegment(name)}.${extension}`
}
