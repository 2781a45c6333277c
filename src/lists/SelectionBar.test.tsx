import { act, cleanup, fireEvent, render, screen, within } from '@testing-library/react'
import { Eye, Mail, Pencil } from 'lucide-react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { getRegionCurrency } from '../engine/regions/regions'
import type { BatchAction } from '../jobs/jobActions'
import type { EstimateRecord } from '../records/types/estimate'
import { showDocumentTab } from '../state/navigation'
import { Toasts } from '../ui/Toasts'
import { showToast } from '../ui/toasts'
import { choosePage, resetDocumentFilters } from './listChoices'
import { useJobList } from './loadEstimatesList'
import { SavedDocumentsScreen } from './SavedDocumentsScreen'
import { clearSelection } from './selection'

const job = (id: string, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  reportNumber: `ARB-${id}`,
  customerName: `Garage ${id}`,
  status: 'Neu',
  totalCHF: 100.1,
  estimatePayload: { documentType: 'arbeitsrapport', listDisplayDate: `2026-01-0${id}` },
  ...fields,
})

const JOBS = [job('4'), job('3', { currencyOverride: getRegionCurrency('DE') }), job('2'), job('1')]

const [open, preview, send] = [vi.fn(), vi.fn(), vi.fn(async () => {})]

const sendAll: BatchAction = {
  describe: (jobs) => ({
    icon: Mail,
    label: 'Send',
    disabled: jobs.length > 3,
    note: 'Too many for one mail',
  }),
  run: send,
}

let isPhone = false
vi.stubGlobal('matchMedia', (query: string) => ({
  matches: query.includes('min-width') !== isPhone,
  addEventListener: vi.fn(),
  removeEventListener: vi.fn(),
}))

function renderList(batch = [sendAll]) {
  const look = { describe: () => ({ icon: Eye, label: 'Look' }), key: 'v', open: preview }
  const main = { describe: () => ({ icon: Pencil, label: 'Edit' }), open }
  const handlers = {
    main,
    buttons: [look],
    steps: [],
    menu: [],
    batch,
    tasks: [],
    marks: [],
    signs: [],
  }
  render(
    <>
      <SavedDocumentsScreen handlers={handlers} />
      <Toasts />
    </>,
  )
}

beforeEach(() => {
  vi.clearAllMocks()
  isPhone = false
  resetDocumentFilters()
  showDocumentTab('arbeitsrapport')
  useJobList.setState({ jobs: JOBS, isIncomplete: false })
})

afterEach(() => {
  cleanup()
  clearSelection()
})

const row = (id: string) => screen.getByRole('button', { name: `Garage ${id}` })
const queryRow = (id: string) => screen.queryByRole('button', { name: `Garage ${id}` })
const bar = () => within(screen.getByRole('region', { name: 'Auswahl' }))

const wait = () =>
  act(() => {
    vi.advanceTimersByTime(600)
  })

function press(key: string, options = {}) {
  fireEvent.keyDown(document.activeElement ?? document.body, { key, ...options })
}

function search(text: string) {
  const field = screen.getByRole('searchbox')
  fireEvent.change(field, { target: { value: text } })
  fireEvent.keyDown(field, { key: 'Enter' })
}

function selectByBox(id: string) {
  fireEvent.mouseEnter(row(id).closest('tr') ?? row(id))
  fireEvent.click(screen.getByRole('checkbox', { name: `Auswählen: ARB-${id}` }))
}

test('jobs of several searches are sent together, and those out of sight can be looked at', async () => {
  renderList()
  selectByBox('1')
  selectByBox('3')
  search('ARB-2')
  selectByBox('2')
  expect(bar().getByText('3 ausgewählt')).toBeTruthy()
  expect(bar().getByText(/CHF\s200.20 \+ .*100.10/)).toBeTruthy()

  fireEvent.click(bar().getByText('davon 2 nicht in Sicht'))
  fireEvent.click(await screen.findByRole('menuitemcheckbox', { name: /ARB-3 · Garage 3/ }))
  fireEvent.click(screen.getByRole('button', { name: 'Send', hidden: true }))
  expect(send).toHaveBeenCalledExactlyOnceWith(['1', '2'])
  expect(open).not.toHaveBeenCalled()
})

test('an action that the selection does not allow says why', async () => {
  renderList()
  row('1').focus()
  fireEvent.click(screen.getByRole('checkbox', { name: 'Alle auswählen' }))
  fireEvent.click(bar().getByRole('button', { name: 'Send' }))
  expect(await screen.findByText('Too many for one mail')).toBeTruthy()
  expect(send).not.toHaveBeenCalled()
})

