/*
 * Pins down the rules by which workshops exchange job files: hashes of the entries, release
 * numbers, who counts as the same partner or job, what a manifest teaches about a principal, and
 * how badly typed manifests are read. The functions run for real, without mocks, on small
 * literals. manifestOf fills in the least that these cases need of a manifest, while golf, stored
 * and sent are common starting points. Cases vary them by spreading or by arguments and do not
 * assign to them.
 */
import { describe, expect, it, test } from 'vitest'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import type { EstimateRecord, JobPayload } from '../types/estimate'
import type { ForwardOrigin, PartnerManifest } from './partnerManifest'
import { readPartnerManifest } from './partnerManifest'
import {
  computeAssignmentBlindPayloadHash,
  computePayloadHash,
  isRapportModified,
} from './payloadHash'
import { buildAuftraggeberPatchFromManifest } from './principalPatch'
import { withPrincipalPrices } from './principalPrices'
import { isSameForwardParty, isSelfSubImport, resendTargetIsSameJob } from './senderTests'
import {
  compareAppVersions,
  isEnforcementEraSender,
  isParkModelOnWireSender,
  parseAppVersion,
} from './senderVersion'

/**
 * The spread is shallow: a given sender or job replaces the empty one as a whole.
 */
const manifestOf = (fields: Partial<PartnerManifest> = {}): PartnerManifest => ({
  formatVersion: 1,
  sender: {},
  job: {},
  ...fields,
})

describe('the hash of the entries', () => {
  const golf: JobPayload = {
    reportNumber: 'ARB-7',
    vehicle: { model: 'Golf', make: 'VW' },
    panels: [{ id: 'roof' }],
  }

  // The digests are written out on purpose. Stored jobs carry such hashes as their baseline, so a
  // new digest for the same entries would make untouched jobs look changed.
  it('is the same in all releases', () => {
    expect(computePayloadHash({})).toBe(
      '44136fa355b3678a1146ad16f7e8649e94fb4fc21fe77e8310c060f61caaff8a',
    )
    expect(computePayloadHash(golf)).toBe(
      '4a897ad55ce4f980b4077560575d115ad68e6cfe8e469405e4723ca59ad766ae',
    )
  })

  it('leaves out days and status of the job alone, and who does which panel', () => {
    const hash = computePayloadHash(golf)
    // Both fields are set to undefined before hashing, which makes them count as absent.
    expect(computePayloadHash({ ...golf, status: 'Neu', repairDate: '2026-07-01' })).toBe(hash)
    // Only the top level is left out: a status inside the vehicle is an ordinary entry and changes
    // the hash.
    const inner = { ...golf, vehicle: { ...golf.vehicle, status: 'Neu' } }
    expect(computePayloadHash(inner)).not.toBe(hash)
    const assigned = { ...golf, panels: [{ id: 'roof', techniker: 'Anna' }] }
    // The plain hash still sees the technician of a panel; only the blind one strips him first.
    expect(computePayloadHash(assigned)).not.toBe(hash)
    expect(computeAssignmentBlindPayloadHash(assigned)).toBe(hash)
  })

  it('tells a changed job from one whose technicians were entered', () => {
    // The baseline is the blind hash, the same one that isWorkChanged compares with first.
    const importPayloadHash = computeAssignmentBlindPayloadHash(golf)
    const job = (payload: JobPayload): EstimateRecord => ({
      id: 'a',
      importPayloadHash,
      estimatePayload: payload,
    })
    // One matching hash is enough to count as unchanged, since isWorkChanged wants both the blind
    // hash and the work hash to differ.
    expect(isRapportModified(job({ ...golf, techniker: 'Anna' }))).toBe(false)
    expect(isRapportModified(job({ ...golf, pauschalAW: 3 }))).toBe(true)
    // Without importPayloadHash there is nothing to compare with, so the answer rests on whether
    // the principal bills the job.
    const unknown = { id: 'a', estimatePayload: { documentType: 'sub_arbeitsrapport' } } as const
    expect(isRapportModified(unknown)).toBe(true)
  })
})

test('releases are told apart by their numbers', () => {
  // The leading v goes first, then what follows the first hyphen or plus, which leaves 4.26.63.
  expect(parseAppVersion('v4.26.63-beta')).toEqual([4, 26, 63])
  // A part that does not begin with a digit counts as 0 instead of becoming NaN, which would spoil
  // the comparison.
  expect(parseAppVersion('4.x')).toEqual([4, 0])
  expect(parseAppVersion('')).toEqual([0])
  // Missing places count as 0, so a fourth place of 0 makes no difference.
  expect(compareAppVersions([4, 26, 18], [4, 26, 18, 0])).toBe(0)
  // Places are compared as numbers: 9 - 26 is -17, whereas as text 9 would come after 26.
  expect(compareAppVersions([4, 9], [4, 26])).toBeLessThan(0)
  // The limit is 4.26.18 itself: one release below is out, the limit is in.
  expect(isEnforcementEraSender(manifestOf({ sender: { appVersion: '4.26.17' } }))).toBe(false)
  expect(isEnforcementEraSender(manifestOf({ sender: { appVersion: '4.26.18' } }))).toBe(true)
  // A sender that names no release belongs to no era.
  expect(isParkModelOnWireSender(manifestOf())).toBe(false)
})

