/*
 * Runs findUnprovenSender over a table of files, keys and partner lists and checks which partner
 * it names. The runner wraps the sender of each row in a bare manifest, lays the partner lists of
 * the row over the common ones and compares just the company name. A row without `lacks` expects
 * undefined, which means that no partner lacks his key.
 */
import { expect, test } from 'vitest'
import type { PartnerFile, PartnerFileKind } from '../../jobs/partnerFiles/readPartnerFile'
import type { ManifestSender } from '../../records/jobFiles/partnerManifest'
import type { EstimateRecord } from '../../records/types/estimate'
import type { Affected } from './findAffected'
import { findUnprovenSender } from './unprovenSender'

const sub = { id: 5, companyName: 'Sub AG', senderId: 's', encryptionKey: 'SUB' }
const used = { keyConfirmedAt: '2026-01-01' }
const boss = { id: 7, companyName: 'Boss AG', senderId: 'b', encryptionKey: 'BOSS' }
const PARTNERS = {
  auftraggeber: [boss, { id: 8, companyName: 'Dieb AG', senderId: 'd', encryptionKey: 'DIEB' }],
  subcontractors: [{ ...sub, ...used }],
}

const jobOf = (fields: Partial<EstimateRecord>): Affected => ({ target: { id: 'a', ...fields } })
/**
 * Id 7 is that of `boss`, so the owner of the job is found by id among the principals, whatever
 * name the file gives for its sender.
 */
const ofBoss = jobOf({ subJobOrigin: { auftraggeberId: 7, senderCompany: 'Boss AG' } })
const ofSub: Affected = {
  ...jobOf({}),
  assignment: { id: 'row', subcontractorId: 5, subcontractorSnapshot: sub },
}
/**
 * Serves two kinds: a correction takes the principal with id 7 as partner of the job, a forward
 * takes the workshop in forwardedFrom.
 */
const handedOn = jobOf({
  subJobOrigin: { auftraggeberId: 7, forwardedFrom: { subCompany: 'Sub AG' } },
})
const former = { ...sub, encryptionKey: 'FORMER', archivedAt: '2026-02-02', senderId: '' }

type Case = {
  kind: PartnerFileKind
  sender: ManifestSender
  key?: string
  affected?: Affected
  /** Whose key is missing. */
  lacks?: string
  partners?: Partial<typeof PARTNERS>
}

const asSub = { senderId: 's', company: 'Sub AG' }
const asBoss = { senderId: 'b', company: 'Boss AG' }
const asThief = { senderId: 'd', company: 'Dieb AG' }
const report = { kind: 'completion', sender: asSub, affected: ofSub } as const
const correction = { kind: 'correction', sender: asBoss, affected: handedOn } as const
const order = { kind: 'job', sender: asBoss, affected: ofBoss } as const
/**
 * The assignment still names id 5, the archived row, while the living one has id 6. Both count as
 * one workshop, and since the living row has a used key, FORMER no longer counts.
 */
const enteredAnew = {
  subcontractors: [
    { ...former, ...used },
    { ...sub, id: 6, ...used },
  ],
}
/**
 * Replaces the whole list of principals, so `boss` is missing in that row. The shared senderId
 * makes both entries one workshop, and the key of either is enough.
 */
const onBothSides = { auftraggeber: [{ ...sub, id: 9, encryptionKey: 'OTHER' }] }
const notUsedYet = { subcontractors: [{ ...sub, keyConfirmedAt: '' }] }

test.each<[string, Case]>([
  ['a partner about his own job', { ...order, key: 'BOSS' }],
  ['a partner under another name', { ...order, key: 'DIEB', lacks: 'Boss AG' }],
  [
    'a partner with his own id under another name',
    { kind: 'job', sender: { ...asThief, company: 'Boss AG' }, key: 'DIEB', lacks: 'Boss AG' },
  ],
  [
    'a partner about the job of another one',
    { ...report, sender: asThief, key: 'DIEB', lacks: 'Sub AG' },
  ],
  ['somebody without a key', { ...report, lacks: 'Sub AG' }],
  [
    'whoever hands a report on again',
    { ...correction, kind: 'forward', sender: asSub, key: 'SUB' },
  ],
  ['the principal of a report that was handed on', { ...correction, key: 'BOSS' }],
  ['whoever has handed it on, as its principal', { ...correction, key: 'SUB', lacks: 'Boss AG' }],
  ['a partner who was entered anew', { ...report, key: 'SUB', partners: enteredAnew }],
  [
    'the key of a former entry',
    { ...report, key: 'FORMER', lacks: 'Sub AG', partners: enteredAnew },
  ],
  ['the key of the other side', { ...report, key: 'OTHER', partners: onBothSides }],
  ['a key that was never used', { ...report, partners: notUsedYet }],
])('%s', (_, { kind, sender, key, affected = {}, lacks, partners }) => {
  // The cast is needed because the job is empty; the tested function reads just the kind and the
  // sender.
  const file = { kind, manifest: { formatVersion: 1, sender, job: {} } } as PartnerFile
  const found = findUnprovenSender(file, key, affected, { ...PARTNERS, ...partners })
  expect(found?.companyName).toBe(lacks)
})
