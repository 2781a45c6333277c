/*
 * Tests how surcharges follow the job's work, and which settings table a change of mode brings
 * along. Jobs go into the real editor store and are changed by the functions the editor uses, so
 * the expected prices cover the whole path from edit to stored amount.
 */
import { afterEach, expect, test } from 'vitest'
import { newJob } from '../../jobs/newJob'
import type { CustomerRecord } from '../../records/types/customer'
import type { JobPayload } from '../../records/types/estimate'
import { putInEditor, useOpenJob } from '../../state/openJob'
import { editMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { onSelectCustomer } from '../customer/changeCustomer'
import { changeItems, changeParkMode, patchParkJob } from './changeParkJob'
import { toggleSurcharge } from './parkSurcharges'

// The stores outlive a test. Passing true replaces the state instead of merging it, so no customer
// or setting leaks into the next one.
afterEach(() => {
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  useSettings.setState(useSettings.getInitialState(), true)
})

const job = () => useOpenJob.getState().currentEstimate
const prices = () => job().parkSurcharges?.map(({ priceCHF }) => priceCHF)

/**
 * Ten work units make an hour: 20 at a rate of 145 are 290, of which 5 percent are 14.5, and 3
 * units are 43.5. The last entry has no input mode and stays at 50 throughout.
 */
const byWork: JobPayload = {
  ...newJob('PARKSCHADEN', { region: 'CH' }),
  parkPricingMode: 'AW_BASED',
  parkAnsatz: 145,
  parkDamageItems: [{ id: 'a', panelName: 'Dach', awValue: 20 }],
  parkSurcharges: [
    { type: 'Material', inputMode: 'PERCENT', percent: 5, priceCHF: 14.5 },
    { type: 'Vorbereitung', inputMode: 'AW', awValue: 3, priceCHF: 43.5 },
    { type: 'Anfahrt', priceCHF: 50 },
  ],
}

test('surcharges in percent and work units follow work, rate and customer', () => {
  const customers: CustomerRecord[] = [{ id: 'dear', parkschadenAnsatz: 200 }]
  editMasterList('customers', () => customers)
  putInEditor({ currentEstimate: byWork })
  patchParkJob({ parkAnsatz: 150 })
  expect(prices()).toEqual([15, 45, 50])
  changeItems((items) => items.map((item) => ({ ...item, awValue: 40 })))
  expect(prices()).toEqual([30, 45, 50])
  onSelectCustomer('dear')
  expect(prices()).toEqual([40, 60, 50])
})

test('opening a job or noting something moves no stored price', () => {
  // No formula here yields 99, so any repricing would show.
  const typed = byWork.parkSurcharges?.map((surcharge) => ({ ...surcharge, priceCHF: 99 }))
  putInEditor({ currentEstimate: { ...byWork, parkSurcharges: typed } })
  changeItems((items) => items.map((item) => ({ ...item, note: 'Kratzer' })))
  expect(prices()).toEqual([99, 99, 99])
  changeParkMode('ITEMIZED')
  changeItems((items) => items.map((item) => ({ ...item, awValue: 1 })))
  expect(prices()).toEqual([99, 99, 99])
  changeParkMode('AW_BASED')
  // Work and rate are the same before and after this switch, but the job wasn't priced by work
  // before, so prices are reckoned anew: 5 percent of 14.5 is 0.725, rounded to 0.75.
  expect(prices()).toEqual([0.75, 43.5, 99])
})

test('a type is switched off with all its entries, however they are written', () => {
  const twice = [{ type: 'De/Montage' }, { type: 'Anfahrt' }, { type: 'De-/Montage' }]
  expect(toggleSurcharge(twice, 'De-/Montage')).toEqual([{ type: 'Anfahrt' }])
  expect(toggleSurcharge([], 'Anfahrt')).toMatchObject([{ type: 'Anfahrt', priceCHF: 0 }])
})

test("a stored job takes the business's own table with the mode, unless it had that mode", () => {
  editSettings((now) => ({ ...now, parkSmartSettings: { sizeAw: { 20: 40 } } }))
  const store = (parkPricingMode: string) => {
    const estimatePayload = { ...newJob('PARKSCHADEN', { region: 'CH' }), parkPricingMode }
    putInEditor({
      currentEstimate: estimatePayload,
      currentEstimateId: 'stored',
      openRecord: { id: 'stored', estimatePayload },
    })
  }
  store('ITEMIZED')
  changeParkMode('SMART')
  expect(job().parkSmartSettings?.sizeAw?.['20']).toBe(40)
  // Stored in this mode without a table of its own, the job must not pick one up by leaving the
  // mode and coming back.
  store('SMART')
  changeParkMode('ITEMIZED')
  changeParkMode('SMART')
  expect(job().parkSmartSettings).toBeUndefined()
})
