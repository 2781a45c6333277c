/*
 * Checks which protocol entries a job offers, depending on its state, its document type and the
 * region in the settings. The labels of all four actions are gathered into one list, so that a
 * case also fails on an entry too many. Both stores are reset after each test, because the actions
 * read the region and the job list from them.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test } from 'vitest'
import { useJobList } from '../../lists/loadEstimatesList'
import { germanTexts } from '../../locales/de'
import type { AbnahmeProtokoll } from '../../records/types/acceptanceProtocol'
import type { EstimateRecord } from '../../records/types/estimate'
import { useSettings } from '../../storage/stores/settings'
import { signNextProtocol, signProtocol, signProtocolAnew, viewProtocol } from './protocolActions'

const ACTIONS = [signNextProtocol, viewProtocol, signProtocol, signProtocolAnew]
/**
 * An action that declines gives undefined, which becomes an empty list and vanishes in flatMap.
 */
const list = (job: EstimateRecord) =>
  ACTIONS.flatMap((action) => action.describe(job, germanTexts)?.label ?? [])

/**
 * The actions only ask whether there is a protocol, so one field and a cast are enough.
 */
const abnahmeProtokoll = { signedAt: '2025-05-02T08:00:00Z' } as AbnahmeProtokoll
const finished: EstimateRecord = {
  id: 'a',
  status: 'Erledigt',
  estimatePayload: { documentType: 'arbeitsrapport' },
}
const signed = { ...finished, abnahmeProtokoll }
const ofType = (documentType: 'kostenvoranschlag' | 'sub_arbeitsrapport') => ({
  ...finished,
  estimatePayload: { documentType },
})

afterEach(() => {
  // The `true` replaces the state instead of merging into it, so nothing that a test has set
  // remains.
  useSettings.setState(useSettings.getInitialState(), true)
  useJobList.setState(useJobList.getInitialState(), true)
})

test.each<[string, EstimateRecord, string[]]>([
  ['finished work', finished, ['Abnahmeprotokoll erstellen']],
  ['work under way', { ...finished, status: 'In Arbeit' }, []],
  ['billed work', { ...finished, invoiceId: 're' }, ['Abnahmeprotokoll erstellen']],
  ['a signed job', signed, ['Abnahmeprotokoll anzeigen', 'Abnahme neu erfassen']],
  [
    'a signed job that is worked on again',
    { ...signed, status: 'In Arbeit' },
    ['Abnahmeprotokoll anzeigen', 'Abnahme neu erfassen'],
  ],
  ['a cancelled job', { ...signed, status: 'Storniert' }, []],
  ['an archived job', { ...signed, isArchived: true }, []],
  ['an estimate', ofType('kostenvoranschlag'), []],
  ['work for a principal', ofType('sub_arbeitsrapport'), []],
])('%s offers %3$j', (_, job, labels) => {
  useSettings.setState({ region: 'CH' })
  expect(list(job)).toEqual(labels)
  // The same job must offer nothing in a region without the protocol, whatever it offered before.
  useSettings.setState({ region: 'IT' })
  expect(list(job)).toEqual([])
})

test('once customers sign in this workshop, that is the next step of finished work', () => {
  useSettings.setState({ region: 'CH' })
  // A function, because the answer has to be read again after the job list has changed.
  const isNext = () => signNextProtocol.describe(finished, germanTexts) !== undefined
  expect(isNext()).toBe(false)
  useJobList.setState({ jobs: [signed] })
  expect(isNext()).toBe(true)
  // The entry moves from signProtocol to signNextProtocol and must not turn up in both.
  expect(list(finished)).toHaveLength(1)
})
