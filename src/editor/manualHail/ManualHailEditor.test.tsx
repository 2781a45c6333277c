/*
 * Drives the whole editor through its visible fields and checks the grand total and the stored
 * job. Each test starts with a fresh hail job in the region AU, at 100 an hour and 10 percent VAT,
 * and the expected totals rest on these two figures. The labels are the German ones, so a change
 * to those texts breaks the queries.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { newJob } from '../../jobs/newJob'
import { changeEstimate, putInEditor, useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'
import { ManualHailEditor } from './ManualHailEditor'

beforeEach(() => {
  // No media query matches, so the car diagram is left out and only the list is drawn.
  const wide = { matches: false, addEventListener: vi.fn(), removeEventListener: vi.fn() }
  vi.stubGlobal('matchMedia', () => wide)
  useSettings.setState({ region: 'AU', hourlyRate: 100, vatRate: 10, mwstPflichtig: true })
  putInEditor({ currentEstimate: newJob('HAGEL', useSettings.getState()) })
  render(<ManualHailEditor />)
})

afterEach(() => {
  cleanup()
  vi.unstubAllGlobals()
})

const job = () => useOpenJob.getState().currentEstimate
const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name })
const type = (name: string, value: string) => fireEvent.change(field(name), { target: { value } })
/**
 * Price and hours chips carry the same name within their groups, so the index picks one: 0 for the
 * price, 1 for the hours.
 */
const choose = (name: string, index = 0) => {
  const button = screen.getAllByRole('button', { name })[index]
  if (button) fireEvent.click(button)
}
const total = () => screen.getAllByText('Gesamttotal').at(-1)?.parentElement?.textContent

test('hours of panels and of removal work make the total', () => {
  choose('pro Teil', 1)
  type('Dach, Stunden', '2.5')
  type('Motorhaube, Stunden', '1.25')
  const name = field('Bezeichnung (z. B. Zierleisten & Anbauteile)')
  fireEvent.change(name, { target: { value: 'Zierleisten' } })
  fireEvent.keyDown(name, { key: 'Enter' })
  type('Stunden: Zierleisten', '0.5')
  // 2.5 + 1.25 + 0.5 make 4.25 hours, which is 425 at the rate of 100 and 467.50 with VAT.
  expect(total()).toContain('467.50')
})

test('each mode keeps its figures while another one is billed', () => {
  // No mode is chosen first, as the new job already opens with a price per panel.
  type('Dach, Preis', '300')
  expect(total()).toContain('330.00')
  choose('pro Fahrzeug', 1)
  type('Stunden', '4')
  expect(total()).toContain('440.00')
  choose('pro Fahrzeug', 0)
  // The 4 hours stay stored although the price is billed now.
  expect(job()).toMatchObject({ hailPricingMode: 'FLAT', flatUnit: 'PRICE', flatHours: 4 })
  choose('Triage-Kategorien')
  fireEvent.click(screen.getByRole('radio', { name: /^Tier 2/ }))
  // The second default tier counts 2,500 before VAT.
  expect(total()).toContain('2,750.00')
  choose('pro Teil', 0)
  expect(field('Dach, Preis').value).toBe('300.00')
  expect(total()).toContain('330.00')
})

test('a job without a mode asks for one, which takes the place of a flat rate', () => {
  // Leaves the key out altogether, like a job that never had a mode.
  act(() => changeEstimate(({ hailPricingMode: _mode, ...rest }) => rest))
  expect(screen.getByText(/^Wählen Sie oben eine Abrechnungsmethode/)).toBeTruthy()
  act(() => changeEstimate((now) => ({ ...now, pauschalMode: 'CHF', pauschalCHF: 500 })))
  choose('pro Teil', 0)
  // The keys themselves must be gone, not just hold undefined.
  expect(job()).not.toHaveProperty('pauschalMode')
  expect(job()).not.toHaveProperty('pauschalCHF')
})
