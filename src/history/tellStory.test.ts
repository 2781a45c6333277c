/*
 * Runs tellStory on small made-up logs and checks which rows come out, with which tone, label,
 * summary and job labels. The helpers place events by seconds from one fixed noon, so that the
 * time windows for pairing and grouping are met or just missed. The cases use the German texts,
 * except for the last one, which loads English.
 */
import { expect, test } from 'vitest'
import { germanTexts } from '../locales/de'
import { loadLanguage } from '../locales/loadLanguage'
import type { AuditEvent } from '../records/types/audit'
import { generateUUID } from '../utils/uuid'
import { tellStory } from './tellStory'

const NOON = Date.parse('2026-03-02T12:00:00Z')

/** A line of the log, so many seconds after noon. */
const event = (
  eventName: string,
  seconds = 0,
  { entityId = 'a', ...more }: Partial<AuditEvent> = {},
): AuditEvent => ({
  id: generateUUID(),
  timestamp: new Date(NOON + seconds * 1000).toISOString(),
  entityType: 'estimate',
  entityId,
  eventCategory: 'document',
  eventName,
  actorId: 'user',
  actorName: 'Huber',
  actorType: 'user',
  region: 'CH',
  severity: 'info',
  summary: eventName,
  ...more,
})

/**
 * The invoice holds five jobs but only three have a label, so a count taken from the invoice
 * differs from one taken from the events.
 */
const names = {
  estimateLabelsById: new Map([
    ['a', 'ARB-10'],
    ['b', 'ARB-9'],
    ['c', 'ARB-11'],
  ]),
  invoiceJobCounts: new Map([['re', 5]]),
}

const tell = (...events: AuditEvent[]) => tellStory(events, names, germanTexts)

/**
 * Metadata passed in more replaces the whole object, so a mail with its own metadata loses
 * viaInvoiceId and is no longer grouped.
 */
const mail = (seconds: number, more: Partial<AuditEvent> = {}) =>
  event('email.sent', seconds, { metadata: { viaInvoiceId: 're' }, ...more })

const MINUTE = 60

const overdue = (seconds: number) =>
  event('status.changed', seconds, { metadata: { trigger: 'overdue_sweep' } })

// The limits are inclusive: 5 s still pairs, 6 s doesn't. In the chain the first and last mail are
// 18 minutes apart, yet each is 9 from the one before, and that is the distance measured. An
// overdue note is dropped if the next older status change of the same job is also an overdue note;
// in 'overdue once more' another change lies between the two, so all three rows stay.
test.each<[string, AuditEvent[], number]>([
  ['a technical event', [event('vault.mirror_failed')], 0],
  ['a small edit', [event('document.edited')], 0],
  ['an edit that matters', [event('document.edited', 0, { severity: 'warning' })], 1],
  ['amounts that stayed', [event('invoice.recalculated')], 0],
  ['new amounts', [event('invoice.recalculated', 0, { metadata: { amountsChanged: true } })], 1],
  ['billed by hand', [event('invoice.issued', 0, { metadata: { jobIds: [] } })], 1],
  ['billed with its job', [event('invoice.issued', 0, { metadata: { jobIds: ['1'] } })], 0],
  ['billed 4 s before', [event('document.invoiced'), event('invoice.created', 4)], 1],
  ['billed 5 s after', [event('document.invoiced', 5), event('invoice.created')], 1],
  ['billed 6 s after', [event('document.invoiced', 6), event('invoice.created')], 2],
  ['mails 9 minutes apart', [mail(0), mail(9 * MINUTE)], 1],
  ['mails 11 minutes apart', [mail(0), mail(11 * MINUTE)], 2],
  ['overdue on three devices', [overdue(0), overdue(1), overdue(90 * MINUTE)], 1],
  ['overdue once more', [overdue(0), event('status.changed', 1), overdue(2)], 3],
  ['a chain of mails', [mail(0), mail(9 * MINUTE), mail(18 * MINUTE)], 1],
  ['mails of two people', [mail(0), mail(1, { actorId: 'other' })], 2],
  ['a mail told by its invoice', [mail(0), mail(1, { entityType: 'invoice', entityId: 're' })], 1],
])('%s: rows in the story', (_, events, rows) => {
  expect(tell(...events)).toHaveLength(rows)
})

