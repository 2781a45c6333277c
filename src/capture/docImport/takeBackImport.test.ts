/*
 * Checks that an import can be taken back: as a whole where the job is still the imported one, and
 * otherwise entry by entry, with later entries left in place. Both tests share the states `before`
 * and `after`, and the second builds a later job on top of `after`.
 */
import { expect, it } from 'vitest'
import type { JobPayload } from '../../records/types/estimate'
import { takeBackImport } from './takeBackImport'

/**
 * The same object stands in both states, so it counts as neither replaced nor added by the import.
 */
const kept = { label: 'Reling', amount: 50 }

const before: JobPayload = {
  hourlyRateUsed: 140,
  vehicle: { make: '', color: 'rot' },
  panels: [{ id: 'roof', glueTech: true }, { id: 'hood' }],
  demontageItems: [kept, { label: 'Himmel', amount: 80 }],
}
const after: JobPayload = {
  ...before,
  hourlyRateUsed: 150,
  vehicle: { make: 'Skoda', color: 'rot' },
  panels: [{ id: 'roof', dentSizes: { small: 5 }, glueTech: false }, { id: 'hood' }],
  demontageItems: [kept, { label: 'Himmel', amount: 90 }, { label: 'Antenne', amount: 10 }],
  nebenkosten: [{ label: 'Reinigung', price: 20 }],
  beschaedigteTeile: 'Antenne',
  teilePreiseEnabled: true,
}

it('brings back the very same job where nothing was entered since', () => {
  // toBe asks for the very object, not just an equal one.
  expect(takeBackImport(after, { before, after })).toBe(before)
})

it('leaves everything alone that was entered since', () => {
  const now: JobPayload = {
    ...after,
    notiz: 'Kunde wartet',
    vehicle: { make: 'Skoda', color: 'blau' },
    panels: [
      { id: 'roof', dentSizes: { small: 5 }, glueTech: false, techniker: 'MB' },
      { id: 'hood', dentSizes: { small: 3 } },
    ],
    demontageItems: [
      kept,
      { label: 'Himmel', amount: 90 },
      { label: 'Antenne', amount: 10 },
      { label: 'Spiegel', amount: 5 },
    ],
    beschaedigteTeile: 'Antenne\nLeiste',
  }
  // Rows that come back stand first, so Himmel at 80 moves ahead of Reling. Antenne goes by its
  // label, though its object here is a new one.
  expect(takeBackImport(now, { before, after })).toEqual({
    notiz: 'Kunde wartet',
    hourlyRateUsed: 140,
    vehicle: { make: '', color: 'blau' },
    panels: [
      { id: 'roof', glueTech: true, techniker: 'MB' },
      { id: 'hood', dentSizes: { small: 3 } },
    ],
    demontageItems: [{ label: 'Himmel', amount: 80 }, kept, { label: 'Spiegel', amount: 5 }],
    beschaedigteTeile: 'Leiste',
  })
})
