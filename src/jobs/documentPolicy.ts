import type { DocumentStatus, DocumentType } from '../engine/documentTypes'
import { isEuEngineRegion } from '../engine/regions/regions'
import type { TextKey } from '../locales/types'

/**
 * What may still be done with a document: the whole verdict, of which saving needs `canEdit`,
 * `requiresVersion` and `lockMessage`. Any other right can guard a `changeStoredJob`.
 */
export type DocumentPolicy = {
  canEdit: boolean
  /** A save stores a version of the state before it. */
  requiresVersion: boolean
  /** The document has gone out. */
  requiresEditAction: boolean
  showWarningBadge: boolean
  canDelete: boolean
  canArchive: boolean
  canCancel: boolean
  canReplace: boolean
  canCreateCreditNote: boolean
  /** Why an edit is refused. */
  lockMessage?: TextKey
}

type Status = DocumentStatus | '' | undefined

const OPEN_EDIT_STATUSES = new Set<Status>(['Entwurf', 'Neu', 'In Arbeit'])

const DELIVERED_INVOICE_STATUSES = new Set<Status>([
  'Rechnung zugestellt',
  'Rechnung bezahlt',
  'Zahlungserinnerung',
  '1. Mahnung',
  '2. Mahnung',
])

const INVOICE_LIFECYCLE_STATUSES = new Set<Status>([
  'Rechnung erstellt',
  ...DELIVERED_INVOICE_STATUSES,
  'Gutschrift erstellt',
  'Gutschrift zugestellt',
  'Gutschrift bezahlt',
])

const VERSIONED_EDIT_STATUSES = new Set<Status>([
  'Akzeptiert',
  'Erledigt',
  'Kunde übergeben',
  'Quittiert',
  ...INVOICE_LIFECYCLE_STATUSES,
])

/** As many documents the history of one follows through its links. */
export const RELATED_ENTITY_CAP = 12

const CANCELLED = 'Storniert'
/** Another workshop has the job now. */
const HANDED_OVER = 'Übergeben'

const allow = (rights: Partial<DocumentPolicy> = {}): DocumentPolicy => ({
  canEdit: false,
  requiresVersion: false,
  requiresEditAction: false,
  showWarningBadge: false,
  canDelete: false,
  canArchive: false,
  canCancel: false,
  canReplace: false,
  canCreateCreditNote: false,
  ...rights,
})

export const isOpenEditStatus = (status: Status) => OPEN_EDIT_STATUSES.has(status)

/** Where the law freezes issued invoices, changes go through a cancellation. */
function getInvoicePolicy(status: Status, region: string): DocumentPolicy {
  const isStrict = isEuEngineRegion(region)
  const isNew = status === 'Rechnung erstellt'
  const canCorrect = { canCancel: true, canReplace: true, canCreateCreditNote: true }
  if (status === 'Rechnung bezahlt') {
    return allow({ canCreateCreditNote: true, lockMessage: 'lockMessageBezahlt' })
  }
  if (isStrict && isNew) return allow({ canEdit: true, requiresVersion: true, canCancel: true })
  if (isStrict && VERSIONED_EDIT_STATUSES.has(status)) {
    return allow({ ...canCorrect, lockMessage: 'lockMessageDE' })
  }
  if (isNew) return allow({ canEdit: true, canArchive: true, canCancel: true })
  if (!isStrict && DELIVERED_INVOICE_STATUSES.has(status)) {
    const isOut = { requiresEditAction: true, showWarningBadge: true }
    return allow({ canEdit: true, requiresVersion: true, ...isOut, ...canCorrect })
  }
  return allow({ ...canCorrect, lockMessage: 'lockMessageMahnen' })
}

function getCreditNotePolicy(status: Status, region: string): DocumentPolicy {
  if (status === 'Gutschrift erstellt') {
    return isEuEngineRegion(region)
      ? allow({ canCancel: true, lockMessage: 'lockMessageDE' })
      : allow({ canEdit: true, canArchive: true, canCancel: true })
  }
  return allow({ canCancel: status === 'Gutschrift zugestellt' })
}

function getJobPolicy(status: Status, wasEmailed: boolean): DocumentPolicy {
  if (isOpenEditStatus(status)) return allow({ canEdit: true, canArchive: true })
  if (!VERSIONED_EDIT_STATUSES.has(status)) return allow()
  return allow({
    canEdit: true,
    requiresVersion: true,
    requiresEditAction: wasEmailed,
    showWarningBadge: wasEmailed,
    canArchive: true,
    canCancel: true,
  })
}

/** Statuses decide before the type: older jobs can carry those of an invoice. */
export function getDocumentPolicy(
  documentType: DocumentType | 'gutschrift',
  status?: DocumentStatus,
  region = 'CH',
  wasEmailed = false,
  isDraftInvoice = false,
): DocumentPolicy {
  const isCreditNote = documentType === 'gutschrift' || status?.startsWith('Gutschrift')
  const isInvoice = documentType === 'rechnung' || status?.startsWith('Rechnung')
  if (isDraftInvoice && (isInvoice || isCreditNote))
    return allow({ canEdit: true, canDelete: true })
  if (status === HANDED_OVER) {
    return allow({ canArchive: true, lockMessage: 'lockMessageUebergeben' })
  }
  if (status === CANCELLED) return allow()
  if (isCreditNote) return getCreditNotePolicy(status, region)
  return isInvoice ? getInvoicePolicy(status, region) : getJobPolicy(status, wasEmailed)
}

export const isInvoiceLifecycleTransition = (from: Status, to: Status) =>
  INVOICE_LIFECYCLE_STATUSES.has(from) && INVOICE_LIFECYCLE_STATUSES.has(to)

/** Whether the state before a change of status must be kept. */
export function needsVersionOnStatusChange(from: Status, to: Status) {
  if (to === CANCELLED) return true
  if (from === to) return false
  if (from === HANDED_OVER || to === HANDED_OVER) return true
  return VERSIONED_EDIT_STATUSES.has(from) && !isInvoiceLifecycleTransition(from, to)
}
