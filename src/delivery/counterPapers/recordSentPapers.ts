/*
 * Notes a mailed counter paper in the history of the job it belongs to. The outer function binds
 * the paper's description, the inner one takes the ids that went out with one mail and has
 * recordEach note them one by one.
 */
import type { TextTable } from '../../locales/types'
import { numberOfRecord, RECORD_FACTS } from '../../records/recordFacts'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'
import type { CounterPaper, CounterRecord } from './counterPaper'

/** The history of such a paper is that of its job, whose own report doesn't count as sent. */
async function recordSentPaper<Row extends CounterRecord>(
  { table, label, find }: CounterPaper<Row>,
  id: string,
  mail: DeliveredMail,
) {
  const row = await find(id)
  // A paper that is gone or belongs to no job has no history to write to, so nothing is logged.
  if (!row?.rapportId) return
  const { rapportId, rapportNumber } = row
  const { marker: kind, numberField } = RECORD_FACTS[table]
  const number = numberOfRecord(table, row)
  const nameKind = (t: TextTable) => t[label]
  await logMail({ entityType: 'estimate', entityId: rapportId, nameKind }, mail, {
    eventName: 'email.sent',
    summarize: (t) => `${number} ${t.auditEmailedTo} ${mail.to}`,
    metadata: { [`${kind}Id`]: id, [numberField]: number, rapportNumber, kind },
  })
}

export const recordSentPapers =
  <Row extends CounterRecord>(paper: CounterPaper<Row>) =>
  (ids: readonly string[], mail: DeliveredMail) =>
    recordEach(ids, (id) => recordSentPaper(paper, id, mail))
