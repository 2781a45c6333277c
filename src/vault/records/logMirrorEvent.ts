/*
 * Turns the fate of a record's copy in the work folder into an entry of the audit log. The table
 * of the record decides which entity the entry belongs to and which word names it; the event
 * brings the rest.
 */
import { numberOfRecord, RECORD_FACTS } from '../../records/recordFacts'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { auditService } from '../../storage/audit/auditService'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { RecordRows, RecordTable } from './recordKinds'
import { settingsRegion } from './settingsRegion'

const KIND_KEYS = {
  estimate: 'rapport',
  invoice: 'rechnung',
  receipt: 'quittung',
  rental: 'mietvertrag',
} as const

type MirrorEvent = {
  eventName: 'vault.mirror_failed' | 'vault.mirror_recovered'
  severity: 'info' | 'warning'
  text: 'auditCopyFailed' | 'auditCopyLate'
  metadata: { [name: string]: unknown }
}

/** What became of the copy of a record in the work folder. That of a replacement car stands with its job. */
export function logMirrorEvent<Table extends RecordTable>(
  table: Table,
  row: RecordRows[Table],
  { text, ...event }: MirrorEvent,
) {
  const { marker: kind } = RECORD_FACTS[table]
  // A rental with the rapportId 'R' is logged under the estimate 'R'. Without one, its own id
  // stands in, still with the type 'estimate'.
  const entity =
    kind === 'rental'
      ? ({
          entityType: 'estimate',
          entityId: (row as RentalAgreementRecord).rapportId ?? row.id,
        } as const)
      : ({ entityType: kind, entityId: row.id } as const)
  // Nobody waits for the log: the caller goes on before the entry is stored.
  void auditService.logActivity({
    ...entity,
    ...event,
    eventCategory: 'lifecycle',
    actorId: 'system',
    actorName: 'Vault sync',
    actorType: 'system',
    region: settingsRegion(),
    ...writeForAll(() => {
      const t = currentTexts()
      const record = `${t[KIND_KEYS[kind]]} ${numberOfRecord(table, row)}`
      // The metadata needs a reason, or the text would say "undefined".
      return fillPlaceholders(t[text], { record, reason: String(event.metadata.reason) })
    }),
  })
}
