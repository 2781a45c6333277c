import { renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { expect, test } from 'vitest'
import { useRowMarks } from '../lists/RowMarks'
import { RowPartsProvider } from '../lists/rowParts'
import type { EstimateRecord } from '../records/types/estimate'
import { useNavigation } from '../state/navigation'
import { documentsScreenHandlers } from './documentsScreenHandlers'

const wrapper = ({ children }: { children: ReactNode }) => (
  <RowPartsProvider value={documentsScreenHandlers}>{children}</RowPartsProvider>
)

const finished: Partial<EstimateRecord> = {
  status: 'Erledigt',
  estimatePayload: { listDisplayDate: '2025-01-01' },
}

test.each<[string, Partial<EstimateRecord>, string[]]>([
  ['finished long ago', finished, ['Nicht verrechnet!']],
  ['billed', { ...finished, invoiceId: 'r', quittungId: 'q' }, ['verrechnet']],
  [
    'changed after it was sent and billed',
    { currentVersion: 2, changedAfterSend: true, changedAfterInvoice: true, invoiceId: 'r' },
    ['v2 · Geändert nach Versand!', 'verrechnet'],
  ],
  ['changed in the office', { currentVersion: 2 }, ['v2']],
  [
    'shared by two businesses',
    { transferredTo: { mode: 'shared' }, transferOrigin: { mode: 'shared' } },
    ['Geteilt'],
  ],
])('a job that was %s says so once, and first what is to do', (_, job, texts) => {
  const { result } = renderHook(useRowMarks, { wrapper })
  const { words } = result.current({ id: 'a', ...job })
  expect(words.map((word) => word.text + ('tone' in word ? '!' : ''))).toEqual(texts)
})

test('where work is shared, what its subcontractor is owed comes first', () => {
  const job = { id: 'a', ...finished, originatedBySub: { subCompany: 'Meier' } }
  const listWords = () => {
    const { words } = renderHook(useRowMarks, { wrapper }).result.current(job)
    return words.map(({ text }) => text)
  }
  expect(listWords()).toEqual(['Nicht verrechnet', 'SUB offen'])
  useNavigation.setState({ activeDocumentTab: 'subarbeit' })
  expect(listWords()).toEqual(['SUB offen', 'Nicht verrechnet'])
})
