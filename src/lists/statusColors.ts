import type { DocumentType, ShownStatus } from '../engine/documentTypes'
import { ownEntry } from '../engine/values'
import { getShownStatus } from '../records/jobs/jobState'
import type { EstimateRecord } from '../records/types/estimate'
import type { Tone } from '../ui/Badge'
import { isReceipted } from './receiptList'

/** Of the band above a group of rows. A status that is not listed has the neutral one. */
const BANDS = {
  slate: 'border-slate-200 bg-slate-100 text-slate-700',
  orange: 'border-orange-200 bg-orange-50 text-orange-900',
  blue: 'border-blue-200 bg-blue-50 text-blue-900',
  green: 'border-green-200 bg-green-50 text-green-900',
  strongGreen: 'border-green-300 bg-green-100 text-green-900',
  emerald: 'border-emerald-200 bg-emerald-50 text-emerald-900',
  teal: 'border-teal-200 bg-teal-50 text-teal-900',
  strongTeal: 'border-teal-300 bg-teal-100 text-teal-900',
  yellow: 'border-yellow-200 bg-yellow-50 text-yellow-900',
  strongYellow: 'border-yellow-300 bg-yellow-100 text-yellow-900',
  red: 'border-red-200 bg-red-50 text-red-900',
  violet: 'border-violet-200 bg-violet-50 text-violet-900',
  indigo: 'border-indigo-200 bg-indigo-50 text-indigo-900',
}

export const NEUTRAL_BAND = BANDS.slate

type ByStatus<Value> = { readonly [status in ShownStatus]?: Value }

export const STATUS_BADGE_CLASSES: ByStatus<string> = {
  Entwurf: BANDS.orange,
  Neu: BANDS.slate,
  'In Arbeit': BANDS.blue,
  Erledigt: BANDS.green,
  Abgeschlossen: BANDS.green,
  Akzeptiert: BANDS.green,
  Storniert: BANDS.red,
  Übergeben: BANDS.violet,
  'Kunde übergeben': BANDS.teal,
  Bezahlt: BANDS.emerald,
  Quittiert: BANDS.strongTeal,
  'Rechnung erstellt': BANDS.slate,
  'Rechnung zugestellt': BANDS.strongYellow,
  'Rechnung bezahlt': BANDS.green,
  Zahlungserinnerung: BANDS.yellow,
  '1. Mahnung': BANDS.orange,
  '2. Mahnung': BANDS.red,
  'Gutschrift erstellt': BANDS.indigo,
  'Gutschrift zugestellt': BANDS.indigo,
  'Gutschrift bezahlt': BANDS.strongGreen,
  Archiviert: BANDS.red,
}

/** Faint enough to read a page of them. */
const TINTS = {
  orange: 'bg-orange-50/30',
  faintSlate: 'bg-slate-50/30',
  blue: 'bg-blue-50/30',
  green: 'bg-green-50/35',
  faintGreen: 'bg-green-50/20',
  teal: 'bg-teal-50/30',
  emerald: 'bg-emerald-50/30',
  yellow: 'bg-yellow-50/35',
  faintYellow: 'bg-yellow-50/20',
  red: 'bg-red-50/30',
  faintRed: 'bg-red-50/20',
  faintViolet: 'bg-violet-50/20',
  faintIndigo: 'bg-indigo-50/20',
}

export const STATUS_ROW_CLASSES: ByStatus<string> = {
  Entwurf: TINTS.orange,
  Neu: TINTS.faintSlate,
  'In Arbeit': TINTS.blue,
  Erledigt: TINTS.green,
  Abgeschlossen: TINTS.green,
  Akzeptiert: TINTS.blue,
  Storniert: TINTS.faintRed,
  Übergeben: TINTS.faintViolet,
  'Kunde übergeben': TINTS.teal,
  Bezahlt: TINTS.emerald,
  Quittiert: TINTS.teal,
  'Rechnung zugestellt': TINTS.faintYellow,
  'Rechnung bezahlt': TINTS.green,
  Zahlungserinnerung: TINTS.yellow,
  '1. Mahnung': TINTS.orange,
  '2. Mahnung': TINTS.red,
  'Gutschrift erstellt': TINTS.faintIndigo,
  'Gutschrift zugestellt': TINTS.faintIndigo,
  'Gutschrift bezahlt': TINTS.green,
  Archiviert: TINTS.faintRed,
}

const isBilled = (job: EstimateRecord) =>
  Boolean(job.invoiceId || isReceipted(job) || job.externBilledAt)

/** What is finished but not billed yet stays paler. */
export function getRowTint(job: EstimateRecord): string | undefined {
  const status = getShownStatus(job)
  if (isPutAside(job)) return ownEntry(STATUS_ROW_CLASSES, status)
  if (isBilled(job)) return TINTS.green
  if (status === 'Erledigt' || status === 'Abgeschlossen') return TINTS.faintGreen
  const isAcceptedEstimate =
    status === 'Akzeptiert' && job.estimatePayload?.documentType === 'kostenvoranschlag'
  return isAcceptedEstimate ? TINTS.green : ownEntry(STATUS_ROW_CLASSES, status)
}

/** Nothing is left to do with such a job here. */
export const isPutAside = ({ isArchived, status }: EstimateRecord) =>
  isArchived || status === 'Storniert' || status === 'Übergeben'

const STATUS_TONES: ByStatus<Tone> = {
  Neu: 'slate',
  'In Arbeit': 'blue',
  Erledigt: 'green',
  Abgeschlossen: 'green',
  Akzeptiert: 'blue',
  Storniert: 'red',
  Archiviert: 'slate',
  Übergeben: 'violet',
  'Kunde übergeben': 'teal',
  Bezahlt: 'green',
  Quittiert: 'teal',
}

/** An accepted estimate has reached its end, a work report only begins there. */
export function getStatusTone(
  status: ShownStatus | undefined,
  documentType: DocumentType | undefined,
): Tone {
  if (status === 'Akzeptiert' && documentType === 'kostenvoranschlag') return 'green'
  return ownEntry(STATUS_TONES, status) ?? 'orange'
}
