import 'fake-indexeddb/auto'
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import type { EstimateRecord } from '../records/types/estimate'
import { showDocument } from '../state/navigation'
import { chooseFilter } from './listChoices'
import { useDocumentList } from './useDocumentList'

const report = (id: string, customerName: string): EstimateRecord => ({
  ...{ id, customerName, status: 'Neu', documentType: 'arbeitsrapport' },
  estimatePayload: { documentType: 'arbeitsrapport' },
})

const JOBS = [report('a', 'Huber'), report('b', 'Zorn')]

test('a job that was just saved shows up, whatever was looked for before, until something else is', () => {
  vi.stubGlobal('scrollTo', () => undefined)
  const { result } = renderHook(() => useDocumentList(JOBS))
  const listed = () => result.current.groups.flatMap(({ jobs }) => jobs.map(({ id }) => id)).sort()
  act(() => showDocument('arbeitsrapport', 'a'))
  act(() => chooseFilter({ filterCustomer: 'Huber' }))
  expect(listed()).toEqual(['a'])
  act(() => showDocument('arbeitsrapport', 'a'))
  expect(listed()).toEqual(['a'])
  act(() => showDocument('arbeitsrapport', 'b'))
  expect(listed()).toEqual(['a', 'b'])
  act(() => chooseFilter({ filterCustomer: 'Huber' }))
  expect(listed()).toEqual(['a'])
})
