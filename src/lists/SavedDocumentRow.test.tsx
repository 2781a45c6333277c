import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Mail, Printer, Users } from 'lucide-react'
import { afterEach, expect, test, vi } from 'vitest'
import { editJob } from '../jobs/editJob'
import type { JobAction } from '../jobs/jobActions'
import type { EstimateRecord } from '../records/types/estimate'
import { RowMenu } from './RowMenu'
import { type RowParts, RowPartsProvider } from './rowParts'
import { SavedDocumentRow } from './SavedDocumentRow'

afterEach(cleanup)

vi.stubGlobal('matchMedia', () => ({
  matches: true,
  addEventListener: vi.fn(),
  removeEventListener: vi.fn(),
}))

type Row = {
  searchQuery?: string
  total?: number
  parts?: Partial<RowParts>
  touched?: 'card' | 'line'
  isHighlighted?: boolean
}

function renderRow(
  job: Partial<EstimateRecord>,
  { searchQuery = '', total, parts, touched, isHighlighted = false }: Row = {},
) {
  const open = vi.fn()
  const main = { describe: editJob.describe, open }
  const lists = { buttons: [], steps: [], menu: [], batch: [], tasks: [], marks: [], signs: [] }
  render(
    <RowPartsProvider value={{ main, ...lists, ...parts }}>
      <table>
        <tbody>
          <SavedDocumentRow
            job={{ id: 'a', status: 'Entwurf', ...job }}
            marks={{ signs: [], words: [] }}
            isHighlighted={isHighlighted}
            showRowHighlight
            touched={touched}
            searchQuery={searchQuery}
            versicherungTotal={total}
          />
        </tbody>
      </table>
      <RowMenu />
    </RowPartsProvider>,
  )
  return open
}

test('the whole row opens the job, and so does the name', () => {
  const open = renderRow({ customerName: 'Garage Meier', reportNumber: 'ARB-1' })
  fireEvent.click(screen.getByRole('button', { name: 'Garage Meier' }))
  fireEvent.click(screen.getByText('ARB-1'))
  expect(open.mock.calls).toEqual([['a'], ['a']])
})

test('the keyboard goes on at a job that was just saved, unless a dialog has it', () => {
  const dialog = document.createElement('div')
  dialog.role = 'dialog'
  const focused = [() => {}, () => document.body.append(dialog)].map((open) => {
    open()
    renderRow({ customerName: 'Garage Meier' }, { isHighlighted: true })
    const { tagName } = document.activeElement ?? {}
    cleanup()
    return tagName
  })
  dialog.remove()
  expect(focused).toEqual(['BUTTON', 'BODY'])
})

test('an archived job is shown as such, whatever its own status', () => {
  renderRow({ isArchived: true, status: 'Akzeptiert' })
  expect(screen.getByRole('img', { name: 'Archiviert' })).toBeTruthy()
})

test('a report that its principal locked cannot be opened', () => {
  const open = renderRow({
    reportNumber: 'ARB-1',
    estimatePayload: { documentType: 'sub_arbeitsrapport' },
    subJobOrigin: { senderCompany: 'Hagel AG', permissions: { canEditRapport: false } },
  })
  fireEvent.click(screen.getByTitle(/^Bearbeitung nicht erlaubt/))
  fireEvent.click(screen.getByText('ARB-1'))
  expect(open).not.toHaveBeenCalled()
})

test('a job does one thing at a time, and what only opens something need not wait', async () => {
  let fail = (_reason: Error) => {}
  const printing = new Promise<void>((_, reject) => {
    fail = reject
  })
  const print = vi.fn(() => printing)
  const send = vi.fn(async () => {})
  const look = vi.fn()
  const printJob: JobAction = { describe: () => ({ icon: Printer, label: 'Print' }), run: print }
  const sendJob: JobAction = { describe: () => ({ icon: Mail, label: 'Send' }), run: send }
  const showPeople: JobAction = { describe: () => ({ icon: Users, label: 'People' }), open: look }
  renderRow({}, { parts: { buttons: [printJob, sendJob], menu: [showPeople, sendJob] } })
  expect(screen.queryByRole('button', { name: 'Print' })).toBeNull()

  fireEvent.mouseEnter(screen.getByRole('row'))
  fireEvent.click(screen.getByRole('button', { name: 'Print' }))
  const button = screen.getByRole('button', { name: 'Send' })
  expect(button).toHaveProperty('disabled', true)
  fireEvent.click(screen.getByRole('button', { name: 'Aktionen' }))
  const item = await screen.findByRole('menuitem', { name: 'Send' })
  expect(item.getAttribute('aria-disabled')).toBe('true')

  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  await act(async () => fail(new Error('no paper')))
  // Also in the menu that is still open.
  expect(item.getAttribute('aria-disabled')).toBeNull()
  fireEvent.click(screen.getByRole('menuitem', { name: 'People' }))
  expect(look).toHaveBeenCalledWith('a')
  await waitFor(() => expect(button).toHaveProperty('disabled', false))
  // The row is still as it was when the second half of a double click comes.
  await act(async () => fireEvent.click(button, { detail: 1 }))
  fireEvent.click(button, { detail: 2 })
  expect([print.mock.calls, send.mock.calls]).toEqual([[['a']], [['a']]])
  expect(log).toHaveBeenCalledOnce()
})

test('a card names its next step by what it does, and its menu has all others', async () => {
  const finish = vi.fn(async () => {})
  const steps: JobAction[] = [
    { describe: () => undefined, run: async () => {} },
    { describe: () => ({ icon: Users, label: 'Mark as done', short: 'Finish' }), run: finish },
  ]
  const printJob: JobAction = {
    describe: () => ({ icon: Printer, label: 'Print' }),
    run: async () => {},
  }
  const parts = { steps, buttons: [printJob, ...steps] }
  renderRow({}, { parts, touched: 'card' })
  fireEvent.click(screen.getByRole('button', { name: 'Aktionen' }))
  const items = await screen.findAllByRole('menuitem')
  expect(items.map(({ textContent }) => textContent)).toEqual(['Print'])
  cleanup()
  renderRow({}, { parts, touched: 'card' })
  fireEvent.click(screen.getByRole('button', { name: 'Finish' }))
  expect(finish).toHaveBeenCalledWith('a')
  await act(async () => {})
})

test.each([
  [
    'a typed customer',
    { estimatePayload: { privateCustomer: { name: 'Anna Keller' } } },
    'Anna Keller',
  ],
  [
    'a private customer',
    {
      customerName: 'x',
      customerSnapshot: { customerType: 'private', firstName: 'Urs', surname: 'Bär' },
    },
    'Urs Bär',
  ],
  ['nobody', {}, 'Kein Kunde'],
] as const)('the row names %s', (_, job, name) => {
  renderRow(job)
  expect(screen.getByRole('button', { name })).toBeTruthy()
})

test('the VIN stands in for a missing plate, and explains why a job was found', () => {
  const estimatePayload = { vehicle: { chassisNr: 'TMBJG7NE8J0123456' } }
  renderRow({ estimatePayload })
  expect(screen.getByTitle('TMBJG7NE8J0123456').textContent).toBe('…123456')
  cleanup()
  renderRow({ estimatePayload, rego: 'ZH 1' }, { searchQuery: '123456' })
  expect(screen.getByTitle('TMBJG7NE8J0123456').textContent).toBe('VIN …123456')
})

test('the insurer sees his own amount, also when it is nothing', () => {
  renderRow({ totalCHF: 900 }, { total: 0 })
  expect(screen.getByText('0.00')).toBeTruthy()
})
