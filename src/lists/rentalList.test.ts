import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { useNavigation } from '../state/navigation'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { useListChoices } from './listChoices'
import { loadRentalList, useRentalList } from './rentalList'
import { showRentalOfJob } from './switchDocumentTab'

test('a job leads to its newest agreement that stands, else to the cancelled one', async () => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  const save = (id: string, month: number, status: 'active' | 'cancelled') =>
    estimateRepo.saveRental({ id, rapportId: 'job', createdAt: `2026-0${month}-01`, status })
  await save('old', 1, 'active')
  await save('newer', 2, 'active')
  await save('newest', 3, 'cancelled')
  await loadRentalList()
  expect(useRentalList.getState().lentJobIds).toEqual(new Set(['job']))
  showRentalOfJob('job')
  const place = { activeDocumentTab: 'mietvertrag', highlightDocumentId: 'newer' }
  expect(useNavigation.getState()).toMatchObject(place)

  await save('old', 1, 'cancelled')
  await save('newer', 2, 'cancelled')
  await loadRentalList(new Set(['old', 'newer']))
  expect(useRentalList.getState().lentJobIds.size).toBe(0)
  showRentalOfJob('job')
  expect(useNavigation.getState().highlightDocumentId).toBe('newest')
  expect(useListChoices.getState().showArchivedByTab.mietvertrag).toBe(true)
})