test('jobs billed on one invoice are one row, with all that the invoice holds', () => {
  // In a replacement string of String.replace, $& stands for the matched text. The number has to
  // come out as it was written.
  const metadata = { invoiceId: 're', invoiceNumber: 'RE-$&017' }
  // The events are a day apart each, which still makes one row, since billing has no time limit.
  const billed = ['a', 'b', 'c'].map((entityId, day) =>
    event('document.invoiced', day * 86_400, { entityId, metadata }),
  )
  // The newest event leads the row. The 5 is the larger of three gathered jobs and five on the
  // invoice, and ARB-9 comes first although plain text order would put it last.
  expect(tell(...billed)).toMatchObject([
    {
      event: billed[2],
      summary: '5 Rapporte verrechnet → RE-$&017',
      threadLabels: ['ARB-9', 'ARB-10', 'ARB-11'],
    },
  ])
})

const status = (to: string) => event('status.changed', 0, { metadata: { to } })
/**
 * Same time, actor and invoice, so the mails of two jobs fall into one row.
 */
const viaInvoice = (entityId: string, metadata = {}) =>
  event('email.viaInvoice', 0, { entityId, metadata: { viaInvoiceId: 're', ...metadata } })
const reminder = { dunningLevel: '2. Mahnung' }

// 'In Arbeit' changes the tone alone, and '3. Mahnung' has no status text, so both keep the label
// of the event. For mails without the report the number is that of the gathered jobs, 2, not the 5
// of the invoice.
test.each<[AuditEvent[], string, string]>([
  [[status('Rechnung bezahlt')], 'paid', 'Bezahlt'],
  [[status('In Arbeit')], 'active', 'Status geändert'],
  [[status('Rechnung mahnen')], 'dunning', '1. Mahnung'],
  [[status('3. Mahnung')], 'dunning', 'Status geändert'],
  [[mail(0, { metadata: { docKind: '1er rappel' } })], 'dunning', '1. Mahnung gesendet'],
  [[mail(0)], 'send', 'E-Mail gesendet'],
  [[viaInvoice('a', reminder)], 'dunning', '2. Mahnung — Rapport nicht angehängt'],
  [
    [viaInvoice('a', reminder), viaInvoice('b', reminder)],
    'dunning',
    '2. Mahnung — 2 Rapporte nicht angehängt',
  ],
  [[viaInvoice('a'), viaInvoice('b')], 'send', 'Rechnung per E-Mail — 2 Rapporte nicht angehängt'],
])('case %#: %3$s', (events, tone, label) => {
  expect(tell(...events)).toMatchObject([{ tone, label }])
})

test('a new job has no amount yet', () => {
  // The event one second later comes out first. CHF 10.00 also ends in 0.00 but stays, as the
  // amount has to be zero as a whole.
  const [none, some] = tell(
    event('document.created', 1, { summary: 'ARB-10 erstellt | CHF 0.00' }),
    event('document.created', 0, { summary: 'ARB-9 erstellt | CHF 10.00' }),
  )
  expect([none?.summary, some?.summary]).toEqual(['ARB-10 erstellt', 'ARB-9 erstellt | CHF 10.00'])
})

test('a status is told in the language of the user', async () => {
  const { t } = await loadLanguage('en')
  // The two statuses named in the metadata are translated; the rest of the stored summary, such as
  // '(automatisch)', stays as it was written.
  const change = event('status.changed', 0, {
    summary: 'ARB-1: Neu → In Arbeit (automatisch)',
    metadata: { from: 'Neu', to: 'In Arbeit' },
  })
  const [row] = tellStory(
    [change],
    { estimateLabelsById: new Map(), invoiceJobCounts: new Map() },
    t,
  )
  expect(row?.summary).toBe('ARB-1: New → In Progress (automatisch)')
})
