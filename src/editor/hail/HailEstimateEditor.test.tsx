import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { putInEditor, useOpenJob } from '../../app/state/openJob'
import { useSettings } from '../../data/state/settings'
import { newJob } from '../../jobs/newJob'
import { HailEstimateEditor } from './HailEstimateEditor'

beforeEach(() => {
  const wide = { matches: false, addEventListener: vi.fn(), removeEventListener: vi.fn() }
  vi.stubGlobal('matchMedia', () => wide)
  putInEditor({ currentEstimate: newJob('HAGEL', useSettings.getState()) })
  render(<HailEstimateEditor />)
})

afterEach(() => {
  cleanup()
  vi.unstubAllGlobals()
})

const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name })
const job = () => useOpenJob.getState().currentEstimate

/** Key by key, as a hand does it. */
function type(name: string, text: string) {
  const input = field(name)
  input.focus()
  for (let end = 0; end <= text.length; end += 1) {
    fireEvent.change(input, { target: { value: text.slice(0, end) } })
  }
  return input
}

function press(key: string) {
  if (document.activeElement) fireEvent.keyDown(document.activeElement, { key })
  return document.activeElement?.getAttribute('aria-label')
}

test('a car is filled by keyboard and its total follows', () => {
  type('Motorhaube, klein', '20')
  expect(press('Enter')).toBe('Kotflügel VL, klein')
  expect(press('ArrowRight')).toBe('Kotflügel VL, mittel')
  expect(press('ArrowUp')).toBe('Motorhaube, mittel')
  expect(press('ArrowUp')).toBe('Motorhaube, mittel')
  expect(press('ArrowRight')).toBe('Motorhaube, gross')
  expect(press('ArrowRight')).toBe('Motorhaube, ALU/HF')
  expect(press('Enter')).toBe('Kotflügel VL, ALU/HF')
  expect(job().panels?.[1]?.aluminium).toBe(false)

  const total = screen.getAllByText('Gesamttotal').at(-1)?.parentElement?.textContent
  type('Dach, klein', '3.7')
  expect(job().panels?.[6]?.dentSizes?.small).toBe(3)
  expect(screen.getAllByText('Gesamttotal').at(-1)?.parentElement?.textContent).not.toBe(total)
})

test('an emptied rate is the usual one again, but not under the typing hand', () => {
  const rate = type('Ausbeul-Ansatz', '250')
  expect(job().hourlyRateUsed).toBe(200)
  fireEvent.change(rate, { target: { value: '' } })
  expect(rate.value).toBe('')
  expect(job()).not.toHaveProperty('hourlyRateUsed')
  fireEvent.blur(rate)
  expect(rate.value).toBe('145')
})

test('a decimal comma counts, and what is no number is never billed', () => {
  const material = type('Verbrauchsmat.', '12,5')
  expect(job().consumablesOverride).toBe(12.5)
  fireEvent.change(material, { target: { value: '12.345' } })
  fireEvent.blur(material)
  expect(job()).not.toHaveProperty('consumablesOverride')
  expect(material.getAttribute('aria-invalid')).toBe('true')
})

test('typing the preparation that the tariff gives leaves it to the tariff', () => {
  const preparation = type('Vorbereitung', '10')
  expect(job()).not.toHaveProperty('preparationManual')
  fireEvent.blur(preparation)
  type('Vorbereitung', '7')
  expect(job()).toMatchObject({ preparationAWOverride: 7, preparationManual: true })
})

test('work units set by hand go back to the tariff', () => {
  type('Dach, klein', '20')
  const figure = () => screen.getByRole('button', { name: /^Dach: / })
  const byTariff = figure().textContent
  fireEvent.click(figure())
  type('Dach, AW anpassen', '4,5')
  press('Enter')
  expect(figure().textContent).toBe('*4.50')
  expect(document.activeElement).toBe(figure())

  fireEvent.click(figure())
  fireEvent.click(screen.getByRole('button', { name: 'Zurücksetzen' }))
  expect(figure().textContent).toBe(byTariff)
  expect(job().panels?.[6]).not.toHaveProperty('manualAW')
})

test('services are entered without leaving the keyboard, and a new name moves nothing', () => {
  fireEvent.click(screen.getByRole('button', { name: 'Fremdleistungen' }))
  type('Fremdleistung hinzufügen…', 'Lack')
  expect(press('Enter')).toBe('Preis: Lack')
  type('Preis: Lack', '420')
  expect(press('Enter')).toBe('Fremdleistung hinzufügen…')

  const price = field('Preis: Lack')
  type('Lack', 'Lack komplett')
  act(() => price.focus())
  expect(job().fremdleistungen).toEqual([{ label: 'Lack komplett', price: 420 }])
  expect(field('Preis: Lack komplett')).toBe(price)
})
