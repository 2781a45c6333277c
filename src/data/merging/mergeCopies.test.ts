import { expect, test } from 'vitest'
import type { EstimateRecord } from '../records/estimate'
import { mergeCopies } from './mergeCopies'

/** The second save of a job that both copies began with. */
const saveOf = (
  writer: string,
  parts: readonly string[],
  fields: Partial<EstimateRecord>,
  version = 2,
): EstimateRecord => ({
  id: 'job',
  version,
  ...fields,
  stamps: {
    version,
    seen: { first: 1, [writer]: version },
    changes: {
      '': [1, 'first'],
      ...Object.fromEntries(parts.map((part) => [part, [version, writer]])),
    },
  },
})

const customer = (id: string, updatedAt: number, city: string) => ({
  estimatePayload: { customerId: id },
  customerSnapshot: { id, updatedAt, city },
  city,
})

test.each<[string, EstimateRecord, EstimateRecord, string]>([
  [
    'who was completed in the address book',
    saveOf('office', ['notiz'], customer('a', 9, 'Zug')),
    saveOf('hall', ['panels.roof'], customer('a', 5, ''), 7),
    'Zug',
  ],
  [
    'who was chosen anew, while the one before was completed',
    saveOf('office', ['customer'], customer('b', 3, 'Bern')),
    saveOf('hall', ['panels.roof'], customer('a', 9, 'Zug'), 7),
    'Bern',
  ],
])('a mixed job is for the customer %s', (_, office, hall, city) => {
  for (const copies of [[office, hall] as const, [hall, office] as const]) {
    const { record, conflicts } = mergeCopies('estimates', ...copies)
    expect(record).toMatchObject({ city, customerSnapshot: { city } })
    expect(conflicts).toEqual([])
  }
})
