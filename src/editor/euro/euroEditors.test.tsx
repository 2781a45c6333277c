import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { newJob } from '../../jobs/newJob'
import type { JobPanel } from '../../records/types/estimate'
import { changeEstimate, putInEditor, useOpenJob } from '../../state/openJob'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { BvatEstimateEditor } from './BvatEstimateEditor'
import { UpexEstimateEditor } from './UpexEstimateEditor'

beforeEach(() => {
  const wide = { matches: false, addEventListener: vi.fn(), removeEventListener: vi.fn() }
  vi.stubGlobal('matchMedia', () => wide)
})

afterEach(() => {
  cleanup()
  useSettings.setState(useSettings.getInitialState(), true)
  vi.unstubAllGlobals()
})

function start(region: 'DE' | 'BE') {
  const vatRate = region === 'DE' ? 19 : 21
  editSettings((now) => ({ ...now, region, vatRate, hourlyRate: 145 }))
  putInEditor({ currentEstimate: newJob('HAGEL', useSettings.getState()) })
  render(region === 'DE' ? <BvatEstimateEditor /> : <UpexEstimateEditor />)
}

const job = () => useOpenJob.getState().currentEstimate
const panel = (id: string) => job().panels?.find((one) => one.id === id)
const patchPanel = (id: string, patch: JobPanel) =>
  act(() =>
    changeEstimate((now) => ({
      ...now,
      panels: now.panels?.map((one) => (one.id === id ? { ...one, ...patch } : one)) ?? [],
    })),
  )

const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name })
const count = (name: string, dents: string) =>
  fireEvent.change(field(name), { target: { value: dents } })
const chip = (name: string) => screen.getByRole('button', { name })
const total = () => screen.getAllByText(/^Gesamttotal/).at(-1)?.parentElement?.textContent

test('a German job costs what the list says, in both of its editions', () => {
  start('DE')
  count('Motorhaube, 20 mm', '15')
  fireEvent.click(chip('Motorhaube, Alu'))
  fireEvent.click(chip('Motorhaube, Klebe'))
  count('Dach, 10 mm', '2')
  count('Dach, 30 mm', '2')
  expect(total()).toMatch('1.121,40')
  expect(screen.getAllByText('Ø20mm')).toHaveLength(2)
  fireEvent.click(chip('12er'))
  expect(total()).toMatch('1.144,98')
})

test('work entered in units stays as long as it was under the other edition', () => {
  start('DE')
  count('Dach, 10 mm', '2')
  patchPanel('roof', { manualAW: 20, demontageAW: 5 })
  act(() => changeEstimate((now) => ({ ...now, demontageItems: [{ label: 'Antenne', aw: 2.5 }] })))
  fireEvent.click(chip('12er'))
  expect(panel('roof')).toMatchObject({ manualAW: 24, demontageAW: 6 })
  expect(job().demontageItems).toEqual([{ label: 'Antenne', aw: 3 }])
  fireEvent.click(chip('10er'))
  expect(panel('roof')).toMatchObject({ manualAW: 20, demontageAW: 5 })
})

test('pushing a panel out needs dents and outlives every other switch', () => {
  start('DE')
  fireEvent.click(chip('Dach, Vordrücken/Lackvorzug'))
  expect(panel('roof')?.vordrucken).toBe(false)
  count('Dach, 10 mm', '2')
  fireEvent.click(chip('Dach, Vordrücken/Lackvorzug'))
  fireEvent.click(chip('Dach, Alu'))
  expect(panel('roof')).toMatchObject({ vordrucken: true, aluminium: true })
})

test('the dents of a new part can still be counted, since they are billed', () => {
  start('DE')
  fireEvent.click(chip('Dach, Neu Teil'))
  const before = total()
  count('Dach, 10 mm', '20')
  expect(total()).not.toBe(before)
})

test('the first flat rate that is switched stores all of them', () => {
  start('DE')
  fireEvent.click(screen.getByRole('checkbox', { name: /^Übergreifzone/ }))
  expect(job().bvatFlatRates).toEqual({
    setup: true,
    overreach: true,
    cavity: false,
    transfer: true,
  })
})

test('an older Belgian job keeps its dents and asks for their sizes until one is entered', () => {
  start('BE')
  patchPanel('roof', { upexTotalDents: 10, upexLargeDents: 3 })
  const counts = () => ['ø10', 'ø20', 'ø30', '>ø30'].map((size) => field(`Dach, ${size}`).value)
  expect(counts()).toEqual(['7', '', '', '3'])
  count('Dach, ø20', '2')
  expect(panel('roof')?.upexBands).toEqual({ c10: 7, c20: 2, c30: 0, cOver30: 3 })
  expect(panel('roof')?.upexTotalDents).toBe(10)

  for (const name of ['Alu', 'Klebe', 'Voilage −30 %', 'PTP −50 %']) {
    fireEvent.click(chip(`Dach, ${name}`))
  }
  expect(panel('roof')?.upexPtp).toBe('ptp')
  expect(total()).toMatch('233,35')
})
