import type { JobInput, Maybe, Texts } from './types'
import { ownEntry } from './values'

export const DOCUMENT_TYPES = {
  ESTIMATE: 'kostenvoranschlag',
  WORK_REPORT: 'arbeitsrapport',
  /** A view of the documents screen, never the type of a stored job. */
  SUB_WORK: 'subarbeit',
  RECEIPT: 'quittung',
  RENTAL: 'mietvertrag',
  INVOICE: 'rechnung',
  /** Older jobs carry it; it counts with the work reports. */
  PARK_REPORT: 'parkschadenrapport',
  SUB_WORK_REPORT: 'sub_arbeitsrapport',
} as const

export type DocumentType = (typeof DOCUMENT_TYPES)[keyof typeof DOCUMENT_TYPES]

export const WORK_REPORT_TYPES: readonly string[] = [
  'arbeitsrapport',
  'parkschadenrapport',
  'sub_arbeitsrapport',
] satisfies DocumentType[]

export const isWorkReport = (
  documentType: Maybe<string>,
): documentType is 'arbeitsrapport' | 'parkschadenrapport' | 'sub_arbeitsrapport' =>
  WORK_REPORT_TYPES.includes(documentType ?? '')

/** Not one for a principal. */
export const isOwnWorkReport = (documentType: Maybe<string>) =>
  isWorkReport(documentType) && documentType !== 'sub_arbeitsrapport'

/** Parking damage, as opposed to hail. Older jobs say it by their document type. */
export const isParkingPayload = (payload: Maybe<Pick<JobInput, 'documentType' | 'jobType'>>) =>
  payload?.documentType === 'parkschadenrapport' || payload?.jobType === 'PARKSCHADEN'

export const STATUS_LABEL_KEYS = {
  Entwurf: 'statusEntwurf',
  Akzeptiert: 'statusAkzeptiert',
  Abgeschlossen: 'statusAbgeschlossen',
  Storniert: 'statusStorniert',
  Neu: 'statusNeu',
  'In Arbeit': 'statusInArbeit',
  Erledigt: 'statusErledigt',
  'Kunde übergeben': 'statusKundeUebergeben',
  Übergeben: 'statusUebergeben',
  Bezahlt: 'statusBezahlt',
  'Rechnung erstellt': 'statusRechnungErstellt',
  'Rechnung zugestellt': 'statusRechnungZugestellt',
  'Rechnung bezahlt': 'statusRechnungBezahlt',
  Zahlungserinnerung: 'statusZahlungserinnerung',
  '1. Mahnung': 'status1Mahnung',
  '2. Mahnung': 'status2Mahnung',
  'Gutschrift erstellt': 'statusGutschriftErstellt',
  'Gutschrift zugestellt': 'statusGutschriftZugestellt',
  'Gutschrift bezahlt': 'statusGutschriftBezahlt',
  Archiviert: 'archiviert',
  Quittiert: 'statusQuittiert',
  active: 'statusAktiv',
  cancelled: 'statusStorniert',
} as const

/** What a list can show; "Archiviert" stands for the mark and is stored nowhere. */
export type ShownStatus = keyof typeof STATUS_LABEL_KEYS

/** Records from outside may still carry words of earlier days. */
export type DocumentStatus = Exclude<ShownStatus, 'Archiviert'>

export type DocumentTypeDef = {
  id: DocumentType
  nameKey: string
  tabLabelKey: string
  allowedStatuses: readonly DocumentStatus[]
  defaultStatus: DocumentStatus
  reportPrefix: string
}

const SUB_WORK_STATUSES: readonly DocumentStatus[] = ['Neu', 'In Arbeit', 'Erledigt', 'Storniert']

export const DOCUMENT_TYPE_DEFS = {
  kostenvoranschlag: {
    id: 'kostenvoranschlag',
    nameKey: 'kostenvoranschlag',
    tabLabelKey: 'kostenvoranschlaege',
    allowedStatuses: ['Entwurf', 'Akzeptiert', 'Übergeben', 'Storniert'],
    defaultStatus: 'Entwurf',
    reportPrefix: 'kostenvoranschlag',
  },
  arbeitsrapport: {
    id: 'arbeitsrapport',
    nameKey: 'arbeitsrapport',
    tabLabelKey: 'arbeitsrapporte',
    allowedStatuses: ['Neu', 'In Arbeit', 'Erledigt', 'Übergeben', 'Storniert'],
    defaultStatus: 'Neu',
    reportPrefix: 'arbeitsrapport',
  },
  quittung: {
    id: 'quittung',
    nameKey: 'quittung',
    tabLabelKey: 'tabQuittungen',
    allowedStatuses: ['active', 'cancelled'],
    defaultStatus: 'active',
    reportPrefix: 'quittung',
  },
  mietvertrag: {
    id: 'mietvertrag',
    nameKey: 'mietvertrag',
    tabLabelKey: 'tabMietvertraege',
    allowedStatuses: ['active', 'cancelled'],
    defaultStatus: 'active',
    reportPrefix: 'mietvertrag',
  },
  rechnung: {
    id: 'rechnung',
    nameKey: 'rechnung',
    tabLabelKey: 'rechnungen',
    allowedStatuses: [
      'Rechnung erstellt',
      'Rechnung zugestellt',
      'Rechnung bezahlt',
      'Zahlungserinnerung',
      '1. Mahnung',
      '2. Mahnung',
      'Storniert',
    ],
    defaultStatus: 'Rechnung erstellt',
    reportPrefix: 'rechnung',
  },
  sub_arbeitsrapport: {
    id: 'sub_arbeitsrapport',
    nameKey: 'subArbeitsrapport',
    tabLabelKey: 'subArbeit',
    allowedStatuses: SUB_WORK_STATUSES,
    defaultStatus: 'Neu',
    reportPrefix: 'sub_arbeitsrapport',
  },
  subarbeit: {
    id: 'subarbeit',
    nameKey: 'subArbeit',
    tabLabelKey: 'subArbeit',
    allowedStatuses: SUB_WORK_STATUSES,
    defaultStatus: 'Neu',
    reportPrefix: 'arbeitsrapport',
  },
} as const satisfies Record<Exclude<DocumentType, 'parkschadenrapport'>, DocumentTypeDef>

/** A word that an older release stored and no table knows is shown as it stands. */
export function getStatusLabel(status: string, texts: Texts): string {
  return ownEntry(texts, ownEntry(STATUS_LABEL_KEYS, status)) || status
}

export function getDefaultStatus(documentType: Maybe<string>): DocumentStatus {
  return ownEntry(DOCUMENT_TYPE_DEFS, documentType)?.defaultStatus ?? 'Entwurf'
}

/** 0 means that no further reminder falls due. */
export const DEFAULT_REMINDER_INTERVAL_DAYS = 10
/** 0 flags a finished job without a bill at once. */
export const DEFAULT_UNBILLED_THRESHOLD_DAYS = 7
export const MAX_LIST_PAGE_SIZE = 1000