test('a failed action says what went wrong', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  send.mockRejectedValueOnce(new Error('Job is locked.'))
  renderList()
  selectByBox('1')
  fireEvent.click(bar().getByRole('button', { name: 'Send' }))
  expect(await screen.findAllByText(/^Send: .* Job is locked\.$/)).toBeTruthy()
})

test('a job that is removed elsewhere leaves the selection', () => {
  renderList()
  selectByBox('1')
  selectByBox('2')
  act(() => useJobList.setState({ jobs: JOBS.filter(({ id }) => id !== '2') }))
  expect(bar().getByText('1 ausgewählt')).toBeTruthy()
  act(() => useJobList.setState({ jobs: [] }))
  expect(screen.queryByRole('region', { name: 'Auswahl' })).toBeNull()
})

test.each([
  ['another page', () => choosePage(2)],
  ['another tab', () => showDocumentTab('kostenvoranschlag')],
])('%s begins with nothing selected', (_, leave) => {
  renderList()
  selectByBox('1')
  act(leave)
  expect(screen.queryByRole('region', { name: 'Auswahl' })).toBeNull()
})

test('the keyboard walks, selects, starts actions and goes back to the search', () => {
  renderList()
  screen.getByRole('searchbox').focus()
  press('ArrowDown')
  press('j')
  expect(document.activeElement).toBe(row('3'))
  act(() => showToast({ text: 'A message is no reason to wait' }))
  press('v')
  expect(preview).toHaveBeenCalledExactlyOnceWith('3')

  press('ArrowDown', { shiftKey: true })
  press('ArrowDown', { shiftKey: true })
  expect(bar().getByText('3 ausgewählt')).toBeTruthy()
  press('ArrowUp', { shiftKey: true })
  expect(bar().getByText('2 ausgewählt')).toBeTruthy()
  press('x')
  fireEvent.click(bar().getByRole('button', { name: 'Send' }))
  expect(send).toHaveBeenCalledExactlyOnceWith(['3'])

  press('Escape')
  expect(screen.queryByRole('region', { name: 'Auswahl' })).toBeNull()
  press('/')
  press('x')
  expect(document.activeElement).toBe(screen.getByRole('searchbox'))
  expect(screen.queryByRole('region', { name: 'Auswahl' })).toBeNull()
})

test('Tab stops at the row that was used last, or at the first once that one has gone', () => {
  renderList()
  const listStops = () => JOBS.filter(({ id }) => queryRow(id)?.tabIndex === 0).map(({ id }) => id)
  act(() => row('2').focus())
  expect(listStops()).toEqual(['2'])
  search('ARB-1')
  expect(listStops()).toEqual(['1'])
})

test('a click with Shift selects up to the row, where anything can be done with several', () => {
  renderList()
  selectByBox('4')
  fireEvent.click(row('2'), { shiftKey: true })
  expect(bar().getByText('3 ausgewählt')).toBeTruthy()
  expect(open).not.toHaveBeenCalled()

  cleanup()
  clearSelection()
  renderList([])
  fireEvent.mouseEnter(row('4').closest('tr') ?? row('4'))
  expect(screen.queryByRole('checkbox', { name: /^(Auswählen|Alle auswählen)/ })).toBeNull()
  fireEvent.click(row('2'), { shiftKey: true })
  expect(open).toHaveBeenCalledExactlyOnceWith('2')
})

test('on the phone a long press brings up the buttons of a job, and a tap adds the next one', () => {
  vi.useFakeTimers()
  isPhone = true
  renderList()
  fireEvent.pointerDown(row('1'), { pointerType: 'touch' })
  wait()
  fireEvent.pointerUp(row('1'))
  fireEvent.click(row('1'))
  fireEvent.click(bar().getByRole('button', { name: 'Look' }))
  expect(preview).toHaveBeenCalledExactlyOnceWith('1')

  fireEvent.pointerDown(row('2'), { pointerType: 'touch' })
  fireEvent.pointerUp(row('2'))
  fireEvent.click(row('2'))
  wait()
  fireEvent.click(bar().getByRole('button', { name: 'Send' }))
  expect(send).toHaveBeenCalledExactlyOnceWith(['1', '2'])
  expect(open).not.toHaveBeenCalled()
  vi.useRealTimers()
})
