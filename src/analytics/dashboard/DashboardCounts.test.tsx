import { render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import { DashboardCounts } from './DashboardCounts'

test('finished work is not called unbilled before the invoices were read', () => {
  const finished: EstimateRecord = {
    id: 'finished',
    status: 'Erledigt',
    estimatePayload: { documentType: 'arbeitsrapport', listDisplayDate: '2026-01-05' },
  }
  const jobs = { reports: [finished], newJobs: [], jobsInWork: [] }
  const { rerender } = render(<DashboardCounts {...jobs} invoices={undefined} />)
  expect(screen.queryByText('Fertig, nicht verrechnet')).toBeNull()
  rerender(<DashboardCounts {...jobs} invoices={[]} />)
  expect(screen.getByText('Fertig, nicht verrechnet')).toBeTruthy()
})
