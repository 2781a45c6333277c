/*
 * Pins down the rights table of `getDocumentPolicy` and the rule for when a change of status keeps
 * the state before it. `grants` flattens a policy into one string of the rights that are true plus
 * the lock message, so a row fails on a right too many as well as on one missing.
 */
import { describe, expect, test } from 'vitest'
import type { DocumentStatus, DocumentType } from '../engine/documentTypes'
import {
  type DocumentPolicy,
  getDocumentPolicy,
  needsVersionOnStatusChange,
} from './documentPolicy'

/** The rights that are granted, and the message. */
const grants = (policy: DocumentPolicy) =>
  Object.entries(policy)
    .filter(([, value]) => value)
    .map(([name, value]) => (name === 'lockMessage' ? value : name))
    .join(' ')

/**
 * Names must stand in the order in which `allow` lists its fields. The lock message comes last
 * because `allow` has no default for it and the spread appends it.
 */
const corrections = 'canCancel canReplace canCreateCreditNote'
const isOut = 'canEdit requiresVersion requiresEditAction showWarningBadge'

describe('what may be done with a document', () => {
  // Several rows have a status that does not fit the type: a `rechnung` with 'Gutschrift erstellt'
  // follows the credit note rules, and an `arbeitsrapport` with 'Rechnung bezahlt' those of a paid
  // invoice. The draft flag opens an invoice for deletion but changes nothing for an
  // `arbeitsrapport`.
  test.each([
    ['rechnung', 'Rechnung erstellt', 'DE', false, true, 'canEdit canDelete'],
    ['rechnung', 'Rechnung erstellt', 'DE', false, false, 'canEdit requiresVersion canCancel'],
    ['rechnung', 'Rechnung erstellt', 'CH', false, false, 'canEdit canArchive canCancel'],
    ['rechnung', 'Rechnung bezahlt', 'CH', false, false, 'canCreateCreditNote lockMessageBezahlt'],
    ['rechnung', 'Rechnung bezahlt', 'DE', false, false, 'canCreateCreditNote lockMessageBezahlt'],
    ['rechnung', 'Rechnung zugestellt', 'CH', false, false, `${isOut} ${corrections}`],
    ['rechnung', '1. Mahnung', 'AT', false, false, `${corrections} lockMessageDE`],
    ['rechnung', 'Rechnung mahnen', 'CH', false, false, `${corrections} lockMessageMahnen`],
    ['rechnung', 'Gutschrift erstellt', 'CH', false, false, 'canEdit canArchive canCancel'],
    ['gutschrift', 'Gutschrift erstellt', 'NL', false, false, 'canCancel lockMessageDE'],
    ['gutschrift', 'Gutschrift zugestellt', 'CH', false, false, 'canCancel'],
    ['gutschrift', 'Gutschrift bezahlt', 'CH', false, false, ''],
    ['arbeitsrapport', 'In Arbeit', 'DE', true, false, 'canEdit canArchive'],
    ['arbeitsrapport', 'Erledigt', 'CH', true, false, `${isOut} canArchive canCancel`],
    [
      'arbeitsrapport',
      'Erledigt',
      'CH',
      false,
      true,
      'canEdit requiresVersion canArchive canCancel',
    ],
    ['kostenvoranschlag', 'Übergeben', 'CH', false, false, 'canArchive lockMessageUebergeben'],
    ['rechnung', 'Übergeben', 'CH', false, false, 'canArchive lockMessageUebergeben'],
    ['arbeitsrapport', 'Storniert', 'CH', false, false, ''],
    ['arbeitsrapport', 'Abgeschlossen', 'CH', false, false, ''],
    [
      'arbeitsrapport',
      'Rechnung bezahlt',
      'CH',
      false,
      false,
      'canCreateCreditNote lockMessageBezahlt',
    ],
  ])('%s, %s, %s (e-mailed %s, draft %s)', (type, status, region, emailed, draft, expected) => {
    // The rows are inferred as plain strings, hence the casts.
    const policy = getDocumentPolicy(
      type as DocumentType,
      status as DocumentStatus,
      region,
      emailed,
      draft,
    )
    expect(grants(policy)).toBe(expected)
  })
})

// Steps within the life of an invoice keep nothing, although 'Rechnung zugestellt' is a versioned
// status. Cancelling and handing over keep the state even from 'Neu' or 'Entwurf', which are not
// versioned.
test.each<[DocumentStatus, DocumentStatus, boolean]>([
  ['Rechnung zugestellt', '1. Mahnung', false],
  ['Rechnung bezahlt', 'Gutschrift erstellt', false],
  ['Erledigt', 'In Arbeit', true],
  ['Erledigt', 'Erledigt', false],
  ['Neu', 'In Arbeit', false],
  ['Entwurf', 'Übergeben', true],
  ['Übergeben', 'Entwurf', true],
  ['Neu', 'Storniert', true],
])('from %s to %s: the state before is kept: %s', (from, to, expected) => {
  expect(needsVersionOnStatusChange(from, to)).toBe(expected)
})
