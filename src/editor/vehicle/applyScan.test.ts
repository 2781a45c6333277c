import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { JobPayload } from '../../records/types/estimate'
import { putInEditor, useOpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { applyScan } from './applyScan'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn<typeof showToast>() }))

beforeEach(() => {
  useMasterLists.setState({ insuranceCompanies: [{ companyName: 'Zürich Versicherung AG' }] })
})
afterEach(() => {
  vi.mocked(showToast).mockClear()
  useSettings.setState(useSettings.getInitialState(), true)
})

const job = () => useOpenJob.getState().currentEstimate
const hail = (more: JobPayload = {}): JobPayload => ({
  jobType: 'HAGEL',
  profileId: 'vffs-2025',
  ...more,
})

test('what was read replaces what the job held, and one click takes all of it back', () => {
  const before = hail({ vehicle: { licensePlate: 'BE 1', kmStand: '10', year: '2001' } })
  putInEditor({ currentEstimate: before })
  applyScan({ licensePlate: 'zh 2', make: 'skoda', insurance: 'ZURICH VERSICHERUNG', model: ' ' })
  expect(job()).toMatchObject({
    profileId: 'zurich-2024',
    vehicle: {
      licensePlate: 'ZH 2',
      make: 'Skoda',
      insurance: 'Zürich Versicherung AG',
      kmStand: '10',
      year: '2001',
    },
  })
  expect(job().vehicle).not.toHaveProperty('model')
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  expect(job()).toEqual(before)
})

test('where the table of the insurer changes the price, the message names both', () => {
  const panels = [{ id: 'hood', dentSizes: { small: 12, medium: 4 } }]
  putInEditor({ currentEstimate: hail({ panels }) })
  applyScan({ insurance: 'Zürich Versicherung AG' })
  expect(vi.mocked(showToast).mock.lastCall?.[0].text).toMatch(
    /^Fahrzeugdaten übernommen\. .*Zürich.*: CHF\s[\d.]+ statt CHF\s[\d.]+\.$/,
  )
  applyScan({ insurance: 'Zürich Versicherung AG' })
  expect(vi.mocked(showToast).mock.lastCall?.[0].text).toBe('Fahrzeugdaten übernommen')
})

test.each([
  ['a German business', hail(), 'DE', false],
  ['a job on another table', hail({ profileId: 'upex_2026' }), 'CH', false],
  ['parking damage', hail({ jobType: 'PARKSCHADEN' }), 'CH', false],
  ['a job that is billed', hail(), 'CH', true],
])('%s keeps its tariff whoever insures the car', (_, currentEstimate, region, isLocked) => {
  editSettings((now) => ({ ...now, region }))
  putInEditor({ currentEstimate })
  applyScan({ insurance: 'Zurich' }, isLocked)
  expect(job().profileId).toBe(currentEstimate.profileId)
  expect(job().vehicle?.insurance).toBe('Zürich Versicherung AG')
})
