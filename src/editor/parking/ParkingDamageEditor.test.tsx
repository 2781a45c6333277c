/*
 * Renders the whole parking editor on a job placed in the store, then checks both the screen and
 * the stored estimate. `open` supplies a job with damage, surcharges and a discount, and each test
 * overrides the fields it is about. The toast is mocked, so that a test can take the undo action
 * from the recorded call and run it by hand.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import { newJob } from '../../jobs/newJob'
import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate, putInEditor, useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { ParkingDamageEditor } from './ParkingDamageEditor'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))

beforeEach(() => {
  const wide = { matches: false, addEventListener: vi.fn(), removeEventListener: vi.fn() }
  vi.stubGlobal('matchMedia', () => wide)
})

afterEach(() => {
  cleanup()
  vi.unstubAllGlobals()
})

/**
 * The first two entries belong to one panel although the second name ends in a blank, so five
 * entries make four panels. The order matters: some tests cut single entries out by index.
 */
const parkDamageItems: ParkDamageItem[] = [
  { id: 'a', panelName: 'Tür VL', dentCount: 2, bvatSize: 20, bvatMerkmale: ['KANTE'] },
  { id: 'b', panelName: 'Tür VL ', dentCount: 1, bvatSize: 40 },
  { id: 'c', panelName: 'Dach', dentCount: 1, bvatSize: 30, bvatPaintRequired: true },
  { id: 'd', panelName: 'Motorhaube', dentCount: 3, bvatSize: 10, repairResult: 85 },
  { id: 'e', panelName: 'Kotflügel VL', dentCount: 1, bvatSize: 50 },
]

function open(fields: JobPayload) {
  const currentEstimate = {
    ...newJob('PARKSCHADEN', useSettings.getState()),
    parkDamageItems,
    parkSurcharges: [
      { type: 'Anfahrt', priceCHF: 50 },
      { type: 'Material', priceCHF: 30 },
    ],
    parkDiscountPercent: 10,
    ...fields,
  }
  // The job must be in the store before the editor renders, as the components read it from there
  // at once.
  putInEditor({ currentEstimate })
  render(<ParkingDamageEditor />)
}

const job = () => useOpenJob.getState().currentEstimate
/**
 * The label can appear in the price card and in the totals bar, so the last match is taken.
 */
const total = () => screen.getAllByText('Gesamttotal').at(-1)?.parentElement?.textContent
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }))
/** Of the panels one after the other, since only one lies open. */
const shares = () =>
  ['Tür vorne links', 'Dach', 'Motorhaube', 'Kotflügel vorne links'].map((panel) => {
    // The pattern is anchored at the start because the delete button also holds the panel's name,
    // as in `Löschen: Tür vorne links`.
    press(new RegExp(`^${panel}`))
    return screen.getByText(/^Vorbereitung \+/).textContent
  })

test('a job by work units shows what is billed, and each panel its share of the preparation', () => {
  open({ parkPricingMode: 'SMART' })
  expect(total()).toContain('687.60')
  expect(screen.getByText('45.3')).toBeTruthy()
  // The four shares add up to 10.0 units of preparation.
  expect(shares()).toEqual(['5.0', '2.0', '2.0', '1.0'].map((aw) => `Vorbereitung +${aw} AW`))
  press('Volumentarif')
  expect(total()).toContain('515.75')
  press('AW-Kalkulation')
  expect(total()).toContain('954.30')
  expect(shares().at(-1)).toBe('Vorbereitung +0.0 AW (max 6 AW)')
  // The volume tariff chosen earlier still holds after the detour through another mode, hence
  // 515.75 and not the 687.60 from the start.
  press('Smart-AW')
  expect(total()).toContain('515.75')
})

