/*
 * Runs whole jobs through sanitizeImportedEstimate and compares what is left. The expected values
 * show the work of two steps together: the limits for prices and rates, and the later fitting of
 * all other fields to their kinds.
 */
import { expect, test } from 'vitest'
import { sanitizeImportedEstimate } from './sanitizeEstimate'

/**
 * Wraps a payload in the smallest job that is accepted and returns only the payload. Fields that
 * belong beside it, such as the region, go into the second argument.
 */
const clean = (estimatePayload: object, job: object = {}) =>
  sanitizeImportedEstimate({ id: 'job', estimatePayload, ...job })?.estimatePayload

// An id of 7 is refused and not turned into text, because the id is checked before the fields are
// fitted.
test.each([[null], [[]], ['job'], [{}], [{ id: 7 }], [{ id: '' }]])('%j is no job', (value) => {
  expect(sanitizeImportedEstimate(value)).toBeNull()
})

test('pinned rates are limited; an unreadable VAT rate is that of the region', () => {
  const unreadable = { mwstRateUsed: 'x', hourlyRateUsed: 'x', discountUsed: 'x' }
  expect(clean(unreadable, { region: 'DE' })).toEqual({
    mwstRateUsed: 19,
    hourlyRateUsed: 145,
    discountUsed: 0,
  })
  // Without a region the rate falls back to 8.1, where DE gave 19.
  expect(clean({ mwstRateUsed: 'x' })?.mwstRateUsed).toBe(8.1)
  // A readable figure out of range moves to the nearest limit and not to the fallback: 9999
  // becomes 1500, not 145.
  expect(clean({ hourlyRateUsed: 9999, demontageRateUsed: 9999, discountUsed: -3 })).toEqual({
    hourlyRateUsed: 1500,
    demontageRateUsed: 1500,
    discountUsed: 0,
  })
})

test('a pin of null still means that nothing is pinned', () => {
  const unpinned = {
    mwstRateUsed: null,
    hourlyRateUsed: null,
    discountUsed: null,
    consumablesOverride: null,
    demontageRateUsed: null,
  }
  // Passes a copy, since the payload is changed in place. With the same object on both sides the
  // comparison would hold whatever happened to it.
  expect(clean({ ...unpinned })).toEqual(unpinned)
  // The removal rate has no fallback, so an unreadable one goes, whereas an unreadable hourly rate
  // becomes 145.
  expect(clean({ demontageRateUsed: 'x' })).toEqual({})
})

test('only usable rows of services, costs, prices and removal items stay', () => {
  const label = 'x'.repeat(250)
  // The only row of nebenkosten has a blank label, so the list goes and takes its discount flag
  // along. Spiegel has both figures and keeps aw, cut from 2000 to 999; Griff has an aw of 0 and
  // so keeps its amount. teilePreiseEnabled goes because 1 is not true.
  expect(
    clean({
      fremdleistungen: [{ label, price: 200_000, id: 1 }, { price: 5 }, { label: 'a', price: 'x' }],
      fremdleistungenRabattApplies: true,
      nebenkosten: [{ label: '  ', price: 5 }, null],
      nebenkostenRabattApplies: true,
      beschaedigteTeilePreise: { Spiegel: 120, '': 5, Griff: 'x' },
      teilePreiseEnabled: 1,
      teileRabattApplies: true,
      demontageItems: [
        { label: 'Spiegel', aw: 2000, amount: 5 },
        { label: 'Griff', aw: 0, amount: 30 },
        { label: 'Dach', aw: 'x' },
        'Dach',
      ],
    }),
  ).toEqual({
    fremdleistungen: [{ label: 'x'.repeat(200), price: 100_000 }],
    fremdleistungenRabattApplies: true,
    beschaedigteTeilePreise: { Spiegel: 120 },
    teileRabattApplies: true,
    demontageItems: [
      { label: 'Spiegel', aw: 999 },
      { label: 'Griff', amount: 30 },
      { label: 'Dach' },
    ],
  })
})

