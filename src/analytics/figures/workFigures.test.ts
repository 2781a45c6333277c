/*
 * Checks the figures about damage, dents, panels and discounts through figuresOf, which takes a
 * list of jobs and gives all figures at once. The job helper makes a finished job with a total of
 * 1000, and each test overrides only what matters to it. Its second argument is spread last, so a
 * field given there wins over the defaults.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { figuresOf } from '../testing/figuresOf'

const job = (payload: JobPayload, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id: 'j',
  status: 'Erledigt',
  totalCHF: 1000,
  estimatePayload: { documentType: 'arbeitsrapport', ...payload },
  ...fields,
})

test('one door is one part, whether by hail or parking, and own parts have their names', async () => {
  const dentSizes = { small: 2 }
  // The hood has no dents under dentSizes but one under bvatDentCounts, which is enough to count
  // it. The roof has none in either and must not appear in the result.
  const hail = job({
    panels: [
      { id: 'doorFL', nameKey: 'doorFL', dentSizes },
      { id: 'hood', nameKey: 'hood', dentSizes: { small: 0 }, bvatDentCounts: { s20: 1 } },
      { id: 'roof', nameKey: 'roof', dentSizes: {} },
    ],
    customPanels: [
      { id: 'cust-1', nameKey: 'customPanel', customLabel: 'Spoiler', dentSizes },
      { id: 'cust-2', nameKey: 'customPanel', customLabel: 'Schweller L', dentSizes },
    ],
  })
  const parking = job({
    parkDamageItems: [
      { panelName: 'Tür VL' },
      { panelName: 'Schweller L' },
      { panelName: 'Spoiler' },
    ],
  })
  const { topPanels } = await figuresOf({ jobs: [hail, parking] })
  // Equal counts keep the order in which the names were first met: doorFL, hood, Spoiler,
  // schwellerL. Sorting then moves only the hood, with its 1, to the end.
  expect(topPanels).toEqual([
    { panelId: 'doorFL', count: 2 },
    { panelId: 'Spoiler', count: 2 },
    { panelId: 'schwellerL', count: 2 },
    { panelId: 'hood', count: 1 },
  ])
})

test('dents are counted by size, also where their number is stored as text', async () => {
  const { dentSize } = await figuresOf({
    jobs: [
      job({
        panels: [{ dentSizes: { small: 1, large: 4 }, bvatDentCounts: { s30: 1, s60: 2, s80: 1 } }],
      }),
      job({
        parkDamageItems: [
          { descriptors: ['Gross', 'KLEIN'], dentCount: '3' },
          { descriptors: ['extra gross'] },
          { descriptors: ['scharf'], dentCount: 0 },
        ],
      }),
    ],
  })
  // Small is 1 + 1 (s30) + 3 from the text '3', as KLEIN wins over Gross. Medium is 2 (s60) + 1
  // for the item with neither size word, whose 0 counts as one dent. Large is 4 + 1 (s80) + 1.
  expect(dentSize.map(({ count }) => count)).toEqual([5, 3, 6])
})

test('each kind of damage has its average in each currency', async () => {
  const { damageMix } = await figuresOf({
    jobs: [
      job({ jobType: 'PARKSCHADEN' }, { totalCHF: 300 }),
      job({}, { totalCHF: 100 }),
      job({}, { totalCHF: 200, isArchived: true }),
      job({}, { totalCHF: 500, region: 'DE' }),
      job({ profileId: 'bvat_2025' }, { totalCHF: undefined }),
    ],
  })
  // The archived job counts too, so hail in CHF is (100 + 200) / 2 = 150, apart from the 500 in
  // EUR. A job without a total enters as 0, and a kind without jobs is left out.
  expect(
    damageMix.map(({ bucket, count, avgByCurrency }) => [bucket, count, [...avgByCurrency]]),
  ).toEqual([
    [
      'hagel',
      3,
      [
        ['CHF', 150],
        ['EUR', 500],
      ],
    ],
    ['bvat', 1, [['EUR', 0]]],
    ['park', 1, [['CHF', 300]]],
  ])
})

test.each<[JobPayload, number, number]>([
  [{ discountUsed: 20 }, 1, 250],
  [{ discountUsed: 0, parkDiscountPercent: 10 }, 0, 0],
  [{ jobType: 'PARKSCHADEN', discountUsed: 0, parkDiscountPercent: 50 }, 1, 1000],
  [{ jobType: 'PARKSCHADEN', discountUsed: 20, parkDiscountPercent: 0 }, 0, 0],
  [{ discountUsed: 100 }, 1, 0],
  [{}, 0, 0],
])('a job with %j: %d discounts, %d were taken off', async (payload, count, amount) => {
  // The default total of 1000 is what remains after the discount: at 20 % it was 1000 / 0.8 =
  // 1250, so 250 were taken off. At 100 % the job counts as discounted, but with no amount.
  const { discount } = await figuresOf({ jobs: [job(payload)] })
  expect(discount.jobsWithDiscount).toBe(count)
  expect(discount.totalDiscountByCurrency.get('CHF') ?? 0).toBeCloseTo(amount)
})
