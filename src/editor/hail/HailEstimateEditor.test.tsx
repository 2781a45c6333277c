import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { newJob } from '../../jobs/newJob'
import { changeEstimate, putInEditor, useOpenJob } from '../../state/openJob'
import { editSettings, useSettings } from '../../storage/stores/settings'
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

test('an emptied rate is the usual one again, but not under the typing hand', async () => {
  const rate = type('Ausbeul-Ansatz', '250')
  expect(job().hourlyRateUsed).toBe(200)
  fireEvent.change(rate, { target: { value: '' } })
  expect(rate.value).toBe('')
  expect(job()).not.toHaveProperty('hourlyRateUsed')
  fireEvent.blur(rate)
  await vi.waitFor(() => expect(rate.value).toBe('145'))
})

test('a typed rate never shows an older one after the field is left', async () => {
  const rate = type('Ausbeul-Ansatz', '160')
  fireEvent.blur(rate)
  expect(rate.value).toBe('160')
  type('Dach, klein', '20')
  await act(async () => new Promise((resolve) => setTimeout(resolve, 150)))
  expect(rate.value).toBe('160')
})

test.each([
  { name: 'Rabatt', text: '300', before: { discountUsed: 5 } },
  { name: 'Ausbeul-Ansatz', text: '16o', before: {} },
  {
    name: 'Vorbereitung',
    text: '7x',
    before: { preparationAWOverride: 9, preparationManual: true },
  },
])('"$text" in $name leaves the job as it was before the typing', ({ name, text, before }) => {
  act(() => changeEstimate((now) => ({ ...now, ...before })))
  const untouched = job()
  const input = type(name, text)
  fireEvent.blur(input)
  expect(job()).toEqual(untouched)
  expect(input.value).toBe(text)
})

test('Escape gives back the count that the first key has replaced', () => {
  type('Dach, klein', '20')
  fireEvent.click(screen.getByRole('button', { name: 'Dach, Vordrücken' }))
  act(() => field('Dach, klein').blur())
  const counted = job()
  type('Dach, klein', '3')
  press('Escape')
  expect(job()).toEqual(counted)
  expect(field('Dach, klein').value).toBe('20')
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
  act(() => editSettings((now) => ({ ...now, fremdleistungenEnabled: true })))
  fireEvent.click(screen.getByRole('button', { name: 'Fremdleistungen' }))
  type('Fremdleistung hinzufügen…', 'Lack')
  expect(press('Enter')).toBe('Preis: Lack')
  screen.getByText('1 ohne Preis')
  type('Preis: Lack', '420')
  expect(press('Enter')).toBe('Fremdleistung hinzufügen…')
  expect(screen.queryByText('1 ohne Preis')).toBeNull()

  const price = field('Preis: Lack')
  type('Lack', 'Lack komplett')
  act(() => price.focus())
  expect(job().fremdleistungen).toEqual([{ label: 'Lack komplett', price: 420 }])
  expect(field('Preis: Lack komplett')).toBe(price)
})

test('removal work needs a price once somebody else than the customer does it', () => {
  act(() => changeEstimate((now) => ({ ...now, demontageItems: [{ label: 'Antenne' }] })))
  const section = screen.getByRole('button', { name: /^De-.Montage/ })
  expect(section.textContent).toMatch(/Kunde$/)
  act(() => changeEstimate((now) => ({ ...now, demontageTechniker: 'Stefan Keller' })))
  expect(section.textContent).toMatch(/1 ohne Preis$/)
})

test('metal that is switched on for both sides says so, and one side alone stands out', () => {
  for (const panel of ['Kotflügel VL', 'Kotflügel VR']) type(`${panel}, klein`, '12')
  const chip = (panel: string) => screen.getByRole('button', { name: `${panel}, ALU/HF` })
  fireEvent.click(chip('Kotflügel VL'))
  expect(screen.getByText('auch Kotflügel VR').closest('tr')?.textContent).toMatch('Kotflügel VL')
  expect(chip('Kotflügel VR').getAttribute('aria-pressed')).toBe('true')

  fireEvent.click(chip('Kotflügel VR'))
  expect(screen.queryByText(/^auch /)).toBeNull()
  expect(chip('Kotflügel VR').title).toBe('ALU/HF erst bei Kotflügel VL')
})
