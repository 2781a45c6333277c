/*
 * Renders sample claim documents from fixed data: a signed assignment, a customer's approval and a
 * letter to the insurer. Each of the three factories takes its overrides first and returns a
 * function of the texts, so CLAIM_SAMPLES can bind the data when the module loads while rendering
 * waits for a caller to choose a language. Overrides are spread after the defaults and so win, and
 * settings are laid over SAMPLE_SETTINGS in the same way. The variants differ in name length, kind
 * of signature, document version and currency.
 */
import type { TranslationSet } from '../../locales/types'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { CustomerSnapshot, EstimateRecord, Vehicle } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { renderApprovalHtml } from '../claims/renderApproval'
import { renderAssignmentHtml } from '../claims/renderAssignment'
import { renderCoverLetterHtml } from '../claims/renderCoverLetter'
import { SAMPLE_CAR, SAMPLE_SETTINGS, sampleSignature } from './sampleRecords'

/**
 * Both keys have to be present: a spread over SAMPLE_SETTINGS replaces only the keys it is given,
 * so without `logo` here the sample logo would stay beside the long company name. Address, bank
 * and VAT details still come from SAMPLE_SETTINGS.
 */
const LONG_NAMES: AppSettings = {
  logo: '',
  company: 'Karosserie- und Dellenzentrum Oberwil-Lieli Müller & Söhne AG',
}

/**
 * Overrides replace whole top-level values and are not merged deeper. A new customerSnapshot must
 * therefore bring its own names and address, as assignmentLong does, and `vehicleSnapshot: {}`
 * drops the whole car. An explicit `undefined` counts as an override too: assignmentUnsigned needs
 * it for signatureType and signedAt, because leaving those keys out would keep the drawn
 * signature's values.
 */
const assignment =
  (fields: Partial<AbtretungRecord> = {}, settings: AppSettings = {}) =>
  (texts: TranslationSet) =>
    renderAssignmentHtml(
      {
        id: 'assignment',
        assignmentNumber: 'ABT-042',
        customerSnapshot: {
          firstName: 'Zoë',
          surname: 'Brändli',
          billingAddress: { street: 'Seestrasse 140', postalCode: '8008', city: 'Zürich' },
        },
        vehicleSnapshot: SAMPLE_CAR,
        insuranceCompany: 'Alpina Versicherungen AG',
        insuranceAddress: 'Postfach\n8010 Zürich',
        insuranceEmail: 'schaden@example.com',
        policyNumber: '12.345.678',
        claimNumber: 'SCH-2026-4711',
        damageDate: '2026-06-21',
        repairDate: '2026-07-20',
        documentDate: '2026-07-20',
        selbstbehalt: 500,
        currency: 'CHF',
        signatureType: 'canvas',
        signatureData: sampleSignature,
        signerName: 'Zoë Brändli',
        signedAt: '2026-07-20T08:00:00Z',
        ...fields,
      },
      { ...SAMPLE_SETTINGS, ...settings },
      texts,
    )

/**
 * By default the approved and the current version are both 2, so the signature covers the present
 * state. approvalChanged raises only currentVersion to 3, leaving an approval of version 2 on a
 * newer document. For a typed signature the field holds the name instead of a picture, so
 * signature and signature type must change together. The currency override changes the currency
 * details but not totalCHF, which stays 1243.4.
 */
const approval =
  (fields: Partial<EstimateRecord> = {}, settings: AppSettings = {}) =>
  (texts: TranslationSet) =>
    renderApprovalHtml(
      {
        id: 'job',
        reportNumber: 'KOST-007',
        totalCHF: 1243.4,
        region: 'CH',
        customerSnapshot: {
          firstName: 'Zoë',
          surname: 'Brändli',
          deliveryAddress: { street: 'Seestrasse 140', postalCode: '8008', city: 'Zürich' },
        },
        estimatePayload: { vehicle: SAMPLE_CAR },
        customerApprovedAt: '2026-07-20T08:00:00Z',
        customerApprovedBy: 'Zoë Brändli',
        customerApprovalPlace: 'Zürich',
        customerApprovalSignature: sampleSignature,
        customerApprovalSignatureType: 'canvas',
        customerApprovalVersion: 2,
        currentVersion: 2,
        ...fields,
      },
      { ...SAMPLE_SETTINGS, ...settings },
      texts,
    )

