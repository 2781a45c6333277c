/*
 * Pins how a form's edits are laid on a row that was stored anew meanwhile, and how a saved row
 * gets its time.
 */
import { expect, test } from 'vitest'
import type { CustomerRecord } from '../types/customer'
import { layForm, stampRow } from './changedRow'

const opened: CustomerRecord = {
  id: 'a',
  company: 'Huber AG',
  mobile: '079',
  hourlyRateByProfile: { swiss: 150, upex: 60 },
  updatedAt: 5,
}

test('a form lays only what was changed in it on what others have stored meanwhile', () => {
  const { mobile: _removed, ...others } = opened
  const edited = {
    ...others,
    company: 'Huber & Co.',
    hourlyRateByProfile: { swiss: 160, upex: 60 },
  }
  // Another window has set perDu and the upex rate since the form was opened.
  const stored = {
    ...opened,
    perDu: true,
    hourlyRateByProfile: { swiss: 150, upex: 70 },
    updatedAt: 9,
  }
  // Rates merge per profile: 160 comes from the form, 70 from the store. The time stays 9 because
  // laying a form does not stamp.
  expect(layForm(stored, opened, edited)).toEqual({
    id: 'a',
    company: 'Huber & Co.',
    perDu: true,
    hourlyRateByProfile: { swiss: 160, upex: 70 },
    updatedAt: 9,
  })
})

test('who is saved after another window deleted him comes back', () => {
  expect(layForm({ ...opened, archivedAt: 9 }, opened, opened)).toEqual(opened)
})

test('a change is newer than what it changed, also when the clock is slow', () => {
  // A stored time one minute ahead wins over the clock, so the stamp is that time plus one.
  const ahead = Date.now() + 60_000
  expect(stampRow({}, { updatedAt: ahead }).updatedAt).toBe(ahead + 1)
  expect(stampRow({ updatedAt: 5 }, undefined).updatedAt).toBeGreaterThan(5)
})
