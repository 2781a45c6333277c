import { expect, test } from 'vitest'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import { findPanel, patchPanel, setPanelFlag, toggleAluHfSurcharge } from './panelChanges'

const job = (...panels: JobPanel[]): JobPayload => ({ panels })

test('metal is switched on for both sides of the car and off for one', () => {
  const start = job({ id: 'doorFL' }, { id: 'doorFR', hfSteel: true }, { id: 'roof' })
  const on = toggleAluHfSurcharge(start, 'doorFL', 'aluminium')
  expect(on.panels).toMatchObject([
    { aluminium: true, hfSteel: false },
    { aluminium: true, hfSteel: false },
    { id: 'roof' },
  ])
  const off = toggleAluHfSurcharge(on, 'doorFL', 'aluminium')
  expect(off.panels).toMatchObject([{ aluminium: false }, { aluminium: true }, { id: 'roof' }])
})

test('both halves of the boot lid become new parts, which nobody repairs', () => {
  const start = job({ id: 'trunkUpper', techniker: 'Anna' }, { id: 'trunkLower', techniker: 'Ben' })
  const replaced = setPanelFlag(start, 'trunkLower', 'neuTeil', true)
  // A name left behind, even an empty one, would count as an assignment.
  expect(replaced.panels).toEqual([
    { id: 'trunkUpper', neuTeil: true },
    { id: 'trunkLower', neuTeil: true },
  ])
  const repaired = setPanelFlag(replaced, 'trunkUpper', 'neuTeil', false)
  expect(repaired.panels).toMatchObject([{ neuTeil: false }, { neuTeil: false }])
})

test('without its last dent a panel is not pushed out', () => {
  const start = job({ id: 'roof', dentSizes: { small: 1 }, vordrucken: true })
  expect(patchPanel(start, 'roof', { dentSizes: { small: 0 } }).panels).toMatchObject([
    { vordrucken: false },
  ])
})

test('work units from a document hold until the panel is another than there', () => {
  const docImportBatch = { manualAwPanels: ['roof', 'hood'] } as JobPayload['docImportBatch']
  const start = {
    ...job({ id: 'roof', manualAW: 12 }, { id: 'hood', manualAW: 5 }),
    docImportBatch,
  }

  const assigned = patchPanel(start, 'roof', { techniker: 'Anna', demontageAW: 2 })
  expect(findPanel(assigned, 'roof')?.manualAW).toBe(12)

  const glued = patchPanel(start, 'roof', { glueTech: true })
  expect(findPanel(glued, 'roof')).toEqual({ id: 'roof', glueTech: true })
  expect(glued.docImportBatch?.manualAwPanels).toEqual(['hood'])
  expect(findPanel(glued, 'hood')?.manualAW).toBe(5)
})
