import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { putInEditor, useOpenJob } from '../../state/openJob'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { changeTechnicians } from './changeTechnicians'
import { changeVehicle } from './changeVehicle'

beforeEach(() => {
  vi.stubGlobal('localStorage', { setItem: () => undefined })
  editSettings((now) => ({ ...now, firstName: 'Marco', surname: 'Weber' }))
})
afterEach(() => {
  vi.unstubAllGlobals()
  useSettings.setState(useSettings.getInitialState(), true)
})

const open = (currentEstimate: JobPayload, openRecord: EstimateRecord | null = null) =>
  putInEditor({ currentEstimate, openRecord })
const job = () => useOpenJob.getState().currentEstimate

test('the number of a vehicle fills in what nobody has entered', () => {
  open({ vehicle: { make: '', year: ' ' } })
  changeVehicle('chassisNr', 'wvwzzz1jzkw000001')
  expect(job().vehicle).toEqual({ chassisNr: 'WVWZZZ1JZKW000001', make: 'VW', year: '2019' })

  open({ vehicle: { make: 'Golf AG' } })
  changeVehicle('chassisNr', 'WVWZZZ1JZKW000001')
  expect(job().vehicle).toMatchObject({ make: 'Golf AG', year: '2019' })
})

test('new technicians are remembered, but never the owner or the customer', () => {
  editSettings((now) => ({ ...now, technicians: ['Anna Keller'] }))
  open({ techniker: '' })
  changeTechnicians('anna keller, Luca Rossi, marco weber, Kunde')
  expect(useSettings.getState().technicians).toEqual(['Anna Keller', 'Luca Rossi'])
})

test('whoever repairs also removes the parts, until somebody else is named for it', () => {
  open({ techniker: '', demontageTechniker: 'Kunde', demontageItems: [{ aw: 3 }] })
  changeTechnicians('Luca')
  expect(job().demontageTechniker).toBe('Luca')
  changeTechnicians('Anna')
  expect(job().demontageTechniker).toBe('Anna')

  open({ ...job(), demontageTechniker: 'Spengler' })
  changeTechnicians('Luca')
  expect(job().demontageTechniker).toBe('Spengler')
})

test('names on a job of another workshop change nothing here', () => {
  const record = { id: 'a', originatedBySub: { subCompany: 'Dellen Nord' } } as EstimateRecord
  open({ demontageTechniker: 'Kunde', demontageItems: [{ aw: 3 }] }, record)
  changeTechnicians('Luca')
  expect(job()).toMatchObject({ techniker: 'Luca', demontageTechniker: 'Kunde' })
  expect(useSettings.getState().technicians).toBeUndefined()
})