test('a deleted panel comes back alone, at its place', () => {
  open({ parkPricingMode: 'SMART' })
  // Removes both entries of the door, so five become three.
  press('Löschen: Tür vorne links')
  expect(job().parkDamageItems).toHaveLength(3)
  // This edit falls between deletion and undo. If undo put the whole old estimate back, the note
  // would be lost. The comparison below also checks the order of the entries.
  changeEstimate((now) => ({ ...now, notiz: 'Hof' }))
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  expect(job()).toMatchObject({ notiz: 'Hof', parkDamageItems })
})

test('another dent on a painted panel is painted too, and has no size yet', () => {
  open({ parkPricingMode: 'BVAT', parkDamageItems: parkDamageItems.slice(2, 3) })
  press(/^Dach/)
  press('Delle zum gleichen Bauteil hinzufügen')
  expect(job().parkDamageItems?.[1]).toMatchObject({ panelName: 'Dach', bvatPaintRequired: true })
  // The new dent takes over the need for paint but not the size. Without a size it has no price,
  // which the summary reports.
  expect(job().parkDamageItems?.[1]).not.toHaveProperty('bvatSize')
  expect(screen.getByText('1 ohne Preis')).toBeTruthy()
})

test('a click on the car leads to a damaged panel and adds one that was sound', () => {
  const isWide = (query: string) => query === '(width >= 80rem)'
  const listen = { addEventListener: vi.fn(), removeEventListener: vi.fn() }
  // Replaces the stub from `beforeEach`, so it has to come before `open`. Just the one width query
  // matches.
  vi.stubGlobal('matchMedia', (query: string) => ({ ...listen, matches: isWide(query) }))
  open({ parkPricingMode: 'ITEMIZED' })
  const click = (panelId: string) => {
    const panel = document.querySelector(`[data-panel="${panelId}"]`)
    if (panel) fireEvent.click(panel)
    return job().parkDamageItems?.length
  }
  // The roof is damaged already, so the count stays at 5. The first click on the front right door
  // adds an entry and makes 6, and the second finds it there. A panel that isn't drawn gets no
  // click, so the step to 6 also proves that the car is on the page.
  expect(['roof', 'doorFR', 'doorFR'].map(click)).toEqual([5, 6, 6])
})

test('a repair result is kept within its bounds at every key', () => {
  open({ parkPricingMode: 'ITEMIZED', parkDamageItems: parkDamageItems.slice(3, 4) })
  press(/^Motorhaube/)
  const result = screen.getByRole<HTMLInputElement>('textbox', { name: 'Reparaturergebnis' })
  const type = (value: string) => {
    fireEvent.change(result, { target: { value } })
    return job().parkDamageItems?.[0]?.repairResult
  }
  // 150 is cut to 100 and 3 is raised to 5, while 30 fits. Emptying the field keeps the last
  // value, 30.
  expect(['150', '3', '30', ''].map(type)).toEqual([100, 5, 30, 30])
})

test('a price that is no number changes nothing', () => {
  open({ parkPricingMode: 'ITEMIZED', parkDamageItems: [{ panelName: 'Dach', priceCHF: 80 }] })
  const price = screen.getByRole('textbox', { name: 'Dach: Preis' })
  // The middle character is a letter. The stored 80 has to survive, rather than become the 1 that
  // a lenient parser would read.
  fireEvent.change(price, { target: { value: '1o0' } })
  expect(job().parkDamageItems?.[0]?.priceCHF).toBe(80)
})

test('the dent table names the parts of its price', () => {
  open({
    parkPricingMode: 'DENT_TABLE',
    parkDentItems: [
      { panelName: 'Tür VL', manualOverride: 180 },
      { panelName: 'Tür VL ', manualOverride: 20 },
    ],
  })
  // Label and figure share one element, so the text ends in the count: one panel, as the two names
  // differ by a blank only. Its two prices make 180 + 20 = 200.
  expect(screen.getByText('Beschäd. Teile').textContent).toBe('Beschäd. Teile1')
  expect(screen.getByText('Ausbeulen Arbeit').textContent).toContain('200.00')
})
