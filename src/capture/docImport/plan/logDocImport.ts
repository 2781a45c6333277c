/*
 * Writes one audit entry for an attempted import, whether it succeeded or not. The figures are
 * worked out at once from the checks and the summary, while the audit service is loaded on demand
 * and gets the entry once it is there. The caller gets no promise back.
 */
import { auditLog } from '../../../locales/de/auditLog'
import { buildUserActor } from '../../../storage/audit/auditActors'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import type { DocKindId, DocumentImportCheck } from '../documentTypes'
import type { ImportSummary } from './summarizeImportPlan'

type ImportEvent = {
  success: boolean
  kindId: DocKindId | null
  pages: number
  checks: readonly DocumentImportCheck[]
  /**
   * Left out when nothing was imported; the counts are then logged as 0.
   */
  summary?: ImportSummary
  region: string | undefined
  /** Why nothing could be taken over. */
  reason?: string
}

/** Nobody waits for it, and the import doesn't fail with it. */
export function logDocImport({ success, kindId, pages, checks, ...event }: ImportEvent) {
  // Checks in state 'na' don't count as run: of 5 checks with 1 'na' and 3 'pass', 4 ran and 3
  // passed.
  const count = (state: DocumentImportCheck['state']) =>
    checks.filter((check) => check.state === state).length
  const { panelsWritten = 0, conflictsKept = 0, flagsSet = 0 } = event.summary ?? {}
  const kind = kindId ?? auditLog.logUnknown
  // The inner promise is returned, so a failure to load the service and a failure to log both end
  // in the catch below.
  void import('../../../storage/audit/auditService')
    .then(({ auditService }) =>
      auditService.logActivity({
        ...buildUserActor(undefined),
        entityType: 'settings',
        entityId: 'doc-import',
        eventCategory: 'system',
        eventName: success ? 'docimport.completed' : 'docimport.failed',
        region: event.region || 'CH',
        severity: 'info',
        summary: success
          ? fillPlaceholders(auditLog.logDocumentImported, { kind, n: panelsWritten })
          : fillPlaceholders(auditLog.logDocumentRefused, { kind }),
        metadata: {
          kindId,
          pages,
          checksRun: checks.length - count('na'),
          checksPassed: count('pass'),
          checksNa: count('na'),
          panelsWritten,
          conflictsKept,
          flagsSet,
          success,
          reason: event.reason ?? null,
        },
      }),
    )
    .catch(() => {})
}
