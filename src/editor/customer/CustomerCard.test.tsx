import { cleanup, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { customerWanted } from '../../state/customerWanted'
import { useOpenJob } from '../../state/openJob'
import { CustomerCard } from './CustomerCard'

beforeEach(() => {
  vi.stubGlobal('matchMedia', () => ({
    matches: true,
    addEventListener() {},
    removeEventListener() {},
  }))
  useOpenJob.setState({ currentEstimateId: 'job' })
})

afterEach(() => {
  cleanup()
  customerWanted.close()
  vi.unstubAllGlobals()
})

const findChoice = () => screen.queryByRole('button', { name: 'Aus Adressbuch wählen' })

test('a job whose invoice lacks the customer opens where he is chosen, on the phone too', () => {
  customerWanted.open('job')
  render(<CustomerCard />)
  expect(findChoice()).toBe(document.activeElement)
  cleanup()
  render(<CustomerCard />)
  expect(findChoice()).toBeNull()
})
