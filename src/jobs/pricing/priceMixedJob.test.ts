/*
 * Merges two copies of one job that were changed apart and checks the total that `priceMixedJob`
 * gives the result. Entries from both copies call for a new price; where the priced entries equal
 * those of one copy, its stored total is kept.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import { mergeCopies } from '../../records/merging/mergeCopies'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { newJob } from '../newJob'
import { priceMixedJob } from './priceMixedJob'
import { priceStoredJob } from './priceStoredJob'

const userSettings = { region: 'CH', hourlyRate: 145, vatRate: 8.1 }
const context = { customers: [], userSettings, t: de.t }
const panel = (id: string) => ({ id, nameKey: id, dentSizes: { small: 20 } })

/** As one device stored it: a window of its own, after the version that both had. */
function storeCopy(writer: string, part: string, entries: JobPayload, fields = {}): EstimateRecord {
  const estimatePayload = { ...newJob('HAGEL', userSettings), ...entries }
  const totalCHF = priceStoredJob({ id: 'a' }, estimatePayload, context).total
  // Both copies share the change by `first`, and each adds one at version 2 that the other has not
  // seen. The merge thus has to combine them and can't take one as the newer.
  const changes: [string, [number, string]][] = [
    ['', [1, 'first']],
    [part, [2, writer]],
  ]
  const seen = { first: 1, [writer]: 2 }
  const stamps = { version: 2, seen, changes: Object.fromEntries(changes) }
  // `fields` comes after `totalCHF`, so a test can replace the calculated total.
  return { id: 'a', version: 2, region: 'CH', totalCHF, estimatePayload, ...fields, stamps }
}

test('a mixed job costs what all its entries come to, and whoever has an older price is told', () => {
  const office = storeCopy('office', 'panels.hood', { panels: [panel('hood')] })
  // Only this copy was sent, with the price of one panel, so the higher total of the mixed job has
  // to mark it as changed after sending.
  const hall = storeCopy('hall', 'panels.roof', { panels: [panel('roof')] }, { emailSentAt: 'x' })
  const { record } = mergeCopies('estimates', office, hall)
  const priced = priceMixedJob(record, [office, hall], context)
  const both = { ...newJob('HAGEL', userSettings), panels: [panel('hood'), panel('roof')] }
  expect(priced.totalCHF).toBe(priceStoredJob({ id: 'a' }, both, context).total)
  expect(priced.totalCHF).toBeGreaterThan(office.totalCHF ?? 0)
  expect(priced.changedAfterSend).toBe(true)
})

test('with the entries of one copy its total stands, whatever this device would make of them', () => {
  const panels = [panel('hood')]
  // 4711 is set by hand, so a newly calculated total would show.
  const office = storeCopy('office', 'panels.hood', { panels }, { totalCHF: 4711 })
  const hall = storeCopy('hall', 'notiz', { notiz: 'wartet' })
  const { record } = mergeCopies('estimates', office, hall)
  expect(record.estimatePayload).toMatchObject({ panels, notiz: 'wartet' })
  // The copy that fits stands second here: it is found by its entries, not by its place in the
  // list.
  expect(priceMixedJob(record, [hall, office], context)).toMatchObject({ totalCHF: 4711 })
})
