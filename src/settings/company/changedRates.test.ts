/*
 * Runs real region changes through listChangedRates and compares the German lines, written in the
 * money format of each side.
 */
import { expect, test } from 'vitest'
import type { RegionCode } from '../../engine/types'
import { germanTexts } from '../../locales/de'
import type { AppSettings } from '../../records/types/settings'
import { changeRegion } from '../../storage/stores/changeRegion'
import { listChangedRates } from './changedRates'

// An equal rate gives no line, as 145 for parking damage shows. A tax of 0 counts as none, so
// leaving DE with it tells nothing about tax.
test.each<[RegionCode, AppSettings, string[]]>([
  [
    'DE',
    { region: 'CH', hourlyRate: 160, parkschadenAnsatz: 145, demontageAnsatz: 120, vatRate: 8.1 },
    [
      'Ausbeul-Ansatz: CHF 160.00 → 145,00 €',
      'De-/Montage-Ansatz: CHF 120.00 → 145,00 €',
      'MwSt-Satz: 8.1% → 19%',
    ],
  ],
  ['CH', { region: 'DE', bvatAwRate: 155, vatRate: 0 }, ['AW-Ansatz (€/Std): 155,00 € → –']],
  ['CH', { region: 'LI', hourlyRate: 145, vatRate: 8.1 }, []],
])('moving to %s with %j changes %j', (region, settings, lines) => {
  const changed = listChangedRates(settings, changeRegion(settings, region), germanTexts)
  expect(changed.map((line) => line.replaceAll('\u00a0', ' '))).toEqual(lines)
})
