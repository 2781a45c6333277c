import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { useInvoiceList } from '../lists/invoiceList'
import { useJobList } from '../lists/loadEstimatesList'
import type { EstimateRecord } from '../records/types/estimate'
import { AnalyticsScreen } from './AnalyticsScreen'

beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => undefined))
afterEach(() => {
  cleanup()
  useJobList.setState(useJobList.getInitialState(), true)
  useInvoiceList.setState(useInvoiceList.getInitialState(), true)
})

const job: EstimateRecord = { id: 'j', estimatePayload: { documentType: 'arbeitsrapport' } }

test('records that cannot be read are not taken for none', () => {
  useJobList.setState({ jobs: [job] })
  useInvoiceList.setState({ hasFailed: true })
  render(<AnalyticsScreen />)
  expect(screen.getByRole('alert')).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Erneut versuchen' })).toBeTruthy()
  expect(screen.queryByText(/Noch keine Daten/)).toBeNull()
})

test('an error takes the place of the figures, until another try succeeds', async () => {
  let isBroken = true
  const broken: EstimateRecord = {
    ...job,
    get region() {
      if (isBroken) throw new Error('unreadable')
      return 'CH'
    },
  }
  useJobList.setState({ jobs: [broken] })
  useInvoiceList.setState({ invoices: [] })
  render(<AnalyticsScreen />)
  await screen.findByText('Die Werte konnten nicht berechnet werden.')
  isBroken = false
  fireEvent.click(screen.getByRole('button', { name: 'Erneut versuchen' }))
  expect(await screen.findByText('Zahlungseingänge')).toBeTruthy()
})
