/*
 * Renders the panel picker and checks what its `onSelect` callback receives after a search, a
 * typed name, a panel button or a click on the drawing. One mock at module level collects the
 * calls, so it is cleared after each test to keep the "exactly once" checks independent. Without a
 * provider the tests look for German labels. Those that need another language wrap the dialog in a
 * `LocaleContext`.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { en } from '../../locales/en'
import { fr } from '../../locales/fr'
import { LocaleContext } from '../../locales/LocaleProvider'
import { PanelPickerModal } from './PanelPickerModal'

const select = vi.fn()

// Media queries answer false here. The object has no listener methods, so a component that called
// `addEventListener` on it would throw.
beforeEach(() => {
  vi.stubGlobal('matchMedia', () => ({ matches: false }))
})

afterEach(() => {
  cleanup()
  select.mockClear()
  vi.unstubAllGlobals()
})

const open = (usedPanels: string[] = []) => (
  <PanelPickerModal onSelect={select} onClose={() => {}} usedPanels={usedPanels} />
)
const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name)
const button = (name: string) => screen.getByRole('button', { name })

/**
 * Submits the form by hand, because a change event alone doesn't submit it as the Enter key would
 * in a browser.
 */
function enter(label: string, text: string) {
  fireEvent.change(field(label), { target: { value: text } })
  const form = field(label).form
  if (form) fireEvent.submit(form)
}

// The expected name is the stored one, not the typed text: `dach ` with its trailing blank still
// gives `Dach`, and a sill counts as custom.
test.each([
  ['tür', 'Tür VL', false],
  ['dach ', 'Dach', false],
  ['schweller', 'Schweller L', true],
])('Enter chooses the first hit for "%s"', (text, name, isCustom) => {
  render(open())
  enter('Bauteil suchen…', text)
  expect(select).toHaveBeenCalledExactlyOnceWith(name, isCustom)
})

test.each([
  ['hood', 'Motorhaube'],
  ['bonnet', 'Motorhaube'],
  ['roof', 'Dach'],
  ['left front door', 'Tür VL'],
])('an Australian finds "%s"', (text, name) => {
  render(<LocaleContext value={{ locale: 'en', ...en }}>{open()}</LocaleContext>)
  enter(en.t.parkSearchPanel, text)
  expect(select).toHaveBeenCalledExactlyOnceWith(name, false)
})

test('a name that the list lacks needs typing once', () => {
  render(open())
  enter('Bauteil suchen…', 'Stossstange')
  expect(screen.getByText('Kein Treffer')).toBeTruthy()
  expect(select).not.toHaveBeenCalled()
  fireEvent.click(button('Hinzufügen'))
  expect(select).toHaveBeenCalledExactlyOnceWith('Stossstange', true)
})

// The used door is passed under its stored name but looked up by its French label, so this covers
// both directions of the translation.
test('jobs keep the German name, whatever language shows it', () => {
  render(<LocaleContext value={{ locale: 'fr', ...fr }}>{open(['Tür VL'])}</LocaleContext>)
  const [used, free] = [button(fr.t.doorFL), button(fr.t.doorFR)]
  expect(used.className).toContain('rose')
  expect(free.className).not.toContain('rose')
  fireEvent.click(used)
  expect(select).toHaveBeenCalledExactlyOnceWith('Tür VL', false)
})

test('a tap on the car chooses a panel, sills too', () => {
  render(open())
  for (const id of ['türe-r-v', 'sill-r']) {
    // A missing region gets no click, and the comparison of the calls below then fails.
    const region = document.getElementById(id)
    if (region) fireEvent.click(region)
  }
  expect(select.mock.calls).toEqual([
    ['Tür VR', false],
    ['Schweller R', true],
  ])
})
