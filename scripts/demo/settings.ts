/*
 * Builds the settings a demo business starts with. The region is applied to the program's defaults
 * first, then come the demo's own choices, then the profile of the business, and the result passes
 * through the upgrade for settings. Each layer overrides the one before, so a field in the profile
 * wins over anything set here.
 */
import { applyRegionDefaults } from '../../src/engine/regions/regionDefaults'
import type { RegionCode } from '../../src/engine/types'
import { defaultSettings } from '../../src/records/defaultSettings'
import { defaultNestedCounters } from '../../src/records/numbering/reportNumberDefaults'
import type { AppSettings } from '../../src/records/types/settings'
import { changeRegion } from '../../src/storage/stores/changeRegion'
import { upgradeSettings } from '../../src/storage/stores/upgradeSettings'
import { picture, signaturePicture } from './business'

/** The business has worked for a while: its numbers go on from those of earlier months. */
const FIRST = 275

/** As after choosing the region in the welcome, with what the owner has entered since. */
export function createSettings(region: RegionCode, profile: AppSettings): AppSettings {
  // The defaults are spread into reportCounters first, so report types that are not named below
  // keep their usual start.
  const counters = defaultNestedCounters()
  // The region has to be changed before its defaults are applied, since the second call works on
  // the result of the first.
  const chosen = applyRegionDefaults(changeRegion(defaultSettings(), region))
  // Serves as the only dismantling technician, as the preselected one and as the second argument
  // of the upgrade, so the three agree.
  const customer = region === 'AU' ? 'Customer' : 'Kunde'
  // Counters that exist both as number and as text are derived from FIRST together; changing one
  // alone would let them differ. Dent reports from parking damage start lower than hail ones,
  // except for the Australian work reports, which begin at 275 like the others.
  return upgradeSettings(
    {
      ...chosen,
      paymentTermsDays: 30,
      vatMethod: 'effective',
      logo: picture(`logo${region}.png`),
      logoDataUrl: picture(`logo${region}.png`),
      logoMaxHeight: 100,
      receiptOperatorSignature: picture(signaturePicture(region, 0)),
      receiptOperatorSignatureType: 'canvas',
      receiptOperatorSignedBy: profile.inhaber,
      demontageTechnicians: [customer],
      defaultDemontageTechniker: customer,
      fremdleistungenEnabled: true,
      subcontractorEnabled: true,
      subDefaultAwRate: 120,
      emailFooterEnabled: true,
      reportCounters: {
        ...counters,
        kostenvoranschlag: { HAGEL: FIRST, PARKSCHADEN: 1 },
        arbeitsrapport: { HAGEL: FIRST, PARKSCHADEN: region === 'AU' ? FIRST : 125 },
        quittung: FIRST,
        rechnung: FIRST,
      },
      invoicePrefix: region === 'AU' ? 'INV-26-' : 'RE-26-',
      invoiceCounter: FIRST,
      invoiceNextNumber: FIRST,
      invoiceNextNumberStr: String(FIRST),
      creditNoteNextNumber: FIRST,
      creditNoteNextNumberStr: String(FIRST),
      assignmentPrefix: 'ABT',
      assignmentNextNumber: FIRST,
      subBillingPrefix: 'SB-',
      subBillingNextNumber: FIRST,
      workOrderPrefix: 'WO-',
      workOrderNextNumber: FIRST,
      ...profile,
    },
    customer,
  )
}
