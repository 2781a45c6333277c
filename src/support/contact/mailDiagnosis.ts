/*
 * Turns a diagnosis snapshot into a support mail with the report as a text file and, where there
 * is one, the tail of the host's log with its paths shortened.
 */
import { readHostLogTail } from '../../host/hostLog'
import { currentTexts } from '../../storage/stores/currentTexts'
import { toIsoDay } from '../../utils/days'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import {
  diagnoseReportFileName,
  formatDiagnosticsReport,
} from '../diagnosis/formatDiagnosticsReport'
import type { DiagnosticsSnapshot } from '../diagnosis/runDiagnostics'
import { mailSupport, textFile } from './mailSupport'
import { shortenLoggedPaths } from './shortenLoggedPaths'

export async function mailDiagnosis(snapshot: DiagnosticsSnapshot) {
  const t = currentTexts()
  const { appVersion: version, region } = snapshot.runtime
  const report = formatDiagnosticsReport(snapshot)
  const log = await readHostLogTail()
  // Dated by the snapshot, not by the moment of mailing. An empty log gets no file at all.
  const logName = `app-log-${toIsoDay(snapshot.generatedAt)}.log`
  await mailSupport(
    fillPlaceholders(t.supportEmailSubject, { version, region }),
    t.supportEmailBodyTemplate,
    [
      textFile(diagnoseReportFileName(snapshot), report),
      ...(log ? [textFile(logName, shortenLoggedPaths(log))] : []),
    ],
  )
}
