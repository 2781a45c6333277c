import type { AbtretungRecord } from '../../records/types/assignment'
import type { DocumentRecord } from '../../records/types/document'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { PhotoRecord } from '../../records/types/photo'

/** What goes into a package. */
export type PackageContent = {
  job: EstimateRecord
  /** The one that the job names, and behind it the other half of a bill that was split. */
  invoices: readonly InvoiceRecord[]
  /** What was taken back of these. */
  creditNotes: readonly InvoiceRecord[]
  assignment: AbtretungRecord | undefined
  /** As they are stored. */
  photos: readonly PhotoRecord[]
  /** As the report shows them. */
  printedPhotos: readonly PhotoRecord[]
  documents: readonly DocumentRecord[]
}

export const listBills = ({ invoices, creditNotes }: PackageContent) => [
  ...invoices,
  ...creditNotes,
]

type Counts = {
  pdfCount: number
  photoCount: number
  attachmentsIncluded: number
  attachmentsMissing: number
}

/** A package while it is made: what fails is noted, and the rest goes on. */
export type JobPackage = {
  /** Below the folder that all of it lies in. */
  add: (path: string, content: Blob) => Promise<void>
  addFolder: (path: string) => Promise<void>
  /** Of its table of contents. */
  lines: string[]
  /** In English, for whoever looks into what went wrong. */
  notes: string[]
  counts: Counts
}

export const asJson = (value: unknown) =>
  new Blob([JSON.stringify(value, null, 2)], { type: 'application/json' })
