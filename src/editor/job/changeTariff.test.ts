import { afterEach, expect, test, vi } from 'vitest'
import { noticeTarget } from '../../dialogs/notice'
import type { JobPayload } from '../../records/types/estimate'
import { putInEditor, useOpenJob } from '../../state/openJob'
import { editMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { toastManager } from '../../ui/toasts'
import { patchEstimate } from '../shared/patchEstimate'
import { changeTariff } from './changeTariff'

afterEach(() => {
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  noticeTarget.close()
})

function changed(job: JobPayload, profileId: string): JobPayload {
  putInEditor({ currentEstimate: job })
  changeTariff(profileId)
  return useOpenJob.getState().currentEstimate
}

test('removal work keeps its time when its unit changes', () => {
  const swiss: JobPayload = {
    profileId: 'vffs-2025',
    demontageItems: [{ label: 'Himmel', aw: 12.5 }, { label: 'Antenne', aw: '3' }, { amount: 80 }],
    panels: [{ id: 'roof', demontageAW: 4 }],
    customPanels: [{ id: 'cust-1', demontageAW: 1 }],
  }
  const austrian = changed(swiss, 'austrian_2025')
  expect(austrian.demontageItems?.map(({ aw }) => aw)).toEqual([1.25, 0.3, undefined])
  expect(austrian.panels?.[0]?.demontageAW).toBe(0.4)
  expect(austrian.customPanels?.[0]?.demontageAW).toBe(0.1)

  const back = changed(austrian, 'zurich-2024')
  expect(back.demontageItems?.map(({ aw }) => aw)).toEqual([12.5, 3, undefined])
  expect(back.panels?.[0]?.demontageAW).toBe(4)

  const german = { profileId: 'bvat-2025', divider: 12, demontageItems: [{ aw: 6 }] }
  expect(changed(german, 'austrian_2025').demontageItems).toEqual([{ aw: 0.5 }])
})

test('dents stay, entries that only the old tariff could read go', () => {
  const job: JobPayload = {
    profileId: 'upex_2026',
    panels: [{ id: 'roof', dentSizes: { small: 3 }, manualAW: 9, upexTotalDents: 40 }],
    preparationManual: true,
    preparationAWOverride: 2,
  }
  const { panels, ...rest } = changed(job, 'vffs-2025')
  expect(panels).toStrictEqual([{ id: 'roof', dentSizes: { small: 3 } }])
  expect(rest).toStrictEqual({ profileId: 'vffs-2025' })
})

test('a slip in the list of tariffs is taken back without what was typed since', () => {
  const add = vi.spyOn(toastManager, 'add')
  const upexBands = { c10: 7, c20: 2, c30: 0, cOver30: 3 }
  const roof = { id: 'roof', upexBands, upexPtp: 'ptp', manualAW: 9, demontageAW: 2 } as const
  changed({ profileId: 'upex_2026', panels: [roof, { id: 'hood' }] }, 'austrian_2025')
  patchEstimate({ notiz: 'Schiebedach' })
  const undo = add.mock.lastCall?.[0].actionProps?.onClick as (() => void) | undefined
  undo?.()
  expect(useOpenJob.getState().currentEstimate).toEqual({
    profileId: 'upex_2026',
    panels: [roof, { id: 'hood' }],
    notiz: 'Schiebedach',
  })
})

test.each<{ name: string; job: JobPayload; keeps: boolean }>([
  { name: 'without customer', job: {}, keeps: false },
  { name: 'of a principal', job: { subJobOrigin: {} }, keeps: true },
  { name: 'with a customer rate for the new tariff', job: { customerId: 'a' }, keeps: false },
  { name: 'without one', job: { customerId: 'b' }, keeps: true },
  { name: 'of a deleted customer', job: { customerId: 'gone' }, keeps: true },
  {
    name: 'for a principal',
    job: { customerId: 'a', documentType: 'sub_arbeitsrapport' },
    keeps: true,
  },
])('pinned hourly rate of a job $name: kept $keeps', ({ job, keeps }) => {
  editMasterList('customers', () => [
    { id: 'a', hourlyRateByProfile: { 'zurich-2024': 130 } },
    { id: 'b', hourlyRateByProfile: { 'vffs-2025': 130 } },
  ])
  const after = changed({ ...job, profileId: 'vffs-2025', hourlyRateUsed: 150 }, 'zurich-2024')
  expect(after.hourlyRateUsed).toBe(keeps ? 150 : undefined)
})

test('the flat rate starts in the unit of the region and warns of services that were imported', () => {
  expect(changed({ profileId: 'vffs-2025' }, 'pauschal').pauschalMode).toBe('AW')
  expect(noticeTarget.get()).toBeNull()

  editSettings((now) => ({ ...now, region: 'DE' }))
  const labels = { fremdLabels: ['Himmel'], lackierungLabels: ['Lackierung Dach'] }
  const docImportBatch = labels as JobPayload['docImportBatch']
  const flat = changed({ profileId: 'vffs-2025', docImportBatch }, 'pauschal')
  expect(flat.pauschalMode).toBe('CHF')
  expect(noticeTarget.get()?.text).toContain('2 importierte')

  const tariff = changed({ ...flat, pauschalCHF: 900 }, 'vffs-2025')
  expect(tariff).not.toHaveProperty('pauschalMode')
  expect(tariff).not.toHaveProperty('pauschalCHF')
})
