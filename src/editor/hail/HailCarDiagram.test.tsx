import { cleanup, fireEvent, render } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { HailCarDiagram } from './HailCarDiagram'

afterEach(cleanup)

test('leads to a panel; sills have no hail tariff', () => {
  const open = vi.fn()
  const { container } = render(
    <HailCarDiagram valuedPanelIds={new Set(['doorFR'])} onPanelClick={open} />,
  )
  const region = (id: string) => container.querySelector(`[id="${id}"]`) ?? container
  expect(region('türe-r-v').getAttribute('fill')).not.toBe(region('haube').getAttribute('fill'))
  for (const id of ['türe-r-v', 'sill-l']) fireEvent.click(region(id))
  expect(open).toHaveBeenCalledExactlyOnceWith('doorFR')
})
