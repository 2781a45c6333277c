import { expect, test } from 'vitest'
import { assignRest, nextTechnician, shareAllPanels } from './technicians'
import { tallyTechnicians } from './technicianTally'

const NAMES = ['Anna Sutter', 'Marco Weber']

test('a press goes round the technicians and nobody', () => {
  const presses = [undefined, 'anna sutter ', 'Marco Weber', 'Left Long Ago']
  expect(presses.map((name) => nextTechnician(name, NAMES))).toEqual([
    'Anna Sutter',
    'Marco Weber',
    undefined,
    'Anna Sutter',
  ])
})

test('what nobody is assigned to is shared', () => {
  const row = (techniker?: string) => ({ aw: 10, panelData: { id: 'roof', techniker } })
  const calc = { breakdown: [row('Marco Weber'), row(), row('Left Long Ago')] }
  const job = { panels: [{ id: 'roof', techniker: 'Marco Weber' }] }
  expect(tallyTechnicians(job, { calc }, NAMES)).toEqual({ sums: [10, 20], sharedPanels: 2 })
  expect(tallyTechnicians({ panels: [{ id: 'roof' }] }, { calc }, NAMES)).toBeUndefined()
})

test('one choice gives away every panel that no technician of the job has', () => {
  const job = {
    panels: [
      { id: 'hood', techniker: 'Anna Sutter' },
      { id: 'roof', techniker: 'Left Long Ago' },
      { id: 'doorFL', neuTeil: true },
    ],
    customPanels: [{ id: 'cust-1' }],
  }
  const assigned = assignRest(job, 'Marco Weber', NAMES)
  const names = [...(assigned.panels ?? []), ...(assigned.customPanels ?? [])]
  expect(names.map(({ techniker }) => techniker)).toEqual([
    'Anna Sutter',
    'Marco Weber',
    undefined,
    'Marco Weber',
  ])
  expect(shareAllPanels(assigned).panels?.[0]).toEqual({ id: 'hood' })
})