// The last two rows differ in the id: without one the name decides, with one the id decides alone,
// even where the names agree.
test.each<[string, ForwardOrigin | undefined, boolean]>([
  ['of another installation', undefined, false],
  ['for this business, by its id', { senderId: 'me' }, true],
  ['for this business, by its name', { companyName: ' muster  ag' }, true],
  ['for one of the same name', { companyName: 'Muster AG', senderId: 'you' }, false],
])('a file %s is its own: %s', (_, forwardOrigin, isOwn) => {
  // The sender is always somebody else here, so the result depends on forwardOrigin alone.
  const manifest = manifestOf({
    sender: { senderId: 'you' },
    ...(forwardOrigin && { forwardOrigin }),
  })
  expect(isSelfSubImport(manifest, { subSenderId: 'me', company: 'Muster AG' })).toBe(isOwn)
  // An installation that has never sent anything has no id.
  expect(isSelfSubImport(manifestOf(), {})).toBe(false)
})

test('a partner is the same where one side has no mail address, and another with another one', () => {
  const party = { subCompany: 'Beulen GmbH', subEmail: 'A@b.ch' }
  // With no address on one side the name alone decides; with two, they are compared regardless of
  // case.
  expect(isSameForwardParty(party, { company: 'beulen gmbh' })).toBe(true)
  expect(isSameForwardParty(party, { company: 'beulen gmbh', email: 'a@B.ch' })).toBe(true)
  expect(isSameForwardParty(party, { company: 'beulen gmbh', email: 'c@b.ch' })).toBe(false)
  // Two missing names are no match, else nameless parties would all be the same one.
  expect(isSameForwardParty({}, {})).toBe(false)
})

test('a number that was given out again names another job only where car and customer differ', () => {
  const job = { id: 'a', rego: 'ZH 1-23', customerName: 'Anna' }
  const isSame = (plate: string, customerName: string) =>
    resendTargetIsSameJob({ job: { vehicle: { plate }, customerName } }, job)
  // Both differ, be9 from zh123 and Berta from Anna, and only that makes it another job.
  expect(isSame('BE9', 'Berta')).toBe(false)
  // A missing customer name is not a different one, so the other plate is not enough.
  expect(isSame('BE9', '')).toBe(true)
  // Plates are compared by letters and digits in lower case: ZH 1-23 becomes zh123, and the same
  // car outweighs the other customer.
  expect(isSame('zh123', 'Berta')).toBe(true)
})

/**
 * The const assertion keeps the type as the literal 'percentage', which a plain string would not
 * satisfy.
 */
const share = (percentage: number) => ({ type: 'percentage', percentage }) as const

