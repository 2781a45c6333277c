import type { DentCounts } from '../../engine/hail/panelAw'
import type { TextKey, TextTable } from '../../locales/types'

/** Positions are those of the page: in points, and upwards from its lower edge. */
export type TextCell = { x: number; w: number; s: string }

export type PdfTextLine = {
  /** Counted from 1. */
  page: number
  y: number
  /** From left to right, never empty. */
  cells: TextCell[]
  text: string
}

export type PdfTextDocument = {
  modality: 'pdf-text'
  fileName: string
  pageCount: number
  /** Page by page, each from top to bottom. */
  lines: PdfTextLine[]
}

export type PdfReadFailure =
  'too-large' | 'not-a-pdf' | 'encrypted' | 'no-text-layer' | 'unreadable'

export type PdfReadResult =
  | { ok: true; doc: PdfTextDocument }
  /** The detail is for the log alone. */
  | { ok: false; reason: PdfReadFailure; detail?: string }

/** The bounds in mm by which a tariff tells its sizes of dents apart. */
export type SizeBands = { smallMax: number; mediumMin: number; largeMin: number }

export type DocKindId = 'dellenprotokoll' | 'silverdat'

/** What has to fit before a kind of document can be used for a job. */
export type DocKindContext = {
  region: string | undefined
  profileId: string | undefined
  dispatchModel: string | undefined
}

/** Many documents count the boot lid as one part; the editor knows its two halves. */
export type TailgateChoice = {
  choice: 'upper' | 'lower' | 'split'
  /** Only for a split one. */
  upper?: DentCounts
}

export type AnalysisContext = {
  t: TextTable
  profileId: string | undefined
  /** The job's work units for a plain panel, before surcharges; nothing where no tariff has any. */
  baseAwFor?: (counts: DentCounts) => number | undefined
  mixedSecondaryFactor?: number
  formatMoney?: (amount: number) => string
  tailgate?: TailgateChoice
  money: {
    /** Whether amounts may enter the lists of services, removal work and incidental costs. */
    fremdAllowed: boolean
    teilePricingAllowed: boolean
    preparationAW?: number
    currentHourlyRate?: number
  }
}

export const IMPORTED_MARKERS = ['aluminium', 'glueTech', 'vordrucken'] as const

export type ImportedMarker = (typeof IMPORTED_MARKERS)[number]

export type ImportedPanel = {
  id: string
  dentSizes: DentCounts
  /** The name as printed. */
  sourceLabel: string
  manualAW?: number
  /** The time as printed. */
  manualSource?: string
  manualReason?: 'document-manual' | 'mixed-size'
  /** What the job's tariff makes of the same dents. */
  computedAW?: number
} & { [Marker in ImportedMarker]?: true }

export const IMPORTED_VEHICLE_FIELDS = [
  'make',
  'model',
  'licensePlate',
  'chassisNr',
  'year',
  'kmStand',
] as const

export type ImportedVehicleField = (typeof IMPORTED_VEHICLE_FIELDS)[number]

type ImportedLine = {
  label: string
  sourceLabel: string
  /** Time units of the document, a hundred to the hour. */
  ze?: number
  /** Hours, where the document counts in them. */
  std?: number
}

export type ImportedWork = ImportedLine & { amount: number }

export type ImportedCost = ImportedLine & { price: number }

export type ImportedParts = {
  lines: string[]
  prices: { [line: string]: number }
  documentTotal: number
}

/** What a document would write into the job. */
export type DocumentPatch = {
  kindId: DocKindId
  panels: ImportedPanel[]
  vehicle?: { [Field in ImportedVehicleField]?: string }
  auftragsNr?: string
  demontageItems?: ImportedWork[]
  nebenkosten?: ImportedCost[]
  lackierung?: ImportedCost[]
  teile?: ImportedParts
  hourlyRate?: number
}

export type DocumentImportCheck = {
  id: string
  state: 'pass' | 'fail' | 'na'
  label: string
  /** Panels, printed codes or printed names that the check is about. */
  rowIds?: string[]
  /** What stays out when the check fails; all others hold back the whole import. */
  withholds?: 'lackierung'
}

export type DocumentHeader = {
  vehicle?: string
  plate?: string
  vin?: string
  jobNumber?: string
}

export type DocumentTailgate = {
  sourceLabel: string
  counts: DentCounts
  choice: TailgateChoice['choice']
  upper: DentCounts
}

export type ReadOnlyAmount = { label: string; value: string; note?: string }

export type DocumentImportAnalysis = {
  patch: DocumentPatch
  checks: DocumentImportCheck[]
  /** Any of them forbids the import. */
  blockers: string[]
  notes: string[]
  header: DocumentHeader
  tailgate?: DocumentTailgate
  /** Read, but not imported. */
  readOnlyMoney?: ReadOnlyAmount[]
  ruestzeit?: { documentAW: number; ruleAW: number }
}

export type DocumentImportKind = {
  id: DocKindId
  labelKey: TextKey
  isAvailable: (context: DocKindContext) => boolean
  /** From 0 to 1. */
  score: (doc: PdfTextDocument) => number
  analyze: (doc: PdfTextDocument, context: AnalysisContext) => DocumentImportAnalysis
}
