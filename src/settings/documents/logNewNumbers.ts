/*
 * Writes an audit entry when saved settings change the next number of a series. Both states are
 * turned into lists of written numbers, and the pairs that differ go into one entry. saveSettings
 * reads the state before it stores, as afterwards there would be no difference, and calls this
 * once storing has worked.
 */
import { auditLog } from '../../locales/de/auditLog'
import { FORCEABLE_REPORT_SLOTS } from '../../records/numbering/forcedReportCounters'
import { reportPrefixFor } from '../../records/numbering/formatReportNumber'
import { getReportCounter } from '../../records/numbering/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import { buildUserActor } from '../../storage/audit/auditActors'
import { auditService } from '../../storage/audit/auditService'
import { creditNotePrefixOf, invoicePrefixOf } from '../../storage/numbering/invoiceNumbers'
import { assignmentPrefixOf } from '../../storage/numbering/numberSeries'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/**
 * A text wins over the counter, as it holds the zeros that were typed. Otherwise 7 becomes '007',
 * 1234 stays as it is, and 0 or nothing counts as 1.
 */
const write = (prefix: string, counter: number | undefined, text = '') =>
  prefix + (text || String(counter || 1).padStart(3, '0'))

/** The next number of each series, as the settings name it. */
function listNextNumbers(settings: AppSettings): [series: string, next: string][] {
  const { reportCounters, invoiceNextNumber, invoiceCounter, creditNoteNextNumber } = settings
  return [
    ...FORCEABLE_REPORT_SLOTS.map(({ slotKey, documentType, jobType }): [string, string] => {
      const prefix = reportPrefixFor(settings, documentType, jobType) ?? ''
      return [slotKey, write(`${prefix}-`, getReportCounter(reportCounters, documentType, jobType))]
    }),
    [
      'rechnung',
      write(
        invoicePrefixOf(settings),
        invoiceNextNumber || invoiceCounter,
        settings.invoiceNextNumberStr,
      ),
    ],
    [
      'gutschrift',
      write(creditNotePrefixOf(settings), creditNoteNextNumber, settings.creditNoteNextNumberStr),
    ],
    ['abtretung', write(`${assignmentPrefixOf(settings)}-`, settings.assignmentNextNumber)],
  ]
}

/** A gap that a user makes in a series is to be found again. Numbers that go on by themselves tell nothing. */
export function logNewNumbers(before: AppSettings, after: AppSettings) {
  const old = new Map(listNextNumbers(before))
  // The written forms are compared, so a new prefix counts as a change, and so does '030' turned
  // into '0030'.
  const changes = listNextNumbers(after).flatMap(([series, to]) => {
    const from = old.get(series)
    return from === to ? [] : [{ series, from, to }]
  })
  if (changes.length === 0) return
  const { company, region = 'CH' } = after
  // Nobody waits for the entry, so saving does not depend on its outcome.
  void auditService.logActivity({
    ...buildUserActor(company),
    entityType: 'settings',
    entityId: 'numbering',
    eventCategory: 'system',
    eventName: 'settings.numbering_changed',
    region,
    severity: 'audit',
    summary: fillPlaceholders(auditLog.logNumbersChanged, {
      changes: changes.map(({ from, to }) => `${from} → ${to}`).join(', '),
    }),
    metadata: { changes },
  })
}
