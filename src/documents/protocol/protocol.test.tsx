/*
 * Checks the protocol page from stored settings to finished HTML. A helper fills the settings
 * store, lays a test's changes over one sample protocol, calls `loadProtocolPage` and parses the
 * HTML, so that the tests can compare what a reader would see. The store is shared by the whole
 * file and is therefore reset after each test.
 */
import { afterEach, expect, test } from 'vitest'
import { de } from '../../locales/de'
import { fr } from '../../locales/fr'
import type { AbnahmeProtokoll } from '../../records/types/acceptanceProtocol'
import type { AppSettings } from '../../records/types/settings'
import { useSettings } from '../../storage/stores/settings'
import { loadProtocolPage } from './protocolPdf'

// The sample is signed at 23:00 UTC on 19 July, which is 09:00 on 20 July in Sydney. In a zone
// west of that the expected 20.07.2026 could become the 19th.
process.env.TZ = 'Australia/Sydney'

// The `true` replaces the state instead of merging into it. Otherwise a key that only one test
// sets, such as `documentLanguage: 'fr'`, would stay for the next.
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

const PROTOCOL: AbnahmeProtokoll = {
  // In Sydney the next day has begun.
  signedAt: '2026-07-19T23:00:00Z',
  place: '',
  signature: '',
  signatureType: 'none',
  signedBy: 'Anna Muster',
  acceptedWithReservations: false,
  kmStand: '48 200',
  fuelLevel: 'half',
  checklistVehicleClean: true,
  snapshot: {
    customerName: 'Frau Anna Muster',
    make: 'VW',
    model: 'Golf',
    color: 'Blau',
    acceptanceText: 'Unterschriebener Satz',
    legalFooter: 'Gesetz',
  },
}

async function open(fields: Partial<AbnahmeProtokoll> = {}, settings: AppSettings = {}) {
  // `loadProtocolPage` takes its settings from the store, not from a parameter, so they must stand
  // there before the call.
  useSettings.setState({
    region: 'CH',
    city: 'Bern',
    iban: 'CH93',
    vatNumber: 'CHE-1',
    ...settings,
  })
  // The merge is shallow: a test that passes a `snapshot` replaces the whole of it, not single
  // fields.
  const abnahmeProtokoll = { ...PROTOCOL, ...fields }
  const page = await loadProtocolPage({ id: 'job', reportNumber: 'RA-1', abnahmeProtokoll })
  return {
    filename: page?.filename,
    page: new DOMParser().parseFromString(page?.html ?? '', 'text/html'),
  }
}

const textsOf = (page: Document, selector: string) =>
  [...page.querySelectorAll(selector)].map(({ textContent }) => textContent)

test('a protocol says in which state the car was handed back, on the local day', async () => {
  const { page, filename } = await open()
  expect(filename).toBe('Abnahmeprotokoll_RA-1.pdf')
  expect(textsOf(page, '.letter-heading > *')).toEqual([
    'Bern, 20.07.2026',
    'Fahrzeugabnahme',
    'Rapport-Nr. RA-1',
  ])
  // `textContent` joins label and value without a blank. Plate and chassis number are missing in
  // the sample, and no row may stand there for them.
  expect(textsOf(page, 'dl > div')).toEqual([
    'VW Golf · Blau',
    'Kilometerstand48 200',
    'Tankfüllung1/2',
  ])
  expect(textsOf(page, '.box')).toEqual(['', '', '✓'])
  expect(textsOf(page, '.signatures > div')).toEqual([`20.07.2026Anna MusterUnterschrift Kunde`])
  expect(page.querySelector('.footer')?.textContent).not.toMatch(/CH93|CHE-1/)
})

test('remarks stand there where there are any', async () => {
  expect(textsOf((await open({ remarks: ' \n ' })).page, '.remarks')).toEqual([])
  const { page } = await open({ remarks: 'Tür klemmt\n\n<Dach>' })
  // The empty line in the middle keeps its height through a no-break space, and `<Dach>` must come
  // back as text, not as an element.
  expect(textsOf(page, '.remarks > p:not(.remarks-intro)')).toEqual([
    'Tür klemmt',
    '\u00a0',
    '<Dach>',
  ])
})

test('what was signed stays, whatever the language of the labels', async () => {
  const { page } = await open({}, { documentLanguage: 'fr' })
  expect(textsOf(page, 'h1, .statement, .footnote')).toEqual([
    fr.t.abnahmePdfHeading,
    'Unterschriebener Satz',
    'Gesetz',
  ])
  // If both languages had the same heading, the check above would pass with German labels too.
  expect(fr.t.abnahmePdfHeading).not.toBe(de.t.abnahmePdfHeading)
})

test('a job without one has no page', async () => {
  expect(await loadProtocolPage({ id: 'job' })).toBeNull()
})
