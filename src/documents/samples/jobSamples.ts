import type { EstimateRecord } from '../../data/records/estimate'
import type { AppSettings } from '../../data/records/settings'
import type { TranslationSet } from '../../locales/types'
import { type JobReportInput, renderJobReport } from '../report/renderJobReport'
import { SAMPLE_CUSTOMER, sampleHailJob } from './sampleJobs'
import { SAMPLE_SETTINGS, samplePhotos } from './sampleRecords'

const report =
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

const EXTRAS = {
  discountUsed: 10,
  notiz: 'Fahrzeug steht ab Montag bereit.\nDachhimmel bitte vorsichtig lösen.',
  techniker: 'Anna Keller, Ben Ott',
  demontageTechniker: 'Kunde',
  demontageErforderlich: 'Dachhimmel\nRückleuchten',
  beschaedigteTeile: 'Zierleiste Dach\nKühlergrill',
  teilePreiseEnabled: true,
  beschaedigteTeilePreise: { 'Zierleiste Dach': 84.5, Kühlergrill: 312 },
  demontageItems: [
    { label: 'Dachhimmel', aw: 14 },
    { label: 'Rückleuchten', amount: 60 },
  ],
  fremdleistungen: [{ label: 'Lackierung Motorhaube', price: 780 }],
  nebenkosten: [{ label: 'Hol- und Bringdienst', price: 45 }],
}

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
}
