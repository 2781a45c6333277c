import { numberOfRecord, RECORD_FACTS } from '../../records/recordFacts'
import { currentTexts } from '../../storage/stores/currentTexts'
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
  if (!row?.rapportId) return
  const { rapportId, rapportNumber } = row
  const { marker: kind, numberField } = RECORD_FACTS[table]
  const number = numberOfRecord(table, row)
  const t = currentTexts()
  await logMail({ entityType: 'estimate', entityId: rapportId, docKind: t[label] }, mail, {
    eventName: 'email.sent',
    summary: `${number} ${t.auditEmailedTo} ${mail.to}`,
    metadata: { [`${kind}Id`]: id, [numberField]: number, rapportNumber, kind },
  })
}

export const recordSentPapers =
  <Row extends CounterRecord>(paper: CounterPaper<Row>) =>
  (ids: readonly string[], mail: DeliveredMail) =>
    recordEach(ids, (id) => recordSentPaper(paper, id, mail))
