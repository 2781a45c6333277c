import { downloadText } from '../../../host/downloads'
import { auditService } from '../../../storage/audit/auditService'
import { APP_BUILD_VERSION } from '../../../utils/version'

const NEIGHBORS = 5

const downloadJson = (name: string, content: object) =>
  downloadText(
    JSON.stringify(content, null, 2),
    `${name}-${new Date().toISOString().slice(0, 10)}.json`,
    'application/json',
  )

export const downloadAuditLog = async (company: string | undefined) =>
  downloadJson(
    'audit-export',
    await auditService.exportAuditData(company || 'Zelvano', APP_BUILD_VERSION),
  )

/** All that is known around one event, for an expert. */
export const downloadForensicBundle = async (entryId: string) =>
  downloadJson(
    `audit-forensic-${entryId.slice(0, 8)}`,
    await auditService.getForensicBundle(entryId, NEIGHBORS),
  )