/**
 * Unlike the other two factories, this one merges inside the record: `vehicle` goes over
 * SAMPLE_CAR and `customer` over the default snapshot, key by key. coverLetterPlain can thus add a
 * company and keep Zoë Brändli and her address. Claim and policy numbers travel on the vehicle and
 * SAMPLE_CAR has neither, so passing `{}` gives the letter without numbers. The insurer is fixed
 * here and cannot be overridden.
 */
const coverLetter =
  (vehicle: Vehicle, settings: AppSettings = {}, customer: CustomerSnapshot = {}) =>
  (texts: TranslationSet) =>
    renderCoverLetterHtml(
      {
        job: {
          id: 'job',
          reportNumber: 'ARB-042',
          customerSnapshot: {
            salutation: 'mrs',
            firstName: 'Zoë',
            surname: 'Brändli',
            billingAddress: { street: 'Seestrasse 140', postalCode: '8008', city: 'Zürich' },
            ...customer,
          },
          estimatePayload: { vehicle: { ...SAMPLE_CAR, ...vehicle } },
        },
        assignment: undefined,
        insurer: {
          name: 'Alpina Versicherungen AG — Zürich',
          addressBlock: 'Schadenzentrum\nPostfach\n8010 Zürich',
        },
      },
      { ...SAMPLE_SETTINGS, ...settings },
      texts,
    )

/** What customers sign beside their car, and the letter with which it goes to the insurer. */
export const CLAIM_SAMPLES = {
  assignment: { label: 'Abtretungserklärung', render: assignment() },
  assignmentLong: {
    label: 'Abtretungserklärung mit langen Namen, getippt unterschrieben',
    render: assignment(
      {
        customerSnapshot: {
          company: 'Transport- und Logistikgesellschaft Zürcher Oberland GmbH & Co. KG',
          firstName: 'Maria Magdalena',
          surname: 'von Hohenstein-Wartenberg',
          billingAddress: {
            street: 'Alte Landstrasse zum Schützenhaus 1234a',
            postalCode: '8910',
            city: 'Affoltern am Albis',
          },
          country: 'DE',
        },
        insuranceCompany: 'Schweizerische Mobiliar- und Fahrzeugversicherungsgesellschaft',
        insuranceAddress:
          'Schadenzentrum Ostschweiz\nAbteilung Motorfahrzeuge\nPostfach 1234\nBundesgasse 35\n3001 Bern',
        insuranceEmail: 'schadenmeldungen.motorfahrzeuge.ostschweiz@example-versicherung.com',
        signatureType: 'typed',
        signatureData: 'Maria M. von Hohenstein-Wartenberg',
      },
      { ...LONG_NAMES, country: 'CH' },
    ),
  },
  assignmentUnsigned: {
    label: 'Abtretungserklärung, nicht unterschrieben',
    render: assignment({
      signatureType: undefined,
      signatureData: '',
      signerName: '',
      signedAt: undefined,
      documentDate: '',
      vehicleSnapshot: {},
      selbstbehalt: 0,
    }),
  },
  coverLetter: {
    label: 'Brief an die Versicherung',
    render: coverLetter({ schadenNr: 'SCH-2026-4711', policyNumber: '12.345.678' }),
  },
  coverLetterPlain: {
    label: 'Brief an die Versicherung ohne Nummern, mit langen Namen',
    render: coverLetter({}, LONG_NAMES, { company: 'Transport- und Logistik AG' }),
  },
  approval: { label: 'Kundenbestätigung', render: approval() },
  approvalChanged: {
    label: 'Kundenbestätigung, danach geändert, getippt unterschrieben',
    render: approval(
      {
        currentVersion: 3,
        currencyOverride: {
          code: 'EUR',
          symbol: '€',
          position: 'suffix',
          thousandSep: '.',
          decimalSep: ',',
        },
        customerApprovalSignature: 'Zoë Brändli',
        customerApprovalSignatureType: 'typed',
      },
      LONG_NAMES,
    ),
  },
}
