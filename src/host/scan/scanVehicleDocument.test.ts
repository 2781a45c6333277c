import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { answerScanRequest, type ProviderAnswer } from './answerScanRequest'
import { runScanSelfTest } from './runScanSelfTest'
import { formatScanDiagnostic } from './scanDiagnostic'
import { type ScanArguments, scanVehicleDocument } from './scanVehicleDocument'

type Answer = ProviderAnswer | Error

let asked: string[] = []

/** The page's way to the provider, whose answers come one after the other. */
function providerAnswers(...answers: Answer[]) {
  vi.stubGlobal('fetch', async (_path: string, { body }: { body: string }) => {
    const reply = await answerScanRequest(JSON.parse(body), async (request) => {
      asked.push(JSON.stringify(request.body))
      const answer = answers.shift()
      if (!answer || answer instanceof Error) throw answer
      return answer
    })
    return Response.json(reply.body, { status: reply.status })
  })
}

beforeEach(() => {
  asked = []
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.useRealTimers()
})

const says = (text: string, finish = 'stop'): ProviderAnswer => ({
  status: 200,
  contentType: 'application/json',
  body: { model: 'gpt-4o', choices: [{ finish_reason: finish, message: { content: text } }] },
})
const reads = (fields: object) => says(JSON.stringify(fields))
const refuses = (status: number, body: unknown = {}, contentType = 'application/json') => ({
  status,
  body,
  contentType,
})

const SCAN: ScanArguments = {
  provider: 'openai',
  apiKey: 'key',
  imageBase64: 'AAAA',
  mimeType: 'image/jpeg',
}
const scan = (more: Partial<ScanArguments> = {}) => scanVehicleDocument({ ...SCAN, ...more })

test('a registration document fills the vehicle, in the words of this application', async () => {
  providerAnswers(
    reads({
      marke: 'volkswagen',
      modell: 'Golf\nVariant',
      kennzeichen: 'zh  123456',
      fahrgestellnummer: 'WVW ZZZ 1JZ KWO00001',
      versicherung: 'x'.repeat(500),
    }),
  )
  const result = await scan()
  expect(result).toMatchObject({
    make: 'VW',
    model: 'Golf Variant',
    licensePlate: 'ZH 123456',
    chassisNr: 'WVWZZZ1JZKW000001',
    insurance: 'x'.repeat(80),
    color: null,
    lowConfidence: false,
  })
  const labels = { chars: 'Zeichen', attempt: 'Versuch' }
  expect(formatScanDiagnostic(result.diagnostic, labels)).toMatch(
    /^openai · gpt-4o · HTTP 200 · finish=stop · string · \d+ Zeichen · json=raw · ok · Versuch 1$/,
  )
})

test.each([
  ['the number of another make', { marke: 'BMW', fahrgestellnummer: 'WVWZZZ1JZKW000001' }],
  ['an unknown colour', { marke: 'VW', farbe: 'Nachtigall' }],
])('%s asks for a careful look', async (_, fields) => {
  providerAnswers(reads(fields))
  expect((await scan()).lowConfidence).toBe(true)
})

test('a VIN tells its make and year; a shorter number is kept and doubted', async () => {
  providerAnswers(
    reads({ vin: 'WVWZZZ1JZKWOOOOO1', kennzeichen: 'Garage' }),
    reads({ vin: 'ab 1234567890' }),
  )
  expect(await scan({ scanKind: 'vin' })).toMatchObject({
    chassisNr: 'WVWZZZ1JZKW000001',
    make: 'VW',
    erstzulassung: '2019',
    licensePlate: null,
    lowConfidence: false,
  })
  expect(await scan({ scanKind: 'vin' })).toMatchObject({
    chassisNr: 'AB1234567890',
    make: null,
    lowConfidence: true,
  })
})

test.each([
  ['a text', says('Here is your car.')],
  ['no values', reads({ marke: null })],
  ['values in the wrong places', reads({ marke: 'Schwarz' })],
])('after %s it asks once more, in stricter words', async (_, answer) => {
  providerAnswers(answer, reads({ marke: 'Audi' }))
  const attempts: number[] = []
  const result = await scan({ onAttempt: (attempt) => attempts.push(attempt) })
  expect(result).toMatchObject({ make: 'Audi', diagnostic: { attempts: 2, failureClass: null } })
  expect(attempts).toEqual([2])
  expect(asked).toHaveLength(2)
  expect(asked[1]?.length).toBeGreaterThan(asked[0]?.length ?? 0)
})

test('whoever has waited long is not made to wait for a second answer', async () => {
  vi.useFakeTimers()
  providerAnswers(says('No.'), reads({ marke: 'Audi' }))
  const { fetch } = globalThis
  vi.stubGlobal('fetch', (...call: Parameters<typeof fetch>) => {
    vi.advanceTimersByTime(46_000)
    return fetch(...call)
  })
  expect((await scan()).diagnostic.failureClass).toBe('not_json')
  expect(asked).toHaveLength(1)
})

const REFUSALS: [string, string, Answer][] = [
  ['auth', 'auth', refuses(401, { error: { code: 'invalid_api_key' } })],
  ['config', 'config', refuses(404)],
  ['rate_limit', 'quota', refuses(429)],
  ['bad_body', 'network', refuses(200, '<html>Wartung</html>', 'text/html')],
  ['provider_error', 'failed', refuses(500)],
  ['timeout', 'network', new DOMException('late', 'TimeoutError')],
  ['transport', 'network', new Error('socket hang up')],
]

test.each(REFUSALS)('%s ends the scan at once; the test of the key says "%s"', async (...row) => {
  const [code, outcome, answer] = row
  providerAnswers(answer, answer)
  await expect(scan()).rejects.toMatchObject({ code, diagnostic: { attempts: 1 } })
  expect(asked).toHaveLength(1)
  const tested = await runScanSelfTest(SCAN, { licensePlate: 'ZH 123456' })
  expect(tested.outcome).toBe(outcome)
})

test('a second attempt that is refused says so', async () => {
  providerAnswers(says('No.'), refuses(429))
  await expect(scan()).rejects.toMatchObject({ code: 'rate_limit', diagnostic: { attempts: 2 } })
})

test('nothing is sent without a key', async () => {
  providerAnswers(reads({ marke: 'Audi' }))
  await expect(scan({ apiKey: ' ' })).rejects.toMatchObject({ code: 'auth' })
  expect(asked).toEqual([])
})

test.each([
  ['ok', reads({ kennzeichen: 'ZH-123 456' })],
  ['ok_no_read', reads({ kennzeichen: 'ZH 1' })],
  ['ok_no_read', reads({})],
  ['format', says('A car.')],
])('the test of the key says "%s"', async (outcome, answer) => {
  providerAnswers(answer)
  expect(await runScanSelfTest(SCAN, { licensePlate: 'ZH 123456' })).toMatchObject({ outcome })
  expect(asked).toHaveLength(1)
})
