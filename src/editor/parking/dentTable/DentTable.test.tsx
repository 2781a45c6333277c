/*
 * Runs the dent table against the real stores: each test starts from a job with one dent, works
 * the fields as a user would, and checks the screen, the stored job or both. The setup puts
 * settings and job in place before it renders, because the table reads them from there. Two tests
 * also call the change functions directly or price the whole job, to check what the table alone
 * does not show.
 */
import { act, cleanup, fireEvent, render, screen, within } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { defaultParkDentTableSettings } from '../../../engine/parking/dentTableSettings'
import { computeJobTotals } from '../../../jobs/computeJobTotals'
import { newJob } from '../../../jobs/newJob'
import { getPricingContext } from '../../../jobs/pricing/pricingContext'
import { de } from '../../../locales/de'
import { changeEstimate, putInEditor, useOpenJob } from '../../../state/openJob'
import { useSettings } from '../../../storage/stores/settings'
import { DentTable } from './DentTable'
import { addDent, listPanelRr, restoreDent } from './dentTableChanges'

/**
 * Spread from the state of the store at load, so its functions are kept when this object replaces
 * the state. The pricing context gets the same object, so both price alike.
 */
const settings = { ...useSettings.getState(), region: 'AU', vatRate: 10, mwstPflichtig: true }
/**
 * Comes to 210.00 with its depth and surcharge, the figure that the tests below start from. The id
 * is needed for the row to open.
 */
const dent = {
  id: 'a',
  panelName: 'Dach',
  sizeCm: 1,
  depthId: 'depth-medium',
  surchargeIds: ['other-aluminium'],
}

beforeEach(() => {
  // A media query that does not match, with listeners that do nothing, so the layout does not
  // depend on the test environment.
  const wide = { matches: false, addEventListener: vi.fn(), removeEventListener: vi.fn() }
  vi.stubGlobal('matchMedia', () => wide)
  // With true the state is replaced and not merged, so a position that one test saved is gone
  // before the next.
  useSettings.setState(settings, true)
  const job = newJob('PARKSCHADEN', settings)
  const currentEstimate = { ...job, parkPricingMode: 'DENT_TABLE', parkDentItems: [dent] }
  putInEditor({ currentEstimate })
  render(<DentTable />)
})

afterEach(() => {
  cleanup()
  vi.unstubAllGlobals()
})

/**
 * Read anew at each call, so an expectation sees the job after the last change.
 */
const job = () => useOpenJob.getState().currentEstimate
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }))
/**
 * Sets the whole text in one event, not key by key.
 */
const type = (name: string | RegExp, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } })

/**
 * Prices the open job outside the table, through the totals of the job, so the test covers more
 * than the figures on the screen.
 */
function getTotal() {
  const open = useOpenJob.getState()
  const context = getPricingContext(open, {
    customers: [],
    settings,
    ownSettings: settings,
    texts: de.t,
  })
  return computeJobTotals(open.currentEstimate, context).total
}

test('a dent, a removed mirror and a credit make the price of the job', () => {
  expect(screen.getByText('210.00')).toBeTruthy()
  fireEvent.change(screen.getByRole('combobox', { name: /^De-\/Montage-Position/ }), {
    target: { value: 'rr-mirror' },
  })
  expect(screen.getByText('24.00')).toBeTruthy()
  press(/Zusätzliche Leistungen/)
  fireEvent.click(screen.getByRole('checkbox', { name: /Kostenvoranschlag|Offert|Schätz/ }))
  expect(getTotal()).toBe(187)
})

test('a typed price wins until it is emptied, and what is no price changes nothing', () => {
  press(/1 cm/)
  type('Manueller Preis', '180')
  expect(screen.getByText('180.00')).toBeTruthy()
  expect(screen.getByText('berechnet: 210.00')).toBeTruthy()
  // The letter in the middle makes this no number. The override becomes undefined: neither the 180
  // from before nor a 1 read from the start of the text.
  type('Manueller Preis', '1o0')
  expect(job().parkDentItems?.[0]?.manualOverride).toBeUndefined()
  type('Manueller Preis', '')
  expect(screen.getByText('210.00')).toBeTruthy()
})

test('removal work goes with the last dent of its panel and comes back with it', () => {
  // The trailing space is intended: the removal work has to join the dent's panel, so only one
  // heading may appear.
  const parkDentPanelRR = [{ panelName: 'Dach ', items: [{ itemId: 'rr-mirror', hours: 1 }] }]
  act(() => changeEstimate((now) => ({ ...now, parkDentPanelRR })))
  expect(screen.getAllByRole('heading', { name: 'Dach' })).toHaveLength(1)
  // Holds the dent and its removal work, both of which restoreDent needs later.
  const before = job()
  press('Löschen: Dach')
  expect(job().parkDentPanelRR).toEqual([])
  expect(screen.queryByRole('heading', { name: 'Dach' })).toBeNull()

  // A dent added after the removal has to survive the undo, and the restored one returns to its
  // old place in front of it.
  const typedSince = addDent(job(), { ...dent, id: 'b', panelName: 'Haube' })
  const restored = restoreDent(typedSince, dent, before)
  expect(restored.parkDentItems?.map(({ id }) => id)).toEqual(['a', 'b'])
  expect(listPanelRr(restored, 'Dach')).toEqual([{ itemId: 'rr-mirror', hours: 1 }])
})

test('removal work left over without a dent stays in sight', () => {
  const parkDentPanelRR = [{ panelName: 'Haube', items: [{ itemId: 'gone', hours: 1 }] }]
  act(() => changeEstimate((now) => ({ ...now, parkDentPanelRR })))
  // The job's only dent is on another panel, yet this one gets its own section, and its one hour
  // is priced at 120.00.
  expect(within(screen.getByRole('region', { name: 'Haube' })).getByText('120.00')).toBeTruthy()
})

test('an own position is kept for other jobs; a known name means the known one', () => {
  const add = (label: string, hours: string) => {
    press('Eigene De-/Montage-Position')
    type('Bezeichnung', label)
    type(/Neue Position/, hours)
    press('Hinzufügen')
  }
  // Typed in lower case, the name still finds the mirror of the catalogue. The typed 0.5 hours are
  // kept.
  add('aussenspiegel', '0.5')
  add('Dachreling', '0.4')
  const [known, own] = job().parkDentPanelRR?.[0]?.items ?? []
  expect(known).toEqual({ itemId: 'rr-mirror', hours: 0.5 })
  // The new position is last in the catalogue and shares its id with the entry in the job, which
  // is how the job finds its label.
  const kept = useSettings.getState().parkDentTableSettings?.rrCatalogue?.at(-1)
  expect(kept).toEqual({ id: own?.itemId, label: 'Dachreling', defaultHours: 0.4 })
  expect(screen.getByText('Dachreling')).toBeTruthy()
})

test('a full catalogue takes no new position', () => {
  const table = defaultParkDentTableSettings()
  // Fifty entries are enough to disable the button, whose text changes too, so it is looked up by
  // the new one.
  const rrCatalogue = Array.from({ length: 50 }, (_, index) => ({
    id: `rr-${index}`,
    label: `Teil ${index}`,
    defaultHours: 1,
  }))
  const parkDentTableSettings = { ...table, rrCatalogue }
  act(() => changeEstimate((now) => ({ ...now, parkDentTableSettings })))
  expect(screen.getByRole('button', { name: 'Maximum erreicht' })).toHaveProperty('disabled', true)
})
