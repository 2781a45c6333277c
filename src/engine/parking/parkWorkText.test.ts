import { expect, it } from 'vitest'
import { formatParkWork, getParkWorkUnit } from './parkWorkText'

it.each([
  ['CH', '62.0 AW'],
  ['AT', '6,20 Std'],
  ['AU', '62.0 Units'],
  [undefined, '62.0 AW'],
])('writes the work of region %s', (region, text) => {
  expect(`${formatParkWork(62, region)} ${getParkWorkUnit(region)}`).toBe(text)
})
