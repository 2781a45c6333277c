/*
 * Renders estimates and work reports from generated hail jobs. `report` binds a job, settings and
 * optional input overrides and returns a function of the texts; the jobs are built once, when the
 * module loads, and each render of a sample reuses its record. Settings are needed twice, when
 * sampleHailJob makes the job and when `report` prints it, so a variant for another country must
 * hand the same ones to both.
 */
import type { TranslationSet } from '../../locales/types'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { type JobReportInput, renderJobReport } from '../report/renderJobReport'
import { SAMPLE_CUSTOMER, sampleHailJob } from './sampleJobs'
import { SAMPLE_SETTINGS, samplePhotos } from './sampleRecords'

/** A report to the sample customer. */
export const report =
  (
    job: EstimateRecord,
    settings: AppSettings = SAMPLE_SETTINGS,
    input: Partial<JobReportInput> = {},
  ) =>
  (texts: TranslationSet) =>
    renderJobReport(job, {
      customer: SAMPLE_CUSTOMER,
      rateCustomer: undefined,
      settings,
      ownSettings: settings,
      texts,
      withDiscount: true,
      ...input,
    })

/**
 * The price keys repeat the lines of beschaedigteTeile letter for letter, because a price is found
 * by the part's text; rename a part in both places. The labels in demontageItems likewise repeat
 * demontageErforderlich, one item given in work units and the other as an amount.
 */
const EXTRAS = {
  discountUsed: 10,
  notiz: 'Fahrzeug steht ab Montag bereit.\nDachverkleidung bitte vorsichtig lösen.',
  techniker: 'Anna Keller, Ben Ott',
  demontageTechniker: 'Kunde',
  demontageErforderlich: 'Dachverkleidung\nRückleuchten',
  beschaedigteTeile: 'Dachzierleisten Links\nKühlergrill',
  teilePreiseEnabled: true,
  beschaedigteTeilePreise: { 'Dachzierleisten Links': 84.5, Kühlergrill: 312 },
  demontageItems: [
    { label: 'Dachverkleidung', aw: 14 },
    { label: 'Rückleuchten', amount: 60 },
  ],
  fremdleistungen: [{ label: 'Lackierarbeiten', price: 780 }],
  nebenkosten: [{ label: 'Hol- und Bringdienst', price: 45 }],
}

/**
 * Spread over the payload defaults of sampleHailJob, this replaces the estimate's number
 * KV-2026-0142, which then reappears as previousDocumentNumber.
 */
const WORK = {
  documentType: 'arbeitsrapport',
  reportNumber: 'RA-2026-0142',
  previousDocumentNumber: 'KV-2026-0142',
  repairDate: '2026-07-20',
  techniker: 'Anna Keller, Ben Ott',
  vorbereitungTechniker: 'Ben Ott',
} as const

/**
 * Starts from SAMPLE_SETTINGS because `report` uses the settings it gets as they are and merges
 * nothing; without the spread, company and address would be absent.
 */
const AUSTRIAN: AppSettings = {
  ...SAMPLE_SETTINGS,
  region: 'AT',
  hourlyRate: 150,
  vatRate: 20,
  vatNumber: 'ATU12345678',
  iban: 'AT61 1904 3002 3457 3201',
}

const AUSTRALIAN: AppSettings = {
  ...SAMPLE_SETTINGS,
  region: 'AU',
  hourlyRate: 110,
  vatRate: 10,
  abnNumber: '51 824 753 556',
  bsbNumber: '062-000',
  accountNumber: '1234 5678',
}

/** Priced as an Australian workshop does, the first two panels by hand. */
const BY_HAND = {
  hailPricingMode: 'MANUAL_HOURS',
  hailRnRItems: [{ label: 'Roof lining', hours: 3.5 }],
  panels: [
    { id: 'hood', manualHours: 4.5 },
    { id: 'roof', manualHours: 7 },
  ],
}

/**
 * Panel counts of 0 are deliberate entries: hailFlat is a lump sum of 120 units, and
 * hailAustralian gets its two panels from BY_HAND, which replaces the generated list. hailLong
 * asks for more panels than a car has, so the rest become custom ones.
 */
export const JOB_SAMPLES = {
  hail: { label: 'Kostenvoranschlag, Hagel', render: report(sampleHailJob(14, SAMPLE_SETTINGS)) },
  hailSmall: {
    label: 'Hagel, ein Bauteil, ohne Logo',
    render: report(sampleHailJob(1, SAMPLE_SETTINGS), { ...SAMPLE_SETTINGS, logo: '' }),
  },
  hailLong: {
    label: 'Hagel, 40 Bauteile mit Fotos',
    render: report(sampleHailJob(40, SAMPLE_SETTINGS, EXTRAS), SAMPLE_SETTINGS, {
      photos: samplePhotos(5),
    }),
  },
  hailInsurer: {
    label: 'Hagel, Versicherung, mit Zusatzpositionen',
    render: report(sampleHailJob(14, SAMPLE_SETTINGS, EXTRAS), SAMPLE_SETTINGS, {
      withDiscount: false,
    }),
  },
  hailWork: {
    label: 'Hagelschadenrapport, storniert, Kopie',
    render: report(
      sampleHailJob(6, SAMPLE_SETTINGS, WORK, {
        status: 'Storniert',
        cancelledAt: '2026-08-02',
        cancellationReason: 'Fahrzeug verkauft',
      }),
      SAMPLE_SETTINGS,
      { isCopy: true },
    ),
  },
  hailFlat: {
    label: 'Hagel, pauschal',
    render: report(
      sampleHailJob(0, SAMPLE_SETTINGS, {
        profileId: 'pauschal',
        pauschalMode: 'AW',
        pauschalAW: 120,
      }),
    ),
  },
  hailAustrian: {
    label: 'Hagel, Österreich',
    render: report(sampleHailJob(14, AUSTRIAN, { discountUsed: 5 }), AUSTRIAN),
  },
  hailAustralian: {
    label: 'Hagel, Australien',
    render: report(sampleHailJob(0, AUSTRALIAN, BY_HAND), AUSTRALIAN),
  },
}
