/*
 * Saves audit data as JSON files: the whole log, or what surrounds a single event. Errors are not
 * caught here but reach the caller.
 */
import { downloadText } from '../../../host/downloads'
import { auditService } from '../../../storage/audit/auditService'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { showToast } from '../../../ui/toasts'
import { todayIso } from '../../../utils/days'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { APP_BUILD_VERSION } from '../../../utils/version'

const NEIGHBORS = 5

/**
 * The day goes into the name, and the indent of two keeps the file readable for people.
 */
const downloadJson = (name: string, content: object) =>
  downloadText(JSON.stringify(content, null, 2), `${name}-${todayIso()}.json`, 'application/json')

/**
 * Archive files that could not be read do not stop the export. The file is saved first and the
 * toast then names them, so that nobody takes it for complete.
 */
export async function downloadAuditLog(company: string | undefined) {
  const data = await auditService.exportAuditData(company || 'Zelvano', APP_BUILD_VERSION)
  await downloadJson('audit-export', data)
  const { unreadArchiveFiles } = data
  if (unreadArchiveFiles.length === 0) return
  const files = unreadArchiveFiles.join(', ')
  showToast({
    text: fillPlaceholders(currentTexts().archiveFilesUnread, { files }),
    tone: 'warning',
  })
}

/** All that is known around one event, for an expert. */
export const downloadForensicBundle = async (entryId: string) =>
  downloadJson(
    `audit-forensic-${entryId.slice(0, 8)}`,
    await auditService.getForensicBundle(entryId, NEIGHBORS),
  )
