import { HAIL_PANELS } from '../../src/engine/hail/hailPanels'
import type { EstimateRecord } from '../../src/records/types/estimate'

/** A car after a hailstorm, about as large as the editor stores it. */
export const job = (index: number): EstimateRecord => ({
  id: `job-${index}`,
  region: 'CH',
  kvaNr: `4711-${index}`,
  reportNumber: `ARB-${String(index).padStart(3, '0')}`,
  status: 'In Arbeit',
  version: 1,
  createdAt: new Date(1_700_000_000_000 + index * 60_000).toISOString(),
  updatedAt: new Date(1_700_000_000_000 + index * 90_000).toISOString(),
  customerName: `Muster ${index} AG`,
  rego: `ZH ${100_000 + index}`,
  insurance: 'Beispiel Versicherung',
  city: 'Zürich',
  totalCHF: 1000 + index,
  customerSnapshot: { id: index, company: `Muster ${index} AG`, surname: 'Muster' },
  estimatePayload: {
    documentType: 'arbeitsrapport',
    jobType: 'HAGEL',
    profileId: 'vffs-2025',
    pricingUnitVersion: 2,
    hourlyRateUsed: 145,
    discountUsed: 10,
    vehicle: { make: 'Skoda', model: 'Octavia', licensePlate: `ZH ${100_000 + index}` },
    panels: HAIL_PANELS.map(({ id, nameKey, defaultGlue }, panel) => ({
      id,
      nameKey,
      glueTech: defaultGlue,
      dentSizes: { small: 20 + panel, medium: 3 + panel, large: panel % 4 },
      bvatDentCounts: { s10: 10 + panel, s20: 5, s30: panel % 4 },
      techniker: 'Toni',
    })),
  },
})