describe('what a file teaches about its principal', () => {
  // The time in the snapshot, 2 July, is what the files below are earlier or later than.
  const stored: AuftraggeberRecord = {
    id: 1,
    permissions: { canEditRapport: true },
    rateSnapshot: { hourlyRate: 120, capturedFromExportedAt: '2026-07-02' },
  }
  // One date serves as export time and as time of the rates, so the checks for terms and for rates
  // turn at the same point.
  const sent = (appVersion: string, exportedAt: string) =>
    manifestOf({
      exportedAt,
      sender: {
        appVersion,
        language: 'fr',
        rateSnapshot: { hourlyRate: 99, capturedFromExportedAt: exportedAt },
      },
      assignment: {
        paymentTermsDays: 10,
        permissions: { canEditRapport: false },
        assignedRapportPrefix: 'SUB-ABC-',
      },
    })

  it('counts from the newest file, whatever was opened last', () => {
    const { patch } = buildAuftraggeberPatchFromManifest(sent('4.26.18', '2026-07-01'), stored, [])
    // Language and permissions are not tied to the date, so even the file of 1 July brings them.
    expect(patch).toMatchObject({ language: 'fr', permissions: { canEditRapport: false } })
    expect(patch).not.toHaveProperty('rateSnapshot')
    expect(patch).not.toHaveProperty('lastPaymentTermsDays')
    const newer = buildAuftraggeberPatchFromManifest(sent('4.26.18', '2026-07-03'), stored, [])
    expect(newer.patch).toMatchObject({
      rateSnapshot: { hourlyRate: 99 },
      lastPaymentTermsDays: 10,
    })
  })

  it('withdraws a right only where the release of the sender knows rights', () => {
    const { patch } = buildAuftraggeberPatchFromManifest(sent('4.26.10', '2026-07-03'), stored, [])
    // The file says false and the stored record true; below 4.26.18 the stored true wins.
    expect(patch.permissions?.canEditRapport).toBe(true)
    expect(patch).not.toHaveProperty('permissionsAuthoritativeAt')
  })

  // Each row holds a title, the manifest fields, the stored record and the whole expected patch.
  // In the first, 80 replaces the known 75, the 40 of the single job is ignored, and the 30 days
  // are missing because the patch does not touch them.
  it.each<[string, Partial<PartnerManifest>, AuftraggeberRecord, object]>([
    [
      'the usual terms beside those of one job',
      { assignment: { paymentModel: share(40), usualTerms: { paymentModel: share(80) } } },
      { lastPaymentModel: share(75), lastPaymentTermsDays: 30 },
      { lastPaymentModel: share(80) },
    ],
    [
      'nothing from a job where nothing is usual',
      { assignment: { paymentModel: share(40), usualTerms: {} } },
      {},
      {},
    ],
    [
      'the terms of an older order where none are known',
      { assignment: { paymentModel: share(40), paymentTermsDays: 10 } },
      { lastPaymentModel: share(75) },
      { lastPaymentModel: share(75), lastPaymentTermsDays: 10 },
    ],
    [
      'terms that were sent as such',
      { isTermsUpdate: true, assignment: { paymentModel: share(40) } },
      { lastPaymentModel: share(75) },
      { lastPaymentModel: share(40) },
    ],
  ])('takes %s', (_, fields, known, taught) => {
    const { patch } = buildAuftraggeberPatchFromManifest(manifestOf(fields), known, [])
    expect(patch).toEqual(taught)
  })

  it('gives each principal a prefix of its own', () => {
    // The second principal already holds the proposed prefix; the first is the stored one itself
    // and has none yet.
    const others = [stored, { id: 2, actualRapportPrefix: 'SUB-ABC-' }]
    const { patch, conflictPrefix } = buildAuftraggeberPatchFromManifest(
      sent('4.26.18', '2026-07-03'),
      stored,
      others,
    )
    // The replacement is not known beforehand, so only its form is checked, and that it does not
    // begin with ABC again.
    expect(patch.actualRapportPrefix).toMatch(/^SUB-(?!ABC)[A-Z]{3}-$/)
    expect(conflictPrefix).toEqual({ proposed: 'SUB-ABC-', assigned: patch.actualRapportPrefix })
  })
})

test('prices of the principal survive a report that knows none of them', () => {
  const own: JobPayload = {
    fremdleistungen: [{ label: 'Lackierer', price: 300 }],
    demontageItems: [
      { label: 'Himmel', amount: 80 },
      { label: 'Leiste', aw: 5, amount: 9 },
    ],
  }
  const work: JobPayload = {
    pauschalAW: 7,
    nebenkosten: [{ label: 'Fahrt', price: 1 }],
    demontageItems: [{ label: 'Himmel' }, { label: 'Rad', aw: 2 }],
  }
  // The extra costs in the report vanish because the principal has none. Himmel gets its 80 back
  // by label. Leiste has an aw and does not count as a flat amount, else it would be appended as a
  // further item.
  expect(withPrincipalPrices(work, own)).toEqual({
    pauschalAW: 7,
    fremdleistungen: own.fremdleistungen,
    demontageItems: [
      { label: 'Himmel', amount: 80 },
      { label: 'Rad', aw: 2 },
    ],
  })
})

test('a manifest made by hand has the types that the application counts on, or is none', () => {
  expect(readPartnerManifest({ formatVersion: 0, sender: {}, job: {} })).toBeUndefined()
  expect(readPartnerManifest({ formatVersion: 1, sender: 'me', job: {} })).toBeUndefined()
  // A wrong type costs only the field itself: the number 7 becomes text, the unusable amount is
  // dropped, and the payment model around it stays.
  expect(
    readPartnerManifest({
      formatVersion: 1,
      sender: { company: {}, logoDataUrl: 'https://x.example', rateSnapshot: { hourlyRate: [] } },
      job: { reportNumber: 7 },
      assignment: { paymentModel: { type: 'fixed', fixedAmount: 'much' }, permissions: 'all' },
    }),
  ).toEqual({
    formatVersion: 1,
    sender: { rateSnapshot: {} },
    job: { reportNumber: '7' },
    assignment: { paymentModel: { type: 'fixed' } },
  })
})

test('a company is known again whatever invisible signs its name brings along', () => {
  // One name has a zero-width space before its ordinary space, the other a word joiner in front.
  // Both must read alike, since partners without an id are recognised by name.
  const manifest = readPartnerManifest({
    formatVersion: 1,
    sender: { company: 'Boss\u200b AG' },
    job: {},
    forwardOrigin: { companyName: '\u2060Boss AG' },
  })
  expect(manifest).toMatchObject({
    sender: { company: 'Boss AG' },
    forwardOrigin: { companyName: 'Boss AG' },
  })
})
