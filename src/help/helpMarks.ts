/*
 * Describes the small row marks that help articles can show, as data: a tone, and optionally an
 * icon, a fixed text and a label key. The label goes through the interface texts and so changes
 * with the language, while the text is the same everywhere: versionSent puts "v3 ·" before its
 * translated label, and ownReport has no label at all. Two marks may share a label and differ in
 * looks, as billed and billOverdue do with tone and icon. The table is checked with satisfies,
 * which verifies each entry and still keeps the exact names.
 */
import type { LucideIcon } from 'lucide-react'
import type { TextKey } from '../locales/types'
import type { Tone } from '../ui/Badge'
import { HELP_ICONS } from './helpIcons'

/** The label follows the text. */
export type MarkLook = { tone: Tone; icon?: LucideIcon; text?: string; label?: TextKey }

/** The marks of a row in the lists, drawn as they stand there. */
export const HELP_MARKS = {
  billed: { tone: 'slate', label: 'verrechnet' },
  billedElsewhere: { tone: 'slate', label: 'externBilledBadge' },
  billOverdue: { tone: 'red', icon: HELP_ICONS.warning, label: 'verrechnet' },
  cancelled: { tone: 'red', label: 'statusStorniert' },
  changedAfterApproval: { tone: 'amber', text: 'v2 ·', label: 'geaendertNachBestaetigung' },
  correctionDue: { tone: 'amber', label: 'subCorrectionPendingBadge' },
  direct: { tone: 'slate', label: 'direktBadge' },
  draft: { tone: 'amber', label: 'draftBadge' },
  forwarded: { tone: 'slate', text: 'SUB', label: 'subStateWeitergegeben' },
  overpaid: { tone: 'amber', label: 'overpaidBadge' },
  ownReport: { tone: 'slate', text: 'SUB →' },
  paid: { tone: 'green', icon: HELP_ICONS.lock, label: 'statusRechnungBezahlt' },
  partlyPaid: { tone: 'amber', label: 'partiallyPaidBadge' },
  photosMissing: { tone: 'amber', icon: HELP_ICONS.warning, label: 'restoreStatePartial' },
  receipted: { tone: 'slate', label: 'quittiertBadge' },
  received: { tone: 'slate', text: 'SUB-IN ←' },
  rentalOverdue: { tone: 'amber', label: 'rentalStatusOverdue' },
  rentalPlanned: { tone: 'slate', label: 'rentalStatusPlanned' },
  rentalReturned: { tone: 'green', label: 'rentalStatusReturned' },
  rentalRunning: { tone: 'blue', label: 'rentalStatusRunning' },
  settled: { tone: 'slate', label: 'settledBadge' },
  shared: { tone: 'slate', label: 'jobTransferChipShared' },
  subOpen: { tone: 'slate', text: 'SUB', label: 'subStateOffen' },
  subOutdated: { tone: 'amber', label: 'subResend' },
  technicians: { tone: 'slate', icon: HELP_ICONS.technicians, text: '2' },
  unbilled: { tone: 'orange', label: 'unbilledRowBadge' },
  version: { tone: 'slate', text: 'v2' },
  versionSent: { tone: 'amber', text: 'v3 ·', label: 'geaendertNachVersand' },
} satisfies { [name: string]: MarkLook }

/**
 * The union of the names above. Had the table been annotated with the index signature instead, any
 * string would pass as a mark and a typing error would go unnoticed.
 */
export type HelpMark = keyof typeof HELP_MARKS