test('what older jobs hold as text is billed after an import too', () => {
  // Both lists may share these rows, as usable rows are built anew and not changed.
  const rows = [{ label: 'Lack', price: '120.5' }]
  expect(
    clean({
      mwstRateUsed: '7.7',
      hourlyRateUsed: '160',
      demontageRateUsed: '120',
      discountUsed: '5',
      fremdleistungen: rows,
      nebenkosten: rows,
      beschaedigteTeilePreise: { Griff: '7' },
      demontageItems: [
        { label: 'Dach', aw: '3' },
        { label: 'Griff', amount: '30' },
      ],
    }),
  ).toEqual({
    mwstRateUsed: 7.7,
    hourlyRateUsed: 160,
    demontageRateUsed: 120,
    discountUsed: 5,
    fremdleistungen: [{ label: 'Lack', price: 120.5 }],
    nebenkosten: [{ label: 'Lack', price: 120.5 }],
    beschaedigteTeilePreise: { Griff: 7 },
    demontageItems: [
      { label: 'Dach', aw: 3 },
      { label: 'Griff', amount: 30 },
    ],
  })
})

test('numbers become text where a text belongs, and what is no list or record goes', () => {
  const vehicle = { licensePlate: 123456, chassisNr: 7, make: {}, ofLaterReleases: 1 }
  // A techniker of 5 in the payload becomes text here, while the same value within a panel is
  // dropped, as the last test shows.
  const entries = { vehicle, techniker: 5, panels: 'none', customPanels: [null, { id: 1 }] }
  const job = sanitizeImportedEstimate({ id: 'job', rego: 123456, estimatePayload: entries })
  expect(job).toEqual({
    id: 'job',
    rego: '123456',
    estimatePayload: {
      vehicle: { licensePlate: '123456', chassisNr: '7', ofLaterReleases: 1 },
      techniker: '5',
      customPanels: [{ id: '1' }],
    },
  })
  // An array is no payload, and the job is kept without one.
  expect(clean([])).toBeUndefined()
})

test('a currency that is only named is written as usual', () => {
  const currencyOf = (code: unknown) =>
    sanitizeImportedEstimate({ id: 'job', currencyOverride: { code } })?.currencyOverride
  // A known code brings its own way of writing; for GBP the code itself serves as the symbol.
  // Without a code the whole override goes.
  expect(currencyOf('EUR')).toMatchObject({ symbol: '€', position: 'suffix', decimalSep: ',' })
  expect(currencyOf('GBP')).toMatchObject({ code: 'GBP', symbol: 'GBP' })
  expect(currencyOf(undefined)).toBeUndefined()
})

test('the trace of a document import is kept whole or not at all', () => {
  // Leaves out the four lists that may be absent; they come back empty.
  const batch = {
    kindId: 'k'.repeat(50),
    batchId: 'b',
    appliedAt: 1,
    fremdLabels: [],
    teileLines: ['a'],
  }
  expect(clean({ docImportBatch: batch })?.docImportBatch).toEqual({
    ...batch,
    kindId: 'k'.repeat(40),
    demontageLabels: [],
    nebenkostenLabels: [],
    lackierungLabels: [],
    manualAwPanels: [],
  })
  // One entry that is no text discards the whole batch, and so does a lack of teileLines, which
  // has no default.
  expect(clean({ docImportBatch: { ...batch, lackierungLabels: [3] } })).toEqual({})
  expect(clean({ docImportBatch: { ...batch, teileLines: undefined } })).toEqual({})
})

test('fields beside the payload are checked, and unknown ones stay', () => {
  // The share of Ben is text and goes, since shares are not read from text as prices are.
  // transferredTo names no transferId and goes, while the unknown mode 'copy' only turns into
  // 'shared'. subBookedAt is dropped and not converted to '5'.
  const job = sanitizeImportedEstimate({
    id: 'job',
    totalCHF: 'x',
    technicianShareDerived: { Anna: 0.5, Ben: '0.5', '': 1 },
    subBookedAt: 5,
    externBilledAt: '2025-01-01',
    transferredTo: { mode: 'full' },
    transferOrigin: { transferId: 't', mode: 'copy', message: 'Hallo' },
    estimatePayload: { panels: [{ id: 'roof', techniker: 5 }, null], materialTechniker: 'Anna' },
    ofLaterReleases: [1],
  })
  expect(job).toEqual({
    id: 'job',
    totalCHF: 0,
    technicianShareDerived: { Anna: 0.5 },
    externBilledAt: '2025-01-01',
    transferOrigin: { transferId: 't', mode: 'shared', message: 'Hallo' },
    estimatePayload: { panels: [{ id: 'roof' }], materialTechniker: 'Anna' },
    ofLaterReleases: [1],
  })
})
