/*
 * Checks that a conflict can be turned round: `layPart` puts the losing value into the merged
 * record, and then the kept value back. Each case builds two copies of `base`, stamps them as
 * saves by different writers, merges them and compares the results by their parts.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../types/estimate'
import { findChangedParts } from './fieldRules'
import { layPart } from './layPart'
import { mergeCopies } from './mergeCopies'
import { RECORD_PARTS } from './recordParts'

const panel = (id: string, small: number) => ({ id, dentSizes: { small, medium: 0, large: 0 } })

const base: EstimateRecord = {
  id: 'job',
  status: 'Entwurf',
  estimatePayload: {
    notiz: 'alt',
    vehicle: { make: 'VW', licensePlate: 'ZH 1' },
    panels: [panel('roof', 1), panel('hood', 2)],
  },
}

/**
 * Stamps only the parts that differ from `base`, with version 2. Each copy has seen the start and
 * its own save but not the other's, so neither simply replaces the other.
 */
const copy = (writer: string, change: EstimateRecord): EstimateRecord => ({
  ...change,
  version: 2,
  stamps: {
    version: 2,
    seen: { start: 1, [writer]: 2 },
    changes: {
      '': [1, 'start'],
      ...Object.fromEntries(
        [...findChangedParts(RECORD_PARTS.estimates, base, change)].map((part) => [
          part,
          [2, writer] as [number, string],
        ]),
      ),
    },
  },
})

const entries = (change: EstimateRecord['estimatePayload']) => ({
  ...base,
  estimatePayload: { ...base.estimatePayload, ...change },
})

const CASES: { name: string; a: EstimateRecord; b: EstimateRecord }[] = [
  {
    name: 'a plate',
    a: entries({ vehicle: { make: 'VW', licensePlate: 'ZH 12345' } }),
    b: entries({ vehicle: { make: 'VW', licensePlate: 'ZH 12354' } }),
  },
  {
    name: 'a note that one side emptied',
    a: entries({ notiz: undefined }),
    b: entries({ notiz: 'neu' }),
  },
  {
    name: 'a panel that one side removed',
    a: entries({ panels: [panel('hood', 2)] }),
    b: entries({ panels: [panel('roof', 9), panel('hood', 2)] }),
  },
  { name: 'the status', a: { ...base, status: 'Erledigt' }, b: { ...base, status: 'In Arbeit' } },
]

test.each(CASES)('$name can be given the value that lost, and back', ({ a, b }) => {
  const { record, conflicts } = mergeCopies('estimates', copy('hall', a), copy('office', b))
  const [conflict] = conflicts
  // Without a conflict the rest would prove nothing, so the case fails here.
  if (!conflict) throw new Error('There is nothing to ask.')
  const other = layPart('estimates', record, conflict.lost)
  const differs = (one: EstimateRecord, two: EstimateRecord) =>
    findChangedParts(RECORD_PARTS.estimates, one, two).size > 0
  // Exactly one original must match: with both or neither, the losing value would not have been
  // restored.
  expect([a, b].filter((one) => !differs(one, other))).toHaveLength(1)
  expect(differs(other, record)).toBe(true)
  expect(differs(layPart('estimates', other, conflict.kept), record)).toBe(false)
})
