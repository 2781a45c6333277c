import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { afterEach, expect, test } from 'vitest'
import { useDoubleClicks } from './useDoubleClicks'

afterEach(cleanup)

/** Each click on the first of the jobs finishes it, and the next one moves up. */
function Jobs() {
  useDoubleClicks()
  const [jobs, setJobs] = useState(['A', 'B', 'C'])
  return jobs.map((job) => (
    <button key={job} type="button" onClick={() => setJobs(jobs.filter((one) => one !== job))}>
      {job}
    </button>
  ))
}

function click(name: string, detail: number) {
  const button = screen.getByRole('button', { name })
  fireEvent.mouseDown(button, { detail })
  fireEvent.click(button, { detail })
}

test('the second half of a double click means nothing that came under the pointer', () => {
  render(<Jobs />)
  click('A', 1)
  click('B', 2)
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(['B', 'C'])
  click('B', 1)
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(['C'])
})
